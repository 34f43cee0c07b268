import { palette } from '@/theme/palette';

const SOURCE = 'mirelo-nav';

/**
 * Runs in every page before its content. It reports the steps that a page takes without loading a
 * new document, so that the back button can undo them.
 */
export const PAGE_SCRIPT = `(function () {
  try {
    document.documentElement.style.backgroundColor = '${palette.neutral[1000]}';
    if (window.__mireloNavHooked) return;
    window.__mireloNavHooked = true;
    var lastAddress = location.href;
    var push = history.pushState;
    function report(delta) {
      try {
        window.ReactNativeWebView.postMessage(JSON.stringify({ source: '${SOURCE}', delta: delta }));
      } catch (error) {}
    }
    history.pushState = function (state, title, address) {
      var result = push.apply(history, arguments);
      if (location.href !== lastAddress) {
        lastAddress = location.href;
        report(1);
      }
      return result;
    };
    window.addEventListener('popstate', function () {
      lastAddress = location.href;
      report(-1);
    });
  } catch (error) {}
})();
true;`;

/** How far a page's message says that its history has grown; null for any other message. */
export function readHistoryStep(message: string): number | null {
  try {
    const { source, delta } = JSON.parse(message);
    return source === SOURCE && typeof delta === 'number' ? delta : null;
  } catch {
    return null;
  }
}
