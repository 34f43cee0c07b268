/*
 * Shows a dialog for the session errors it knows and turns each button into an action on the
 * session. The error lives in the auth store, and its code picks a fixed problem whose two flags
 * decide on the buttons, the automatic attempts and whether the dialog may be dismissed. Clearing
 * the store's error is what closes the dialog, and a new error opens it again. Codes without an
 * entry are logged and cleared, so they draw nothing.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Dialog } from '@/components/dialogs/Dialog';
import { fade } from '@/components/dialogs/dialogMotion';
import { Text } from '@/components/text/Text';
import { logger } from '@/platform/diagnostics/logger';
import { S } from '@/platform/display/scaling';
import { AUTH_ERROR_CODES, useAuthStore } from '@/services/session/authStore';
import { refreshAuthToken } from '@/services/session/tokens';
import { signOut } from '@/session/signOut';
import { dismissRefreshTrouble, tryRefreshOnce } from '@/session/tokenManager';
import { palette } from '@/theme/palette';
import { spacing, theme } from '@/theme/theme';
import { FontFamily } from '@/theme/typography';

/**
 * The flags do more than choose buttons: canRetry also starts the timed attempts and decides how a
 * dismissal is carried out, and requiresLogout blocks dismissal.
 */
interface SessionProblem {
  title: string;
  message: string;
  canRetry: boolean;
  /** Signing out is the only way on. */
  requiresLogout: boolean;
}

/**
 * A code missing here counts as unknown and is cleared from the store without a dialog.
 * UNAUTHORIZED has both flags false, which leaves Dismiss as its only button.
 */
const PROBLEMS: ReadonlyMap<string, SessionProblem> = new Map([
  [
    AUTH_ERROR_CODES.AUTH_FAILED,
    {
      title: 'Authentication Failed',
      message: 'Your session has expired. Please sign in again to continue.',
      canRetry: false,
      requiresLogout: true,
    },
  ],
  [
    AUTH_ERROR_CODES.REFRESH_CONSECUTIVE_FAILURES,
    {
      title: 'Connection Issues',
      message:
        'Unable to refresh your session after multiple attempts. Please check your connection and try again.',
      canRetry: true,
      requiresLogout: false,
    },
  ],
  [
    AUTH_ERROR_CODES.UNAUTHORIZED,
    {
      title: 'Session Expired',
      message: 'Your session has expired. Please sign in again to continue.',
      canRetry: false,
      requiresLogout: false,
    },
  ],
  [
    AUTH_ERROR_CODES.REFRESH_FAILED,
    {
      title: 'Connection Issue',
      message: 'Having trouble refreshing your session. Your app may have limited functionality.',
      canRetry: true,
      requiresLogout: false,
    },
  ],
]);

const MOTION = fade();
/** The trouble is over soon after the server answers again, without a press. */
const ATTEMPTS_EVERY_MS = 4000;

