import type { ReactNode } from 'react';
import type { ScrollViewProps, ViewProps } from 'react-native';
import {
  KeyboardAvoidingView as AvoidingView,
  KeyboardAwareScrollView as AwareScrollView,
  KeyboardProvider as Provider,
  KeyboardStickyView as StickyView,
} from 'react-native-keyboard-controller';

export function KeyboardProvider({ children }: { children: ReactNode }) {
  return (
    <Provider preload statusBarTranslucent navigationBarTranslucent>
      {children}
    </Provider>
  );
}

export interface KeyboardAvoidingViewProps extends ViewProps {
  enabled?: boolean;
  keyboardVerticalOffset?: number;
}

/** Pads its bottom by as much as the keyboard covers of it. */
export function KeyboardAvoidingView(props: KeyboardAvoidingViewProps) {
  return <AvoidingView {...props} behavior="padding" />;
}

export interface KeyboardStickyViewProps extends ViewProps {
  enabled?: boolean;
  /** Moves the view down by this much while the keyboard is closed or open. */
  offset?: { closed?: number; opened?: number };
}

/** Rides on top of the keyboard, without changing the layout. */
export function KeyboardStickyView(props: KeyboardStickyViewProps) {
  return <StickyView {...props} />;
}

export interface KeyboardAwareScrollViewProps extends ScrollViewProps {
  /** The room between the focused field and the keyboard. */
  bottomOffset?: number;
}

/** Scrolls the focused field out from under the keyboard. */
export function KeyboardAwareScrollView(props: KeyboardAwareScrollViewProps) {
  return <AwareScrollView {...props} />;
}
