import type { ReactNode } from 'react';
import { Modal, StyleSheet } from 'react-native';
import { pressBackInWindow } from '@/platform/input/backPress';
import { GestureRoot } from '@/platform/input/gestureViews';

/** A clear window over the whole app. The phone gives its back presses to the window alone. */
export function DialogWindow({ children }: { children: ReactNode }) {
  return (
    <Modal
      transparent
      hardwareAccelerated
      statusBarTranslucent
      navigationBarTranslucent
      animationType="none"
      onRequestClose={pressBackInWindow}
    >
      <GestureRoot style={styles.fill}>{children}</GestureRoot>
    </Modal>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
