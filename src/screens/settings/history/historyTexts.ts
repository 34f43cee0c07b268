import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';

/** "05 Mar, 2025", or the text as it came where it is no date. */
export function dateText(date: string): string {
  // `new Date` would read it as UTC, which is the day before in America.
  const day = parseISO(date);
  return isValid(day) ? format(day, 'dd MMM, yyyy') : date;
}

export function countText(count: number): string {
  return `${count} Message${count === 1 ? '' : 's'} sent`;
}
