/*
 * On the web, the box is a plain View.
 */
import { View } from 'react-native';
import type { TextAreaBox as OnPhones } from './TextAreaBox';

export const TextAreaBox: typeof OnPhones = View;
