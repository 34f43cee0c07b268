import { useEffect, useRef, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, type View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Pressable } from '@/components/controls/Pressable';
import { holdFocus } from '@/components/dialogs/holdFocus';
import { ModalTopSeparator } from '@/components/dialogs/ModalTopSeparator';
import { takeBackPress } from '@/components/dialogs/takeBackPress';
import { useBackdropPress } from '@/components/dialogs/useBackdropPress';
import { useOpenProgress } from '@/components/dialogs/useOpenProgress';
import { windowHeight } from '@/platform/display/scaling';
import { spacing } from '@/theme/theme';
import { styles } from '../styles';
import { SocialLoginButtons, type SocialLoginButtonsProps } from './SocialLoginButtons';

const MOTION = {
  openMs: 250,
  openEasing: Easing.out(Easing.cubic),
  closeMs: 200,
  closeEasing: Easing.in(Easing.cubic),
};

interface LoginMethodsModalProps extends Omit<SocialLoginButtonsProps, 'showTitle'> {
  visible: boolean;
  onClose: () => void;
}

/** The sheet of the other ways to sign in. */
export function LoginMethodsModal({ visible, onClose, ...buttons }: LoginMethodsModalProps) {
  const { bottom } = useSafeAreaInsets();
  const sheetRef = useRef<View>(null);
  const { isMounted, onSheetLayout, backdropStyle, sheetStyle } = useSlidingSheet(visible);
  const pressBackdrop = useBackdropPress(visible, onClose);

  useEffect(() => {
    if (visible) return takeBackPress(onClose);
  }, [visible, onClose]);

  useEffect(() => {
    if (visible && isMounted) return holdFocus(sheetRef.current);
  }, [visible, isMounted]);

  if (!isMounted) return null;
  return (
    <Animated.View
      role="dialog"
      aria-modal
      style={[styles.modalOverlay, { pointerEvents: visible ? 'auto' : 'none' }]}
    >
      <Animated.View style={[styles.modalBackdrop, backdropStyle]}>
        <Pressable
          aria-label="Close login methods"
          style={StyleSheet.absoluteFill}
          onPress={pressBackdrop}
        />
      </Animated.View>
      <Animated.View
        ref={sheetRef}
        tabIndex={-1}
        style={[styles.modalContent, { paddingBottom: bottom + spacing.md }, sheetStyle]}
        onLayout={onSheetLayout}
      >
        <ModalTopSeparator />
        <SocialLoginButtons {...buttons} showTitle={false} />
      </Animated.View>
    </Animated.View>
  );
}

/** Slides the sheet by its own height, which only its first layout tells. */
function useSlidingSheet(visible: boolean) {
  const [isMeasured, setIsMeasured] = useState(false);
  const height = useSharedValue(0);
  const { isRendered, progress } = useOpenProgress(visible && isMeasured, MOTION);
  const isMounted = visible || isRendered;

  useEffect(() => {
    if (isMounted) return;
    height.set(0);
    setIsMeasured(false);
  }, [isMounted, height]);

  const onSheetLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    height.set(layout.height);
    setIsMeasured(true);
  };

  const backdropStyle = useAnimatedStyle(() => ({ opacity: progress.get() }));
  const sheetStyle = useAnimatedStyle(() => ({
    opacity: height.get() > 0 ? 1 : 0,
    transform: [{ translateY: (1 - progress.get()) * (height.get() || windowHeight) }],
  }));
  return { isMounted, onSheetLayout, backdropStyle, sheetStyle };
}
