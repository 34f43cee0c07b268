import type { View } from 'react-native';
import {
  coalesceFlightAnchors,
  type FlightAnchors,
  measureNodeInWindow,
  type WindowRect,
} from '@/components/coinFlight/flightAnchors';
import { waitAnimationFrames } from '@/platform/lifecycle/Frame';

/** The views between which a claim's coins fly, and where they were last seen. */
export class FlightViews {
  private layer: View | null = null;
  private coin: View | null = null;
  private landing: View | null = null;
  private cachedSource: WindowRect | null = null;
  private cachedTarget: WindowRect | null = null;

  readonly bindLayer = (view: View | null): void => {
    this.layer = view;
  };

  readonly bindCoin = (view: View | null): void => {
    this.coin = view;
    void this.captureSource();
  };

  /** Without such a view the coins land at the header's right end. */
  readonly bindLanding = (view: View | null): void => {
    this.landing = view;
    void this.captureTarget();
  };

  /** So that the flight has a start even if nothing can be measured by then. */
  readonly captureFlightAnchors = (): void => {
    void this.captureSource();
    void this.captureTarget();
  };

  /** Null when the coin's place is not known at all. */
  async resolveAnchors(): Promise<FlightAnchors | null> {
    const first = await this.measureOnceLaidOut();
    const measured = first.source ? first : await this.measureOnceLaidOut();
    return coalesceFlightAnchors(measured, {
      source: this.cachedSource,
      target: this.cachedTarget,
    });
  }

  private async measureOnceLaidOut() {
    await waitAnimationFrames(2);
    const views = [this.layer, this.coin, this.landing];
    const [layer, source, target] = await Promise.all(
      views.map((view) => measureNodeInWindow(view)),
    );
    return { layer, source, target };
  }

  private async captureSource(): Promise<void> {
    const { coin } = this;
    this.cachedSource = null;
    const rect = await measureNodeInWindow(coin);
    if (rect && this.coin === coin) this.cachedSource = rect;
  }

  private async captureTarget(): Promise<void> {
    const rect = await measureNodeInWindow(this.landing);
    if (rect) this.cachedTarget = rect;
  }
}
