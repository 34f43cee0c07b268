import { logger } from '@/platform/diagnostics/logger';
import { appLinks } from '@/platform/links/appLinks';

interface OpenLinkOptions {
  /** Web links go to the system browser straight away. */
  openExternal?: boolean;
  /** "navigated" and "consumed" end the matter; after any other answer the link is opened here. */
  onDeepLink?: (url: string) => string;
  /** Shows a web page inside the app. */
  onWebView?: (url: string) => void;
  /** Hand links of other schemes to the system. */
  openUnknownSchemes?: boolean;
}

/** Opens a link that came from the server; returns whether it led anywhere. */
export function openLink(
  url: string | null | undefined,
  { openExternal, onDeepLink, onWebView, openUnknownSchemes = true }: OpenLinkOptions = {},
): boolean {
  if (!url) return false;
  if (openExternal && isHttpUrl(url)) return openThroughSystem(url);

  const answer = onDeepLink?.(url);
  if (answer === 'navigated') return true;
  if (answer === 'consumed') return false;

  if (isHttpUrl(url)) {
    if (!onWebView) return openThroughSystem(url);
    onWebView(url);
    return true;
  }
  return openUnknownSchemes && !isScript(url) && openThroughSystem(url);
}

export function isHttpUrl(text: string): boolean {
  return /^https?:\/\//i.test(text);
}

/** A browser would run these instead of opening them. It drops control characters and blanks. */
export function isScript(url: string): boolean {
  // biome-ignore lint/suspicious/noControlCharactersInRegex: they are what is to be dropped
  return /^(?:javascript|vbscript|data):/i.test(url.replace(/[\u0000-\u0020]/g, ''));
}

function openThroughSystem(url: string): true {
  appLinks
    .open(url)
    .catch((error) => logger.warn('[openLink] Failed to open URL in the system browser', error));
  return true;
}
