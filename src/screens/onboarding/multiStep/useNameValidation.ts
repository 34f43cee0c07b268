import { useEffect, useState } from 'react';
import { COPY, isNameValid } from './steps';

const TYPING_PAUSE_MS = 500;

/** Names what is wrong with the name once the user pauses; an emptied field is forgiven at once. */
export function useNameValidation(name: string): { error: string | null } {
  const [checkedName, setCheckedName] = useState(name);
  const isEmpty = name.trim() === '';

  useEffect(() => {
    if (isEmpty) {
      setCheckedName(name);
      return;
    }
    const timer = setTimeout(() => setCheckedName(name), TYPING_PAUSE_MS);
    return () => clearTimeout(timer);
  }, [name, isEmpty]);

  const isAccepted = isEmpty || checkedName.trim() === '' || isNameValid(checkedName);
  return { error: isAccepted ? null : COPY.step1.errorLength };
}
