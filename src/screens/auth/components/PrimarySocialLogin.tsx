/*
 * Draws the sign-in face that puts one social method first, with an optional badge above it and
 * optional ways to the phone number and to other methods below. Props alone decide what shows: a
 * non-empty label brings the badge, and each callback brings its own button. No state is kept
 * here, so progress and blocking come from the caller.
 */
import { View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Loader } from '@/components/loader/Loader';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import type { SocialMethod } from '../authLayout';
import { styles } from '../styles';
import { LoginBadgePill } from './LoginBadgePill';
import { PhoneMark } from './methodMarks';
import { OtherMethodsLink } from './OtherMethodsLink';
import { SOCIAL_METHOD_A11Y_LABEL, SocialMethodLabel } from './SocialMethodLabel';

/**
 * Serves as both the visible text and the accessibility label, so the two cannot drift apart.
 */
const PHONE_LABEL = 'Continue with Phone Number';

interface PrimarySocialLoginProps {
  method: SocialMethod;
  onPress: () => void;
  /**
   * The main button's own sign-in is running: it shows a spinner and takes no press. The phone
   * button and the link stay open unless `disabled` is set too.
   */
  loading?: boolean;
  /**
   * Null, undefined and an empty string all mean no badge, and then the container keeps its plain
   * style.
   */
  badgeLabel?: string | null;
  /** The ways to sign in otherwise; each shows when it leads somewhere. */
  onOtherMethods?: () => void;
  onPhonePress?: () => void;
  /** Another sign-in is under way. */
  disabled?: boolean;
}

export function PrimarySocialLogin({
  method,
  onPress,
  loading = false,
  badgeLabel,
  onOtherMethods,
  onPhonePress,
  disabled = false,
}: PrimarySocialLoginProps) {
  return (
    <View
      style={[styles.primarySocialContainer, badgeLabel && styles.primarySocialContainerWithBadge]}
    >
      <View style={styles.primarySocialCtaBlock}>
        {badgeLabel ? (
          <LoginBadgePill label={badgeLabel} style={styles.primarySocialBadge} />
        ) : null}
        <Pressable
          aria-label={SOCIAL_METHOD_A11Y_LABEL[method]}
          aria-busy={loading}
          activeOpacity={0.8}
          disabled={disabled || loading}
          style={styles.primarySocialButton}
          onPress={onPress}
        >
          {loading ? (
            <Loader size="small" color={palette.neutral[1000]} />
          ) : (
            <SocialMethodLabel method={method} tone="onLight" />
          )}
        </Pressable>
      </View>
      {onPhonePress && (
        <Pressable
          aria-label={PHONE_LABEL}
          activeOpacity={0.8}
          disabled={disabled}
          style={[styles.socialLoginButton, styles.primaryPhoneButton]}
          onPress={onPhonePress}
        >
          <PhoneMark size={S(22)} color={palette.white} />
          <Text style={styles.socialLoginButtonText}>{PHONE_LABEL}</Text>
        </Pressable>
      )}
      {onOtherMethods && <OtherMethodsLink disabled={disabled} onPress={onOtherMethods} />}
    </View>
  );
}
