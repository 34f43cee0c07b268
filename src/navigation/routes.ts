import type {
  CompositeScreenProps,
  NavigatorScreenParams,
  ParamListBase,
} from '@react-navigation/native';
import type {
  NativeStackNavigationProp,
  NativeStackScreenProps,
} from '@react-navigation/native-stack';
import type { TabName } from '@/config/routeNames';
import type { STREAK_SOURCES } from '@/services/analytics/events';
import type { UserConfig } from '@/services/userConfig/userConfigSchema';

/** Every route of the root stack, with what it is opened with. */
export type RootParams = {
  Auth: undefined;
  Onboarding: undefined;
  Main: NavigatorScreenParams<TabParams> | undefined;

  Message: MessageParams;
  Read: { bot: RouteBot };
  Scenes: { bot: RouteBot };
  StoryFlow: StoryFlowParams;
  PlayGuide: { playGuide: PlayGuideDoc };
  TutorialVideo: { bot: RouteBot; tutorialVideoUrl: string };
  BotProfile: BotProfileParams;

  SearchOverlay: undefined;
  ExplorePicks: undefined;
  ViewAll: ViewAllRequest;
  DailyStreaks: { source: StreakSource } | undefined;

  /** `botId` is the story's slug; without it a new story begins. */
  StudioCreation: { botId?: string } | undefined;
  StudioPublishSuccess: PublishSuccessParams;

  Profile: undefined;
  ProfileStack: NavigatorScreenParams<ProfileStackParams> | undefined;
  /** The `uuid` "me" stands for the signed-in user. */
  CreatorProfile: { uuid: string; initialStatus?: 'live' | 'private' | 'draft' };
  BioEditor: undefined;
  ImageCrop: { requestId: number };
};

export type TabParams = Record<TabName, undefined>;

export type ProfileStackParams = {
  Account: undefined;
  EditProfile: { userConfig?: UserConfig | null } | undefined;
  DeleteAccount: undefined;
  FAQ: undefined;
  MessageHistory: undefined;
  MessageHistoryDetail: { date: string; totalCount: number };
  Debug: undefined;
};

/** What the opener knows of a character; the screen that opens loads the rest. */
export interface RouteBot {
  slug: string;
  /** 0 when the opener knows none. */
  id?: number;
  name?: string;
  avatar?: string | null;
  image?: string | null;
  description?: string | null;
  bot_type?: string | null;
  sceneId?: number | string;
  source?: string;
  deeplink?: string;
  install_source?: string;
}

export interface MessageParams {
  bot: RouteBot;
  /** Where the chat was opened from. */
  entry_point?: string;
  /** An author tries a story that is not published. */
  preview?: boolean;
  showKaraoke?: boolean;
  skipSceneCta?: boolean;
}

interface BotProfileParams {
  bot: RouteBot;
  /** Where the profile was opened from. */
  source: string;
  /** The media of the card that was tapped, from "View all". */
  images?: readonly { type: 'image'; url: string }[];
  video_url?: string;
  video_thumbnail?: string;
}

interface StoryFlowParams {
  bot: RouteBot;
  sceneId?: number | string;
  scene?: { description?: string | null };
  assets?: readonly { type?: string; url?: string | null; duration?: number | null }[] | null;
}

export interface PlayGuideDoc {
  header?: { label?: string };
  content?: { type?: string; title?: string; description?: string };
  cta_label?: string;
}

/** Asks for the whole of a home section. */
export interface ViewAllRequest<Item extends object = object> {
  sectionSlug: string;
  sectionLabel: string;
  sectionType?: string;
  /** The items that the section holds already. */
  initialData?: readonly Item[];
  hasMore?: boolean;
  link?: string;
  open_external?: boolean;
}

interface PublishSuccessParams {
  slug: string;
  botId: string;
  name: string;
  visibility: string;
  bannerUrl: string | null;
  shareText?: string;
}

type StreakSource = (typeof STREAK_SOURCES)[keyof typeof STREAK_SOURCES];

export type RouteName = keyof RootParams;

/** A route's name together with the parameters that go with it. */
export type RouteIn<Params extends ParamListBase> = {
  [Name in keyof Params]: undefined extends Params[Name]
    ? { name: Name; params?: Params[Name] }
    : { name: Name; params: Params[Name] };
}[keyof Params];

export type RootRoute = RouteIn<RootParams>;

/** What a tap on a character's card opens. */
export type CardRoute = Extract<RootRoute, { name: 'BotProfile' | 'Message' }>;

/** For `useNavigation<RootNavigation>()`, where a screen also replaces, pushes or pops. */
export type RootNavigation = NativeStackNavigationProp<RootParams>;

/** What a screen of the root stack is given: `function ReadScreen({ route }: ScreenProps<'Read'>)`. */
export type ScreenProps<Name extends RouteName> = NativeStackScreenProps<RootParams, Name>;

export type ProfileScreenProps<Name extends keyof ProfileStackParams> = CompositeScreenProps<
  NativeStackScreenProps<ProfileStackParams, Name>,
  ScreenProps<'ProfileStack'>
>;

declare global {
  namespace ReactNavigation {
    interface RootParamList extends RootParams {}
  }
}
