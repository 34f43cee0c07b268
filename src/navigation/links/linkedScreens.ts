import { isMainTabRegistered, resolveNavItems, shownTab } from '@/config/navItems';
import {
  CHAT_STACK_SCREENS,
  MAIN_TAB_SCREENS,
  PROFILE_STACK_SCREENS,
  ROOT_STACK_SCREENS,
} from '@/config/routeNames';
import { SCREEN_SLUGS, STREAK_SOURCES } from '@/services/analytics/events';
import type { UserConfig } from '@/services/userConfig/userConfigSchema';
import { createDeepLinkBot, type LinkedBotDetails } from './linkedBot';
import {
  inProfileStack,
  isStudioDeepLinkAllowed,
  type LinkRoute,
  MAIN,
  onTab,
  type resolveChatEntryPoint,
  resolveProfileDeepLinkTarget,
  resolveTutorialVideoUrl,
} from './linkTargets';

/** A link, as the situation in which it opens reads it and tells of its character. */
export interface Link extends LinkedBotDetails {
  /** What the link is about; empty where it says nothing. */
  slug: string;
  queryParams: Readonly<Record<string, string>>;
  entryPoint: ReturnType<typeof resolveChatEntryPoint>;
  /** Null where the configuration has no say. */
  userConfig: UserConfig | null;
}

/** What a link opens in each situation, from the bottom up. */
interface LinkedScreen {
  /** On top of what the running app shows; null refuses the link. */
  pushed: LinkRoute | null;
  /** In the place of what is shown, by a path; null leaves it to the navigation kit. */
  byPath: LinkRoute[] | null;
  /** First of all, once the user has signed in; null lets the tabs come first. */
  atGate: LinkRoute | null;
  /** In the place of onboarding, or of a screen that the user leaves. */
  fallback: LinkRoute[];
  /** The top tab that the home screen is to show. */
  homeTab?: string;
}

/** Every screen that links open has its row here. */
export function linkedScreen(keyword: string | undefined, link: Link): LinkedScreen | null {
  return (link.slug && screenAbout(keyword, link)) || screenNamed(keyword, link);
}

/** These are about one thing, and refused without it. */
function screenAbout(keyword: string | undefined, link: Link): LinkedScreen | null {
  const { slug, userConfig } = link;
  switch (keyword) {
    case 'chat': {
      const chat = conversation(CHAT_STACK_SCREENS.MESSAGE, link);
      return { pushed: chat, byPath: [chat], atGate: chat, fallback: [chat] };
    }
    case 'read': {
      const novel = {
        name: CHAT_STACK_SCREENS.READ,
        params: { bot: createDeepLinkBot(slug, link) },
      };
      const fallback = [conversation(novel.name, link)];
      return { pushed: novel, byPath: [novel], atGate: novel, fallback };
    }
    case 'bot': {
      const profile = botProfile(link);
      const atGate = botProfile({ ...link, deeplink: undefined });
      return { pushed: profile, byPath: [MAIN, profile], atGate, fallback: [MAIN, profile] };
    }
    case 'tutorial': {
      const film = tutorial(link);
      const byPath = [tutorial({ ...link, avatar: slug })];
      return { pushed: film, byPath, atGate: film, fallback: [MAIN] };
    }
    case 'user': {
      const creator = { name: ROOT_STACK_SCREENS.CREATOR_PROFILE, params: { uuid: slug } };
      return {
        pushed: creator,
        byPath: [MAIN, creator],
        atGate: creator,
        fallback: [MAIN, creator],
      };
    }
    case 'tab': {
      const { HOME } = MAIN_TAB_SCREENS;
      const home = onTab(shownTab(HOME, resolveNavItems(userConfig)));
      const [homeTab] = slug.split(/[/#]/);
      return { pushed: home, byPath: [home], atGate: home, fallback: [home], homeTab };
    }
    default:
      return null;
  }
}

/** These need nothing that they are about. */
function screenNamed(keyword: string | undefined, link: Link): LinkedScreen | null {
  const { slug, userConfig } = link;
  const items = resolveNavItems(userConfig);
  switch (keyword) {
    case 'explore-picks': {
      const picks = { name: ROOT_STACK_SCREENS.EXPLORE_PICKS };
      return { pushed: picks, byPath: slug ? null : [picks], atGate: picks, fallback: [picks] };
    }
    case 'streaks':
    case 'streak': {
      const streaks = {
        name: ROOT_STACK_SCREENS.DAILY_STREAKS,
        params: { source: STREAK_SOURCES.DEEPLINK },
      };
      const onMain = [MAIN, streaks];
      return { pushed: streaks, byPath: slug ? null : onMain, atGate: null, fallback: onMain };
    }
    case 'studio': {
      if (!isStudioDeepLinkAllowed()) return null;
      const wizard = {
        name: ROOT_STACK_SCREENS.STUDIO_CREATION,
        params: { botId: slug || undefined },
      };
      const onMain = [MAIN, wizard];
      return {
        pushed: wizard,
        byPath: slug ? onMain : null,
        atGate: slug ? wizard : null,
        fallback: onMain,
      };
    }
    case 'edit-profile': {
      const form = inProfileStack({ screen: PROFILE_STACK_SCREENS.EDIT_PROFILE });
      return { pushed: form, byPath: slug ? null : [form], atGate: null, fallback: [form] };
    }
    case 'profile': {
      const profile = { name: ROOT_STACK_SCREENS.PROFILE };
      const fallback = [onTab(keyword)];
      const target = resolveProfileDeepLinkTarget(slug, userConfig);
      if (target) {
        const page = inProfileStack(target);
        return { pushed: page, byPath: [MAIN, profile, page], atGate: null, fallback };
      }
      // Without a tab of its own, the profile has a screen on top of the others.
      const isAbove = !slug && !isMainTabRegistered(items, keyword);
      const byPath = isAbove ? [MAIN, profile] : null;
      return { pushed: profile, byPath, atGate: MAIN, fallback };
    }
    case 'home':
    case 'chats':
    case 'reels':
    case 'search': {
      const pushed = onTab(shownTab(keyword, items));
      return { pushed, byPath: null, atGate: MAIN, fallback: [onTab(keyword)] };
    }
    default:
      return null;
  }
}

function conversation(name: 'Message' | 'Read', link: Link): LinkRoute {
  const params = { entry_point: link.entryPoint, bot: createDeepLinkBot(link.slug, link) };
  return { name, params };
}

function botProfile(link: Link): LinkRoute {
  const bot = createDeepLinkBot(link.slug, { ...link, avatar: null });
  return { name: CHAT_STACK_SCREENS.BOT_PROFILE, params: { bot, source: SCREEN_SLUGS.DEEPLINK } };
}

function tutorial(link: Link): LinkRoute {
  return {
    name: ROOT_STACK_SCREENS.TUTORIAL_VIDEO,
    params: {
      bot: createDeepLinkBot(link.slug, link),
      tutorialVideoUrl: resolveTutorialVideoUrl(link.queryParams, link.userConfig),
    },
  };
}
