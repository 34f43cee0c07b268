/*
 * Checks the gate's combined flag through a subscription, which sees each state as it is set.
 */
import { useHomeModalGateStore } from './homeModalGateStore';

// The second call changes no value but still notifies; the fourth leaves the external side holding
// the gate.
test('the gate is shut while either side holds it, and is never seen out of step', () => {
  const seen: boolean[] = [];
  const stop = useHomeModalGateStore.subscribe(({ modalActive }) => seen.push(modalActive));
  const { setHomeActive, setExternalActive } = useHomeModalGateStore.getState();
  setHomeActive(true);
  setExternalActive(false);
  setExternalActive(true);
  setHomeActive(false);
  setExternalActive(false);
  stop();
  expect(seen).toEqual([true, true, true, true, false]);
});
