/*
 * Declares the props of a modal whose visibility its host controls. The host passes `visible` and
 * the content to show, and switches `visible` off in answer to `onDismiss`, so closing is a round
 * trip between the two.
 */
import { useEffect, useRef, useState } from 'react';
import { Modal, Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import Animated, {
  useAnimatedStyle,
  useAnimationCleanup,
  useSharedValue,
  withTiming,
} from '@/components/animated';
import { CircleCloseIcon } from '@/components/CircleCloseIcon';
import { TouchableOpacityWrapper } from '@/components/TouchableOpacityWrapper';
import { S } from '@/platform/scaling';
import { DEFAULT_CTA_HEIGHT, palette, theme, typographyTokens } from '@/theme/tokens';
import { HighlightedText } from './HighlightedText';
import { StudioLaunchModalRow } from './StudioLaunchModalRow';
import type { StudioPopupContent } from './studioPopup';

interface StudioLaunchModalProps {
  visible: boolean;
  content: StudioPopupContent;
  /** The sheet has left; the host sets `visible` to false here. */
  onDismiss: () => void;
  /**
   * Optional: a host may leave it out, so code that calls it has to allow for undefined.
   */
  onStartCreating?: () => void;
}
