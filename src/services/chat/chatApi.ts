/*
 * Passes a chat's calls on to the API client, adding only default arguments and one page size.
 */
import { apiService } from '@/services/api/apiService';

/**
 * History and novel reading both send this size, so a page number covers the same span in either.
 */
export const CHAT_PAGE_SIZE = 20;

/** The one door for a chat's REST calls. Replies and failures are the API client's, unchanged. */
export const chatApi = {
  // Passing undefined as the page also gives 1, so a source can be named without choosing a page.
  getChatHistory: (
    slug: string,
    sceneId?: string | number,
    page = 1,
    source?: string,
    deeplink?: string,
    installSource?: string,
  ) =>
    apiService.getChatHistory(slug, sceneId, page, CHAT_PAGE_SIZE, source, deeplink, installSource),

  getNovelRead: (slug: string, page = 1) => apiService.getNovelRead(slug, page, CHAT_PAGE_SIZE),

  clearChat: (slug: string, isDelete = false) => apiService.clearChat(slug, isDelete),

  deleteTurn: (slug: string, messageIds: readonly string[]) =>
    apiService.deleteTurn(slug, messageIds),

  reportBot: (slug: string, reportText: string, messageId?: string) =>
    apiService.reportBot(slug, reportText, messageId),

  uploadMediaFile: (filePath: string) => apiService.uploadMediaFile(filePath),

  ratingBot: (...rating: Parameters<typeof apiService.ratingBot>) =>
    apiService.ratingBot(...rating),
};
