/*
 * Puts the search box above the results and connects the two. `useSearchText` supplies two texts:
 * `typedText` feeds the box and `searchText` feeds the results and the pick handler. Typing,
 * clearing and tapping a most searched item all go through that hook, so the box and the results
 * have one source. The hosts differ only in props: focus, top spacing, back button, styles and
 * what a pick does.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { EDGE } from '@/components/cards/cardColumns';
import { Pressable } from '@/components/controls/Pressable';
import { useSpokenTitle } from '@/components/header/useSpokenTitle';
import { BackArrowIcon } from '@/components/icons/lineIcons';
import type { MessageParams } from '@/navigation/routes';
import { logger } from '@/platform/diagnostics/logger';
import { S, V } from '@/platform/display/scaling';
import type { HomeItem } from '@/services/home/homeFormat';
import { globalStyles } from '@/theme/globalStyles';
import { spacing, theme } from '@/theme/theme';
import { SearchResultsView } from './results/SearchResultsView';
import { SearchBox } from './SearchBox';
import { useSearchPick } from './useSearchPick';
import { useSearchText } from './useSearchText';

interface SearchExperienceProps {
  /**
   * Without this, `autoFocusDelayMs` has no effect, because the box is then given no delay at all.
   */
  autoFocus?: boolean;
  autoFocusDelayMs?: number;
  /**
   * For a host that draws nothing above the search box and so has to clear the status bar itself.
   */
  includeSafeAreaTop?: boolean;
  showBackButton?: boolean;
  /**
   * Called by the back button alone, so it matters only together with `showBackButton`.
   */
  onClose?: () => void;
  /** Opens the chat of a pick, where the host does that itself. */
  onSearchItemPress?: (params: MessageParams) => void;
  containerStyle?: StyleProp<ViewStyle>;
  searchHeaderStyle?: StyleProp<ViewStyle>;
  resultsContainerStyle?: StyleProp<ViewStyle>;
  /** What covers the lower end of the lists. */
  bottomInset?: number;
}

/** The search box above its results, for the tab and the overlay alike. */
export function SearchExperience({
  autoFocus = false,
  autoFocusDelayMs = 220,
  includeSafeAreaTop = false,
  showBackButton = false,
  onClose,
  onSearchItemPress,
  containerStyle,
  searchHeaderStyle,
  resultsContainerStyle,
  bottomInset = 0,
}: SearchExperienceProps) {
  const { top } = useSafeAreaInsets();
  useSpokenTitle('Search');
  const { typedText, searchText, type, clear } = useSearchText();
  // The pick is tied to `searchText`, the text whose results are on screen, not to what is in the
  // box.
  const pick = useSearchPick(searchText, onSearchItemPress);
  const paddingTop = includeSafeAreaTop ? top + V(8) : V(4);

  // A most searched item is not opened. Its name is entered as if typed, which starts a search for
  // it; a missing name enters an empty text.
  const typeName = ({ name }: HomeItem) => {
    logger.log('[SearchExperience] Most searched item pressed:', name);
    type(name ?? '');
  };

  // `containerStyle` comes last in the array, so a host can override the computed top padding.
  return (
    <View style={[globalStyles.container, { paddingTop }, containerStyle]}>
      <View style={[styles.header, searchHeaderStyle]}>
        {showBackButton && (
          <Pressable aria-label="Back" hitSlop={16} onPress={onClose} style={styles.back}>
            <BackArrowIcon size={S(16)} color={theme.colors.text} />
          </Pressable>
        )}
        <SearchBox
          text={typedText}
          onChangeText={type}
          onClear={clear}
          focusAfterMs={autoFocus ? autoFocusDelayMs : undefined}
        />
      </View>
      <View style={[globalStyles.flex1, resultsContainerStyle]}>
        <SearchResultsView
          searchText={searchText}
          onItemPress={pick}
          onMostSearchedItemPress={typeName}
          bottomInset={bottomInset}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: EDGE,
    paddingBottom: spacing.sm,
  },
  back: { marginLeft: spacing.xs, marginRight: spacing.md },
});
