import type {
  NavigationAction,
  NavigationState,
  PartialState,
  Router,
} from '@react-navigation/native';
import { ROOT_STACK_SCREENS } from '@/config/routeNames';
import { asRecord } from '@/values/records';

/**
 * There is one draft, so there is one wizard: whoever opens the studio returns to the one on the
 * stack. For another story that one is replaced, and so can first ask about what is unsaved in it.
 */
export function singleWizardRouter<State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> {
  return {
    getStateForAction(state, action, options) {
      if (!opensWizard(action)) return original.getStateForAction(state, action, options);
      const payload = { ...action.payload, pop: true };
      const next = original.getStateForAction(
        state,
        { ...action, type: 'NAVIGATE', payload },
        options,
      );
      return next && withWizardOfStory(state, next);
    },
  };
}

function opensWizard({ type, payload }: NavigationAction): boolean {
  const opens = type === 'NAVIGATE' || type === 'PUSH';
  return opens && asRecord(payload).name === ROOT_STACK_SCREENS.STUDIO_CREATION;
}

/** A route without a key is a new one. */
function withWizardOfStory<State extends NavigationState>(
  { routes }: State,
  next: State | PartialState<State>,
): State | PartialState<State> {
  const wizard = next.routes.at(-1);
  const before = routes.find(({ key }) => key === wizard?.key);
  if (!wizard || !before || storyOf(before) === storyOf(wizard)) return next;
  const { key: _key, ...fresh } = wizard;
  return {
    ...next,
    stale: true,
    routes: [...next.routes.slice(0, -1), fresh],
  } as PartialState<State>;
}

const storyOf = ({ params }: { params?: object }) => asRecord(params).botId;
