// Texts that more than one area shows.

export const SCENEFEED_COACHMARK = {
  title: 'Swipe up',
  subtitle: 'to start your Mirelo feed',
} as const;

/** Stands in place of the chat's input while the scene's video must be watched first. */
export const WATCH_SCENE_CTA = {
  text: 'Watch Scene',
  leftMaterialIconName: 'play-circle-outline',
} as const;

/** Headings of the reply suggestions. */
export const SMART_REPLY = {
  smartReplyLimit: 'Select your first message',
  smartReplyLimitNext: 'Select your next message',
  smartReplySuggestions: 'Smart Reply',
} as const;

/** Heads the choices under a message, unless the chat has a heading of its own. */
export const OPTION_TO_CHOOSE = 'OPTION TO CHOOSE';

export const DESCRIPTION_TOGGLE = { more: '... more', less: 'show less' } as const;
