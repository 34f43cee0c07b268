import type { HlsConfig } from 'hls.js';
import { bestVariant, isStream } from './streams';
import type { VideoLoading } from './videoTypes';

type Fail = (error: Error) => void;

/** Lets the element load the address. Returns how to give its decoder and connection back. */
export function attachSource(
  video: HTMLVideoElement,
  url: string,
  loading: VideoLoading,
  fail: Fail,
): () => void {
  const attachment = new AbortController();
  if (isStream(url) && !video.canPlayType('application/vnd.apple.mpegurl')) {
    attachStream(video, url, loading, fail, attachment.signal).catch((error: Error) => {
      if (!attachment.signal.aborted) fail(error);
    });
  } else {
    // Without a place to go to, some browsers draw nothing of a video that has not played.
    video.src = loading.isStill && !url.includes('#') ? `${url}#t=0.001` : url;
    const report = () => fail(new Error(video.error?.message || 'The video cannot be played.'));
    video.addEventListener('error', report, { signal: attachment.signal });
  }
  return () => {
    attachment.abort();
    video.removeAttribute('src');
    video.load();
  };
}

/** The stream player is as large as a third of the app, so it is loaded with the first stream. */
async function attachStream(
  video: HTMLVideoElement,
  url: string,
  loading: VideoLoading,
  fail: Fail,
  released: AbortSignal,
): Promise<void> {
  const { default: Hls } = await import('hls.js');
  if (released.aborted) return;
  if (!Hls.isSupported()) throw new Error('This browser plays no streams.');

  const stream = new Hls({ autoStartLoad: false, ...bufferSettings(loading) });
  released.addEventListener('abort', () => stream.destroy());
  stream.on(Hls.Events.MANIFEST_PARSED, () => {
    stream.autoLevelCapping = bestVariant(stream.levels, loading);
    stream.startLoad();
  });
  let mayRecover = true;
  stream.on(Hls.Events.ERROR, (_, { fatal, type, error }) => {
    if (!fatal) return;
    const canRecover = mayRecover && type === Hls.ErrorTypes.MEDIA_ERROR && video.error !== null;
    mayRecover = false;
    if (canRecover) stream.recoverMediaError();
    else fail(error);
  });
  stream.loadSource(url);
  stream.attachMedia(video);
}

function bufferSettings({ isStill, buffering }: VideoLoading): Partial<HlsConfig> {
  if (isStill) return { maxBufferLength: 1, maxMaxBufferLength: 1 };
  if (!buffering) return {};
  return {
    maxBufferLength: buffering.minBufferMs / 1000,
    maxMaxBufferLength: buffering.maxBufferMs / 1000,
    backBufferLength: (buffering.backBufferDurationMs ?? Infinity) / 1000,
  };
}
