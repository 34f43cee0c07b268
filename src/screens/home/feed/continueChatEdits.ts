/*
 * Edits the continue-chat row in a tab's cached data, on the first page alone. `editFirstPage`
 * finds the row and hands it to the edit, which answers with new sections, or with the same array
 * when nothing differs. Payloads are folded into the row one by one, and the row is then topped
 * up; a removal tops nothing up.
 */
import { replaceEqualDeep } from '@tanstack/react-query';
import type { ContinueChatPayload } from '@/services/appEvents';
import type { HomeItem, SentHomeSection } from '@/services/home/homeFormat';
import { itemsOf } from '@/services/home/sentSections';
import type { TabData } from '@/services/home/tabDataQuery';
import {
  createContinueChatItemFromPayload,
  fillContinueChatItems,
  isContinueChatType,
  mergeContinueChatItem,
} from './continueChatItems';
import { editSections } from './tabEdits';

type Sections = readonly SentHomeSection[];

const OWN_SECTION: SentHomeSection = {
  label: 'Continue Chat',
  slug: 'continue-chat',
  type: 'continue-chat-circular',
  has_more: false,
  page: 1,
  page_size: 10,
  has_pagination: false,
};

/** Moves the chats to the front of the row, the last one foremost; a tab without a row gets one. */
export function applyPendingPayloads(
  data: TabData,
  payloads: readonly ContinueChatPayload[],
  fillFrom: TabData | undefined,
): TabData {
  return editFirstPage(data, (sections, row) => {
    if (!row) return withOwnRow(sections, payloads, fillFrom);
    const held = itemsOf(row);
    // With A and B held, payloads for B and then C give B, A and after that C, B, A.
    const items = fillContinueChatItems(payloads.reduce(moveToFront, held), fillFrom);
    return isSameRow(items, held) ? sections : withItems(sections, row, items);
  });
}

/** The row goes with its last chat. */
export function removeContinueChat(data: TabData, botSlug: string): TabData {
  return editFirstPage(data, (sections, row) => {
    if (!row) return sections;
    const items = itemsOf(row).filter(({ slug }) => slug !== botSlug);
    if (items.length === 0) return sections.filter((section) => section !== row);
    return isSameRow(items, itemsOf(row)) ? sections : withItems(sections, row, items);
  });
}

function editFirstPage(
  data: TabData,
  edit: (sections: Sections, row: SentHomeSection | undefined) => Sections,
): TabData {
  return editSections(data, (sections, pageIndex) =>
    pageIndex === 0
      ? edit(
          sections,
          sections.find(({ type }) => isContinueChatType(type)),
        )
      : sections,
  );
}

function withOwnRow(
  sections: Sections,
  payloads: readonly ContinueChatPayload[],
  fillFrom: TabData | undefined,
): Sections {
  // One chat alone starts a new row, from the last payload with a bot id. Without such a payload
  // the sections stay as they are.
  const payload = payloads.findLast(hasBotId);
  if (!payload) return sections;
  const items = fillContinueChatItems([createContinueChatItemFromPayload(payload)], fillFrom);
  // The row goes right after the feature grid; where there is none, -1 + 1 puts it at the front.
  const place = sections.findIndex(({ type }) => type === 'horizontal-feature-grid-1-row') + 1;
  return [...sections.slice(0, place), { ...OWN_SECTION, items }, ...sections.slice(place)];
}

function moveToFront(
  items: readonly HomeItem[],
  payload: ContinueChatPayload,
): readonly HomeItem[] {
  // Ids are compared only if the payload has one; otherwise the slug alone decides.
  const known = items.find(
    ({ id, slug }) => (hasBotId(payload) && id === payload.botId) || slug === payload.botSlug,
  );
  if (known)
    return [mergeContinueChatItem(known, payload), ...items.filter((item) => item !== known)];
  // An unknown bot without an id is left out, as its card would have a mere timestamp for an id.
  return hasBotId(payload) ? [createContinueChatItemFromPayload(payload), ...items] : items;
}

const hasBotId = ({ botId }: ContinueChatPayload) => Boolean(botId);

const withItems = (sections: Sections, row: SentHomeSection, items: readonly HomeItem[]) =>
  sections.map((section) => (section === row ? { ...row, items } : section));

/**
 * `replaceEqualDeep` returns its first argument when both are deeply equal, so the order counts as
 * well as the content.
 */
const isSameRow = (items: readonly HomeItem[], held: readonly HomeItem[]) =>
  replaceEqualDeep(held, items) === held;
