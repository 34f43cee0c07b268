import { randomBytes } from 'node:crypto';
import type { Database } from '../storage/database';
import { type Bot, type BotType, matchesText } from './bot';

export type BotChange = Partial<Omit<Bot, 'id'>>;
export type NewBot = Pick<Bot, 'ownerId' | 'name'> & BotChange;

export interface BotFilter {
  type?: BotType;
  isNovel?: boolean;
  /** What somebody typed into a search. */
  text?: string;
}

/** Every bot there is, sample or written in the studio. */
export interface Catalogue {
  /** Whatever its status: ask `canOpen` before showing it to somebody. */
  byId(id: number): Bot | null;
  /**
   * Whatever its status, too. A bot is also found by each slug that it had before, and bears the one
   * that was asked for: whoever opened it by that one knows it by no other.
   */
  bySlug(slug: string): Bot | null;
  /** In the given order, without those that are unknown or closed to others. */
  bySlugs(slugs: readonly string[]): Bot[];
  /** What feeds and search may show to everybody, the most played first. */
  listed(filter?: BotFilter): Bot[];
  /** Of every status, the newest first. */
  ownedBy(userId: number): Bot[];
  /** A draft of a story, with a slug made from its name, unless the fields say otherwise. */
  add(bot: NewBot): Bot;
  /** Writes a bot under an id of the caller's, below `FIRST_ADDED_ID`. */
  put(bot: Bot): void;
  update(id: number, change: BotChange): Bot;
  count(id: number, what: 'plays' | 'messages' | 'likes', by?: number): void;
  /** Rows that reference `bots (id) ON DELETE CASCADE` go with it. */
  remove(id: number): void;
  /** An ASCII slug that no bot has or had, whatever script the name is in. */
  newSlug(name: string): string;
}

/** Lower ids are kept for sample bots, so that new ones can join an existing database. */
const FIRST_ADDED_ID = 10_001;
const LONGEST_SLUG_STEM = 40;

const DRAFT = {
  status: 'draft',
  isListed: true,
  type: 'story',
  isNovel: false,
  tagline: '',
  tags: [],
  opening: '',
  avatar: null,
  cover: null,
  dominantColor: null,
  plays: 0,
  messages: 0,
  likes: 0,
} satisfies BotChange;

const FIELDS = ['id', 'slug', 'ownerId', 'name', 'createdOn', ...Object.keys(DRAFT)];
const columnOf = (field: string) => field.replace(/[A-Z]/g, (upper) => `_${upper.toLowerCase()}`);
const SELECT = `SELECT ${FIELDS.map((field) => `${columnOf(field)} AS ${field}`)} FROM bots`;

type Row = Omit<Bot, 'tags' | 'isListed' | 'isNovel'> & {
  tags: string;
  isListed: number;
  isNovel: number;
};

