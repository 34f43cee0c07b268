import { LayoutAnimation } from 'react-native';
import { Timer } from '@/platform/lifecycle/Timer';

/** An exit ends this long after its animation should have, whatever has been reported. */
const GRACE_MS = 64;

/** Animates the layout pass that removes the suggestions, and tells when that is over. */
export class ExitGeometry {
  /** What the running exit still waits for. */
  private awaited: Set<'animation' | 'layout'> | null = null;
  private readonly deadline = new Timer();

  constructor(private readonly onDone: () => void) {}

  begin(duration: number): void {
    const awaited = new Set(['animation', 'layout'] as const);
    const animationEnded = () => {
      if (this.awaited === awaited) this.arrive('animation');
    };
    this.awaited = awaited;
    this.deadline.start(duration + GRACE_MS, () => this.end());
    LayoutAnimation.configureNext(
      { duration, update: { type: 'easeInEaseOut' } },
      animationEnded,
      animationEnded,
    );
  }

  /** The panel has been laid out empty. */
  acknowledge(): void {
    this.arrive('layout');
  }

  /** A running animation ends the exit itself. */
  cancel(): void {
    if (!this.awaited) this.end();
  }

  end(): void {
    this.awaited = null;
    this.deadline.stop();
    this.onDone();
  }

  private arrive(step: 'animation' | 'layout'): void {
    this.awaited?.delete(step);
    if (this.awaited?.size === 0) this.end();
  }
}
