/*
 * Shows the bot's description in a card, cut to a few lines with a toggle where it is longer. A
 * line counter receives the same text as the visible paragraph and reports how many lines it
 * takes; that count decides whether the toggle appears. Whether the text is open and whether it
 * needs a toggle are kept inside the keyed component, so both start over with another text.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Icon } from '@/components/icons/Icon';
import { LineCounter } from '@/components/layout/LineCounter';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { typographyTokens } from '@/theme/typography';
import { SectionCard } from './SectionCard';

const COLLAPSED_LINES = 4;

export function ProfileAbout({ text }: { text: string }) {
  return (
    <SectionCard title="About">
      {/* Another text begins collapsed and is measured anew. */}
      <CollapsibleText key={text} text={text} />
    </SectionCard>
  );
}

/**
 * The paragraph on screen is clamped while collapsed, so the decision rests on the separate
 * counter. Both use the `para1` typography: if only one of them changed, lines would break in
 * different places and the count would no longer fit what is seen.
 */
function CollapsibleText({ text }: { text: string }) {
  const [isExpanded, setIsExpanded] = useState(false);
  // False until a count arrives, so the toggle does not flash up for a short text. With the limit
  // of 4, a text of 4 lines has no toggle and one of 5 has it.
  const [needsToggle, setNeedsToggle] = useState(false);

  return (
    <>
      <LineCounter
        style={typographyTokens.para1}
        onCount={(lines) => setNeedsToggle(lines > COLLAPSED_LINES)}
      >
        {text}
      </LineCounter>
      <Text
        testID="profile_about"
        numberOfLines={isExpanded ? undefined : COLLAPSED_LINES}
        style={styles.text}
      >
        {text}
      </Text>
      {needsToggle && (
        <Pressable
          activeOpacity={0.8}
          aria-expanded={isExpanded}
          hitSlop={S(8)}
          onPress={() => setIsExpanded(!isExpanded)}
          style={styles.toggle}
        >
          <Text style={styles.toggleText}>{isExpanded ? 'Show Less' : 'Show More'}</Text>
          <Icon
            name={isExpanded ? 'chevron-up' : 'chevron-down'}
            size={S(16)}
            color={palette.neutral[200]}
          />
        </Pressable>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  text: { ...typographyTokens.para1, color: palette.neutral[0] },
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: S(2),
    marginTop: S(8),
  },
  toggleText: { ...typographyTokens.body3, color: palette.neutral[200] },
});
