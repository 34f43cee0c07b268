import { ScrollView } from 'react-native';
import type { ScrollerProps } from './scrollerProps';

/** A `ScrollView` whose drag and momentum events and snap offsets work in browsers too. */
export function Scroller(props: ScrollerProps) {
  return <ScrollView {...props} />;
}
