/*
 * Draws a framed card in one of two forms: a bot with picture, name and tags, or a plea to allow
 * notifications with its own button. The owner chooses the form and passes the plea's texts and
 * colours in a look, whose gaps are filled with defaults here. Both forms hand a press to the same
 * callback.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { tagsOf } from '@/components/cards/cardContent';
import { TagChips } from '@/components/cards/TagChips';
import { Pressable } from '@/components/controls/Pressable';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { Text } from '@/components/text/Text';
import { linesFor, S } from '@/platform/display/scaling';
import type { HomeItem } from '@/services/home/homeFormat';
import { palette } from '@/theme/palette';
import { themedStyles } from '@/theme/themedStyles';
import type { NudgeLook } from './nudgeCard';
import { smallChips } from './smallChips';

interface CharacterBotCardProps {
  bot: HomeItem;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  /** Of the picture, before scaling. */
  height?: number;
  isNotificationNudge?: boolean;
  notificationNudgeProps?: NudgeLook;
}

/** A framed picture: a bot with its name below, or the plea to allow notifications. */
export function CharacterBotCard({
  bot,
  onPress,
  style,
  height = 180,
  isNotificationNudge = false,
  notificationNudgeProps: look,
}: CharacterBotCardProps) {
  const styles = useStyles();
  // Both are needed: with the flag but no look, the item is drawn as a bot.
  if (isNotificationNudge && look) {
    // The whole card can be tapped, but it has no role and takes no keyboard focus. The button
    // inside does the same, so keyboards and screen readers meet one control instead of two nested
    // ones.
    return (
      <Pressable role="none" tabIndex={-1} onPress={onPress} style={[styles.card, style]}>
        <Nudge look={look} height={S(height)} onPress={onPress} />
      </Pressable>
    );
  }
  // Only this form has the bottom margin; the nudge is left flush with its cell.
  return (
    <Pressable onPress={onPress} style={[styles.card, styles.spaced, style]}>
      <View style={{ height: S(height) }}>
        <OptimizedImage uri={bot.avatar} style={StyleSheet.absoluteFill} />
      </View>
      <View style={styles.caption}>
        <Text numberOfLines={linesFor(2)} style={styles.name}>
          {bot.name}
        </Text>
        <TagChips tags={tagsOf(bot)} look={styles} />
      </View>
    </Pressable>
  );
}

/**
 * The height is already scaled when it arrives.
 */
function Nudge({
  look,
  height,
  onPress,
}: {
  look: NudgeLook;
  height: number;
  onPress: () => void;
}) {
  const styles = useStyles();
  // The shade stands in when there is no picture and darkens the plain background behind the text.
  // Defaults are chosen with ||, so an empty string from the server counts as missing, for texts
  // and colours alike. The plea takes the free height, which keeps the button at the bottom; the
  // card clips whatever goes beyond its frame.
  return (
    <View style={[styles.nudge, { height }]}>
      {look.imageUrl ? (
        <OptimizedImage uri={look.imageUrl} style={StyleSheet.absoluteFill} />
      ) : (
        <View style={styles.shade} />
      )}
      <View style={styles.plea}>
        <Text style={[styles.title, { color: look.titleColor || palette.white }]}>
          {look.title || 'Enable Notifications'}
        </Text>
        <Text style={[styles.description, { color: look.descriptionColor || palette.white }]}>
          {look.description || 'Stay updated with latest messages'}
        </Text>
      </View>
      <Pressable
        activeOpacity={0.8}
        onPress={onPress}
        style={[styles.button, { backgroundColor: look.buttonBackgroundColor || palette.white }]}
      >
        <Text style={[styles.buttonLabel, { color: look.buttonTextColor || palette.black }]}>
          {look.buttonText || 'Allow'}
        </Text>
      </Pressable>
    </View>
  );
}

/**
 * The chip styles are mixed in beside the card's own because TagChips receives this whole object
 * as its look. A style added here after the spread under the same name would replace the chip's.
 */
const useStyles = themedStyles((theme) => {
  const { colors, spacing, borderRadius } = theme;
  const { fontSize, fontWeight } = theme.typography;
  return {
    card: {
      borderWidth: 1,
      borderColor: colors.border,
      borderRadius: borderRadius.lg,
      overflow: 'hidden',
    },
    spaced: { marginBottom: spacing.sm },
    caption: { padding: spacing.sm, backgroundColor: colors.background },
    name: { fontSize: fontSize.md, fontWeight: fontWeight.bold },
    ...smallChips(theme, { backgroundColor: colors.lightGray, color: colors.text }),
    nudge: { padding: spacing.md, backgroundColor: '#B8744F' },
    shade: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.3)' },
    plea: { flex: 1, justifyContent: 'center' },
    title: { fontSize: fontSize.xxl, fontWeight: fontWeight.bold, marginBottom: spacing.sm },
    description: { fontSize: fontSize.md },
    button: { alignItems: 'center', paddingVertical: S(10), borderRadius: borderRadius.full },
    buttonLabel: { fontSize: fontSize.md, fontWeight: fontWeight.semibold },
  };
});
