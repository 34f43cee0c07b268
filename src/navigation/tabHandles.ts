import { createRef } from 'react';

/** What pressing the tab that is shown already can ask of its screen. */
export interface ChatsTabHandle {
  scrollToTop(): void;
}

export interface HomeTabHandle extends ChatsTabHandle {
  switchToFirstTab(): void;
  /** The feed of the shown top tab is at its top. */
  readonly isAtTop: boolean;
}

/** The screens fill these with `useImperativeHandle`. */
export const homeTabHandle = createRef<HomeTabHandle>();
export const chatsTabHandle = createRef<ChatsTabHandle>();
