import { useFloatingVideoPlayerStore } from '@/components/floatingVideo/floatingVideoPlayerStore';
import type { ChatContext } from '@/screens/chat/ChatContext';
import { ANALYTICS_EVENTS } from '@/services/analytics/events';
import { fireOneTimeEvent, hasOneTimeEvent } from '@/services/analytics/oneTimeEvents';
import { getCachedUserConfig } from '@/services/userConfig/cachedUserConfig';

/** Gives the step that follows each sent line: a user's very first one opens the tutorial. */
export function tutorialVideoTrigger(chat: ChatContext): () => void {
  const eventName = ANALYTICS_EVENTS.FIRST_TIME_TUTORIAL_VIEWED;
  // The event becomes pending again when the server cannot be told of it.
  let hasOpened = false;
  return () => {
    const url =
      chat.store.getState().chatTutorialVideoUrl || getCachedUserConfig()?.tutorial_video_url;
    if (hasOpened || !url || !hasOneTimeEvent(eventName)) return;
    hasOpened = true;
    void fireOneTimeEvent({ eventName });
    useFloatingVideoPlayerStore.getState().openFloating({ url, source: 'chat' });
  };
}
