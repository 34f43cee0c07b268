/** The same text throughout one local day: for keys and marks that end at midnight. */
export function localDateText(): string {
  return new Date().toDateString();
}
