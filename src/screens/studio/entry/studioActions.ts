import { recordsOf, trimmedText } from './serverText';

export const STUDIO_ACTION_CONTINUE_DRAFT = 'continue_draft';
export const STUDIO_ACTION_CREATE_STORY = 'create_story';

export type StudioActionId =
  typeof STUDIO_ACTION_CONTINUE_DRAFT | typeof STUDIO_ACTION_CREATE_STORY;

/** A row of the studio menu. */
export interface StudioActionItem {
  id: StudioActionId;
  title: string;
  subtitle?: string;
  /** Address of a picture or an SVG drawing. */
  icon?: string;
  badgeCount?: number;
}

const ACTION_IDS: readonly StudioActionId[] = [
  STUDIO_ACTION_CONTINUE_DRAFT,
  STUDIO_ACTION_CREATE_STORY,
];
const DRAFT_COUNT_TOKEN_RE = /\{\{\s*draft_count\s*\}\}/g;

/** The rows that the server wants and the app can follow, each at most once. */
export function resolveStudioActionItems(
  studioDoc: { items?: unknown } | null | undefined,
): StudioActionItem[] {
  const items = new Map<StudioActionId, StudioActionItem>();
  for (const entry of recordsOf(studioDoc?.items)) {
    const id = ACTION_IDS.find((known) => known === trimmedText(entry.id));
    const title = trimmedText(entry.title);
    if (!id || !title || items.has(id)) continue;
    items.set(id, {
      id,
      title,
      subtitle: trimmedText(entry.subtitle),
      icon: trimmedText(entry.icon),
      badgeCount: positive(entry.badge_count),
    });
  }
  return [...items.values()];
}

export function hasContinueDraftAction(items: readonly StudioActionItem[]): boolean {
  return items.some(({ id }) => id === STUDIO_ACTION_CONTINUE_DRAFT);
}

/** Writes the number of drafts into the rows, in place of the token that stands for it. */
export function withDraftCount(
  items: readonly StudioActionItem[],
  draftCount: number,
): StudioActionItem[] {
  return items.map((item) => {
    const title = applyDraftCountToken(item.title, draftCount);
    const subtitle = applyDraftCountToken(item.subtitle, draftCount);
    if (item.id !== STUDIO_ACTION_CONTINUE_DRAFT) return { ...item, title, subtitle };
    return {
      ...item,
      title: title === item.title ? applyDraftCountFallback(title, draftCount) : title,
      subtitle,
      badgeCount: positive(draftCount),
    };
  });
}

export function applyDraftCountToken<T extends string | undefined>(text: T, count: number): T {
  return text?.replace(DRAFT_COUNT_TOKEN_RE, String(count)) as T;
}

/** For texts of older servers, which hold a number in parentheses. */
export function applyDraftCountFallback<T extends string | undefined>(text: T, count: number): T {
  return text?.replace(/\([0-9]+\)/, `(${count})`) as T;
}

function positive(value: unknown): number | undefined {
  return typeof value === 'number' && value > 0 ? value : undefined;
}
