/*
 * Answers how many messages a user sent, as a paged list of days or, with `date` in the query, as
 * a paged list of that day's bots. One query counts per day and bot, `byDate` groups the rows, and
 * paging happens in memory. The order of the query carries through to the answer: newest day
 * first, and within a day the bot with the most messages.
 */
import { Hono } from 'hono';
import type { Bot } from '../bots/bot';
import { isOpenForChat } from '../chat/Conversation';
import type { BackendDeps } from '../deps';
import { mediaUrl, originOf } from '../http/caller';
import { invalidParameter } from '../http/errors';
import { readPage } from '../http/paging';

const USUAL_PAGE_SIZE = 20;
const LARGEST_PAGE_SIZE = 100;

/** How many messages a user sent to one bot on one day. */
interface Tally {
  date: string;
  botId: number;
  count: number;
}

/** What the user has sent, by day and by character. Days end at this machine's midnight. */
export function messageHistoryRoutes({ bots, database, requireUser }: BackendDeps): Hono {
  const selectTallies = database.prepare<[number], Tally>(`
    SELECT date(sent_at, 'localtime') AS date, bot_id AS botId, count(*) AS count
    FROM chats JOIN chat_messages ON chat_id = chats.id
    WHERE user_id = ? AND sender = 'user'
    GROUP BY date, bot_id ORDER BY date DESC, count DESC, bot_id`);

  return new Hono().get('/v1/users/message-history/', requireUser, (c) => {
    const { userId } = c.get('user');
    const { page, size } = readPage(c, USUAL_PAGE_SIZE, LARGEST_PAGE_SIZE);
    // With 41 items and a size of 20, page 3 shows the last one, and 41 > 60 is false, so there is
    // no more. A page past the end is empty.
    const pageOf = <Item>(all: Item[]) => ({
      shown: all.slice((page - 1) * size, page * size),
      page_data: { current_page: page, has_more: all.length > page * size },
    });
    /** A character that was closed since counts towards its day, but is not shown. */
    const rowsOf = (tallies: Tally[]) =>
      tallies.flatMap(({ botId, count }) => {
        const bot = bots.byId(botId);
        return bot && isOpenForChat(bot, userId) ? [rowOf(bot, count, originOf(c))] : [];
      });
    const days = byDate(selectTallies.all(userId));

    const date = c.req.query('date');
    if (date !== undefined) {
      // Checks only the shape: 2025-99-99 passes, matches no day and gets an empty list with a
      // total of 0.
      if (!/^\d{4}-\d\d-\d\d$/.test(date)) throw invalidParameter('"date" reads like 2025-03-05.');
      const tallies = days.get(date) ?? [];
      const { shown, page_data } = pageOf(rowsOf(tallies));
      return c.json({ success: true, bots: shown, total_count: totalOf(tallies), page_data });
    }

    const { shown, page_data } = pageOf([...days]);
    const items = shown.map(([day, tallies]) => ({
      date: day,
      bot_avatars: rowsOf(tallies).flatMap(({ avatar }) => avatar ?? []),
      total_count: totalOf(tallies),
    }));
    return c.json({ success: true, items, page_data });
  });
}

function byDate(tallies: Tally[]): Map<string, Tally[]> {
  const days = new Map<string, Tally[]>();
  // A map keeps the order in which its keys were first set, so the days stay newest first.
  for (const tally of tallies) days.set(tally.date, [...(days.get(tally.date) ?? []), tally]);
  return days;
}

function totalOf(tallies: Tally[]): number {
  return tallies.reduce((sum, { count }) => sum + count, 0);
}

function rowOf({ id, name, avatar }: Bot, count: number, origin: string) {
  return { id, name, avatar: mediaUrl(origin, avatar), message_count: count };
}
