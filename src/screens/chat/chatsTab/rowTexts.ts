/** "Today", "Yesterday" or 1/31/2026, in local time. Empty for a time that cannot be read. */
export function formatDate(time: string | number | null | undefined, now: number): string {
  const date = new Date(time || Number.NaN);
  if (Number.isNaN(date.getTime())) return '';

  const day = new Date(now);
  if (date.toDateString() === day.toDateString()) return 'Today';
  day.setDate(day.getDate() - 1);
  if (date.toDateString() === day.toDateString()) return 'Yesterday';
  return `${date.getMonth() + 1}/${date.getDate()}/${date.getFullYear()}`;
}

export function initialsOf(name: string): string {
  return name
    .split(' ')
    .map(([first]) => first)
    .join('');
}
