/*
 * Drives Dictation through the window's SpeechRecognition with a scripted recognizer, and through
 * a fake microphone for the permission. Each test attaches a plain object as the text field,
 * presses the mic and lets the script play the recognizer or disturb the start. Field, phase and
 * toast are then read together as one outcome, with fake timers standing in for the focus delay.
 */
import { useSystemToast } from '@/platform/feedback/toastState';
import { microphone } from '@/testing/fakeMicrophone';
import { Dictation } from './Dictation';

jest.mock('@/platform/audio/microphoneAccess', () => require('@/testing/fakeMicrophone'));

let device: ScriptedRecognizer;
let onStart: () => void;

class ScriptedRecognizer {
  isOn = false;
  onresult = (_event: { results: unknown[] }) => {};
  onerror = (_event: { error: string }) => {};
  onend = () => {};
  start() {
    // The test does not create this instance itself, so it is handed over here. The hook runs
    // before isOn turns true: if it throws, isOn stays false, and otherwise only an abort clears
    // it again.
    device = this;
    onStart();
    this.isOn = true;
  }
  /**
   * Does nothing, so a test decides by itself whether a final result follows the stop.
   */
  stop() {}
  abort() {
    this.isOn = false;
  }
  hear(parts: string[], isFinal = false) {
    // Each part becomes one result with two alternatives. No expected text contains 'second best',
    // so only the first alternative may be used.
    const results = parts.map((transcript) =>
      Object.assign([{ transcript }, { transcript: 'second best' }], { isFinal }),
    );
    this.onresult({ results });
  }
}

beforeEach(() => {
  jest.useFakeTimers();
  microphone.reset();
  device = new ScriptedRecognizer();
  onStart = () => {};
  Object.assign(window, { SpeechRecognition: ScriptedRecognizer });
  useSystemToast.setState({ text: '' });
});
afterEach(() => jest.useRealTimers());

function dictatedField() {
  const dictation = new Dictation();
  const field = { text: 'typed', isFocused: false, isBlocked: false };
  const detach = dictation.attach({
    write: (text) => Object.assign(field, { text }),
    focus: () => Object.assign(field, { isFocused: true }),
    isStartBlocked: () => field.isBlocked,
  });
  const outcome = () => {
    // As long as the focus delay in Dictation, so a pending focus has happened before the state is
    // read.
    jest.advanceTimersByTime(100);
    return { ...field, ...dictation.store.getState(), toast: useSystemToast.getState().text };
  };
  return { dictation, field, detach, outcome };
}

test.each<[string, () => void, object]>([
  ['a final result', () => device.hear(['Hello,', ' you'], true), { text: 'Hello, you' }],
  ['a blank one', () => device.hear([' '], true), { text: 'hello world' }],
  ['no result', () => device.onend(), { text: 'hello world' }],
  [
    'an error',
    () => {
      device.onerror({ error: 'network' });
      device.onend();
    },
    { text: 'hello world', isFocused: false, toast: 'Speech recognition error' },
  ],
])('a dictation ends with %s', async (_name, end, expected) => {
  const { dictation, field, outcome } = dictatedField();
  await dictation.handleMicPress();
  expect(field.text).toBe('');
  // The last partial only repeats the beginning, so the transcript stays 'hello world', and that
  // is what an ending without usable final text must keep.
  for (const partial of ['hello', 'hello world', 'hello']) device.hear([partial]);
  end();
  expect(outcome()).toMatchObject({ phase: 'idle', isFocused: true, toast: '', ...expected });
});

test('the final result still arrives after a stop, in its own field only', async () => {
  // A second dictation with its own field, which must stay 'typed' while the other one receives
  // 'Late'.
  const below = dictatedField();
  const { dictation, outcome } = dictatedField();
  await dictation.handleMicPress();
  await dictation.handleStopRecording();
  expect(outcome().phase).toBe('idle');
  device.hear(['Late'], true);
  expect(outcome().text).toBe('Late');
  expect(below.outcome()).toMatchObject({ text: 'typed', isFocused: false });
});

type Rig = ReturnType<typeof dictatedField>;
const whileStarting = (action: () => unknown) => {
  onStart = action;
};

test.each<[string, (rig: Rig) => unknown, string]>([
  ['a refusal', () => Object.assign(microphone, { isAllowed: false }), ''],
  [
    'a missing recognizer',
    () => Object.assign(window, { SpeechRecognition: undefined }),
    'Speech recognition not available',
  ],
  ['a failure', () => whileStarting(() => JSON.parse('{')), ''],
  ['a block', ({ field }) => whileStarting(() => Object.assign(field, { isBlocked: true })), ''],
  ['leaving', ({ detach }) => whileStarting(detach), ''],
])('a start that meets %s leaves nothing running', async (_name, arrange, toast) => {
  const rig = dictatedField();
  arrange(rig);
  await rig.dictation.handleMicPress();
  expect(rig.outcome()).toMatchObject({ phase: 'idle', isFocused: false, toast });
  // After a block or a detach during the start, this holds only if the recognizer was aborted,
  // because its start still runs to the end and sets isOn.
  expect(device.isOn).toBe(false);
});
