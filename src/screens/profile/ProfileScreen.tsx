/*
 * Draws the profile tab: the user's card, the settings menu, a footer with build and device
 * details, and the sheets that menu entries can open. Data and actions come from useProfileScreen,
 * and avatar picking from useAvatarEditor; the component itself keeps no state beyond a ref to its
 * scroll view. While the profile loads, a skeleton stands in for the card alone, so the menu and
 * the footer stay usable.
 */
import { Fragment, type Ref, useImperativeHandle, useRef } from 'react';
import { ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { useAvatarEditor } from '@/components/avatar/useAvatarEditor';
import { ConfirmationModal } from '@/components/dialogs/ConfirmationModal';
import { logoutConfirmation } from '@/components/dialogs/confirmationCopy';
import { Header } from '@/components/header/ScreenHeader';
import { Text } from '@/components/text/Text';
import { WebViewModal } from '@/components/webView/WebViewModal';
import { MAIN_TAB_SCREENS } from '@/config/routeNames';
import type { ScreenProps } from '@/navigation/routes';
import { useScreenBack } from '@/navigation/useScreenBack';
import { deviceInfo } from '@/platform/device/deviceInfo';
import { globalStyles } from '@/theme/globalStyles';
import { palette } from '@/theme/palette';
import { spacing, theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import { footerLines } from './footerLines';
import { MenuItem } from './menu/MenuItem';
import { ProfileSkeleton, ProfileUserCard } from './ProfileUserCard';
import { FeedbackGroupSheet, SupportSheet } from './sheets/supportSheets';
import { useProfileScreen } from './useProfileScreen';

/**
 * The ref exposes scrollToTop alone, so a holder cannot reach the scroll view itself.
 */
type ProfileProps = ScreenProps<'Profile'> & { ref?: Ref<{ scrollToTop(): void }> };

export function ProfileScreen({ ref }: ProfileProps) {
  const screen = useProfileScreen();
  // One value names the open sheet, so at most one of support, group and logout is visible, and
  // closeSheet serves all three. The web view has its own props in screen.webView.
  const { userConfig, sheet, closeSheet } = screen;
  // The empty object stands in while there is no configuration; user and support are then
  // undefined, which is why the reads of user below use optional chaining.
  const { user, support } = userConfig ?? {};
  const avatarEditor = useAvatarEditor();
  const goBack = useScreenBack(MAIN_TAB_SCREENS.CHATS);

  const scrollView = useRef<ScrollView>(null);
  // Without a dependency list the handle is rebuilt on each render. That costs little, and the
  // scroll view is looked up at the time of the call, so a call while none is mounted does
  // nothing.
  useImperativeHandle(ref, () => ({
    scrollToTop: () => scrollView.current?.scrollTo({ y: 0, animated: true }),
  }));

  // An empty avatar falls through to the photo, because || skips empty text as well as null.
  // Separators go before every entry but the first, so three entries get two lines. The footer
  // lines are joined into one Text, which lets the user select them together.
  return (
    <View style={globalStyles.container}>
      <StatusBar barStyle="light-content" backgroundColor={theme.colors.background} />
      <Header title="Profile" leftIcon onLeftPress={goBack} showBorder={false} />
      <ScrollView
        ref={scrollView}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        {screen.isLoadingProfile ? (
          <ProfileSkeleton />
        ) : (
          <ProfileUserCard
            name={user?.name}
            avatarUri={user?.avatar || user?.photo}
            isVerified={Boolean(user?.is_verified)}
            nBots={user?.n_bots}
            nPlays={user?.n_plays}
            onPress={screen.openOwnCreatorProfile}
            onEditAvatar={avatarEditor.openPicker}
            isUploadingAvatar={avatarEditor.isUploading}
          />
        )}
        <Text role="heading" style={styles.title}>
          Settings
        </Text>
        {screen.menu.map((item, index) => (
          <Fragment key={item.id}>
            {index > 0 && <View style={styles.separator} />}
            <MenuItem {...item} />
          </Fragment>
        ))}
        <Text style={styles.madeWith}>Made with ❤️ in India</Text>
        <Text selectable style={styles.details}>
          {footerLines(userConfig, deviceInfo).join('\n')}
        </Text>
      </ScrollView>

      <SupportSheet visible={sheet === 'support'} support={support} onClose={closeSheet} />
      <FeedbackGroupSheet visible={sheet === 'group'} support={support} onClose={closeSheet} />
      <WebViewModal {...screen.webView} showBackButton />
      <ConfirmationModal
        {...logoutConfirmation}
        visible={sheet === 'logout'}
        loading={screen.isLoggingOut}
        onClose={closeSheet}
        onConfirm={screen.handleLogout}
      />
    </View>
  );
}

/**
 * Shared typography is spread first, so the keys written after it win; moving a spread to the end
 * could undo the colours and the alignment set here.
 */
const styles = StyleSheet.create({
  content: { paddingTop: spacing.sm, paddingHorizontal: spacing.md, paddingBottom: spacing.xl },
  title: { ...typographyTokens.heading3, marginVertical: spacing.sm, color: theme.colors.text },
  separator: { height: StyleSheet.hairlineWidth, backgroundColor: palette.border },
  madeWith: {
    ...typographyTokens.body2,
    marginTop: spacing.lg,
    marginBottom: spacing.xs,
    textAlign: 'center',
    color: palette.white,
  },
  details: { ...globalStyles.caption, textAlign: 'center' },
});
