/*
 * Draws the button that an unavailable bot's notice can carry and opens its link in the place of
 * the current screen. A press gives navigateFromDeepLink an object whose only method is navigate.
 * Each route asked of it goes through replacingAction, which picks the stack action by the route's
 * name and by whether anything lies beneath, and the result is dispatched on the surrounding
 * navigator.
 */
import { CommonActions, StackActions, useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Text } from '@/components/text/Text';
import { ROOT_STACK_SCREENS } from '@/config/routeNames';
import { heightFor, M, S, V } from '@/platform/display/scaling';
import type { BotUnavailableDoc } from '@/services/chat/unavailableBot';
import { palette } from '@/theme/palette';
import { navigateFromDeepLink } from './navigateFromDeepLink';

const { MAIN } = ROOT_STACK_SCREENS;

/** Leads away from an unavailable bot: the link's screen takes this one's place, so back never returns. */
export function BotUnavailableCta({ cta }: Pick<BotUnavailableDoc, 'cta'>) {
  const navigation = useNavigation();
  // The hook above has to run on every render, so this exit comes after it.
  if (!cta) return null;

  const navigate = (name: string, params?: object) =>
    navigation.dispatch(replacingAction({ name, params }, navigation.canGoBack()));

  return (
    <Pressable
      testID="bot_unavailable_cta"
      aria-label={cta.label}
      onPress={() => navigateFromDeepLink({ navigate }, cta.link)}
      style={styles.button}
    >
      <Text style={styles.label}>{cta.label}</Text>
    </Pressable>
  );
}

function replacingAction(route: { name: string; params?: object }, canGoBack: boolean) {
  if (route.name === MAIN) return CommonActions.reset({ index: 0, routes: [route] });
  if (canGoBack) return StackActions.replace(route.name, route.params);
  // With nothing beneath, the tabs go under the link's screen: a route X gives [MAIN, X] with
  // index 1, so back from X lands on the tabs.
  return CommonActions.reset({ index: 1, routes: [{ name: MAIN }, route] });
}

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: S(64),
    minHeight: heightFor(28),
    marginTop: V(14),
    paddingHorizontal: S(20),
    borderRadius: M(12),
    // Shows on light paper only.
    borderWidth: 1,
    borderColor: palette.neutral[100],
    backgroundColor: palette.neutral[50],
  },
  label: { color: palette.black, fontSize: S(14), fontWeight: '600' },
});
