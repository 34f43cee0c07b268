const MS_PER_DAY = 86_400_000;

/** Whole calendar days since the sign-up in the device's time zone; null without a valid date. */
export function daysFromSignup(signedUpOn?: string | null): number | null {
  if (!signedUpOn) return null;
  const signup = new Date(signedUpOn);
  if (Number.isNaN(signup.getTime())) return null;
  return Math.max(0, calendarDay(new Date()) - calendarDay(signup));
}

/** Counted in UTC, where no day is an hour longer or shorter than the others. */
const calendarDay = (date: Date) =>
  Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()) / MS_PER_DAY;
