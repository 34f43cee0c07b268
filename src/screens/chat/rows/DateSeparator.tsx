/*
 * Renders a centred pill with the label it is given; the caller formats the text, and the colours
 * follow the theme mode.
 */
import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { M, S, V } from '@/platform/display/scaling';
import { themedStyles } from '@/theme/themedStyles';

/** The day, above its first message. */
export function DateSeparator({ label }: { label: string }) {
  const styles = useStyles();
  return (
    <View testID="date_separator" style={styles.pill}>
      <Text style={styles.label}>{label}</Text>
    </View>
  );
}

/**
 * Any mode other than `light` gets the dark look. The light background is slightly transparent, at
 * 0.92, while the dark one is opaque. The shadow's offset and blur are fixed pixels, unlike the
 * spacing, which goes through the scaling helpers.
 */
const useStyles = themedStyles(({ colors, borderRadius, typography, mode }) => ({
  pill: {
    alignSelf: 'center',
    marginTop: V(6),
    marginBottom: V(8),
    paddingHorizontal: S(12),
    paddingVertical: V(4),
    borderRadius: borderRadius.md,
    backgroundColor: mode === 'light' ? 'rgba(255, 255, 255, 0.92)' : '#1A1A1A',
    boxShadow: `0 1px 2px rgba(16, 24, 40, ${mode === 'light' ? 0.08 : 0.05})`,
  },
  label: {
    fontSize: M(12),
    lineHeight: M(16),
    fontWeight: typography.fontWeight.medium,
    textAlign: 'center',
    color: mode === 'light' ? '#212121' : colors.white,
  },
}));
