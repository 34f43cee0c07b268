import type { ScrollViewProps } from 'react-native';
import { Scroller } from './Scroller';

/** The `renderScrollComponent` that gives a `FlatList` or `FlashList` all that `Scroller` can do. */
export const renderScroller = (props: ScrollViewProps) => <Scroller {...props} />;
