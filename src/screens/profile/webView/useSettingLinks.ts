import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { openLink } from '@/components/webView/openLink';
import { navigateFromDeepLink } from '@/navigation/links/navigateFromDeepLink';
import type { ProfileSettingItem } from '@/services/userConfig/profileSettings';
import { resolveAuthedWebViewUrl } from './authedWebViewUrl';

const CLOSED = { visible: false, url: '', title: '', useAppUserAgent: false };

/** Opens the link of a settings row: as a screen, outside the app, or in the `webView`. */
export function useSettingLinks() {
  const navigation = useNavigation();
  const [page, setPage] = useState(CLOSED);
  const isPreparing = useRef(false);

  const openWebView = (url: string, title: string) =>
    setPage({ visible: true, url, title, useAppUserAgent: false });

  const openAuthedWebView = async (link: string, title: string) => {
    if (isPreparing.current) return;
    isPreparing.current = true;
    const url = await resolveAuthedWebViewUrl(link);
    isPreparing.current = false;
    // The user may have gone on to another screen meanwhile.
    if (navigation.isFocused()) setPage({ visible: true, url, title, useAppUserAgent: true });
  };

  const openSettingLink = ({ link, label, open_external, custom_auth }: ProfileSettingItem) => {
    openLink(link, {
      openExternal: open_external === true,
      onDeepLink: (url) => {
        const result = navigateFromDeepLink(navigation, url);
        return result === 'throttled' ? 'consumed' : result;
      },
      onWebView: (url) => (custom_auth ? openAuthedWebView : openWebView)(url, label),
    });
  };

  // The title stays while the page fades out.
  const onClose = () => setPage({ ...CLOSED, title: page.title });
  return { openSettingLink, webView: { ...page, onClose } };
}
