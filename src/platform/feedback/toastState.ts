import { create } from 'zustand';

export type ShowSystemToast = (text: string) => void;

/** The toast that the app has to draw itself. The text stays, for the time in which it fades. */
export const useSystemToast = create(() => ({ text: '', isShown: false }));
