import { useEffect, useRef, useState } from 'react';
import { useLatest } from '@/components/lifecycle/useLatest';
import type { ChatInputProps } from '../chatInputProps';

/** When the panel under the bar is open, and what a pick in it does. */
export function useSuggestionsPanel(props: ChatInputProps) {
  const { isSmartReplyMode, isInlineSuggestionsLayout, autoReplyEnabled } = props;
  const { onCloseSuggestions: closeCount } = props;
  const latestRef = useLatest(props);
  const [isOpen, setIsOpen] = useState(false);
  if (isOpen && !autoReplyEnabled) setIsOpen(false);

  useEffect(() => {
    if (isInlineSuggestionsLayout) return;
    setIsOpen(isSmartReplyMode);
    if (isSmartReplyMode) fetchIfEmpty(latestRef.current);
  }, [isSmartReplyMode, isInlineSuggestionsLayout, latestRef]);

  const hasChoices = props.messageSuggestions.length > 0;
  useEffect(() => {
    if (isSmartReplyMode && hasChoices && !isInlineSuggestionsLayout) setIsOpen(true);
  }, [isSmartReplyMode, hasChoices, isInlineSuggestionsLayout]);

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
    const { onSuggestionsVisibilityChange: report } = latestRef.current;
    report(true);
    return () => report(false);
  }, [isOpen, latestRef]);

  const close = () => setIsOpen(false);
  const toggle = () => {
    if (!isOpen) {
      fetchIfEmpty(latestRef.current);
      latestRef.current.onPanelRequest?.();
    }
    setIsOpen(!isOpen);
  };
  const select = (text: string) => {
    if (!isSmartReplyMode) close();
    latestRef.current.onSuggestionSelect(text);
  };
  const edit = (text: string) => {
    close();
    latestRef.current.onSuggestionEdit(text);
  };

  return { isOpen, close, toggle, select, edit };
}

function fetchIfEmpty(bar: ChatInputProps): void {
  if (bar.messageSuggestions.length === 0 && !bar.isLoadingSuggestions) bar.onFetchSuggestions();
}
