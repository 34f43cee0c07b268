import type { CreateNarrationPlayer } from './narrationPlayerTypes';

export const createNarrationPlayer: CreateNarrationPlayer = (url, listener) => {
  // Before the first touch a browser lets a muted video play, but no audio element.
  const media = document.createElement('video');
  const listening = new AbortController();
  const { signal } = listening;
  // Some browsers load no more than this before they are told to play.
  media.addEventListener('loadedmetadata', () => listener.onLoad(), { signal });
  media.addEventListener('ended', () => listener.onEnd(), { signal });
  media.addEventListener('error', () => listener.onError(), { signal });
  Object.assign(media, { playsInline: true, preload: 'auto', src: url });

  function play(): void {
    media.play().catch((error) => {
      // Its other failures are a pause that came first, or are reported by the element.
      if (signal.aborted || error?.name !== 'NotAllowedError') return;
      if (media.muted) return listener.onError();
      media.muted = true;
      listener.onSoundRefused();
      play();
    });
  }

  return {
    play,
    pause: () => media.pause(),
    setMuted(isMuted) {
      media.muted = isMuted;
    },
    rewind() {
      media.currentTime = 0;
    },
    position: () => media.currentTime,
    release() {
      listening.abort();
      media.pause();
      // Ends the download too.
      media.removeAttribute('src');
      media.load();
    },
  };
};
