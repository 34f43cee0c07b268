/*
 * Draws what stands inside a social sign-in button, coloured for a light or a dark face, and holds
 * the labels for screen readers. The button components put such a label on their pressable and
 * place this content inside it.
 */
import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import type { SocialMethod } from '../authLayout';
import { styles } from '../styles';
import { AppleMark, GoogleMark, TruecallerWordmark } from './methodMarks';

/**
 * The record type demands an entry for each method, so a new one does not compile without its
 * label. Google and Apple show this text as well.
 */
export const SOCIAL_METHOD_A11Y_LABEL: Record<SocialMethod, string> = {
  google: 'Continue with Google',
  apple: 'Continue with Apple',
  truecaller: 'Login via Truecaller',
};

const ICON_SIZE = S(22);

interface SocialMethodLabelProps {
  method: SocialMethod;
  /** The face of the button that it stands on. */
  tone: 'onLight' | 'onDark';
}

export function SocialMethodLabel({ method, tone }: SocialMethodLabelProps) {
  const isOnLight = tone === 'onLight';
  // Handled first, because its name is drawn and not written. Below this branch two methods
  // remain, so the icon needs a single choice.
  if (method === 'truecaller') {
    return (
      <View style={styles.truecallerLabelRow}>
        <Text style={isOnLight ? styles.primarySocialButtonText : styles.truecallerText}>
          Login via
        </Text>
        <TruecallerWordmark
          color={isOnLight ? palette.info[600] : palette.info[300]}
          style={styles.truecallerWordmark}
        />
      </View>
    );
  }
  // A fragment adds no view, so the icon and the text are laid out directly by the button's style.
  return (
    <>
      {method === 'google' ? (
        <GoogleMark size={ICON_SIZE} />
      ) : (
        <AppleMark size={ICON_SIZE} color={isOnLight ? palette.black : palette.white} />
      )}
      <Text style={[styles.socialLoginButtonText, isOnLight && styles.primarySocialButtonText]}>
        {SOCIAL_METHOD_A11Y_LABEL[method]}
      </Text>
    </>
  );
}
