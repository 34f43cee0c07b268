/*
 * Frames a challenge's end as a scrolling card with pictures, a heading, the caller's text and two
 * buttons. The owner opens it through `visible`, but the card keeps its own dismissed flag, so it
 * can start closing before the owner knows. Every way of closing sets that flag first; the owner
 * hears of it through `onDismiss` once the dialog has closed.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Dialog } from '@/components/dialogs/Dialog';
import { grow } from '@/components/dialogs/dialogMotion';
import { Frozen } from '@/components/dialogs/Frozen';
import { gradientBackground } from '@/components/surfaces/gradientBackground';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { useTheme } from '@/theme/ThemeProvider';
import { typographyTokens } from '@/theme/typography';
import { EndingButtons } from './EndingButtons';
import type { EndingLook } from './endingLooks';

export interface EndingActions {
  visible: boolean;
  /** The dialog has left the screen, for whatever reason. */
  onDismiss: () => void;
  /**
   * Both actions are optional: without one its button still closes the card.
   */
  onGoHome?: () => void;
  onPlayAgain?: () => void;
}

interface EndingDialogProps extends EndingActions {
  /**
   * Read here only for the buttons; the card's own colour comes from `topColor`.
   */
  look: EndingLook;
  /** The heading's second word, and its colour. */
  outcome: { word: string; color: string };
  /** Of the card's gradient. */
  topColor: string;
  /** Whether the backdrop and the back button close it. */
  isDismissable?: boolean;
  /**
   * Rendered before the content, so absolutely placed pictures can lie behind the heading, while
   * `foreground` comes last and covers the content.
   */
  pictures: ReactNode;
  foreground?: ReactNode;
  testID: string;
  children: ReactNode;
}

const MOTION = grow(0.9, 300, 250);

/** The card of a won or a lost challenge. It closes itself, and tells its owner afterwards. */
export function EndingDialog({
  visible,
  onDismiss,
  onGoHome,
  onPlayAgain,
  look,
  outcome,
  topColor,
  isDismissable = true,
  pictures,
  foreground,
  testID,
  children,
}: EndingDialogProps) {
  const { colors } = useTheme();
  const [isDismissed, setDismissed] = useState(false);
  // Re-arms the card once the owner has hidden it. A press sets the flag, the dialog closes,
  // `onDismiss` lets the owner set `visible` to false, and the flag is cleared here. Without this
  // the next challenge's end would never open.
  if (isDismissed && !visible) setDismissed(false);
  const isOpen = visible && !isDismissed;

  const dismiss = () => setDismissed(true);
  // The action runs before the card starts to close, so it can change the owner's state while the
  // dialog is still up. If it throws, the card stays open.
  const thenDismiss = (action?: () => void) => () => {
    action?.();
    dismiss();
  };
  const gradient = `linear-gradient(${topColor} 0%, ${palette.neutral[1000]} 100%)`;

  return (
    <Dialog
      visible={isOpen}
      label={`Challenge ${outcome.word}`}
      motion={MOTION}
      onClose={isDismissable ? dismiss : undefined}
      onClosed={onDismiss}
      backdropColor={colors.overlayMedium}
      testID={testID}
      frameStyle={styles.frame}
      style={styles.panel}
    >
      <ScrollView
        bounces={false}
        style={[styles.card, gradientBackground(gradient)]}
        contentContainerStyle={styles.inside}
      >
        {pictures}
        <View style={styles.content}>
          <Text role="heading" style={styles.heading}>
            Challenge <Text style={{ color: outcome.color }}>{outcome.word}</Text>
          </Text>
          {/* "Play Again" resets the score while the card still fades. */}
          <Frozen isFrozen={!isOpen}>{children}</Frozen>
          <EndingButtons
            look={look}
            onGoHome={thenDismiss(onGoHome)}
            onPlayAgain={thenDismiss(onPlayAgain)}
            style={styles.buttons}
          />
        </View>
        {foreground}
      </ScrollView>
    </Dialog>
  );
}

/**
 * The panel is limited to the height of its frame, and the scroll view inside it lets a small
 * screen reach the buttons.
 */
const styles = StyleSheet.create({
  frame: { paddingHorizontal: S(16) },
  panel: { width: S(328), maxWidth: '100%', maxHeight: '100%' },
  card: { borderRadius: S(14) },
  /** The glow lies under this padding, too. */
  inside: { paddingTop: S(16) },
  content: { alignItems: 'center', gap: S(10), padding: S(16), paddingTop: S(8) },
  heading: { ...typographyTokens.heading1, color: palette.white, textAlign: 'center' },
  buttons: { alignSelf: 'stretch', marginTop: S(12) },
});
