/*
 * Lays out the heading, the stack of picks and a button in a scroll view, with all data and
 * actions taken from useExplorePicks. With no picks it draws nothing, while the effect in that
 * hook resets navigation to the home tab.
 */
import { ScrollView, StatusBar, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { WideButton } from '@/components/controls/WideButton';
import { useSpokenTitle } from '@/components/header/useSpokenTitle';
import { Text } from '@/components/text/Text';
import { S, V } from '@/platform/display/scaling';
import { theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import { PickStack } from './PickStack';
import { useExplorePicks } from './useExplorePicks';

/** The stories that the server suggests to begin with. */
export function ExplorePicksScreen() {
  const { heading, ctaLabel, picks, openPick, exploreMore } = useExplorePicks();
  const { top } = useSafeAreaInsets();
  useSpokenTitle(heading);
  // Comes after the hooks, because React needs them called in the same order whether or not there
  // are picks.
  if (picks.length === 0) return null;

  // The stack is keyed by the number of picks, so a change in that number mounts it afresh and no
  // old index can point past the end of a shorter list. An empty heading keeps its line height but
  // loses the heading role.
  return (
    <ScrollView
      style={styles.screen}
      contentContainerStyle={[styles.content, { paddingTop: top + V(40) }]}
    >
      <StatusBar backgroundColor={theme.colors.black} barStyle="light-content" />
      <Text role={heading ? 'heading' : undefined} style={styles.heading}>
        {heading}
      </Text>
      <PickStack key={picks.length} picks={picks} onPickPress={openPick} />
      <WideButton title={ctaLabel} onPress={exploreMore} style={styles.button} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: theme.colors.background },
  content: {
    flexGrow: 1,
    overflow: 'hidden',
    paddingHorizontal: S(18),
    paddingBottom: V(20),
  },
  heading: {
    ...typographyTokens.display3,
    minHeight: typographyTokens.display3.lineHeight,
    marginTop: V(4),
    marginBottom: V(12),
  },
  button: { marginTop: V(20), backgroundColor: theme.colors.error },
});
