/*
 * Exercises the guard without a screen, using a fake step whose saves stay pending until the test
 * ends them. That makes it possible to act between the start and the end of a save.
 */
import { ExitGuard, type GuardedStep } from './ExitGuard';

function unsavedStep() {
  const endings: ((isSaved: boolean) => void)[] = [];
  const step: GuardedStep = {
    hasUnsavedChanges: true,
    stepLeftBehind: null,
    canSave: true,
    leftOut: [],
    // Each call adds one resolver, so the length of endings is also the number of saves started.
    save: () => new Promise((resolve) => endings.push(resolve)),
  };
  return { guard: new ExitGuard(), step, endings, action: jest.fn() };
}

test.each([
  ['exit', false],
  ['stepMove', true],
] as const)('after a confirmed %s the next removal is stopped: %s', (mode, isStopped) => {
  const { guard, step, action } = unsavedStep();
  guard.request(step, mode, action);
  guard.proceed();
  // The second call finds no pending request, so the action still runs once.
  guard.proceed();
  expect(action).toHaveBeenCalledTimes(1);
  // A confirmed exit lets exactly one removal through, while a step move grants no such pass and
  // the sheet opens again.
  expect(guard.requestRemoval(step, action)).toBe(isStopped);
  expect(guard.requestRemoval(step, action)).toBe(true);
});

test('the open sheet keeps its request, and stops removals even of a clean step', () => {
  const { guard, step, action } = unsavedStep();
  const clean = { ...step, hasUnsavedChanges: false };
  const other = jest.fn();
  guard.request(step, 'stepMove', action);
  guard.request(clean, 'exit', other);
  expect(guard.requestRemoval(clean, other)).toBe(true);
  guard.proceed();
  expect([action.mock.calls.length, other.mock.calls.length]).toEqual([1, 0]);
});

test('two presses save once, and a failure keeps the sheet', async () => {
  const { guard, step, endings, action } = unsavedStep();
  guard.request(step, 'exit', action);
  const presses = [guard.saveAndProceed(step), guard.saveAndProceed(step)];
  expect(endings).toHaveLength(1);
  endings[0]?.(false);
  await Promise.all(presses);
  expect(guard.sheet.getState()).toMatchObject({ visible: true, isSaving: false });
  expect(action).not.toHaveBeenCalled();
});

test('a save that outlives its sheet carries nothing out, not even a later request', async () => {
  const { guard, step, endings, action } = unsavedStep();
  guard.request(step, 'exit', action);
  const saving = guard.saveAndProceed(step);
  guard.close();
  guard.request(step, 'exit', action);
  // The first save ends while a second request is pending; success must not be credited to that
  // newer one.
  endings[0]?.(true);
  await saving;
  expect(action).not.toHaveBeenCalled();
});
