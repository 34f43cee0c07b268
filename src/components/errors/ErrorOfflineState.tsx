import { View } from 'react-native';
import { Header } from '@/components/header/ScreenHeader';
import { themedStyles } from '@/theme/themedStyles';
import { ErrorNotice } from './ErrorNotice';

interface ErrorOfflineStateProps {
  isOffline?: boolean;
  errorMessage?: string | null;
  showHeader?: boolean;
  /** Without one the header shows the logo. */
  headerTitle?: string;
}

/** Takes the place of a screen whose content could not be loaded. */
export function ErrorOfflineState({
  isOffline = false,
  errorMessage,
  showHeader = true,
  headerTitle = '',
}: ErrorOfflineStateProps) {
  const styles = useStyles();
  return (
    <View style={styles.screen}>
      {showHeader && <Header title={headerTitle} showLogo={!headerTitle} showBorder={false} />}
      {isOffline ? (
        <ErrorNotice
          title="You're Offline"
          message="No internet connection. Please check your network settings and try again."
        />
      ) : (
        <ErrorNotice message={errorMessage} />
      )}
    </View>
  );
}

const useStyles = themedStyles(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.background },
}));
