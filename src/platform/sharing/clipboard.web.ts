import type { CopyText } from './clipboard';

export const copyText: CopyText = async (text) => {
  try {
    await navigator.clipboard.writeText(text);
  } catch (cause) {
    if (!copyByCommand(text)) throw new Error('The clipboard refused the text.', { cause });
  }
};

/** The only way on a page that came over plain HTTP. It leaves focus and selection where they are. */
function copyByCommand(text: string): boolean {
  let isWritten = false;
  const write = (event: ClipboardEvent) => {
    event.preventDefault();
    event.clipboardData?.setData('text/plain', text);
    isWritten = Boolean(event.clipboardData);
  };
  document.addEventListener('copy', write);
  try {
    return document.execCommand('copy') && isWritten;
  } finally {
    document.removeEventListener('copy', write);
  }
}