/** Tells the user when the session itself is in trouble, and offers the ways on. */
export function AuthErrorHandler() {
  const error = useAuthStore((state) => state.error);
  const clearError = useAuthStore((state) => state.clearError);
  const [isRetrying, setIsRetrying] = useState(false);
  // The entries are created once, so the same code gives the same object on every render and does
  // not by itself run the effect again.
  const problem = error ? PROBLEMS.get(error.code) : undefined;

  useEffect(() => {
    if (!error) return;
    if (problem) {
      logger.log('[AuthErrorHandler] Showing error modal', error.code, error.message, problem);
      return;
    }
    logger.warn('[AuthErrorHandler] Unknown error code', error);
    // Without this the unknown error would stay in the store although nothing on screen could
    // remove it.
    clearError();
  }, [error, problem, clearError]);

  const canRetry = problem?.canRetry === true;
  // Depends on the flag, not on the error: going from REFRESH_FAILED to
  // REFRESH_CONSECUTIVE_FAILURES leaves the timer running. The first attempt comes after 4
  // seconds, and the timer ends when the problem goes, cannot be retried, or the component
  // unmounts.
  useEffect(() => {
    if (!canRetry) return;
    // A failed attempt is dropped silently, since the dialog is already open and the next tick
    // tries again.
    const attempts = setInterval(() => tryRefreshOnce().catch(() => undefined), ATTEMPTS_EVERY_MS);
    return () => clearInterval(attempts);
  }, [canRetry]);

  const retry = async () => {
    setIsRetrying(true);
    logger.log('[AuthErrorHandler] Attempting retry');
    // Must come before the refresh. The refresh may put a new error in the store, and clearing
    // afterwards would hide it.
    clearError();
    // This does not reject when the refresh fails, so the busy state is always taken back below.
    await refreshAgain();
    setIsRetrying(false);
  };

  // The error goes first, so the dialog is closed while signing out goes on unawaited.
  const leave = () => {
    logger.log('[AuthErrorHandler] User initiated logout from error modal');
    clearError();
    void signOut();
  };

  // Serves both the Dismiss button and the dialog's onClose, which the back press reaches. The
  // early return keeps AUTH_FAILED open until the user signs out.
  const dismiss = () => {
    if (problem?.requiresLogout) return;
    logger.log('[AuthErrorHandler] User dismissed non-critical error');
    if (canRetry) dismissRefreshTrouble();
    else clearError();
  };

  // Has to stay below the hooks, which React needs to run in the same order on every render.
  if (!problem) return null;
  return (
    <Dialog
      visible
      role="alertdialog"
      label={problem.title}
      motion={MOTION}
      onClose={dismiss}
      onBackdropPress={null}
      frameStyle={styles.frame}
      style={styles.card}
    >
      <Text style={styles.title}>{problem.title}</Text>
      <Text style={styles.message}>{problem.message}</Text>
      <View style={styles.buttons}>
        {canRetry && (
          <DialogButton
            label="Retry"
            onPress={() => void retry()}
            color={theme.colors.primary}
            isBusy={isRetrying}
          />
        )}
        {problem.requiresLogout ? (
          <DialogButton label="Sign Out" onPress={leave} color={theme.colors.error} />
        ) : (
          <DialogButton label="Dismiss" onPress={dismiss} />
        )}
      </View>
    </Dialog>
  );
}

/**
 * Tells three outcomes apart for the log. A refresh that keeps the old token resolves instead of
 * throwing, so the status must be looked at.
 */
async function refreshAgain(): Promise<void> {
  try {
    const { status } = await refreshAuthToken();
    if (status === 'stale-fallback') logger.warn('[AuthErrorHandler] Retry kept stale token');
    else logger.log('[AuthErrorHandler] Retry successful');
  } catch (failure) {
    logger.error('[AuthErrorHandler] Retry failed', failure);
  }
}

interface DialogButtonProps {
  label: string;
  onPress: () => void;
  /** Filled with it; outlined without one. */
  color?: string;
  isBusy?: boolean;
}

/**
 * While busy it takes no press, so a second retry cannot be started from it, and a spinner stands
 * in for the label.
 */
function DialogButton({ label, onPress, color, isBusy = false }: DialogButtonProps) {
  return (
    <Pressable
      aria-label={label}
      activeOpacity={0.8}
      disabled={isBusy}
      onPress={onPress}
      style={[styles.button, color ? { backgroundColor: color } : styles.outlined]}
    >
      {isBusy ? (
        <ActivityIndicator aria-label="Loading" size="small" color={theme.colors.white} />
      ) : (
        <Text style={styles.label}>{label}</Text>
      )}
    </Pressable>
  );
}

const { fontSize, fontWeight, lineHeight } = theme.typography;

/**
 * The theme's line height is a factor, whereas React Native expects a size, hence the
 * multiplication by the font size in the message style.
 */
const styles = StyleSheet.create({
  frame: { padding: spacing.lg },
  card: {
    width: '100%',
    maxWidth: S(400),
    padding: spacing.lg,
    borderRadius: theme.borderRadius.lg,
    backgroundColor: theme.colors.surface,
  },
  title: {
    marginBottom: spacing.sm,
    color: theme.colors.text,
    fontFamily: FontFamily.archivo.semiBold,
    fontSize: fontSize.lg,
    fontWeight: fontWeight.semibold,
    textAlign: 'center',
  },
  message: {
    marginBottom: spacing.lg,
    color: theme.colors.textSecondary,
    fontFamily: FontFamily.basierCircle.regular,
    fontSize: fontSize.md,
    lineHeight: fontSize.md * lineHeight.normal,
    textAlign: 'center',
  },
  buttons: { flexDirection: 'row', gap: spacing.md },
  button: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: S(44),
    borderRadius: theme.borderRadius.lg,
  },
  outlined: { borderWidth: theme.dimensions.borderWidth, borderColor: palette.ctaOutlineBorder },
  label: {
    color: theme.colors.white,
    fontFamily: FontFamily.basierCircle.semiBold,
    fontSize: fontSize.md,
    fontWeight: fontWeight.semibold,
  },
});
