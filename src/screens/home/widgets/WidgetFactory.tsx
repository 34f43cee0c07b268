import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { logger } from '@/platform/diagnostics/logger';
import type { HomeItem, HomeSection } from '@/services/home/homeFormat';
import { theme } from '@/theme/theme';
import { ContinueChatCircularWidget, ContinueChatWidget } from './ContinueChatWidget';
import type { ItemPress, OffsetMap, SectionItemPress, ViewAllPress } from './widgetProps';

interface WidgetFactoryProps {
  section: HomeSection;
  onItemPress?: SectionItemPress;
  onViewAllPress?: ViewAllPress;
  /** The section is all that its tab holds. */
  isSingleSection?: boolean;
  /** The tab is the pager's current one. */
  isActive?: boolean;
  offsetMap?: OffsetMap;
  /** Room below the widgets that scroll up and down. */
  bottomInset?: number;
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
  const onRankingPress = (item: HomeItem, rankingSlug?: string) => {
    logger.log(
      '[WidgetFactory] handleRankingItemPress called, sectionSlug:',
      rankingSlug,
      'section.slug:',
      slug,
    );
    onItemPress?.(item, rankingSlug ?? slug, type);
  };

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

const SECTION_INPUTS = ['slug', 'items', 'type', 'variant'] as const;
const INPUTS = [
  'onItemPress',
  'onViewAllPress',
  'isSingleSection',
  'isActive',
  'offsetMap',
  'bottomInset',
] as const;

interface WidgetInputs extends Omit<WidgetFactoryProps, 'onItemPress'> {
  onPress: ItemPress;
  onRankingPress: (item: HomeItem, rankingSlug?: string) => void;
}

function widgetFor({ section, onPress, offsetMap }: WidgetInputs): ReactNode {
  const row = {
    label: section.label,
    data: section.items,
    sectionSlug: section.slug,
    onItemPress: onPress,
    offsetMap,
  };
  switch (section.type) {
    case 'continue-chat':
      return <ContinueChatWidget {...row} cardAspectRatio={section.card_aspect_ratio} />;
    case 'continue-chat-circular':
      return <ContinueChatCircularWidget {...row} />;
    case 'horizontal-row':
      return <View />;
    default:
      logger.warn('[WidgetFactory] Unknown section type:', section.type);
      return null;
  }
}

const styles = StyleSheet.create({
  widget: { gap: theme.spacing.md },
  alone: { flex: 1 },
});
