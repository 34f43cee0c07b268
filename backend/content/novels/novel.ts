import type { Message } from '../scripts/format/lines';

/** A row of a chat; those of the "user" are the creator's own. */
export interface NovelRow extends Omit<Message, 'sender_type'> {
  sender_type?: Message['sender_type'] | 'user';
}

/** What is written by hand of a novel. One without `rows` is its story's script, played through. */
export interface WrittenNovel {
  rows?: readonly NovelRow[];
  /** Who speaks, by the `actor_id` of the rows. */
  actors?: Record<number, { name: string; text_colour: string }>;
  footer?: { header?: string; closing_text?: string };
  cta_label?: string;
}
