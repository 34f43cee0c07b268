import { useState } from 'react';
import { useStore } from 'zustand';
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
 * Holds the typed text, so that a key draws nothing else again. What could not be posted comes back
 * once nothing else is being written.
 */
export function DraftComposer({ unposted, onReturn, onSend, ...props }: DraftComposerProps) {
  const [text, setText] = useState('');
  const returned = useStore(unposted, ([first]) => first);
  const isFree = text.trim() === '' && !props.replyingTo;
  useTimeout(returned && isFree ? RETURN_MS : null, () => {
    if (!returned) return;
    unposted.setState(([, ...others]) => others, true);
    setText(returned.text);
    onReturn(returned);
  });

  const send = (trimmed: string) => {
    onSend(trimmed);
    setText('');
  };
  return <CommentComposer {...props} value={text} onChangeText={setText} onSend={send} />;
}
