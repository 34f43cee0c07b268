/*
 * Draws grey placeholder shapes in the layout of a bot's profile: a banner, a section title and
 * three scene rows. All shapes are measured from the column's width less the side spacing, so the
 * skeleton follows the width it is given.
 */
import { StyleSheet, View } from 'react-native';
import { useColumnWidth } from '@/components/layout/useColumnWidth';
import { S } from '@/platform/display/scaling';
import { spacing, theme } from '@/theme/theme';
import { ContentLoader, circle, rect } from './ContentLoader';
import { countTo } from './countTo';

/**
 * The banner's box takes this whole height, while the shapes inside get it less the padding above
 * and below. The lowest bar ends at S(298) + S(12), which has to fit in what remains.
 */
const BANNER_HEIGHT = S(350);
const SCENE_HEIGHT = S(96);

export function BotProfileSkeleton() {
  const columnWidth = useColumnWidth();
  // Subtracts the same `spacing.md` on both sides that the styles add as padding or margin; change
  // them together, or the shapes no longer line up.
  const width = columnWidth - 2 * spacing.md;

  return (
    <View style={styles.profile}>
      <View style={styles.banner}>
        <ContentLoader
          width={width}
          height={BANNER_HEIGHT - 2 * spacing.md}
          shapes={[
            circle(S(18), S(18), S(18)),
            rect(0, S(206), 0.5 * width, S(22)),
            ...[0, 1, 2].map((tag) => rect(tag * S(78), S(240), S(70), S(24), S(12))),
            rect(0, S(278), width, S(12)),
            rect(0, S(298), 0.7 * width, S(12)),
          ]}
        />
      </View>
      <ContentLoader
        width={width}
        height={S(20)}
        shapes={[rect(0, 0, S(120), S(20))]}
        style={styles.sectionTitle}
      />
      {countTo(3).map((scene) => (
        <ContentLoader
          key={scene}
          width={width}
          height={SCENE_HEIGHT}
          shapes={[
            rect(0, 0, S(72), SCENE_HEIGHT, theme.borderRadius.lg),
            rect(S(84), S(4), 0.5 * width, S(16)),
            rect(S(84), S(32), S(90), S(12)),
            rect(S(84), S(64), width - S(84), S(32), S(8)),
          ]}
          style={styles.scene}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  profile: { flex: 1, overflow: 'hidden' },
  banner: {
    height: BANNER_HEIGHT,
    padding: spacing.md,
    backgroundColor: theme.colors.cardBackground,
  },
  sectionTitle: { marginHorizontal: spacing.md, marginVertical: spacing.md },
  scene: { marginHorizontal: spacing.md, marginBottom: spacing.md },
});
