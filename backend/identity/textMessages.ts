import { randomUUID } from 'node:crypto';
import type { Context } from 'hono';
import { getCookie, setCookie } from 'hono/cookie';
import { streamSSE } from 'hono/streaming';
import { isThisMachine } from '../http/caller';

const DEVICE_COOKIE = 'text_message_device';
/** The app opens its code step a moment after the request for a code was answered. */
const TRAVEL_TIME_MS = 1200;

type Receiver = (message: string) => void;

export interface TextMessages {
  /** The stream that a browser on this machine listens to for "its" text messages. */
  inbox(c: Context): Response;
  /** Delivers to the browser that made this request, and to no other. */
  send(c: Context, message: string): void;
}

export function createTextMessages(): TextMessages {
  /** A browser has one for each of its tabs. */
  const receivers = new Set<{ device: string; receive: Receiver }>();

  return {
    inbox(c) {
      // Whoever reads the code signs in as the number's owner, so it never leaves this machine.
      if (!isThisMachine(c)) return c.body(null, 204);

      const device = getCookie(c, DEVICE_COOKIE) ?? randomUUID();
      setCookie(c, DEVICE_COOKIE, device, { httpOnly: true, sameSite: 'Strict', path: '/v1' });
      return streamSSE(c, async (stream) => {
        const receive: Receiver = (message) => void stream.writeSSE({ data: message });
        const receiver = { device, receive };
        receivers.add(receiver);
        await new Promise<void>((closed) => stream.onAbort(closed));
        receivers.delete(receiver);
      });
    },

    send(c, message) {
      const device = getCookie(c, DEVICE_COOKIE);
      if (!device) return;
      const deliver = () => {
        for (const receiver of receivers) if (receiver.device === device) receiver.receive(message);
      };
      setTimeout(deliver, TRAVEL_TIME_MS).unref();
    },
  };
}
