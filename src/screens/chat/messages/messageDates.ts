import { format } from 'date-fns/format';
import { isThisWeek } from 'date-fns/isThisWeek';
import { isThisYear } from 'date-fns/isThisYear';
import { isToday } from 'date-fns/isToday';
import { isYesterday } from 'date-fns/isYesterday';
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
  return remembered(separatorLabels, `${timestamp}|${today}`, timestamp, separatorLabelOf);
}

function dayKeyOf(date: Date): string {
  const twoDigits = (value: number) => String(value).padStart(2, '0');
  return `${date.getFullYear()}-${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`;
}

function separatorLabelOf(date: Date): string {
  if (isToday(date)) return 'Today';
  if (isYesterday(date)) return 'Yesterday';
  if (isThisWeek(date)) return format(date, 'EEEE');
  return format(date, isThisYear(date) ? 'EEE, d MMM' : 'EEE, d MMM yyyy');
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
  if (Number.isNaN(date.getTime())) return undefined;

  const label = labelOf(date);
  cache.set(key, label);
  if (cache.size > MAX_REMEMBERED) cache.clear();
  return label;
}
