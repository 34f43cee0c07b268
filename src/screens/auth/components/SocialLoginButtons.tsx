/*
 * Draws one button for each social method in the order given, and looks up its action, loading
 * flag and label by the method's name. While one sign-in runs, its button shows a spinner and the
 * whole list takes no press, so a second one cannot start from here.
 */
import { View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Loader } from '@/components/loader/Loader';
import { Text } from '@/components/text/Text';
import type { SocialMethod } from '../authLayout';
import type { SocialActions, SocialLoading } from '../controllers/useSocialSignIn';
import { styles } from '../styles';
import { SOCIAL_METHOD_A11Y_LABEL, SocialMethodLabel } from './SocialMethodLabel';

export interface SocialLoginButtonsProps {
  /**
   * The names are also the render keys, so each may appear only once.
   */
  methods: readonly SocialMethod[];
  actions: SocialActions;
  loading: SocialLoading;
  /** Another sign-in is under way. */
  disabled?: boolean;
  showTitle?: boolean;
}

export function SocialLoginButtons({
  methods,
  actions,
  loading,
  disabled = false,
  showTitle = true,
}: SocialLoginButtonsProps) {
  // One true flag blocks all buttons: with google true and apple false, Apple is disabled too,
  // though only Google shows a spinner.
  const isDisabled = disabled || Object.values(loading).some(Boolean);
  return (
    <View style={styles.socialLoginContainer}>
      {showTitle && <Text style={styles.socialLoginTitle}>Login to continue</Text>}
      {methods.map((method) => (
        <Pressable
          key={method}
          aria-label={SOCIAL_METHOD_A11Y_LABEL[method]}
          aria-busy={loading[method]}
          activeOpacity={0.8}
          disabled={isDisabled}
          style={styles.socialLoginButton}
          onPress={actions[method]}
        >
          {loading[method] ? (
            <Loader size="medium" />
          ) : (
            <SocialMethodLabel method={method} tone="onDark" />
          )}
        </Pressable>
      ))}
    </View>
  );
}
