import {
  type NavigationProp,
  type ParamListBase,
  useFocusEffect,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { useCallback } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Button } from '@/components/controls/Button';
import { Text } from '@/components/text/Text';
import { ROOT_STACK_SCREENS } from '@/config/routeNames';
import { botSlugOf } from '@/navigation/botSlugOf';
import { onBackPress } from '@/platform/input/backPress';
import { palette } from '@/theme/palette';
import { spacing, theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import { asRecord } from '@/values/records';

/** Stands in for a screen that is still to be built: says where the user is, and leads back. */
export function PendingScreen() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { name, params } = useRoute();
  const character = characterOf(params);
  const isTab = navigation.getState()?.type === 'tab';

  // A link can open a screen with nothing under it.
  const goBack = () => {
    if (navigation.canGoBack()) navigation.goBack();
    else navigation.reset({ index: 0, routes: [{ name: ROOT_STACK_SCREENS.MAIN }] });
  };

  // The button of a phone leaves the app when no screen takes it; a browser's goes back by itself.
  useFocusEffect(
    useCallback(() => {
      if (isTab || Platform.OS === 'web') return;
      return onBackPress(() => {
        if (!navigation.canGoBack()) return false;
        navigation.goBack();
        return true;
      });
    }, [isTab, navigation]),
  );

  return (
    <SafeAreaView style={styles.screen}>
      <Text style={styles.title} role="heading">
        {name}
      </Text>
      {character && <Text style={styles.character}>{character}</Text>}
      {!isTab && <Button title="Back" onPress={goBack} style={styles.back} />}
    </SafeAreaView>
  );
}

function characterOf(params: object | undefined): string | undefined {
  const { name } = asRecord(asRecord(params).bot);
  return typeof name === 'string' && name ? name : botSlugOf(params);
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.md,
    padding: spacing.lg,
    backgroundColor: theme.colors.background,
  },
  title: { ...typographyTokens.heading1, color: theme.colors.text },
  character: { ...typographyTokens.para1, color: theme.colors.textSecondary },
  back: {
    width: 'auto',
    minWidth: 160,
    borderWidth: 1,
    borderColor: palette.ctaOutlineBorder,
    backgroundColor: palette.transparent,
  },
});
