/*
 * Stands in for a list of scenes, each a framed card with a thumbnail on the left and two text
 * lines beside it. Every card measures the column itself and derives the width of its text from
 * it. Thumbnail and text are separate loaders, so each has a light of its own.
 */
import { StyleSheet, View } from 'react-native';
import { useColumnWidth } from '@/components/layout/useColumnWidth';
import { S } from '@/platform/display/scaling';
import { spacing, theme } from '@/theme/theme';
import { ContentLoader, rect } from './ContentLoader';
import { countTo } from './countTo';

const THUMBNAIL = { width: S(108), height: S(144) };
const BORDER = theme.dimensions.borderWidth;
/**
 * Passed in place of the theme's default opacity, so the middle of the light shows its full
 * colour.
 */
const OPAQUE = 1;

export function ScenesSkeleton({ numberOfScenes = 2 }: { numberOfScenes?: number }) {
  return (
    <View style={styles.scenes}>
      {countTo(numberOfScenes).map((scene) => (
        <SceneCardSkeleton key={scene} />
      ))}
    </View>
  );
}

function SceneCardSkeleton() {
  // The width inside the card: the list's padding and the card's border each come off on both
  // sides.
  const cardWidth = useColumnWidth() - 2 * spacing.md - 2 * BORDER;
  // The thumbnail and the text keep a small step on their right, and one lies between them.
  const titleWidth = cardWidth - THUMBNAIL.width - 4 * spacing.sm;

  return (
    <View style={styles.card}>
      <ContentLoader
        {...THUMBNAIL}
        shapes={[rect(0, 0, THUMBNAIL.width, THUMBNAIL.height, 12)]}
        highlightOpacity={OPAQUE}
        style={styles.thumbnail}
      />
      <ContentLoader
        width={titleWidth}
        height={S(50)}
        shapes={[rect(0, 0, 0.9 * titleWidth, S(16)), rect(0, S(18), 0.75 * titleWidth, S(16))]}
        highlightOpacity={OPAQUE}
        style={styles.title}
      />
    </View>
  );
}

/**
 * The list's horizontal padding and the card's border are part of the width computed in
 * SceneCardSkeleton, so they have to change together.
 */
const styles = StyleSheet.create({
  scenes: { marginTop: spacing.sm, paddingHorizontal: spacing.md },
  card: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: spacing.sm,
    marginBottom: spacing.md,
    overflow: 'hidden',
    borderWidth: BORDER,
    borderColor: theme.colors.border,
    borderRadius: theme.borderRadius.xl,
    backgroundColor: theme.colors.cardBackground,
  },
  thumbnail: { marginRight: spacing.sm },
  title: { marginTop: spacing.sm, marginBottom: spacing.sm + spacing.xs },
});
