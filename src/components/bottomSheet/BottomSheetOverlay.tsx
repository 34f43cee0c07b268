/*
 * Draws a modal bottom sheet over a dimmed backdrop in one of three shapes, which decides its
 * height, its resting places and where the drag gesture is attached. `useSheet` runs the lifecycle
 * and owns the animated values; `useSheetDrag` receives the same values and motion, so drags and
 * animations move one sheet. The measured overlay height feeds back into the resting places. The
 * close button, the backdrop and the accessibility escape lead to `requestClose`, the back press
 * to `goBack`.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Pressable } from '@/components/controls/Pressable';
import { setFocusable } from '@/components/dialogs/focus';
import { useBackdropPress } from '@/components/dialogs/useBackdropPress';
import { useLayer } from '@/components/dialogs/useLayer';
import { Icon } from '@/components/icons/Icon';
import { useRibbonRoom } from '@/components/layout/bottomEdge';
import { M, S, V, windowHeight } from '@/platform/display/scaling';
import { NO_FOCUS_RING } from '@/theme/focusRing';
import { theme } from '@/theme/theme';
import { DragBand } from './DragBand';
import { getSnapMetrics } from './sheetGeometry';
import { SnapContext } from './snapContext';
import { useSheet } from './useSheet';
import { useSheetDrag } from './useSheetDrag';

export interface BottomSheetOverlayProps {
  /**
   * Turning true starts an opening, turning false a close. A close begun by the user runs while
   * this is still true; the host must turn it false afterwards, because the next opening is
   * recognised by the change.
   */
  visible: boolean;
  /** Tells screen readers what the sheet is for. */
  'aria-label': string;
  /** A new value while the sheet is visible but not yet fully open plays the opening again. */
  openNonce?: number | string;
  onOpenComplete?: () => void;
  /** The sheet has begun to slide away. One that closes at once only calls `onClose`. */
  onCloseStart?: () => void;
  /** A close has finished, whoever began it; the host sets `visible` to false here. */
  onClose: () => void;
  children?: ReactNode;
  showCloseButton?: boolean;
  /**
   * Applies to closes by the host, the back press and the close button alike, whereas
   * `skipCloseAnimation` concerns only the host's.
   */
  closeImmediately?: boolean;
  /** Keeps the content mounted while the sheet is closed. */
  preMount?: boolean;
  /** Closes without animation when `visible` turns false. */
  skipCloseAnimation?: boolean;
  /** Returns true when the content has used the back press itself. */
  onBackIntercept?: () => boolean;
  /** Returns true to keep the sheet open when the user asks to close it. */
  onCloseIntercept?: () => boolean;
  /** Lets the sheet rest expanded or collapsed, and be dragged between the two. */
  enableInteractiveSnapPoints?: boolean;
  openExpanded?: boolean;
  dragAreaHeight?: number;
  /** Width kept free of the drag band at the right edge. */
  dragAreaRightGutter?: number;
  sheetBackgroundColor?: string;
  /** Makes the sheet as tall as its content. */
  wrapContent?: boolean;
  showGrabber?: boolean;
}

