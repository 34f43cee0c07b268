import { firePostAuthAnalyticsEvents, trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS } from '@/services/analytics/events';
import { type AccountScope, accountScope } from '@/services/session/accountScope';
import { getUserConfig, setUserConfig } from '@/services/userConfig/userConfigCache';
import { signInWithOTP } from '@/session/signIn';

const SUCCESS_DELAY_MS = 150;

interface CodeVerification {
  phoneNumber: string;
  code: string;
  /** The code was read from a text message. */
  autoRead: boolean;
  onVerifySuccess?: () => void;
}

/**
 * Signs in with the code. It needs no screen: a successful sign-in closes the one that started it,
 * and a sign-out in between ends it quietly.
 */
export async function verifyCode(verification: CodeVerification): Promise<void> {
  const { phoneNumber, code, autoRead, onVerifySuccess } = verification;
  const account = accountScope();
  const { isCurrent } = account;

  trackEvent(ANALYTICS_EVENTS.OTP_VERIFIED, { autoRead: String(autoRead) });
  const isSignedIn = await signInWithOTP(phoneNumber, code);
  if (!isSignedIn || !isCurrent()) return;

  firePostAuthAnalyticsEvents('phone');
  await storePhone(`+91${phoneNumber}`, isCurrent);
  if (isCurrent()) scheduleOtpVerifySuccess(account, onVerifySuccess);
}

export function scheduleOtpVerifySuccess(account: AccountScope, callback?: () => void): void {
  if (callback) setTimeout(account.guard(callback), SUCCESS_DELAY_MS);
}

/** The profile form shows the number before the server's configuration has arrived. */
async function storePhone(phone: string, isCurrent: () => boolean): Promise<void> {
  const config = await getUserConfig();
  await setUserConfig(
    config?.user
      ? { ...config, user: { ...config.user, phone } }
      : {
          user: { name: null, phone },
          support: { phone: null, email: null, whatsapp: null, share_text: null, join_group: null },
        },
    isCurrent,
  );
}
