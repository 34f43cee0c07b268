import { useState } from 'react';
import { View } from 'react-native';
import { WideButton } from '@/components/controls/WideButton';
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
        <WideButton title="Try again" loading={isAsking} onPress={tryAgain} />
        {onBack && (
          <WideButton title="Go back" isOutlined onPress={onBack} textStyle={styles.backTitle} />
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
  backTitle: { color: colors.text },
}));
