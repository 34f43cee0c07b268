/** "Today", "Yesterday" or 1/31/2026, in local time. Empty for a time that cannot be read. */
export function formatDate(time: string | number | null | undefined, today: string): string {
  const date = new Date(time || Number.NaN);
  if (Number.isNaN(date.getTime())) return '';

  if (date.toDateString() === today) return 'Today';
  const dayAfter = new Date(date.getFullYear(), date.getMonth(), date.getDate() + 1);
  if (dayAfter.toDateString() === today) return 'Yesterday';
  return `${date.getMonth() + 1}/${date.getDate()}/${date.getFullYear()}`;
}

export function initialsOf(name: string): string {
  return name
    .split(' ')
    .map(([first]) => first)
    .join('');
}
