import type { ViewAllRequest } from '@/navigation/routes';
import type { HomeItem, HomeWidgetType } from '@/services/home/homeFormat';

/** Where each list of a tab stands, by its slug. The tab's scene owns it and outlives the lists. */
export type OffsetMap = Map<string, number>;

export type ItemPress = (item: HomeItem) => void;

export type SectionItemPress = (
  item: HomeItem,
  sectionSlug: string,
  sectionType: HomeWidgetType,
) => void;

export type ViewAllPress = (request: ViewAllRequest<HomeItem>) => void;

/** What most widgets take of their section. */
export interface WidgetProps {
  label: string;
  data: readonly HomeItem[];
  sectionSlug: string;
  onItemPress?: ItemPress;
}

export interface ScrollingWidgetProps extends WidgetProps {
  offsetMap?: OffsetMap;
}

/** For the widgets that lead on to the whole of their section. */
export interface ViewAllProps {
  hasMore?: boolean;
  onViewAllPress?: ViewAllPress;
  viewAllLabel?: string;
  viewAllLink?: string;
  viewAllOpenExternal?: boolean;
  cardAspectRatio?: number;
}
