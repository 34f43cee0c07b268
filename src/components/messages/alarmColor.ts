import { palette } from '@/theme/palette';
import type { Theme } from '@/theme/theme';

/** Says on a bubble that something has failed. Red cannot be read on the light mode's blue. */
export function alarmColorOf({ mode, colors }: Theme, fromBot: boolean): string {
  if (fromBot) return colors.error;
  return mode === 'light' ? colors.audioIconUser : palette.error[400];
}
