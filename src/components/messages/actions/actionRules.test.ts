/*
 * Checks which buttons actionStatesOf shows, by turning three of its flags into names in a fixed
 * order. Each row lays its fields over one bot reply with the id 'm' and passes its own actions.
 * An empty expected string stands for no button.
 */
import type { ChatMessage } from '@/services/chat/chatMessage';
import { mapApiMessageToMessage } from '@/services/chat/wireMessage';
import type { MessageActions } from '../messageProps';
import { actionStatesOf } from './actionRules';

const reply = mapApiMessageToMessage({ message_id: 'm', sender_type: 'bot', content: 'Hello' });
const offers = { showReadAloudButton: true, showPlayButton: true, showRegenerateButton: true };
const spoken = { ...offers, readAloudUrl: 'a.mp3' };
/**
 * Sets the flag and the set together, since a message counts as replaced only when both say so.
 */
const replacing = (id: string) => ({ isRegenerating: true, regeneratingIds: new Set([id]) });

test.each<[string, Partial<ChatMessage>, MessageActions, string]>([
  ['nothing offered', {}, {}, ''],
  ['all offered', offers, {}, 'read continue regenerate'],
  ['ready speech needs no offer', { readAloudUrl: 'a.mp3' }, {}, 'read'],
  ['speech being made', {}, { ...replacing('other'), synthesizingReadAloudId: 'm' }, 'read'],
  ['another is replaced', offers, replacing('other'), ''],
  ['another is replaced, speech is ready', spoken, replacing('other'), 'read'],
  ['itself is replaced', spoken, replacing('m'), 'regenerate'],
  ['a user’s line', { ...spoken, fromBot: false }, {}, 'continue'],
])('%s', (_name, message, actions, expected) => {
  const states = actionStatesOf({ ...reply, ...message }, actions);
  // A hidden button leaves false here, which the filter removes before the names are joined.
  const shown = [
    states.showsReadAloud && 'read',
    states.showsContinue && 'continue',
    states.showsRegenerate && 'regenerate',
  ];
  expect(shown.filter(Boolean).join(' ')).toBe(expected);
});
