import { FlatList } from 'react-native';
import { ErrorBoundary } from '@/components/errors/ErrorBoundary';
import { renderScroller } from '@/components/scrolling/renderScroller';
import { recordsIn } from '@/services/home/sentSections';
import { spacing } from '@/theme/theme';
import { useSearchQuery } from '../searchQueries';
import { SearchFailure, SearchNotice } from './SearchNotice';
import {
  type SearchSection,
  SearchSectionFactory,
  type SectionPresses,
} from './SearchSectionFactory';
import { SearchDefaultSkeletonLoader } from './searchSkeletons';

export interface DefaultSearchViewProps extends SectionPresses {
  bottomInset?: number;
}

export function DefaultSearchView({ bottomInset = 0, ...presses }: DefaultSearchViewProps) {
  const { data, isLoading, isLoadingError, refetch } = useSearchQuery();
  if (isLoading) return <SearchDefaultSkeletonLoader />;
  if (isLoadingError) return <SearchFailure onRetry={() => refetch()} />;

  return (
    <FlatList
      testID="search_sections"
      data={recordsIn<SearchSection>(data?.sections)}
      keyExtractor={({ label }, index) => `${label}-${index}`}
      renderItem={({ item }) => (
        <ErrorBoundary name="SearchSection" resetKey={item}>
          <SearchSectionFactory {...presses} section={item} />
        </ErrorBoundary>
      )}
      ListEmptyComponent={<SearchNotice text="No search results available" />}
      renderScrollComponent={renderScroller}
      contentContainerStyle={{ paddingBottom: spacing.lg + bottomInset }}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
    />
  );
}
