/*
 * Carries out steps given as text on one browser page while the network and the backend are made
 * to fail, and then compares the lines it wrote with what the backend stored and the page shows.
 * The first word of a step picks a function from a table, and the other words are its arguments.
 * Lines, faults and failures gather in the piece, where the caller reads them afterwards. The
 * page's clock and the backend's are put forward together, so that their times agree. `judge`
 * follows the steps, and `end` comes last.
 */
import { setTimeout as sleep } from 'node:timers/promises';
import type { Locator, Page } from '@playwright/test';
import { chooseAccount } from '../home/promptsPage';
import { openInRunningApp } from '../openInRunningApp';
import type { StormBackend } from './StormBackend';
import { CHATS } from './steps';
import { type Failure, judgeShown, judgeStored, type ShownRow, type WrittenLine } from './verdict';
import { fade, type Wire } from './Wire';

const LINES = /"chat:message"/;
/**
 * Matches from the start of a chunk, so the request line must open what the app sends.
 */
const HISTORY = /^GET \/v1\.2\/bots\/[^ ]+\/conversation\//;
const SERVER_ERROR =
  'HTTP/1.1 500 Failed\r\nContent-Type: application/json\r\nContent-Length: 2\r\nConnection: close\r\n\r\n{}';

type Chat = keyof typeof CHATS;

/** What is done in one browser while its network and its backend fail, and what becomes of it. */
export class Piece {
  readonly lines: WrittenLine[] = [];
  readonly failures = new Map<string, Failure>();
  /**
   * A trap set by `next` or `history` is counted when it springs, not when it is set.
   */
  faults = 0;
  /**
   * Must name the account that is signed in when the first page opens.
   */
  private account: WrittenLine['account'] = 'noor';
  private hasChosenGoogle = false;

  private constructor(
    private page: Page,
    private readonly openPage: () => Promise<Page>,
    private readonly backend: StormBackend,
    private readonly wire: Wire,
  ) {}

  /**
   * A constructor cannot wait for a page. `openPage` is kept as well, for the pages that replace
   * this one.
   */
  static async begin(openPage: () => Promise<Page>, backend: StormBackend, wire: Wire) {
    return new Piece(await openPage(), openPage, backend, wire);
  }

  async end(): Promise<void> {
    await this.page.close();
    await this.perform('calm');
  }

  /**
   * "write 2 hello" calls `steps.write('2', 'hello')`.
   */
  async perform(step: string): Promise<void> {
    const [verb = '', ...details] = step.split(' ');
    const act = this.steps[verb];
    if (!act) throw new Error(`There is no step "${step}".`);
    await act(...details);
  }

  /** After a good minute without faults, every row must be where it belongs. */
  async judge(): Promise<void> {
    await this.perform('calm');
    // Sixteen jumps of five seconds instead of one of eighty: after each, what the app has sent
    // can be answered before the clock moves again.
    for (let passed = 0; passed < 80; passed += 5) await this.pass(5000);
    // One entry for each chat of each account. It holds the chat's last line, but just the account
    // and the slug are read from it.
    const chats = new Map(this.lines.map((line) => [`${line.account} ${line.slug}`, line]));
    for (const { account, slug } of chats.values()) {
      const lines = this.lines.filter((line) => line.account === account && line.slug === slug);
      const stored = this.backend.storedTexts(account, slug);
      for (const failure of judgeStored(lines, stored)) this.fail(failure, slug);
    }

    // So high a list loads all of its pages.
    const height = 3000 + 120 * this.lines.length;
    await this.page.setViewportSize({ width: 390, height });
    // The chat in front is judged before anything else is opened, while it is still as the steps
    // left it.
    const slugInFront = await this.frontChat();
    if (slugInFront) await this.judgeShownIn(slugInFront, 'as it stood');
    // The page can show the chats of the signed-in account alone. Those of the other were compared
    // with the database above.
    const own = [...chats.values()].filter(({ account }) => account === this.account);
    for (const { slug } of own) await this.judgeShownIn(slug, 'shown again');
    await this.leave();
    for (const { slug } of own) {
      await this.judgeShownIn(slug, 'opened anew');
      await this.leave();
    }
  }

