/*
 * Shows a document in a titled full-screen dialog, through the viewer page whose address
 * documentViewerUrl builds; the page is mounted only while the dialog is visible and the address
 * is not empty.
 */
import { WebPage } from '@/components/webView/WebPage';
import { documentViewerUrl } from './mediaRules';
import { TitledModal } from './TitledModal';

interface FullScreenPdfModalProps {
  visible: boolean;
  uri: string;
  title?: string;
  onClose: () => void;
}

export function FullScreenPdfModal({ visible, uri, title, onClose }: FullScreenPdfModalProps) {
  // An empty title falls back to 'Document' as well, which `??` would not do.
  const name = title || 'Document';
  return (
    <TitledModal visible={visible} title={name} onClose={onClose}>
      {visible && uri !== '' && (
        <WebPage
          url={documentViewerUrl(uri)}
          title={name}
          showsDocument
          useAppUserAgent={false}
          onClose={onClose}
        />
      )}
    </TitledModal>
  );
}
