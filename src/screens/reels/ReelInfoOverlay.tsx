/*
 * Lays the character's picture, name and description, the chat and share buttons and a pause badge
 * over a reel. It keeps no state: what is paused or expanded comes in as props, and each press
 * goes back to the parent through a callback. The layers let touches through wherever no control
 * lies, so that the page beneath can still be tapped. The description's own toggle is passed on to
 * `ReelDescription`.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Pressable } from '@/components/controls/Pressable';
import { Icon } from '@/components/icons/Icon';
import { PlayIcon } from '@/components/icons/PlayIcon';
import { ShareIcon } from '@/components/icons/ShareIcon';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { BottomBar } from '@/components/layout/BottomBar';
import { gradientBackground } from '@/components/surfaces/gradientBackground';
import { Text } from '@/components/text/Text';
import { linesFor, S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { spacing, theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import { ReelDescription } from './ReelDescription';
import type { ReelItem } from './reelItem';

interface ReelInfoOverlayProps {
  item: ReelItem;
  /**
   * Counts from zero and serves only to name a reel whose character has no name.
   */
  index: number;
  isActive: boolean;
  isPaused: boolean;
  /**
   * Until this is true a paused reel shows no badge, so a pause that no interaction preceded stays
   * unmarked.
   */
  hasUserInteracted: boolean;
  isDescriptionExpanded: boolean;
  bottomInset: number;
  onToggleDescription: () => void;
  onProfilePress: () => void;
  onStartChat: () => void;
  /**
   * Reached only if the item has a `share_text`; a missing or empty one draws no share button.
   */
  onShare: () => void;
}

/** What lies over a reel: who it is about, and the ways on. */
export function ReelInfoOverlay({
  item,
  index,
  isActive,
  isPaused,
  hasUserInteracted,
  isDescriptionExpanded,
  bottomInset,
  onToggleDescription,
  onProfilePress,
  onStartChat,
  onShare,
}: ReelInfoOverlayProps) {
  // The share button hangs from the top edge, so it adds this inset to stay clear of the status
  // bar or a notch.
  const { top } = useSafeAreaInsets();
  // An empty name falls back too, not just a missing one: at index 2 it becomes "Reel 3". The
  // labels for screen readers use the same name.
  const name = item.bot.name || `Reel ${index + 1}`;

  return (
    <View style={styles.overlay}>
      {isActive && isPaused && hasUserInteracted && (
        <View testID="reel_paused" style={styles.badge}>
          <Icon name="play" size={S(28)} color={palette.white} />
        </View>
      )}
      <BottomBar pointerEvents="box-none" standsOn={bottomInset} style={styles.info}>
        <View style={styles.row}>
          <Pressable
            aria-label={`Profile of ${name}`}
            style={styles.avatar}
            onPress={onProfilePress}
          >
            <OptimizedImage uri={item.bot.avatar} style={StyleSheet.absoluteFill} />
          </Pressable>
          <View style={styles.texts}>
            <Pressable style={styles.nameButton} onPress={onProfilePress}>
              <Text numberOfLines={linesFor(1)} style={styles.name}>
                {name}
              </Text>
            </Pressable>
            <ReelDescription
              text={item.bot.description}
              botName={name}
              isExpanded={isDescriptionExpanded}
              onToggle={onToggleDescription}
            />
          </View>
        </View>
        <Pressable
          aria-label={`Chat now with ${name}`}
          activeOpacity={0.7}
          style={styles.chat}
          onPress={onStartChat}
        >
          <PlayIcon width={S(11)} height={S(13)} color={colors.text} />
          <Text style={styles.chatLabel}>Chat now</Text>
        </Pressable>
      </BottomBar>
      {item.share_text ? (
        <Pressable
          aria-label={`Share ${name}`}
          activeOpacity={0.7}
          style={[styles.share, { top: top + spacing.sm }]}
          onPress={onShare}
        >
          <ShareIcon width={iconSizes[18]} height={iconSizes[18]} color={palette.white} />
        </Pressable>
      ) : null}
    </View>
  );
}

/**
 * `StyleSheet.create` below runs as the module loads, so these constants have to stand before it.
 * The component may use them from above, since it renders later.
 */
const { colors, iconSizes } = theme;
/**
 * Without `as const` the values would widen to `string` and no longer fit the style types.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const;
/**
 * Half the size as radius makes the square a circle: a size of 40 gets a radius of 20.
 */
const disc = (size: number) => ({ ...centred, width: size, height: size, borderRadius: size / 2 });

/**
 * `box-none` on the overlay, the row and the texts keeps their empty areas from swallowing taps
 * while their children still receive them; the badge takes `none`, so a tap on it reaches the
 * page. The `33` appended to `colors.text` is a hex alpha of 0x33 / 255, or 20 percent, which
 * works only while that colour is written as six hex digits.
 */
const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, ...centred, pointerEvents: 'box-none' },
  badge: { ...disc(S(56)), backgroundColor: colors.overlayMedium, pointerEvents: 'none' },
  share: {
    ...disc(S(40)),
    position: 'absolute',
    right: spacing.md,
    backgroundColor: colors.buttonOverlay,
  },
  info: {
    position: 'absolute',
    left: spacing.md,
    right: spacing.md,
    bottom: S(20),
    gap: S(12),
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: S(12), pointerEvents: 'box-none' },
  avatar: {
    ...disc(S(60)),
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colors.glassyBorder,
    backgroundColor: colors.darkGray,
  },
  texts: { flex: 1, gap: spacing.xs, pointerEvents: 'box-none' },
  nameButton: { alignSelf: 'flex-start', maxWidth: '100%' },
  name: { ...typographyTokens.heading3, color: palette.white },
  chat: {
    ...centred,
    flexDirection: 'row',
    gap: spacing.sm,
    minHeight: theme.dimensions.buttonHeight,
    borderRadius: theme.borderRadius.lg,
    backgroundColor: `${colors.text}33`,
    // A bright video would outshine the label.
    ...gradientBackground('linear-gradient(rgba(0, 0, 0, 0.2), rgba(0, 0, 0, 0.2))'),
  },
  chatLabel: { ...typographyTokens.body1Strong, color: colors.text },
});
