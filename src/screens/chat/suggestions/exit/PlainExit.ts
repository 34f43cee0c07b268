import type { LayoutChangeEvent } from 'react-native';
import { createStore } from 'zustand';
import { ExitGeometry } from './ExitGeometry';
import type { ExitProgress } from './ExitProgress';

/** Moves the list by a distance at once, and lets it glide back. */
export type ShiftList = (distance: number, duration: number, onRest: () => void) => void;

/** Without a host the suggestions are taken out of the layout, and the rows glide into their room. */
export class PlainExit {
  /** While the rows glide, the list must not hold them in place. */
  readonly isGeometryActive = createStore(() => false);
  private readonly geometry = new ExitGeometry(() => {
    this.progress.end();
    this.settle();
  });
  private panelHeight = 0;
  /** Set from the start of a partial shrink to the layout that shows it. */
  private shrinkDuration: number | null = null;

  constructor(
    private readonly progress: ExitProgress,
    private readonly shiftList: ShiftList,
    private readonly layoutDuration: number,
  ) {}

  readonly callbacks = {
    onExitStart: (_height: number, duration: number) => {
      this.shrinkDuration = null;
      this.isGeometryActive.setState(true);
      this.progress.beginFull();
      if (duration === 0) return;
      this.geometry.begin(this.layoutDuration);
      // Suggestions that have given up their room before are laid out no more.
      if (this.panelHeight === 0) this.geometry.acknowledge();
    },
    onExitFinish: (cancelled: boolean) => {
      if (!cancelled) return;
      this.progress.dismissFollow.cancel();
      if (this.progress.isRunning) this.geometry.cancel();
    },
    onPartialShrinkStart: (duration: number) => {
      this.shrinkDuration = duration;
      this.isGeometryActive.setState(true);
    },
    onPartialShrinkCancel: () => {
      this.shrinkDuration = null;
      this.settle();
    },
    onLayout: ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
      const growth = layout.height - this.panelHeight;
      this.panelHeight = layout.height;
      if (layout.height === 0) this.geometry.acknowledge();
      const duration = this.shrinkDuration;
      if (duration === null || growth === 0) return;
      this.shrinkDuration = null;
      this.shiftList(growth, duration, () => this.settle());
    },
  };

  end(): void {
    this.shrinkDuration = null;
    this.geometry.end();
  }

  private settle(): void {
    if (this.shrinkDuration !== null || this.progress.isRunning) return;
    this.isGeometryActive.setState(false);
  }
}
