import { Timer } from '@/platform/lifecycle/Timer';
import { ApiError } from '@/services/api/ApiError';
import type { LoadOutcome } from '@/services/api/loadOutcome';

export interface PagedList {
  /**
   * As many as it draws: an item that fills up the last one leaves the end where it was. A list that
   * also grows elsewhere names its last row.
   */
  readonly rows: number | string;
  /** There is a page that it lacks. */
  readonly hasMore: boolean;
  /** Ends with the request, whatever came of it. */
  load(): Promise<LoadOutcome>;
}

/** Between two attempts: the first pause, and the longest into which it grows. */
const PAUSES_MS = {
  /** On its way: the next one may arrive. */
  lost: [250, 4000],
  /** By the server, which will hardly change its mind soon. */
  refused: [8000, 60_000],
  /** A page with nothing new may have one behind it, but that does not go on for ever. */
  fruitless: [250, 60_000],
} as const;

/**
 * A list says only once that its end is near. From then on it is owed a page until it has other
 * rows: what failed, was dropped or brought nothing new is asked for again while the list shows.
 * One without rows is at its end.
 */
export class OwedPage {
  /** The rows whose end has come near. */
  private owedTo: PagedList['rows'] = 0;
  private last?: { rows: PagedList['rows']; result: keyof typeof PAUSES_MS; times: number };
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

  private async loadFrom(rows: PagedList['rows']): Promise<void> {
    this.pause.stop();
    this.isLoading = true;
    const result = resultOf(await this.list.load().catch((error: unknown) => ({ error })));
    this.isLoading = false;
    if (this.list.rows !== rows) {
      this.ask();
      return;
    }
    const { last } = this;
    const times = last?.rows === rows && last.result === result ? last.times + 1 : 0;
    this.last = { rows, result, times };
    const [first, longest] = PAUSES_MS[result];
    if (this.isShown) this.pause.start(Math.min(first * 2 ** times, longest), this.ask);
  }
}

function resultOf({ error }: LoadOutcome): keyof typeof PAUSES_MS {
  if (!error) return 'fruitless';
  return ApiError.isRefusal(error) ? 'refused' : 'lost';
}
