/*
 * Shows the daily reward card and tells the parent that it is closed only when its exit has ended.
 * The button, the backdrop and the dialog's other ways to close all call `leave` with the same
 * `way`, which depends on whether the device runs heavy animations. The resulting `exit` picks the
 * motion and, if it is `claim`, starts the coins. `finish` goes to both the flight and the dialog,
 * and completes the dismissal.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import glow from '@/assets/home/coin-reward-modal/glow.webp';
import { CoinFlightLayer } from '@/components/coinFlight/CoinFlightLayer';
import { cornerFlight } from '@/components/coinFlight/flightAnchors';
import { Pressable } from '@/components/controls/Pressable';
import { Dialog } from '@/components/dialogs/Dialog';
import type { DialogMotion } from '@/components/dialogs/dialogMotion';
import { CoinIcon } from '@/components/icons/CoinIcon';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { type PromptProps, useDismissal } from '@/components/promptSheet/useDismissal';
import { gradientBackground } from '@/components/surfaces/gradientBackground';
import { Text } from '@/components/text/Text';
import { HEAVY_ANIMATIONS_ENABLED } from '@/platform/display/heavyAnimations';
import { M, S, V } from '@/platform/display/scaling';
import { playCoinSound } from '@/screens/home/prompts/coinSound';
import { Sparkle } from '@/screens/home/prompts/Sparkle';
import { useClaimFlight } from '@/screens/home/prompts/useClaimFlight';
import { globalStyles } from '@/theme/globalStyles';
import { DEFAULT_CTA_HEIGHT } from '@/theme/layout';
import { spacing, theme } from '@/theme/theme';

interface CoinRewardModalProps extends PromptProps {
  /** Hiding the card counts as closing it. */
  dismissOnHide?: boolean;
  /**
   * For these four, null and undefined bring the default. An empty string or an amount of 0 is
   * shown as it is.
   */
  title?: string | null;
  subtitle?: string | null;
  ctaLabel?: string | null;
  coinAmount?: number | null;
}

const GOLD_ACCENT = '#FFBB00';
const DEFAULT_COINS = 15;

const AT_ONCE: DialogMotion = { openMs: 0, closeMs: 0, from: { opacity: 0 } };
/**
 * Spreads `AT_ONCE`, so the card still opens without a motion and only its exit fades and sinks.
 */
const SINKING = { ...AT_ONCE, to: { opacity: 0, y: S(16) } };
/**
 * The keys are the values of `exit`. A card that is open has none yet and uses `hide`.
 */
const MOTIONS = {
  claim: { ...SINKING, closeMs: 300 },
  close: { ...SINKING, closeMs: 250 },
  hide: AT_ONCE,
};

