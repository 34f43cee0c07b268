import type { ScrollerProps } from '@/components/scrolling/scrollerProps';
import { KeyboardAwareScrollView } from '@/platform/input/keyboardViews';

export interface StepScrollViewProps extends ScrollerProps {
  /** The room to keep below the focused field while the keyboard is up. */
  bottomOffset: number;
}

export function StepScrollView(props: StepScrollViewProps) {
  return <KeyboardAwareScrollView {...props} />;
}
