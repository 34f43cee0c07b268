/*
 * Draws a message as a card with its assets on top and its words below. Without assets, a thin
 * shining line marks the upper edge instead. The title is drawn only above a text that is not
 * blank; without such a text it still reaches the carousel, which names its tiles by it.
 */
import { View } from 'react-native';
import { gradientBackground } from '@/components/surfaces/gradientBackground';
import { Text } from '@/components/text/Text';
import { linesFor, S } from '@/platform/display/scaling';
import type { ChatMessage } from '@/services/chat/chatMessage';
import { palette } from '@/theme/palette';
import { themedStyles } from '@/theme/themedStyles';
import { typographyTokens } from '@/theme/typography';
import { SceneAssetCarousel } from './SceneAssetCarousel';

/** The card that tells where a story goes on. */
export function SceneMessage({ item: { text, header, assets } }: { item: ChatMessage }) {
  const styles = useStyles();
  // A header of blanks becomes an empty string, which counts as no title here and in the carousel.
  const title = header?.trim();

  return (
    <View testID="scene_card" style={styles.card}>
      {assets?.length ? (
        <SceneAssetCarousel assets={assets} title={title} />
      ) : (
        <View style={styles.hairline} />
      )}
      {text.trim() ? (
        <View style={styles.body}>
          {title ? (
            <Text numberOfLines={linesFor(1)} style={styles.title}>
              {title}
            </Text>
          ) : null}
          <Text style={styles.description}>{text}</Text>
        </View>
      ) : null}
    </View>
  );
}

/**
 * The card clips its content, so that tiles and hairline follow its round corners. The hairline is
 * placed absolutely and takes no room from the text.
 */
const useStyles = themedStyles(({ mode, spacing, borderRadius }) => {
  const isLight = mode === 'light';
  const color = isLight ? palette.neutral[900] : palette.white;
  // The ends have the sheen's own colour at zero opacity, so the line fades out without a change
  // of hue.
  const clear = isLight ? 'rgba(0,0,0,0)' : 'rgba(255,255,255,0)';
  const sheen = isLight ? 'rgba(0,0,0,0.15)' : 'rgba(255,255,255,0.3)';

  return {
    card: {
      overflow: 'hidden',
      marginTop: spacing.xs,
      marginBottom: spacing.md,
      borderRadius: borderRadius.xl,
      borderWidth: 1,
      borderColor: palette.neutral[isLight ? 200 : 900],
      backgroundColor: isLight ? palette.neutral[0] : palette.background,
    },
    hairline: {
      position: 'absolute',
      top: 0,
      left: 0,
      right: 0,
      height: 1.5,
      ...gradientBackground(`linear-gradient(to right, ${clear}, ${sheen}, ${clear})`),
    },
    body: { paddingHorizontal: spacing.md, paddingTop: spacing.sm, paddingBottom: S(10) },
    title: { ...typographyTokens.para1Strong, fontWeight: isLight ? '600' : '700', color },
    description: { ...typographyTokens.para1, color },
  };
});