  /** The app has told the user that something was not sent. */
  async hearNotice(isNew: boolean): Promise<void> {
    // The database can't be read while the backend restarts.
    await this.backend.started();
    const unstored = this.unstoredLines;
    if (isNew && unstored.length === 0) {
      this.fail({ kind: 'falselyUnsent', what: this.lines.at(-1)?.text ?? '' }, 'a notice');
    }
    for (const line of unstored) line.isAnnounced = true;
  }

  /**
   * The functions read `this.page` when they are called, because `close` and `kill` put another
   * page in its place.
   */
  private readonly steps: Record<string, (...details: string[]) => unknown> = {
    open: (chat) => this.open(CHATS[chat as Chat]),
    leave: () => this.leave(),
    write: (count, words) => this.write(Number(count), words),
    regenerate: () => this.press(this.page.getByRole('button', { name: 'Regenerate' })),
    cover: () => openInRunningApp(this.page, `/k/bot/${CHATS.pip}`),
    uncover: () => this.page.evaluate(() => history.back()),
    hide: async () => {
      await this.showPage(false);
      await this.pass(1000);
      await this.showPage(true);
    },
    reload: async () => {
      // The page loads through the same wire, so the network has to work first.
      await this.perform('calm');
      // While the app still goes back in the browser's history, the page cannot be loaded anew.
      await this.settle();
      await this.page.reload();
    },
    close: () => this.replacePage(() => this.page.close()),
    // As a phone does it: the page hears nothing.
    kill: () =>
      this.replacePage(async () => {
        // The address crashes the page, so `goto` is expected to fail.
        await this.page.goto('chrome://crash').catch(() => {});
        await this.page.close();
      }),
    account: () => this.changeAccount(),
    pause: (ms) => this.pass(Number(ms)),

    // The connections break, but the app may connect again at once. After `down` it can't before
    // the next `calm`.
    cut: () => this.fault(() => this.wire.fade(0)),
    fade: (ms) => this.fault(() => this.wire.fade(Number(ms))),
    down: () =>
      this.fault(() => {
        this.wire.isDown = true;
        this.wire.fade(0);
      }),
    offline: () =>
      this.fault(() => {
        this.wire.fade(0);
        return this.page.context().setOffline(true);
      }),
    slow: () =>
      this.fault(async () => {
        await this.backend.started();
        this.backend.deps.realtime.setFaults({ answerDelayMs: 60_000 });
      }),
    restart: () => this.fault(() => this.backend.restart()),
    expire: () =>
      this.fault(async () => {
        // `deps` throws while the backend is down, so a restart under way is waited for.
        await this.backend.started();
        this.backend.deps.realtime.setFaults({ rejectTokens: true });
        // Nothing is awaited between the two calls, so no later event finds the tokens still
        // refused.
        this.backend.deps.realtime.setFaults({ rejectTokens: false });
      }),
    next: (what, detail) => this.spoilNextLines(what, detail),
    history: (how) => this.spoilHistory(how),
    calm: async () => {
      this.wire.mend();
      await this.page.context().setOffline(false);
      // Comes before `backend.calm()`, which needs a running backend.
      await this.backend.started();
      this.backend.calm();
    },
  };

  /** What failed goes on failing until the page is gone. */
  private async replacePage(end: () => Promise<void>): Promise<void> {
    await end();
    await this.perform('calm');
    // Opened after the calm, since loading needs the network. The new page starts with the clock
    // as far ahead as the backend's.
    this.page = await this.openPage();
  }

  /**
   * Each stored text answers for one written line. If "line same." was written twice and stored
   * once, the first takes the stored text and the second counts as unstored. The texts of a chat
   * are fetched once per reading and used up by `splice`.
   */
  private get unstoredLines(): WrittenLine[] {
    const stored = new Map<string, string[]>();
    return this.lines.filter(({ account, slug, text }) => {
      const chat = `${account} ${slug}`;
      const texts = stored.get(chat) ?? this.backend.storedTexts(account, slug);
      stored.set(chat, texts);
      const place = texts.indexOf(text);
      if (place >= 0) texts.splice(place, 1);
      return place < 0;
    });
  }

