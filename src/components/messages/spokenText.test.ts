/*
 * Checks how a message is put into words: in full, cut to its beginning, and as a name for its
 * media.
 */
import type { ChatMessage } from '@/services/chat/chatMessage';
import { beginningOf, mediaNameOf, spokenTextOf } from './spokenText';

/**
 * `text` needs a default because the functions read it without a check; the cast spares the other
 * fields.
 */
const row = (fields: object) => ({ text: '', ...fields }) as ChatMessage;

test.each([
  [{ text: '*She nods.* "Come in."' }, 'She nods. Come in.'],
  [{ text: '## Log\n\n**Midnight**, *calm*', modality: 'markdown' }, 'Log Midnight, calm'],
  [{ text: 'No sky.', header: 'The Pass' }, 'The Pass. No sky.'],
  [{ assets: [{ type: 'image' }] }, 'Picture'],
  [{ text: 'Look!', assets: [{ type: 'image' }] }, 'Look!'],
  [{ modality: 'audio' }, 'Voice message'],
])('%j is read as "%s"', (fields, spoken) => expect(spokenTextOf(row(fields))).toBe(spoken));

// The long line is first cut to 41 characters, "…about two tho", and then at its last space. The
// Hindi one has no space, so it is cut at half of 40, which is 20.
test.each([
  ['Short.', 'Short.'],
  [
    'On a good night you can see about two thousand stars.',
    'On a good night you can see about two…',
  ],
  ['नमस्ते'.repeat(20), `${'नमस्ते'.repeat(20).slice(0, 20)}…`],
])('"%s" begins with "%s"', (text, beginning) =>
  expect(beginningOf(row({ text }))).toBe(beginning),
);

// The 12,000 ms show up as 0:12, but only where the message has no words of its own.
test.each([
  [{ text: 'Listen!', timeLabel: '9:41 pm' }, 'Listen!'],
  [{ fromBot: true, timeLabel: '9:41 pm' }, 'received 9:41 pm, 0:12'],
  [{}, 'sent, 0:12'],
])('the audio of %j is called "%s"', (fields, name) =>
  expect(mediaNameOf(row(fields), 12_000)).toBe(name),
);
