/** @jest-environment node */
import { contentTypeOf } from '../../storage/contentType';
import { speak } from './speak';
import { wavDurationMs } from './tune';

const COPY = 'require("fs").copyFileSync(...process.argv.slice(1))';

test('the first program that works gets the text untouched, in a file', async () => {
  // Passed as an argument, this could be taken for an option, and a shell would run the part in
  // brackets.
  const text = '--version; $(exit 1) "quoted"';
  const sound = await speak(text, false, [
    () => ['no-such-speech-program'],
    (from, to) => [process.execPath, '-e', COPY, from, to],
  ]);
  expect(sound.toString()).toBe(text);
});

test('without a program a tune plays, one note for each word', async () => {
  const sound = await speak('one two three four five', false, []);
  expect(contentTypeOf('sound', sound)).toBe('audio/wav');
  // A note has 11025 × 0.28 = 3087 samples, exactly 280 ms, so five words last 1400 ms.
  expect(wavDurationMs(sound)).toBe(5 * 280);
});
