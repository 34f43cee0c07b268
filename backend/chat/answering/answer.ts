import type { Line, Message } from '../../content/scripts/format/lines';
import type { Script } from '../../content/scripts/format/script';
import { answerAsChallenger } from './challenger';
import { answerAsCompanion } from './companion';
import { CUE_ANSWERS, cueIn } from './cues';
import { linesOf, Speaker } from './Speaker';
import {
  type Answer,
  type ChatState,
  FIRST_STATE,
  type Input,
  type Move,
  type Names,
} from './state';
import { answerAsStory } from './story';

const LONG_VOICE_MS = 5000;

/** The same arguments always give the same answer. Each regeneration raises `take` by one. */
export function answer(
  script: Script,
  kept: ChatState,
  input: Input,
  names: Names,
  take = 0,
): Answer {
  // A chat that an older version has kept knows less.
  const state = { ...FIRST_STATE, ...kept };
  const cue = input.kind === 'lines' && cueIn(input.lines);
  if (cue) {
    const { say, ...effects } = CUE_ANSWERS[cue];
    return { ...effects, state, messages: messagesOf(script, linesOf(say), names) };
  }
  const speaker = new Speaker(state, take);
  const move = moveOf(script, state, input, speaker);
  return {
    ...move,
    state: { ...move.state, turn: state.turn + 1, said: speaker.said },
    messages: messagesOf(script, speaker.lines, names),
  };
}

/** `written` is the bot's opening in the catalogue. */
export function openingOf(
  script: Script,
  written: string,
  sceneId: string | null,
  names: Names,
): Message[] {
  const paragraphs = written.split(/\n\s*\n/).filter((paragraph) => paragraph.trim() !== '');
  const own = paragraphs.length > 0 ? paragraphs : 'Hello, {name}. Shall we begin?';
  const scene = hasScene(script, sceneId) ? script.scenes?.[sceneId] : undefined;
  return messagesOf(script, linesOf(scene ?? script.opening ?? own), names);
}

export const hasScene = ({ scenes = {} }: Script, sceneId: string | null): sceneId is string =>
  sceneId !== null && Object.hasOwn(scenes, sceneId);

function moveOf(script: Script, state: ChatState, input: Input, speaker: Speaker): Move {
  if (input.kind === 'unasked') {
    speaker.say(input.say ?? speaker.any(script.unasked));
    return { state };
  }
  if (input.kind === 'voice') {
    const { short, long } = script.voice;
    speaker.say(speaker.any(input.durationMs < LONG_VOICE_MS ? short : long));
    return { state };
  }
  const batch = input.kind === 'lines' ? input : { lines: [], isAfterAbsence: false };
  switch (script.type) {
    case 'role_play':
      return answerAsCompanion(script, state, batch, speaker);
    case 'story':
      return answerAsStory(script, state, batch.lines, speaker);
    case 'challenger':
      return answerAsChallenger(script, state, batch.lines, speaker);
  }
}

export function messagesOf(script: Script, lines: readonly Line[], names: Names): Message[] {
  return lines.map((line) => {
    const message = typeof line === 'string' ? { content: line } : line;
    const isProse = script.type === 'story' && (message.sender_type ?? 'bot') === 'bot';
    return {
      ...(isProse && message.content && { modality: 'markdown' }),
      ...message,
      content: withNames(message.content ?? '', names),
      ...(message.header && { header: withNames(message.header, names) }),
      ...(message.toast && {
        toast: { ...message.toast, text: withNames(message.toast.text, names) },
      }),
    };
  });
}

export const withNames = (text: string, names: Names) =>
  text.replace(/\{(name|bot)\}/g, (_, which: keyof Names) => names[which]);
