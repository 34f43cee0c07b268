import { useEffect, useRef, useState } from 'react';
import { ROOT_STACK_SCREENS } from '@/config/routeNames';
import { useDebouncedNavigation } from '@/navigation/useDebouncedNavigation';
import { DOUBLE_TAP_MS } from '@/platform/input/doubleTap';
import { tapGuard } from '@/platform/input/tapGuard';
import { useStudioActionMenuStore } from '@/screens/studio/entry/studioActionMenuStore';
import {
  hasContinueDraftAction,
  resolveStudioActionItems,
  withDraftCount,
} from '@/screens/studio/entry/studioActions';
import {
  resolveStudioCtaTarget,
  resolveStudioPopupContent,
} from '@/screens/studio/entry/studioPopup';
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS } from '@/services/analytics/events';
import { fireOneTimeEvent } from '@/services/analytics/oneTimeEvents';
import type { UserConfig } from '@/services/userConfig/userConfigSchema';

/**
 * The studio tab is never shown itself. A press introduces the studio once, then opens the menu of
 * a user who has drafts, and a new story for everybody else.
 */
export function useStudioTab(userConfig: UserConfig | null) {
  const { navigate } = useDebouncedNavigation();
  const toggleMenu = useStudioActionMenuStore((state) => state.toggle);
  const closeMenu = useStudioActionMenuStore((state) => state.close);
  const [isPopupVisible, setIsPopupVisible] = useState(false);
  const wasPopupOffered = useRef(false);
  // The second half of a double tap would close the menu again.
  const [acceptsTap] = useState(() => tapGuard(DOUBLE_TAP_MS));

  const studioDoc = userConfig?.studio_doc;
  const draftCount = userConfig?.user?.n_draft_bots ?? 0;
  const popupContent = resolveStudioPopupContent(studioDoc?.studio_popup);
  const menuItems = withDraftCount(resolveStudioActionItems(studioDoc), draftCount);
  const hasMenu = draftCount > 0 && hasContinueDraftAction(menuItems);

  // Also when the tabs go away.
  useEffect(() => (hasMenu ? closeMenu : undefined), [hasMenu, closeMenu]);

  const createStory = (botId?: string) => navigate(ROOT_STACK_SCREENS.STUDIO_CREATION, { botId });

  return {
    popupContent,
    isPopupVisible,
    /** Null while a press on the tab opens no menu. */
    menuItems: hasMenu ? menuItems : null,

    press() {
      if (!acceptsTap()) return;
      trackEvent(ANALYTICS_EVENTS.UGC_BOTTOM_TAB_CLICKED, { draft_count: draftCount });
      if (popupContent && !wasPopupOffered.current) {
        wasPopupOffered.current = true;
        closeMenu();
        setIsPopupVisible(true);
        void fireOneTimeEvent({ eventName: ANALYTICS_EVENTS.FIRST_TIME_STUDIO_POPUP_VIEWED });
      } else if (hasMenu) {
        toggleMenu();
      } else {
        createStory();
      }
    },

    closePopup: () => setIsPopupVisible(false),
    startCreating: () => createStory(resolveStudioCtaTarget(popupContent?.ctaLink)?.botId),
    createNewStory: () => createStory(),
    continueDraft: () =>
      navigate(ROOT_STACK_SCREENS.CREATOR_PROFILE, { uuid: 'me', initialStatus: 'draft' }),
  };
}
