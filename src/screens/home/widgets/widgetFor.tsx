/*
 * Maps a home section to the widget that draws it, by the section's type. The section's fields are
 * first gathered into a few bundles of props, and each case spreads the ones its widget takes.
 * Press handlers and the offset map are passed through untouched, so this function holds no state
 * and can be called on any render. Some types draw nothing here, and a caller must be ready for
 * null.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { logger } from '@/platform/diagnostics/logger';
import type { HomeItem, HomeSection } from '@/services/home/homeFormat';
import { HorizontalFeatureGridWidget } from '../carousel/HorizontalFeatureGridWidget';
import { ContinueChatCircularWidget, ContinueChatWidget } from './ContinueChatWidget';
import { FullHeight } from './FullHeight';
import { BotGridWidget } from './grids/BotGridWidget';
import { CategoryGridWidget } from './grids/CategoryGridWidget';
import { Grid2ColScenesWidget } from './grids/Grid2ColScenesWidget';
import { GridWidget } from './grids/GridWidget';
import { ImageBannerWidget } from './ImageBannerWidget';
import { RankingTabs } from './ranking/RankingTabs';
import { HorizontalCardGridWidget } from './rows/HorizontalCardGridWidget';
import { HorizontalRankingGridWidget } from './rows/HorizontalRankingGridWidget';
import { HorizontalReelGridWidget } from './rows/HorizontalReelGridWidget';
import { NewScenesWidget } from './rows/NewScenesWidget';
import type { ItemPress, OffsetMap, ViewAllPress } from './widgetProps';

export interface WidgetSetting {
  section: HomeSection;
  onViewAllPress?: ViewAllPress;
  /** The section is all that its tab holds. */
  isSingleSection?: boolean;
  /** The tab is the pager's current one. */
  isActive?: boolean;
  offsetMap?: OffsetMap;
  /** Room below the widgets that scroll up and down. */
  bottomInset?: number;
}

/**
 * Rankings have a press handler of their own, because it can also carry the slug of the ranking
 * that the item was pressed in.
 */
interface WidgetInputs extends WidgetSetting {
  onPress: ItemPress;
  onRankingPress: (item: HomeItem, rankingSlug?: string) => void;
}

/** Widgets with a state of their own are keyed by the slug: a recycled cell must not keep it. */
export function widgetFor({
  section,
  onPress,
  onRankingPress,
  onViewAllPress,
  isSingleSection,
  isActive,
  offsetMap,
  bottomInset,
}: WidgetInputs): ReactNode {
  const { slug, type, items } = section;
  const basics = { label: section.label, data: items, sectionSlug: slug, onItemPress: onPress };
  // For lists that move sideways: the basics and the map in which they keep their offset.
  const row = { ...basics, offsetMap };
  // For lists that move up and down; they also need the room left free at the bottom.
  const upright = { offsetMap, bottomInset };
  // The server's null becomes undefined here, since the optional props in ViewAllProps do not
  // accept null. The card's aspect ratio travels in this bundle too, so a widget that gets viewAll
  // needs no separate one.
  const viewAll = {
    hasMore: section.has_more,
    onViewAllPress,
    viewAllLabel: section.has_more_cta_label ?? undefined,
    viewAllLink: section.link ?? undefined,
    viewAllOpenExternal: section.open_external ?? undefined,
    cardAspectRatio: section.card_aspect_ratio,
  };

  switch (type) {
    case 'continue-chat':
      // Takes no viewAll bundle, so the aspect ratio is passed by hand.
      return <ContinueChatWidget {...row} cardAspectRatio={section.card_aspect_ratio} />;
    case 'continue-chat-circular':
      return <ContinueChatCircularWidget {...row} />;
    case 'horizontal-row':
      return <View />;
    case 'ranking-tabs': {
      const tabs = (
        <RankingTabs
          key={slug}
          item={items}
          onItemPress={onRankingPress}
          isActive={isActive}
          {...upright}
        />
      );
      // Gets the full-height wrapper only among other sections and when the first item has tabs.
      // An empty section has no first item and so stays unwrapped, as does one that fills its tab
      // alone.
      return isSingleSection || !items[0]?.tabs ? tabs : <FullHeight>{tabs}</FullHeight>;
    }
    case 'grid':
    case 'vertical-row':
    case 'vertical-bot-grid-2-col': {
      // Among other sections the scene draws these as rows of its own list.
      if (!isSingleSection) return null;
      // Three types share this widget: 'vertical-bot-grid-2-col' gets 2 columns, 'grid' and
      // 'vertical-row' get 1. It takes the whole section as its data, not just the items.
      const columns = type === 'vertical-bot-grid-2-col' ? 2 : 1;
      return (
        <GridWidget
          key={slug}
          data={section}
          columns={columns}
          onItemPress={onPress}
          isActive={isActive}
          {...upright}
        />
      );
    }
    case 'vertical-scene-grid-2-col':
      return <Grid2ColScenesWidget {...basics} {...upright} isSingleSection={isSingleSection} />;
    case 'horizontal-feature-grid-1-row':
      return (
        <HorizontalFeatureGridWidget
          key={slug}
          {...basics}
          variant={section.variant}
          isActive={isActive}
        />
      );
    case 'horizontal-bot-grid-3-row':
      return <NewScenesWidget {...row} itemsPerColumn={3} />;
    case 'horizontal-card-grid-1-row':
      return <HorizontalCardGridWidget {...row} {...viewAll} />;
    case 'horizontal-ranking-grid-1-row':
      return <HorizontalRankingGridWidget {...row} {...viewAll} />;
    // The two bot grids differ in their columns. The type goes along because the shared widget
    // could not tell from its other props which of them it draws.
    case 'bot-grid-2x2':
      return <BotGridWidget {...basics} {...viewAll} sectionType={type} columns={2} />;
    case 'bot-grid-2x3':
      return <BotGridWidget {...basics} {...viewAll} sectionType={type} columns={3} />;
    // Draws the first item alone; for an empty section the item is undefined.
    case 'image-banner':
      return (
        <ImageBannerWidget item={items[0]} aspectRatio={section.aspect_ratio} onPress={onPress} />
      );
    case 'dynamic-image-grid':
      return <CategoryGridWidget {...basics} gridConfig={section.grid_config} />;
    case 'horizontal-reel-grid-1-row':
      return <HorizontalReelGridWidget key={slug} {...row} />;
    // A type that is not listed above leaves a warning and an empty place instead of throwing, so
    // the other sections can still be drawn.
    default:
      logger.warn('[WidgetFactory] Unknown section type:', type);
      return null;
  }
}
