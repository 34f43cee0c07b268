/*
 * Checks the emitter on fresh instances, not on the app's shared one: a throwing listener is
 * isolated, an emission works on the list it began with, and one removal clears duplicates. The
 * failure test reads `console.info`, so it relies on the logger handing its text and error on to
 * the console unchanged.
 */
import { EventEmitter } from './appEvents';

type Events = { ping: [n: number]; pong: [] };

beforeEach(() => jest.spyOn(console, 'info').mockImplementation(() => undefined));

test('a failing listener is logged and does not stop the others', () => {
  const emitter = new EventEmitter<Events>();
  const calls: string[] = [];
  emitter.addListener('ping', (n) => calls.push(`first ${n}`));
  emitter.addListener('ping', () => {
    throw new Error('broken');
  });
  emitter.addListener('ping', (n) => calls.push(`third ${n}`));
  emitter.emit('ping', 1);
  expect(calls).toEqual(['first 1', 'third 1']);
  expect(console.info).toHaveBeenCalledWith(
    '[eventBus] Error in event listener for ping',
    new Error('broken'),
  );
});

test('an emission keeps the listeners that it began with', () => {
  const emitter = new EventEmitter<Events>();
  const added = jest.fn();
  const removed = jest.fn();
  // The callback reads `once` and `later` only during an emission, when both constants are set.
  const once = emitter.addListener('pong', () => {
    once.remove();
    later.remove();
    emitter.addListener('pong', added);
  });
  const later = emitter.addListener('pong', removed);
  emitter.emit('pong');
  // `removed` still runs in the first round although it was taken out before its turn, while
  // `added` waits for the second.
  expect([added, removed].map((listener) => listener.mock.calls.length)).toEqual([0, 1]);
  emitter.emit('pong');
  expect([added, removed].map((listener) => listener.mock.calls.length)).toEqual([1, 1]);
});

test('one removal takes back every entry of a listener', () => {
  const emitter = new EventEmitter<Events>();
  const listener = jest.fn();
  emitter.addListener('pong', listener);
  emitter.addListener('pong', listener);
  emitter.emit('pong');
  emitter.removeListener('pong', listener);
  emitter.emit('pong');
  expect(listener).toHaveBeenCalledTimes(2);
  emitter.addListener('pong', listener);
  emitter.removeAllListeners();
  emitter.emit('pong');
  expect(listener).toHaveBeenCalledTimes(2);
});
