import { ImpactFeedbackStyle, impactAsync } from 'expo-haptics';
import { Platform, Vibration } from 'react-native';

/** A short pulse. An iPhone ignores a vibration's length and buzzes long, so it gets a tap. */
export function vibrate(durationMs: number): void {
  if (Platform.OS === 'ios') impactAsync(ImpactFeedbackStyle.Light).catch(() => {});
  else Vibration.vibrate(durationMs);
}
