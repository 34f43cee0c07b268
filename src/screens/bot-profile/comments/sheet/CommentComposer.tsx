/*
 * Draws the comment field with its send button and, during a reply, a banner above it. The text
 * belongs to the parent: typing goes out through onChangeText and comes back as value. The button
 * and the send key share one send function, which trims the text, hands it over once and clears
 * the field a moment later. A ref locks out a second send until the text is empty or the timer has
 * run.
 */
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { fieldHabits } from '@/components/fields/fieldHabits';
import { GrowingTextInput } from '@/components/fields/GrowingTextInput';
import { Icon } from '@/components/icons/Icon';
import { gradientBackground } from '@/components/surfaces/gradientBackground';
import { Text } from '@/components/text/Text';
import { LONGEST_COMMENT } from '@/config/limits';
import { linesFor, S } from '@/platform/display/scaling';
import { Timer } from '@/platform/lifecycle/Timer';
import { palette } from '@/theme/palette';
import { typographyTokens } from '@/theme/typography';
import type { CommentView } from '../commentView';
import { CommentAvatar } from '../rows/CommentAvatar';
import { COMMENT_PROMPT, SendBadge } from './SendBadge';

/**
 * The banner draws the name and avatar; the id is there for the parent, which needs it to know
 * what is being answered.
 */
export type ReplyTarget = Pick<CommentView, 'id' | 'name' | 'avatar'>;

/**
 * Gives a parent the focus and nothing else of the field, so the text can change only through
 * value.
 */
export interface ComposerHandle {
  focus(): void;
}

export interface CommentComposerProps {
  ref?: Ref<ComposerHandle>;
  value: string;
  replyingTo?: ReplyTarget;
  onChangeText: (text: string) => void;
  /** With the trimmed text. */
  onSend: (text: string) => void;
  onCancelReply: () => void;
  onFocus?: () => void;
}

/**
 * Has to stay shorter than the wait after which DraftComposer puts a returned text into the field,
 * or the late clearing would wipe that text.
 */
const SEND_GUARD_MS = 16;

export function CommentComposer({
  ref,
  value,
  replyingTo,
  onChangeText,
  onSend,
  onCancelReply,
  onFocus,
}: CommentComposerProps) {
  const fieldRef = useRef<TextInput>(null);
  useImperativeHandle(ref, () => ({ focus: () => fieldRef.current?.focus() }), []);

  // Sending and dimming go by the trimmed text, while the field keeps showing value with its
  // blanks.
  const text = value.trim();
  // A ref and not state: two presses can come before the next drawing, and the second must already
  // see the lock.
  const isSendingRef = useRef(false);
  // The initializer runs once, so the same timer serves the composer for as long as it is mounted.
  const [guard] = useState(() => new Timer());
  // Without this, a composer closed right after sending would still call onChangeText.
  useEffect(() => () => guard.stop(), [guard]);
  // Opens the lock early when the parent empties the value itself, before the timer has run.
  useEffect(() => {
    if (text === '') isSendingRef.current = false;
  }, [text]);

  // With " Hello " in the field, the first press sends "Hello" and sets the lock; a second press
  // returns at once. Blanks alone trim to nothing and are not sent.
  const send = () => {
    if (text === '' || isSendingRef.current) return;
    isSendingRef.current = true;
    onSend(text);
    // A keyboard may still hand in its last correction of the text that was sent.
    guard.start(SEND_GUARD_MS, () => {
      onChangeText('');
      isSendingRef.current = false;
    });
  };

  return (
    <View>
      {replyingTo && <ReplyBanner target={replyingTo} onCancel={onCancelReply} />}
      <View style={[styles.inputRow, replyingTo && styles.underBanner]}>
        <GrowingTextInput
          ref={fieldRef}
          aria-label="Comment"
          value={value}
          maxLength={LONGEST_COMMENT}
          placeholder={COMMENT_PROMPT}
          placeholderTextColor={palette.neutral[400]}
          style={[styles.input, fieldHabits.fieldStyle]}
          onChangeText={onChangeText}
          onFocus={onFocus}
          onKeyPress={(event) => {
            // Other keys go on to the field. For the send key the default is prevented, or the key
            // could also put a line break into the text.
            if (!fieldHabits.isSendKey(event)) return;
            event.preventDefault();
            send();
          }}
        />
        <View {...fieldHabits.keepsFocus}>
          <Pressable aria-label="Send comment" activeOpacity={0.8} onPress={send}>
            <SendBadge size={SEND_SIZE} isDimmed={text === ''} />
          </Pressable>
        </View>
      </View>
    </View>
  );
}

function ReplyBanner({ target, onCancel }: { target: ReplyTarget; onCancel: () => void }) {
  return (
    <View style={styles.banner} {...fieldHabits.keepsFocus}>
      <CommentAvatar uri={target.avatar} name={target.name} size={S(24)} />
      <Text numberOfLines={linesFor(1)} style={styles.replyingTo}>
        Replying to <Text style={styles.name}>{target.name}</Text>
      </Text>
      <Pressable aria-label="Cancel reply" hitSlop={S(8)} onPress={onCancel}>
        <Icon name="close" size={S(18)} color={palette.neutral[300]} />
      </Pressable>
    </View>
  );
}

/**
 * Also the field's least height, so that a single line stands level with the button.
 */
const SEND_SIZE = S(40);
const ROUNDING = S(24);
const roundTop = (radius: number) => ({
  borderTopLeftRadius: radius,
  borderTopRightRadius: radius,
});

/**
 * Order matters where styles are joined: underBanner comes after inputRow and squares its top
 * corners, so banner and field meet without a gap. The input's vertical padding centres one line:
 * a size of 40 and a line height of 20 would give 10 above and below.
 */
const styles = StyleSheet.create({
  banner: {
    ...roundTop(S(16)),
    ...gradientBackground(`linear-gradient(${palette.ctaBackground}, ${palette.background})`),
    flexDirection: 'row',
    alignItems: 'center',
    gap: S(8),
    paddingVertical: S(8),
    paddingHorizontal: S(15),
  },
  replyingTo: { ...typographyTokens.body3, flex: 1, color: palette.neutral[300] },
  name: { ...typographyTokens.body3Demi, color: palette.white },
  inputRow: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: S(8),
    padding: S(4),
    paddingLeft: S(16),
    borderRadius: ROUNDING,
    backgroundColor: palette.background,
  },
  underBanner: roundTop(0),
  input: {
    ...typographyTokens.body1,
    flex: 1,
    minHeight: SEND_SIZE,
    maxHeight: S(96),
    paddingVertical: (SEND_SIZE - typographyTokens.body1.lineHeight) / 2,
    color: palette.white,
  },
});