  /**
   * The key leaves out when the failure was seen: "as it stood" and "opened anew" in the same chat
   * make one entry, which keeps the words of the first.
   */
  private fail({ kind, what }: Failure, where: string): void {
    const failure = `${kind} ${what} ${where.split(',')[0]}`;
    if (this.failures.has(failure)) return;
    this.failures.set(failure, { kind, what: `${what} (${where})` });
  }

  private async fault(cause: () => unknown): Promise<void> {
    this.faults += 1;
    await cause();
  }

  private spoilNextLines(what?: string, detail?: string): void {
    if (what === 'restarts' && detail === 'after') {
      // Here the line reaches the database before the backend goes down. Without "after" the
      // restart comes first and the line is lost on the way.
      this.backend.restartAfterNextLine(() => {
        this.faults += 1;
      });
      return;
    }
    // The wire holds one trap, so a later `next` or `history` replaces one that has not sprung.
    // What the trap does not write to the server is lost.
    this.wire.catchNext(LINES, (connection, data) => {
      this.faults += 1;
      if (what === 'torn') connection.server.write(data.subarray(0, data.length / 2));
      // The server gets the line, but `fade` silences the connection, so its answer does not reach
      // the app.
      if (what === 'unanswered') connection.server.write(data);
      if (what === 'restarts') void this.backend.restart();
      // Without a number the connection breaks at once. "next unanswered 500" leaves the app
      // waiting for half a second.
      fade(connection, Number(detail) || 0);
    });
  }

  private spoilHistory(how?: string): void {
    // The connection is not silenced here: with "waits" the request goes on after 300 ms and its
    // answer comes back.
    this.wire.catchNext(HISTORY, ({ app, server }, data) => {
      this.faults += 1;
      if (how === 'fails') app.end(SERVER_ERROR);
      if (how === 'breaks') app.destroy();
      if (how === 'waits') setTimeout(() => server.write(data), 300);
    });
  }

  /** Lets time pass for the app, once all that is under way has arrived. */
  private async pass(ms: number): Promise<void> {
    // What is still on its way would otherwise arrive after the jump and seem late.
    await this.settle();
    if (ms === 0) return;
    // Goes first, so that whatever the jump makes the app send is stored with the new time.
    this.backend.aheadMs += ms;
    await this.page.evaluate((passed) => window.passTime(passed), ms);
    await this.settle();
  }

  /** On a busy machine a request of the page's own takes as long as what it has begun before. */
  private async settle(): Promise<void> {
    // The request fails when the browser is offline, and the evaluation when the page is gone.
    // Neither may end the step.
    await this.page.evaluate(() => fetch('/favicon.ico').catch(() => null)).catch(() => null);
    await this.wire.quiet();
  }

  private async open(slug: string): Promise<void> {
    // Each try looks for about 200 ms. After five it returns without an error, so a caller that
    // needs the chat must check.
    for (let tries = 0; tries < 5; tries += 1) {
      await openInRunningApp(this.page, `/k/chat/${slug}`);
      for (let waits = 0; waits < 10; waits += 1) {
        if ((await this.frontChat()) === slug) return;
        await sleep(20);
      }
      // A link that follows another too closely is taken for a double tap.
      await this.pass(1000);
    }
  }

  private async leave(): Promise<void> {
    await this.press(this.page.getByTestId('chat_header_back'));
  }

  /**
   * A missing button or a failed click is passed over, as random steps meet the app in any state.
   */
  private async press(button: Locator): Promise<void> {
    const visible = button.filter({ visible: true }).first();
    if ((await visible.count()) > 0) await visible.click({ timeout: 10_000 }).catch(() => {});
  }

  private async write(count: number, words?: string): Promise<void> {
    const slug = await this.frontChat();
    const field = this.page.getByTestId('chat_message_input').filter({ visible: true });
    if (!slug || (await field.count()) === 0) return;
    for (let left = count; left > 0; left -= 1) {
      if (!(await this.takesWords(field))) return;
      const unique = `line ${this.lines.length + 1}.`;
      const text = words === 'same' ? 'line same.' : words ? `${words} ${unique}` : unique;
      const { account } = this;
      // Noted before it is sent, because a notice about it may come while the click is still
      // awaited.
      this.lines.push({ text, account, slug, isExcused: false, isAnnounced: false });
      await field.fill(text);
      await this.press(this.page.getByTestId('chat_send_button'));
      // Text left in the field means that the app did not take the line, so it is struck off
      // again.
      if ((await field.inputValue()) !== '') {
        this.lines.pop();
        await field.fill('');
      }
    }
  }

