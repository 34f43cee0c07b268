/*
 * Table of sample texts checking that later letters never override the first directional
 * character.
 */
import { beginsRightToLeft } from './textDirection';

// Flags count as left to right, so '🇮🇱 שלום' gives false; so does text with no match.
test.each([
  ['مرحبا، كيف حالك؟', true],
  ['آپ کیسے ہیں؟', true],
  ['שלום', true],
  ['😀 (123) — "*שלום*"', true],
  ['١٢٣ نعم', true],
  ['؟', true],
  ['مرحبا Meera', true],
  ['Meera مرحبا', false],
  ['🇮🇱 שלום', false],
  ['\u200eשלום', false],
  ['\u200f123', true],
  ['नमस्ते مرحبا', false],
  ['123 😀', false],
  ['', false],
])('"%s" begins right to left: %s', (text, expected) => {
  expect(beginsRightToLeft(text)).toBe(expected);
});
