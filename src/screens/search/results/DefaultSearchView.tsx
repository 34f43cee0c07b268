/*
 * Lists the suggested sections, either on their own or below a notice that explains why they are
 * shown. The query decides between skeleton, failure and list, and each section is drawn by
 * `SearchSectionFactory` with the caller's press handlers passed straight through.
 */
import type { ReactElement } from 'react';
import { FlatList } from 'react-native';
import { ErrorBoundary } from '@/components/errors/ErrorBoundary';
import { renderScroller } from '@/components/scrolling/renderScroller';
import { recordsIn } from '@/services/home/sentSections';
import { type SuggestedSection, useSuggestionsQuery } from '@/services/home/suggestionsQuery';
import { spacing } from '@/theme/theme';
import { SearchFailure, SearchNotice } from './SearchNotice';
import { SearchSectionFactory, type SectionPresses } from './SearchSectionFactory';
import { SearchDefaultSkeletonLoader } from './searchSkeletons';

export interface DefaultSearchViewProps extends SectionPresses {
  bottomInset?: number;
}

interface Props extends DefaultSearchViewProps {
  /** Says what the sections stand in for. */
  notice?: ReactElement;
}

export function DefaultSearchView({ notice, bottomInset = 0, ...presses }: Props) {
  const { data, isLoading, isLoadingError, refetch } = useSuggestionsQuery();
  if (isLoading) {
    return (
      <>
        {notice}
        <SearchDefaultSkeletonLoader />
      </>
    );
  }
  // True only when the first load failed and there is no data, so a failed refresh keeps the old
  // sections on screen. With a notice, that notice is enough and no second message is added.
  if (isLoadingError) return notice ?? <SearchFailure onRetry={() => refetch()} />;

  // The index in the key keeps two sections with the same label apart. Each section has its own
  // error boundary, so one that fails to draw leaves the others standing. With a notice as header,
  // an empty list adds no further text.
  return (
    <FlatList
      testID="search_sections"
      data={recordsIn<SuggestedSection>(data?.sections)}
      keyExtractor={({ label }, index) => `${label}-${index}`}
      renderItem={({ item }) => (
        <ErrorBoundary name="SearchSection" resetKey={item}>
          <SearchSectionFactory {...presses} section={item} />
        </ErrorBoundary>
      )}
      ListHeaderComponent={notice}
      ListEmptyComponent={notice ? null : <SearchNotice text="No search results available" />}
      renderScrollComponent={renderScroller}
      contentContainerStyle={{ paddingBottom: spacing.lg + bottomInset }}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
    />
  );
}
