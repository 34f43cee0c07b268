/*
 * Connects the QR sign-in store to a bottom sheet. The store says whether the sheet is visible and
 * counts its openings in `openNonce`; closing the sheet or its error boundary answers with `deny`,
 * so a dismissed request isn't left open. Requests that had to wait are taken up from here once
 * the user is ready.
 */
import { useEffect } from 'react';
import { BottomSheetOverlay } from '@/components/bottomSheet/BottomSheetOverlay';
import { OverlayBoundary } from '@/components/errors/OverlayBoundary';
import { QrLoginSheet } from '@/screens/qr-login/QrLoginSheet';
import { useIsAuthenticated } from '@/services/session/authStore';
import { useIsOnboardingComplete } from '@/services/session/onboardingStore';
import { useQrLoginStore } from '@/session/qrLogin/qrLoginStore';
import { useTheme } from '@/theme/ThemeProvider';

/** The sheet in which the user lets a browser sign in, over whatever screen is open. */
export function QrLoginOverlay() {
  const { colors } = useTheme();
  const visible = useQrLoginStore((state) => state.visible);
  const openNonce = useQrLoginStore((state) => state.openNonce);
  const deny = useQrLoginStore((state) => state.deny);
  const isAuthenticated = useIsAuthenticated();
  const isOnboardingComplete = useIsOnboardingComplete();

  // Both conditions must hold. If onboarding ends after sign-in, the effect runs again at that
  // moment and resumes then.
  useEffect(() => {
    if (isAuthenticated && isOnboardingComplete) useQrLoginStore.getState().resumePendingIfAny();
  }, [isAuthenticated, isOnboardingComplete]);

  // Most runs never ask for it.
  if (openNonce === 0) return null;
  // Past the first opening, the sheet stays mounted and `visible` alone shows or hides it. A new
  // nonce also resets the boundary, so an earlier failure doesn't block the next request.
  return (
    <OverlayBoundary name="QrLogin" resetKey={openNonce} onClose={deny}>
      <BottomSheetOverlay
        visible={visible}
        aria-label="Web sign-in"
        openNonce={openNonce}
        onClose={deny}
        wrapContent
        showCloseButton={false}
        sheetBackgroundColor={colors.background}
      >
        <QrLoginSheet />
      </BottomSheetOverlay>
    </OverlayBoundary>
  );
}
