/*
 * Runs one table of links through openLink and checks both its result and who received the link:
 * the system, the web view or nobody. The rows fix the order of the decisions, such as
 * openExternal sending a web link out before the deep-link callback can consume it.
 */
import { appLinks } from '@/platform/links/appLinks';
import { openLink } from './openLink';

const open = jest.spyOn(appLinks, 'open');

beforeEach(() => {
  // The reset drops the promise too, and openLink needs one because it attaches a catch to what
  // open returns.
  open.mockReset().mockResolvedValue(undefined);
});

type Case = [
  url: string,
  options: {
    openExternal?: boolean;
    /**
     * What onDeepLink answers; when absent, no callback is passed.
     */
    hook?: string;
    webView?: boolean;
    openUnknownSchemes?: boolean;
  },
  handled: boolean,
  opener: 'system' | 'webView' | null,
];

test.each<Case>([
  ['', {}, false, null],
  ['HTTPS://a.b', {}, true, 'system'],
  ['https://a.b', { webView: true }, true, 'webView'],
  ['https://a.b', { webView: true, openExternal: true, hook: 'consumed' }, true, 'system'],
  ['https://a.b', { webView: true, hook: 'consumed' }, false, null],
  ['app://mirelo/x', { openExternal: true, hook: 'navigated' }, true, null],
  ['app://mirelo/x', { hook: 'unhandled' }, true, 'system'],
  ['app://mirelo/x', { hook: 'unhandled', openUnknownSchemes: false }, false, null],
  ['mailto:a@b.c', { webView: true }, true, 'system'],
  ['java\nscript:alert(1)', {}, false, null],
])('%j with %j', (url, { hook, webView, ...options }, handled, opener) => {
  const onWebView = jest.fn();
  const result = openLink(url, {
    ...options,
    onDeepLink: hook ? () => hook : undefined,
    onWebView: webView ? onWebView : undefined,
  });
  expect(result).toBe(handled);
  expect(open).toHaveBeenCalledTimes(opener === 'system' ? 1 : 0);
  expect(onWebView).toHaveBeenCalledTimes(opener === 'webView' ? 1 : 0);
});
