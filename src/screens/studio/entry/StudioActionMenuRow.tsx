/*
 * Draws one row of the studio menu as a pill with an optional icon, badge and subtitle, and hands
 * the item's id to `onPress`. The parent supplies the animated style, so the row knows nothing of
 * the menu's progress or of its own position.
 */
import { type ComponentProps, memo } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Pressable } from '@/components/controls/Pressable';
import { RemoteIcon } from '@/components/icons/RemoteIcon';
import { Text } from '@/components/text/Text';
import { linesFor, S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { typographyTokens } from '@/theme/typography';
import type { StudioActionId, StudioActionItem } from './studioActions';

interface StudioActionMenuRowProps {
  /**
   * Its `badgeCount` must be absent rather than 0: the `&&` below would otherwise put a bare 0
   * into a `View`, outside any `Text`. `studioActions` keeps to this by turning counts that are
   * not positive into undefined.
   */
  item: StudioActionItem;
  animatedStyle: ComponentProps<typeof Animated.View>['style'];
  onPress: (id: StudioActionId) => void;
}

const ROW_ICON_SIZE = S(45);
/**
 * A minimum, not a fixed height, so larger text can make the row grow; half of it as the radius
 * rounds the ends fully.
 */
const ROW_HEIGHT = S(62);
const BADGE_SIZE = S(16);

export const StudioActionMenuRow = memo(function StudioActionMenuRow({
  item: { id, title, subtitle, icon, badgeCount },
  animatedStyle,
  onPress,
}: StudioActionMenuRowProps) {
  // The outer view spans the width to centre the row, and `box-none` lets touches beside the pill
  // fall through to the backdrop. The label joins both texts, such as "Title. Subtitle". The badge
  // belongs to the icon block, so a row without an icon shows no badge.
  return (
    <Animated.View pointerEvents="box-none" style={[styles.place, animatedStyle]}>
      <Pressable
        role="menuitem"
        activeOpacity={0.85}
        aria-label={subtitle ? `${title}. ${subtitle}` : title}
        style={styles.row}
        onPress={() => onPress(id)}
      >
        {icon && (
          <View>
            <View style={styles.icon}>
              <RemoteIcon uri={icon} size={ROW_ICON_SIZE} />
            </View>
            {badgeCount && (
              <View style={styles.badge}>
                <Text style={styles.badgeText}>{badgeCount}</Text>
              </View>
            )}
          </View>
        )}
        <View style={styles.texts}>
          <Text style={styles.title} numberOfLines={linesFor(1)}>
            {title}
          </Text>
          {subtitle && (
            <Text style={styles.subtitle} numberOfLines={linesFor(1)}>
              {subtitle}
            </Text>
          )}
        </View>
      </Pressable>
    </Animated.View>
  );
});

/**
 * The badge lies beside the clipped icon circle, not inside it, or `overflow: 'hidden'` would cut
 * it off. `flexShrink` on the texts lets a long title give way within the row's maximum width.
 */
const styles = StyleSheet.create({
  place: { alignItems: 'center' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: S(12),
    maxWidth: '100%',
    minHeight: ROW_HEIGHT,
    paddingVertical: S(8),
    paddingLeft: S(10),
    paddingRight: S(24),
    borderRadius: ROW_HEIGHT / 2,
    backgroundColor: palette.floatingMenuSurface,
  },
  icon: {
    width: ROW_ICON_SIZE,
    height: ROW_ICON_SIZE,
    borderRadius: ROW_ICON_SIZE / 2,
    overflow: 'hidden',
  },
  badge: {
    position: 'absolute',
    right: S(4),
    bottom: S(4),
    minWidth: BADGE_SIZE,
    minHeight: BADGE_SIZE,
    paddingHorizontal: S(4),
    borderRadius: BADGE_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.primary[500],
  },
  badgeText: {
    ...typographyTokens.body4Demi,
    fontSize: S(10),
    lineHeight: S(12),
    color: palette.white,
  },
  texts: { flexShrink: 1 },
  title: { ...typographyTokens.body1Strong, color: palette.white },
  subtitle: { ...typographyTokens.body3, color: palette.neutral[400] },
});
