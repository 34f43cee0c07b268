import { useEffect, useState } from 'react';
import { chatLogger } from '@/platform/diagnostics/logger';
import { apiService } from '@/services/api/apiService';
import { type ChatListItem, readChatListPage } from '@/services/chat/chatListItems';

const PAUSE_MS = 400;

interface Answer {
  /** Null while no search applies. */
  searchResults: readonly ChatListItem[] | null;
  searchError: boolean;
}

const NO_SEARCH: Answer = { searchResults: null, searchError: false };

/** Searches the user's chats on the server, once for each pause in typing. Only the newest counts. */
export function useSearchChatList() {
  const [waiting, setWaiting] = useState<{ query: string } | null>(null);
  const [answer, setAnswer] = useState(NO_SEARCH);

  useEffect(() => {
    if (!waiting) return;
    let isNewest = true;
    const pause = setTimeout(async () => {
      const found = await ask(waiting.query);
      if (!isNewest) return;
      setAnswer(found);
      setWaiting(null);
    }, PAUSE_MS);
    return () => {
      isNewest = false;
      clearTimeout(pause);
    };
  }, [waiting]);

  function clearSearch() {
    setWaiting(null);
    setAnswer(NO_SEARCH);
  }

  function search(query: string) {
    if (query.trim()) setWaiting({ query });
    else clearSearch();
  }

  return { ...answer, isSearching: waiting !== null, search, clearSearch };
}

async function ask(query: string): Promise<Answer> {
  try {
    const { items } = readChatListPage(await apiService.searchChatList(query));
    chatLogger.log('[useSearchChatList] Search results:', items.length);
    return { searchResults: items, searchError: false };
  } catch (error) {
    chatLogger.log('[useSearchChatList] Search error:', error);
    return { searchResults: [], searchError: true };
  }
}
