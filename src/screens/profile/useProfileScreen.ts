import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { FEATURE_NAVIGATORS, MAIN_TAB_SCREENS, ROOT_STACK_SCREENS } from '@/config/routeNames';
import { useDebouncedNavigation } from '@/navigation/useDebouncedNavigation';
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS } from '@/services/analytics/events';
import { useScreenRecording } from '@/services/analytics/screenRecording';
import { SELF_UUID } from '@/services/creator/creatorKeys';
import { resetInitialLaunch } from '@/services/userConfig/localDocuments';
import { useUserConfigQuery } from '@/services/userConfig/userConfigQuery';
import { logOut } from './logOut';
import { type MenuActions, menuItemsOf } from './menu/menuItems';
import { useSettingLinks } from './webView/useSettingLinks';

type Sheet = Parameters<MenuActions['show']>[0];

export function useProfileScreen() {
  const { userConfig, isFetchingConfig } = useUserConfigQuery();
  const { navigation, navigate } = useDebouncedNavigation();
  const { openSettingLink, webView } = useSettingLinks();
  const [sheet, setSheet] = useState<Sheet | null>(null);
  const [isLoggingOut, setIsLoggingOut] = useState(false);

  useEffect(() => void resetInitialLaunch(), []);
  useScreenRecording({ screenName: MAIN_TAB_SCREENS.PROFILE });
  useViewedEvent();

  const menu = menuItemsOf(userConfig, {
    show: setSheet,
    openScreen: (screen) => navigation.navigate(FEATURE_NAVIGATORS.PROFILE_STACK, { screen }),
    openSettingLink,
  });

  // After a success it stays set: the screen goes with the session.
  const handleLogout = async () => {
    setIsLoggingOut(true);
    if (!(await logOut())) setIsLoggingOut(false);
  };

  return {
    userConfig,
    isLoadingProfile: isFetchingConfig && !userConfig,
    menu,
    webView,
    sheet,
    closeSheet: () => setSheet(null),
    isLoggingOut,
    handleLogout,
    openOwnCreatorProfile: () => navigate(ROOT_STACK_SCREENS.CREATOR_PROFILE, { uuid: SELF_UUID }),
  };
}

/** Once, and not for a profile that a link only put beneath another screen. */
function useViewedEvent(): void {
  const isFocused = useIsFocused();
  const wasSent = useRef(false);
  useEffect(() => {
    if (!isFocused || wasSent.current) return;
    wasSent.current = true;
    trackEvent(ANALYTICS_EVENTS.PROFILE_SCREEN_VIEWED);
  }, [isFocused]);
}
