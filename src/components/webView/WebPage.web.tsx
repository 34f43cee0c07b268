import { useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WEB_STUDIO_LINK } from '@/config/links';
import { palette } from '@/theme/palette';
import { PageLoading } from './PageLoading';
import type { WebPageProps } from './WebPage';

/** The browser itself goes back within the page, and names itself to its server. */
export function WebPage({ ref, url, title, showsDocument, onClose }: WebPageProps) {
  const [isLoading, setIsLoading] = useState(true);
  useImperativeHandle(ref, () => ({ goBack: onClose }), [onClose]);

  return (
    <View style={styles.page}>
      <iframe
        src={url}
        title={title}
        sandbox={showsDocument ? undefined : sandboxFor(url)}
        style={FRAME}
        onLoad={() => setIsLoading(false)}
      />
      {isLoading && <PageLoading />}
    </View>
  );
}

/** All that a page needs, but not to send the app's own tab elsewhere. */
const SANDBOX =
  'allow-scripts allow-forms allow-modals allow-downloads allow-popups allow-popups-to-escape-sandbox';

/**
 * No sandbox holds a page that keeps the app's own origin, so such a page loses it. Only the web
 * studio needs it, to call the backend.
 */
function sandboxFor(url: string): string | undefined {
  try {
    const { origin, pathname } = new URL(url);
    if (origin !== location.origin) return `${SANDBOX} allow-same-origin`;
    return origin + pathname === WEB_STUDIO_LINK ? undefined : SANDBOX;
  } catch {
    // No whole address, so it may well lead to the app's origin.
    return SANDBOX;
  }
}

const FRAME = { flex: 1, border: 0 };

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: palette.neutral[1000] } });
