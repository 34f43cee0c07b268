import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Text } from '@/components/text/Text';
import { linesFor, S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { typographyTokens } from '@/theme/typography';

const FOLDED_LINES = 6;
/** So long a text needs more than six lines in the widest column, without measuring any. */
const LONG_TEXT = 480;

/** A long comment is folded, so that it does not push the others out of sight. */
export function CommentText({ text }: { text: string }) {
  const [isOpen, setOpen] = useState(false);
  const isLong =
    text.length > LONG_TEXT || text.split('\n', FOLDED_LINES + 1).length > FOLDED_LINES;
  return (
    <>
      <Text
        numberOfLines={isLong && !isOpen ? linesFor(FOLDED_LINES) : undefined}
        style={styles.text}
      >
        {text}
      </Text>
      {isLong && (
        <Pressable
          aria-expanded={isOpen}
          hitSlop={S(8)}
          style={styles.toggle}
          onPress={() => setOpen(!isOpen)}
        >
          <Text style={styles.toggleText}>{isOpen ? 'Show Less' : 'Show More'}</Text>
        </Pressable>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  text: { ...typographyTokens.para2, letterSpacing: S(-0.28), color: palette.neutral[100] },
  toggle: { alignSelf: 'flex-start', marginTop: S(4) },
  toggleText: { ...typographyTokens.body3, color: palette.neutral[400] },
});
