import { type ComponentProps, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { type TextInput as Field, StyleSheet, type TextStyle } from 'react-native';
import type { GrowingTextInput as OnPhones } from './GrowingTextInput';
import { TextInput } from './TextInput';

type Props = ComponentProps<typeof OnPhones>;

/** Fitting by hand costs each key three more layouts, so a browser that can does it itself. */
export const GrowingTextInput = globalThis.CSS?.supports?.('field-sizing', 'content')
  ? SelfFittingInput
  : HandFittedInput;

function SelfFittingInput({ style, ...props }: Props) {
  return <TextInput {...props} multiline style={[styles.fitting, style]} />;
}

/** The text area keeps its height, so it is fitted to each new text and width. */
function HandFittedInput({ ref, onChange, onLayout, ...props }: Props) {
  const fieldRef = useRef<Field>(null);
  useImperativeHandle<Field | null, Field | null>(ref, () => fieldRef.current, []);
  useLayoutEffect(() => fitToText(fieldRef.current));

  return (
    <TextInput
      {...props}
      ref={fieldRef}
      multiline
      onChange={(event) => {
        // An area that owns its text is not drawn again for a key.
        if (props.value === undefined) fitToText(fieldRef.current);
        onChange?.(event);
      }}
      onLayout={(event) => {
        fitToText(fieldRef.current);
        onLayout?.(event);
      }}
    />
  );
}

function fitToText(area: unknown) {
  if (!(area instanceof HTMLTextAreaElement)) return;
  const { style, offsetHeight, scrollTop } = area;
  const { marginBottom, overflowY } = style;
  // The margin holds the area's room while it is collapsed, or lists around it would lose their place.
  Object.assign(style, { height: '0', marginBottom: `${offsetHeight}px`, overflowY: 'hidden' });
  const borders = area.offsetHeight - area.clientHeight;
  Object.assign(style, { height: `${area.scrollHeight + borders}px`, marginBottom, overflowY });
  area.scrollTop = scrollTop;
}

const styles = StyleSheet.create({ fitting: { fieldSizing: 'content' } as TextStyle });
