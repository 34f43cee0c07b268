/*
 * Chats made without an app, for the sample account, journeys and the bench. By hand, from this
 * machine only, for a sample account:
 *
 *   curl -d '{"account": "asha", "slug": "meera-stargazer", "messages": 2000}' \
 *     localhost:4100/v1/dev/chat/fill/
 */
import { Hono } from 'hono';
import * as v from 'valibot';
import { SAMPLE_ACCOUNTS, type SampleAccountId, sampleUser } from '../content/sampleAccounts';
import type { BackendDeps } from '../deps';
import { onlyThisMachine } from '../http/caller';
import type { User } from '../users/users';
import { suggestionsAt } from './answering/standing';
import { type Conversation, type ConversationDeps, conversationWith, DAY_MS } from './Conversation';
import { unknownBot } from './chatRoutes';
import { readBody } from './requests';

type Deps = Pick<BackendDeps, 'database'> & ConversationDeps;

const TURN_MS = 60_000;

/**
 * Goes on with a chat as if the user had sent these lines, a minute apart and the last at `endedAt`.
 * A number stands for so many of the character's suggestions; no lines leave only the opening.
 */
export function playChat(
  deps: Deps,
  user: User,
  slug: string,
  lines: readonly string[] | number = [],
  endedAt = new Date(),
): void {
  const count = typeof lines === 'number' ? lines : lines.length;
  const timeOf = (turnsLeft: number) => new Date(endedAt.getTime() - turnsLeft * TURN_MS);
  seed(deps, user, slug, (conversation) => {
    conversation.open(null, timeOf(count));
    for (let index = 0; index < count; index += 1) {
      const line = (typeof lines !== 'number' && lines[index]) || suggestedLine(conversation);
      playTurn(conversation, [line], timeOf(count - 1 - index));
    }
  });
}

/**
 * Replaces a chat by one of exactly so many messages, or by its opening where that is longer. They
 * lie within the last `days`, ever closer together towards now.
 */
export function fillChat(deps: Deps, user: User, slug: string, messages: number, days = 30): void {
  const now = Date.now();
  const timeOf = (left: number) =>
    new Date(now - days * DAY_MS * (left / messages) ** 4 - left * 1000);
  seed(deps, user, slug, (conversation) => {
    conversation.clear();
    conversation.open(null, timeOf(messages));
    let left = messages - deps.chats.messages(conversation.chat.id, messages).length;
    while (left > 0) {
      // The user's line and its answer take two at least, so one must never be left over.
      const line = suggestedLine(conversation);
      const lines = left === 1 ? [] : left === 3 ? [line, 'Go on.'] : [line];
      const room = left - lines.length;
      const fitting = (length: number) =>
        room - length === 1 ? length - 1 : Math.min(length, room);
      left = room - playTurn(conversation, lines, timeOf(left), fitting);
    }
  });
}

export function seedingRoutes(deps: BackendDeps): Hono {
  const wishSchema = v.strictObject({
    account: v.picklist(Object.keys(SAMPLE_ACCOUNTS) as SampleAccountId[]),
    slug: v.string(),
    messages: v.pipe(v.number(), v.integer(), v.minValue(1), v.maxValue(20_000)),
  });
  return new Hono().post('/v1/dev/chat/fill/', onlyThisMachine, async (c) => {
    const { account, slug, messages } = await readBody(c, wishSchema);
    fillChat(deps, sampleUser(deps, account), slug, messages);
    return c.json({ success: true });
  });
}

function seed(deps: Deps, user: User, slug: string, work: (conversation: Conversation) => void) {
  const conversation = conversationWith(deps, user, slug);
  if (!conversation) throw unknownBot();
  deps.database.transaction(work)(conversation);
}

/** Gives the number of the answer's messages, of which `fitting` may keep the last few only. */
function playTurn(
  conversation: Conversation,
  lines: readonly string[],
  at: Date,
  fitting = (length: number) => length,
): number {
  const turn = conversation.receive(
    lines.length > 0 ? { kind: 'lines', lines } : { kind: 'continue' },
    at,
  );
  const messages = conversation.answer(turn.id)?.messages ?? [];
  return conversation.write(turn.id, messages.slice(-fitting(messages.length)), at).length;
}

function suggestedLine({ script, chat: { state } }: Conversation): string {
  const suggestions = suggestionsAt(script, state);
  const suggestion = suggestions[state.turn % suggestions.length] ?? 'And then?';
  return typeof suggestion === 'string' ? suggestion : suggestion.body;
}
