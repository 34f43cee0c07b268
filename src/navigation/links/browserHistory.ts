import type { NavigationState, PartialState } from '@react-navigation/native';
import { pressBack } from '@/platform/input/backPress.web';
import {
  currentPlace,
  linkInAddressBar,
  pushAddress,
  replaceAddress,
} from '@/platform/links/addressBar';
import { navigationRef } from '../navigationRef';
import { addressOfState } from './addressOfState';
import { getStateFromAddress, getStateFromPath, type LinkedState } from './linkState';

interface Entry {
  state: NavigationState;
  /** How many back presses the app can take from here. */
  depth: number;
}

/** A browser reports the end of a journey through its history within this time, if ever. */
const LONGEST_JOURNEY_MS = 1000;

/**
 * The first entry is a doorstep in front of the app's own ones: a browser only tells of steps inside
 * the page, so without it the press that leaves the page could not be offered to the app first.
 */
const DOORSTEP = 0;

/**
 * Keeps the address bar and the browser's back and forward buttons in step with the navigator,
 * until the returned function is called.
 */
export function followBrowserHistory(): () => void {
  const entries = new Map<number, Entry>();
  let place = currentPlace() ?? DOORSTEP;
  let screens = '';
  let journey: ReturnType<typeof setTimeout> | undefined;

  /** Writes down where the navigator is. */
  function record(): void {
    const state = rootState();
    if (journey || !state) return;
    const depth = depthOf(state);
    // After a sign-in or a sign-out nothing of before can be shown again.
    if (screens !== state.routeNames.join()) entries.clear();
    screens = state.routeNames.join();

    const steps = stepsBackTo(state, depth);
    if (steps > 0) {
      travel(-steps);
      return;
    }
    // Only the container knows the screen of a navigator that is still to come.
    const address = addressOfState(navigationRef.getState() ?? state);
    const isOutside = place === DOORSTEP;
    if (isOutside) replaceAddress(DOORSTEP, address);
    const isNew = isOutside || depth > (entries.get(place)?.depth ?? depth);
    if (isNew) startEntry();
    entries.set(place, { state, depth });
    const write = isNew ? pushAddress : replaceAddress;
    write(place, address);
  }

  /**
   * How far back the entries lie that a return to this state has used up. Of those from before a reload
   * only the number is known: each stands for a screen that is no longer there.
   */
  function stepsBackTo(state: NavigationState, depth: number): number {
    const last = entries.get(place);
    const isOther = last && topKey(last.state) !== topKey(state);
    const hasLeft = last && (depth < last.depth || (isOther && depth === last.depth));
    let before = place - 1;
    while ((entries.get(before)?.depth ?? (hasLeft ? before : 0)) >= depth) before -= 1;
    return place - 1 - before;
  }

  function travel(steps: number): void {
    journey = setTimeout(arrive, LONGEST_JOURNEY_MS);
    history.go(steps);
  }

  function arrive(): void {
    clearTimeout(journey);
    journey = undefined;
    place = currentPlace() ?? place;
    record();
  }

  function onPopState(): void {
    const target = currentPlace();
    if (journey) arrive();
    // Somebody else wrote this address. It reaches the app as a link.
    else if (target === null) startEntry();
    else if (target < place && pressBack()) travel(place - target);
    else if (target === DOORSTEP) leave();
    else show(target);
  }

  /**
   * A first screen can have others under it, which no entry tells of. Where no page comes before this
   * one, the next press within the journey's time closes the tab.
   */
  function leave(): void {
    if (navigationRef.canGoBack()) {
      navigationRef.goBack();
      travel(place);
    } else {
      place = DOORSTEP;
      travel(-1);
    }
  }

  function show(target: number): void {
    const before = rootState();
    const stepsBack = place - target;
    const entry = entries.get(target);
    place = target;
    if (!before) return;

    if (stepsBack === 1 && entry?.depth === depthOf(before) - 1) {
      navigationRef.goBack();
    } else {
      const state = entry?.state ?? stateOfAddress(before);
      if (state) navigationRef.resetRoot(state);
      else record();
    }
    // A screen that does not let the user go keeps its place in the history too.
    if (entry && stepsBack > 0 && rootState() === before) travel(stepsBack);
  }

  /** The next entry is a new last one. */
  function startEntry(): void {
    place += 1;
    for (const key of [...entries.keys()]) if (key >= place) entries.delete(key);
  }

  const endings = [
    navigationRef.addListener('ready', record),
    navigationRef.addListener('state', record),
  ];
  addEventListener('popstate', onPopState);
  record();
  return () => {
    for (const end of endings) end();
    removeEventListener('popstate', onPopState);
    clearTimeout(journey);
  };
}

const topKey = ({ routes }: NavigationState) => routes.at(-1)?.key;

function rootState(): NavigationState | undefined {
  return navigationRef.isReady() ? navigationRef.getRootState() : undefined;
}

/** The state for an address from before the page was loaded; none where it does not fit. */
function stateOfAddress({ routeNames }: NavigationState): LinkedState | undefined {
  const link = linkInAddressBar();
  const state = link ? getStateFromAddress(link) : getStateFromPath('');
  return state?.routes.every(({ name }) => routeNames.includes(name)) ? state : undefined;
}

function depthOf(state: NavigationState | PartialState<NavigationState>): number {
  const index = state.index ?? state.routes.length - 1;
  const depths = state.routes.map((route) => (route.state ? depthOf(route.state) : 1));
  // Tabs lie beside each other; those that back leads to are in their history.
  if (state.type === 'tab') return (state.history?.length ?? 1) - 1 + (depths[index] ?? 1);
  return depths.slice(0, index + 1).reduce((sum, depth) => sum + depth, 0);
}
