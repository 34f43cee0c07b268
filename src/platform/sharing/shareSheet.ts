/*
 * Hands content and options unchanged to React Native's own share sheet.
 */
import { Share } from 'react-native';
import type { OpenShareSheet } from './shareTypes';

export const openShareSheet: OpenShareSheet = (content, options) => Share.share(content, options);
