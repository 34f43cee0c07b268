/** A page cannot open its browser's settings, only say where they are. */
export const WAY_TO_NOTIFICATIONS =
  'Press the sign beside this page’s address at the top, and allow notifications there.';

export async function openAppSettings(): Promise<void> {
  throw new Error('A page cannot open the settings of its browser.');
}
