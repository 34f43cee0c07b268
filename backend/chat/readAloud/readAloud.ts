/*
 * Answers a client's request to hear a chat message, sending back the address and duration of its
 * sound. The handler echoes the message's id, and spokenMessage finds the message in the user's
 * own conversation, returns a sound already stored, or has speak make one. A new sound is saved as
 * a file first and then written into the message body, which later requests read. Failures of that
 * work are logged and reach the client as success: false.
 */
import * as v from 'valibot';
import type { BackendDeps } from '../../deps';
import { storedFilePath } from '../../storage/fileStore';
import type { User } from '../../users/users';
import { conversationWith } from '../Conversation';
import type { MessageBody } from '../chatStore';
import { idSchema } from '../requests';
import { plainTextOf, withWholeAddresses } from '../wire';
import { speak } from './speak';
import { wavDurationMs } from './tune';

const RESPONSE = 'chat:readAloudResponse';
const namedSchema = v.object({ message_id: v.union([v.string(), v.number()]) });
const requestSchema = v.object({ slug: v.string(), message_id: idSchema });

export function answerReadAloud(deps: BackendDeps): void {
  /** By message: however often one is asked for, one program speaks it. */
  const underWay = new Map<number, Promise<MessageBody | null>>();

  // Callers that arrive while a message is being spoken share one promise, and so one result or
  // one failure. The entry goes once that promise settles, either way, so a later request after a
  // failure can try again.
  function spokenOnce(messageId: number, speakIt: () => Promise<MessageBody | null>) {
    const speaking = underWay.get(messageId) ?? speakIt();
    underWay.set(messageId, speaking);
    return speaking.finally(() => underWay.delete(messageId));
  }

  deps.realtime.onClientEvent('chat:readAloudMessage', async (payload, client) => {
    // Checked apart from the full request, so that a payload with a bad slug still gets its id
    // back in the failure response.
    const message_id = v.is(namedSchema, payload) ? payload.message_id : undefined;
    const spoken = await spokenMessage(deps, client.user, payload, spokenOnce).catch((error) => {
      deps.log(`chat: reading aloud failed: ${error}`);
      return null;
    });
    const data = { message_id, audio_url: spoken?.audio_url, duration: spoken?.audio_duration };
    client.emit(RESPONSE, {
      success: spoken !== null,
      data: withWholeAddresses(data, client.origin),
    });
  });
}

type SpeakOnce = (
  messageId: number,
  speakIt: () => Promise<MessageBody | null>,
) => Promise<MessageBody | null>;

/** A message is spoken once; its sound stays with it, and the history names it from then on. */
async function spokenMessage(
  deps: BackendDeps,
  user: User,
  payload: unknown,
  spokenOnce: SpeakOnce,
): Promise<MessageBody | null> {
  const request = v.safeParse(requestSchema, payload);
  const conversation = request.success && conversationWith(deps, user, request.output.slug);
  if (!conversation) return null;
  const chatId = conversation.chat.id;
  const stored = () => deps.chats.message(chatId, request.output.message_id);

  const asked = stored();
  const text = plainTextOf(asked?.body.content ?? '');
  // Stripping markdown can leave nothing: a message that is only an image gives '' and is not
  // spoken.
  if (asked?.sender !== 'bot' || text === '') return null;
  if (asked.body.audio_url) return asked.body;

  return spokenOnce(asked.id, async () => {
    const sound = await speak(text, conversation.script.speaksAs === 'man');
    // Speaking takes a while, so the message is read again: the sound is added to its current
    // body, and nothing is saved if it has gone meanwhile.
    const message = stored();
    if (!message) return null;
    const { key } = deps.files.save(user.userId, 'sound', sound);
    const audio = { audio_url: storedFilePath(key), audio_duration: wavDurationMs(sound) };
    const body = { ...message.body, ...audio };
    deps.chats.saveMessage({ ...message, body, fileKey: key });
    return body;
  });
}
