/*
 * Joins a widget header to a sideways row and lets the row's position control the header. Scroll
 * events and restored offsets both feed one scrolled flag, which shows or hides the "View all"
 * link.
 */
import { View } from 'react-native';
import type { HomeItem, HomeWidgetType } from '@/services/home/homeFormat';
import { SidewaysRow } from '../SidewaysRow';
import type { SidewaysRowProps } from '../sidewaysRowProps';
import { requestViewAll } from '../viewAllRequest';
import { WidgetHeader } from '../WidgetHeader';
import type { ScrollingWidgetProps, ViewAllProps } from '../widgetProps';
import { useScrolledDetection } from './useScrolledDetection';

export type CardRowProps = ScrollingWidgetProps & ViewAllProps;

interface ViewAllRowProps extends Pick<SidewaysRowProps<HomeItem>, 'renderItem' | 'stride'> {
  widget: CardRowProps;
  sectionType: HomeWidgetType;
  /**
   * Kept apart from the widget's own data so that a caller can show a shortened list while the
   * request still carries the full props.
   */
  shown: readonly HomeItem[];
}

const keyOf = (item: HomeItem, index: number) => `${item.id}-${index}`;

/** A row whose header offers "View all" once it has been scrolled. */
export function ViewAllRow({ widget, sectionType, shown, ...cells }: ViewAllRowProps) {
  // With the default threshold the link appears beyond an offset of 20 and goes again once the row
  // returns to 20 or less.
  const { hasScrolled, handleScroll, handleOffset } = useScrolledDetection();
  return (
    <View>
      <WidgetHeader
        title={widget.label}
        showViewAll={hasScrolled}
        viewAllLabel={widget.viewAllLabel}
        onViewAllPress={() => requestViewAll(widget, sectionType)}
      />
      <SidewaysRow
        slug={widget.sectionSlug}
        offsetMap={widget.offsetMap}
        data={shown}
        keyExtractor={keyOf}
        {...cells}
        onScroll={handleScroll}
        onRestore={handleOffset}
      />
    </View>
  );
}
