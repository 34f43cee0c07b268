/** Anything can be thrown; this is what it says. */
export function messageOf(error: unknown): string {
  return error instanceof Error ? error.message : String(error);
}
