import { chatLogger } from '@/platform/diagnostics/logger';
import { Frame } from '@/platform/lifecycle/Frame';
import { Timer } from '@/platform/lifecycle/Timer';
import {
  type FollowedList,
  isSuggestionExiting,
  scrollToNewest,
  untouchedFromNow,
} from '../scroll/followedList';
import {
  advanceGrowth,
  anchorAt,
  anchorIndexOf,
  collectTrackedBotIds,
  type Growth,
  hasSettled,
  NO_GROWTH,
  type TurnAnchor,
  type TurnRow,
} from './turnAnchor';

const POLL_MS = 120;
/** The anchor is set a last time this many polls after the heights have settled. */
const COOLDOWN_POLLS = 3;
/** Later rows and the suggestions may have moved the anchor by half a screen. */
const CORRECTION_GLIDE_MS = 220;

interface Turn extends TurnAnchor {
  isUntouched: () => boolean;
  /** The one animated scroll of the turn has been asked for. */
  anchorScrolled: boolean;
}

/** Lets a story read like a page: a turn's first row stays at the top while the answer grows below. */
export class StoryReaderScroll {
  private rows: readonly TurnRow[];
  /** Turns are read from their beginning. A plain chat keeps to its end. */
  isStory = false;
  private lastNewestAnswerId: string | undefined;
  private turn: Turn | null = null;
  /** The next answer that lands was asked for by nothing that began a turn. */
  private needsTurnIntent = true;
  private trackedBotIds = new Set<string>();
  private readonly rowHeights = new Map<string, number>();
  private isUntouched = () => true;
  /** Runs for as long as a turn's growth is followed. */
  private readonly poll = new Timer();
  private readonly frame = new Frame();

  constructor(
    private readonly list: FollowedList,
    rows: readonly TurnRow[],
  ) {
    this.rows = rows;
    this.lastNewestAnswerId = newestAnswerIdOf(rows);
  }

  /** A turn that is to be followed takes the list back from its reader. */
  readonly beginTurn = (follows: boolean, isContinuation = false): void => {
    this.releaseTurn();
    if (follows) this.list.tracker.takeBack();
    this.needsTurnIntent = false;
    this.turn = {
      ...anchorAt(this.rows, isContinuation),
      isUntouched: untouchedFromNow(this.list),
      anchorScrolled: false,
    };
  };

  /** For every frame of an answer, before its rows show. */
  readonly ensureTurnIntent = (completed: boolean): void => {
    if (this.needsTurnIntent) this.beginTurn(false, true);
    this.needsTurnIntent = completed;
  };

  /** Whether a turn may move the list: not while its reader is away, and again once they are back. */
  readonly canFollowTurn = (): boolean => !this.list.tracker.isPlacedByReader();

  /** Whether the answer has begun to a turn that is followed, and that nobody has scrolled since. */
  readonly holdsTurn = (): boolean => {
    const isUntouched = this.turn?.isUntouched() ?? false;
    return isUntouched && this.canFollowTurn() && this.isAnswered();
  };

  readonly isAnswered = (): boolean =>
    this.turn !== null && anchorIndexOf(this.rows, this.turn) >= 0;

  /** Shows what has come below the answer, as far as the turn's first row stays on the screen. */
  readonly showTurn = (animated = true): void => {
    const { list, turn } = this;
    if (!turn || !this.holdsTurn()) {
      scrollToNewest(list, animated);
      return;
    }
    const glides = list.flatListRef.current?.glideThroughChange !== undefined;
    this.scrollToAnchor(turn, animated && !glides);
  };

  readonly isTurnActive = (): boolean => this.poll.isRunning;

  readonly releaseTurn = (): void => {
    this.poll.stop();
    this.frame.cancel();
  };

  readonly reportRowHeight = (id: string, height: number): void => {
    if (!this.trackedBotIds.has(id)) return;
    this.rowHeights.set(id, height);
    const { turn, isUntouched } = this;
    if (!turn || turn.anchorScrolled || !this.isTurnActive() || isSuggestionExiting()) return;
    turn.anchorScrolled = true;
    this.frame.request(() => {
      if (!isUntouched()) return;
      if (isSuggestionExiting()) turn.anchorScrolled = false;
      else this.scrollToAnchor(turn, true);
    });
  };

  showRows(rows: readonly TurnRow[], isStory: boolean): void {
    this.rows = rows;
    this.isStory = isStory;
    this.followNewestAnswerRow();
  }

  /** Also for the end of a suggestion's exit, during which new rows wait. */
  followNewestAnswerRow(): void {
    const { turn, rows } = this;
    const newestAnswerId = newestAnswerIdOf(rows);
    if (!this.isStory || newestAnswerId === undefined || isSuggestionExiting()) return;
    if (newestAnswerId === this.lastNewestAnswerId) return;
    this.lastNewestAnswerId = newestAnswerId;
    if (!turn || !this.canFollowTurn() || anchorIndexOf(rows, turn) < 0) return;

    const isUntouched = untouchedFromNow(this.list);
    // The reader may be on their way up just now.
    this.isUntouched = () => isUntouched() && this.canFollowTurn();
    this.trackedBotIds = collectTrackedBotIds(rows, turn);
    this.rowHeights.clear();
    this.watchGrowth(turn, NO_GROWTH);
  }

  private watchGrowth(turn: Turn, before: Growth): void {
    this.atNextPoll(() => {
      if (!turn.anchorScrolled) this.scrollToAnchor(turn, true);
      turn.anchorScrolled = true;
      const growth = advanceGrowth(before, [...this.rowHeights.values()]);
      if (!hasSettled(growth)) return this.watchGrowth(turn, growth);
      this.scrollToAnchor(turn, false);
      this.coolDown(turn, COOLDOWN_POLLS);
    });
  }

  private coolDown(turn: Turn, pollsLeft: number): void {
    this.atNextPoll(() => {
      if (pollsLeft > 1) return this.coolDown(turn, pollsLeft - 1);
      this.scrollToAnchor(turn, false);
      this.releaseTurn();
    });
  }

  /** A drag ends the following; polls during a suggestion's exit do not count. */
  private atNextPoll(step: () => void): void {
    this.poll.start(POLL_MS, () => {
      if (!this.isUntouched()) this.releaseTurn();
      else if (isSuggestionExiting()) this.atNextPoll(step);
      else step();
    });
  }

  private scrollToAnchor(turn: Turn, animated: boolean): void {
    const index = anchorIndexOf(this.rows, turn);
    if (index < 0) return;
    if (!animated) this.list.flatListRef.current?.glideThroughChange?.(CORRECTION_GLIDE_MS);
    try {
      this.list.flatListRef.current?.scrollToIndex({ index, viewPosition: 1, animated });
    } catch (error) {
      chatLogger.warn('story reader anchor scroll failed', error);
    }
  }
}

/** Whatever the user has not written answers them: a scene or a notice may end a turn, too. */
function newestAnswerIdOf([newest]: readonly TurnRow[]): string | undefined {
  return newest?.isUser ? undefined : newest?.id;
}
