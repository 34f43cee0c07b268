import { useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { type LayoutChangeEvent, Pressable, StyleSheet, type View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import Animated, {
  Easing,
  useAnimatedStyle,
  useAnimationCleanup,
  useSharedValue,
  withTiming,
} from '@/components/animated';
import { holdFocus } from '@/components/holdFocus';
import { ModalTopSeparator } from '@/components/ModalTopSeparator';
import { takeBackPress } from '@/components/takeBackPress';
import { windowHeight } from '@/platform/scaling';
import { spacing } from '@/theme/tokens';
import { styles } from '../styles';
import { SocialLoginButtons, type SocialLoginButtonsProps } from './SocialLoginButtons';

const OPEN = { duration: 250, easing: Easing.out(Easing.cubic) };
const CLOSE = { duration: 200, easing: Easing.in(Easing.cubic) };

interface LoginMethodsModalProps extends Omit<SocialLoginButtonsProps, 'showTitle'> {
  visible: boolean;
  onClose: () => void;
}

/** The sheet of the other ways to sign in. */
export function LoginMethodsModal({ visible, onClose, ...buttons }: LoginMethodsModalProps) {
  const { bottom } = useSafeAreaInsets();
  const sheetRef = useRef<View>(null);
  const { isMounted, onSheetLayout, backdropStyle, sheetStyle } = useSlidingSheet(visible);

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
          accessibilityRole="button"
          accessibilityLabel="Close login methods"
          style={StyleSheet.absoluteFill}
          onPress={onClose}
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
  const [isHeld, setIsHeld] = useState(visible);
  const isMeasured = useRef(false);
  const latestVisible = useRef(visible);
  useLayoutEffect(() => {
    latestVisible.current = visible;
  });
  const progress = useSharedValue(0);
  const height = useSharedValue(0);
  useAnimationCleanup(progress);

  useEffect(() => {
    if (visible) {
      setIsHeld(true);
      if (isMeasured.current) progress.set(withTiming(1, OPEN));
      return;
    }
    const unmount = () => {
      if (latestVisible.current) return;
      isMeasured.current = false;
      height.set(0);
      setIsHeld(false);
    };
    progress.set(
      withTiming(0, CLOSE, (finished) => {
        if (finished) scheduleOnRN(unmount);
      }),
    );
  }, [visible, progress, height]);

  const onSheetLayout = useCallback(
    ({ nativeEvent }: LayoutChangeEvent) => {
      height.set(nativeEvent.layout.height);
      if (isMeasured.current) return;
      isMeasured.current = true;
      if (latestVisible.current) progress.set(withTiming(1, OPEN));
    },
    [height, progress],
  );

  const backdropStyle = useAnimatedStyle(() => ({ opacity: progress.get() }));
  const sheetStyle = useAnimatedStyle(() => ({
    opacity: height.get() > 0 ? 1 : 0,
    transform: [{ translateY: (1 - progress.get()) * (height.get() || windowHeight) }],
  }));
  return { isMounted: visible || isHeld, onSheetLayout, backdropStyle, sheetStyle };
}