export function createCatalogue(database: Database): Catalogue {
  database.exec(`
    CREATE TABLE IF NOT EXISTS bots (
      id INTEGER PRIMARY KEY AUTOINCREMENT,
      slug TEXT NOT NULL UNIQUE,
      owner_id INTEGER NOT NULL,
      status TEXT NOT NULL, is_listed INTEGER NOT NULL,
      type TEXT NOT NULL, is_novel INTEGER NOT NULL,
      name TEXT NOT NULL, tagline TEXT NOT NULL, tags TEXT NOT NULL, opening TEXT NOT NULL,
      avatar TEXT, cover TEXT, dominant_color TEXT,
      plays INTEGER NOT NULL, messages INTEGER NOT NULL, likes INTEGER NOT NULL,
      created_on TEXT NOT NULL
    ) STRICT;
    CREATE INDEX IF NOT EXISTS bots_of_owner ON bots (owner_id);
    CREATE TABLE IF NOT EXISTS former_slugs (
      slug TEXT PRIMARY KEY,
      bot_id INTEGER NOT NULL REFERENCES bots (id) ON DELETE CASCADE
    ) STRICT;
    CREATE INDEX IF NOT EXISTS former_slugs_of_bot ON former_slugs (bot_id);
    INSERT INTO sqlite_sequence (name, seq) SELECT 'bots', ${FIRST_ADDED_ID - 1}
      WHERE NOT EXISTS (SELECT 1 FROM sqlite_sequence WHERE name = 'bots')`);
  const select = (condition: string) => {
    const statement = database.prepare<unknown[], Row>(`${SELECT} WHERE ${condition}`);
    return (...values: unknown[]) => statement.all(...values).map(fromRow);
  };
  const withId = select('id = ?');
  const withSlug = select('slug = ?');
  const withFormerSlug = select('id = (SELECT bot_id FROM former_slugs WHERE slug = ?)');
  const allListed = select(`status = 'live' AND is_listed ORDER BY plays DESC, id`);
  const ownedBy = select('owner_id = ? ORDER BY created_on DESC, id DESC');
  const writeRow = database.prepare(`
    INSERT INTO bots (${FIELDS.map(columnOf)}) VALUES (${FIELDS.map((field) => `@${field}`)})
    ON CONFLICT (id) DO UPDATE SET ${FIELDS.map((field) => `${columnOf(field)} = @${field}`)}`);
  const keepSlug = database.prepare('INSERT OR REPLACE INTO former_slugs VALUES (@slug, @id)');
  const remove = database.prepare('DELETE FROM bots WHERE id = ?');

  function required(id: number): Bot {
    const [bot] = withId(id);
    if (!bot) throw new Error(`There is no bot ${id}.`);
    return bot;
  }

  const write = database.transaction((bot: Bot) => {
    const [before] = withId(bot.id);
    if (before && before.slug !== bot.slug) keepSlug.run({ slug: before.slug, id: bot.id });
    writeRow.run(toRow(bot));
  });

  function update(id: number, change: BotChange): Bot {
    write({ ...required(id), ...given(change) });
    return required(id);
  }

  function bySlug(slug: string): Bot | null {
    const [bot] = [...withSlug(slug), ...withFormerSlug(slug)];
    return bot ? { ...bot, slug } : null;
  }

  function newSlug(name: string): string {
    const slug = `${slugStemOf(name)}-${randomBytes(3).toString('hex')}`;
    return bySlug(slug) ? newSlug(name) : slug;
  }

  return {
    byId: (id) => withId(id)[0] ?? null,
    bySlug,
    bySlugs: (slugs) =>
      slugs.flatMap((slug) => bySlug(slug) ?? []).filter(({ status }) => status === 'live'),
    listed: ({ type, isNovel, text = '' } = {}) =>
      allListed().filter(
        (bot) =>
          bot.type === (type ?? bot.type) &&
          bot.isNovel === (isNovel ?? bot.isNovel) &&
          matchesText(bot, text),
      ),
    ownedBy,
    add(bot) {
      const made = { slug: newSlug(bot.name), createdOn: new Date().toISOString() };
      const row = toRow({ ...DRAFT, ...made, ...given(bot) });
      return required(Number(writeRow.run({ ...row, id: null }).lastInsertRowid));
    },
    put: (bot) => void write(bot),
    update,
    count: (id, what, by = 1) => void update(id, { [what]: required(id)[what] + by }),
    remove: (id) => void remove.run(id),
    newSlug,
  };
}

export function slugStemOf(name: string): string {
  const plain = name.normalize('NFKD').replace(/\p{M}/gu, '').toLowerCase();
  const words = plain.slice(0, LONGEST_SLUG_STEM).match(/[a-z0-9]+/g);
  return words?.join('-') ?? 'story';
}

/** Whether the slug was made from this name. */
export function isSlugOf(slug: string, name: string): boolean {
  return new RegExp(`^${slugStemOf(name)}(-[0-9a-f]{6})?$`).test(slug);
}

/** A field that is undefined leaves what is there. */
function given<Fields extends object>(fields: Fields): Fields {
  const entries = Object.entries(fields).filter(([, value]) => value !== undefined);
  return Object.fromEntries(entries) as Fields;
}

function toRow(bot: Omit<Bot, 'id'>): Omit<Row, 'id'> {
  const { tags, isListed, isNovel } = bot;
  return {
    ...bot,
    tags: JSON.stringify(tags),
    isListed: Number(isListed),
    isNovel: Number(isNovel),
  };
}

function fromRow(row: Row): Bot {
  const { tags, isListed, isNovel } = row;
  return { ...row, tags: JSON.parse(tags), isListed: isListed === 1, isNovel: isNovel === 1 };
}
