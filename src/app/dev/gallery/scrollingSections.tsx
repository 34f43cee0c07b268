/*
 * Gathers scrolling, pulling to refresh, typing and the scroll-to-bottom button in four sections
 * that can be tried by hand. The feed puts two sideways rows into the header of a long vertical
 * list and prints its latest scroll events above it. The feed and the empty view each run their
 * own pretended refresh, which ends after a fixed time. The typing section shows what the line
 * counter and the keyboard hook report for the text in the field.
 */
import { FlashList } from '@shopify/flash-list';
import { useState } from 'react';
import { FlatList, type NativeScrollEvent, View } from 'react-native';
import { Button } from '@/components/controls/Button';
import { Pressable } from '@/components/controls/Pressable';
import { GrowingTextInput } from '@/components/fields/GrowingTextInput';
import { LineCounter } from '@/components/layout/LineCounter';
import { useTimeout } from '@/components/lifecycle/useTimeout';
import { ownsSidewaysDrag } from '@/components/scrolling/ownsSidewaysDrag';
import { PullToRefresh } from '@/components/scrolling/PullToRefresh';
import { renderScroller } from '@/components/scrolling/renderScroller';
import { Scroller } from '@/components/scrolling/Scroller';
import { ScrollToBottomButton } from '@/components/scrollToBottom/ScrollToBottomButton';
import { Text } from '@/components/text/Text';
import { keyboard } from '@/platform/input/keyboard';
import { useKeyboardVisibility } from '@/platform/input/useKeyboardVisibility';
import { emitToastEvent } from '@/services/appEvents';
import { spacing } from '@/theme/theme';
import { themedStyles } from '@/theme/themedStyles';
import type { GallerySection } from './section';

export const scrollingSections: GallerySection[] = [
  { title: 'Scrolling', Content: Feed, fills: true },
  { title: 'Pull', Content: EmptyView, fills: true },
  { title: 'Typing', Content: Typing },
  { title: 'Back to the end', Content: EndButtons },
];

const CARD_WIDTH = 120;
/**
 * The distance from the start of one card to the start of the next: its width and its right
 * margin. The snapping row stops at multiples of it, so a change to the margin in the card style
 * must be made here too, or the cards stop out of line.
 */
const STRIDE = CARD_WIDTH + spacing.sm;
const REFRESH_MS = 1200;
/**
 * The field and the LineCounter both use this style. With different type sizes the counter would
 * break the text at other places than the field does.
 */
const LINE = { fontSize: 15, lineHeight: 22 };

/**
 * Counts from 1: numbers(3) gives 1, 2, 3.
 */
const numbers = (length: number) => Array.from({ length }, (_, index) => index + 1);
const cards = numbers(12);
const rows = numbers(200);

/** A recycling list that tells its drag and momentum events, under rows of each kind. */
function Feed() {
  const styles = useStyles();
  const refresh = useSampleRefresh();
  const [events, setEvents] = useState<string[]>([]);
  // Makes a handler for one kind of event, which adds its name and the rounded vertical offset and
  // keeps the last four entries. After "drag 0", "lift 180", "glide 180", "rest 640", a new "drag
  // 640" pushes out "drag 0". The update works on the last state, so that events in quick
  // succession do not overwrite each other.
  const note =
    (name: string) =>
    ({ nativeEvent }: { nativeEvent: NativeScrollEvent }) =>
      setEvents((last) =>
        [...last, `${name} ${Math.round(nativeEvent.contentOffset.y)}`].slice(-4),
      );

  return (
    <View style={styles.fill}>
      <Text testID="scroll_events" numberOfLines={1} style={styles.note}>
        {events.join(' · ') || 'Scroll, or pull down'}
      </Text>
      <FlashList
        testID="feed"
        data={rows}
        renderItem={({ item }) => <Text style={styles.line}>Row {item}</Text>}
        ListHeaderComponent={Rows}
        renderScrollComponent={renderScroller}
        refreshControl={<PullToRefresh {...refresh} />}
        onScrollBeginDrag={note('drag')}
        onScrollEndDrag={note('lift')}
        onMomentumScrollBegin={note('glide')}
        onMomentumScrollEnd={note('rest')}
      />
    </View>
  );
}

