import { useEffect, useState } from 'react';
import { useStore } from 'zustand';
import { useLatest } from '@/components/lifecycle/useLatest';
import { useTimeout } from '@/components/lifecycle/useTimeout';
import type { Unposted, UnpostedTexts } from '../engine/unpostedTexts';
import { CommentComposer, type CommentComposerProps } from './CommentComposer';

/** The composer clears itself once more, shortly after it has sent. */
const RETURN_MS = 100;

interface DraftComposerProps extends Omit<CommentComposerProps, 'value' | 'onChangeText'> {
  unposted: UnpostedTexts;
  onReturn: (text: Unposted) => void;
}

/**
 * Holds the typed text, so that a key draws nothing else again. What could not be posted, or stood
 * here when the sheet was closed, comes back once nothing else is being written.
 */
export function DraftComposer({ unposted, onReturn, onSend, ...props }: DraftComposerProps) {
  const [text, setText] = useState('');
  const parentId = props.replyingTo?.id;
  const writtenRef = useLatest({ text, parentId });
  useEffect(
    () => () => {
      const written = writtenRef.current;
      if (!written.text.trim()) return;
      // On a phone the composer of a covered screen comes back as it was.
      setText('');
      unposted.setState((texts) => [written, ...texts], true);
    },
    [unposted, writtenRef],
  );

  const write = (typed: string) => {
    setText(typed);
    unposted.keepWriting({ text: typed, parentId });
  };
  const returned = useStore(unposted, ([first]) => first);
  const isFree = text.trim() === '' && !props.replyingTo;
  useTimeout(returned && isFree ? RETURN_MS : null, () => {
    if (!returned) return;
    unposted.setState(([, ...others]) => others, true);
    unposted.keepWriting(returned);
    setText(returned.text);
    onReturn(returned);
  });

  const send = (trimmed: string) => {
    onSend(trimmed);
    write('');
  };
  return <CommentComposer {...props} value={text} onChangeText={write} onSend={send} />;
}
