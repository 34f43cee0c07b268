/*
 * Draws the lines of text below the picture, from top to bottom: title, tags, creator, last
 * message and challenge line. Apart from the creator, they come from the CardContent that the
 * picture also uses, where an empty string or list stands for a line to leave out. Without a title
 * the whole block goes, however much else there is. Tags take one of two forms, coloured chips or
 * a single joined text.
 */
import { PixelRatio, View } from 'react-native';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { Text } from '@/components/text/Text';
import { linesFor, M, S, V } from '@/platform/display/scaling';
import type { HomeItem } from '@/services/home/homeFormat';
import { palette } from '@/theme/palette';
import { themedStyles } from '@/theme/themedStyles';
import { typographyTokens } from '@/theme/typography';
import type { CardContent } from './cardContent';
import { TagChips } from './TagChips';

/**
 * Used twice, as the block's padding and in the title's width. Both must stay equal, or the title
 * no longer fills the block exactly.
 */
export const TEXT_CONTENT_HORIZONTAL_PADDING = S(2);

export interface TextOptions {
  maxTitleLines?: number;
  /** Shows a chat's last message. */
  showSecondaryText?: boolean;
  /** The look of grids: a white title, and two lines of tags. */
  showBotTypeLabel?: boolean;
  /**
   * The challenge line shows by default, unlike the last message, which has to be asked for.
   */
  hideChallengeMeta?: boolean;
}

interface CardTextProps extends TextOptions {
  content: CardContent;
  creator: HomeItem['creator'];
  /**
   * The full width of the card; the padding on both sides is taken off inside.
   */
  width: number;
}

/** The lines under the picture of a bot card. */
export function CardText({
  content: { title, tags, lastMessage, challengeLine },
  creator,
  width,
  maxTitleLines = 2,
  showSecondaryText = false,
  showBotTypeLabel: isGridLook = false,
  hideChallengeMeta = false,
}: CardTextProps) {
  const styles = useStyles();
  // Must stay below useStyles: a hook has to run on every render, also for a card that has no
  // title now and gets one later.
  if (!title) return null;
  // With a padding of 2 a card 160 wide leaves 156 for the title. The result is rounded to a whole
  // number of device pixels.
  const titleWidth = PixelRatio.roundToNearestPixel(width - 2 * TEXT_CONTENT_HORIZONTAL_PADDING);
  // The first tag decides for all. If it has a colour, even plain tags become chips in the default
  // look; if it has none, the colours of later tags are dropped and the labels are joined as 'A ·
  // B'. An empty list gives false, and then neither form is drawn.
  const hasChips = Boolean(tags[0]?.bg_color);

  return (
    <View style={styles.block}>
      <Text
        numberOfLines={linesFor(maxTitleLines)}
        style={[styles.title, isGridLook && styles.gridTitle, { width: titleWidth }]}
      >
        {title}
      </Text>
      {hasChips && <TagChips tags={tags} look={styles} />}
      {!hasChips && tags.length > 0 && (
        <Text numberOfLines={linesFor(isGridLook ? 2 : 1)} style={styles.detail}>
          {tags.map(({ label }) => label).join(' · ')}
        </Text>
      )}
      {creator && Boolean(creator.name) && (
        <View style={styles.creator}>
          <OptimizedImage uri={creator.avatar} style={styles.creatorAvatar} />
          <View style={styles.creatorText}>
            <Text style={styles.createdBy}>Created by :</Text>
            <Text numberOfLines={linesFor(1)} style={styles.creatorName}>
              {creator.name}
            </Text>
          </View>
        </View>
      )}
      {showSecondaryText && lastMessage !== '' && (
        <Text numberOfLines={1} style={styles.lastMessage}>
          {lastMessage}
        </Text>
      )}
      {!hideChallengeMeta && challengeLine !== '' && (
        <Text numberOfLines={linesFor(1)} style={styles.detail}>
          {challengeLine}
        </Text>
      )}
    </View>
  );
}

/**
 * The whole sheet goes to TagChips as its look, so chips, chip and chipLabel must keep the names
 * that ChipLook asks for.
 */
const useStyles = themedStyles(({ colors, borderRadius }) => ({
  block: { marginTop: V(8), paddingHorizontal: TEXT_CONTENT_HORIZONTAL_PADDING },
  title: { ...typographyTokens.para2, color: '#d4d5d5' },
  gridTitle: { letterSpacing: -0.28, color: palette.white },
  detail: { ...typographyTokens.para3, color: palette.neutral[300] },
  chips: { gap: S(6), marginTop: V(4) },
  chip: {
    paddingHorizontal: S(6),
    borderRadius: borderRadius.xs,
    backgroundColor: colors.darkGray,
  },
  chipLabel: { ...typographyTokens.para3, color: colors.textSecondary },
  creator: { flexDirection: 'row', alignItems: 'center', gap: S(6), marginTop: V(6) },
  creatorAvatar: { width: S(24), height: S(24), borderRadius: S(12) },
  creatorText: { flex: 1 },
  createdBy: { ...typographyTokens.body3Demi, color: palette.neutral[0] },
  creatorName: { ...typographyTokens.body3, color: palette.neutral[400] },
  lastMessage: { fontSize: M(11), color: colors.textSecondary },
}));
