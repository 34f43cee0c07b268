import { type ShowSystemToast, useSystemToast } from './toastState';

/** As long as Android shows its own. */
const SHORT_MS = 2000;

let timer: ReturnType<typeof setTimeout> | undefined;

/** A short notice above everything, dialogs included. A new one takes the place of the last. */
export const showSystemToast: ShowSystemToast = (text) => {
  useSystemToast.setState({ text, isShown: true });
  clearTimeout(timer);
  timer = setTimeout(() => useSystemToast.setState({ isShown: false }), SHORT_MS);
};
