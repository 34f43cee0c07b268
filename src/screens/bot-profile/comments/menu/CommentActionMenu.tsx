/*
 * Shows the menu of one comment or reply, either in a full-window dialog or, when embedded, in a
 * layer inside the sheet. The anchor of the pressed row and the number of actions give a layout,
 * which places both the row's copy and the card. One flag, shown, decides whether there is
 * anything to draw and also drives the animation. The embedded layer first measures where its
 * parent lies, then shifts itself back by that much, so the same window coordinates serve both
 * cases.
 */
import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { type LayoutRectangle, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useBottomSheetSnapContext } from '@/components/bottomSheet/snapContext';
import { Pressable } from '@/components/controls/Pressable';
import { Dialog } from '@/components/dialogs/Dialog';
import { STILL } from '@/components/dialogs/dialogMotion';
import { StrayClickShield } from '@/components/dialogs/StrayClickShield';
import { useLayer } from '@/components/dialogs/useLayer';
import { measureInColumn } from '@/components/layout/measureInColumn';
import { useColumnWidth } from '@/components/layout/useColumnWidth';
import { useWindowHeight } from '@/components/layout/useWindowHeight';
import { NO_FOCUS_RING } from '@/theme/focusRing';
import { CommentActionCard } from './CommentActionCard';
import { CommentActionSpotlight } from './CommentActionSpotlight';
import { getCommentMenuLayout } from './commentMenuLayout';
import type { MenuAction, MenuTarget } from './menuActions';
import { useCommentMenuAnimation } from './useCommentMenuAnimation';

interface CommentActionMenuProps {
  visible: boolean;
  anchor?: LayoutRectangle;
  target?: MenuTarget;
  /**
   * An empty list keeps the menu hidden even while visible is true.
   */
  actions: readonly MenuAction[];
  onClose: () => void;
  /** Draws it inside the sheet that holds it. */
  embedded?: boolean;
}

/** The menu of a long-pressed row: the dimmed screen, a copy of the row, and its actions. */
export function CommentActionMenu({
  visible,
  anchor,
  target,
  actions,
  onClose,
  embedded = false,
}: CommentActionMenuProps) {
  const width = useColumnWidth();
  const height = useWindowHeight();
  const insets = useSafeAreaInsets();
  const layout = anchor && getCommentMenuLayout(anchor, actions.length, width, height, insets);
  // Besides gating the drawing, this check proves to the type checker that layout and target exist
  // where drawing reads them.
  const shown = visible && layout !== undefined && target !== undefined && actions.length > 0;
  const { backdropStyle, cardStyle } = useCommentMenuAnimation(shown);

  // Later siblings lie on top: the dimming cover, then the row's copy, then the card. The copy
  // lets presses through, so a press on it reaches the cover and closes the menu.
  const drawing = shown && (
    <>
      <Pressable aria-label="Close comment actions" style={styles.cover} onPress={onClose}>
        <Animated.View style={[styles.backdrop, backdropStyle]} />
      </Pressable>
      <CommentActionSpotlight rect={layout.spotlight} target={target} />
      <CommentActionCard
        actions={actions}
        animatedStyle={cardStyle}
        layout={layout}
        onClose={onClose}
      />
    </>
  );

  if (embedded) {
    return (
      <WindowLayer shown={shown} onClose={onClose}>
        {drawing}
      </WindowLayer>
    );
  }
  // The dialog gets a transparent backdrop without a press handler because drawing brings its own
  // cover, which dims the screen and closes the menu.
  return (
    <Dialog
      visible={shown}
      label="Comment actions"
      motion={STILL}
      placement="fill"
      backdropColor="transparent"
      onBackdropPress={null}
      onClose={onClose}
    >
      {drawing}
    </Dialog>
  );
}

/** Lies inside its parent, yet counts from the window's corner, as the anchor does. */
function WindowLayer({
  shown,
  onClose,
  children,
}: Pick<CommentActionMenuProps, 'onClose'> & { shown: boolean; children: ReactNode }) {
  const height = useWindowHeight();
  // Read only as a trigger for measuring again; it is undefined where no sheet provides the
  // context.
  const contentTopOffset = useBottomSheetSnapContext()?.contentTopOffset;
  // The probe stays mounted whether or not the layer is, since it has to be measured before the
  // layer can be placed. Without collapsable={false}, Android may drop such an empty view, leaving
  // nothing to measure.
  const probeRef = useRef<View>(null);
  const [origin, setOrigin] = useState<LayoutRectangle | null>(null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new offset moves the probe
  useLayoutEffect(() => {
    // The result arrives later, so the first showing draws nothing until then. A later showing
    // starts from the last origin and moves if the new one differs.
    if (shown) void measureInColumn(probeRef.current).then(setOrigin);
  }, [shown, contentTopOffset]);

  // With the probe at y 300 the layer gets top -300, so a card placed at 264 inside it lands at
  // 264 in the window.
  const isPlaced = shown && origin !== null;
  const layerRef = useRef<View>(null);
  // Waits for isPlaced, as layerRef holds no view before the layer is mounted.
  useLayer(isPlaced, { onBack: onClose, view: layerRef });

  return (
    <>
      <View ref={probeRef} collapsable={false} style={styles.probe} />
      {isPlaced && (
        <StrayClickShield>
          <View
            ref={layerRef}
            tabIndex={-1}
            style={[styles.layer, { left: -origin.x, top: -origin.y, height }]}
          >
            {children}
          </View>
        </StrayClickShield>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, cursor: 'auto' },
  backdrop: { flex: 1, pointerEvents: 'none', backgroundColor: 'rgba(0,0,0,0.6)' },
  probe: { position: 'absolute', top: 0, left: 0, pointerEvents: 'none' },
  layer: { position: 'absolute', width: '100%', ...NO_FOCUS_RING },
});
