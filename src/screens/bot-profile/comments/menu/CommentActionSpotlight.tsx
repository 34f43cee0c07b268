import { useLayoutEffect, useRef } from 'react';
import { type LayoutRectangle, StyleSheet, View } from 'react-native';
import { setFocusable } from '@/components/dialogs/focus';
import { M } from '@/platform/display/scaling';
import { CommentItem } from '../rows/CommentItem';
import { CommentReplyItem } from '../rows/CommentReplyItem';
import { MENU_SURFACE } from './commentMenuLayout';
import type { MenuTarget } from './menuActions';

interface CommentActionSpotlightProps {
  rect: LayoutRectangle;
  target: MenuTarget;
}

const SIDE_INSET = M(8);

/** A still copy of the pressed row, above the dimmed screen. Presses pass through it. */
export function CommentActionSpotlight({ rect, target }: CommentActionSpotlightProps) {
  const boxRef = useRef<View>(null);
  useLayoutEffect(() => setFocusable(boxRef.current, false), []);
  // As padding, the inset would wrap the text anew and push its end out of the box.
  const scale = 1 - (2 * SIDE_INSET) / rect.width;

  return (
    <View
      ref={boxRef}
      aria-hidden
      testID="comment_spotlight"
      style={[styles.box, { left: rect.x, top: rect.y, width: rect.width, height: rect.height }]}
    >
      <View style={{ transform: [{ scale }] }}>
        {target.type === 'comment' ? (
          <CommentItem comment={target.comment} />
        ) : (
          <CommentReplyItem reply={target.reply} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    borderRadius: M(12),
    overflow: 'hidden',
    pointerEvents: 'none',
    backgroundColor: MENU_SURFACE,
  },
});
