/*
 * Shows the closing panel of a challenge: a banner for how it ended and the buttons to go home or
 * play again. One table gives each ending its text and its look, and that look colours the
 * gradient and the top edge, supplies the images and is handed on to the buttons. The table's keys
 * also define which statuses count as ended, so a caller narrows a status with the guard before it
 * renders the panel.
 */
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { BottomBar } from '@/components/layout/BottomBar';
import { useEntryFade } from '@/components/motion/animated';
import { gradientBackground } from '@/components/surfaces/gradientBackground';
import { Text } from '@/components/text/Text';
import { S, V } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { typographyTokens } from '@/theme/typography';
import { EndingButtons } from './EndingButtons';
import { FAIL_LOOK, WIN_LOOK } from './endingLooks';

/**
 * Giving up has its own words but shares the look of a failure. A new key here widens both the
 * type and the guard.
 */
const ENDINGS = {
  won: { banner: 'You won the challenge!', look: WIN_LOOK },
  failed: { banner: 'Challenge Failed', look: FAIL_LOOK },
  given_up: { banner: 'Challenge Forfeited', look: FAIL_LOOK },
};

type EndedStatus = keyof typeof ENDINGS;

export function isEndedStatus(status: string): status is EndedStatus {
  // Looks at own keys only, so an inherited name such as 'toString' does not pass as a status.
  return Object.hasOwn(ENDINGS, status);
}

interface ChallengeEndedFooterProps {
  status: EndedStatus;
  onGoHome: () => void;
  onPlayAgain: () => void;
  /**
   * Added to the panel's own bottom padding, which keeps the buttons above the system's bottom
   * edge.
   */
  insetsBottom: number;
  /** The dialog of the win or the failure says the same meanwhile. */
  modalVisible?: boolean;
}

/** Takes the composer's place when a challenge is over. */
export function ChallengeEndedFooter({
  status,
  onGoHome,
  onPlayAgain,
  insetsBottom,
  modalVisible = false,
}: ChallengeEndedFooterProps) {
  // Stands before the early return because React needs the same hooks in the same order on each
  // render, whether or not a dialog is visible.
  const entry = useEntryFade(280);
  if (modalVisible) return null;
  const { banner, look } = ENDINGS[status];

  return (
    <BottomBar>
      <Animated.View
        testID="challenge_ended_footer"
        style={[
          styles.panel,
          gradientBackground(`linear-gradient(${look.gradientTop} 0%, ${GROUND} 90%)`),
          { paddingBottom: insetsBottom + V(14), borderTopColor: look.topEdge },
          entry.style,
        ]}
      >
        <OptimizedImage source={look.glow} style={styles.glow} />
        <OptimizedImage source={look.backdrop} resizeMode="contain" style={styles.backdrop} />
        <View style={styles.banner}>
          <OptimizedImage source={look.icon} resizeMode="contain" style={styles.icon} />
          <Text role="heading" style={styles.bannerText}>
            {banner}
          </Text>
        </View>
        <EndingButtons look={look} onGoHome={onGoHome} onPlayAgain={onPlayAgain} />
      </Animated.View>
    </BottomBar>
  );
}

/**
 * Has to stay above the styles, which read it as the module loads. The component above may use it
 * too, since it does so only when it renders.
 */
const GROUND = palette.neutral[1000];

const styles = StyleSheet.create({
  panel: {
    gap: V(12),
    paddingTop: V(14),
    paddingHorizontal: S(16),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopLeftRadius: S(20),
    borderTopRightRadius: S(20),
    // Light paper would shine through the gradient's top.
    backgroundColor: GROUND,
    overflow: 'hidden',
  },
  glow: { position: 'absolute', top: 0, left: S(20), width: '100%', height: '80%' },
  backdrop: { position: 'absolute', top: 0, alignSelf: 'center', width: S(175), height: S(75) },
  banner: { alignItems: 'center', gap: V(4) },
  icon: { width: S(72), height: S(72) },
  bannerText: { ...typographyTokens.heading2, color: palette.white, textAlign: 'center' },
});
