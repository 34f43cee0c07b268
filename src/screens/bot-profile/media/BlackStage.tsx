/*
 * Gives the full-screen viewers their common frame, a black dialog that fades in and out. Its
 * children are frozen as soon as `visible` turns false.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Dialog } from '@/components/dialogs/Dialog';
import { fade } from '@/components/dialogs/dialogMotion';
import { Frozen } from '@/components/dialogs/Frozen';
import { palette } from '@/theme/palette';
import { OverlaidStatusBar } from '../OverlaidStatusBar';

interface BlackStageProps {
  visible: boolean;
  label: string;
  onClose: () => void;
  /** They fade out as they last were. */
  children: ReactNode;
}

/**
 * Made once, so that each render passes the same motion.
 */
const MOTION = fade();

/**
 * Pressing the backdrop does nothing, so the children need to offer their own way to close.
 */
export function BlackStage({ visible, label, onClose, children }: BlackStageProps) {
  return (
    <Dialog
      visible={visible}
      label={label}
      motion={MOTION}
      placement="fill"
      onClose={onClose}
      onBackdropPress={null}
      style={styles.stage}
    >
      <OverlaidStatusBar />
      <Frozen isFrozen={!visible}>{children}</Frozen>
    </Dialog>
  );
}

const styles = StyleSheet.create({ stage: { backgroundColor: palette.black } });
