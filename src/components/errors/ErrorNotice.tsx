/*
 * Draws the large failure notice shared by the offline, lost-content and failed-screen views. A
 * caller gives what it knows and the gaps are filled: a standard title, a general message, and a
 * retry link only if there is something to call. `OfflineIllustration` sets its own title, while
 * `FailedScreen` leaves out the link and puts buttons below.
 */
import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { themedStyles } from '@/theme/themedStyles';
import { FontFamily } from '@/theme/typography';
import { RetryLink } from './LoadFailure';
import { LostConnectionDrawing } from './LostConnectionDrawing';

/**
 * `OverlayBoundary` shows the same words in its toast, and the test of `ErrorOfflineState` spells
 * them out.
 */
export const GENERAL_ERROR_MESSAGE = 'Something went wrong. Please try again later.';

/** A drawing, a title and a message in the middle of the room that is left. */
export function ErrorNotice({
  title = 'Something Went Wrong',
  message,
  onRetry,
}: {
  title?: string;
  /**
   * Null, undefined and an empty string all give the general message.
   */
  message?: string | null;
  onRetry?: () => void;
}) {
  const styles = useStyles();
  return (
    <View style={styles.notice}>
      <LostConnectionDrawing size={S(240)} />
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <Text style={styles.message}>{message || GENERAL_ERROR_MESSAGE}</Text>
      {onRetry && <RetryLink onPress={onRetry} />}
    </View>
  );
}

const useStyles = themedStyles(({ mode, colors, spacing }) => ({
  notice: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.lg,
    paddingVertical: spacing.xl,
  },
  title: {
    marginTop: spacing.lg,
    marginBottom: spacing.sm,
    color: colors.text,
    fontFamily: FontFamily.archivo.bold,
    fontSize: S(20),
    fontWeight: '700',
    textAlign: 'center',
  },
  message: {
    paddingHorizontal: spacing.md,
    // Grey on a light ground would be too faint to read.
    color: mode === 'dark' ? colors.textSecondary : colors.text,
    fontSize: S(14),
    opacity: 0.7,
    marginBottom: spacing.sm,
    textAlign: 'center',
  },
}));
