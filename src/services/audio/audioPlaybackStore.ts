import { create } from 'zustand';
import { useShallow } from 'zustand/shallow';
import { trackPlayer } from '@/platform/audio/trackPlayer';
import { AudioPlayback, IDLE, type PlaybackState } from './AudioPlayback';

type SharedAction = 'play' | 'pause' | 'stop' | 'seek' | 'registerAudio' | 'unregisterAudio';

interface AudioPlaybackStore extends PlaybackState, Pick<AudioPlayback, SharedAction | 'resume'> {
  /** These two change the state alone, never the player. */
  setPosition(positionMs: number): void;
  setDuration(durationMs: number): void;
}

const playback: AudioPlayback = new AudioPlayback(trackPlayer, {
  getState: () => useAudioPlaybackStore.getState(),
  setState: (change) => useAudioPlaybackStore.setState(change),
});

const { play, pause, resume, stop, seek, registerAudio, unregisterAudio } = playback;
const audioActions = { play, pause, stop, seek, registerAudio, unregisterAudio };

/** The app's one player of tracks: starting one stops the one before. */
export const useAudioPlaybackStore = create<AudioPlaybackStore>((set) => ({
  ...IDLE,
  duration: 0,
  pendingOperation: false,
  ...audioActions,
  resume,
  setPosition: (currentPosition) => set({ currentPosition }),
  setDuration: (duration) => set({ duration }),
}));

/** Of either kind. */
export function useIsAudioPlaying(id: string): boolean {
  return useAudioPlaybackStore((state) => state.isPlaying && state.currentlyPlayingId === id);
}

export function useIsReadAloudPlaying(id: string): boolean {
  return useAudioPlaybackStore((state) => playingReadAloudId(state) === id);
}

export function usePlayingReadAloudId(): string | null {
  return useAudioPlaybackStore(playingReadAloudId);
}

export function playingReadAloudId(state: PlaybackState): string | null {
  const isRead = state.isPlaying && state.currentlyPlayingKind === 'readAloud';
  return isRead ? state.currentlyPlayingId : null;
}

/** For a player that shows its time. */
export function useAudioPosition(): Pick<PlaybackState, 'currentPosition' | 'duration'> {
  return useAudioPlaybackStore(
    useShallow(({ currentPosition, duration }) => ({ currentPosition, duration })),
  );
}

export function useAudioActions(): Pick<AudioPlayback, SharedAction> {
  return audioActions;
}

/** For a host that outlives the app: no report of the player reaches the store afterwards. */
export function cleanupAudioListeners(): void {
  playback.cleanup();
}
