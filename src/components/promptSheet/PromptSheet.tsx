import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Dialog } from '@/components/dialogs/Dialog';
import type { DialogMotion } from '@/components/dialogs/dialogMotion';
import { gradientBackground } from '@/components/surfaces/gradientBackground';
import { S, windowHeight } from '@/platform/display/scaling';
import type { Dismissal } from './useDismissal';

export const PROMPT_SLIDE: DialogMotion = { openMs: 300, closeMs: 250, from: { y: windowHeight } };

interface PromptSheetProps {
  dismissal: Dismissal;
  label: string;
  /** The stops of its vertical gradient, as CSS writes them. */
  stops: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A sheet that slides up by itself to tell or ask something, and slides out however it ends. */
export function PromptSheet({ dismissal, label, stops, style, children }: PromptSheetProps) {
  return (
    <Dialog
      isUnasked
      closesWhileOpening
      visible={dismissal.isOpen}
      label={label}
      motion={PROMPT_SLIDE}
      placement="bottom"
      onClose={() => dismissal.leave('close')}
      onClosed={dismissal.finish}
      style={[styles.sheet, gradientBackground(`linear-gradient(${stops})`), style]}
    >
      {children}
    </Dialog>
  );
}

const styles = StyleSheet.create({
  sheet: {
    alignItems: 'center',
    borderTopLeftRadius: S(14),
    borderTopRightRadius: S(14),
    overflow: 'hidden',
  },
});
