import { useNavigation } from '@react-navigation/native';
import { MAIN_TAB_SCREENS, ROOT_STACK_SCREENS } from '@/config/routeNames';
import { navigationRef } from '@/navigation/navigationRef';
import { clearFallbackDeeplink } from '@/platform/storage/storage';

const { MAIN } = ROOT_STACK_SCREENS;
const HOME = { screen: MAIN_TAB_SCREENS.HOME };

/** The ways out of a chat. What led to an unavailable bot is not worth going back to. */
export function useChatExits(isBotUnavailable: boolean, leaveChat: () => void) {
  const navigation = useNavigation();

  const handleBack = () => {
    if (!isBotUnavailable) return leaveChat();
    clearFallbackDeeplink();
    if (navigationRef.isReady()) {
      navigationRef.reset({ index: 0, routes: [{ name: MAIN, params: HOME }] });
    } else {
      navigation.navigate(MAIN, { ...HOME, initial: false });
    }
  };

  const goHome = () => (navigation.canGoBack() ? navigation.goBack() : handleBack());

  return { handleBack, goHome };
}
