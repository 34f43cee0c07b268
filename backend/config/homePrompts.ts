import type { Catalogue } from '../bots/catalogue';
import { SAMPLE_ACCOUNTS } from '../content/sampleAccounts';
import { mediaUrl } from '../http/caller';
import type { Database } from '../storage/database';
import type { User } from '../users/users';
import { icon } from './icon';

/** While the app is sent one of these, it owes the user an introduction or the tutorial video. */
export const HOME_PROMPT_EVENTS = [
  'first_time_tutorial_viewed',
  'first_time_novel_popup_viewed',
  'first_time_challenge_popup_viewed',
];

const INTRODUCTIONS = ['first_time_novel_popup_viewed', 'first_time_challenge_popup_viewed'];

/** On the first day there is enough to see without introductions. */
export function isDue(event: string, { signedUpOn }: User, now = new Date()): boolean {
  const isFirstDay = new Date(signedUpOn).toDateString() === now.toDateString();
  return !isFirstDay || !INTRODUCTIONS.includes(event);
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

/** Hands each user the reward once a day: the app shows its card for every answer that has it. */
export function createDailyCheckins(database: Database) {
  database.exec(`
    CREATE TABLE IF NOT EXISTS daily_checkins (
      user_id INTEGER PRIMARY KEY, day TEXT NOT NULL
    ) STRICT`);
  const noteDay = database.prepare(`
    INSERT INTO daily_checkins (user_id, day) VALUES (?, ?)
    ON CONFLICT DO UPDATE SET day = excluded.day WHERE day <> excluded.day`);

  return (userId: number, now = new Date()) =>
    noteDay.run(userId, now.toDateString()).changes > 0 ? DAILY_CHECKIN : undefined;
}
