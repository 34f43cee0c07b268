import { DefaultSearchView, type DefaultSearchViewProps } from './DefaultSearchView';
import { SearchQueryResultsView } from './SearchQueryResultsView';

interface SearchResultsViewProps extends DefaultSearchViewProps {
  searchText?: string;
}

/** The results of a text; for a blank one, what the server suggests. */
export function SearchResultsView({ searchText = '', ...list }: SearchResultsViewProps) {
  const query = searchText.trim();
  if (query) return <SearchQueryResultsView key={query} {...list} query={query} />;
  return <DefaultSearchView {...list} />;
}
