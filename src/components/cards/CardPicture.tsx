/*
 * Draws a card's picture in a box of fixed size and stacks the details on it. The texts arrive
 * ready from readCardContent, where an empty string means that there is nothing to show, so the
 * conditions here only test for that and for the caller's switches. Later siblings are painted
 * over earlier ones: the image comes first, then badge, views, message count and progress, and the
 * children last. The badge is the one detail in normal flow, which puts it at the top edge; the
 * views, the chip and the progress bar are positioned absolutely.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import type { PicturePriority } from '@/components/images/prefetchPictures';
import { Text } from '@/components/text/Text';
import { forText, S, V } from '@/platform/display/scaling';
import type { HomeItem } from '@/services/home/homeFormat';
import { palette } from '@/theme/palette';
import { themedStyles } from '@/theme/themedStyles';
import { FontFamily, typographyTokens } from '@/theme/typography';
import { type CardContent, initialsOf } from './cardContent';
import { MessageCountChip, ON_PICTURE } from './MessageCountChip';
import { PictureInitial } from './PictureInitial';

/**
 * HorizontalGridCard extends this and passes the options on without defaults; those are set in
 * CardPicture.
 */
export interface PictureOptions {
  /**
   * Even when true, a progress of 0 draws no track.
   */
  showProgress?: boolean;
  showMessageCount?: boolean;
  imagePriority?: PicturePriority;
  /**
   * 'avatar' counts only for an item without a picture address. With an address, the fallback is
   * PictureInitial in both variants.
   */
  imageFallbackVariant?: 'initial' | 'avatar';
}

interface CardPictureProps extends PictureOptions {
  content: CardContent;
  /**
   * Comes from the item itself and not from the content, so an entry that wraps a bot keeps its
   * badge.
   */
  badge: HomeItem['badge'];
  width: number;
  height: number;
  children: ReactNode;
}

/**
 * Letter size as a part of the picture's width: a picture 52 wide gets 41, one 160 wide gets 126
 * (126.15 rounded), as long as forText(1) is 1.
 */
const LETTER_SHARE_OF_WIDTH = 41 / 52;

/** The picture of a bot card, with all that lies on it. */
export function CardPicture({
  content: { picture, title, views, messageCount, progress },
  badge,
  width,
  height,
  showProgress = false,
  showMessageCount = true,
  imagePriority = 'normal',
  imageFallbackVariant = 'initial',
  children,
}: CardPictureProps) {
  const styles = useStyles();
  const isAvatar = imageFallbackVariant === 'avatar';
  // Part of the picture: it does not grow with the texts.
  const letterSize = { fontSize: Math.round((width * LETTER_SHARE_OF_WIDTH) / forText(1)) };

  // The conditions compare with '' or 0 so that they yield a boolean. A bare string or number
  // outside a Text is an error in React Native, and `views && …` would leave the empty string
  // behind.
  return (
    <View style={[styles.area, { width, height }]}>
      <OptimizedImage
        uri={picture}
        recyclingKey={picture}
        priority={imagePriority}
        style={StyleSheet.absoluteFill}
        fallback={
          isAvatar && !picture ? (
            <View aria-hidden style={styles.avatarFallback}>
              <Text style={[styles.avatarLetter, letterSize]}>{initialsOf(title) || '?'}</Text>
            </View>
          ) : (
            <PictureInitial name={title} />
          )
        }
      />
      {badge && (
        <View style={[styles.badge, { backgroundColor: badge.background ?? undefined }]}>
          <Text
            numberOfLines={1}
            style={[styles.badgeLabel, badge.color ? { color: badge.color } : null]}
          >
            {badge.label}
          </Text>
        </View>
      )}
      {views !== '' && (
        <View role="img" aria-label={`${views} views`} style={styles.views}>
          <Icon name="eye" size={S(14)} color={palette.white} />
          <Text style={styles.viewsLabel}>{views}</Text>
        </View>
      )}
      {showMessageCount && messageCount !== '' && <MessageCountChip label={messageCount} />}
      {showProgress && progress > 0 && (
        <View testID="card_progress" style={styles.track}>
          <View style={[styles.progress, { width: `${progress}%` }]} />
        </View>
      )}
      {children}
    </View>
  );
}

/**
 * The area clips its content to its rounded corners. That is why the badge rounds only its bottom
 * corners and the views label only its top left one: their other corners lie on the edge of the
 * picture. The track needs no radius of its own for the same reason.
 */
const useStyles = themedStyles(({ colors, borderRadius }) => ({
  area: { borderRadius: borderRadius.lg, backgroundColor: colors.gray, overflow: 'hidden' },
  avatarFallback: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#242424',
  },
  avatarLetter: { color: '#7C7C7C', fontFamily: FontFamily.archivo.regular },
  badge: {
    alignSelf: 'center',
    maxWidth: '85%',
    paddingHorizontal: S(10),
    paddingVertical: S(2),
    borderBottomLeftRadius: borderRadius.md,
    borderBottomRightRadius: borderRadius.md,
    boxShadow: '0 1px 3px rgba(0, 0, 0, 0.3)',
  },
  badgeLabel: { ...typographyTokens.body4, fontFamily: FontFamily.basierCircle.semiBold },
  views: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: S(4),
    paddingHorizontal: S(8),
    paddingVertical: S(3),
    borderTopLeftRadius: borderRadius.md,
    backgroundColor: ON_PICTURE,
  },
  viewsLabel: {
    ...typographyTokens.body4,
    color: palette.white,
  },
  track: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: V(4),
    backgroundColor: 'rgba(255, 255, 255, 0.4)',
  },
  progress: { height: '100%', backgroundColor: colors.error },
}));
