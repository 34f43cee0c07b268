/*
 * Shows a centred block of up to three round pictures, a title, a subtitle and a button, all
 * worded by the content it is given. Each text is trimmed before it is tested, so one made of
 * spaces counts as blank, and the trimmed form is what gets drawn. What the button does is up to
 * the caller.
 */
import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { Text } from '@/components/text/Text';
import { S, V } from '@/platform/display/scaling';
import type { CreatorEmptyContent } from '@/services/creator/creatorRecords';
import { palette } from '@/theme/palette';
import { spacing, theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';

interface CreatorEmptyStateProps {
  content?: CreatorEmptyContent;
  onCreate: () => void;
}

/** What the server shows in place of stories. Whatever it leaves blank is left out. */
export function CreatorEmptyState({ content, onCreate }: CreatorEmptyStateProps) {
  if (!content) return null;
  // Blank addresses become null but keep their place, so ['', 'a', 'b'] still has 'a' in the
  // centre. One address is enough to render all three slots; with none the whole row is dropped.
  // Entries after the third are ignored.
  const [left, centre, right] = content.images.map((uri) => (uri.trim() ? uri : null));
  const title = content.title?.trim();
  const subtitle = content.subtitle?.trim();
  const ctaLabel = content.ctaLabel?.trim();

  return (
    <View style={styles.block}>
      {(left || centre || right) && (
        <View style={styles.pictures}>
          <OptimizedImage uri={left} style={styles.side} />
          <OptimizedImage uri={centre} style={styles.centre} />
          <OptimizedImage uri={right} style={styles.side} />
        </View>
      )}
      {title ? <Text style={styles.title}>{title}</Text> : null}
      {subtitle ? <Text style={styles.subtitle}>{subtitle}</Text> : null}
      {ctaLabel ? (
        <Pressable aria-label={ctaLabel} activeOpacity={0.8} onPress={onCreate} style={styles.cta}>
          <Text style={styles.ctaLabel}>{ctaLabel}</Text>
        </Pressable>
      ) : null}
    </View>
  );
}

/**
 * The negative margins pull the side pictures under the larger centre one, which its zIndex keeps
 * on top. Each radius is half the width, which makes the pictures round.
 */
const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: spacing.xs, marginTop: V(24) },
  pictures: { flexDirection: 'row', alignItems: 'center', marginBottom: S(12) },
  side: { width: S(60), height: S(60), borderRadius: S(30), marginHorizontal: -S(16) },
  centre: { width: S(80), height: S(80), borderRadius: S(40), zIndex: 1 },
  title: { ...typographyTokens.heading2, textAlign: 'center', color: palette.neutral[50] },
  subtitle: { ...typographyTokens.para3, textAlign: 'center', color: palette.neutral[500] },
  cta: {
    marginTop: S(12),
    paddingHorizontal: spacing.md,
    paddingVertical: S(6),
    borderRadius: theme.borderRadius.full,
    backgroundColor: palette.neutral[50],
  },
  ctaLabel: { ...typographyTokens.body2Strong, color: palette.black },
});
