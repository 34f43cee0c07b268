/*
 * Shows an icon, with the alt text below it if there is any, in the middle of the frame around it.
 * `MarkdownPicture` uses it for an empty address and as the fallback of its image.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { themedStyles } from '@/theme/themedStyles';
import { typographyTokens } from '@/theme/typography';

/** Fills the frame of a picture that has not come with what it would show. */
export function MissingPicture({ alt }: { alt?: string }) {
  const styles = useStyles();
  return (
    <View aria-hidden style={styles.frame}>
      <Icon name="image-outline" size={S(28)} color={styles.alt.color} />
      {alt ? (
        <Text numberOfLines={3} style={styles.alt}>
          {alt}
        </Text>
      ) : null}
    </View>
  );
}

/**
 * The absolute fill adds no size of its own, so the parent has to bring its width and height.
 */
const useStyles = themedStyles(({ colors, spacing }) => ({
  frame: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.xs,
    padding: spacing.md,
    backgroundColor: colors.gridItemBackground,
  },
  alt: { ...typographyTokens.body3, color: colors.textSecondary, textAlign: 'center' },
}));
