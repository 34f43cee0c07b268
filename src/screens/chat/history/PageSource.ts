import type { RouteBot } from '@/navigation/routes';
import type { ChatContext } from '@/screens/chat/ChatContext';
import { ApiError } from '@/services/api/ApiError';
import { chatApi } from '@/services/chat/chatApi';
import { getCachedDeviceTier } from '@/services/deviceTier';
import { queryClient } from '@/services/queryClient';
import { asRecord } from '@/values/records';
import {
  chatPrefetchCache,
  dropPrefetchedPages,
  prefetchCacheKey,
  prefetchCachePrefix,
} from './chatPrefetchCache';
import { type ConversationPage, readConversationPage } from './conversationPage';

/** How the user came to the chat; the server is told with the first page. */
export type ChatOrigin = Pick<RouteBot, 'source' | 'deeplink' | 'install_source'>;

const MAX_RETRIES = 3;
const REPORTED_SOURCES = ['notification', 'deeplink'];

export function chatHistoryQueryKey(slug: string, sceneId?: string | number) {
  return ['chat-history', slug, sceneId ?? ''] as const;
}

/** Gets the pages of one conversation: from what was read ahead, or from the server. */
export class PageSource {
  /** Grows when what was read ahead stops being true, which ends the reading. */
  private readAheadEpoch = 0;

  constructor(
    private readonly chat: ChatContext,
    private readonly origin: ChatOrigin,
  ) {}

  /** One request, without a second try. */
  async request(page: number): Promise<ConversationPage> {
    const { source, deeplink, install_source } = this.origin;
    const body = await chatApi.getChatHistory(
      this.chat.slug,
      this.chat.bot.sceneId,
      page,
      REPORTED_SOURCES.find((reported) => reported === source),
      deeplink || undefined,
      install_source,
    );
    return readConversationPage(body);
  }

  async load(page: number): Promise<ConversationPage> {
    const key = this.keyOf(page);
    const readAhead = chatPrefetchCache.get(key);
    chatPrefetchCache.delete(key);
    const body = await readAhead;
    if (body) return asRecord(body);

    // The list holds what has arrived, so the query keeps nothing and serves for its retries.
    return queryClient.fetchQuery({
      queryKey: [...this.queryKey, page],
      queryFn: () => this.request(page),
      gcTime: 0,
      retry: (failures, error) =>
        this.chat.isOpen &&
        failures < MAX_RETRIES &&
        !ApiError.isTimeout(error) &&
        !(error instanceof ApiError && error.statusCode === 400),
    });
  }

  /** Weak devices spare the requests and the memory. */
  async prefetchPages(firstPage: number, count = 2): Promise<void> {
    const tier = getCachedDeviceTier();
    if (tier === 'low' || tier === 'base') return;
    const epoch = this.readAheadEpoch;
    for (let page = firstPage; page < firstPage + count; page += 1) {
      if (!this.chat.isOpen || epoch !== this.readAheadEpoch) return;
      const key = this.keyOf(page);
      const reading = chatPrefetchCache.get(key) ?? this.request(page).catch(() => null);
      chatPrefetchCache.set(key, reading);
      if (!asRecord(await reading).has_more) return;
    }
  }

  /** Forgets what was read ahead, and gives up what is being loaded. */
  forget(): void {
    this.readAheadEpoch += 1;
    dropPrefetchedPages((key) => key.startsWith(this.prefix));
    queryClient.removeQueries({ queryKey: this.queryKey });
  }

  forgetOtherConversations(): void {
    dropPrefetchedPages((key) => !key.startsWith(this.prefix));
  }

  private get queryKey() {
    return chatHistoryQueryKey(this.chat.slug, this.chat.bot.sceneId);
  }

  private get prefix(): string {
    return prefetchCachePrefix(this.chat.slug, this.chat.bot.sceneId);
  }

  private keyOf(page: number): string {
    return prefetchCacheKey(this.chat.slug, this.chat.bot.sceneId, page);
  }
}
