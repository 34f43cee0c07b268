import { useEffect } from 'react';
import { useLatest } from '@/components/lifecycle/useLatest';
import { logger } from '@/platform/diagnostics/logger';
import { AppEvents, appEventEmitter } from '@/services/appEvents';

interface Inputs {
  /** Of the open chat, once it is known. */
  botId: number | undefined;
  setShowRatingModal(isShown: boolean): void;
  onEventName?(eventName: string): void;
}

/** Opens the rating when the server asks for one, unless it names another bot. */
export function useEpisodeRatingEvent(inputs: Inputs): void {
  const latest = useLatest(inputs);
  useEffect(() => {
    const listening = appEventEmitter.addListener(AppEvents.EpisodeRatingPopup, (request) => {
      const { botId, setShowRatingModal, onEventName } = latest.current;
      if (request.bot_id && String(request.bot_id) !== String(botId)) return;
      logger.log('[useEpisodeRatingEvent] Showing rating modal');
      onEventName?.(request.event_name || 'generic');
      setShowRatingModal(true);
    });
    return () => listening.remove();
  }, [latest]);
}
