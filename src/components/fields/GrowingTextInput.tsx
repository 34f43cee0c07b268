import type { ComponentProps } from 'react';
import { TextInput } from './TextInput';

/** A text area as high as its text, between the `minHeight` and `maxHeight` of its style. */
export function GrowingTextInput(props: ComponentProps<typeof TextInput>) {
  return <TextInput {...props} multiline />;
}
