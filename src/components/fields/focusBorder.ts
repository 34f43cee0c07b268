import { palette } from '@/theme/palette';

/** The border of a field that has the focus: more than 3 to 1 against its resting border and fill. */
export const FOCUS_BORDER_COLOR = palette.neutral[500];
