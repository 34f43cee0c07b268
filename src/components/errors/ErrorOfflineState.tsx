/*
 * Fills a screen with an optional header and one of two notices. It does not watch the network
 * itself, as `LostContent` does: the caller says through `isOffline` which notice fits, and
 * `onRetry` goes on to either.
 */
import { View } from 'react-native';
import { Header } from '@/components/header/ScreenHeader';
import { themedStyles } from '@/theme/themedStyles';
import { ErrorNotice } from './ErrorNotice';
import { OfflineIllustration } from './OfflineIllustration';

interface ErrorOfflineStateProps {
  isOffline?: boolean;
  /**
   * Not used while `isOffline` is true; empty or null gives the general message.
   */
  errorMessage?: string | null;
  showHeader?: boolean;
  /** Without one the header shows the logo. */
  headerTitle?: string;
  onRetry?: () => void;
}

/** Takes the place of a screen whose content could not be loaded. */
export function ErrorOfflineState({
  isOffline = false,
  errorMessage,
  showHeader = true,
  headerTitle = '',
  onRetry,
}: ErrorOfflineStateProps) {
  const styles = useStyles();
  return (
    <View style={styles.screen}>
      {showHeader && <Header title={headerTitle} showLogo={!headerTitle} showBorder={false} />}
      {isOffline ? (
        <OfflineIllustration onRetry={onRetry} />
      ) : (
        <ErrorNotice message={errorMessage} onRetry={onRetry} />
      )}
    </View>
  );
}

const useStyles = themedStyles(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.background },
}));
