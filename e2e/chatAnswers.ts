import type { Backend } from '../backend/createBackend';

/** Kabir answers, to a user who is not in his chat. */
export function sendChatAnswer({ deps }: Backend, content?: string): void {
  deps.realtime.emitToAll('chat:globalResponse', chatAnswer(content));
}

export function chatAnswer(content = 'Hi!') {
  return {
    success: true,
    data: {
      slug: 'kabir-after-rain',
      bot_id: 103,
      bot_name: 'Kabir',
      messages: [{ content, timestamp: new Date().toISOString() }],
    },
  };
}
