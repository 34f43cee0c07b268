/*
 * Frames an onboarding page: the header stays on top, the children scroll in the middle and the
 * footer sits in a bottom bar. The root view pads for the safe area, while the header, the
 * scroller and the bar share one keyboard avoiding view, so that they give way to the keyboard
 * together. A control among the children answers the first tap while the keyboard is up, since the
 * scroller leaves handled taps to it.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomBar } from '@/components/layout/BottomBar';
import { S, V } from '@/platform/display/scaling';
import { KeyboardAvoidingView } from '@/platform/input/keyboardViews';
import { theme } from '@/theme/theme';

interface OnboardingLayoutProps {
  header: ReactNode;
  /** Stays in sight above the keyboard. */
  footer: ReactNode;
  children: ReactNode;
}

/** Questions that scroll between a header and a footer. */
export function OnboardingLayout({ header, footer, children }: OnboardingLayoutProps) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}>
      <KeyboardAvoidingView style={styles.fill}>
        <View style={styles.header}>{header}</View>
        <ScrollView
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.content}
        >
          {children}
        </ScrollView>
        <BottomBar style={styles.footer}>{footer}</BottomBar>
      </KeyboardAvoidingView>
    </View>
  );
}

/**
 * The header, the content and the footer take the same side margin, which keeps their edges in
 * line.
 */
const MARGIN = S(20);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.background },
  fill: { flex: 1 },
  header: { paddingHorizontal: MARGIN, paddingTop: V(16), paddingBottom: V(12) },
  content: { paddingHorizontal: MARGIN, paddingVertical: V(12) },
  footer: { gap: V(12), paddingHorizontal: MARGIN, paddingTop: V(8), paddingBottom: V(16) },
});
