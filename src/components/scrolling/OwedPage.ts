import { Timer } from '@/platform/lifecycle/Timer';

export interface PagedList {
  /** As many as it draws: an item that fills up the last one leaves the end where it was. */
  readonly rows: number;
  /** There is a page that it lacks. */
  readonly hasMore: boolean;
  /** Ends with the request, whatever came of it. */
  load(): Promise<unknown>;
}

const SHORTEST_PAUSE_MS = 250;
const LONGEST_PAUSE_MS = 4000;

/**
 * A list says only once that its end is near. From then on it is owed a page until it has other
 * rows: what failed, was dropped or brought nothing new is asked for again while the list shows.
 * One without rows is at its end.
 */
export class OwedPage {
  /** The number of rows whose end has come near. */
  private owedTo = 0;
  private askedFrom = 0;
  private attempts = 0;
  private isShown = true;
  private isLoading = false;
  private readonly pause = new Timer();

  constructor(private list: PagedList) {}

  /** For a list whose state is a new object each time. */
  follow(list: PagedList): void {
    this.list = list;
  }

  reachEnd(rows = this.list.rows): void {
    this.owedTo = rows;
    this.ask();
  }

  setShown(isShown: boolean): void {
    this.isShown = isShown;
    if (isShown) this.ask();
    else this.pause.stop();
  }

  /** Also for whatever makes an answer likely. */
  readonly ask = (): void => {
    const rows = this.list.rows;
    const isOwed = (rows === 0 || rows === this.owedTo) && this.list.hasMore;
    if (isOwed && this.isShown && !this.isLoading) void this.loadFrom(rows);
  };

  private async loadFrom(rows: number): Promise<void> {
    this.attempts = rows === this.askedFrom ? this.attempts + 1 : 1;
    this.askedFrom = rows;
    this.pause.stop();
    this.isLoading = true;
    await this.list.load().catch(() => undefined);
    this.isLoading = false;
    if (this.list.rows !== rows) this.ask();
    else if (this.isShown) this.pause.start(pauseAfter(this.attempts), this.ask);
  }
}

const pauseAfter = (attempts: number) =>
  Math.min(SHORTEST_PAUSE_MS * 2 ** (attempts - 1), LONGEST_PAUSE_MS);
