/*
 * Stands in for the home screen: category tabs, a featured card, a section title and a strip of
 * cards, from top to bottom. Each part is a loader with its own margins, so the exported ones can
 * also be placed alone. The tabs and the strip get their shapes from inRow and may be wider than
 * the column, so they are clipped.
 */
import { StyleSheet, View } from 'react-native';
import { useColumnWidth } from '@/components/layout/useColumnWidth';
import { S, V } from '@/platform/display/scaling';
import { ContentLoader, rect } from './ContentLoader';

const SIDE_PADDING = S(10);
const GAP = S(12);
const TAB = { width: S(80), height: V(36) };
const CARD = { width: S(125), height: V(140) };
const FEATURED_HEIGHT = V(300);

export function HomeSkeleton() {
  return (
    <View style={styles.home}>
      <CategoryTabsSkeleton />
      <FeaturedCardSkeleton />
      <SectionTitleSkeleton />
      <HorizontalCardsSkeleton />
    </View>
  );
}

/**
 * The loader is only as wide as the column allows, and its own clipping cuts the tabs that run
 * past it.
 */
function CategoryTabsSkeleton() {
  return (
    <ContentLoader
      width={useColumnWidth() - 2 * SIDE_PADDING}
      height={TAB.height}
      shapes={inRow(5, TAB, 18)}
      style={[styles.section, styles.clipped, { marginBottom: V(9) }]}
    />
  );
}

export function FeaturedCardSkeleton() {
  // Both side margins come off here, because the section style adds them outside the loader.
  const width = useColumnWidth() - 2 * SIDE_PADDING;
  return (
    <ContentLoader
      width={width}
      height={FEATURED_HEIGHT}
      shapes={[rect(0, 0, width, FEATURED_HEIGHT, 18)]}
      style={[styles.section, { marginBottom: V(20) }]}
    />
  );
}

export function SectionTitleSkeleton() {
  return (
    <ContentLoader
      width={S(100)}
      height={V(20)}
      shapes={[rect(0, 0, S(100), V(20))]}
      style={[styles.section, { marginBottom: V(12) }]}
    />
  );
}

/**
 * This loader is as wide as its three cards, 3 * (125 + 12) = 411 with a scale of 1, so the view
 * around it does the clipping.
 */
export function HorizontalCardsSkeleton() {
  return (
    <View style={styles.clipped}>
      <ContentLoader
        width={3 * (CARD.width + GAP)}
        height={CARD.height}
        shapes={inRow(3, CARD, 16)}
        style={styles.section}
      />
    </View>
  );
}

/**
 * Places equal boxes side by side from x = 0. Cards of width 125 with a gap of 12 start at 0, 137
 * and 274.
 */
function inRow(count: number, { width, height }: typeof CARD, radius: number) {
  return Array.from({ length: count }, (_, index) =>
    rect(index * (width + GAP), 0, width, height, radius),
  );
}

const styles = StyleSheet.create({
  home: { flex: 1, paddingTop: V(12) },
  section: { marginHorizontal: SIDE_PADDING },
  clipped: { overflow: 'hidden' },
});
