import {
  EMPTY_DRAFT_FIELDS,
  type StudioBanner,
  type StudioDraftFields,
  selectDraftFields,
} from './draftFields';

type FieldKey = keyof StudioDraftFields;
type SomeFields = Partial<StudioDraftFields>;

interface Joined {
  /** What has changed elsewhere only. */
  taken: SomeFields;
  /** The server's part of what has changed both here and elsewhere: the author has to choose. */
  contested: SomeFields;
  /** What the server has now, but for what is contested: of that, what it had. */
  known: StudioDraftFields[];
}

/**
 * Joins a draft with what the server holds now. `known` is what the server had, as far as this draft
 * knows: first what it last told, then what was sent since and may have arrived.
 */
export function joinNewest(
  draft: StudioDraftFields,
  known: readonly StudioDraftFields[],
  newest: StudioDraftFields,
): Joined {
  const here = selectDraftFields(draft);
  const changedHere = changedFields(here, known);
  const news = (Object.keys(here) as FieldKey[]).filter(
    (key) => ![here, ...known].some((earlier) => isSameField(key, earlier, newest)),
  );
  const contested = news.filter((key) => changedHere.includes(key));
  return {
    taken: pick(
      newest,
      news.filter((key) => !contested.includes(key)),
    ),
    contested: pick(newest, contested),
    known: known.map((earlier) => ({ ...newest, ...pick(earlier, contested) })),
  };
}

/** What differs from what the server last told. */
export function changedFields(
  draft: StudioDraftFields,
  [told = EMPTY_DRAFT_FIELDS]: readonly StudioDraftFields[],
): FieldKey[] {
  const here = selectDraftFields(draft);
  return (Object.keys(here) as FieldKey[]).filter((key) => !isSameField(key, here, told));
}

export function pick(fields: SomeFields, keys: readonly string[]): SomeFields {
  return Object.fromEntries(Object.entries(fields).filter(([key]) => keys.includes(key)));
}

/** The server trims texts, and has an address of its own for an uploaded cover. */
function isSameField(key: FieldKey, one: StudioDraftFields, other: StudioDraftFields): boolean {
  if (key !== 'banner') return (one[key] ?? '').trim() === (other[key] ?? '').trim();
  const [a, b] = [one.banner, other.banner];
  if (!a || !b) return a === b;
  return a.url === b.url || isUploadAt(a, b) || isUploadAt(b, a);
}

const isUploadAt = ({ key }: StudioBanner, { url }: StudioBanner) =>
  key !== null && url.includes(key);
