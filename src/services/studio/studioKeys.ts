/**
 * Builds the studio's keys on one shared first element, 'studio'.
 */
export const studioKeys = {
  all: ['studio'] as const,
  prerequisite: () => [...studioKeys.all, 'prerequisite'] as const,
  draft: (id: string) => [...studioKeys.all, 'draft', id] as const,
};
