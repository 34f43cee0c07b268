/*
 * Shows the welcome record as a bottom sheet in one of two looks, which `isCoinsV1Welcome`
 * chooses. Every way out goes through `leave` with a name, and that name selects the closing
 * motion. The plain look only closes; the coin look can also be claimed, which turns `exit` into
 * `claim` and thereby starts the coins from the avatar cluster. Both the closed dialog and the
 * completed flight report to `finish`.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import decoration from '@/assets/home/welcome-modal/bg-welcome.webp';
import coinsLogo from '@/assets/home/welcome-modal/logo.webp';
import logo from '@/assets/logo.webp';
import { CoinFlightLayer } from '@/components/coinFlight/CoinFlightLayer';
import { Pressable } from '@/components/controls/Pressable';
import { Dialog } from '@/components/dialogs/Dialog';
import type { DialogMotion } from '@/components/dialogs/dialogMotion';
import { CircleCloseIcon } from '@/components/icons/CircleCloseIcon';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { PromptButton } from '@/components/promptSheet/PromptButton';
import { PROMPT_SLIDE } from '@/components/promptSheet/PromptSheet';
import { type PromptProps, useDismissal } from '@/components/promptSheet/useDismissal';
import type { WelcomePopupData } from '@/components/welcome/welcomeFormat';
import { isCoinsV1Welcome, resolveWelcomePopupData } from '@/components/welcome/welcomePopup';
import { S } from '@/platform/display/scaling';
import { playCoinSound } from '@/screens/home/prompts/coinSound';
import { palette } from '@/theme/palette';
import { spacing } from '@/theme/theme';
import { useWelcomeClaimFlight } from './useWelcomeClaimFlight';
import { CoinsV1WelcomeBody, DefaultWelcomeBody } from './welcomeBodies';
import { welcomeStyles as styles } from './welcomeStyles';

/**
 * A claim fades the sheet out within 300 ms, so that it does not slide along under the flying
 * coins. `hide` takes no time and serves whenever no exit has been chosen.
 */
const MOTIONS = {
  close: PROMPT_SLIDE,
  claim: { ...PROMPT_SLIDE, closeMs: 300, to: { opacity: 0 } },
  hide: { ...PROMPT_SLIDE, closeMs: 0 },
} satisfies Record<string, DialogMotion>;

/** Greets the user on the first visit, as the record that onboarding has stored says. */
export function WelcomeModal(props: PromptProps) {
  // Read once and then kept, because dismissing the prompt removes the record from storage.
  // Reading it at each render could empty the sheet while it is still closing. Without a usable
  // record nothing is rendered.
  const [data] = useState(resolveWelcomePopupData);
  return data && <WelcomeSheet {...props} data={data} />;
}

export function WelcomeSheet({ data, ...prompt }: PromptProps & { data: WelcomePopupData }) {
  const { isOpen, exit, leave, finish } = useDismissal(prompt);
  const { coins, overlayRef, sourceRef } = useWelcomeClaimFlight(exit === 'claim', finish);
  const { top, bottom } = useSafeAreaInsets();
  // One flag decides the logo, the body, the button's style and what its press does. The layer for
  // the coins is mounted under the same flag, so a claim, which only this look offers, finds it in
  // place.
  const isCoinsV1 = isCoinsV1Welcome(data);

  const handleDismiss = () => leave('close');
  const handleClaim = () => {
    playCoinSound();
    leave('claim');
  };

  // An empty title falls back to "Welcome" too, as the dialog needs a spoken name. The top inset
  // pads the frame rather than the sheet, which keeps a sheet of full height below the status bar,
  // while the bottom inset belongs to the sheet so that its background reaches the screen's edge.
  return (
    <Dialog
      isUnasked
      visible={isOpen}
      label={data.title || 'Welcome'}
      motion={MOTIONS[exit ?? 'hide']}
      placement="bottom"
      onClose={handleDismiss}
      onClosed={finish}
      lingers={exit === 'claim'}
      overlay={isCoinsV1 && <CoinFlightLayer coins={coins} layerRef={overlayRef} />}
      backdropColor="rgba(0, 0, 0, 0.6)"
      frameStyle={{ paddingTop: top }}
      style={[styles.sheet, { paddingBottom: bottom + spacing.md }]}
    >
      <View style={styles.decoration}>
        <OptimizedImage source={decoration} resizeMode="contain" style={styles.filling} />
      </View>
      <WelcomeModalHeader
        coinsLogoUrl={data.logo_url}
        isCoinsV1={isCoinsV1}
        onClose={handleDismiss}
      />
      <ScrollView bounces={false} style={styles.scroller} contentContainerStyle={styles.body}>
        {isCoinsV1 ? (
          <CoinsV1WelcomeBody data={data} clusterRef={sourceRef} />
        ) : (
          <DefaultWelcomeBody data={data} />
        )}
      </ScrollView>
      <PromptButton
        title={data.cta_label ?? 'I understand'}
        activeOpacity={0.85}
        style={isCoinsV1 ? styles.claim : styles.button}
        titleStyle={isCoinsV1 ? styles.claimTitle : styles.buttonTitle}
        onPress={isCoinsV1 ? handleClaim : handleDismiss}
      />
    </Dialog>
  );
}

interface WelcomeModalHeaderProps {
  coinsLogoUrl?: string;
  isCoinsV1: boolean;
  onClose: () => void;
}

function WelcomeModalHeader({ coinsLogoUrl, isCoinsV1, onClose }: WelcomeModalHeaderProps) {
  // The bundled logo depends on the look. An address from the record replaces it only in the coin
  // look, and a missing or empty one leaves the bundled picture.
  const ownLogo = isCoinsV1 ? coinsLogo : logo;
  return (
    <View style={styles.header}>
      <OptimizedImage
        {...(isCoinsV1 && coinsLogoUrl ? { uri: coinsLogoUrl } : { source: ownLogo })}
        resizeMode="contain"
        style={isCoinsV1 ? styles.coinsLogo : styles.logo}
      />
      <Pressable
        aria-label="Close"
        activeOpacity={0.8}
        hitSlop={12}
        style={styles.close}
        onPress={onClose}
      >
        <CircleCloseIcon size={S(22)} circleFill="#FFFFFF1A" xFill={palette.neutral[100]} />
      </Pressable>
    </View>
  );
}
