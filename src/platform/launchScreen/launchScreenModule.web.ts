import type { LaunchScreenModule } from './launchScreenModule';

const FADE_MS = 180;
/** From here on the view below has been painted. */
const PAINTED_AFTER_FRAMES = 2;

/** In a browser the launch screen is the page's own first paint, an element above the app. */
export const launchScreenModule: LaunchScreenModule | null = {
  async hide() {
    const screen = document.getElementById('launch-screen');
    if (!screen) return;
    await firstViewPainted();
    screen.style.transition = `opacity ${FADE_MS}ms ease-out`;
    screen.style.pointerEvents = 'none';
    screen.style.opacity = '0';
    setTimeout(() => screen.remove(), FADE_MS);
  },
  markFullyDrawn() {
    performance.mark('fully-drawn');
  },
};

let emptyViews = 0;

/** For a view that has nothing to show yet: the launch screen covers it to the end. */
export function keepLaunchScreen(): () => void {
  emptyViews += 1;
  return () => {
    emptyViews -= 1;
  };
}

function firstViewPainted(): Promise<void> {
  return new Promise((resolve) => {
    let frames = 0;
    const count = () => {
      frames = emptyViews > 0 ? 0 : frames + 1;
      if (frames < PAINTED_AFTER_FRAMES) requestAnimationFrame(count);
      else resolve();
    };
    count();
  });
}
