export const ROOT_STACK_SCREENS = {
  AUTH: 'Auth',
  MAIN: 'Main',
  MESSAGE: 'Message',
  SCENES: 'Scenes',
  PROFILE: 'Profile',
  STORY_FLOW: 'StoryFlow',
  FAQ: 'FAQ',
  BOT_PROFILE: 'BotProfile',
  ONBOARDING: 'Onboarding',
  EDIT_PROFILE: 'EditProfile',
  ACCOUNT: 'Account',
  DELETE_ACCOUNT: 'DeleteAccount',
  TUTORIAL_VIDEO: 'TutorialVideo',
  SEARCH_OVERLAY: 'SearchOverlay',
  EXPLORE_PICKS: 'ExplorePicks',
  VIEW_ALL: 'ViewAll',
  READ: 'Read',
  DAILY_STREAKS: 'DailyStreaks',
  PLAY_GUIDE: 'PlayGuide',
  STUDIO_CREATION: 'StudioCreation',
  STUDIO_PUBLISH_SUCCESS: 'StudioPublishSuccess',
  CREATOR_PROFILE: 'CreatorProfile',
  BIO_EDITOR: 'BioEditor',
  IMAGE_CROP: 'ImageCrop',
} as const;

/** The chat screens stand in the root stack; these are their names there. */
export const CHAT_STACK_SCREENS = {
  MESSAGE: ROOT_STACK_SCREENS.MESSAGE,
  READ: ROOT_STACK_SCREENS.READ,
  SCENES: ROOT_STACK_SCREENS.SCENES,
  STORY_FLOW: ROOT_STACK_SCREENS.STORY_FLOW,
  BOT_PROFILE: ROOT_STACK_SCREENS.BOT_PROFILE,
} as const;

/** Bottom tabs and bottom-tab items. `navItems.ts` says which item opens which tab. */
export const MAIN_TAB_SCREENS = {
  HOME: 'home',
  CHATS: 'chats',
  REELS: 'reels',
  SCENES: 'scenes',
  SEARCH: 'search',
  STUDIO: 'studio',
  PROFILE: 'profile',
  CREATE: 'create',
} as const;

export type TabName = (typeof MAIN_TAB_SCREENS)[keyof typeof MAIN_TAB_SCREENS];

export const PROFILE_STACK_SCREENS = {
  ACCOUNT: 'Account',
  EDIT_PROFILE: 'EditProfile',
  DELETE_ACCOUNT: 'DeleteAccount',
  FAQ: 'FAQ',
  MESSAGE_HISTORY: 'MessageHistory',
  MESSAGE_HISTORY_DETAIL: 'MessageHistoryDetail',
  DEBUG: 'Debug',
} as const;

/** Root-stack routes that hold a navigator of their own. */
export const FEATURE_NAVIGATORS = {
  PROFILE_STACK: 'ProfileStack',
} as const;
