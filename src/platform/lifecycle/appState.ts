import { AppState } from 'react-native';

export type AppStateName = 'active' | 'background' | 'inactive';

/** Whether the user has the app before them; in a browser, whether its tab is shown. */
export const appState = {
  get current(): AppStateName {
    return toName(AppState.currentState);
  },
  /** Returns the function that ends the subscription. */
  subscribe(listener: (state: AppStateName) => void): () => void {
    const subscription = AppState.addEventListener('change', (state) => listener(toName(state)));
    return () => subscription?.remove();
  },
};

/** The platform may not know its state right after the start; the app is then being opened. */
function toName(state: string | null | undefined): AppStateName {
  return state === 'background' || state === 'inactive' ? state : 'active';
}
