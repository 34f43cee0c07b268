/*
 * Turns the server's replies about creators into the records the app works with, giving most
 * absent fields a plain value. It keeps no state and sends nothing. Tab labels are parsed first,
 * because the story counts are derived from them. `syncSelfStatsToUserConfig` copies counts from
 * the finished detail into the user configuration, so a changed fallback here shows there too.
 */
import { SELF_UUID } from './creatorKeys';
import type { CreatorBotItemWire, CreatorDetailWire } from './creatorWire';
import { normalizeBio } from './normalizeBio';

export type CreatorBotStatus = 'live' | 'private' | 'draft';

/** A status tab of the user's own stories. */
export interface CreatorBotTag {
  label: string;
  slug: CreatorBotStatus;
  /**
   * Missing when the label bears no number, which is not the same as a count of 0 in the label.
   */
  count?: number;
}

export interface CreatorSortOption {
  label: string;
  slug: string;
}

export interface AvatarChoice {
  image: string;
  /** Of a preset; empty for a photo of the user's own. */
  s3Key: string;
}

export interface CreatorEmptyContent {
  images: readonly string[];
  title?: string;
  subtitle?: string;
  ctaLabel?: string;
}

export interface CreatorDetail {
  uuid: string;
  name: string;
  avatar: string | null;
  /** The published stories. */
  nBots: number;
  /** The stories of all status tabs. */
  nBotsTotal: number;
  nPlays: number;
  /**
   * Stays undefined when the server omits it, so that `syncSelfStatsToUserConfig` can turn to the
   * draft tab and then to the known count. A 0 here would end that search.
   */
  nDraftBots?: number;
  bio: string | null;
  isVerified: boolean;
  botTags: readonly CreatorBotTag[];
  sortOptions: readonly CreatorSortOption[];
  sampleAvatars: readonly AvatarChoice[];
  emptyState?: CreatorEmptyContent;
  showBottomCreateCta: boolean;
  isNotifyEnabled?: boolean;
  /**
   * Guards the user configuration: the counts of a detail without it are not copied there.
   */
  isSelf: boolean;
}

export interface CreatorBotItem {
  id: number | string;
  name: string;
  slug: string;
  avatar: string | null;
  botType: string | null;
  tags: { label: string; bg_color?: string; text_color?: string }[];
  status: string;
  nPlays: number;
}

/**
 * `requestedUuid` is what the caller asked for, possibly 'me'; the record's `uuid` is the one the
 * server answered with.
 */
export function mapWireToCreatorDetail(
  wire: CreatorDetailWire,
  requestedUuid: string,
): CreatorDetail {
  const { user_doc: user, empty_state_doc: empty } = wire;
  const botTags = (wire.bot_tags ?? []).map(({ label, slug }) => ({
    ...parseBotTagLabel(label),
    slug,
  }));
  // Compares parsed labels: 'Public (4)' has already become 'Public' here, and the raw label would
  // not match.
  const published = botTags.find(({ label, slug }) => slug === 'live' || label === 'Public');

  // `??` keeps a 0 sent by the server, so the tab's count is used only when `n_bots` is absent.
  // `nBotsTotal` comes from the tabs alone: tabs with 4, 1 and no number give 5, and a reply
  // without tabs gives 0 whatever `nBots` is. A sort option needs a label and a slug that are more
  // than blanks.
  return {
    uuid: user.uuid,
    name: user.name,
    avatar: user.avatar ?? null,
    nBots: user.n_bots ?? published?.count ?? 0,
    nBotsTotal: botTags.reduce((sum, { count = 0 }) => sum + count, 0),
    nPlays: user.n_plays ?? 0,
    nDraftBots: user.n_draft_bots,
    bio: typeof user.bio === 'string' ? normalizeBio(user.bio) : null,
    isVerified: user.is_verified ?? false,
    botTags,
    sortOptions: (wire.bot_sorting_filter ?? [])
      .filter(({ label, slug }) => label.trim() && slug.trim())
      .map(({ label, slug }) => ({ label, slug })),
    sampleAvatars: (wire.sample_avatar ?? []).map(({ image, s3_key }) => ({
      image,
      s3Key: s3_key,
    })),
    emptyState: empty
      ? {
          images: empty.images ?? [],
          title: empty.title,
          subtitle: empty.subtitle,
          ctaLabel: empty.cta_label,
        }
      : undefined,
    showBottomCreateCta: wire.show_bottom_create_cta ?? false,
    isNotifyEnabled: wire.is_notify_enabled,
    isSelf: requestedUuid === SELF_UUID || wire.is_notify_enabled === undefined,
  };
}

export function mapWireToCreatorBotItem(wire: CreatorBotItemWire): CreatorBotItem {
  return {
    id: wire.id,
    name: wire.name,
    slug: wire.slug,
    avatar: wire.avatar ?? null,
    botType: wire.bot_type ?? null,
    tags: wire.tags ?? [],
    status: wire.status,
    nPlays: wire.n_plays ?? 0,
  };
}

/** The server writes a tab's count into its label: "Drafts (3)". */
export function parseBotTagLabel(label: string): { label: string; count?: number } {
  // Anchored at the end, so digits elsewhere in a label remain part of its text; blanks after the
  // parenthesis are allowed.
  const ending = /\((\d+)\)\s*$/.exec(label);
  if (!ending) return { label };
  // For 'Drafts (3)' the match starts at index 7; the cut leaves 'Drafts ' with its blank, which
  // `trimEnd` removes, and the count is 3.
  return { label: label.slice(0, ending.index).trimEnd(), count: Number(ending[1]) };
}
