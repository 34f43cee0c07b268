/*
 * Frames the shared search for its tab with a logo header and asks for focus on opening, leaving
 * the delay at its default.
 */
import { StatusBar, View } from 'react-native';
import { Header } from '@/components/header/ScreenHeader';
import { useTabBarSpace } from '@/navigation/tabBarVisibility';
import { useScreenBack } from '@/navigation/useScreenBack';
import { useTabBarGivingWay } from '@/navigation/useTabBarGivingWay';
import { globalStyles } from '@/theme/globalStyles';
import { theme } from '@/theme/theme';
import { SearchExperience } from './SearchExperience';

/** The Search tab. */
export function SearchScreen() {
  // Goes down to the lists as extra bottom padding, so their last row can be scrolled clear of the
  // tab bar.
  const bottomInset = useTabBarSpace();
  useScreenBack();
  useTabBarGivingWay();

  return (
    <View style={globalStyles.container}>
      <StatusBar backgroundColor={theme.colors.background} barStyle="light-content" />
      <Header showLogo title="" showBorder={false} />
      <SearchExperience autoFocus bottomInset={bottomInset} />
    </View>
  );
}
