/*
 * Shows the guide handed over in the route params and loads nothing itself. The body is a card
 * holding either rendered markdown or an optional title with plain text, as `content.type`
 * decides. The arrow in the header and the button at the bottom share one `close` function, so
 * both leave the screen the same way. Colours and spacing come from the theme through `useStyles`.
 */
import { ScrollView, StatusBar, View } from 'react-native';
import { WideButton } from '@/components/controls/WideButton';
import { Header } from '@/components/header/ScreenHeader';
import { Markdown } from '@/components/markdown/Markdown';
import { playGuideSheets } from '@/components/markdown/storyMarkdown';
import { Text } from '@/components/text/Text';
import type { ScreenProps } from '@/navigation/routes';
import { useScreenBack } from '@/navigation/useScreenBack';
import { S } from '@/platform/display/scaling';
import { useTheme } from '@/theme/ThemeProvider';
import type { Theme } from '@/theme/theme';
import { themedStyles } from '@/theme/themedStyles';
import { typographyTokens } from '@/theme/typography';

/** How a story is played, over the whole screen. */
export function PlayGuideScreen({ route }: ScreenProps<'PlayGuide'>) {
  // `playGuide` itself must be present, since destructuring undefined would throw. Its `header`
  // and `content` may be missing and are read with `?.` below.
  const { header, content, cta_label } = route.params.playGuide;
  const styles = useStyles();
  const { colors } = useTheme();
  const close = useScreenBack();
  // A missing description becomes an empty string, so the markdown and the plain branch both
  // receive a string.
  const description = content?.description ?? '';
  // Used in two places: as the body of a guide that is not markdown, and as the `fallback` given
  // to `Markdown`.
  const plainText = <Text style={styles.text}>{description}</Text>;

  return (
    <View testID="play_guide_screen" style={styles.screen}>
      <StatusBar backgroundColor={colors.background} barStyle="light-content" />
      <Header leftIcon="arrow-left" title={header?.label} showBorder onLeftPress={close} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <View style={styles.card}>
          {content?.type === 'markdown' ? (
            <Markdown value={description} sheet={playGuideSheets.dark} fallback={plainText} />
          ) : (
            <>
              {content?.title ? <Text style={styles.title}>{content.title}</Text> : null}
              {plainText}
            </>
          )}
        </View>
      </ScrollView>
      <View style={styles.footer}>
        <WideButton
          title={cta_label || 'Got it!'}
          onPress={close}
          style={styles.button}
          textStyle={styles.buttonTitle}
        />
      </View>
    </View>
  );
}

/**
 * This can name `makeStyles` before its definition because function declarations are hoisted. A
 * `const` arrow function in its place would throw when the module loads.
 */
const useStyles = themedStyles(makeStyles);

function makeStyles({ colors, spacing, borderRadius }: Theme) {
  return {
    screen: { flex: 1, backgroundColor: colors.background },
    content: { paddingHorizontal: spacing.md, paddingTop: spacing.md },
    card: {
      paddingVertical: S(10),
      paddingHorizontal: spacing.md,
      borderRadius: borderRadius.lg,
      backgroundColor: colors.surface,
    },
    title: { ...typographyTokens.heading3, marginBottom: spacing.sm, color: colors.white },
    text: typographyTokens.para1,
    footer: { padding: spacing.md, paddingTop: spacing.sm },
    button: { backgroundColor: colors.white },
    buttonTitle: { ...typographyTokens.body1Strong, color: colors.background },
  };
}
