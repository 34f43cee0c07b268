import { ToastAndroid } from 'react-native';
import type { ShowSystemToast } from './toastState';

export const showSystemToast: ShowSystemToast = (text) =>
  ToastAndroid.show(text, ToastAndroid.SHORT);
