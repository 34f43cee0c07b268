/*
 * Turns the suggestions in the store into one announcement: a single choice with body 'Go' and no
 * title is read as 'One choice. Go'.
 */
import { useEffect } from 'react';
import { useIsScreenShown } from '@/components/dialogs/useLayer';
import { announce } from '@/platform/feedback/announce';
import { selectStorySuggestions, useStorySuggestionsStore } from '../replies/storySuggestionsStore';

const COUNTS = ['One choice', 'Two choices', 'Three choices'];

/** Has a screen reader say which choices have come up under an answer. */
export function useSpokenChoices(): void {
  const choices = useStorySuggestionsStore(selectStorySuggestions);
  const isShown = useIsScreenShown();

  useEffect(() => {
    // An empty list looks up index -1 and a fourth choice has no entry, so both stay silent.
    const count = COUNTS[choices.length - 1];
    if (!isShown || !count) return;
    announce([count, ...choices.map(({ title, body }) => title || body)].join('. '));
  }, [choices, isShown]);
}
