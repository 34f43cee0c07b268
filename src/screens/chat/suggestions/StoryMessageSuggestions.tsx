/*
 * Lays suggestions out as message bubbles below a heading with a fading rule on either side.
 * `SuggestionGroup` receives the list and calls `renderSlot` for its slots, and `MessageBubble`
 * draws a slot either as a loading placeholder or with its suggestion. The bubble passes a tap to
 * `onSelect` and the pencil beside it to `onEdit`, both with the whole suggestion. The wording
 * comes from `getSuggestionText`, the same function the panel uses for what it sends.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { memo } from 'react';
import { View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { ShimmerBar } from '@/components/skeletons/ShimmerBar';
import { Text } from '@/components/text/Text';
import { M, S, V } from '@/platform/display/scaling';
import { getSkeletonShimmerColors } from '@/theme/storyColors';
import { useTheme } from '@/theme/ThemeProvider';
import { themedStyles } from '@/theme/themedStyles';
import { stripFormattingMarkers } from '@/values/linkifyText';
import { PencilIcon } from '../composer/composerIcons';
import type { StoryCard } from '../replies/storySuggestionsStore';
import type { SlotProps, SuggestionsProps } from './group/groupProps';
import { ENTER_STAGGER } from './group/motion';
import { SlotRow } from './group/SlotRow';
import { SuggestionGroup } from './group/SuggestionGroup';
import { SuggestionTextSlot } from './group/SuggestionTextSlot';
import { suggestionNativeId } from './handoff/nativeIds';
import { getSuggestionText } from './pick';
import { SuggestionText } from './SuggestionText';

const LEFT = { x: 0, y: 0 };
/**
 * Swapping the two points mirrors a gradient, so one pair of colours serves the rules on both
 * sides of the heading.
 */
const RIGHT = { x: 1, y: 0 };
/** From the edge towards the heading. */
const RULE_COLORS = {
  dark: ['#1C1C22', '#515151'],
  light: ['rgba(0,0,0,0)', 'rgba(0,0,0,0.18)'],
} as const;

/**
 * Kept apart from the shared slot props because the lettered cards have no edit button; the group
 * and the bubble both add it to their own.
 */
interface Editable {
  onEdit: (suggestion: StoryCard) => void;
}

interface StoryMessageSuggestionsProps extends SuggestionsProps, Editable {
  heading: string;
  placeholderRowCount?: number;
}

/** Suggestions as the user's own bubbles, each with a way to edit it first. */
export function StoryMessageSuggestions({
  heading,
  placeholderRowCount = 2,
  onEdit,
  ...props
}: StoryMessageSuggestionsProps) {
  const styles = useStyles();
  const colors = RULE_COLORS[useTheme().mode];

  return (
    <SuggestionGroup
      {...props}
      placeholderCount={placeholderRowCount}
      keyPrefix="story-message-row"
      renderSlot={(slot) => <MessageBubble {...slot} onEdit={onEdit} />}
    >
      <View style={styles.headingRow}>
        <LinearGradient colors={colors} start={LEFT} end={RIGHT} style={styles.rule} />
        <Text style={styles.heading}>{heading}</Text>
        <LinearGradient colors={colors} start={RIGHT} end={LEFT} style={styles.rule} />
      </View>
    </SuggestionGroup>
  );
}

/**
 * `onEdit` is taken out first, so that `slot` holds just what `SlotRow` expects.
 */
const MessageBubble = memo(function MessageBubble({ onEdit, ...slot }: SlotProps & Editable) {
  const { suggestion, index, onSelect } = slot;
  const styles = useStyles();
  const { onBubble } = getSkeletonShimmerColors(useTheme().mode === 'dark');

  // A placeholder has an empty text. The bubble shows the text with its formatting markers, while
  // the labels use the stripped one: "The *door*" is read out as "The door".
  const text = suggestion ? getSuggestionText(suggestion) : '';
  const spoken = stripFormattingMarkers(text);
  // Shared by the pencil and the text, so both get the same delay: none in row 0, twice
  // `ENTER_STAGGER` in row 2.
  const textSlot = { hasData: suggestion !== null, delay: index * ENTER_STAGGER };
  const bar = { height: V(16), borderRadius: S(6), backgroundColor: onBubble };

  // The pencil's slot has no shimmer, while the bubble's shows two bars, the second shorter like
  // the last line of a paragraph. Without a suggestion the bubble is disabled and has no native
  // id, and the checks inside the press handlers also give TypeScript a value that is not null.
  return (
    <SlotRow slot={slot}>
      <SuggestionTextSlot {...textSlot}>
        <Pressable
          aria-label={`Edit suggestion: ${spoken}`}
          hitSlop={8}
          style={styles.edit}
          onPress={() => suggestion && onEdit(suggestion)}
        >
          <PencilIcon size={S(20)} color="#A3A4A3" />
        </Pressable>
      </SuggestionTextSlot>
      <Pressable
        nativeID={suggestion ? suggestionNativeId(suggestion.id) : undefined}
        aria-label={suggestion ? `Send suggestion: ${spoken}` : 'Loading suggestion'}
        disabled={!suggestion}
        style={styles.bubble}
        onPress={() => suggestion && onSelect(suggestion)}
      >
        <SuggestionTextSlot
          {...textSlot}
          shimmer={
            <View style={styles.bars}>
              <ShimmerBar {...bar} width="100%" />
              <ShimmerBar {...bar} width="70%" />
            </View>
          }
        >
          <SuggestionText text={text} style={styles.text} isOnBubble />
        </SuggestionTextSlot>
      </Pressable>
    </SlotRow>
  );
});

/**
 * Both rules have `flex: 1` and so share equally what the heading leaves, while `flexShrink` lets
 * a long heading wrap instead of pushing them out. The bubble's 80% leaves the rest of the row to
 * the pencil.
 */
const useStyles = themedStyles(({ colors }) => ({
  headingRow: { flexDirection: 'row', alignItems: 'center', gap: S(8), marginBottom: V(2) },
  rule: { flex: 1, height: 1 },
  heading: {
    flexShrink: 1,
    color: '#757776',
    fontSize: M(12),
    fontWeight: '600',
    lineHeight: M(16),
  },
  edit: { padding: S(4) },
  bubble: {
    width: '80%',
    overflow: 'hidden',
    paddingHorizontal: S(14),
    paddingVertical: V(10),
    borderRadius: S(12),
    backgroundColor: colors.userBubble,
  },
  bars: { gap: V(8) },
  text: { color: colors.userBubbleText, fontSize: M(15), lineHeight: M(24) },
}));
