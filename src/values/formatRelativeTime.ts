/** How long ago something was, such as "3 weeks ago". Empty for what is no date. */
export function formatRelativeTime(timestamp?: string | null, now = Date.now()): string {
  const minutes = Math.floor((now - Date.parse(timestamp ?? '')) / 60_000);
  if (Number.isNaN(minutes)) return '';
  if (minutes < 1) return 'just now';
  if (minutes < 60) return `${minutes} min ago`;
  const hours = minutes / 60;
  if (hours < 24) return ago(hours, 'hour');
  const days = hours / 24;
  if (days < 7) return ago(days, 'day');
  if (days < 30) return ago(days / 7, 'week');
  return days < 365 ? ago(days / 30, 'month') : ago(days / 365, 'year');
}

function ago(amount: number, unit: string): string {
  const whole = Math.floor(amount);
  return `${whole} ${unit}${whole > 1 ? 's' : ''} ago`;
}
