/*
 * Draws the small card of actions that a comment's menu shows beside the copied row. The caller
 * works out its place, height and growth corner beforehand, and passes the motion in as an
 * animated style, so the card measures nothing and holds no state. Each action becomes one row,
 * and a press on it closes the menu before the action itself runs.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';
import { Pressable } from '@/components/controls/Pressable';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { M, S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { typographyTokens } from '@/theme/typography';
import {
  COMMENT_MENU_CARD_PADDING,
  COMMENT_MENU_CARD_WIDTH,
  COMMENT_MENU_ROW_HEIGHT,
  type CommentMenuLayout,
  MENU_SURFACE,
} from './commentMenuLayout';
import type { MenuAction } from './menuActions';

interface CommentActionCardProps {
  actions: readonly MenuAction[];
  /**
   * Comes last in the style list, so it wins over the card's own place and size where both set the
   * same property.
   */
  animatedStyle: StyleProp<AnimatedStyle<ViewStyle>>;
  layout: CommentMenuLayout;
  onClose: () => void;
}

/**
 * Has an entry for each key a MenuAction can carry; a new key needs its icon here too.
 */
const ICONS = { delete: 'delete-outline', report: 'flag-outline' } as const;
/**
 * Colours the icon of each row, but the label only where the action is destructive.
 */
const DANGER = palette.error[400];

export function CommentActionCard({
  actions,
  animatedStyle,
  layout: { left, top, cardHeight, transformOrigin },
  onClose,
}: CommentActionCardProps) {
  // The close is asked for first and the action waits for the next animation frame, so an action
  // that opens something of its own does not do so in the same pass as the close.
  const handleActionPress = ({ onPress }: MenuAction) => {
    onClose();
    requestAnimationFrame(() => onPress());
  };
  // Turns [0, 38, 0] into '0px 38px 0px', the bottom left corner of a card 38 high.
  const origin = transformOrigin.map((length) => `${length}px`).join(' ');

  return (
    <Animated.View
      role="menu"
      aria-label="Comment actions"
      testID="comment_menu"
      style={[
        styles.card,
        { left, top, height: cardHeight, transformOrigin: origin },
        animatedStyle,
      ]}
    >
      {actions.map((action) => (
        <Pressable
          key={action.key}
          role="menuitem"
          testID={`comment_menu_${action.key}`}
          style={styles.row}
          onPress={() => handleActionPress(action)}
        >
          <Icon name={ICONS[action.key]} size={S(16)} color={DANGER} />
          <Text style={[styles.label, action.destructive && styles.destructive]}>
            {action.label}
          </Text>
        </Pressable>
      ))}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    width: COMMENT_MENU_CARD_WIDTH,
    paddingVertical: COMMENT_MENU_CARD_PADDING,
    borderRadius: M(10),
    overflow: 'hidden',
    backgroundColor: MENU_SURFACE,
    boxShadow: `0 ${S(8)}px ${S(16)}px rgba(0, 0, 0, 0.4)`,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: S(8),
    minHeight: COMMENT_MENU_ROW_HEIGHT,
    paddingHorizontal: S(16),
    // The card would cut off a focus ring outside the row.
    borderRadius: M(8),
    outlineOffset: -2,
  },
  label: { ...typographyTokens.body2Demi, color: palette.white },
  destructive: { color: DANGER },
});
