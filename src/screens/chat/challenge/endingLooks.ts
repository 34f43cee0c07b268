/*
 * Holds the two sets of pictures and colours, one for a win and one for a loss, so that everything
 * drawn at a challenge's end takes them from one place.
 */
import circularBackdrop from '@/assets/challenge/circular-bg.webp';
import cup from '@/assets/challenge/cup-with-decoration.webp';
import failGlow from '@/assets/challenge/fail-bg-gradient.webp';
import winGlow from '@/assets/challenge/gradient-bg-win.webp';
import hammer from '@/assets/challenge/hammer.webp';
import { palette } from '@/theme/palette';

/** The pictures and colours of a challenge's end, for its dialogs and its footer. */
export interface EndingLook {
  /**
   * Image imports are numbers because React Native refers to bundled assets by id.
   */
  icon: number;
  glow: number;
  /** Rays behind the icon. */
  backdrop?: number;
  /**
   * The dialog's top colour at 85 percent opacity: #072900 is 7, 41, 0. Change both together.
   */
  gradientTop: string;
  topEdge: string;
  homeBorder: string;
  playAgainFill: string;
}

export const WIN_LOOK: EndingLook = {
  icon: cup,
  glow: winGlow,
  backdrop: circularBackdrop,
  gradientTop: 'rgba(7, 41, 0, 0.85)',
  topEdge: 'rgba(3, 104, 61, 0.55)',
  homeBorder: palette.success[500],
  playAgainFill: palette.success[700],
};

/**
 * Has no backdrop, so users of a look must allow for its absence.
 */
export const FAIL_LOOK: EndingLook = {
  icon: hammer,
  glow: failGlow,
  gradientTop: 'rgba(41, 9, 0, 0.85)',
  topEdge: 'rgba(153, 31, 15, 0.55)',
  homeBorder: palette.error[500],
  playAgainFill: palette.error[700],
};
