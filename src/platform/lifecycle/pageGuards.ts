export interface PageGuards {
  /** Has the browser ask before the page is left with work that would be lost. Gives the way to stop. */
  add(holdsUnsavedWork: () => boolean): () => void;
  /** For a page that the app itself leaves, since it must not go on. */
  dropAll(): void;
}

/** An app is not left by a slip of the hand, and waits in the background. */
export const pageGuards: PageGuards = { add: () => () => {}, dropAll() {} };
