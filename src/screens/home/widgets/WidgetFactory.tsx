/*
 * Picks the widget for a section through widgetFor and wraps it in a spaced view. Items know
 * nothing of their section, so the press handlers made here add its slug and type before calling
 * the owner. The memoized form skips drawing when the listed inputs are identical.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { logger } from '@/platform/diagnostics/logger';
import type { HomeItem } from '@/services/home/homeFormat';
import { theme } from '@/theme/theme';
import { type WidgetSetting, widgetFor } from './widgetFor';
import type { SectionItemPress } from './widgetProps';

interface WidgetFactoryProps extends WidgetSetting {
  onItemPress?: SectionItemPress;
}

/** Draws a section with the widget of its type. */
export function WidgetFactory({ onItemPress, ...props }: WidgetFactoryProps) {
  const { slug, type, items } = props.section;

  const onPress = (item: HomeItem) => {
    logger.log(
      '[WidgetFactory] handleItemPress called, section.slug:',
      slug,
      'section.type:',
      type,
    );
    onItemPress?.(item, slug, type);
  };
  // A ranking's own slug takes the place of the section's when there is one; the type remains the
  // section's.
  const onRankingPress = (item: HomeItem, rankingSlug?: string) => {
    logger.log(
      '[WidgetFactory] handleRankingItemPress called, sectionSlug:',
      rankingSlug,
      'section.slug:',
      slug,
    );
    onItemPress?.(item, rankingSlug ?? slug, type);
  };

  // Even a section with more to load draws nothing while its items are empty.
  if (items.length === 0) return null;
  const widget = widgetFor({ ...props, onPress, onRankingPress });
  return (
    widget && <View style={[styles.widget, props.isSingleSection && styles.alone]}>{widget}</View>
  );
}

/** Whoever changes a section gives it a new list of items, or the change is not drawn. */
export const MemoizedWidgetFactory = memo(
  WidgetFactory,
  (before, after) =>
    SECTION_INPUTS.every((name) => before.section[name] === after.section[name]) &&
    INPUTS.every((name) => before[name] === after[name]),
);

/**
 * Compared by identity. A prop that must cause a redraw belongs here or in INPUTS; a new label
 * alone does not.
 */
const SECTION_INPUTS = ['slug', 'items', 'type', 'variant'] as const;
const INPUTS = [
  'onItemPress',
  'onViewAllPress',
  'isSingleSection',
  'isActive',
  'offsetMap',
  'bottomInset',
] as const;

const styles = StyleSheet.create({
  widget: { gap: theme.spacing.md },
  alone: { flex: 1 },
});
