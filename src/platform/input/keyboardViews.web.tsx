/*
 * Gives the browser components with the names and props of the native keyboard views, built from
 * plain React Native ones. Types alone are imported from the native file, so the keyboard library
 * is not loaded through it.
 */
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import type {
  KeyboardAvoidingViewProps,
  KeyboardAwareScrollViewProps,
  KeyboardStickyViewProps,
} from './keyboardViews';

// A browser makes room for its keyboard itself, so plain views do.

export function KeyboardProvider({ children }: { children: ReactNode }) {
  return children;
}

/**
 * The two keyboard props are named only to keep them out of `props`, which is spread onto a plain
 * View.
 */
export function KeyboardAvoidingView({
  enabled: _enabled,
  keyboardVerticalOffset: _offset,
  ...props
}: KeyboardAvoidingViewProps) {
  return <View {...props} />;
}

export function KeyboardStickyView({
  enabled: _enabled,
  offset: _offset,
  ...props
}: KeyboardStickyViewProps) {
  return <View {...props} />;
}

export function KeyboardAwareScrollView({
  bottomOffset: _offset,
  ...props
}: KeyboardAwareScrollViewProps) {
  return <ScrollView {...props} />;
}
