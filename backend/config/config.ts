/*
 * Answers the app's requests for its configuration: what it needs before sign-in, what it needs
 * for a signed-in user, and the splash campaign. The signed-in document is put together on each
 * request from the user, the events they have reported and their streak, with helpers below for
 * its larger parts. Overrides are spread last, so they win over what was built. Members left
 * undefined vanish when the answer becomes JSON, and several parts are withheld that way.
 */
import { Hono } from 'hono';
import { profileMenuDocument } from '../account/profileMenu';
import type { Bot } from '../bots/bot';
import type { Catalogue } from '../bots/catalogue';
import type { HelplineOverrides } from '../chat/helplines';
import { scriptOf } from '../content/scripts/scripts';
import { ownCreatorDocument } from '../creators/creatorDocument';
import type { BackendDeps } from '../deps';
import type { HomeOverrides } from '../home/feed';
import { mediaUrl, originOf } from '../http/caller';
import { firedEvents } from '../realtime/clientEvents';
import { bannerDocument } from '../streaks/streakDocuments';
import type { StudioOverrides } from '../studio/prerequisite';
import { languagesOnOffer } from '../users/chatLanguages';
import type { User } from '../users/users';
import type { VendorOverrides } from '../vendors/vendors';
import { dailyCheckin, HOME_PROMPT_EVENTS, isDue, welcomePopup } from './homePrompts';
import { icon } from './icon';

/** Fields that replace, or join, those of the documents that steer the app. */
export interface ConfigOverrides
  extends StudioOverrides,
    VendorOverrides,
    HomeOverrides,
    HelplineOverrides {
  /** With false, home greets, rewards and introduces nothing, and no tutorial video plays. */
  homePrompts?: boolean;
  /**
   * Replaces whole top-level fields: a `login_options` given here takes the place of all three
   * options instead of joining them.
   */
  preAppConfig?: Record<string, unknown>;
  /**
   * Spread last into the signed-in document, so it wins over everything else there, the streak and
   * the events included. Nested documents are replaced whole, not merged.
   */
  userConfig?: Record<string, unknown>;
  /** False leaves a streak only to the users who were given a history. */
  streaksForAll?: boolean;
  /** What the reply to a new profile adds, such as `redirected_deeplink`. */
  onboardingReply?: Record<string, unknown>;
  /** The `url` of an image may be a path of this backend. */
  splashCampaign?: Record<string, unknown> & { images?: { url: string; sha256: string }[] };
}

const GREETING_CHARACTER = 'meera-stargazer';
/**
 * Earns a badge in firstPick, which shows only while this slug is also among FIRST_PICKS.
 */
const TOP_PICK = 'the-last-lighthouse';
const FIRST_PICKS = [
  'the-last-lighthouse',
  'meera-stargazer',
  'fennick-riddle-fox',
  'zoya-case-no-9',
  'captain-rook',
];

/** Analytics milestones that each account reports once. */
export const ONE_TIME_EVENTS = [
  'first_auth_completed',
  'd1_app_open',
  'first_time_tutorial_viewed',
  'first_time_studio_popup_viewed',
  'first_time_novel_popup_viewed',
  'first_time_challenge_popup_viewed',
  'first_time_start_streak_banner_viewed',
  'user_first_5_message_sent',
  'user_first_25_message_sent',
  'user_first_50_message_sent',
];

/**
 * Whether there are prompts is settled here once, while the other overrides used below are read at
 * each request.
 */
export function configRoutes(
  { bots, chatLanguages, database, streaks, requireUser }: BackendDeps,
  overrides: ConfigOverrides,
): Hono {
  const app = new Hono();
  // Leaving the setting out counts as true; only an explicit false turns the prompts off.
  const hasPrompts = overrides.homePrompts !== false;
  // Without prompts, the tutorial, novel and challenge events drop out and 7 of the 10 remain. The
  // studio popup is not one of the home prompts, so its event stays.
  const events = ONE_TIME_EVENTS.filter(
    (event) => hasPrompts || !HOME_PROMPT_EVENTS.includes(event),
  );

  app.get('/v1/config/pre-app/', (c) =>
    c.json({
      login_options: [
        { type: 'phone', is_primary: true },
        { type: 'google', is_primary: false },
        { type: 'truecaller', is_primary: false },
      ],
      phone_country_suggestions: ['IN', 'US', 'GB'],
      ...overrides.preAppConfig,
    }),
  );

  // `requireUser` has to run first, since the handler takes the user from the context.
  app.get('/v1/config/app/', requireUser, (c) => {
    const user = c.get('user');
    // Read once and used for three decisions: whether to send the studio popup, which events are
    // still owed, and whether the daily reward was seen.
    const fired = firedEvents(database, user.userId);
    const streak = streaks.streakOf(user.userId);
    // The order of the spreads matters, as a later field replaces an earlier one of the same name.
    return c.json({
      ...userConfig(user, bots, originOf(c), hasPrompts),
      studio_doc: {
        ...studioDocument(originOf(c)),
        // The app introduces the studio at every start for as long as it is sent this.
        ...(fired.has('first_time_studio_popup_viewed') && { studio_popup: undefined }),
      },
      events: events.filter((event) => !fired.has(event) && isDue(event, user, database)),
      is_coins_flow_enabled: true,
      daily_checkin_doc: hasPrompts ? dailyCheckin(user, fired) : undefined,
      languages: languagesOnOffer(chatLanguages.of(user.userId), originOf(c)),
      ...(streak && { streak_doc: bannerDocument(streak) }),
      ...overrides.userConfig,
    });
  });

  // Needs no user, unlike the document above. The campaign is null when none is configured.
  app.get('/v1/config/splash-manifest/', (c) =>
    c.json({
      server_time: new Date().toISOString(),
      campaign: splashCampaign(overrides, originOf(c)),
    }),
  );

  return app;
}

