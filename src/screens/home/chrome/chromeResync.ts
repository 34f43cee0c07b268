/** Always 0. An animated style adds it in order to be worked out anew whenever the tick changes. */
export function resyncTerm(tick: number): number {
  'worklet';
  return tick * 0 + 0;
}
