/*
 * Turns a list of tips into rows whose optional fields are filled in, so that the components meet
 * null or a value but not an absent field. The list is walked once, and each item receives its
 * position for the key and the count of texts before it for the drawing. Two helpers judge icon
 * strings and aspect ratios.
 */
import type { StudioPromptTip } from '@/screens/studio/api/prerequisiteWire';
import { PROMPT_TIPS } from '@/screens/studio/draft/constants';

export interface TextTipRow {
  kind: 'text';
  key: string;
  /** Its place among the text rows, which picks its drawing. */
  artIndex: number;
  title: string;
  subtitle: string;
  icon: string | null;
}

export interface MediaTipRow {
  kind: 'image' | 'video';
  key: string;
  url: string;
  thumbnailUrl: string | null;
  aspect: number | null;
  duration: number | null;
  autoplay: boolean;
  muted: boolean;
}

export type TipRow = TextTipRow | MediaTipRow;

/** The built-in tips stand in for a missing document, not for an empty one. */
export function mapPromptTipRows(items: readonly StudioPromptTip[] | null): TipRow[] {
  if (!items) return mapFallbackRows();
  // Raised only after a text row has been mapped: in video, text, image, text the two texts get 0
  // and 1.
  let texts = 0;
  return items.map((item, position) => {
    const row = mapPromptTipItem(item, position, texts);
    if (row.kind === 'text') texts += 1;
    return row;
  });
}

function mapFallbackRows(): TipRow[] {
  return PROMPT_TIPS.map(({ id, title, subtitle }, artIndex) => ({
    kind: 'text',
    key: id,
    artIndex,
    title,
    subtitle,
    icon: null,
  }));
}

function mapPromptTipItem(item: StudioPromptTip, position: number, artIndex: number): TipRow {
  // An item without a type, or with an unknown one, counts as text.
  if (item.type !== 'image' && item.type !== 'video') {
    const { title, subtitle, icon = null } = item;
    // The position keeps keys apart when two tips share a title.
    return { kind: 'text', key: `${position}-${title}`, artIndex, title, subtitle, icon };
  }
  const { type: kind, url, aspect = null } = item;
  const media = { kind, key: `${position}-${url}`, url, aspect };
  if (item.type === 'image') {
    return { ...media, thumbnailUrl: null, duration: null, autoplay: false, muted: true };
  }
  // Only null and undefined are replaced, so autoplay false and duration 0 are kept.
  return {
    ...media,
    thumbnailUrl: item.thumbnail_url ?? null,
    duration: item.duration ?? null,
    autoplay: item.autoplay ?? true,
    muted: item.muted ?? true,
  };
}

export function isRemoteIcon(icon: string): boolean {
  return /^https?:\/\//i.test(icon);
}

/**
 * Null, zero, a negative number and NaN all fall back to 16:9.
 */
export function resolveAspect(aspect: number | null): number {
  return aspect !== null && aspect > 0 ? aspect : 16 / 9;
}
