/*
 * Puts a story on the screen and turns touches into events for `useStoryFlow`. The route's assets
 * become steps, the hook says which one is current, and the player draws it with bars, countdown
 * and footer on top. Taps, holds, the end of a video and the chat button go back through `send`.
 * When the story is to give way, `onOpenChat` replaces this screen with the chat, so going back
 * does not lead into the story again.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Pressable } from '@/components/controls/Pressable';
import { useSpokenTitle } from '@/components/header/useSpokenTitle';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { gradientBackground } from '@/components/surfaces/gradientBackground';
import { Text } from '@/components/text/Text';
import { Video } from '@/components/video/Video';
import { CHAT_STACK_SCREENS } from '@/config/routeNames';
import type { RouteBot, ScreenProps } from '@/navigation/routes';
import { useScreenBack } from '@/navigation/useScreenBack';
import { botInScene } from '@/screens/discover/botInScene';
import { useScreenRecording } from '@/services/analytics/screenRecording';
import { palette } from '@/theme/palette';
import { theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import { StoryBars } from './StoryBars';
import { StoryFooter } from './StoryFooter';
import { HOLD_DELAY_MS } from './storyFlowConstants';
import { type StoryFlowStep, stepsOf } from './storySteps';
import { useStoryFlow } from './useStoryFlow';

/** Plays a scene's pictures and videos one after another, and then makes way for its chat. */
export function StoryFlowScreen({ navigation, route }: ScreenProps<'StoryFlow'>) {
  const { bot, sceneId, scene, assets } = route.params;
  const { top } = useSafeAreaInsets();
  // The key below compares the steps by content, as JSON together with the slug. A render with
  // equal steps therefore keeps the player and its progress, while other steps or another bot
  // mount a new player that begins at the first step.
  const steps = stepsOf(assets);
  useScreenRecording({ screenName: CHAT_STACK_SCREENS.STORY_FLOW });
  useScreenBack();
  useSpokenTitle(bot.name);

  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <StoryPlayer
        key={JSON.stringify([bot.slug, steps])}
        steps={steps}
        bot={bot}
        description={scene?.description}
        onOpenChat={() =>
          navigation.replace(CHAT_STACK_SCREENS.MESSAGE, { bot: botInScene(bot, sceneId) })
        }
      />
    </View>
  );
}

interface StoryPlayerProps {
  steps: readonly StoryFlowStep[];
  bot: RouteBot;
  description?: string | null;
  onOpenChat: () => void;
}

/**
 * `as const` keeps `side` as the literal "left" or "right", which the tap event requires. As a
 * plain string it would not fit the type.
 */
const SIDES = [
  { side: 'left', label: 'Previous' },
  { side: 'right', label: 'Next' },
] as const;

/**
 * The index, the pause and the countdown are read from the hook and not changed here; this
 * component only sends events.
 */
function StoryPlayer({ steps, bot, description, onOpenChat }: StoryPlayerProps) {
  const { index, position, isVideoPaused, countdown, callToAction, send } = useStoryFlow(
    steps,
    onOpenChat,
  );
  // Undefined when there are no steps. Neither picture nor video is drawn then, but bars, footer
  // and countdown still work.
  const step = steps[index];

  // Later siblings are drawn over earlier ones, so the touch zones lie above the picture and below
  // the rest. Shades, bars and countdown take no touches and let them fall through to the zones.
  // The video's key is the index, so two steps in a row with the same address still get a player
  // each. `onEnd` sends the index it was rendered with, by which a late end can be told from that
  // of the current step. A plain tap also sends "release", which does no harm to a step that was
  // not held.
  return (
    <View style={styles.stage}>
      {step?.type === 'image' && <OptimizedImage uri={step.url} style={StyleSheet.absoluteFill} />}
      {step?.type === 'video' && (
        <Video
          key={index}
          url={step.url.replace(/^@/, '')}
          isPaused={isVideoPaused}
          obeysSilentSwitch
          onEnd={() => send({ type: 'videoEnd', index })}
        />
      )}
      <View style={styles.zones}>
        {SIDES.map(({ side, label }) => (
          <Pressable
            key={side}
            aria-label={label}
            delayLongPress={HOLD_DELAY_MS}
            style={styles.zone}
            onPress={() => send({ type: 'tap', side })}
            onLongPress={() => send({ type: 'hold' })}
            onPressOut={() => send({ type: 'release' })}
          />
        ))}
      </View>
      <View style={[styles.shade, styles.topShade]} />
      <StoryBars count={steps.length} position={position} />
      {countdown !== null && (
        <View style={styles.countdown}>
          <Text aria-live="polite" style={styles.countdownText}>
            Taking you to chat in {countdown} seconds
          </Text>
        </View>
      )}
      <View style={[styles.shade, styles.bottomShade]} />
      <StoryFooter
        bot={bot}
        description={description}
        callToAction={callToAction}
        onStartTalking={() => send({ type: 'startTalking' })}
      />
    </View>
  );
}

/**
 * The two zones share the width equally, so the left half goes back and the right half goes on.
 * The countdown's digits are tabular, which keeps the line from shifting as the number changes.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.black },
  stage: { flex: 1, overflow: 'hidden', borderRadius: theme.borderRadius.md },
  zones: { ...StyleSheet.absoluteFill, flexDirection: 'row' },
  zone: { flex: 1 },
  shade: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' },
  topShade: {
    top: 0,
    height: '5%',
    ...gradientBackground('linear-gradient(to bottom, rgba(0, 0, 0, 0.65), rgba(0, 0, 0, 0))'),
  },
  bottomShade: {
    bottom: 0,
    height: '35%',
    ...gradientBackground('linear-gradient(to bottom, rgba(0, 0, 0, 0), rgba(0, 0, 0, 0.9))'),
  },
  countdown: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.overlayProgressDark,
    pointerEvents: 'none',
  },
  // On a ground of its own: the picture beneath may be white.
  countdownText: {
    ...typographyTokens.body1Strong,
    paddingHorizontal: theme.spacing.md,
    paddingVertical: theme.spacing.sm,
    overflow: 'hidden',
    borderRadius: theme.borderRadius.xl,
    color: palette.white,
    backgroundColor: palette.modalBackdrop,
    fontVariant: ['tabular-nums'],
  },
});
