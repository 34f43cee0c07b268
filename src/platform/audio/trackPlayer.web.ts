import {
  PROGRESS_INTERVAL_MS,
  type TrackListener,
  type TrackPlayer,
  toMilliseconds,
} from './trackPlayerTypes';

let listener: TrackListener | null = null;
let element: HTMLAudioElement | undefined;
let hasBegun = false;
/** Steadier than the element's own "timeupdate", which may pause for a quarter of a second. */
let ticker: ReturnType<typeof setInterval> | undefined;

export const trackPlayer: TrackPlayer = {
  async start(source) {
    hasBegun = false;
    audio().src = source;
    await trackPlayer.resume();
    hasBegun = true;
  },

  async stop() {
    hasBegun = false;
    await trackPlayer.pause();
    // Ends the download too.
    audio().removeAttribute('src');
    audio().load();
  },

  async pause() {
    clearInterval(ticker);
    audio().pause();
  },

  async resume() {
    clearInterval(ticker);
    await audio().play();
    report();
    let reportedTime = audio().currentTime;
    ticker = setInterval(() => {
      // A track that is stuck reports nothing.
      if (audio().currentTime !== reportedTime) report();
      reportedTime = audio().currentTime;
    }, PROGRESS_INTERVAL_MS);
  },

  async seek(positionMs) {
    audio().currentTime = positionMs / 1000;
  },

  setListener(next) {
    listener = next;
  },
};

function report(): void {
  const { currentTime, duration } = audio();
  listener?.onProgress(toMilliseconds(currentTime), toMilliseconds(duration));
}

/** One element for all tracks: some browsers let only one that a touch has started play by itself. */
function audio(): HTMLAudioElement {
  if (element) return element;
  element = new Audio();
  element.onended = () => {
    clearInterval(ticker);
    listener?.onEnd();
  };
  element.onerror = () => {
    clearInterval(ticker);
    if (hasBegun) listener?.onError(new Error(audio().error?.message || 'The track broke off'));
  };
  return element;
}
