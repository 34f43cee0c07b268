import type { Catalogue } from '../bots/catalogue';
import { SAMPLE_ACCOUNTS } from '../content/sampleAccounts';
import { mediaUrl } from '../http/caller';
import type { Database } from '../storage/database';
import type { User } from '../users/users';
import { icon } from './icon';

/** Who has read a novel needs none. */
export const NOVEL_INTRODUCTION = 'first_time_novel_popup_viewed';
const CHALLENGE_INTRODUCTION = 'first_time_challenge_popup_viewed';
const INTRODUCTIONS = [NOVEL_INTRODUCTION, CHALLENGE_INTRODUCTION];

/** While the app is sent one of these, it owes the user an introduction or the tutorial video. */
export const HOME_PROMPT_EVENTS = ['first_time_tutorial_viewed', ...INTRODUCTIONS];

/**
 * On the first day there is enough to see without introductions, and later nobody is introduced to
 * what they know.
 */
export function isDue(
  event: string,
  { userId, signedUpOn }: User,
  database: Database,
  now = new Date(),
): boolean {
  if (!INTRODUCTIONS.includes(event)) return true;
  const isFirstDay = new Date(signedUpOn).toDateString() === now.toDateString();
  return !isFirstDay && !(event === CHALLENGE_INTRODUCTION && hasPlayed(database, userId));
}

function hasPlayed(database: Database, userId: number): boolean {
  const played = database.prepare(`
    SELECT 1 FROM chats JOIN bots ON bots.id = bot_id JOIN chat_turns ON chat_id = chats.id
    WHERE user_id = ? AND bots.type = 'challenger' AND sent_by_user > 0`);
  return played.get(userId) !== undefined;
}

const WELCOME_CHARACTERS = [
  'kabir-after-rain',
  'fennick-riddle-fox',
  'meera-stargazer',
  'captain-rook',
  'pip-garden-robot',
];

const DAILY_CHECKIN = {
  title: 'Good to see you!',
  subtitle: 'Here are your coins for today.',
  cta_label: 'Claim',
  coin_amount: 15,
};

/** What greets the user on home once the profile is made. */
export function welcomePopup(user: User, bots: Catalogue, origin: string) {
  const images = bots.bySlugs(WELCOME_CHARACTERS).map((bot) => mediaUrl(origin, bot.avatar));
  if (user.email === SAMPLE_ACCOUNTS.noor.identity.email) {
    return {
      type: 'coins_v1',
      badge_url: `${origin}/media/home/welcome-badge.webp`,
      header_label: '100 Coins',
      images: [...images.slice(0, 2), `${origin}/media/home/welcome-coin.webp`, ...images.slice(3)],
      title: 'Your first chats are on us',
      description: 'Come back every day for more.',
      cta_label: 'Claim my coins',
    };
  }
  return {
    title: 'Welcome to Mirelo',
    description: 'Your characters are already waiting for you.',
    images,
    cards: [
      { icon_url: icon(origin, 'chat'), title: 'Chat', subtitle: 'Make new friends' },
      { icon_url: icon(origin, 'story'), title: 'Play', subtitle: 'Stories you steer' },
      { icon_url: icon(origin, 'create'), title: 'Create', subtitle: 'Write your own story' },
    ],
    cta_label: "Let's go",
  };
}

/**
 * The day's reward, until the app has reported its event: an answer can be lost, and a page closed
 * before the card was seen.
 */
export function dailyCheckin({ userId }: User, fired: ReadonlySet<string>, now = new Date()) {
  const event = `daily_checkin_seen_${userId}_${now.toDateString()}`;
  return fired.has(event) ? undefined : { ...DAILY_CHECKIN, event };
}
