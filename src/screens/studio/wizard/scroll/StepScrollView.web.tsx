import { StyleSheet, type ViewStyle } from 'react-native';
import { Scroller } from '@/components/scrolling/Scroller';
import type { StepScrollViewProps } from './StepScrollView';

/** A browser makes room for its keyboard itself, but needs a `Scroller` to tell of drags. */
export function StepScrollView({
  bottomOffset: _offset,
  contentContainerStyle,
  ...props
}: StepScrollViewProps) {
  return <Scroller {...props} contentContainerStyle={[contentContainerStyle, styles.content]} />;
}

const styles = StyleSheet.create({
  // What reaches beyond the form, as an open select's press layer does, would become scroll room.
  content: { overflow: 'clip' } as unknown as ViewStyle,
});
