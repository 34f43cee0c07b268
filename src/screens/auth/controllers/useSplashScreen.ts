const SWITCHED_OFF = {
  isFirstLaunch: false,
  showSplash: false,
  animatedAuthStyle: { opacity: 1 },
  handleEnterConversation: () => {},
};

/** The start page before the sign-in screen, which every launch leaves out so far. */
export function useSplashScreen() {
  return SWITCHED_OFF;
}
