import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';
import { ROOT_STACK_SCREENS } from '@/config/routeNames';
import { asRecord } from '@/values/records';

/**
 * There is one draft, so there is one wizard: whoever opens the studio returns to the one on the
 * stack, and hands it the story.
 */
export function singleWizardRouter<State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> {
  return {
    getStateForAction: (state, action, options) =>
      original.getStateForAction(state, returningToWizard(action), options),
  };
}

function returningToWizard<Action extends NavigationAction>(action: Action): Action {
  const opens = action.type === 'NAVIGATE' || action.type === 'PUSH';
  if (!opens || asRecord(action.payload).name !== ROOT_STACK_SCREENS.STUDIO_CREATION) return action;
  return { ...action, type: 'NAVIGATE', payload: { ...action.payload, pop: true } };
}
