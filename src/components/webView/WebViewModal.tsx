import { useRef } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Pressable } from '@/components/controls/Pressable';
import { useModalBackPress } from '@/components/dialogs/useModalBackPress';
import { Icon } from '@/components/icons/Icon';
import { BackArrowIcon } from '@/components/icons/lineIcons';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { HEADER_HEIGHT } from '@/theme/layout';
import { palette } from '@/theme/palette';
import { theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import { WebPage, type WebPageHandle } from './WebPage';

interface WebViewModalProps {
  visible: boolean;
  /** "about:blank" when there is no page. */
  url: string;
  title?: string;
  onClose: () => void;
  /** An arrow on the left closes the page, instead of a cross on the right. */
  showBackButton?: boolean;
  /** Names the app and its build to the page's server. */
  useAppUserAgent?: boolean;
}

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
  const goBack = () => {
    if (page.current) page.current.goBack();
    else onClose();
  };
  useModalBackPress(visible, goBack);

  const closeButton = (
    <Pressable aria-label="Close" hitSlop={12} onPress={onClose}>
      {showBackButton ? (
        <BackArrowIcon size={S(16)} color={palette.neutral[0]} />
      ) : (
        <Icon name="close" size={S(22)} color={theme.colors.text} />
      )}
    </Pressable>
  );

  return (
    <Modal
      transparent
      statusBarTranslucent
      visible={visible}
      aria-label={title}
      animationType="fade"
      onRequestClose={goBack}
    >
      <View style={[styles.panel, { paddingBottom: bottom }]}>
        <View style={[styles.header, { paddingTop: top }]}>
          {showBackButton && closeButton}
          <Text role="heading" numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          {!showBackButton && closeButton}
        </View>
        {visible && url !== '' && url !== 'about:blank' && (
          <WebPage
            key={url}
            ref={page}
            url={url}
            title={title}
            useAppUserAgent={useAppUserAgent}
            onClose={onClose}
          />
        )}
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  panel: {
    flex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: theme.borderRadius.lg,
    borderTopRightRadius: theme.borderRadius.lg,
    backgroundColor: theme.colors.background,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.spacing.sm,
    height: S(HEADER_HEIGHT),
    paddingHorizontal: theme.spacing.md,
  },
  title: { ...typographyTokens.heading3, flex: 1, color: theme.colors.text },
});
