import { useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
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
        sandbox={showsDocument ? undefined : SANDBOX}
        style={FRAME}
        onLoad={() => setIsLoading(false)}
      />
      {isLoading && <PageLoading />}
    </View>
  );
}

/** All that a page needs, but not to send the app's own tab elsewhere. */
const SANDBOX =
  'allow-scripts allow-same-origin allow-forms allow-modals allow-downloads allow-popups allow-popups-to-escape-sandbox';

const FRAME = { flex: 1, border: 0 };

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: palette.neutral[1000] } });
