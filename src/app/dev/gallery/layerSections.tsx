/*
 * Dialogs, the offline page and the failure page are shown here, with layers stacked on each other
 * on purpose. Each dialog shape gets its own sample, which opens the dialog and, from inside it, a
 * confirmation, a system alert or a toast, so one can see what lands on top. The failure page
 * breaks a component on demand and lets the surrounding error boundary offer a retry.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/controls/Button';
import { ConfirmationModal } from '@/components/dialogs/ConfirmationModal';
import { Dialog } from '@/components/dialogs/Dialog';
import { fade, grow, slideUp } from '@/components/dialogs/dialogMotion';
import { ErrorBoundary } from '@/components/errors/ErrorBoundary';
import { ErrorOfflineState } from '@/components/errors/ErrorOfflineState';
import { FailedScreen } from '@/components/errors/FailedScreen';
import { showSystemAlert } from '@/platform/feedback/systemAlert';
import { showSystemToast } from '@/platform/feedback/systemToast';
import { palette } from '@/theme/palette';
import { spacing, theme } from '@/theme/theme';
import type { GallerySection } from './section';

export const layerSections: GallerySection[] = [
  { title: 'Dialogs', Content: Dialogs },
  { title: 'Offline', Content: () => <ErrorOfflineState isOffline />, fills: true },
  { title: 'Failure', Content: Failure, fills: true },
];

/**
 * `as const` keeps the placements as literal types instead of widening them to `string`. In the
 * anchored menu `closeMs: 0` follows the spread of `grow(0.95)`, so it overrides the closing time
 * and keeps the rest of the motion.
 */
const SHAPES = [
  {
    label: 'Centred card',
    placement: 'center',
    motion: grow(0.9, 300, 250),
    style: { width: 300 },
  },
  { label: 'Bottom sheet', placement: 'bottom', motion: slideUp(), style: {} },
  {
    label: 'Anchored menu',
    placement: 'top',
    motion: { ...grow(0.95), closeMs: 0 },
    style: { position: 'absolute', top: 48, right: 8, width: 200 },
  },
  { label: 'Full screen', placement: 'fill', motion: fade(), style: {} },
] as const;

/**
 * "Later" has no handler, so choosing it does nothing more; "Restart" just shows a toast and
 * restarts nothing.
 */
const askToRestart = () =>
  showSystemAlert('Update ready', 'A new update was downloaded. Restart now?', [
    { text: 'Later', style: 'cancel' },
    { text: 'Restart', onPress: () => showSystemToast('Restarted') },
  ]);

function Dialogs() {
  return (
    <View style={styles.padded}>
      {SHAPES.map((shape) => (
        <DialogSample key={shape.label} shape={shape} />
      ))}
    </View>
  );
}

/**
 * The confirmation is a child of the dialog but has its own flag, so confirming closes the upper
 * layer and leaves the dialog open. It gets no `onClose`, which makes `confirm` the one way here
 * to reset `isAsking`.
 */
function DialogSample({ shape }: { shape: (typeof SHAPES)[number] }) {
  const [isOpen, setIsOpen] = useState(false);
  const [isAsking, setIsAsking] = useState(false);
  const [confirmations, setConfirmations] = useState(0);
  // `confirmations` keeps the value of the current render even after the setter is called, so the
  // toast adds 1 itself: the first time, 0 becomes 1 in state and the toast says "Confirmed 1 ×".
  const confirm = () => {
    setIsAsking(false);
    setConfirmations(confirmations + 1);
    showSystemToast(`Confirmed ${confirmations + 1} ×`);
  };

  // `style` comes after the spread of `shape` and merges both; placed before it, the panel's
  // padding and background would be lost to the shape's own style.
  return (
    <>
      <Action title={shape.label} onPress={() => setIsOpen(true)} />
      <Dialog
        {...shape}
        visible={isOpen}
        onClose={() => setIsOpen(false)}
        style={[styles.panel, shape.style]}
      >
        <Action title="Confirmation" onPress={() => setIsAsking(true)} />
        <Action title="System alert" onPress={askToRestart} />
        <Action title="System toast" onPress={() => showSystemToast('Failed to report bot')} />
        <Action title="Close" onPress={() => setIsOpen(false)} />
        <ConfirmationModal
          singleAction
          visible={isAsking}
          title="One way out"
          message="This one swallows back and Escape."
          onConfirm={confirm}
        />
      </Dialog>
    </>
  );
}

/**
 * Both ways out of the failed screen call the boundary's retry, as there is no earlier page to go
 * back to here.
 */
function Failure() {
  return (
    <ErrorBoundary
      name="Gallery"
      fallback={(retry) => <FailedScreen onRetry={retry} onBack={retry} />}
    >
      <Breakable />
    </ErrorBoundary>
  );
}

function Breakable() {
  const [isBroken, setIsBroken] = useState(false);
  // Thrown while rendering, not in the press handler, because React error boundaries do not catch
  // errors from event handlers. When the child is mounted again after a failure, its state starts
  // afresh at false.
  if (isBroken) throw new Error('Broken on purpose');
  return (
    <View style={styles.padded}>
      <Action title="Break this page" onPress={() => setIsBroken(true)} />
    </View>
  );
}

function Action({ title, onPress }: { title: string; onPress: () => void }) {
  return <Button title={title} style={styles.button} onPress={onPress} />;
}

const styles = StyleSheet.create({
  padded: { gap: spacing.sm, padding: spacing.md },
  panel: {
    gap: spacing.sm,
    padding: spacing.md,
    borderRadius: theme.borderRadius.xl,
    backgroundColor: palette.neutral[900],
  },
  button: { marginBottom: 0 },
});