  /** Nobody can write while another answer is fetched, which takes a slow server a minute. */
  private async takesWords(field: Locator): Promise<boolean> {
    const start = Date.now();
    while (!(await field.isEditable())) {
      if (Date.now() - start > 1000) return false;
      await sleep(20);
    }
    return true;
  }

  private async changeAccount(): Promise<void> {
    await this.perform('calm');
    const { page } = this;
    await openInRunningApp(page, '/k/profile');
    await page.getByTestId('settings_row_logout').click();
    // Done before the sign-out is confirmed, so the mark tells what was missing while the account
    // was still signed in.
    this.excuseUnstored();
    await page.getByTestId('confirm_yes').click();
    this.account = this.account === 'noor' ? 'kabir' : 'noor';
    const name = this.account === 'noor' ? 'Noor Haddad' : 'Kabir Rao';
    if (this.hasChosenGoogle) {
      // The way that was taken last is offered first.
      await page.getByRole('button', { name: 'Continue with Google' }).click();
      await page.getByRole('button', { name }).click();
    } else {
      await chooseAccount(page, name);
    }
    this.hasChosenGoogle = true;
    await page.getByRole('tab').first().waitFor();
  }

  private excuseUnstored(): void {
    for (const line of this.unstoredLines) line.isExcused = true;
  }

  private async showPage(isShown: boolean): Promise<void> {
    await this.page.evaluate(
      (state) => {
        // `configurable` lets the next call define the property again. The event follows once both
        // values have changed, as listeners read them.
        Object.defineProperty(document, 'visibilityState', { value: state, configurable: true });
        Object.defineProperty(document, 'hidden', {
          value: state === 'hidden',
          configurable: true,
        });
        document.dispatchEvent(new Event('visibilitychange'));
      },
      isShown ? 'visible' : 'hidden',
    );
  }

  private async frontChat(): Promise<string | undefined> {
    const name = await this.page.evaluate(
      () =>
        [...document.querySelectorAll('[data-testid=chat_header_bot_name]')].find(
          (header) => !header.closest('[inert]'),
        )?.textContent,
    );
    // A header whose name contains "pip", in capitals or not, gives `CHATS.pip`. No header in
    // front gives undefined.
    const chat = Object.keys(CHATS).find((key) => name?.toLowerCase().includes(key));
    return chat && CHATS[chat as Chat];
  }

  private async judgeShownIn(slug: string, when: string): Promise<void> {
    if ((await this.frontChat()) !== slug) await this.open(slug);
    if ((await this.frontChat()) !== slug) throw new Error(`The chat ${slug} does not open.`);
    const lines = this.lines.filter((line) => line.account === this.account && line.slug === slug);
    let failures: Failure[] = [];
    // Ten looks, half a second of the page's time apart. One without failures is enough, otherwise
    // those of the last look count.
    for (let tries = 0; tries < 10; tries += 1) {
      await this.pass(500);
      const stored = this.backend.storedTexts(this.account, slug);
      failures = judgeShown(await this.shownRows(), stored, lines);
      if (failures.length === 0) return;
    }
    for (const failure of failures) this.fail(failure, `${slug}, ${when}`);
  }

  private shownRows(): Promise<ShownRow[]> {
    return this.page.evaluate(() => {
      // Lists under an inert element lie behind another view. Without a list in front there are no
      // rows.
      const list = [...document.querySelectorAll('[data-testid=message_list]')].find(
        (other) => !other.closest('[inert]'),
      );
      return [...(list?.querySelectorAll('[data-testid^=message_bubble]') ?? [])].map((row) => ({
        text: row.textContent ?? '',
        isUnsent: row.querySelector('[data-testid=ticks_sent], [aria-label^=Retry]') !== null,
      }));
    });
  }
}
