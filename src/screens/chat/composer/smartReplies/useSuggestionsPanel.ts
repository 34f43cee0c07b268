import { useEffect, useRef, useState } from 'react';
import { useLatest } from '@/components/lifecycle/useLatest';
import type { SuggestedReplies } from '../chatInputProps';

/** When the panel under the bar is open, and what a pick in it does. */
export function useSuggestionsPanel(replies: SuggestedReplies, hasBulb: boolean) {
  const { areInline, closeCount } = replies;
  const opensByItself = replies.picks !== undefined && !areInline;
  const latestRef = useLatest(replies);
  const [isOpen, setIsOpen] = useState(false);
  if (isOpen && !hasBulb) setIsOpen(false);

  useEffect(() => {
    if (areInline) return;
    setIsOpen(opensByItself);
    if (opensByItself) fetchIfEmpty(latestRef.current);
  }, [opensByItself, areInline, latestRef]);

  const hasChoices = replies.texts.length > 0;
  useEffect(() => {
    if (opensByItself && hasChoices) setIsOpen(true);
  }, [opensByItself, hasChoices]);

  // The count that a fresh bar finds was meant for an earlier one.
  const handledCount = useRef(closeCount);
  useEffect(() => {
    if (!isOpen || closeCount === handledCount.current) return;
    handledCount.current = closeCount;
    setIsOpen(false);
  }, [isOpen, closeCount]);

  // A panel that goes with its bar is reported too, or the back button would keep closing it.
  useEffect(() => {
    if (!isOpen) return;
    const { onPanelChange } = latestRef.current;
    onPanelChange(true);
    return () => onPanelChange(false);
  }, [isOpen, latestRef]);

  /** One from which the user has to pick stays. */
  const close = () => {
    if (!replies.picks) setIsOpen(false);
  };
  const toggle = () => {
    if (!isOpen) {
      fetchIfEmpty(latestRef.current);
      latestRef.current.onRequest?.();
    }
    setIsOpen(!isOpen);
  };
  const select = (text: string) => {
    close();
    latestRef.current.onSelect(text);
  };
  const edit = (text: string) => {
    close();
    latestRef.current.onEdit(text);
  };

  return { isOpen, close, toggle, select, edit };
}

function fetchIfEmpty({ texts, isLoading, onFetch }: SuggestedReplies): void {
  if (texts.length === 0 && !isLoading) onFetch();
}