/** The card of the daily check-in. However it is closed, coins fly where the device can afford it. */
export function CoinRewardModal({
  dismissOnHide = true,
  title,
  subtitle,
  ctaLabel,
  coinAmount,
  ...prompt
}: CoinRewardModalProps) {
  const way = HEAVY_ANIMATIONS_ENABLED ? 'claim' : 'close';
  // With `dismissOnHide` the hook learns how to leave when the card is hidden, so hiding ends in a
  // report like any other closing. With undefined, a card that is hidden unclaimed vanishes
  // without one.
  const { isOpen, exit, leave, finish } = useDismissal(prompt, dismissOnHide ? way : undefined);
  // The coins fly only for the exit `claim`. On a weaker device `way` is `close`, and the end of
  // the fade finishes the dismissal.
  const { coins, overlayRef } = useClaimFlight(exit === 'claim', cornerFlight, finish);
  const amount = coinAmount ?? DEFAULT_COINS;
  const action = ctaLabel ?? 'Claim';

  // The sound belongs to the button alone. Closing by the backdrop leaves in the same way, but
  // silently.
  const claim = () => {
    playCoinSound();
    leave(way);
  };

  // The card has faded after 300 ms but the coins take longer, so `lingers` keeps the dialog up
  // for them. They are handed over as an overlay, since the card's `overflow: 'hidden'` would cut
  // them off at its edge. The button's label repeats the amount, so that it is read out as one
  // phrase, such as "Claim +15 coins".
  return (
    <Dialog
      isUnasked
      visible={isOpen}
      label="Daily reward"
      motion={MOTIONS[exit ?? 'hide']}
      onClose={() => leave(way)}
      onClosed={finish}
      lingers={exit === 'claim'}
      overlay={<CoinFlightLayer coins={coins} layerRef={overlayRef} />}
      backdropColor="rgba(0, 0, 0, 0.6)"
      frameStyle={styles.frame}
      style={styles.card}
    >
      <OptimizedImage source={glow} style={styles.glow} />
      <Illustration />
      <ScrollView bounces={false} style={styles.texts}>
        <Text role="heading" style={styles.heading}>
          {title ?? (
            <>
              {'🎉 You got free '}
              <Text style={styles.accent}>messages!</Text>
            </>
          )}
        </Text>
        <Text style={styles.description}>
          {subtitle ?? (
            <>
              {"You've received "}
              <Text style={styles.amount}>{amount}</Text>
              {' free messages\nStart chatting now'}
            </>
          )}
        </Text>
      </ScrollView>
      <Pressable
        aria-label={`${action} +${amount} coins`}
        activeOpacity={0.85}
        style={styles.button}
        onPress={claim}
      >
        <Text style={[styles.buttonText, styles.action]}>{action}</Text>
        <CoinIcon size={S(20)} style={styles.buttonCoin} />
        <Text style={styles.buttonText}>{`+${amount} coins`}</Text>
      </Pressable>
    </Dialog>
  );
}

/**
 * The small coins and the sparkles are pinned and take no room, so the large coin alone is
 * centred.
 */
function Illustration() {
  return (
    <View style={styles.illustration}>
      <CoinIcon size={S(28)} style={styles.leftCoin} />
      <CoinIcon size={S(24)} style={styles.rightCoin} />
      <Sparkle size={S(20)} color={theme.colors.text} top={V(4)} right={S(84)} />
      <Sparkle size={S(12)} color={theme.colors.text} bottom={V(14)} left={S(92)} />
      <View>
        <CoinIcon size={S(96)} />
      </View>
    </View>
  );
}

/**
 * The card is never taller than its frame. `flexGrow: 0` keeps the texts as low as their content,
 * and long ones scroll while the button stays in reach. Within the button only the action's label
 * may shrink, so a long label gives way before the coin and the amount do.
 */
const styles = StyleSheet.create({
  frame: { paddingHorizontal: spacing.md, paddingVertical: spacing.xl },
  card: {
    width: '100%',
    maxWidth: S(328),
    maxHeight: '100%',
    paddingTop: spacing.lg,
    borderRadius: S(14),
    overflow: 'hidden',
    ...gradientBackground('linear-gradient(#292600, #0D0D0D 47%)'),
  },
  glow: { position: 'absolute', top: 0, left: 0, right: 0, height: V(233) },
  illustration: { height: V(110), alignItems: 'center', justifyContent: 'center' },
  leftCoin: { position: 'absolute', top: V(8), left: S(48) },
  rightCoin: { position: 'absolute', top: V(56), right: S(56) },
  texts: { flexGrow: 0, marginTop: spacing.md, marginHorizontal: spacing.md },
  heading: { fontSize: M(20), fontWeight: '700', textAlign: 'center', color: theme.colors.text },
  accent: { color: GOLD_ACCENT },
  description: {
    marginTop: spacing.sm,
    fontSize: M(14),
    lineHeight: S(20),
    textAlign: 'center',
    color: theme.colors.text200,
  },
  amount: { fontWeight: '700', color: theme.colors.text },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: DEFAULT_CTA_HEIGHT,
    margin: spacing.md,
    marginTop: S(20),
    paddingHorizontal: spacing.sm,
    borderRadius: S(14),
    backgroundColor: theme.colors.text,
  },
  buttonText: {
    ...globalStyles.body,
    flexShrink: 0,
    fontWeight: '700',
    color: theme.colors.background,
  },
  action: { flexShrink: 1 },
  buttonCoin: { flexShrink: 0, marginHorizontal: S(4) },
});
