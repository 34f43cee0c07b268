/** All in window pixels. */
export interface AlignInputs {
  blockY: number;
  viewportY: number;
  viewportHeight: number;
  contentHeight: number;
  keyboardInset: number;
  scrollOffset: number;
  /** The gap to keep around the block. */
  pad: number;
}

export interface RevealInputs extends AlignInputs {
  blockHeight: number;
  /** How far the footer sinks into the keyboard's room. */
  stickyOpenOffset: number;
}

export interface ScrollPlan {
  offset: number;
  delta: number;
  /** How much content is missing below for the offset to be reached. */
  shortfall: number;
}

export function planAlignToTop(inputs: AlignInputs): ScrollPlan {
  const { scrollOffset, blockY, viewportY, pad } = inputs;
  return planFor(Math.max(0, scrollOffset + blockY - viewportY - pad), inputs);
}

/** Only as far as it takes to show the block's bottom above the keyboard, and never past its top. */
export function planRevealBlock(inputs: RevealInputs): ScrollPlan {
  const { viewportY, viewportHeight, keyboardInset, stickyOpenOffset, scrollOffset } = inputs;
  const visibleBottom = viewportY + viewportHeight - keyboardInset + stickyOpenOffset;
  const blockBottom = inputs.blockY + inputs.blockHeight + inputs.pad;
  const revealOffset = scrollOffset + Math.max(0, blockBottom - visibleBottom);
  return planFor(Math.min(planAlignToTop(inputs).offset, revealOffset), inputs);
}

function planFor(offset: number, inputs: AlignInputs): ScrollPlan {
  return { offset, delta: offset - inputs.scrollOffset, shortfall: shortfallFor(offset, inputs) };
}

function shortfallFor(offset: number, inputs: AlignInputs): number {
  return Math.max(0, offset + inputs.viewportHeight - inputs.keyboardInset - inputs.contentHeight);
}
