/*
 * Lays out a form as a fixed header, a scrolling body and a footer that follows the keyboard. The
 * footer stands outside the scroll view, so it stays in sight however long the body is.
 */
import type { ReactNode } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { Header } from '@/components/header/ScreenHeader';
import { BottomBar } from '@/components/layout/BottomBar';
import { S } from '@/platform/display/scaling';
import { KeyboardAwareScrollView, KeyboardStickyView } from '@/platform/input/keyboardViews';
import { palette } from '@/theme/palette';
import { spacing } from '@/theme/theme';

interface FormScreenProps {
  title: string;
  onBack: () => void;
  children: ReactNode;
  /** Rides above the keyboard. */
  footer: ReactNode;
  /** How far the footer sinks into its own margin while the keyboard is open. */
  footerOffset?: number;
}

/**
 * The gap kept between the keyboard and the focused field. The footer lies in that gap, so a
 * footer taller than this would cover the field being typed in; the value is fixed, not measured.
 */
const ROOM_FOR_FOOTER = S(80);

/** The frame of the screens on which the user edits their profile. */
export function FormScreen({ title, onBack, children, footer, footerOffset = 0 }: FormScreenProps) {
  // With `handled`, a button in the body reacts to the first tap while the keyboard is open,
  // instead of the tap only closing it.
  return (
    <View style={styles.screen}>
      <StatusBar barStyle="light-content" backgroundColor={palette.neutral[1000]} />
      <Header title={title} leftIcon="arrow-left" onLeftPress={onBack} />
      <KeyboardAwareScrollView
        bottomOffset={ROOM_FOR_FOOTER}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        {children}
      </KeyboardAwareScrollView>
      <KeyboardStickyView offset={{ closed: 0, opened: footerOffset }}>
        <BottomBar style={styles.bar}>{footer}</BottomBar>
      </KeyboardStickyView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.neutral[1000] },
  content: { padding: spacing.md },
  bar: { paddingHorizontal: spacing.md, paddingTop: spacing.sm, paddingBottom: spacing.lg },
});
