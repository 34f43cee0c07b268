/*
 * Holds the state of a novel reader. An effect keyed on the slug fetches the first page, and
 * `load`, run through `useOwedPage`, fetches the later ones or the first again after a failure.
 * Both hand their answer to `withAnswer` in a functional state update, once the visit object has
 * shown that the slug is still the same. `fetchPage` turns failures into values, so neither path
 * has a rejection to handle.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useOwedPage } from '@/components/scrolling/useOwedPage';
import { leaveScreens } from '@/navigation/leaveScreens';
import { logger } from '@/platform/diagnostics/logger';
import { type LoadOutcome, NOT_ASKED } from '@/services/api/loadOutcome';
import { chatApi } from '@/services/chat/chatApi';
import { type NovelReadPage, readNovelPage } from './novelPage';
import { hasFurtherPage, isWithoutPages, type NovelBot, startReading, withAnswer } from './reading';

/** Loads a novel page by page. One that answers with another slug is loaded anew under that. */
export function useReadScreen(routeBot: NovelBot) {
  const navigation = useNavigation();
  const [reading, setReading] = useState(() => startReading(routeBot));
  const { actors, bot, hasMore, isLoadingFirst, isLoadingMore, messages, novelMeta } = reading;
  const { slug } = bot;
  const hasFailed = isWithoutPages(reading);
  /** Stands for the requests under the present slug; answers to others are dropped. */
  const visitRef = useRef<object>(null);

  useEffect(() => {
    if (!slug) return;
    const visit = {};
    visitRef.current = visit;
    // A `load` begun under the former slug returns without touching the state, so its
    // `isLoadingMore` has to be cleared here.
    setReading((now) => ({ ...now, isLoadingFirst: true, isLoadingMore: false }));
    void fetchPage(slug, 1).then(({ page }) => {
      if (visitRef.current === visit) setReading((now) => withAnswer(now, 1, page));
    });
    return () => {
      // No visit object equals null, so an answer that arrives after unmounting is dropped too.
      visitRef.current = null;
    };
  }, [slug]);

  const load = async () => {
    const visit = visitRef.current;
    // With page 2 read last this asks for 3; without any page it asks for 1 again.
    const number = hasFailed ? 1 : reading.page + 1;
    setReading((now) => ({ ...now, isLoadingMore: true }));
    const answer = await fetchPage(slug, number);
    // The slug may have changed during the await, and then even an error of the old request is
    // withheld from the caller.
    if (visitRef.current !== visit) return NOT_ASKED;
    setReading((now) => withAnswer(now, number, answer.page));
    return answer;
  };
  const handleLoadMore = useOwedPage({
    rows: messages.length,
    hasMore: hasFailed || hasFurtherPage(reading),
    load,
  });

  return {
    actors,
    bot,
    handleBack: () => leaveScreens(navigation),
    handleLoadMore,
    hasFailed,
    hasMore,
    isLoading: isLoadingFirst && messages.length === 0,
    isLoadingMore,
    messages,
    novelMeta,
  };
}

async function fetchPage(
  slug: string,
  number: number,
): Promise<LoadOutcome & { page?: NovelReadPage }> {
  try {
    return { page: readNovelPage(await chatApi.getNovelRead(slug, number)) };
  } catch (error) {
    const what = number === 1 ? 'fetching novel read' : 'loading more novel pages';
    logger.error(`Error ${what}:`, error);
    return { error };
  }
}
