/*
 * Lists the scenes of one character under a block that describes it, and opens the one that is
 * tapped. `useScenesScreen` supplies the data and the actions, and the components here choose
 * between skeleton, error, empty note and list. The bot shown is the hook's merged one, not the
 * bare route param, so a name that arrives with the query reaches the header.
 */
import { SectionList, StyleSheet, View } from 'react-native';
import { LostContent } from '@/components/errors/LostContent';
import { Header } from '@/components/header/ScreenHeader';
import { ScenesSkeleton } from '@/components/skeletons/ScenesSkeleton';
import { Text } from '@/components/text/Text';
import type { RouteBot, ScreenProps } from '@/navigation/routes';
import { spacing, theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import { BotBlock } from './BotBlock';
import { SceneCard } from './SceneCard';
import { useScenesScreen } from './useScenesScreen';

/** The situations in which a character's chat can begin. */
export function ScenesScreen({ route: { params } }: ScreenProps<'Scenes'>) {
  // The key mounts a new `ScenesOfBot` when the slug changes. Without it the hook's ref would
  // survive, and the view of the second bot would not be tracked.
  return <ScenesOfBot key={params.bot.slug} routeBot={params.bot} />;
}

/**
 * Loading is asked first, then failure, and what is left counts as loaded, even with no items.
 * `BotBlock` stands outside the list and stays in place while the scenes scroll. The list has a
 * single section, which is what gives it a heading that can stick.
 */
function ScenesOfBot({ routeBot }: { routeBot: RouteBot }) {
  const { bot, data, isLoading, failure, retry, goBack, openScene } = useScenesScreen(routeBot);

  return (
    <View style={styles.screen}>
      <Header title={bot.name} leftIcon onLeftPress={goBack} />
      {isLoading ? (
        <ScenesSkeleton numberOfScenes={6} />
      ) : failure ? (
        <LostContent error={failure} onRetry={retry} />
      ) : (
        <>
          <BotBlock bot={bot} scenes={data} />
          {data?.items?.length ? (
            <SectionList
              sections={[{ data: data.items }]}
              keyExtractor={({ id }) => String(id)}
              stickySectionHeadersEnabled
              showsVerticalScrollIndicator={false}
              renderSectionHeader={() => (
                <Text role="heading" style={styles.heading}>
                  Scenes
                </Text>
              )}
              renderItem={({ item }) => (
                <SceneCard
                  item={item}
                  botAvatar={bot.avatar ?? ''}
                  onPress={() => openScene(item)}
                />
              )}
              contentContainerStyle={styles.list}
            />
          ) : (
            <Text style={styles.empty}>No scenes available.</Text>
          )}
        </>
      )}
    </View>
  );
}

const { colors } = theme;

/**
 * The heading needs a background of its own, because it sticks while the cards scroll beneath it
 * and would otherwise show through.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: colors.background },
  heading: {
    ...typographyTokens.heading3,
    paddingHorizontal: spacing.md,
    paddingVertical: spacing.sm,
    color: colors.text,
    backgroundColor: colors.background,
  },
  list: { paddingBottom: spacing.sm },
  empty: {
    ...typographyTokens.body2,
    marginTop: spacing.xxl,
    color: colors.textSecondary,
    textAlign: 'center',
  },
});
