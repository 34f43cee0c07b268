/*
 * Checks how mergeTranscript joins a transcript with the next partial result.
 */
import { mergeTranscript } from './transcript';

// In the fifth row 'To' matches 'to' at index 2, so 'I want' is kept.
test.each([
  ['', '  hello   world ', 'hello world'],
  ['hello', '  ', 'hello'],
  ['hello world', 'Hello world how', 'Hello world how'],
  ['hello world how are', 'hello world', 'hello world how are'],
  ['I want to go', 'To the park', 'I want To the park'],
  ['good morning', 'how are you', 'good morning how are you'],
])('"%s" and "%s" make "%s"', (transcript, partial, merged) => {
  expect(mergeTranscript(transcript, partial)).toBe(merged);
});
