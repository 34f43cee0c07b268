import { useLayoutEffect, useRef } from 'react';
import { type LayoutRectangle, StyleSheet, View } from 'react-native';
import { setFocusable } from '@/components/dialogs/holdFocus';
import { M } from '@/platform/display/scaling';
import { CommentItem } from '../rows/CommentItem';
import { CommentReplyItem } from '../rows/CommentReplyItem';
import { MENU_SURFACE } from './commentMenuLayout';
import type { MenuTarget } from './menuActions';

interface CommentActionSpotlightProps {
  rect: LayoutRectangle;
  target: MenuTarget;
}

/** A still copy of the pressed row, above the dimmed screen. Presses pass through it. */
export function CommentActionSpotlight({ rect, target }: CommentActionSpotlightProps) {
  const boxRef = useRef<View>(null);
  useLayoutEffect(() => setFocusable(boxRef.current, false), []);

  return (
    <View
      ref={boxRef}
      aria-hidden
      testID="comment_spotlight"
      style={[styles.box, { left: rect.x, top: rect.y, width: rect.width, height: rect.height }]}
    >
      {target.type === 'comment' ? (
        <CommentItem comment={target.comment} />
      ) : (
        <CommentReplyItem reply={target.reply} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    paddingHorizontal: M(8),
    borderRadius: M(12),
    overflow: 'hidden',
    pointerEvents: 'none',
    backgroundColor: MENU_SURFACE,
  },
});
