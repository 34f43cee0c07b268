/*
 * Holds the rules of a story as pure functions: a state and an event give the next state, and
 * nothing here keeps time or navigates. Ticks drive the current step, the end of the last step
 * starts a countdown, and its end asks for the chat through `isOpening`. The functions at the end
 * derive from the state what the screen shows.
 */
import {
  COUNTDOWN_MS,
  CTA_OVERALL_THRESHOLD,
  CTA_PRIMARY_PROGRESS_THRESHOLD,
} from './storyFlowConstants';
import { lengthOf, type StoryFlowStep } from './storySteps';

export interface StoryState {
  steps: readonly StoryFlowStep[];
  /**
   * Stays between 0 and the last step, and at 0 when there are no steps.
   */
  index: number;
  /** Of the current step. */
  elapsedMs: number;
  isHeld: boolean;
  isVideoPaused: boolean;
  /** What is left of the countdown, which follows the last step. */
  countdown: number | 'waiting' | 'done';
  isFocused: boolean;
  /** The chat is to take the story's place. */
  isOpening: boolean;
}

export type StoryEvent =
  | { type: 'tick'; ms: number }
  | { type: 'videoEnd'; index: number }
  | { type: 'tap'; side: 'left' | 'right' }
  | { type: 'hold' | 'release' | 'startTalking' }
  | { type: 'focus'; isFocused: boolean };

/**
 * What a change of step resets. The focus and `isOpening` are not among it and carry over.
 */
const STEP_START = {
  elapsedMs: 0,
  isHeld: false,
  isVideoPaused: false,
  countdown: 'waiting',
} as const;

export function startOfStory(steps: readonly StoryFlowStep[]): StoryState {
  return { ...STEP_START, steps, index: 0, isFocused: true, isOpening: false };
}

export function nextStoryState(state: StoryState, event: StoryEvent): StoryState {
  switch (event.type) {
    case 'tick':
      // The countdown goes first, so the tick that ends the last step does not also eat into the
      // countdown it starts. The other way round, a tick of 5000 ms would start the 3000 and use
      // them up at once.
      return runStep(runCountdown(state, event.ms), event.ms);
    case 'videoEnd':
      // A video may report its end after its time has already moved the story on. The index tells
      // such a late report apart, and it is ignored.
      return event.index === state.index ? goOn(state) : state;
    case 'tap':
      if (isOnVideo(state)) return state;
      if (event.side === 'right') return goOn(state);
      return state.index > 0 ? { ...state, ...STEP_START, index: state.index - 1 } : state;
    case 'hold':
      return { ...state, isHeld: true, isVideoPaused: true };
    case 'release':
      // A video whose time is up stays still: told to play, it might begin again.
      return { ...state, isHeld: false, isVideoPaused: state.isVideoPaused && isStepOver(state) };
    case 'startTalking':
      return { ...state, isOpening: state.isFocused };
    case 'focus': {
      const { isFocused } = event;
      // Losing the focus withdraws a request to open the chat. Its return renews the request only
      // if the countdown has run out meanwhile.
      return { ...state, isFocused, isOpening: isFocused && state.countdown === 'done' };
    }
  }
}

/**
 * A hold does not stop the countdown. An exact hit ends it: 1000 left and a tick of 1000 give
 * "done".
 */
function runCountdown(state: StoryState, ms: number): StoryState {
  if (typeof state.countdown !== 'number') return state;
  if (state.countdown > ms) return { ...state, countdown: state.countdown - ms };
  return { ...state, countdown: 'done', isOpening: state.isFocused };
}

/**
 * Time beyond a step's end is dropped: after 5200 ms on a picture of 5000 the next one starts at
 * 0.
 */
function runStep(state: StoryState, ms: number): StoryState {
  if (state.isHeld) return state;
  const later = { ...state, elapsedMs: state.elapsedMs + ms };
  return isStepOver(later) ? goOn(later) : later;
}

/**
 * On the last step this is called again with each further tick, so the countdown starts only from
 * "waiting" and cannot be restarted.
 */
function goOn(state: StoryState): StoryState {
  if (!isOnLastStep(state)) return { ...state, ...STEP_START, index: state.index + 1 };
  return state.countdown === 'waiting' ? { ...state, countdown: COUNTDOWN_MS } : state;
}

const isOnVideo = ({ steps, index }: StoryState) => steps[index]?.type === 'video';
/**
 * Also true without steps, as 0 >= -1, which lets an empty story go straight to the countdown.
 */
const isOnLastStep = ({ steps, index }: StoryState) => index >= steps.length - 1;
const isStepOver = (state: StoryState) => stepProgressOf(state) === 1;

/** From 0 to 1. */
export function stepProgressOf({ steps, index, elapsedMs }: StoryState): number {
  const length = lengthOf(steps[index]);
  // The comparison comes before the division, so a length of 0 or less gives 1 and not NaN or a
  // negative share.
  return elapsedMs >= length ? 1 : elapsedMs / length;
}

/** The seconds that the countdown shows, while it runs. */
export function countdownValueOf({ countdown }: StoryState): number | null {
  // Rounded up, so 2001 to 3000 ms show as 3 and the last millisecond still as 1.
  return typeof countdown === 'number' ? Math.ceil(countdown / 1000) : null;
}

export function callToActionOf(state: StoryState): 'hidden' | 'dark' | 'primary' {
  const { steps, index } = state;
  const progress = stepProgressOf(state);
  // Must come before the test for the last step, which an empty story would pass and so get
  // "primary".
  if (steps.length === 0) return 'hidden';
  // Asked before the position in the story, so a video on the last step also begins as "dark".
  if (isOnVideo(state)) return progress >= CTA_PRIMARY_PROGRESS_THRESHOLD ? 'primary' : 'dark';
  if (isOnLastStep(state)) return 'primary';
  return (index + progress) / steps.length >= CTA_OVERALL_THRESHOLD ? 'dark' : 'hidden';
}
