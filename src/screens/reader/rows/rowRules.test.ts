/*
 * Checks the row rules on messages built by the real mapper from wire fields, so sender_type and
 * actor_id are covered together with the rules that read fromBot and actorId.
 */
import { mapApiMessageToMessage } from '@/services/chat/wireMessage';
import { palette } from '@/theme/palette';
import { getReadScreenCtaLabel, speakerOf, speaksWith, viewsText } from './rowRules';

const row = (sender_type: string, actor_id?: number) =>
  mapApiMessageToMessage({ sender_type, actor_id });

test('a group is the neighbouring lines of one speaker', () => {
  // One match, then four ways to fail: another actor, another side, a scene and no neighbour.
  const others = [row('bot', 1), row('bot', 2), row('user', 1), row('scene', 1), undefined];
  expect(others.map((other) => speaksWith(row('bot', 1), other))).toEqual([
    true,
    ...Array(4).fill(false),
  ]);
  // A system row parts the group by its kind, before any speaker is compared.
  expect(speaksWith(row('user'), row('system'))).toBe(false);
});

test('a line without a known actor is the story’s or the creator’s', () => {
  const actors = { 1: { name: 'Isla', text_colour: '#123456' } };
  const cast = { actors, storyTitle: 'Story', creatorName: 'Asha' };
  expect([row('bot', 1), row('bot', 2), row('user')].map((line) => speakerOf(line, cast))).toEqual([
    { name: 'Isla', color: '#123456' },
    { name: 'Story', color: palette.primary[400] },
    { name: 'Asha', color: palette.info[400] },
  ]);
});

test.each([
  [undefined, ''],
  [0, '0'],
  [1000, '1K'],
  [12_345, '12.3K'],
  [1_500_000, '1500K'],
])('%s views read "%s"', (count, text) => expect(viewsText(count)).toBe(text));

// In the third case nothing stands before the colon, so the first word is used, colon included.
test.each([
  ['Alpha : Beta', 'Chat with Alpha'],
  ['Alpha Beta', 'Chat with Alpha Beta'],
  [':Alpha Beta', 'Chat with :Alpha'],
  [undefined, 'Chat with this bot'],
])('the button of %s', (name, label) => expect(getReadScreenCtaLabel(name)).toBe(label));
