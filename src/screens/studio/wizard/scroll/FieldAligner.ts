import type { KeyboardFacility } from '@/platform/input/keyboardFacility';
import { Timer } from '@/platform/lifecycle/Timer';
import type { AlignMode, AlignRequest, StudioScrollControls } from './scrollContext';
import type { ScrollPlan } from './scrollPlans';

type BlockRef = AlignRequest['blockRef'];

interface AlignerHost {
  controls: StudioScrollControls;
  keyboard: Pick<KeyboardFacility, 'isVisible' | 'height'>;
  pad: number;
  mode: AlignMode;
  /** Lengthens the form, and scrolls to the offset once it is longer. */
  growSpacer(shortfall: number, offset: number): void;
  removeSpacer(): void;
}

/** One focus of one field. */
interface Arming {
  blockRef: BlockRef;
  dragSeq: number;
  isWaiting: boolean;
  rechecks: number;
}

/** How long a keyboard that tells nothing is waited for. */
const FALLBACK_MS = { open: 350, closed: 700 };
/** The layout can still change after the keyboard has come to rest. */
const RECHECK_MS = 320;
const MOST_RECHECKS = 2;

/** Brings the field that the author types in into view, once the keyboard has settled. */
export class FieldAligner {
  private arming: Arming | null = null;
  private readonly timer = new Timer();

  constructor(private readonly host: AlignerHost) {}

  arm(blockRef: BlockRef): void {
    const { controls, keyboard } = this.host;
    this.arming = { blockRef, dragSeq: controls.dragSeq(), isWaiting: true, rechecks: 0 };
    const delayMs = keyboard.isVisible() ? FALLBACK_MS.open : FALLBACK_MS.closed;
    this.timer.start(delayMs, () => {
      // With a real keyboard nothing comes to cover the field, which stays where it was pressed.
      if (keyboard.isVisible()) this.keyboardOpened(keyboard.height());
      else this.disarm();
    });
  }

  /** The spacer stays until the keyboard closes. */
  blur(blockRef: BlockRef): void {
    if (this.arming?.blockRef === blockRef) this.disarm();
  }

  keyboardSettled(height: number): void {
    if (height > 0) {
      this.keyboardOpened(height);
    } else {
      this.disarm();
      this.host.removeSpacer();
    }
  }

  disarm(): void {
    this.arming = null;
    this.timer.stop();
  }

  private keyboardOpened(height: number): void {
    if (!this.arming?.isWaiting) return;
    this.arming.isWaiting = false;
    this.timer.stop();
    this.align(this.arming, height);
  }

  private align(arming: Arming, keyboardInset: number): void {
    const { controls, pad, mode } = this.host;
    controls.planAlignToTop({ blockRef: arming.blockRef, pad, keyboardInset, mode }, (plan) => {
      // The author's own scrolling wins.
      if (this.arming === arming && controls.dragSeq() === arming.dragSeq)
        this.follow(arming, plan);
    });
  }

  private follow(arming: Arming, { offset, delta, shortfall }: ScrollPlan): void {
    const { controls, keyboard } = this.host;
    if (shortfall > 0 && arming.rechecks === 0) this.host.growSpacer(shortfall, offset);
    else if (Math.abs(delta) > 1) controls.scrollToOffset(offset);

    if (arming.rechecks >= MOST_RECHECKS) return;
    arming.rechecks += 1;
    this.timer.start(RECHECK_MS, () => {
      if (keyboard.isVisible()) this.align(arming, keyboard.height());
    });
  }
}
