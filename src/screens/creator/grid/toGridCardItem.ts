import type { CreatorBotItem } from '@/services/creator/creatorRecords';

/** A story as the app's cards read it, and as its profile starts from it. */
export function toGridCardItem({ id, name, slug, avatar, nPlays, botType, tags }: CreatorBotItem) {
  return {
    id: typeof id === 'number' ? id : Number.parseInt(id, 10) || 0,
    name,
    slug,
    avatar: creatorCardAvatarUri(avatar),
    message_count: nPlays,
    bot_type: botType ?? undefined,
    tags,
  };
}

export const creatorCardAvatarUri = (avatar: string | null) => avatar || undefined;