/**
 * The two rows hold the same cards. The first, a FlashList, snaps to a card and slows down fast;
 * the second, a FlatList, glides freely. Both use renderScroller, as the feed around them does.
 */
function Rows() {
  const styles = useStyles();
  return (
    <View style={styles.rows}>
      <FlashList
        testID="snapping_row"
        horizontal
        data={cards}
        renderItem={({ item }) => <Card title={`Snaps ${item}`} />}
        renderScrollComponent={renderScroller}
        snapToInterval={STRIDE}
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      />
      <FlatList
        testID="free_row"
        horizontal
        data={cards}
        renderItem={({ item }) => <Card title={`Glides ${item}`} />}
        renderScrollComponent={renderScroller}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      />
      <View {...ownsSidewaysDrag}>
        <Text style={styles.line}>A mouse drag from here turns no page</Text>
      </View>
    </View>
  );
}

function Card({ title }: { title: string }) {
  const styles = useStyles();
  return (
    <Pressable style={styles.card} onPress={() => emitToastEvent({ message: `Pressed: ${title}` })}>
      <Text>{title}</Text>
    </Pressable>
  );
}

function EmptyView() {
  const styles = useStyles();
  const refresh = useSampleRefresh();
  return (
    <Scroller
      testID="empty_view"
      contentContainerStyle={styles.empty}
      refreshControl={<PullToRefresh {...refresh} progressViewOffset={60} />}
    >
      <Text>Nothing here yet. Pull down to look again.</Text>
    </Scroller>
  );
}

/**
 * A pull sets refreshing, which gives useTimeout a delay of 1200 in place of null; its callback
 * clears the flag, and the delay is null again. Nothing is loaded. Each caller gets a state of its
 * own.
 */
function useSampleRefresh() {
  const [refreshing, setRefreshing] = useState(false);
  useTimeout(refreshing ? REFRESH_MS : null, () => setRefreshing(false));
  return { refreshing, onRefresh: () => setRefreshing(true) };
}

function Typing() {
  const styles = useStyles();
  const [text, setText] = useState('');
  // Stays 0 until LineCounter reports its first count.
  const [lines, setLines] = useState(0);
  const isKeyboardUp = useKeyboardVisibility();
  return (
    <View style={styles.form}>
      <GrowingTextInput
        aria-label="Growing text"
        placeholder="Grows to four lines, and shrinks again"
        value={text}
        onChangeText={setText}
        style={styles.field}
      />
      <LineCounter style={LINE} onCount={setLines}>
        {text}
      </LineCounter>
      <Text testID="typing_state">
        Lines: {lines} · keyboard {isKeyboardUp ? 'up' : 'down'}
      </Text>
      <Button title="Dismiss the keyboard" onPress={keyboard.dismiss} />
    </View>
  );
}

/**
 * Both scroll buttons share one flag and one handler, so pressing either hides the two of them.
 * The button above, whose title follows the flag, brings them back. The card style merely serves
 * as a frame here.
 */
function EndButtons() {
  const styles = useStyles();
  const [isShown, setIsShown] = useState(true);
  const toggle = () => setIsShown(!isShown);
  const shared = { showScrollToBottom: isShown, onPress: toggle };
  return (
    <View style={styles.form}>
      <Button title={isShown ? 'Hide' : 'Show'} onPress={toggle} />
      <View style={styles.card}>
        <ScrollToBottomButton {...shared} bottom={48} iconName="chevrons-up" />
        <ScrollToBottomButton {...shared} bottom={6} inverted />
      </View>
    </View>
  );
}

const useStyles = themedStyles(({ colors, borderRadius }) => ({
  fill: { flex: 1 },
  note: { padding: spacing.md, color: colors.textSecondary },
  line: { padding: spacing.md },
  rows: { gap: spacing.sm },
  row: { paddingLeft: spacing.md },
  card: {
    width: CARD_WIDTH,
    height: 90,
    marginRight: spacing.sm,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.textSecondary,
    borderRadius: borderRadius.lg,
  },
  empty: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  form: { gap: spacing.sm, paddingHorizontal: spacing.md },
  field: {
    ...LINE,
    maxHeight: 4 * LINE.lineHeight + 22,
    padding: 10,
    color: colors.text,
    borderWidth: 1,
    borderColor: colors.textSecondary,
    borderRadius: borderRadius.lg,
  },
}));
