import type { ShareOptions } from 'react-native';
import { openShareSheet } from './shareSheet';
import type { ShareContent, ShareResult } from './shareTypes';

let isSheetOpen = false;

/**
 * Opens the share sheet. Two taps can come before the first sheet is on the screen: the second one
 * gets null. Failures are the caller's to catch.
 */
export async function shareOnce(
  content: ShareContent,
  options?: ShareOptions,
): Promise<ShareResult | null> {
  if (isSheetOpen) return null;
  isSheetOpen = true;
  try {
    return await openShareSheet(content, options);
  } finally {
    isSheetOpen = false;
  }
}
