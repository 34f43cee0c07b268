import { StyleSheet, type ViewStyle } from 'react-native';
import { Scroller } from '@/components/scrolling/Scroller';
import type { StepScrollViewProps } from './StepScrollView';

const CONTROLS = '[role="button"], [role="radio"]';

/** A browser makes room for its keyboard itself, but needs a `Scroller` to tell of drags. */
export function StepScrollView({
  bottomOffset: _offset,
  contentContainerStyle,
  ...props
}: StepScrollViewProps) {
  return (
    <Scroller
      {...props}
      {...{ onMouseDown: blurOnRelease }}
      contentContainerStyle={[contentContainerStyle, styles.content]}
    />
  );
}

/**
 * A field that is left may show its error, which moves all that stands below it. Were it left as a
 * press on a control begins, the control would slip from under the pointer and the press be lost.
 */
function blurOnRelease(event: MouseEvent): void {
  const field = document.activeElement;
  const isTyping = field instanceof HTMLInputElement || field instanceof HTMLTextAreaElement;
  const isOnControl = event.target instanceof Element && event.target.closest(CONTROLS);
  if (!isTyping || !isOnControl) return;
  event.preventDefault();
  addEventListener('mouseup', () => field.blur(), { once: true, capture: true });
}

const styles = StyleSheet.create({
  // What reaches beyond the form, as an open select's press layer does, would become scroll room.
  content: { overflow: 'clip' } as unknown as ViewStyle,
});
