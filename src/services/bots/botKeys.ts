export const botKeys = {
  all: ['bots'] as const,
  /** The slug is empty while none is known. */
  profile: (slug: string) => [...botKeys.all, 'profile', slug] as const,
};
