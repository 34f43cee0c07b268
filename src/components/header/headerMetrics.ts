import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { S } from '@/platform/display/scaling';
import { HEADER_HEIGHT } from '@/theme/layout';

/** Side of the header's square buttons and the row's least height, before scaling. */
export const HEADER_ROW_BOX = 35;

/** Where the header's parts stand; screens with a collapsing top area line up their own with it. */
export function useHeaderMetrics() {
  const { top } = useSafeAreaInsets();
  return headerMetrics(top);
}

export function headerMetrics(topInset: number) {
  const contentTop = Math.min(topInset, topInset / 2 + 12);
  const rowMinHeight = S(HEADER_ROW_BOX);
  const rowHeight = Math.max(rowMinHeight, S(HEADER_HEIGHT) - topInset);
  const cardHeight = topInset + rowHeight;
  const rowSlack = (cardHeight - contentTop - rowMinHeight) / 2;
  const rowBottom = contentTop + rowSlack + rowMinHeight;
  return { topInset, contentTop, rowMinHeight, rowHeight, cardHeight, rowSlack, rowBottom };
}
