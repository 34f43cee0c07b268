/** A stage has got new props: the time until something shows counts from here. */
export const STAGE_EVENT = 'stage-props';

/** One run of one component's function. */
export interface Render {
  name: string;
  /** The keys of the component and of those around it, the nearest first: they tell its row. */
  keys: string[];
  isMount: boolean;
}

/** An element by its `testID`, by a part of its text, or by a selector. */
export type Sought = { testID: string } | { text: string } | { selector: string };

export interface Probe {
  startFrames(): void;
  stopFrames(): number[];
  startRenders(): void;
  stopRenders(): Promise<Render[]>;
  timeOfMount(selector: string): Promise<number>;
  /** Resolves when the coming frame has been painted. */
  nextPaint(): Promise<void>;
  watchFor(sought: Sought): void;
  /** In place of `watchFor` in a page that is being loaded: counts from its request. */
  watchStart(sought: Sought): void;
  timeUntilShown(): Promise<number>;
}

declare global {
  interface Window {
    probe: Probe;
    showStage(json: string): void;
  }
}
