/** Of the server's clock over the device's, which its user may have set to any day. */
let leadMs = 0;
let latestMs = 0;

/** The time now, as the server dates what it stores. */
export const serverTime = () => Date.now() + leadMs;

/** Takes the `Date` header of an answer, where the platform shows it. */
export function noteServerTime(header: string | null): void {
  const time = Date.parse(header ?? '');
  // An answer out of a cache tells an old time.
  if (!(time > latestMs)) return;
  latestMs = time;
  leadMs = time - Date.now();
}
