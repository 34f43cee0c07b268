import { useEffect, useState } from 'react';
import { Timer } from '@/platform/lifecycle/Timer';

const PAUSE_MS = 400;

/** The text in the box, and the one that is searched, which follows after a pause in the typing. */
export function useSearchText() {
  const [typedText, setTypedText] = useState('');
  const [searchText, setSearchText] = useState('');
  const [pause] = useState(() => new Timer());
  useEffect(() => () => pause.stop(), [pause]);

  const type = (text: string) => {
    setTypedText(text);
    pause.start(PAUSE_MS, () => setSearchText(text));
  };

  const clear = () => {
    pause.stop();
    setTypedText('');
    setSearchText('');
  };

  return { typedText, searchText, type, clear };
}
