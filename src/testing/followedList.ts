import { ScrollTracker } from '@/components/scrollToBottom/ScrollTracker';

/** A list that writes down where it is sent, with a real tracker and a user to drag it. */
export function fakeFollowedList() {
  const scrolls: string[] = [];
  const note = (place: string, animated?: boolean) =>
    void scrolls.push(animated ? `glide to ${place}` : `jump to ${place}`);
  const handle = {
    scrollToOffset: ({ offset, animated }: { offset: number; animated?: boolean }) =>
      note(`${offset}`, animated),
    scrollToIndex: ({ index, animated }: { index: number; animated?: boolean }) =>
      note(`row ${index}`, animated),
    recordInteraction() {},
  };
  const tracker = new ScrollTracker();

  return {
    list: { flatListRef: { current: handle }, tracker },
    /** The scrolls since it was last asked. */
    takeScrolls: () => scrolls.splice(0),
    dragTo(y: number) {
      const event = { nativeEvent: { contentOffset: { y } } };
      tracker.handleScrollBeginDrag();
      tracker.handleScroll(event);
      tracker.handleScrollEndDrag(event);
    },
  };
}
