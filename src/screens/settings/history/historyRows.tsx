/*
 * Draws the two kinds of row in the history: a day, which opens its details when pressed, and a
 * character with its count. Both work on parsed values, so dates, lists and counts are there,
 * while a character's name and avatar may be missing. They share one stylesheet, so a change to
 * the row or its texts shows on both pages.
 */
import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Icon } from '@/components/icons/Icon';
import { AvatarOrInitial } from '@/components/images/AvatarOrInitial';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { Text } from '@/components/text/Text';
import { PROFILE_STACK_SCREENS } from '@/config/routeNames';
import type { ProfileScreenProps } from '@/navigation/routes';
import { linesFor, S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { spacing, theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import type { BotRow, HistoryDay } from './historyFormat';
import { countText, dateText } from './historyTexts';

/**
 * There are three places whatever the number of avatars. A day with one avatar still draws two
 * images without an address, which keeps the texts of all rows in line.
 */
const AVATAR_PLACES = [0, 1, 2];

/**
 * The memo spares a row from drawing again while it gets the same day object, for example when the
 * list redraws around it.
 */
export const DayCard = memo(function DayCard({ day }: { day: HistoryDay }) {
  const navigation = useNavigation<ProfileScreenProps<'MessageHistory'>['navigation']>();
  const { date, bot_avatars: avatars, total_count: totalCount } = day;
  // The total travels with the date so that the detail page has a number to show if its own reply
  // brings none.
  const open = () =>
    navigation.navigate(PROFILE_STACK_SCREENS.MESSAGE_HISTORY_DETAIL, { date, totalCount });

  return (
    <Pressable testID="history_day" onPress={open} style={styles.row}>
      <View style={styles.avatars}>
        {AVATAR_PLACES.map((place) => (
          <OptimizedImage
            key={place}
            uri={avatars[place]}
            recyclingKey={avatars[place]}
            style={[styles.smallAvatar, place > 0 && styles.overlapping]}
          />
        ))}
      </View>
      <View style={styles.texts}>
        <Text style={styles.muted}>{dateText(date)}</Text>
        <Text style={styles.bright}>{countText(totalCount)}</Text>
      </View>
      <Icon name="chevron-right" size={S(20)} color={theme.colors.textSecondary} />
    </Pressable>
  );
});

/**
 * A missing name leaves its line empty, but the row stays. The count appears twice, as a phrase
 * under the name and as a bare number at the end.
 */
export function CharacterRow({ bot }: { bot: BotRow }) {
  return (
    <View testID="history_character" style={styles.row}>
      <AvatarOrInitial
        avatar={bot.avatar}
        name={bot.name}
        size={S(40)}
        style={styles.placeholder}
        initialStyle={styles.bright}
      />
      <View style={styles.texts}>
        <Text numberOfLines={linesFor(1)} style={styles.bright}>
          {bot.name}
        </Text>
        <Text style={styles.muted}>{countText(bot.message_count)}</Text>
      </View>
      <Text style={styles.count}>{bot.message_count}</Text>
    </View>
  );
}

/**
 * Kept apart from the sheet because `smallAvatar` spreads it while the sheet is still being built,
 * when `styles` cannot be read yet.
 */
const placeholder = { backgroundColor: palette.neutral[900] };

/**
 * The avatars' box is exactly as wide as its content before scaling: 3 × 28 − 2 × 10 = 64. Size,
 * overlap and width have to change together. The border in the background colour sets overlapping
 * faces apart, and the flexible texts push the chevron or the count to the right edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: S(12),
    paddingVertical: S(12),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: palette.border,
  },
  avatars: { flexDirection: 'row', width: S(64) },
  placeholder,
  smallAvatar: {
    ...placeholder,
    width: S(28),
    height: S(28),
    borderWidth: 2,
    borderRadius: S(14),
    borderColor: theme.colors.background,
  },
  overlapping: { marginLeft: -S(10) },
  texts: { flex: 1, gap: spacing.xxs },
  muted: { ...typographyTokens.body3, color: theme.colors.textSecondary },
  bright: { ...typographyTokens.body1Demi, color: palette.neutral[50] },
  count: { ...typographyTokens.heading2, color: palette.white },
});
