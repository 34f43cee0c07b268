import { View } from 'react-native';
import { Header } from '@/components/header/ScreenHeader';
import { themedStyles } from '@/theme/themedStyles';
import { ErrorNotice } from './ErrorNotice';
import { OfflineIllustration } from './OfflineIllustration';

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
      {isOffline ? <OfflineIllustration /> : <ErrorNotice message={errorMessage} />}
    </View>
  );
}

const useStyles = themedStyles(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.background },
}));
