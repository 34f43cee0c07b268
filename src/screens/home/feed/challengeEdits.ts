/*
 * Applies a challenge's progress payload to the matching cards in a tab's cached sections. Such a
 * card gets new counters, and from these a status and a progress share are worked out where the
 * payload does not bring them; the button then follows from the status. Unchanged items keep their
 * identity, and so does a section whose items are all unchanged.
 */
import { type QueryClient, replaceEqualDeep } from '@tanstack/react-query';
import type { ChallengeProgressPayload } from '@/services/appEvents';
import type { ChallengeStatus, HomeItem } from '@/services/home/homeFormat';
import { itemsOf } from '@/services/home/sentSections';
import { editTabData } from '@/services/home/tabDataQuery';
import { editSections, mapChanged } from './tabEdits';

const ENDED_COLOURS = { bg_color: '#1A1A1A', text_color: '#fff' };

/** Brings a tab's cards of this challenge up to date. */
export function patchChallengeItemInTabCache(
  queryClient: QueryClient,
  tabKey: string,
  payload: ChallengeProgressPayload,
): void {
  editTabData(queryClient, tabKey, (data) =>
    editSections(data, (sections) =>
      mapChanged(sections, (section) => {
        const held = itemsOf(section);
        const items = mapChanged(held, (item) => patchChallengeItem(item, payload));
        return items === held ? section : { ...section, items };
      }),
    ),
  );
}

export function patchChallengeItem(item: HomeItem, payload: ChallengeProgressPayload): HomeItem {
  const isMeant = item.id === payload.botId || item.slug === payload.botSlug;
  if (item.bot_type !== 'challenger' || !isMeant) return item;

  // A counter that the payload leaves out keeps the card's value, except for the message count,
  // which is taken as sent.
  const counters = {
    challenge_message_count: payload.challenge_message_count,
    challenge_message_threshold:
      payload.challenge_message_threshold ?? item.challenge_message_threshold,
    current_score: payload.current_score ?? item.current_score,
    max_score: payload.max_score ?? item.max_score,
  };
  const status =
    payload.challenge_status ??
    deriveStatus({ ...counters, min_score: payload.min_score ?? item.min_score });
  // A deeply equal result gives back `item` itself, which is how the caller can tell that nothing
  // changed.
  return replaceEqualDeep(item, {
    ...item,
    ...counters,
    challenge_status: status,
    progress_percentage:
      payload.progress_percentage ?? usedShare(counters) ?? item.progress_percentage,
    button: deriveButton(item.button, status),
  });
}

export function deriveButton(
  button: HomeItem['button'],
  status: ChallengeStatus | null,
): HomeItem['button'] {
  switch (status) {
    case 'active':
      // The colours are cleared so that those of an ended challenge do not stay on when it is
      // active again.
      return { ...button, label: 'CONTINUE', bg_color: undefined, text_color: undefined };
    case 'completed':
      return { ...button, label: 'Play Again', ...ENDED_COLOURS };
    case 'failed':
      return { ...button, label: 'Try Again', ...ENDED_COLOURS };
    default:
      return button;
  }
}

function deriveStatus(item: HomeItem): ChallengeStatus {
  const { current_score: score, max_score: goal, min_score: floor } = item;
  if (!isNumber(score)) return 'active';
  // The goal is tested first, so a last message that reaches it still wins. With 20 of 20 messages
  // used, a score of 50 against a goal of 100 is a failure.
  if (isNumber(goal) && goal > 0 && score >= goal) return 'completed';
  if (isNumber(floor) && floor < 0 && score <= floor) return 'failed';
  return usedShare(item) === 100 && isNumber(goal) && score < goal ? 'failed' : 'active';
}

/** Of the messages that the challenge allows, in per cent. */
function usedShare({
  challenge_message_count: count,
  challenge_message_threshold: threshold,
}: HomeItem): number | undefined {
  if (!isNumber(count) || !isNumber(threshold) || threshold <= 0) return undefined;
  // 30 of 20 messages still gives 100, the exact figure that `deriveStatus` tests for.
  return Math.min(100, (count / threshold) * 100);
}

const isNumber = (value: unknown) => typeof value === 'number';
