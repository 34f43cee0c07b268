import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { leaveScreens } from '@/navigation/leaveScreens';
import { logger } from '@/platform/diagnostics/logger';
import { chatApi } from '@/services/chat/chatApi';
import { type NovelReadPage, readNovelPage } from './novelPage';
import { canLoadMore, type NovelBot, startReading, withFirstPage, withLaterPage } from './reading';

/** Loads a novel page by page. One that answers with another slug is loaded anew under that. */
export function useReadScreen(routeBot: NovelBot) {
  const navigation = useNavigation();
  const [reading, setReading] = useState(() => startReading(routeBot));
  const { actors, bot, hasMore, isLoadingFirst, isLoadingMore, messages, novelMeta } = reading;
  const { slug } = bot;
  /** Stands for the requests under the present slug; answers to others are dropped. */
  const visitRef = useRef<object>(null);

  useEffect(() => {
    if (!slug) return;
    const visit = {};
    visitRef.current = visit;
    setReading((now) => ({ ...now, isLoadingFirst: true, isLoadingMore: false }));
    void fetchPage(slug, 1, 'Error fetching novel read:').then((first) => {
      if (visitRef.current !== visit) return;
      setReading((now) => (first ? withFirstPage(now, first) : { ...now, isLoadingFirst: false }));
    });
    return () => {
      visitRef.current = null;
    };
  }, [slug]);

  const handleLoadMore = async () => {
    if (!canLoadMore(reading)) return;
    const visit = visitRef.current;
    const page = reading.page + 1;
    setReading((now) => ({ ...now, isLoadingMore: true }));
    const later = await fetchPage(slug, page, 'Error loading more novel pages:');
    if (visitRef.current !== visit) return;
    setReading((now) =>
      later ? withLaterPage(now, page, later) : { ...now, isLoadingMore: false },
    );
  };

  return {
    actors,
    bot,
    handleBack: () => leaveScreens(navigation),
    handleLoadMore,
    hasMore,
    isLoading: isLoadingFirst && messages.length === 0,
    isLoadingMore,
    messages,
    novelMeta,
  };
}

/** Null when it failed. */
async function fetchPage(
  slug: string,
  page: number,
  failure: string,
): Promise<NovelReadPage | null> {
  try {
    return readNovelPage(await chatApi.getNovelRead(slug, page));
  } catch (error) {
    logger.error(failure, error);
    return null;
  }
}
