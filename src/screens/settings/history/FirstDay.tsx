/*
 * Draws a card with a day's date under a row of round, overlapping faces, on a pattern that fills
 * the card. The day comes from the parsed history, so its avatars are a list that may be empty,
 * and then no face is drawn.
 */
import { StyleSheet, View } from 'react-native';
import pattern from '@/assets/messagehistory/breakdown-card-pattern-bg.webp';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { Text } from '@/components/text/Text';
import { S, V } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { spacing, theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import type { HistoryDay } from './historyFormat';
import { dateText } from './historyTexts';

/**
 * Applied after duplicates are dropped, so avatars a, a, b, c, d show the faces a, b and c.
 */
const MAX_FACES = 3;

/** Ends the history, so that one of a few days looks finished too. */
export function FirstDay({ day: { date, bot_avatars: avatars } }: { day: HistoryDay }) {
  // The Set keeps the order in which avatars first appear. It also makes them unique, which they
  // must be to serve as keys.
  return (
    <View testID="history_first_day" style={styles.card}>
      <OptimizedImage source={pattern} style={StyleSheet.absoluteFill} />
      <View style={styles.faces}>
        {[...new Set(avatars)].slice(0, MAX_FACES).map((avatar, place) => (
          <OptimizedImage
            key={avatar}
            uri={avatar}
            style={[styles.face, place > 0 && styles.overlapping]}
          />
        ))}
      </View>
      <Text style={styles.title}>This is where it all began</Text>
      <Text style={styles.date}>{dateText(date)}</Text>
    </View>
  );
}

/**
 * Hidden overflow trims the pattern to the rounded corners. Each face after the first slides 20
 * over its neighbour, so three take 3 × 88 − 2 × 20 = 224 before scaling.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    overflow: 'hidden',
    marginVertical: V(24),
    paddingVertical: V(36),
    paddingHorizontal: spacing.md,
    borderRadius: S(12),
    backgroundColor: theme.colors.surface,
  },
  faces: { flexDirection: 'row', marginBottom: spacing.md },
  face: {
    width: S(88),
    height: S(88),
    borderWidth: 3,
    borderRadius: S(44),
    borderColor: palette.white,
    backgroundColor: palette.neutral[900],
  },
  overlapping: { marginLeft: -S(20) },
  title: { ...typographyTokens.heading2, textAlign: 'center', color: palette.white },
  date: { ...typographyTokens.body3, marginTop: spacing.xs, color: palette.neutral[300] },
});
