import { type ReactNode, useEffect, useLayoutEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { Pressable } from '@/components/controls/Pressable';
import { useLatest } from '@/components/lifecycle/useLatest';
import { NO_FOCUS_RING } from '@/theme/focusRing';
import { theme } from '@/theme/theme';
import { DialogWindow } from './DialogWindow';
import type { DialogMotion } from './dialogMotion';
import { setFocusable } from './focus';
import { useBackdropPress } from './useBackdropPress';
import { useDialogStyles } from './useDialogStyles';
import { InWindowContext, useLayer } from './useLayer';
import { useOpenProgress } from './useOpenProgress';

interface DialogProps {
  visible: boolean;
  /** Tells screen readers what the dialog is for. */
  label: string;
  role?: 'dialog' | 'alertdialog';
  motion: DialogMotion;
  /** The user asks to leave; the owner hides the dialog. Without it such presses are swallowed. */
  onClose?: () => void;
  /** In place of `onClose` for a press beside the panel; with null that does nothing. */
  onBackdropPress?: (() => void) | null;
  /** No press opened it, so it counts as nothing that the user is busy with. */
  isUnasked?: boolean;
  /** A press beside it counts while it still opens. */
  closesWhileOpening?: boolean;
  /** The dialog has left the screen. Not called for a closing that was taken back. */
  onClosed?: () => void;
  /** Where the panel lies. An anchored one takes "top" and places itself by its style. */
  placement?: keyof typeof placements;
  /** Of the panel, which holds the children and makes the motion. */
  style?: StyleProp<AnimatedStyle<ViewStyle>>;
  /** Of the room round the panel, for its padding. */
  frameStyle?: StyleProp<ViewStyle>;
  backdropColor?: string;
  backdropLabel?: string;
  /** Covers only the view that it stands in, so that the app's toast and banners stay above it. */
  inline?: boolean;
  /** Lies over the whole frame, and makes none of its motion. */
  overlay?: ReactNode;
  /** Keeps the dialog on the screen after its closing, for as long as its overlay needs. */
  lingers?: boolean;
  testID?: string;
  backdropTestID?: string;
  /** Mounted from the opening to the end of the closing. */
  children: ReactNode;
}

/** The frame of every dialog, modal sheet and menu: backdrop, name, focus, back and Escape. */
export function Dialog(props: DialogProps) {
  const { isRendered: isInSight, progress } = useOpenProgress(props.visible, props.motion);
  const isRendered = isInSight || props.lingers === true;
  useAfterClosed(isRendered, props.onClosed);

  if (!isRendered) return null;
  const frame = <Frame {...props} progress={progress} />;
  if (props.inline) return frame;
  return (
    <DialogWindow>
      <InWindowContext value={true}>{frame}</InWindowContext>
    </DialogWindow>
  );
}

function Frame({
  visible,
  label,
  role = 'dialog',
  motion,
  onClose,
  onBackdropPress = onClose,
  isUnasked = false,
  closesWhileOpening = false,
  placement = 'center',
  style,
  frameStyle,
  backdropColor = theme.colors.overlayMedium,
  backdropLabel = 'Dismiss',
  overlay,
  lingers = false,
  testID,
  backdropTestID,
  children,
  progress,
}: DialogProps & { progress: SharedValue<number> }) {
  const view = useRef<View>(null);
  useLayoutEffect(() => setFocusable(view.current, visible), [visible]);
  useLayer(visible, { onBack: onClose, view, isUnasked });
  useLayer(lingers, { isUnasked });
  const pressBackdrop = useBackdropPress(visible && !closesWhileOpening, () => onBackdropPress?.());

  const moving = useDialogStyles(visible, motion, progress);

  // While it closes, the outer view catches the second half of a double tap.
  return (
    <View style={styles.cover}>
      <View
        ref={view}
        role={role}
        aria-modal
        aria-label={label}
        tabIndex={-1}
        onAccessibilityEscape={onClose}
        style={[styles.frame, placements[placement], frameStyle, !visible && styles.closing]}
      >
        <Animated.View
          style={[StyleSheet.absoluteFill, { backgroundColor: backdropColor }, moving.backdrop]}
        >
          {onBackdropPress && (
            <Pressable
              testID={backdropTestID}
              aria-label={backdropLabel}
              tabIndex={-1}
              style={styles.backdropButton}
              onPress={pressBackdrop}
            />
          )}
        </Animated.View>
        <Animated.View
          testID={testID}
          style={[styles.panel, placement === 'fill' && styles.filling, moving.panel, style]}
        >
          {children}
        </Animated.View>
      </View>
      {overlay}
    </View>
  );
}

function useAfterClosed(isRendered: boolean, onClosed: (() => void) | undefined): void {
  const latestOnClosed = useLatest(onClosed);
  const wasRendered = useRef(false);
  useEffect(() => {
    if (wasRendered.current && !isRendered) latestOnClosed.current?.();
    wasRendered.current = isRendered;
  }, [isRendered, latestOnClosed]);
}

const ringless = { flex: 1, ...NO_FOCUS_RING } as const;

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, zIndex: 999, elevation: 999 },
  frame: ringless,
  closing: { pointerEvents: 'none' },
  backdropButton: { ...ringless, cursor: 'auto' },
  // A layer of its own: a browser would darken what round corners leave free twice.
  panel: { backfaceVisibility: 'hidden' },
  filling: { flex: 1 },
});

const placements = StyleSheet.create({
  center: { alignItems: 'center', justifyContent: 'center' },
  bottom: { justifyContent: 'flex-end' },
  top: {},
  fill: {},
});
