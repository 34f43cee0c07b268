/*
 * Lays suggestions out as cards with a letter, a title and a body. `SuggestionGroup` calls
 * `renderSlot` for its slots, and `SuggestionCard` draws the same structure with or without a
 * suggestion, so that a placeholder can become a card in place. Title and body sit in their own
 * text slots, which get the same timing and a shimmer bar each. A tap hands the whole suggestion
 * to `onSelect`; what follows is up to the caller.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { memo, useState } from 'react';
import { View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { ShimmerBar } from '@/components/skeletons/ShimmerBar';
import { Text } from '@/components/text/Text';
import { linesFor, M, S, V } from '@/platform/display/scaling';
import {
  getSkeletonShimmerColors,
  getStoryColors,
  getSuggestionFallbackColors,
} from '@/theme/storyColors';
import { useTheme } from '@/theme/ThemeProvider';
import { themedStyles } from '@/theme/themedStyles';
import { stripFormattingMarkers } from '@/values/linkifyText';
import { CARD_LABELS, type StoryCard } from '../replies/storySuggestionsStore';
import type { SlotProps, SuggestionsProps } from './group/groupProps';
import { ENTER_STAGGER } from './group/motion';
import { SlotRow } from './group/SlotRow';
import { SuggestionGroup } from './group/SuggestionGroup';
import { SuggestionTextSlot } from './group/SuggestionTextSlot';
import { suggestionNativeId } from './handoff/nativeIds';
import { SuggestionText } from './SuggestionText';

const TOP_LEFT = { x: 0, y: 0 };
/**
 * Together with the point above, this runs the border's gradient diagonally across the card.
 */
const BOTTOM_RIGHT = { x: 1, y: 1 };

/** Suggestions as lettered cards. */
export function StorySuggestions(props: SuggestionsProps) {
  // There are as many placeholders as letters, so a placeholder shows the letter for its place
  // before any data arrives.
  return (
    <SuggestionGroup
      {...props}
      placeholderCount={CARD_LABELS.length}
      keyPrefix="story-suggestion-row"
      renderSlot={(slot) => <SuggestionCard {...slot} />}
    />
  );
}

const SuggestionCard = memo(function SuggestionCard(slot: SlotProps) {
  const { suggestion, index, onSelect } = slot;
  const styles = useStyles();
  const isDark = useTheme().mode === 'dark';
  // Set by `SlotRow` through `onFullyVisible`. Until it is true the border has the fallback
  // colours, and after that the three gradient colours of the story theme.
  const [hasEntered, setHasEntered] = useState(false);

  // The suggestion's own label comes first, then the letter for the position, and an empty text
  // for a position past the last letter. Because `??` passes over just null and undefined, a label
  // that is an empty string is kept.
  const label = suggestion?.label ?? CARD_LABELS[index] ?? '';
  const { gradientA, gradientB, gradientC } = getStoryColors(isDark);
  // Title and body share one delay, which grows by `ENTER_STAGGER` per row, so the rows follow one
  // another while a card's two texts go together.
  const textSlot = { hasData: suggestion !== null, delay: index * ENTER_STAGGER };
  const bar = { borderRadius: S(6), backgroundColor: getSkeletonShimmerColors(isDark).onCard };

  // Without a suggestion the button is disabled, has no native id and is announced as loading, so
  // a placeholder takes no taps even though its letter already shows.
  return (
    <SlotRow slot={slot} onFullyVisible={setHasEntered}>
      <Pressable
        nativeID={suggestion ? suggestionNativeId(suggestion.id) : undefined}
        aria-label={
          suggestion
            ? `Story suggestion ${label}: ${spokenTextOf(suggestion)}`
            : 'Loading story suggestion'
        }
        disabled={!suggestion}
        style={styles.pressable}
        onPress={() => suggestion && onSelect(suggestion)}
      >
        <LinearGradient
          colors={
            hasEntered ? [gradientA, gradientB, gradientC] : getSuggestionFallbackColors(isDark)
          }
          start={TOP_LEFT}
          end={BOTTOM_RIGHT}
          style={styles.frame}
        >
          <View style={styles.face}>
            <View style={styles.header}>
              <View style={styles.disc}>
                <Text style={styles.letter}>{label}</Text>
              </View>
              <SuggestionTextSlot
                {...textSlot}
                style={styles.titleSlot}
                shimmer={<ShimmerBar {...bar} width="55%" height={V(14)} />}
              >
                <SuggestionText
                  text={suggestion?.title}
                  style={styles.title}
                  numberOfLines={linesFor(2)}
                />
              </SuggestionTextSlot>
            </View>
            <SuggestionTextSlot
              {...textSlot}
              shimmer={<ShimmerBar {...bar} width="100%" height={V(34)} />}
            >
              <SuggestionText text={suggestion?.body} style={styles.body} />
            </SuggestionTextSlot>
          </View>
        </LinearGradient>
      </Pressable>
    </SlotRow>
  );
});

/**
 * Empty parts are dropped before joining, so no stray separator is read out. Title "The *door*"
 * with body "Open it" gives "The door. Open it", while title "Wait" with an empty body gives just
 * "Wait".
 */
function spokenTextOf({ title, body }: StoryCard): string {
  return [title, body].filter(Boolean).map(stripFormattingMarkers).join('. ');
}

const useStyles = themedStyles(({ mode }) => {
  const story = getStoryColors(mode === 'dark');
  // The border is really the gradient of `frame`, seen through its padding of 1 around `face`. The
  // inner corners are therefore 1 smaller than the outer ones, 13 in 14 and 3 in 4; change the
  // padding or a radius and the other has to follow, or the border becomes uneven at the corners.
  return {
    pressable: { width: '85%' },
    frame: { padding: 1, borderRadius: S(14), borderBottomRightRadius: S(4) },
    face: {
      overflow: 'hidden',
      paddingVertical: V(8),
      paddingHorizontal: S(12),
      borderRadius: S(13),
      borderBottomRightRadius: S(3),
      backgroundColor: story.cardBg,
    },
    header: { flexDirection: 'row', alignItems: 'center', gap: S(10), marginBottom: V(6) },
    disc: {
      alignItems: 'center',
      justifyContent: 'center',
      width: S(36),
      height: S(36),
      borderRadius: S(18),
      borderWidth: 1,
      borderColor: story.cardAvatarBorder,
    },
    letter: { color: story.cardTitle, fontSize: M(15), fontWeight: '400' },
    titleSlot: { flex: 1 },
    title: { color: story.cardTitle, fontSize: M(15), fontWeight: '600', lineHeight: M(24) },
    body: { color: story.cardBodyText, fontSize: M(14), lineHeight: M(20) },
  };
});
