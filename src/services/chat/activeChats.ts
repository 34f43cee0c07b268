const activeSlugs = new Set<string>();

/** The chats whose screen the user is looking at, by the bot's slug. */
export const activeChatTracker = {
  register: (slug: string): void => void activeSlugs.add(slug),
  unregister: (slug: string): void => void activeSlugs.delete(slug),
  isActive: (slug: string): boolean => activeSlugs.has(slug),
};
