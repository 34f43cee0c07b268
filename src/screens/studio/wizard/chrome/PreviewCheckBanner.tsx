import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { CHAT_STACK_SCREENS } from '@/config/routeNames';
import { useDebouncedNavigation } from '@/navigation/useDebouncedNavigation';
import { M, S } from '@/platform/display/scaling';
import { useStudioDraftStore } from '@/services/studio/draftStore';
import { palette } from '@/theme/palette';
import { typographyTokens } from '@/theme/typography';

export const PREVIEW_CHECK_BANNER_HEIGHT = S(28);

const LABEL = 'Chat with your story before publishing';

/** Leads into a chat with the story as it was last saved. */
export function PreviewCheckBanner() {
  const { navigate } = useDebouncedNavigation();
  const isOnServer = useStudioDraftStore(({ slug, botId }) => Boolean(slug && botId));

  const openChat = () => {
    const bot = previewBot();
    if (bot) navigate(CHAT_STACK_SCREENS.MESSAGE, { bot, preview: true });
  };

  return (
    <Pressable
      aria-label={LABEL}
      disabled={!isOnServer}
      onPress={openChat}
      style={[styles.banner, !isOnServer && styles.disabled]}
    >
      <View style={styles.badge}>
        <Icon name="check" size={S(11)} color={palette.white} />
      </View>
      <Text numberOfLines={1} style={styles.label}>
        {LABEL}
      </Text>
      <Icon name="chevron-right" size={M(16)} color={palette.neutral[200]} />
    </Pressable>
  );
}

function previewBot() {
  const { slug, name, banner } = useStudioDraftStore.getState();
  if (!slug) return null;
  return { id: 0, name, slug, bot_type: 'story', ...(banner && { avatar: banner.url }) };
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: S(6),
    height: PREVIEW_CHECK_BANNER_HEIGHT,
    paddingHorizontal: S(20),
    backgroundColor: palette.floatingMenuSurface,
  },
  disabled: { opacity: 0.5 },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: S(15),
    height: S(15),
    borderRadius: S(15) / 2,
    backgroundColor: palette.success[500],
  },
  label: { ...typographyTokens.body3Demi, flex: 1, color: palette.neutral[50] },
});
