/*
 * Offers a banner that opens the chat screen in preview mode for the story in the draft store. The
 * banner is enabled by a subscription to the store, while the bot it passes on is read only at the
 * press.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { CHAT_STACK_SCREENS } from '@/config/routeNames';
import { useDebouncedNavigation } from '@/navigation/useDebouncedNavigation';
import { S } from '@/platform/display/scaling';
import { useStudioDraftStore } from '@/services/studio/draftStore';
import { palette } from '@/theme/palette';
import { FOOTER_BANNER_ICON_SIZE, FooterBanner } from './FooterBanner';

/** Leads into a chat with the story as it was last saved. */
export function PreviewCheckBanner() {
  const { navigate } = useDebouncedNavigation();
  // Selecting a boolean keeps edits to other draft fields from rendering the banner again.
  const isOnServer = useStudioDraftStore(({ slug, botId }) => Boolean(slug && botId));

  const openChat = () => {
    const bot = previewBot();
    if (bot) navigate(CHAT_STACK_SCREENS.MESSAGE, { bot, preview: true });
  };

  return (
    <FooterBanner
      label="Chat with your story before publishing"
      icon={
        <View style={styles.badge}>
          <Icon name="check" size={S(11)} color={palette.white} />
        </View>
      }
      disabled={!isOnServer}
      onPress={openChat}
    />
  );
}

/**
 * Builds the bot from a snapshot of the store, or null without a slug. A missing banner leaves the
 * avatar key out altogether.
 */
function previewBot() {
  const { slug, name, banner } = useStudioDraftStore.getState();
  if (!slug) return null;
  return { id: 0, name, slug, bot_type: 'story', ...(banner && { avatar: banner.url }) };
}

const styles = StyleSheet.create({
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: FOOTER_BANNER_ICON_SIZE,
    height: FOOTER_BANNER_ICON_SIZE,
    borderRadius: FOOTER_BANNER_ICON_SIZE / 2,
    backgroundColor: palette.success[500],
  },
});
