/*
 * Turns a raw socket frame into a typed AnswerFrame, and its messages into chat rows.
 * readAnswerFrame does the first part, and carriesMessages tells whether the result has anything
 * to show as rows. For a single message, buttonsOf narrows the frame's offers to those that apply
 * to it, in the form that buildBotMessage takes.
 */
import * as v from 'valibot';
import type { LastBotButtons } from '@/screens/chat/messages/turns';
import type { ChatToastPayload } from '@/services/appEvents';
import { type ChatMessage, isMediaOnlyMessage } from '@/services/chat/chatMessage';
import {
  type ChatWireMessage,
  mapApiMessageToMessage,
  readWireMessages,
} from '@/services/chat/wireMessage';
import { listOf, orMissing, textOrNumber } from '@/values/lenient';
import { asRecord } from '@/values/records';

/** One "chat:response" frame. An answer is one frame or several. */
export interface AnswerFrame {
  success: boolean;
  /** The server has refused the token. */
  isUnauthorized: boolean;
  /** The batch that the socket client takes it to answer. */
  admissionId?: number;
  slug?: string;
  messages: readonly ChatWireMessage[];
  /** How many messages the whole answer has. */
  nMessages?: number;
  isRegeneration: boolean;
  deletedMessageIds: readonly string[];
  /**
   * What is offered for the answer as a whole; buttonsOf decides which message gets it.
   */
  offers: LastBotButtons;
  toast?: ChatToastPayload;
  /** As it came, for those who read a challenge's progress from it. */
  data: Readonly<Record<string, unknown>>;
}

/**
 * Covers the fields that need a check of their shape; the flags and the messages are read apart
 * from it. A toast with an empty text does not pass.
 */
const dataSchema = v.object({
  slug: orMissing(v.string()),
  n_messages: orMissing(v.number()),
  deleted_message_ids: orMissing(listOf(textOrNumber)),
  toast: orMissing(
    v.object({
      text: v.pipe(v.string(), v.nonEmpty()),
      text_color: orMissing(v.string()),
      bg_color: orMissing(v.string()),
    }),
  ),
});

export function readAnswerFrame(received: unknown): AnswerFrame {
  const frame = asRecord(received);
  const data = asRecord(frame.data);
  const { slug, n_messages, deleted_message_ids, toast } = v.parse(dataSchema, data);
  // The admission sits on the frame itself, beside data. An id that is not a number is dropped
  // below.
  const { id } = asRecord(frame.__socketAdmission);
  // Flags count only when they are exactly true, so a missing flag, 1 or 'true' reads as false. A
  // frame without success has therefore failed, but is unauthorized only with status code 401.
  return {
    success: frame.success === true,
    isUnauthorized: frame.success !== true && frame.status_code === 401,
    admissionId: typeof id === 'number' ? id : undefined,
    slug,
    messages: readWireMessages(data.messages),
    nMessages: n_messages,
    isRegeneration: data.is_regeneration === true,
    deletedMessageIds: deleted_message_ids ?? [],
    offers: {
      showPlayButton: data.show_continue === true,
      showRegenerateButton: data.show_regenerate === true,
      showDeleteButton: data.show_delete === true,
      showReadAloudButton: data.show_read_aloud === true,
    },
    toast,
    data,
  };
}

export function carriesMessages({ success, messages }: AnswerFrame): boolean {
  // A successful frame may bring just a toast or deleted ids, and then this is false.
  return success && messages.length > 0;
}

/** The turn's buttons go under the answer's last message, and only when the bot says it. */
export function buttonsOf(
  wire: ChatWireMessage,
  offers: LastBotButtons,
  isLastOfAnswer: boolean,
): LastBotButtons {
  // In an answer of three bot messages, only the third gets the play, regenerate and delete
  // buttons; if the third is not the bot's, none does. Reading aloud differs: a message's own
  // setting wins, even false, and otherwise the offer holds for each bot message.
  const fromBot = wire.sender_type === 'bot';
  const endsAnswer = isLastOfAnswer && fromBot;
  return {
    showPlayButton: offers.showPlayButton && endsAnswer,
    showRegenerateButton: offers.showRegenerateButton && endsAnswer,
    showDeleteButton: offers.showDeleteButton && endsAnswer,
    showReadAloudButton: wire.show_read_aloud ?? (offers.showReadAloudButton && fromBot),
  };
}

export function buildBotMessage(wire: ChatWireMessage, buttons: LastBotButtons): ChatMessage {
  // Mapped first, because whether the row is media only decides about reading aloud. In the object
  // below, later entries win: the buttons replace the row's own, and showReadAloudButton then
  // replaces the one among the buttons.
  const row = mapApiMessageToMessage(wire);
  return {
    ...row,
    ...buttons,
    showReadAloudButton: buttons.showReadAloudButton && !isMediaOnlyMessage(row),
    shouldAnimate: true,
    botEntrance: row.fromBot,
    delay: wire.delay,
  };
}
