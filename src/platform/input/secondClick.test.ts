/*
 * Sends mouse presses to two paragraphs to see when the module, imported only for its listeners,
 * stops a double click from marking text.
 */
import './secondClick';

test('a double click marks text only where both of its halves fall on it', () => {
  document.body.innerHTML = '<p>Word</p><p>Opened by the first click</p>';
  const [word, opened] = document.querySelectorAll('p');
  // `dispatchEvent` gives false once a listener has called `preventDefault`, so true means that
  // the browser may mark.
  const press = (target: Element | undefined, detail: number) =>
    target?.dispatchEvent(new MouseEvent('mousedown', { detail, bubbles: true, cancelable: true }));

  expect([press(word, 1), press(word, 2)]).toEqual([true, true]);
  expect([press(word, 1), press(opened, 2)]).toEqual([true, false]);
  expect(press(word, 1)).toBe(true);
});
