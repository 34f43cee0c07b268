import { setStringAsync } from 'expo-clipboard';

/** Rejects when the text did not get onto the clipboard. */
export type CopyText = (text: string) => Promise<void>;

export const copyText: CopyText = async (text) => {
  if (!(await setStringAsync(text))) throw new Error('The clipboard refused the text.');
};
