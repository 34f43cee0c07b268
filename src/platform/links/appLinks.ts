import { Linking } from 'react-native';

export interface AppLinks {
  /** The link that started the app. */
  getLaunchLink(): Promise<string | null>;
  /**
   * Reports the links that are opened while the app runs, until the returned function is called.
   * `hasScreen` tells a browser which addresses of our web hosts are the app's; a phone knows.
   */
  onLink(listener: (link: string) => void, hasScreen?: (link: string) => boolean): () => void;
  /** Hands a link to the system. One that belongs to the app comes back through `onLink`. */
  open(link: string): Promise<void>;
}

/** The links that the system gives to the app, and takes from it. */
export const appLinks: AppLinks = {
  getLaunchLink: () => Linking.getInitialURL(),
  onLink(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
  async open(link) {
    await Linking.openURL(link);
  },
};
