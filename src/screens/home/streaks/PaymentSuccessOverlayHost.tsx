/*
 * Shows the daily streak celebration above everything else on the screen while the shared store
 * calls for it. Continuing, by hand or by itself, calls the store's `hide`, and the next render
 * gives null.
 */
import { StyleSheet, View } from 'react-native';
import { CoinPurchaseSuccessView } from './CoinPurchaseSuccessView';
import { usePaymentSuccessOverlayStore } from './paymentSuccessOverlayStore';

export function PaymentSuccessOverlayHost() {
  const { visible, coinInfo, variant, streak, hide } = usePaymentSuccessOverlayStore();
  if (!visible || !coinInfo || variant !== 'dailyStreak') return null;

  // A missing delay counts as 0, and 0 means that the celebration waits for the user.
  const autoDismissMs = streak?.autoDismissMs ?? 0;
  return (
    <View style={styles.host}>
      <CoinPurchaseSuccessView
        info={coinInfo}
        streak={streak}
        autoContinue={autoDismissMs > 0}
        autoContinueMs={autoDismissMs > 0 ? autoDismissMs : undefined}
        showCountdown={false}
        onContinue={hide}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  /** As high as the sheets, which come before it. */
  host: { ...StyleSheet.absoluteFill, zIndex: 999, elevation: 999 },
});
