import { create } from 'zustand';
import { nativeSplash } from '@/platform/launchScreen/nativeSplash';
import { runAfterInteractions } from '@/platform/lifecycle/afterInteractions';

/** Until then the pictures in sight have the network for themselves. */
const OPENING_MS = 1500;

const useOpening = create(() => ({ isOver: false }));
nativeSplash.onHidden(() =>
  setTimeout(() => runAfterInteractions(() => useOpening.setState({ isOver: true })), OPENING_MS),
);

/**
 * A browser loads a lazy picture in a list only once it is in sight, however far ahead its row was
 * drawn. After the opening, rows bring their pictures along.
 */
export const usePictureLoading = (): 'eager' | 'lazy' | undefined =>
  useOpening(({ isOver }) => (isOver ? 'eager' : 'lazy'));
