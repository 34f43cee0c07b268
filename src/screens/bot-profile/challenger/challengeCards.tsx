/*
 * Draws the two cards of the challenge page, one for the mission and one for the score. Both are
 * plain views of values worked out beforehand, and each copes with missing parts by itself.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { typographyTokens } from '@/theme/typography';
import type { Mission, Score } from './challenge';

/**
 * An empty text or hint is dropped like an absent one, so it leaves no blank line and no extra gap
 * in the card.
 */
export function MissionCard({ title, text, hint }: Mission) {
  return (
    <View style={[styles.card, styles.mission]}>
      <View style={styles.header}>
        <Icon name="target" size={S(18)} color={palette.warning[500]} />
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
      </View>
      {text ? <Text style={styles.text}>{text}</Text> : null}
      {hint ? <Text style={styles.hint}>{hint}</Text> : null}
    </View>
  );
}

/**
 * Either figure may be missing; it keeps its place, so the card's shape doesn't depend on the
 * data.
 */
export function ScoreCard({ points, messages }: Score) {
  return (
    <View testID="challenge_score" style={[styles.card, styles.score]}>
      <Figure value={points} label="Points" />
      <View style={styles.divider} />
      <Figure value={messages} label="Message" />
    </View>
  );
}

/**
 * Only null and undefined turn into the dash. A value of 0 is shown as 0, which a plain truth test
 * would have hidden.
 */
function Figure({ value, label }: { value?: number; label: string }) {
  return (
    <View style={styles.figure}>
      <Text style={styles.value}>{value ?? '—'}</Text>
      <Text style={styles.label}>{label}</Text>
    </View>
  );
}

/**
 * Both figures have flex 1 and so get equal widths, which holds the divider in the middle. The
 * title's flex makes a long one wrap beside the icon instead of running out of the card.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: S(16),
    padding: S(16),
    borderRadius: S(16),
    borderWidth: 1,
    borderColor: palette.ctaBackground,
    backgroundColor: palette.background,
  },
  mission: { gap: S(8), marginTop: S(16) },
  header: { flexDirection: 'row', alignItems: 'center', gap: S(8) },
  title: { ...typographyTokens.heading3, flex: 1, color: palette.warning[500] },
  text: { ...typographyTokens.body2, color: palette.white },
  hint: { ...typographyTokens.body2, color: palette.neutral[600] },
  score: { flexDirection: 'row', alignItems: 'center', marginTop: S(12) },
  divider: { width: 1, height: S(30), backgroundColor: palette.neutral[800] },
  figure: { flex: 1, alignItems: 'center', gap: S(2) },
  value: { ...typographyTokens.heading3, color: palette.white },
  label: { ...typographyTokens.body3, color: palette.neutral[500] },
});
