/*
 * Shows a web page in a dialog that fills the screen, under a header with the title and the close
 * button. The dialog's own close request first goes to the page, which may step back in its
 * history and calls onClose when nothing is left; the close button calls onClose directly. The
 * page is mounted only while the dialog is visible and has an address.
 */
import { useRef } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Pressable } from '@/components/controls/Pressable';
import { Dialog } from '@/components/dialogs/Dialog';
import { fade } from '@/components/dialogs/dialogMotion';
import { Icon } from '@/components/icons/Icon';
import { BackArrowIcon } from '@/components/icons/lineIcons';
import { Text } from '@/components/text/Text';
import { linesFor, S } from '@/platform/display/scaling';
import { HEADER_HEIGHT } from '@/theme/layout';
import { palette } from '@/theme/palette';
import { theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import { OpenInNewTab } from './OpenInNewTab';
import { WebPage, type WebPageHandle } from './WebPage';

interface WebViewModalProps {
  visible: boolean;
  /** "about:blank" when there is no page. */
  url: string;
  /**
   * Without one the header stays blank and the dialog is labelled "Web page".
   */
  title?: string;
  onClose: () => void;
  /** An arrow on the left closes the page, instead of a cross on the right. */
  showBackButton?: boolean;
  /** Names the app and its build to the page's server. */
  useAppUserAgent?: boolean;
}

/**
 * Made once, so that each render hands the dialog the same value.
 */
const MOTION = fade();

/** A web page over the whole app. */
export function WebViewModal({
  visible,
  url,
  title = '',
  onClose,
  showBackButton = false,
  useAppUserAgent = false,
}: WebViewModalProps) {
  const { top, bottom } = useSafeAreaInsets();
  const page = useRef<WebPageHandle>(null);
  // The ref is empty while no page is mounted, as with "about:blank", and the request then closes
  // the dialog at once.
  const goBack = () => {
    if (page.current) page.current.goBack();
    else onClose();
  };

  // Turning invisible unmounts the page, so its counted history steps are forgotten and the next
  // opening loads the address afresh.
  const hasPage = visible && url !== '' && url !== 'about:blank';

  const closeButton = (
    <Pressable aria-label="Close" hitSlop={12} onPress={onClose}>
      {showBackButton ? (
        <BackArrowIcon size={S(16)} color={palette.neutral[0]} />
      ) : (
        <Icon name="close" size={S(22)} color={theme.colors.text} />
      )}
    </Pressable>
  );

  // The top padding takes the larger of inset and status bar, not their sum: 24 and 24 give 24.
  // The key on the page remounts it for a new address, so steps counted in one never carry over to
  // the next.
  return (
    <Dialog
      visible={visible}
      label={title || 'Web page'}
      motion={MOTION}
      placement="fill"
      onClose={goBack}
      onBackdropPress={null}
      backdropColor={palette.transparent}
      style={[styles.panel, { paddingBottom: bottom }]}
    >
      <View style={[styles.header, { paddingTop: Math.max(top, StatusBar.currentHeight ?? 0) }]}>
        {showBackButton && closeButton}
        <Text role="heading" numberOfLines={linesFor(1)} style={styles.title}>
          {title}
        </Text>
        {hasPage && <OpenInNewTab url={url} onOpen={onClose} />}
        {!showBackButton && closeButton}
      </View>
      {hasPage && (
        <WebPage
          key={url}
          ref={page}
          url={url}
          title={title}
          useAppUserAgent={useAppUserAgent}
          onClose={onClose}
        />
      )}
    </Dialog>
  );
}

const styles = StyleSheet.create({
  panel: {
    overflow: 'hidden',
    borderTopLeftRadius: theme.borderRadius.lg,
    borderTopRightRadius: theme.borderRadius.lg,
    backgroundColor: theme.colors.background,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.spacing.sm,
    minHeight: S(HEADER_HEIGHT),
    paddingHorizontal: theme.spacing.md,
  },
  title: { ...typographyTokens.heading3, flex: 1, color: theme.colors.text },
});
