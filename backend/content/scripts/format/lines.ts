/*
 * What a character can say. Field names are those that the app receives. An address that begins
 * with "/" is a path of this server and leaves as a whole address, also in markdown: `![…](/media/…)`.
 *
 * In any text "{name}" becomes the user's first name ("friend" without one) and "{bot}" the bot's.
 */

/** A text alone is a bubble of the bot: plain for companions and challengers, markdown in stories. */
export type Line = string | Message;

/** One line, or several that follow each other. Let the last be the bot's: it takes the buttons. */
export type Say = Line | readonly Line[];

/**
 * Ways to say one thing, of which one is said: `['a', 'b']` is a or b, `[['a', 'b'], 'c']` is two
 * bubbles or one. What was said within the last ten turns is passed over. Write three at least.
 */
export type Variants = readonly Say[];

export interface Message {
  /** "bot" unless given. "scene" is a framed card, "system" a small line in the middle. */
  sender_type?: 'bot' | 'scene' | 'system';
  content?: string;
  /** The heading of a scene card. */
  header?: string;
  /** Which character of a story speaks. */
  actor_id?: number;
  /** With "image", "video" and "audio" goes a `media_url`. */
  modality?: 'markdown' | 'image' | 'video' | 'audio';
  media_url?: string;
  thumbnail_url?: string;
  /** Of the video or audio, in milliseconds. */
  duration?: number;
  /** A grid in a bubble, a strip on a scene card. Not beside a `media_url`. */
  assets?: readonly Asset[];
  buttons?: readonly Button[];
  /** The text, read aloud beforehand, and how long that takes in milliseconds. */
  audio_url?: string;
  audio_duration?: number;
  /** Shows when the answer that holds this message is complete. */
  toast?: Toast;
}

export interface Asset {
  type: 'image' | 'video';
  url: string;
  thumbnail_url?: string;
  duration?: number;
}

export interface Button {
  content: string;
  type: 'url' | 'deeplink' | 'reply';
  /** A web page, or a link of the app such as "app://mirelo/chat/pip-garden-robot". */
  url?: string;
  /** What a "reply" button stands for. */
  message?: string;
  /** A web page opens in the system's browser, not inside the app. */
  open_external?: boolean;
}

export interface Toast {
  text: string;
  text_color?: string;
  bg_color?: string;
}

/** What the user could say next. A set of texts leaves as `replies`, any other as cards. */
export type Suggestion = string | { title: string; body: string };

/**
 * Words and phrases to look for in what the user wrote: whole words, in any case, without
 * punctuation. A plural "s" is found too, and "paint*" finds every word that begins so.
 */
export type Keywords = readonly string[];
