import * as v from 'valibot';
import { appRuns } from '@/platform/lifecycle/appRuns';
import { keptWork } from '@/services/keptWork';
import { accountScope } from '@/services/session/accountScope';
import { listOf, orMissing } from '@/values/lenient';
import { type ChatBot, readChatBot } from './chatBot';

const text = orMissing(v.string());
const number = orMissing(v.number());
const flag = orMissing(v.boolean());
const ids = v.fallback(listOf(v.string()), []);

const rowSchema = v.object({
  id: v.string(),
  text: v.string(),
  timestamp: v.fallback(v.string(), ''),
  isUser: v.boolean(),
  status: orMissing(v.picklist(['sent', 'delivered', 'read'])),
  isNotSent: flag,
  modality: text,
  media_url: text,
  duration: number,
  localFilePath: text,
  uploadedAs: text,
  uploadError: flag,
  retryCount: number,
});

const batchSchema = v.object({
  lines: v.array(rowSchema),
  leftAt: v.number(),
  isAnswered: v.fallback(v.boolean(), false),
  knownIds: ids,
});

const chatSchema = v.object({
  /** Newest first: each line before the server's row that it was said after. */
  unsent: v.fallback(listOf(rowSchema), []),
  /** What has left the device, oldest first. */
  batches: v.fallback(listOf(batchSchema), []),
  takenIds: ids,
});

const sceneSchema = v.object({ sceneId: orMissing(v.union([v.string(), v.number()])) });

export type KeptRow = v.InferOutput<typeof rowSchema>;

/** What the user has said in one chat, while the server may lack some of it. */
export interface KeptChat extends v.InferOutput<typeof chatSchema> {
  bot: ChatBot;
}

/** By the run of the app that answers for the lines, and the chat's slug. */
const work = keptWork<KeptChat>({
  kind: 'lines',
  keptUntil: 'signOut',
  read(stored) {
    const { slug, ...bot } = readChatBot(stored.bot) ?? {};
    if (!slug) return undefined;
    const { sceneId } = v.parse(sceneSchema, stored.bot);
    return { ...v.parse(chatSchema, stored), bot: { ...bot, slug, sceneId } };
  },
});

const subjectOf = (run: string, slug: string) => `${run} ${slug}`;
const runOf = (subject: string) => subject.slice(0, subject.indexOf(' '));

/** Writes at once: a line that has left must never seem to wait. */
export function keepLines(slug: string, chat: KeptChat | null): void {
  if (chat) work.keep(subjectOf(appRuns.current, slug), chat);
  else work.settle(subjectOf(appRuns.current, slug));
}

/** Of earlier runs, and of other tabs. */
export function areLinesLeft(): boolean {
  return otherRuns().size > 0;
}

const awaitedRuns = new Set<string>();

/** Gives each chat whose run is over to one run that goes on with it. */
export function takeOverLines(goOn: (chat: KeptChat) => void): void {
  const account = accountScope();
  for (const run of otherRuns()) {
    if (awaitedRuns.has(run)) continue;
    awaitedRuns.add(run);
    const takeOver = () => {
      for (const subject of work.subjects().filter((other) => runOf(other) === run)) {
        const chat = work.get(subject);
        if (chat) goOn(chat);
        work.settle(subject);
      }
    };
    appRuns.whenOver(run, account.guard(takeOver));
  }
}

/** Oldest first. */
const otherRuns = () =>
  new Set(
    work
      .subjects()
      .map(runOf)
      .filter((run) => run !== appRuns.current)
      .sort(),
  );
