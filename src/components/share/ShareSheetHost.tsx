import { useEffect, useState } from 'react';
import { provideOwnShareSheet, type SharedText } from '@/platform/sharing/ownShareSheet';
import type { ShareResult } from '@/platform/sharing/shareTypes';
import { ShareSheet } from './ShareSheet';

interface ShareRequest extends SharedText {
  settle: (result: ShareResult) => void;
}

/** Draws the sheet of `shareOnce` in browsers that have none of their own. */
export function ShareSheetHost() {
  const [request, setRequest] = useState<ShareRequest>();

  useEffect(() => {
    let settleLast: ShareRequest['settle'] | undefined;
    const withdraw = provideOwnShareSheet(
      (shared) =>
        new Promise((settle) => {
          settleLast = settle;
          setRequest({ ...shared, settle });
        }),
    );
    return () => {
      withdraw();
      // A sheet that is taken away, as by a sign-out, must not block all later ones.
      settleLast?.({ action: 'dismissedAction' });
    };
  }, []);

  if (!request) return null;
  const finish = (result: ShareResult) => {
    setRequest(undefined);
    request.settle(result);
  };
  return <ShareSheet title={request.title} text={request.text} onClosed={finish} />;
}
