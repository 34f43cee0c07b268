import { Frame } from '@/platform/lifecycle/Frame';
import type { StoryReaderScroll } from '../reader/StoryReaderScroll';
import {
  afterInlineSuggestionExit,
  useStorySuggestionsStore,
} from '../replies/storySuggestionsStore';
import {
  type FollowedList,
  isSuggestionExiting,
  scrollToNewest,
  untouchedFromNow,
} from './followedList';

const ARMED_MS = 1200;
/** The cards come one after the other. */
const LATER_SCROLLS_MS = [400, 800];

/** A follow-up that waits for the list's content to grow. */
interface Armed {
  /** The user asked for the suggestions, which outranks a story's turn. */
  hasPriority: boolean;
  isUntouched: () => boolean;
  expiresAt: number;
}

/** Brings the suggestions at the list's newest end into view. */
export class SuggestionFollow {
  private armed: Armed | null = null;
  private isBulbEngaged = false;
  private stopAwaitingExit = () => {};
  private readonly frame = new Frame();
  private timers: ReturnType<typeof setTimeout>[] = [];

  constructor(
    private readonly list: FollowedList,
    private readonly reader: StoryReaderScroll,
  ) {}

  readonly onBulbEngage = (): void => {
    this.isBulbEngaged = true;
    this.followNow(true);
  };

  /** The panel takes half of the list's room. A turn that is still pinned would lose its end to it. */
  readonly onPanelRequest = (): void => {
    if (!this.reader.isTurnActive()) return;
    this.reader.releaseTurn();
    scrollToNewest(this.list);
  };

  onSuggestionsShown(): void {
    // A reader who has just set out from the bottom is still near it.
    const isInView = this.list.tracker.restsNearBottom() || this.reader.holdsTurn();
    if (this.isBulbEngaged || isInView) this.followNow(this.isBulbEngaged);
    this.releaseBulb();
  }

  releaseBulb(): void {
    this.isBulbEngaged = false;
  }

  readonly onContentHeight = (): void => {
    const { armed } = this;
    if (!armed || isSuggestionExiting()) return;
    const { dismissed } = useStorySuggestionsStore.getState();
    if (Date.now() > armed.expiresAt || dismissed || !armed.isUntouched()) {
      this.armed = null;
    } else if (this.takeList(armed.hasPriority)) {
      this.armed = null;
      this.schedule(armed);
    }
  };

  cancel(): void {
    this.armed = null;
    this.releaseBulb();
    this.stopAwaitingExit();
    this.unschedule();
  }

  /** New suggestions may come while the last ones are still leaving. */
  private followNow(hasPriority: boolean): void {
    const isUntouched = untouchedFromNow(this.list);
    this.stopAwaitingExit();
    this.stopAwaitingExit = afterInlineSuggestionExit(() => {
      if (isUntouched()) this.take(hasPriority);
    });
  }

  private take(hasPriority: boolean): void {
    if (!this.armed || Date.now() > this.armed.expiresAt) {
      const isUntouched = untouchedFromNow(this.list);
      this.armed = { hasPriority, isUntouched, expiresAt: Date.now() + ARMED_MS };
    }
    if (this.takeList(hasPriority)) this.show(hasPriority);
  }

  /** Whoever asked for the suggestions wants to see them all. */
  private show(hasPriority: boolean, animated = true): void {
    if (hasPriority) scrollToNewest(this.list, animated);
    else this.reader.showTurn(animated);
  }

  /** Whether the list is free of a story's turn, or could be taken from it. */
  private takeList(hasPriority: boolean): boolean {
    if (hasPriority) this.reader.releaseTurn();
    return !this.reader.isTurnActive();
  }

  private schedule({ hasPriority, isUntouched }: Armed): void {
    const follow = (animated: boolean) => {
      if (isUntouched() && !isSuggestionExiting()) this.show(hasPriority, animated);
    };
    this.unschedule();
    this.frame.request(() => {
      follow(true);
      this.timers = LATER_SCROLLS_MS.map((delay) => setTimeout(() => follow(false), delay));
    });
  }

  private unschedule(): void {
    this.frame.cancel();
    this.timers.splice(0).forEach(clearTimeout);
  }
}
