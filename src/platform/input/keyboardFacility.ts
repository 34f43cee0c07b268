/** The on-screen keyboard. */
export interface KeyboardFacility {
  isVisible(): boolean;
  /** How much of the app it covers: 0 while it is hidden, and where the page shrinks for it. */
  height(): number;
  /** Closes it at once, and resolves when it has gone. */
  dismiss(): Promise<void>;
  /** Tells of the end of its movements, with the final height. Returns the way to stop. */
  addListener(
    event: 'keyboardDidShow' | 'keyboardDidHide',
    listener: (height: number) => void,
  ): () => void;
}
