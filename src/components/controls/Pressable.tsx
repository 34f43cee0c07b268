import type { Ref } from 'react';
import {
  type GestureResponderEvent,
  Pressable as NativePressable,
  type PressableProps as NativePressableProps,
  Platform,
  StyleSheet,
  type View,
} from 'react-native';
import { HitSlop } from './HitSlop';

export interface PressableProps extends NativePressableProps {
  ref?: Ref<View>;
  /** The opacity while it is pressed. Without one it does not dim. */
  activeOpacity?: number;
}

/**
 * Whatever takes a press or a long press. It is a button unless `role` says otherwise; one that
 * holds other pressables passes `role="none"`, since a button must not contain buttons.
 */
export function Pressable({ activeOpacity = 1, style, children, ...props }: PressableProps) {
  const dims = activeOpacity < 1;

  return (
    <NativePressable
      role="button"
      {...keysOf(props)}
      {...props}
      {...selectionOf(props)}
      onPress={besideFields(props)}
      style={(state) => [
        styles.pressable,
        dims && !state.pressed && styles.fadingBack,
        typeof style === 'function' ? style(state) : style,
        dims && state.pressed && { opacity: activeOpacity },
      ]}
    >
      {(state) => (
        <>
          {typeof children === 'function' ? children(state) : children}
          {props.hitSlop && !props.disabled ? <HitSlop reach={props.hitSlop} /> : null}
        </>
      )}
    </NativePressable>
  );
}

/** A phone's text field keeps its presses to itself. In a browser, what it stands in hears them too. */
function besideFields({ role, onPress }: NativePressableProps): NativePressableProps['onPress'] {
  if (Platform.OS !== 'web' || role !== 'none' || !onPress) return onPress;
  return (event) => {
    const pressed: unknown = event.target;
    if (!(pressed instanceof Element && pressed.matches('input, textarea'))) onPress(event);
  };
}

/** Phones call anything "selected". In browsers a button or a menu's row can only be "current". */
function selectionOf({ role = 'button', 'aria-selected': isSelected }: NativePressableProps) {
  if (Platform.OS !== 'web' || (role !== 'button' && role !== 'menuitem')) return null;
  return { 'aria-selected': undefined, 'aria-current': isSelected };
}

/**
 * A browser passes the return key to a link without taking it for a press, and knows no long press by
 * key: it opens what nothing but a long press would. Its space bar presses buttons only; here it presses
 * whatever is no link. What takes no press at all is no stop.
 */
function keysOf(props: NativePressableProps): object | null {
  const { role = 'button', disabled, onPress, onLongPress } = props;
  if (Platform.OS !== 'web' || disabled) return null;
  if (role === 'none' && !onPress && !onLongPress) return { tabIndex: -1 };
  const byReturn = role === 'link' ? onPress : onPress ? null : onLongPress;
  const bySpace = ['button', 'link', 'none'].includes(role) ? null : onPress;
  if (!byReturn && !bySpace) return null;
  return {
    onKeyDown(event: GestureResponderEvent & KeyboardEvent) {
      if (event.target !== event.currentTarget) return;
      if (event.key === 'Enter') byReturn?.(event);
      if (event.key !== ' ' || !bySpace) return;
      // It would scroll the page as well.
      event.preventDefault();
      if (!event.repeat) bySpace(event);
    },
  };
}

const styles = StyleSheet.create({
  // A long press would select the label.
  pressable: Platform.select<object>({ web: { userSelect: 'none' }, default: {} }),
  fadingBack: Platform.select<object>({
    web: { transitionProperty: 'opacity', transitionDuration: '250ms' },
    default: {},
  }),
});
