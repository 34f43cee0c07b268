import type { LaunchScreenModule } from './launchScreenModule';

const FADE_MS = 180;

/** In a browser the launch screen is the page's own first paint, an element above the app. */
export const launchScreenModule: LaunchScreenModule | null = {
  hide() {
    const screen = document.getElementById('launch-screen');
    if (!screen) return;
    screen.style.transition = `opacity ${FADE_MS}ms ease-out`;
    screen.style.pointerEvents = 'none';
    // Two frames on, the view below has been painted.
    requestAnimationFrame(() =>
      requestAnimationFrame(() => {
        screen.style.opacity = '0';
        setTimeout(() => screen.remove(), FADE_MS);
      }),
    );
  },
  markFullyDrawn() {
    performance.mark('fully-drawn');
  },
};
