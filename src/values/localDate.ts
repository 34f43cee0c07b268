/** The same text throughout one local day: for keys and marks that end at midnight. */
export function localDateText(time = Date.now()): string {
  return new Date(time).toDateString();
}
