import { Alert } from 'react-native';
import type { ShowSystemAlert } from './alertQueue';

/** A message that waits for an answer, above everything. Without buttons it has "OK". */
export const showSystemAlert: ShowSystemAlert = (title, message, buttons) =>
  Alert.alert(title, message, buttons);
