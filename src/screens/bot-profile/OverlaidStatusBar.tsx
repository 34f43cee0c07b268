/*
 * Lets the page draw beneath a transparent status bar with light text.
 */
import { StatusBar } from 'react-native';

export function OverlaidStatusBar() {
  return <StatusBar translucent backgroundColor="transparent" barStyle="light-content" />;
}
