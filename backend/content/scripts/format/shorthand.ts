import DURATIONS from '../../media/sounds/durations.json';
import { SPOKEN } from '../spoken';
import type { Asset, Message, Say, Suggestion } from './lines';
import type { PageFlags } from './page';
import type { Choice, Question, Step, Topic } from './script';

/** The keywords are parted by commas. */
export const on = (words: string, ...say: Say[]): Topic => ({ words: words.split(', '), say });

/** A topic that the user asks for, such as a picture. */
export const onRequest = (words: string, ...say: Say[]): Topic => ({
  ...on(words, ...say),
  isInOrder: true,
});

/** What the user wants to know: the first variant answers it, and the next ones say more. */
export const asked = (words: string, ...say: Say[]): Topic => ({
  ...onRequest(words, ...say),
  isQuestion: true,
});

/** A question with set answers, each as [suggestion, keywords, reaction]. */
export const pick = (
  otherwise: Say,
  ...answers: (readonly [suggestion: Suggestion, words: string, reaction: Say])[]
): Question => ({
  answers: answers.map(([, words, reaction]) => on(words, reaction)),
  otherwise: [otherwise],
  suggestions: answers.map(([suggestion]) => suggestion),
});

export const yesOrNo = (yes: Say, no: Say, otherwise: Say): Question => ({
  yes: [yes],
  no: [no],
  otherwise: [otherwise],
});

export const tell = (...say: (string | Message)[]): Step => ({ say });

export const ask = (say: Say, question: Question): Step => ({ say, question });

export const choice = (title: string, body: string, outcome: Say, echo?: string): Choice => ({
  title,
  body,
  outcome,
  ...(echo && { echo }),
});

/** Of a story that shows nothing out of the ordinary. */
export const STORY_PAGE: PageFlags = {
  pretty_format: true,
  story_forward_enabled: true,
  reply_generation_enabled: true,
  delete_message_enabled: true,
  read_aloud_enabled: true,
};

export const scene = (header: string, content: string, ...assets: Asset[]): Message => ({
  sender_type: 'scene',
  content,
  ...(header && { header }),
  ...(assets.length > 0 && { assets }),
});

export const aside = (content: string): Message => ({ sender_type: 'system', content });

export const picture = (name: string): Asset => ({
  type: 'image',
  url: `/media/pictures/${name}.webp`,
});

export const FILMS = {
  dance: { type: 'image', url: '/media/films/pip-dances.gif' },
  fireflies: { type: 'video', url: '/media/films/fireflies.mp4', duration: 6000 },
  seedling: {
    type: 'video',
    url: '/media/films/seedling.mp4',
    thumbnail_url: '/media/films/seedling.webp',
    duration: 24_000,
  },
  signal: {
    type: 'video',
    url: '/media/films/signal.mp4',
    thumbnail_url: '/media/films/signal.webp',
    duration: 8000,
  },
} as const satisfies Record<string, Asset>;

/** A picture or film as a message of its own. */
export const show = ({ type, url, ...rest }: Asset, content = ''): Message => ({
  content,
  modality: type,
  media_url: url,
  ...rest,
});

type Recording = keyof typeof SPOKEN;

const soundOf = (name: Recording) => `/media/sounds/${name}.mp3`;

export const voiceNote = (name: Recording, content = ''): Message => ({
  content,
  modality: 'audio',
  media_url: soundOf(name),
  duration: DURATIONS[name],
});

export const readAloud = (name: Recording): Message => ({
  content: SPOKEN[name].text,
  audio_url: soundOf(name),
  audio_duration: DURATIONS[name],
});

export const narration = (name: Recording): PageFlags => ({
  audio_url: soundOf(name),
  audio_srt_url: `/media/sounds/${name}.json`,
  audio_duration: DURATIONS[name],
});
