import type { Ref } from 'react';

export interface VideoHandle {
  /** With a tolerance a phone may stop that far from the place, which is quicker. */
  seekTo(seconds: number, toleranceMs?: number): void;
}

/** Wishes: each player takes those that it has a setting for. */
export interface VideoBuffering {
  minBufferMs: number;
  maxBufferMs: number;
  bufferForPlaybackMs: number;
  bufferForPlaybackAfterRebufferMs: number;
  backBufferDurationMs?: number;
  cacheSizeMB?: number;
}

/** What a player reads once, when it starts on an address. */
export interface VideoLoading {
  /** Only the first picture, and no more of the file than that takes. Never plays. */
  isStill?: boolean;
  buffering?: VideoBuffering;
  /** Bits a second. Like `maxResolution`, it holds only where the app picks a stream's variant. */
  maxBitRate?: number;
  /** Lines of the shorter side. */
  maxResolution?: number;
}

export interface VideoEvents {
  /** The video can be played and sought. The duration is 0 when nobody knows it. */
  onLoad?: (duration: number) => void;
  /** Its first picture is drawn, and the poster goes. */
  onFirstFrame?: () => void;
  /** About four times a second. */
  onProgress?: (seconds: number) => void;
  onBuffer?: (isBuffering: boolean) => void;
  /** Not called for a video that repeats. */
  onEnd?: () => void;
  onError?: (error: Error) => void;
}

export interface Playback {
  isMuted: boolean;
  repeat: boolean;
  resizeMode: 'cover' | 'contain';
  /** Whether a phone that is set to silent keeps the video silent. Browsers decide by themselves. */
  obeysSilentSwitch: boolean;
}

/** A surface stays with one address for its life. */
export interface VideoSurfaceProps extends Playback, VideoLoading, VideoEvents {
  url: string;
  isPlaying: boolean;
  ref?: Ref<VideoHandle>;
}
