import { type ReactNode, useRef } from 'react';
import { type ScrollView, StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { spacing } from '@/theme/theme';
import { StepScrollView } from './scroll/StepScrollView';
import { StudioEnsureVisibleProvider } from './scroll/scrollContext';
import { useResetStudioStepScroll, useStudioWizardScroll } from './scroll/useStudioWizardScroll';
import type { useStudioStepTransition } from './useStudioStepTransition';

interface StepAreaProps
  extends Pick<ReturnType<typeof useStudioStepTransition>, 'index' | 'style'> {
  /** Of what rides on the keyboard. */
  footerHeight: number;
  children: ReactNode;
}

/** The part of the wizard that scrolls, and that slides from step to step. */
export function StepArea({ index, style, footerHeight, children }: StepAreaProps) {
  const { bottom } = useSafeAreaInsets();
  const scrollRef = useRef<ScrollView>(null);
  const { offsetRef, controls, ...handlers } = useStudioWizardScroll(scrollRef, bottom);
  useResetStudioStepScroll(offsetRef, index);

  return (
    <Animated.View style={[styles.area, style]}>
      <StepScrollView
        key={index}
        {...handlers}
        ref={scrollRef}
        testID="studio-step"
        bottomOffset={footerHeight + bottom + spacing.sm}
        scrollEventThrottle={16}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <StudioEnsureVisibleProvider value={controls}>{children}</StudioEnsureVisibleProvider>
      </StepScrollView>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  content: { flexGrow: 1, padding: spacing.md, paddingBottom: spacing.lg },
});
