/*
 * Holds one event stream to the backend and passes each message to the handlers in a shared set.
 * Stopping closes the stream but keeps the handlers, and removing the handlers leaves the stream
 * open, so a full end takes both calls.
 */
import { baseUrl } from '@/config/buildConfig';
import type { SmsRetriever } from './smsCode';

type Handler = (event: { message: string }) => void;

const handlers = new Set<Handler>();
let inbox: EventSource | null = null;

/** The local backend sends a browser the text messages that a phone would get. */
export const smsRetriever: SmsRetriever = {
  async startSmsRetriever() {
    if (inbox || typeof EventSource === 'undefined') return;
    inbox = new EventSource(`${baseUrl}/v1/identity/text-messages`);
    inbox.onmessage = ({ data }) => {
      // Loops over a copy, so that handlers added or removed meanwhile do not change this round.
      for (const handler of [...handlers]) handler({ message: String(data) });
    };
  },

  async stopSmsRetriever() {
    inbox?.close();
    inbox = null;
  },

  addEventListener(_event, handler) {
    handlers.add(handler);
  },

  removeAllListeners() {
    handlers.clear();
  },

  // Takes the first four digits that stand alone: 'code 4821' gives '4821', while '123456' gives
  // null.
  extractOtpFromMessage: async (message) => /\b\d{4}\b/.exec(message)?.[0] ?? null,
};
