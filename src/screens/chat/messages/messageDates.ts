/*
 * Turns timestamps into the texts that a chat shows for time and day, and into keys that tell days
 * apart. Each exported function goes through one helper, which looks in a cache before it parses
 * and formats. The caches live as long as the module, so all callers share them.
 */
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { format } from 'date-fns/format';
import { isSameWeek } from 'date-fns/isSameWeek';
import { isSameYear } from 'date-fns/isSameYear';
import { localDateText } from '@/values/localDate';

const MAX_REMEMBERED = 1000;

const timeLabels = new Map<string, string>();
const dayKeys = new Map<string, string>();
const separatorLabels = new Map<string, string>();

/** As "9:05 pm". Like the other two, undefined for a time that cannot be read. */
export function formatMessageTime(timestamp: string): string | undefined {
  return remembered(timeLabels, timestamp, timestamp, (date) =>
    format(date, 'h:mm a').toLowerCase(),
  );
}

export function getDayKey(timestamp: string): string | undefined {
  return remembered(dayKeys, timestamp, timestamp, dayKeyOf);
}

export function formatMessageDateSeparator(
  timestamp: string,
  today = localDateText(),
): string | undefined {
  // Today is part of the key, because the same timestamp turns from "Today" into "Yesterday" a day
  // later.
  return remembered(separatorLabels, `${timestamp}|${today}`, timestamp, (date) =>
    separatorLabelOf(date, new Date(today)),
  );
}

function dayKeyOf(date: Date): string {
  const twoDigits = (value: number) => String(value).padStart(2, '0');
  // Months count from zero, so 5 March gives "2024-03-05" for 2024.
  return `${date.getFullYear()}-${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`;
}

function separatorLabelOf(date: Date, today: Date): string {
  // The two nearest days come first, as they mostly share the week too and would get a weekday's
  // name.
  const age = differenceInCalendarDays(today, date);
  if (age === 0) return 'Today';
  if (age === 1) return 'Yesterday';
  if (isSameWeek(date, today)) return format(date, 'EEEE');
  return format(date, isSameYear(date, today) ? 'EEE, d MMM' : 'EEE, d MMM yyyy');
}

function remembered(
  cache: Map<string, string>,
  key: string,
  timestamp: string,
  labelOf: (date: Date) => string,
): string | undefined {
  const known = cache.get(key);
  if (known !== undefined) return known;
  const date = new Date(timestamp);
  // Formatting an invalid date would throw. Nothing is cached here.
  if (Number.isNaN(date.getTime())) return undefined;

  const label = labelOf(date);
  cache.set(key, label);
  // Going past the limit empties the whole cache, the new label included; the caller still gets
  // it.
  if (cache.size > MAX_REMEMBERED) cache.clear();
  return label;
}
