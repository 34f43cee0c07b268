import { parseDeepLink } from '@/services/links/deepLink';
import { asRecord } from '@/values/records';
import { recordsOf, trimmedText } from './serverText';

export interface StudioPopupItem {
  /** Address of a picture or an SVG drawing. */
  icon?: string;
  title: string;
  subtitle?: string;
}

/** What the sheet says that introduces the studio. */
export interface StudioPopupContent {
  title: string;
  titleHighlight?: string;
  subtitle?: string;
  subtitleHighlight?: string;
  items: StudioPopupItem[];
  ctaLabel: string;
  ctaLink?: string;
}

/** The server's introduction; null when it has no title or nothing to list. */
export function resolveStudioPopupContent(popup: unknown): StudioPopupContent | null {
  const source = asRecord(popup);
  const title = trimmedText(source.title);
  const items = recordsOf(source.items).flatMap((item) => {
    const itemTitle = trimmedText(item.title);
    if (!itemTitle) return [];
    return { title: itemTitle, icon: trimmedText(item.icon), subtitle: trimmedText(item.subtitle) };
  });
  if (!title || items.length === 0) return null;

  return {
    title,
    titleHighlight: trimmedText(source.title_highlight),
    subtitle: trimmedText(source.subtitle),
    subtitleHighlight: trimmedText(source.subtitle_highlight),
    items,
    ctaLabel: trimmedText(source.cta_label) ?? 'Start Creating',
    ctaLink: trimmedText(source.cta_link),
  };
}

/** The draft that a link to the studio names; null for a link that leads elsewhere. */
export function resolveStudioCtaTarget(link: string | undefined): { botId?: string } | null {
  if (!link) return null;
  const { screen, slug } = parseDeepLink(link);
  return screen?.split('?')[0] === 'studio' ? { botId: slug } : null;
}
