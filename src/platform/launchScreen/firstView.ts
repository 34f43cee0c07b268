/** From here on the view below the launch screen has been painted. */
const PAINTED_AFTER_FRAMES = 2;

let emptyViews = 0;

/** For a view that has nothing to show yet: the launch screen covers it to the end. */
export function keepLaunchScreen(): () => void {
  emptyViews += 1;
  return () => {
    emptyViews -= 1;
  };
}

export function firstViewPainted(): Promise<void> {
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
