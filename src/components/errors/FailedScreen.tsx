import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/controls/Button';
import { S } from '@/platform/display/scaling';
import { askAnew } from '@/services/askAnew';
import { themedStyles } from '@/theme/themedStyles';
import { ErrorNotice } from './ErrorNotice';

/** Takes the place of a screen that could not be drawn. Another try draws newly loaded data. */
export function FailedScreen({ onRetry, onBack }: { onRetry: () => void; onBack?: () => void }) {
  const styles = useStyles();
  const [isAsking, setIsAsking] = useState(false);
  const tryAgain = async () => {
    setIsAsking(true);
    await askAnew();
    setIsAsking(false);
    onRetry();
  };
  return (
    <View style={styles.screen}>
      <View role="alert" style={styles.notice}>
        <ErrorNotice message="We couldn't show this screen." />
      </View>
      <View style={styles.buttons}>
        <Button title="Try again" loading={isAsking} onPress={tryAgain} style={styles.button} />
        {onBack && (
          <Button
            title="Go back"
            onPress={onBack}
            style={[styles.button, styles.outlined]}
            textStyle={styles.outlinedTitle}
          />
        )}
      </View>
    </View>
  );
}

const useStyles = themedStyles(({ colors, spacing }) => ({
  // All of it in the middle, where no tab bar covers the buttons.
  screen: { flex: 1, justifyContent: 'center', backgroundColor: colors.background },
  notice: { height: S(390) },
  buttons: { gap: spacing.sm, paddingHorizontal: spacing.xl },
  button: { marginBottom: 0 },
  outlined: { borderWidth: 1, borderColor: colors.border, backgroundColor: 'transparent' },
  outlinedTitle: { color: colors.text },
}));
