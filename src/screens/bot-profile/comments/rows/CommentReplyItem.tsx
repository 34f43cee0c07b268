/*
 * Draws a reply as a smaller version of the comment row, with the same body and heart but no
 * buttons beneath.
 */
import { StyleSheet } from 'react-native';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { commentTitle, type ReplyView } from '../commentView';
import { LikeHeart } from './LikeHeart';
import { RowBody, type RowHandlers } from './RowBody';

interface CommentReplyItemProps extends RowHandlers {
  reply: ReplyView;
  onLike?: () => void;
}

export function CommentReplyItem({ reply, onLike, ...handlers }: CommentReplyItemProps) {
  // The handlers are spread first, so the fixed props after them win.
  return (
    <RowBody
      {...handlers}
      row={reply}
      testID="comment_reply"
      avatarSize={S(24)}
      gap={S(8)}
      style={styles.row}
      heart={
        <LikeHeart
          liked={reply.liked}
          count={reply.likes}
          title={commentTitle(reply)}
          heartSize={S(18)}
          lottieSize={S(38)}
          onPress={onLike}
        />
      }
    />
  );
}

/**
 * The comment's heart box is 24 + 6 = 30 wide and the reply's 18 + 6 = 24. Half the difference is
 * the right padding of 3, which centres one under the other while the counts are no wider than the
 * boxes.
 */
const styles = StyleSheet.create({
  row: {
    paddingVertical: S(4),
    paddingLeft: S(8),
    // Puts its heart under the comment's.
    paddingRight: S(3),
    borderLeftWidth: S(1),
    borderLeftColor: palette.divider,
  },
});
