import { showSystemToast } from '@/platform/feedback/systemToast';
import type * as onPhones from './useShorteningNotice';

/** A browser tells what is put in before it cuts that, for every field of the page. */
export const useShorteningNotice: typeof onPhones.useShorteningNotice = ({ onChangeText }) =>
  onChangeText;

const PUT_IN_AT_ONCE = ['insertFromPaste', 'insertFromDrop'];

globalThis.addEventListener?.(
  'beforeinput',
  ({ inputType, data, target }) => {
    const isField = target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement;
    if (!isField || target.maxLength < 0 || !data || !PUT_IN_AT_ONCE.includes(inputType)) return;
    const { value, maxLength, selectionStart, selectionEnd } = target;
    const kept = value.length - ((selectionEnd ?? 0) - (selectionStart ?? 0));
    if (kept + data.length > maxLength) showSystemToast(`Shortened to ${maxLength} characters`);
  },
  true,
);
