/*
 * Turns one item into a pressable card. readCardContent is called once, and its result feeds the
 * picture, the text and the call to action, so that all three agree on what the item is. The props
 * not used here go as one bundle to both CardPicture and CardText, each of which takes the ones it
 * knows. The numeral is handed to the picture as a child and therefore lies on top of it. A press
 * anywhere, also on the call to action, reports the item.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Text } from '@/components/text/Text';
import { heightFor, S, V } from '@/platform/display/scaling';
import type { HomeItem } from '@/services/home/homeFormat';
import { positiveRatio } from '@/services/home/normalizeSections';
import { palette } from '@/theme/palette';
import { theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import { CardPicture, type PictureOptions } from './CardPicture';
import { CardText, type TextOptions } from './CardText';
import { type CardContent, DEFAULT_CARD_ASPECT_RATIO, readCardContent } from './cardContent';
import { type RankingConfig, RankingNumberBadge } from './RankingNumberBadge';

/**
 * An option added to PictureOptions or TextOptions reaches its component without a change here,
 * but a name used in both would set both.
 */
interface HorizontalGridCardProps extends PictureOptions, TextOptions {
  item: HomeItem;
  /** Gives the numeral of an item without a rank. */
  index: number;
  width: number;
  onPress?: (item: HomeItem) => void;
  /** Of the picture: width ÷ height. */
  aspectRatio?: number;
  showRanking?: boolean;
  rankingConfig?: RankingConfig;
}

/**
 * Replaces the badge's own offsets when rankingConfig gives no position.
 */
const NUMERAL_POSITION = { bottom: -V(8), left: -S(8) };

/** The app's card of a bot: a picture, some lines of text, and perhaps a call to action. */
export const HorizontalGridCard = memo(function HorizontalGridCard({
  item,
  index,
  width,
  onPress,
  aspectRatio,
  showRanking = false,
  rankingConfig,
  ...options
}: HorizontalGridCardProps) {
  const content = readCardContent(item);
  // Width 160 at the default ratio of 0.8 gives a height of 200. The default steps in when
  // positiveRatio returns null or undefined.
  const height = width / (positiveRatio(aspectRatio) ?? DEFAULT_CARD_ASPECT_RATIO);

  // The rank falls back to index + 1 only when it is null or undefined. A rank of 0 goes on to the
  // badge, which draws nothing for it.
  return (
    <Pressable activeOpacity={0.8} onPress={() => onPress?.(item)} style={[styles.card, { width }]}>
      <View style={styles.nameReadFirst}>
        <CardText {...options} content={content} creator={item.creator} width={width} />
        <CardPicture
          {...options}
          content={content}
          badge={item.badge}
          width={width}
          height={height}
        >
          {showRanking && (
            <RankingNumberBadge
              number={content.rank ?? index + 1}
              size={rankingConfig?.size ?? 'xl'}
              position={rankingConfig?.position ?? NUMERAL_POSITION}
              colors={rankingConfig?.colors}
            />
          )}
        </CardPicture>
      </View>
      {content.callToAction !== '' && <CallToAction content={content} />}
    </Pressable>
  );
});

/**
 * Only a view: the press belongs to the card around it. The label may come from the item alone,
 * without a button; then the default colours hold and the space above is left out. `||` makes an
 * empty colour string fall back as well.
 */
function CallToAction({ content: { button, callToAction } }: { content: CardContent }) {
  return (
    <View style={[styles.foot, button && styles.spaced]}>
      <View style={[styles.action, { backgroundColor: button?.bg_color || palette.neutral[0] }]}>
        <Text
          numberOfLines={1}
          style={[styles.actionLabel, { color: button?.text_color || palette.neutral[1000] }]}
        >
          {callToAction}
        </Text>
      </View>
    </View>
  );
}

/**
 * The card grows into spare height of its parent, and the foot's automatic top margin takes up
 * that space, so the call to action sits at the bottom under a short text too.
 */
const styles = StyleSheet.create({
  card: { flexGrow: 1, outlineOffset: 2 },
  // The picture stands above the name, but what lies on it is a detail.
  nameReadFirst: { flexDirection: 'column-reverse' },
  foot: { marginTop: 'auto' },
  spaced: { paddingTop: V(8) },
  action: {
    minHeight: heightFor(32),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: theme.borderRadius.lg,
  },
  actionLabel: typographyTokens.body2Strong,
});