function splashCampaign({ splashCampaign: campaign }: ConfigOverrides, origin: string) {
  if (!campaign) return null;
  // A path is resolved against this backend, while a full address keeps its own host. The URL
  // objects turn into strings in the JSON. An address that cannot be parsed throws, and the
  // request fails.
  const images = campaign.images?.map((image) => ({ ...image, url: new URL(image.url, origin) }));
  return { ...campaign, images };
}

/**
 * The creator document comes first, so the account's own fields win where both have the same name.
 */
export function userDocument(user: User, bots: Catalogue, origin: string) {
  return {
    ...ownCreatorDocument(user, bots, origin),
    user_id: user.userId,
    name: user.name,
    email: user.email,
    phone: user.phone,
    photo: user.photo,
    age: user.age,
    gender: user.gender,
    signedup_on: user.signedUpOn,
  };
}

/**
 * The part of the signed-in document that depends on neither events nor streak. The fields of the
 * profile menu come last and would replace any of the same name above them.
 */
function userConfig(user: User, bots: Catalogue, origin: string, hasPrompts: boolean) {
  return {
    user: userDocument(user, bots, origin),
    onboarding_completed: user.onboardingCompleted,
    skip_onboarding: true,
    single_step_onboarding_enabled: false,
    onboarding_featured_avatar_url: mediaUrl(
      origin,
      bots.bySlug(GREETING_CHARACTER)?.avatar ?? null,
    ),
    onboarding_featured_avatar_message:
      'Hi {{username}}! I saved you a seat under the stars. Shall we give one your name?',
    onboarding_metadata: {
      popup: hasPrompts ? welcomePopup(user, bots, origin) : undefined,
      explore_picks: {
        heading: 'Who will you meet first?',
        cta_label: 'Explore more',
        picks: bots.bySlugs(FIRST_PICKS).map((bot) => firstPick(bot, origin)),
      },
    },
    nav_items: ['home', 'reels', 'studio', 'search', 'chats'],
    default_navigation_path: 'home',
    search_on_header_enabled: false,
    is_home_collapsible_chrome_enabled: true,
    is_in_app_updates_enabled: true,
    in_app_update_type: 'flexible',
    tutorial_video_url: `${origin}/media/tutorial.mp4`,
    full_screen_tutorial_flow: false,
    screen_recording: { allowed_screens: ['home', 'reels', 'BotProfile'] },
    location: { country_name: 'India', currency: 'INR' },
    disclaimer: { input_box: 'Characters are AI. What they say is made up.' },
    support: SUPPORT,
    ...profileMenuDocument(user, origin),
  };
}

/**
 * Declared after the function that uses it, which works because userConfig runs only on a request,
 * when the whole module has been evaluated.
 */
export const SUPPORT = {
  phone: '+910000000000',
  email: 'support@example.com',
  whatsapp: 'https://wa.me/910000000000',
  share_text: 'I am chatting with AI characters on Mirelo. Come and meet them!',
  join_group: {
    title: 'Shape Mirelo with us',
    subtitle: 'Tell us what to build next and try it first.',
    link: 'https://chat.whatsapp.com/example',
    cta_label: 'Join the group',
    option_label: 'Join Feedback Group',
  },
};

/**
 * Each highlight repeats a piece of its title or subtitle word for word, such as `your story` in
 * `Bring your story to life`, so change the two together. `{{draft_count}}` leaves here with its
 * braces; nothing in this function fills it in.
 */
function studioDocument(origin: string) {
  return {
    studio_popup: {
      title: 'Bring your story to life',
      title_highlight: 'your story',
      subtitle: 'From an idea to a playable story in minutes',
      subtitle_highlight: 'in minutes',
      items: [
        {
          icon: icon(origin, 'create'),
          title: 'Start with one line',
          subtitle: 'Who is in it, and what goes wrong?',
        },
        {
          icon: icon(origin, 'spark'),
          title: 'Let AI help you write',
          subtitle: 'Your prompt and your intro, on request',
        },
        {
          icon: icon(origin, 'story'),
          title: 'Publish and be played',
          subtitle: 'See how others end your story',
        },
      ],
      cta_label: 'Start Creating',
      cta_link: 'app://mirelo/studio',
    },
    items: [
      {
        id: 'continue_draft',
        title: 'Continue your draft ({{draft_count}})',
        subtitle: 'Pick up where you stopped',
        icon: icon(origin, 'draft'),
      },
      {
        id: 'create_story',
        title: 'Create a new story',
        subtitle: 'Begin with an empty page',
        icon: icon(origin, 'create'),
      },
    ],
  };
}

/**
 * One card of the onboarding picks. Only a `role_play` bot says `Say hello`; any other type gets
 * `Start playing`. The badge and the audio flag are left out altogether when they do not apply,
 * rather than sent as false.
 */
function firstPick(bot: Bot, origin: string) {
  return {
    id: bot.id,
    slug: bot.slug,
    name: bot.name,
    bot_type: bot.type,
    description: bot.tagline,
    avatar: mediaUrl(origin, bot.avatar),
    image: mediaUrl(origin, bot.cover),
    dominant_color: bot.dominantColor,
    tags: bot.tags.map((label) => ({ label })),
    cta_label: bot.type === 'role_play' ? 'Say hello' : 'Start playing',
    ...(bot.slug === TOP_PICK && { badge_url: icon(origin, 'badge-top-pick') }),
    ...(scriptOf(bot).page.audio_url && { show_audio_flow: true }),
  };
}
