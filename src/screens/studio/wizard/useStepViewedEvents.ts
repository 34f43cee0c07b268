/*
 * Sends an analytics event the first time each step is shown, with the story's ids if it has them.
 */
import { useEffect, useState } from 'react';
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS } from '@/services/analytics/events';
import { useStudioDraftStore } from '@/services/studio/draftStore';

/**
 * Looked up by step index, so the order must be that of the wizard's steps.
 */
const STEP_EVENTS = [
  ANALYTICS_EVENTS.UGC_BASIC_SCREEN_VIEWED,
  ANALYTICS_EVENTS.UGC_PROMPT_SCREEN_VIEWED,
  ANALYTICS_EVENTS.UGC_INTRO_SCREEN_VIEWED,
  ANALYTICS_EVENTS.UGC_PUBLISH_SCREEN_VIEWED,
];

/** Reports each step once in a visit. Null while no step is shown. */
export function useStepViewedEvents(stepIndex: number | null): void {
  // Lives as long as the component, so coming back to a step reports nothing.
  const [reported] = useState(() => new Set<string>());
  useEffect(() => {
    const event = stepIndex === null ? undefined : STEP_EVENTS[stepIndex];
    if (!event || reported.has(event)) return;
    reported.add(event);
    const { botId, slug } = useStudioDraftStore.getState();
    trackEvent(event, { ...(botId && { bot_id: botId }), ...(slug && { bot_slug: slug }) });
  }, [stepIndex, reported]);
}
