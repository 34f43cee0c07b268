/*
 * Draws the consent line with its two links and opens the chosen page in a web view. One state
 * value does both jobs: a page in it is shown, and null means closed. The modal is passed to
 * `AfterFirstFrame` as a function, so it is created only when that component calls it.
 */
import { useState } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { TextLink } from '@/components/controls/TextLink';
import { AfterFirstFrame } from '@/components/lifecycle/AfterFirstFrame';
import { Text } from '@/components/text/Text';
import { WebViewModal } from '@/components/webView/WebViewModal';
import { EXTERNAL_LINKS } from '@/config/links';
import { styles } from '../styles';

interface Page {
  url: string;
  title: string;
}

/**
 * Both pages are made once outside the component, so a link sets the same object at each press.
 */
const TERMS: Page = { url: EXTERNAL_LINKS.TERMS_OF_SERVICE, title: 'Terms of Service' };
const PRIVACY: Page = { url: EXTERNAL_LINKS.PRIVACY_POLICY, title: 'Privacy Policy' };

/** Lies at the bottom edge of its container unless the style places it otherwise. */
export function TermsFooter({ style }: { style?: StyleProp<TextStyle> }) {
  // While this is null the hidden modal gets a blank page and an empty title, so its props are
  // strings at all times.
  const [page, setPage] = useState<Page | null>(null);
  const close = () => setPage(null);

  return (
    <>
      <Text style={[styles.termsText, style]}>
        By continuing you agree to our{' '}
        <TextLink style={styles.termsLink} onPress={() => setPage(TERMS)}>
          Terms
        </TextLink>
        {' & '}
        <TextLink style={styles.termsLink} onPress={() => setPage(PRIVACY)}>
          Privacy Policy
        </TextLink>
      </Text>
      <AfterFirstFrame>
        {() => (
          <WebViewModal
            visible={page !== null}
            url={page?.url ?? 'about:blank'}
            title={page?.title ?? ''}
            onClose={close}
          />
        )}
      </AfterFirstFrame>
    </>
  );
}
