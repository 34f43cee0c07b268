/** The previews are laid out on a phone of this width, and scaled to the width that they get. */
const REFERENCE_WIDTH = 236;

export type IntroPreviewVariant = 'opening' | 'play-guide' | 'short-description';

export interface FrameWidth {
  frameWidth: number;
}

/** Of the pictures. */
export const INTRO_PREVIEW_ASPECT: Record<IntroPreviewVariant, number> = {
  opening: REFERENCE_WIDTH / 191,
  'play-guide': REFERENCE_WIDTH / 212,
  'short-description': REFERENCE_WIDTH / 161,
};

/** Of the boxes that show a part of them. */
export const INTRO_PREVIEW_ROW_ASPECT: Record<IntroPreviewVariant, number> = {
  opening: REFERENCE_WIDTH / 150,
  'play-guide': REFERENCE_WIDTH / 165,
  'short-description': REFERENCE_WIDTH / 161,
};

/** Turns lengths on the reference phone into points on one of this width. */
export function unitsOf(frameWidth: number): (units: number) => number {
  return (units) => (frameWidth * units) / REFERENCE_WIDTH;
}
