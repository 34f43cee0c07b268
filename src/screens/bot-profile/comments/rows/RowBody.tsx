/*
 * Draws one comment or reply as a row: avatar, name line and text inside one pressable surface,
 * with the caller's heart beside it so that a press on the heart is not a press on the row. A long
 * press dismisses the keyboard, measures the row a frame later and hands the rectangle to the
 * caller. Avatar and name become pressables of their own when there is an author to open, and they
 * carry the same long press, since an inner pressable takes the touch from the surface.
 */
import { type ReactNode, useRef } from 'react';
import {
  type LayoutRectangle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { VerifiedBadge } from '@/components/icons/VerifiedBadge';
import { measureInColumn } from '@/components/layout/measureInColumn';
import { Text } from '@/components/text/Text';
import { linesFor, S } from '@/platform/display/scaling';
import { keyboard } from '@/platform/input/keyboard';
import { useMinute } from '@/platform/lifecycle/clock';
import { palette } from '@/theme/palette';
import { typographyTokens } from '@/theme/typography';
import {
  formatCompactRelativeTime,
  type ReplyView,
  resolveCommentAuthorUuid,
} from '../commentView';
import { CommentAvatar } from './CommentAvatar';
import { CommentText } from './CommentText';

export interface RowHandlers {
  /** With the row's place, counted as modals count. */
  onLongPress?: (anchor: LayoutRectangle) => void;
  onPressAuthor?: (authorKey: string) => void;
}

interface RowBodyProps extends RowHandlers {
  row: ReplyView;
  avatarSize: number;
  gap: number;
  style: StyleProp<ViewStyle>;
  testID: string;
  heart: ReactNode;
  /** Stands under the text. */
  children?: ReactNode;
}

/** What a comment and a reply have in common: author, text, heart and the long press. */
export function RowBody({
  row,
  avatarSize,
  gap,
  style,
  testID,
  heart,
  onLongPress,
  onPressAuthor,
  children,
}: RowBodyProps) {
  const rowRef = useRef<View>(null);
  // Stays undefined without a handler, so the pressables get no long press at all. The ref is read
  // at the press and not while drawing, when the view may not be mounted yet.
  const longPress = onLongPress && (() => measureAfterKeyboard(rowRef.current, onLongPress));
  // Either right is enough. Without both, the surface has no long press and no label; with one, it
  // is an article labelled like "Priya: Text a".
  const hasMenu = row.isOwner || row.canReport;
  const authorKey = resolveCommentAuthorUuid(row);
  // Needs both a handler and a key: a row whose author resolves to no key draws its avatar and
  // name as plain views.
  const openAuthor = onPressAuthor && authorKey ? () => onPressAuthor(authorKey) : undefined;

  const avatar = <CommentAvatar uri={row.avatar} name={row.name} size={avatarSize} />;
  const name = (
    <Text numberOfLines={linesFor(1)} style={styles.name}>
      {row.name}
    </Text>
  );

  return (
    <View ref={rowRef} testID={testID} style={[styles.row, { gap }, style]}>
      <Pressable
        role={hasMenu ? 'article' : 'none'}
        aria-label={hasMenu ? `${row.name}: ${row.body}` : undefined}
        accessible={false}
        style={[styles.surface, { gap }]}
        onLongPress={hasMenu ? longPress : undefined}
      >
        {openAuthor ? (
          <Pressable aria-hidden tabIndex={-1} onPress={openAuthor} onLongPress={longPress}>
            {avatar}
          </Pressable>
        ) : (
          avatar
        )}
        <View style={styles.body}>
          <View style={styles.nameLine}>
            {openAuthor ? (
              <Pressable style={styles.shrinking} onPress={openAuthor} onLongPress={longPress}>
                {name}
              </Pressable>
            ) : (
              name
            )}
            <VerifiedBadge verified={row.isVerified} size={S(13)} />
            <Age since={row.createdOn} />
          </View>
          <CommentText text={row.body} />
          {children}
        </View>
      </Pressable>
      {heart}
    </View>
  );
}

/**
 * Calls useMinute here and not in RowBody, so that a new minute draws this one text again and
 * leaves the avatar, text and replies alone.
 */
function Age({ since }: { since: string }) {
  return <Text style={styles.time}>{formatCompactRelativeTime(since, useMinute())}</Text>;
}

/**
 * Waits one frame after asking for the dismissal, not for the keyboard to be gone. A view that
 * yields no measurement, or one without width or height, is dropped silently: report is not
 * called, so a caller must not count on an answer to each press.
 */
function measureAfterKeyboard(view: View | null, report: (anchor: LayoutRectangle) => void): void {
  void keyboard.dismiss();
  requestAnimationFrame(async () => {
    const anchor = await measureInColumn(view);
    if (anchor && anchor.width > 0 && anchor.height > 0) report(anchor);
  });
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  surface: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'flex-start',
    cursor: 'auto',
  },
  body: { flex: 1 },
  nameLine: { flexDirection: 'row', alignItems: 'center', gap: S(4) },
  shrinking: { flexShrink: 1 },
  name: { ...typographyTokens.body2Demi, flexShrink: 1, color: palette.white },
  time: { ...typographyTokens.body4, marginLeft: S(2), color: palette.neutral[400] },
});