/** The sheet that slides up over its host's screen, above a dimmed backdrop. */
export function BottomSheetOverlay({
  visible,
  'aria-label': label,
  openNonce,
  onOpenComplete,
  onCloseStart,
  onClose,
  children,
  showCloseButton = true,
  closeImmediately = false,
  preMount = false,
  skipCloseAnimation = false,
  onBackIntercept,
  onCloseIntercept,
  enableInteractiveSnapPoints = false,
  openExpanded = false,
  dragAreaHeight = V(44),
  dragAreaRightGutter = 0,
  sheetBackgroundColor = theme.colors.background,
  wrapContent = false,
  showGrabber = true,
}: BottomSheetOverlayProps) {
  // Snap points win over `wrapContent`: with both set the shape is 'snap', and the height does not
  // follow the content.
  const shape = enableInteractiveSnapPoints ? 'snap' : wrapContent ? 'wrap' : 'full';
  const { top: topInset } = useSafeAreaInsets();
  const [rootHeight, setRootHeight] = useState(windowHeight);
  const ribbonRoom = useRibbonRoom();
  // For a height of 800 and an inset of 40, with `V` leaving sizes as they are, the expanded top
  // lies at 48 and the collapsed offset is 0.22 * 800 - 48 = 128, which puts the collapsed edge at
  // 176.
  const metrics = getSnapMetrics(rootHeight, topInset);
  const { contentTopOffset, sheetTop } = metrics;
  // An offset of 0 tells the motion and the release logic that there is a single resting place, so
  // a released sheet returns to 0 or is dismissed.
  const collapsedOffset = shape === 'snap' ? metrics.collapsedOffset : 0;

  const overlayRef = useRef<View>(null);
  useEffect(() => setFocusable(overlayRef.current, visible), [visible]);

  // A full sheet sinks only `V(40)` while it fades out; the other shapes travel the whole overlay
  // height.
  const { values, motion, isContentMounted, isClosing, isExpanded, goBack, requestClose, expand } =
    useSheet({
      visible,
      openNonce,
      onOpenComplete,
      onCloseStart,
      onClose,
      closeImmediately,
      preMount,
      skipCloseAnimation,
      onBackIntercept,
      onCloseIntercept,
      rootHeight,
      openTarget: openExpanded ? 0 : collapsedOffset,
      closeTarget: shape === 'full' ? V(40) : rootHeight,
      collapsedOffset,
    });
  // Back goes to `goBack`, which asks `onBackIntercept` but not `onCloseIntercept`.
  useLayer(visible && isContentMounted, { onBack: goBack, view: overlayRef });
  const pressBackdrop = useBackdropPress(visible, requestClose);
  // Only the 'wrap' shape needs an area height, because its detector surrounds the whole sheet.
  // With snap points the detector holds just the band, which has its own height.
  const drag = useSheetDrag({
    values,
    motion,
    rootHeight,
    collapsedOffset,
    areaHeight: shape === 'wrap' ? dragAreaHeight : undefined,
  });

  const { backdropOpacity, sheetOpacity, sheetTranslateY, isMounted } = values;
  // Switches between 0 and 1 without a fade. It hides an overlay whose content stays mounted
  // through `preMount`, which `styles.away` does not cover.
  const overlayStyle = useAnimatedStyle(() => ({ opacity: isMounted.get() }));
  const backdropStyle = useAnimatedStyle(() => ({ opacity: backdropOpacity.get() }));
  const sheetStyle = useAnimatedStyle(() => ({
    opacity: sheetOpacity.get(),
    transform: [{ translateY: sheetTranslateY.get() }],
  }));

  const snapContext =
    shape === 'snap'
      ? { collapsedOffset, contentTopOffset, translateY: sheetTranslateY, expand }
      : null;

  // Order matters here: the drag band comes after the content and the close button after the band,
  // so each lies above what precedes it and gets the touches first. `styles.closing` stops touches
  // on the sheet while it leaves.
  const sheet = (
    <Animated.View
      style={[
        styles.sheet,
        shapeStyles[shape],
        shape === 'snap' && { top: sheetTop },
        { backgroundColor: sheetBackgroundColor },
        isClosing && styles.closing,
        sheetStyle,
      ]}
    >
      {shape === 'snap' && (
        <View style={styles.header}>
          <View style={styles.handle} />
        </View>
      )}
      {shape === 'wrap' && showGrabber && <View style={[styles.handle, styles.grabber]} />}
      <SnapContext.Provider value={snapContext}>
        <View style={shape !== 'wrap' && styles.filled}>{isContentMounted && children}</View>
      </SnapContext.Provider>
      {shape === 'snap' && (
        <DragBand
          drag={drag}
          height={dragAreaHeight}
          rightGutter={dragAreaRightGutter}
          isExpanded={isExpanded}
          onExpand={expand}
          onClose={requestClose}
        />
      )}
      {showCloseButton && <CloseButton topInset={topInset} onPress={requestClose} />}
    </Animated.View>
  );

  // Touches follow `visible`, not the animation: they pass through as soon as the host hides the
  // sheet, but are still caught during a close begun by the user. A layout of height 0 is ignored,
  // which keeps the last usable `rootHeight`.
  return (
    <Animated.View
      ref={overlayRef}
      role="dialog"
      aria-modal
      aria-label={label}
      tabIndex={-1}
      onAccessibilityEscape={requestClose}
      onLayout={({ nativeEvent: { layout } }) => {
        // The ribbon shortens the sheet, and must not move its top.
        if (layout.height > 0) setRootHeight(layout.height + ribbonRoom);
      }}
      style={[
        styles.overlay,
        { pointerEvents: visible ? 'auto' : 'none' },
        !isContentMounted && styles.away,
        overlayStyle,
      ]}
    >
      <StatusBar translucent backgroundColor="transparent" barStyle="light-content" />
      <Animated.View style={[styles.backdrop, backdropStyle]}>
        <Pressable
          aria-label="Dismiss"
          tabIndex={-1}
          hitSlop={10}
          style={styles.filled}
          onPress={pressBackdrop}
        />
      </Animated.View>
      {shape === 'wrap' ? (
        <GestureDetector gesture={drag} userSelect="auto">
          {sheet}
        </GestureDetector>
      ) : (
        sheet
      )}
    </Animated.View>
  );
}

/**
 * The row spans the sheet's width but lets touches through, so only the button itself covers the
 * content and the drag band.
 */
function CloseButton({ topInset, onPress }: { topInset: number; onPress: () => void }) {
  return (
    <View style={[styles.closeRow, { paddingTop: topInset }]}>
      <Pressable
        aria-label="Close"
        activeOpacity={0.7}
        hitSlop={12}
        style={styles.closeButton}
        onPress={onPress}
      >
        <View style={styles.closeIcon}>
          <Icon name="close" size={M(16)} color={theme.colors.text} />
        </View>
      </Pressable>
    </View>
  );
}

const HANDLE_GAP = V(16);

/**
 * The header's `V(32)` is also counted in `contentTopOffset` by `getSnapMetrics`; change both
 * together.
 */
const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, ...NO_FOCUS_RING, zIndex: 999, elevation: 999 },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  away: { display: 'none' },
  closing: { pointerEvents: 'none' },
  filled: { flex: 1 },
  sheet: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
  },
  header: { height: V(32), alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  handle: {
    width: S(40),
    height: V(4),
    borderRadius: M(2),
    backgroundColor: theme.colors.textSecondary,
    pointerEvents: 'none',
  },
  grabber: { alignSelf: 'center', marginVertical: HANDLE_GAP },
  closeRow: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    paddingHorizontal: S(8),
    pointerEvents: 'box-none',
  },
  closeButton: { paddingHorizontal: S(4) },
  closeIcon: { width: M(40), height: M(40), alignItems: 'center', justifyContent: 'center' },
});

const roundedTop = {
  borderTopLeftRadius: M(20),
  borderTopRightRadius: M(20),
  overflow: 'hidden',
} as const;

/**
 * 'full' is stretched between top and bottom, 'snap' gets its top from the metrics, and 'wrap' has
 * none, so its content sets the height.
 */
const shapeStyles = StyleSheet.create({
  full: { top: 0 },
  snap: roundedTop,
  wrap: roundedTop,
});
