/** Stands for the signed-in user wherever a creator's uuid is expected. */
export const SELF_UUID = 'me';

export const creatorKeys = {
  all: ['creator'] as const,
  details: ['creator', 'detail'] as const,
  detail: (uuid: string) => [...creatorKeys.details, uuid] as const,
  bots: (uuid: string, status = 'live', sort = 'latest') =>
    ['creator', 'bots', uuid, status, sort] as const,
  /** Followed by a page's number, it holds a page that was read ahead of the list. */
  botPages: (uuid: string, status?: string, sort?: string) =>
    [...creatorKeys.bots(uuid, status, sort), 'pages'] as const,
};
