/*
 * Turns a widget's props into one request for its view-all handler, with the items it already
 * holds; an unset hasMore goes out as true, and without a handler nothing happens.
 */
import type { HomeWidgetType } from '@/services/home/homeFormat';
import type { ViewAllProps, WidgetProps } from './widgetProps';

/** Asks for the whole of the widget's section. */
export function requestViewAll(
  widget: WidgetProps & ViewAllProps,
  sectionType: HomeWidgetType,
): void {
  widget.onViewAllPress?.({
    sectionSlug: widget.sectionSlug,
    sectionLabel: widget.label,
    sectionType,
    initialData: widget.data,
    hasMore: widget.hasMore ?? true,
    link: widget.viewAllLink,
    open_external: widget.viewAllOpenExternal,
  });
}
