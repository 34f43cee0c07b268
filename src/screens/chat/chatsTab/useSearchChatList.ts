import { useQuery } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { apiService } from '@/services/api/apiService';
import { readChatListPage } from '@/services/chat/chatListItems';

const PAUSE_MS = 400;

/** Searches the user's chats on the server, once for each pause in typing. Only the newest counts. */
export function useSearchChatList() {
  const [query, search] = useState('');
  const [asked, setAsked] = useState('');
  useEffect(() => {
    const pause = setTimeout(() => setAsked(query), PAUSE_MS);
    return () => clearTimeout(pause);
  }, [query]);

  const isWanted = query.trim() !== '';
  const isAsked = isWanted && asked === query;
  const { data, isLoading, isError, refetch } = useQuery({
    queryKey: ['chat-list', 'search', asked],
    queryFn: async () => readChatListPage(await apiService.searchChatList(asked)).items,
    enabled: isAsked,
    gcTime: 0,
  });

  return {
    /** Null while no search applies. */
    searchResults: (isAsked && data) || null,
    searchError: isAsked && isError,
    isSearching: isWanted && (!isAsked || isLoading),
    searchAgain: () => void refetch(),
    search,
    clearSearch: () => search(''),
  };
}
