/* A command that sends a push message to a signed-in device, whether the backend runs or not. */
import { randomUUID } from 'node:crypto';
import { parseArgs } from 'node:util';
import { type Catalogue, createCatalogue } from './bots/catalogue';
import { noticeMessage } from './notifications/notices';
import { createPushMessages, type PushMessage } from './notifications/pushMessages';
import { DEFAULT_DATABASE_PATH, openDatabase } from './storage/database';

const HELP = `Sends a push message to a device on which somebody is signed in.

A browser gets them once its settings for the page (beside the address) allow notifications and the
page was loaded anew.

  npx tsx backend/push.ts --chat <character> --text <text> [--text <text> ...]
  npx tsx backend/push.ts --title <title> --body <text> [--link <link>] [--image <address>]

  --chat <character>  a chat message from this character, named as in the address of its chat:
                      captain-rook, kabir-after-rain, meera-stargazer, …
  --text <text>       what it says; several make several messages
  --title, --body     a plain notification instead
  --link <link>       what a tap opens (a chat message opens its chat)
  --image <address>   the picture of a plain notification
  --user <id>         whose device (the one that registered last)
  --database <file>   the backend's database (.data/mirelo.db)`;

interface Wishes {
  chat?: string;
  text?: string[];
  title?: string;
  body?: string;
  link?: string;
  image?: string;
}

function main(): string {
  // Parsing is strict by default, so an unknown option or a stray word throws here and ends in the
  // catch at the bottom.
  const { values } = parseArgs({
    options: {
      chat: { type: 'string' },
      text: { type: 'string', multiple: true },
      title: { type: 'string' },
      body: { type: 'string' },
      link: { type: 'string' },
      image: { type: 'string' },
      user: { type: 'string' },
      database: { type: 'string', default: DEFAULT_DATABASE_PATH },
      help: { type: 'boolean' },
    },
  });
  // Comes before the database is opened, so help works without one.
  if (values.help) return HELP;

  const database = openDatabase(values.database);
  try {
    // Built before a device is looked up, so a wrong character or a missing text is reported even
    // where nobody has registered. An empty --chat counts as none and leads to the plain form.
    const message = values.chat
      ? chatMessage(values, createCatalogue(database))
      : plainMessage(values);
    const pushMessages = createPushMessages(database);
    // Only the first device of the list gets the message, even when there are several.
    const [device] = pushMessages.devices(values.user ? Number(values.user) : undefined);
    if (!device) {
      throw new Error('No device has registered yet: sign in and allow notifications first.');
    }
    pushMessages.send(device.pushToken, message);
    return `Sent to the device of user ${device.userId}.`;
  } finally {
    // Runs after a return and after a throw alike, before the caller prints the result or ends the
    // process.
    database.close();
  }
}

/**
 * Several --text values make one push: two of them become two entries of one JSON list, in the
 * given order and with the same timestamp.
 */
function chatMessage({ chat = '', text = [], link }: Wishes, bots: Catalogue): PushMessage {
  const character = bots.bySlug(chat);
  if (!character)
    throw new Error(`There is no character "${chat}" in this database: has the backend run on it?`);
  if (text.length === 0) throw new Error('Say with --text what the character writes.');
  const sentTime = Date.now();
  // Serves as the message's own id and as the intent_id in its data; a second call would make the
  // two differ.
  const messageId = randomUUID();
  // Without a part that the system shows by itself: the app draws the conversation.
  return {
    messageId,
    sentTime,
    data: {
      notification_type: 'chat',
      sender_identifier: character.slug,
      sender_name: character.name,
      ...(character.avatar && { sender_avatar: character.avatar }),
      messages: JSON.stringify(text.map((line) => ({ text: line, timestamp: sentTime }))),
      uri: link ?? `app://mirelo/chat/${character.slug}`,
      intent_id: messageId,
    },
  };
}

/**
 * A call without any options ends here too, hence an error that names both forms. An empty title
 * or body counts as missing.
 */
function plainMessage({ title, body, link, image }: Wishes): PushMessage {
  if (!title || !body) throw new Error('Give --chat and --text, or --title and --body.');
  return noticeMessage({ title, body, link, image });
}

// Every failure in main becomes one line on stderr without a stack, and exit code 1 for the
// calling shell.
try {
  console.log(main());
} catch (error) {
  console.error(error instanceof Error ? error.message : error);
  process.exit(1);
}
