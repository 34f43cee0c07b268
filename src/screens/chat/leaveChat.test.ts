/*
 * Checks that leaving a chat pops the unbroken run of Message screens on top when Main lies at the
 * bottom, and otherwise resets to Main; each stack is written from bottom to top.
 */
import { CommonActions, StackActions } from '@react-navigation/native';
import { leaveChat } from './leaveChat';

const TO_MAIN = CommonActions.reset({ index: 0, routes: [{ name: 'Main' }] });

test.each([
  ['Main Message', StackActions.pop(1)],
  ['Main Message BotProfile Message Message Message', StackActions.pop(3)],
  ['Message', TO_MAIN],
  ['Message Message', TO_MAIN],
  ['Onboarding Message', TO_MAIN],
  ['Auth Message Message', TO_MAIN],
])('leaving the top of "%s"', (stack, action) => {
  const routes = stack.split(' ').map((name) => ({ name }));
  const dispatch = jest.fn();
  leaveChat({ dispatch, canGoBack: () => routes.length > 1, getState: () => ({ routes }) });
  expect(dispatch.mock.calls).toEqual([[action]]);
});
