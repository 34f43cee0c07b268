/*
 * Lays out the challenge page: floating round buttons on top, a scrolling column with picture,
 * mission and score, and a fixed bar with the start button. All data and actions come from one
 * hook, and the parts whose data is null or undefined are left out. The buttons and the bar lie
 * over the scroller, so its content is padded to stay reachable.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Pressable } from '@/components/controls/Pressable';
import { BottomBar } from '@/components/layout/BottomBar';
import { Scroller } from '@/components/scrolling/Scroller';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { spacing, theme } from '@/theme/theme';
import { FontFamily } from '@/theme/typography';
import type { OpenedBot } from '../data/openedBot';
import { OverlaidStatusBar } from '../OverlaidStatusBar';
import { RoundBackButton, RoundShareButton } from '../roundButtons';
import { ChallengerHero } from './ChallengerHero';
import { MissionCard, ScoreCard } from './challengeCards';
import { useChallengerProfile } from './useChallengerProfile';

const BUTTON = { size: S(40), fill: theme.colors.buttonOverlay };

/** A challenge's mission and rules, before it is begun. */
export function ChallengerProfileScreen(props: { bot: OpenedBot; source?: string }) {
  const { top, bottom } = useSafeAreaInsets();
  // Called ahead of the early return below, because hooks must run in the same order on each
  // render and this one also sends the user back when the slug is empty.
  const { bot, picture, mission, score, buttonLabel, goBack, share, start } = useChallengerProfile(
    props.bot,
    props.source,
  );
  // Nothing is drawn for a bot without a slug while the hook leaves the screen.
  if (props.bot.slug === '') return null;

  // The 100 scaled units of bottom padding, plus the inset, let the last card scroll clear of the
  // bar, which takes no room of its own in the layout.
  return (
    <View testID="challenger_profile" style={styles.page}>
      <OverlaidStatusBar />
      <View style={[styles.controls, { top: top + spacing.sm }]}>
        <RoundBackButton {...BUTTON} onPress={goBack} />
        {share && <RoundShareButton {...BUTTON} iconSize={theme.iconSizes[18]} onPress={share} />}
      </View>
      <Scroller
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingTop: top, paddingBottom: S(100) + bottom }}
      >
        <ChallengerHero picture={picture} name={bot.name} />
        {mission && <MissionCard {...mission} />}
        {score && <ScoreCard {...score} />}
      </Scroller>
      <BottomBar style={styles.bar}>
        <Pressable onPress={start} style={styles.button}>
          <Text style={styles.label}>{buttonLabel}</Text>
        </Pressable>
      </BottomBar>
    </View>
  );
}

/**
 * The controls come before the scroller in the tree, so they need the zIndex to stay above it.
 * Their box-none lets touches between the two buttons reach the scroller, and space-between keeps
 * the back button at the left when there is no share button.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: palette.black },
  controls: {
    position: 'absolute',
    left: spacing.md,
    right: spacing.md,
    zIndex: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    padding: spacing.md,
    borderTopWidth: 1,
    borderTopColor: theme.colors.cardSecondaryBackground,
    backgroundColor: theme.colors.background,
  },
  button: {
    alignItems: 'center',
    paddingVertical: S(16),
    borderRadius: S(12),
    backgroundColor: palette.white,
  },
  label: {
    fontFamily: FontFamily.archivo.bold,
    fontSize: S(14),
    letterSpacing: 1,
    color: palette.black,
    textTransform: 'uppercase',
  },
});
