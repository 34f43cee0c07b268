import { create } from 'zustand';

interface Opening {
  url: string;
  /** Who shows the video; decides where its small window docks. */
  source: 'home' | 'chat';
}

interface FloatingVideoPlayerState {
  mode: 'hidden' | 'floating' | 'fullscreen';
  /** Empty while there is no video. */
  url: string;
  source: Opening['source'] | null;
  isMuted: boolean;
  isPaused: boolean;
  /** Grows with every opening, which starts the video from its beginning. */
  restartToken: number;
  openedDirectlyFullscreen: boolean;
  /** The window's top left corner after its last drag. */
  floatingPosition: { x: number; y: number } | null;
  openFloating(opening: Opening): void;
  openFullscreen(opening: Opening): void;
  minimize(): void;
  maximize(): void;
  /** Hides the video and keeps its place. */
  close(): void;
  reset(): void;
  toggleMute(): void;
  togglePause(): void;
  setFloatingPosition(position: { x: number; y: number }): void;
}

const NO_VIDEO = {
  mode: 'hidden',
  url: '',
  source: null,
  isMuted: false,
  isPaused: false,
  restartToken: 0,
  openedDirectlyFullscreen: false,
  floatingPosition: null,
} satisfies Partial<FloatingVideoPlayerState>;

/** The app's one player that can float above every screen. */
export const useFloatingVideoPlayerStore = create<FloatingVideoPlayerState>((set) => {
  const open = (mode: 'floating' | 'fullscreen', { url, source }: Opening) =>
    set(({ restartToken }) => ({
      mode,
      url,
      source,
      isMuted: false,
      isPaused: false,
      restartToken: restartToken + 1,
      openedDirectlyFullscreen: mode === 'fullscreen',
    }));
  const showAs = (mode: 'floating' | 'fullscreen') =>
    set((state) => (state.url ? { mode } : state));

  return {
    ...NO_VIDEO,
    openFloating: (opening) => open('floating', opening),
    openFullscreen: (opening) => open('fullscreen', opening),
    minimize: () => showAs('floating'),
    maximize: () => showAs('fullscreen'),
    close: () => set({ mode: 'hidden', isPaused: true }),
    reset: () => set(NO_VIDEO),
    toggleMute: () => set(({ isMuted }) => ({ isMuted: !isMuted })),
    togglePause: () => set(({ isPaused }) => ({ isPaused: !isPaused })),
    setFloatingPosition: (floatingPosition) => set({ floatingPosition }),
  };
});
