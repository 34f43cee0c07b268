/*
 * Builds the cards of the continue-chat row, from chat payloads and from bots borrowed out of a
 * tab's other sections. A payload is laid over a known card or an earlier payload, and a missing
 * id, name, avatar or progress does not wipe out the known one. A row of fewer than three cards is
 * filled with bots that it does not hold yet, in the order of the tab's pages. Borrowed cards are
 * cached by bot object, so repeated fills yield the same objects.
 */
import type { ContinueChatPayload } from '@/services/appEvents';
import type { ContinueChatItem, HomeItem, HomeSection } from '@/services/home/homeFormat';
import { itemsOf, sectionsOf } from '@/services/home/sentSections';
import type { TabData } from '@/services/home/tabDataQuery';
import { isRecord } from '@/values/records';
import { mapChanged } from './tabEdits';

/** A shorter row is topped up with bots of another tab. */
const FULL_ROW = 3;

/**
 * The continue-chat types are absent, so one such row is never filled from another.
 */
const CONTINUE_CHAT_SOURCE_TYPES: ReadonlySet<unknown> = new Set([
  'grid',
  'horizontal-bot-grid-3-row',
  'horizontal-card-grid-1-row',
  'horizontal-ranking-grid-1-row',
  'horizontal-row',
  'vertical-bot-grid-2-col',
  'vertical-row',
]);

type Candidate = HomeItem & { slug: string; name: string };

/** Rows are topped up on every read. The same bot gives the same filler, or the row would be redrawn. */
const fillers = new WeakMap<Candidate, ContinueChatItem>();

export const isContinueChatType = (type: unknown) =>
  type === 'continue-chat' || type === 'continue-chat-circular';

export function orKnown<T, Fallback>(
  value: T | null | undefined,
  fallback: Fallback,
): T | Fallback {
  // 0 passes as a value, which `||` would drop: a progress of 0 replaces a known 40.
  return value === null || value === undefined || value === '' ? fallback : value;
}

export function createContinueChatItemFromPayload(payload: ContinueChatPayload): ContinueChatItem {
  // The timestamp stays as the id only when the payload brings no bot id.
  return mergeContinueChatItem({ id: Date.now() }, payload);
}

export function mergeContinueChatItem(
  item: HomeItem,
  payload: ContinueChatPayload,
): ContinueChatItem {
  return {
    ...item,
    id: orKnown(payload.botId, item.id),
    name: payload.botName || item.name || payload.botSlug,
    slug: payload.botSlug,
    avatar: orKnown(payload.botAvatar, item.avatar),
    text: payload.lastMessage,
    progress_percentage: orKnown(payload.progressPercentage, item.progress_percentage) ?? 0,
  };
}

export function mergeContinueChatPayload(
  older: ContinueChatPayload,
  newer: ContinueChatPayload,
): ContinueChatPayload {
  // Slug and last message come from the newer payload as they are, so both payloads must belong to
  // the same bot.
  return {
    ...newer,
    botId: orKnown(newer.botId, older.botId),
    botName: orKnown(newer.botName, older.botName),
    botAvatar: orKnown(newer.botAvatar, older.botAvatar),
    progressPercentage: orKnown(newer.progressPercentage, older.progressPercentage),
  };
}

/** What needs no top-up keeps its identity. */
export function fillContinueChatSections(
  sections: readonly HomeSection[],
  tabData: TabData | undefined,
): readonly HomeSection[] {
  return mapChanged(sections, (section) => {
    if (!isContinueChatType(section.type)) return section;
    const items = fillContinueChatItems(section.items, tabData);
    // Filling only ever appends to a short row, so an equal length means that nothing was added.
    return items.length === section.items.length ? section : { ...section, items };
  });
}

export function fillContinueChatItems(
  items: readonly HomeItem[],
  tabData: TabData | undefined,
): readonly HomeItem[] {
  if (items.length >= FULL_ROW) return items;
  // One held card and three borrowed ones make four, which are cut to three. A row already longer
  // than that is returned whole above.
  return [...items, ...extractFallbackContinueChatItems(tabData, items)].slice(0, FULL_ROW);
}

/** The first bots of a tab that are not among the `existing`. */
export function extractFallbackContinueChatItems(
  tabData: TabData | undefined,
  existing: readonly HomeItem[] = [],
): ContinueChatItem[] {
  const candidates = (tabData?.pages ?? [])
    .flatMap(sectionsOf)
    .filter(({ type }) => isEligibleSourceSection(type))
    .flatMap(itemsOf)
    .filter(isValidCandidate);
  const taken: ContinueChatItem[] = [];
  for (const bot of candidates) {
    // Ids are compared as text, so 7 and '7' are the same bot. `taken` is checked too, as a bot
    // can stand in several sections.
    const isSame = ({ slug, id }: HomeItem) => slug === bot.slug || String(id) === String(bot.id);
    if (!existing.some(isSame) && !taken.some(isSame)) taken.push(fillerOf(bot));
    if (taken.length === FULL_ROW) break;
  }
  return taken;
}

const isEligibleSourceSection = (type: unknown) => CONTINUE_CHAT_SOURCE_TYPES.has(type);

function isValidCandidate(item: unknown): item is Candidate {
  if (!isRecord(item) || item.id === null || item.id === undefined) return false;
  return [item.slug, item.name].every((text) => typeof text === 'string' && text !== '');
}

function fillerOf(bot: Candidate): ContinueChatItem {
  const { id, name, slug, avatar, link } = bot;
  // The key is the bot object itself, so a bot that comes back as a new object gets a new filler.
  const filler = fillers.get(bot) ?? {
    id,
    name,
    slug,
    avatar: avatar ?? undefined,
    link,
    text: '',
    progress_percentage: 0,
  };
  fillers.set(bot, filler);
  return filler;
}
