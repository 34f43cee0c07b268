/*
 * Holds the current step's form in a scroll view inside an animated area, and looks after
 * scrolling and focus when the index changes. The wizard's scroll hook yields handlers for the
 * scroll view and controls that reach the form through a context. The transition's style moves the
 * area as a whole.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import { type ScrollView, StyleSheet, type View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { takeFocus } from '@/components/dialogs/focus';
import { NO_FOCUS_RING } from '@/theme/focusRing';
import { spacing } from '@/theme/theme';
import { STUDIO_STEPS } from '../draft/constants';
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

  // The button that led here is disabled meanwhile, and stands behind the whole step.
  const areaRef = useRef<View>(null);
  // Starts at the first index, so mounting takes no focus and only a change of step does.
  const shownIndex = useRef(index);
  useEffect(() => {
    // The comparison must come before the update below, or the two would always be equal.
    if (shownIndex.current !== index) takeFocus(areaRef.current);
    shownIndex.current = index;
  }, [index]);

  // tabIndex -1 lets code focus the area without making it a tab stop. The key gives each step a
  // fresh scroll view, so no native scroll state carries over. The bottom offset adds up the
  // footer, the inset and a small gap, which keeps a field clear of all three.
  return (
    <Animated.View
      ref={areaRef}
      role="group"
      aria-label={STUDIO_STEPS[index]?.label}
      tabIndex={-1}
      style={[styles.area, style]}
    >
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

/**
 * flexGrow lets short content fill the area, so that a child can centre itself in it. The focus
 * ring is off because the whole area receives focus.
 */
const styles = StyleSheet.create({
  area: { flex: 1, ...NO_FOCUS_RING },
  content: { flexGrow: 1, padding: spacing.md, paddingBottom: spacing.lg },
});
