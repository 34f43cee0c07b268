import { useState } from 'react';

/**
 * Lets a field own its text while the user types. Mount it with `key={seed}` and
 * `defaultValue={initialText}`: a value from outside that is no echo of the typing mounts it afresh.
 */
export function useUncontrolledText(current: string, onChange: (text: string) => void) {
  const [outside, setOutside] = useState(current);
  const [text, setText] = useState(current);
  const [start, setStart] = useState({ seed: 0, initialText: current });

  if (current !== outside) {
    setOutside(current);
    if (current !== text) {
      setText(current);
      setStart({ seed: start.seed + 1, initialText: current });
    }
  }

  const onChangeText = (typed: string) => {
    setText(typed);
    onChange(typed);
  };

  return { ...start, text, onChangeText };
}
