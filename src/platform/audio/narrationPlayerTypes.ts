export interface NarrationListener {
  /** The narration can be played. */
  onLoad(): void;
  onEnd(): void;
  onError(): void;
  /** A browser allows no sound yet, so the player has muted itself and plays on. */
  onSoundRefused(): void;
}

/** One recording, which plays on in the background and whatever a silent switch says. */
export interface NarrationPlayer {
  play(): void;
  pause(): void;
  setMuted(isMuted: boolean): void;
  rewind(): void;
  /** In seconds. It stands still during a stall. */
  position(): number;
  /** Nothing is reported after it. */
  release(): void;
}

export type CreateNarrationPlayer = (url: string, listener: NarrationListener) => NarrationPlayer;
