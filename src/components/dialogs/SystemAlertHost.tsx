/*
 * Shows the head of the alert queue in a dialog and lets a press on one of its buttons answer it.
 * The answer only hides the dialog; the alert stays at the head so its text remains while the card
 * closes. Once the dialog has left the screen, the alert is dropped and the next one opens in the
 * same component.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { type AlertButton, dropFirstAlert, useAlertQueue } from '@/platform/feedback/alertQueue';
import { palette } from '@/theme/palette';
import { spacing, theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import { Dialog } from './Dialog';
import { grow } from './dialogMotion';

/**
 * Opens in 180 ms from 94% size and transparent, and closes the same way in 120 ms; at half
 * progress the card has scale 0.97 and opacity 0.5.
 */
const MOTION = grow(0.94, 180, 120);

/** Draws the alerts of `showSystemAlert` where the system has none, one after the other. */
export function SystemAlertHost() {
  const alert = useAlertQueue(({ alerts }) => alerts[0]);
  const [isAnswered, setIsAnswered] = useState(false);
  if (!alert) return null;

  const { title, message, buttons } = alert;
  // Runs the button's action at the press, without waiting for the closing to end.
  const answer = (button: AlertButton) => {
    setIsAnswered(true);
    button.onPress?.();
  };
  // Both steps belong together: without the drop the same alert would open again, without the
  // reset the next one would stay hidden.
  const showNext = () => {
    dropFirstAlert();
    setIsAnswered(false);
  };
  // Back never chooses between two actions.
  const wayOut = buttons.length === 1 ? buttons[0] : buttons.find((b) => b.style === 'cancel');

  // With several buttons and no cancel among them, `wayOut` is undefined and back does nothing.
  // The backdrop needs null, since undefined would fall back to `onClose`.
  return (
    <Dialog
      visible={!isAnswered}
      role="alertdialog"
      label={title}
      motion={MOTION}
      onClose={wayOut && (() => answer(wayOut))}
      onBackdropPress={null}
      onClosed={showNext}
      style={styles.card}
    >
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {message ? <Text style={styles.message}>{message}</Text> : null}
      <View style={styles.buttons}>
        {buttons.map((button) => (
          <Pressable
            key={button.text}
            activeOpacity={0.7}
            style={styles.button}
            onPress={() => answer(button)}
          >
            <Text style={[styles.label, labels[button.style ?? 'default']]}>{button.text}</Text>
          </Pressable>
        ))}
      </View>
    </Dialog>
  );
}

/**
 * The row's negative margin offsets the button's padding, so the last label ends level with the
 * text above.
 */
const styles = StyleSheet.create({
  card: {
    width: S(290),
    gap: spacing.sm,
    padding: S(20),
    paddingBottom: spacing.sm,
    borderRadius: theme.borderRadius.xl,
    backgroundColor: palette.neutral[900],
  },
  title: { ...typographyTokens.heading2, color: palette.white },
  message: { ...typographyTokens.para2, color: palette.neutral[300] },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    marginRight: -S(12),
  },
  button: { padding: S(12), borderRadius: theme.borderRadius.md },
  label: typographyTokens.body1Strong,
});

const labels = StyleSheet.create({
  default: { color: palette.white },
  cancel: { color: palette.neutral[400] },
  destructive: { color: theme.colors.errorText },
});
