/*
 * Shows the route's own name as a heading and, if the params tell of a character, that one's name
 * or slug below it. Whether there is a back button depends on the kind of navigator that holds the
 * screen, so the same component can serve as a tab and as a stacked screen.
 */
import { useNavigationState, useRoute } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Button } from '@/components/controls/Button';
import { Text } from '@/components/text/Text';
import { botSlugOf } from '@/navigation/botSlugOf';
import { useScreenBack } from '@/navigation/useScreenBack';
import { palette } from '@/theme/palette';
import { spacing, theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import { asRecord } from '@/values/records';

/** Stands in for a screen that is still to be built: says where the user is, and leads back. */
export function PendingScreen() {
  const { name, params } = useRoute();
  const character = characterOf(params);
  // This is the state of the navigator directly around the screen. A tab has nothing beneath it to
  // go back to, so it gets no button.
  const isTab = useNavigationState((state) => state.type === 'tab');

  return (
    <SafeAreaView style={styles.screen}>
      <Text style={styles.title} role="heading">
        {name}
      </Text>
      {character && <Text style={styles.character}>{character}</Text>}
      {!isTab && <BackButton />}
    </SafeAreaView>
  );
}

/**
 * A component of its own, because `useScreenBack` is a hook and may not be called conditionally
 * inside `PendingScreen`.
 */
function BackButton() {
  return <Button title="Back" onPress={useScreenBack()} style={styles.back} />;
}

/**
 * Params of `{ bot: { name: 'Meera' } }` give 'Meera'. If the name is empty or not text, or there
 * is no bot, `botSlugOf` decides. The nested `asRecord` lets missing params through without a
 * throw.
 */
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
