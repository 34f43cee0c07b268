/*
 * Renders one suggestion as a card with two press targets, and the skeleton that holds its place
 * while loading. The text part sends the suggestion, and the button edits it where the caller
 * allows that, or else sends it as well. A long text is shortened for display alone, and the
 * callbacks get it whole. The panel's colour is worked out here too, because the cards use it as
 * well as the sheet around them.
 */
import { View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { ShimmerBar } from '@/components/skeletons/ShimmerBar';
import { FormattedText } from '@/components/text/FormattedText';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { useTheme } from '@/theme/ThemeProvider';
import type { Theme } from '@/theme/theme';
import { themedStyles } from '@/theme/themedStyles';
import { FontFamily, typographyTokens } from '@/theme/typography';
import { stripFormattingMarkers } from '@/values/linkifyText';
import { PaperPlaneIcon, PencilIcon } from '../composerIcons';
import { formatSuggestionPreview } from './suggestionPreview';

const PRESSED = 0.7;

interface SuggestionCardProps {
  /**
   * Goes into the test ids, which tells apart two cards with the same text.
   */
  index: number;
  text: string;
  onSend(text: string): void;
  /** Without it the button sends, as the text does. */
  onEdit?: (text: string) => void;
}

/**
 * `onEdit` switches the icon, the spoken verb, the visible label and the action together, so the
 * button cannot show a pencil and then send.
 */
export function SuggestionCard({ index, text, onSend, onEdit }: SuggestionCardProps) {
  const styles = useStyles();
  const { mode, colors } = useTheme();
  const ButtonIcon = onEdit ? PencilIcon : PaperPlaneIcon;
  // Spoken in both cases, but written under the circle just for editing.
  const verb = onEdit ? 'Edit' : 'Send';

  // The two targets lie side by side, not one inside the other, so a press on the button does not
  // also send through the text part. The spoken label carries the full text without its formatting
  // markers, not the shortened preview.
  return (
    <View style={styles.card}>
      <Pressable
        testID={`suggestion_chip_${index}`}
        activeOpacity={PRESSED}
        style={styles.textPart}
        onPress={() => onSend(text)}
      >
        <FormattedText
          text={formatSuggestionPreview(text)}
          style={styles.text}
          italicStyle={styles.narration}
          boldStyle={styles.speech}
        />
      </Pressable>
      <Pressable
        testID={`suggestion_send_${index}`}
        aria-label={`${verb} suggestion: ${stripFormattingMarkers(text)}`}
        activeOpacity={PRESSED}
        style={styles.buttonPart}
        onPress={() => (onEdit ?? onSend)(text)}
      >
        <View style={styles.circle}>
          <ButtonIcon
            size={S(16)}
            color={mode === 'light' ? colors.chatActionIcon : colors.white}
          />
        </View>
        {onEdit && <Text style={styles.label}>{verb}</Text>}
      </Pressable>
    </View>
  );
}

/**
 * Reuses the card's own outer styles, so its row is laid out like a real one. The bar is S(250)
 * wide but held to 100% of its parent, which keeps it inside a narrow card.
 */
export function SkeletonItem() {
  const styles = useStyles();
  const shimmer = useTheme().mode === 'light' ? '#E0E0E0' : palette.background;

  return (
    <View testID="suggestion_skeleton" style={[styles.card, styles.skeleton]}>
      <View style={styles.textPart}>
        <ShimmerBar width={S(250)} height={S(50)} backgroundColor={shimmer} style={styles.fitted} />
      </View>
      <View style={styles.buttonPart}>
        <View style={styles.skeletonCircle}>
          <ShimmerBar width={S(20)} height={S(20)} backgroundColor={shimmer} />
        </View>
      </View>
    </View>
  );
}

/**
 * Used for the panel's sheet and for the circle in each card, which therefore looks like a hole
 * through to the sheet. Change the colour here and both follow.
 */
export function panelColorOf({ mode, colors }: Theme): string {
  return mode === 'light' ? colors.chatInputBackground : '#0B0002';
}

const useStyles = themedStyles((theme) => {
  const { colors, spacing, borderRadius, typography } = theme;
  const isLight = theme.mode === 'light';
  // `as const` keeps the literal types. As plain strings the two values would not fit the style
  // types once spread below.
  const centred = { alignItems: 'center', justifyContent: 'center' } as const;
  // The card would clip a focus ring that lay outside.
  const innerRing = { borderRadius: borderRadius.lg, outlineOffset: -2 };
  // The circle's right padding of S(2) moves its centred icon left by half of that. Plain text is
  // italic like narration, which differs from it by its greyer colour.
  return {
    card: {
      flexDirection: 'row',
      marginBottom: spacing.md,
      borderRadius: borderRadius.lg,
      backgroundColor: isLight ? '#EEEBE4' : palette.background,
      overflow: 'hidden',
    },
    textPart: { ...innerRing, flex: 1, justifyContent: 'center', padding: spacing.md },
    text: { fontSize: typography.fontSize.md, lineHeight: S(22), fontStyle: 'italic' },
    narration: { color: isLight ? '#666666' : '#999999' },
    speech: { fontFamily: FontFamily.basierCircle.medium },
    buttonPart: { ...innerRing, ...centred, width: S(64), gap: spacing.xs, marginVertical: S(6) },
    circle: {
      ...centred,
      width: S(40),
      height: S(40),
      paddingRight: S(2),
      borderRadius: S(20),
      borderWidth: S(2),
      borderColor: isLight ? '#D4D4D4' : palette.neutral[900],
      backgroundColor: panelColorOf(theme),
    },
    label: { ...typographyTokens.body3, color: isLight ? colors.text : palette.neutral[0] },
    skeleton: {
      borderWidth: 1,
      borderColor: 'transparent',
      backgroundColor: isLight ? '#EEEBE4' : colors.cardBackground,
    },
    fitted: { maxWidth: '100%' },
    skeletonCircle: {
      ...centred,
      width: S(36),
      height: S(36),
      borderRadius: S(18),
      backgroundColor: isLight ? '#D4D4D4' : palette.background,
    },
  };
});
