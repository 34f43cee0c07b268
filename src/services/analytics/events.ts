/** Names and parameter values of the analytics events that go to the vendors. */

export const ANALYTICS_EVENTS = {
  // Sign-in and onboarding
  SPLASH_SCREEN_VIEWED: 'splash_screen_viewed',
  SPLASH_SCREEN_CTA_CLICKED: 'splash_screen_cta_clicked',
  AUTH_SCREEN_VIEWED: 'auth_screen_viewed',
  AUTH_ITEM_CLICKED: 'auth_item_clicked',
  AUTH_COMPLETED: 'auth_completed',
  FIRST_AUTH_COMPLETED: 'first_auth_completed',
  OTP_REQUESTED: 'otp_requested',
  OTP_RECEIVED: 'otp_received',
  OTP_VERIFIED: 'otp_verified',
  TRUECALLER_MODAL_VIEWED: 'truecaller_modal_viewed',
  TRUECALLER_MODAL_ACTION: 'truecaller_modal_action',
  ONBOARDING_COMPLETED: 'onboarding_completed',
  ONBOARDING_NAME_SCREEN_VIEWED: 'onboarding_name_screen_viewed',
  ONBOARDING_GENDER_SCREEN_VIEWED: 'onboarding_gender_screen_viewed',
  ONBOARDING_AGE_SCREEN_VIEWED: 'onboarding_age_screen_viewed',
  ONBOARDING_STEP_COMPLETED: 'onboarding_step_completed',
  ONBOARDING_SKIPPED: 'onboarding_skipped',
  EXPLORE_PICKS_SCREEN_VIEWED: 'explore_picks_screen_viewed',
  EXPLORE_PICKS_CTA_CLICKED: 'explore_picks_cta_clicked',
  LOGOUT: 'logout',

  // Home, discovery and profile
  HOME_SCREEN_VIEWED: 'home_screen_viewed',
  HOME_BOTTOM_NAV_CLICKED: 'home_bottom_nav_clicked',
  BOT_ITEM_CLICKED: 'bot_item_clicked',
  SCENE_FEED_SCREEN_VIEWED: 'scene_feed_screen_viewed',
  SCENE_BOTTOM_NAV_CLICKED: 'scene_bottom_nav_clicked',
  SCENE_FEED_SWIPED: 'scene_feed_swiped',
  SCENE_FEED_SHOW_MORE_CLICKED: 'scene_feed_show_more_clicked',
  SCENE_FEED_BOT_PROFILE_CLICKED: 'scene_feed_bot_profile_clicked',
  SCENE_FEED_START_CHAT_CLICKED: 'scene_feed_start_chat_clicked',
  HOME_SEARCH_ICON_CLICKED: 'home_search_icon_clicked',
  SEARCH_RESULT_SCREEN_VIEWED: 'search_result_screen_viewed',
  SEARCH_BOT_ITEM_CLICKED: 'search_bot_item_clicked',
  BOT_PROFILE_VIEWED: 'bot_profile_viewed',
  PROFILE_SCREEN_VIEWED: 'profile_screen_viewed',
  READ_SCREEN_VIEWED: 'novel_started',
  NOVEL_COMPLETED: 'novel_completed',

  // Daily streaks
  DAILY_STREAK_SCREEN_VIEWED: 'daily_streak_screen_viewed',
  CLAIM_BUTTON_CLICKED: 'claim_button_clicked',
  REMIND_ME_TOMORROW_CLICKED: 'remind_me_tomorrow_clicked',
  FIRST_TIME_START_STREAK_BANNER_VIEWED: 'first_time_start_streak_banner_viewed',

  // Chat
  CHATLIST_SCREEN_VIEWED: 'chatlist_screen_viewed',
  CHAT_SCREEN_VIEWED: 'chat_screen_viewed',
  SCENE_POPUP_VIEWED: 'scene_popup_viewed',
  SCENE_CHANGED: 'scene_changed',
  CLEAR_CHAT_ITEM_CLICKED: 'clear_chat_item_clicked',
  DELETE_CHAT_ITEM_CLICKED: 'delete_chat_item_clicked',
  SCENE_INTRO_PLAYED: 'scene_intro_played',
  CHAT_SCENES_RIBBON_CLICKED: 'chat_scenes_ribbon_clicked',
  CHAT_SCENES_BTN_CLICKED: 'chat_scenes_btn_clicked',
  CHAT_SCREEN_SHARE_CLICKED: 'chat_screen_share_clicked',
  CHAT_THEME_TOGGLE_CLICKED: 'chat_theme_toggle_clicked',
  MESSAGE_REGENERATED: 'message_regenerated',
  MESSAGE_READ_ALOUD_TAPPED: 'message_read_aloud_tapped',
  MESSAGE_TURN_DELETED: 'message_turn_deleted',
  CHALLENGE_WON: 'challenge_won',
  CHALLENGE_FAILED: 'challenge_failed',
  CHALLENGE_GIVE_UP: 'challenge_give_up',
  USER_FIRST_5_MESSAGE_SENT: 'user_first_5_message_sent',
  USER_FIRST_25_MESSAGE_SENT: 'user_first_25_message_sent',
  USER_FIRST_50_MESSAGE_SENT: 'user_first_50_message_sent',

  // Ratings
  PLAYSTORE_RATING_POPUP_VIEWED: 'playstore_rating_popup_viewed',
  APPSTORE_RATING_POPUP_VIEWED: 'appstore_rating_popup_viewed',
  RATING_POPUP_VIEWED: 'rating_popup_viewed',
  RATING_POPUP_SUBMITTED: 'rating_popup_submitted',
  RATING_NUDGE_VIEWED: 'rating_nudge_viewed',
  RATING_NUDGE_DISMISSED: 'rating_nudge_dismissed',
  RATING_NUDGE_SUBMITTED: 'rating_nudge_submitted',

  // First-time pop-ups and tutorial
  FIRST_TIME_NOVEL_POPUP_VIEWED: 'first_time_novel_popup_viewed',
  FIRST_TIME_CHALLENGE_POPUP_VIEWED: 'first_time_challenge_popup_viewed',
  FIRST_TIME_TUTORIAL_VIEWED: 'first_time_tutorial_viewed',
  TUTORIAL_VIDEO_FULLSCREEN_VIEWED: 'tutorial_video_fullscreen_viewed',
  FIRST_TIME_STUDIO_POPUP_VIEWED: 'first_time_studio_popup_viewed',

  // Studio
  UGC_BOTTOM_TAB_CLICKED: 'ugc_bottom_tab_clicked',
  UGC_BASIC_SCREEN_VIEWED: 'ugc_basic_screen_viewed',
  UGC_PROMPT_SCREEN_VIEWED: 'ugc_prompt_screen_viewed',
  UGC_INTRO_SCREEN_VIEWED: 'ugc_intro_screen_viewed',
  UGC_PUBLISH_SCREEN_VIEWED: 'ugc_publish_screen_viewed',
  UGC_BOT_PUBLISHED: 'ugc_bot_published',

  // Device, connection and links
  FCM_TOKEN_REGISTERED: 'fcm_token_registered',
  SOCKET_CONNECT_START: 'socket_connect_start',
  SOCKET_CONNECT_SUCCESS: 'socket_connect_success',
  SOCKET_CONNECTION_ATTEMPT: 'socket_connection_attempt',
  SOCKET_CONNECTION_RESULT: 'socket_connection_result',
  AUDIO_INPUT_PERMISSION_CHANGE: 'audio_input_permission_change',
  NOTIFICATION_PERMISSION_CHANGE: 'notification_permission_change',
  IN_APP_NOTIFICATION_CLICKED: 'in_app_notification_clicked',
  DEEPLINK_OPENED: 'deeplink_opened',
  OPENED_VIA_DEEPLINK: 'opened_via_deeplink',
  D1_APP_OPEN: 'd1_app_open',
  FB_DEEPLINK_RECEIVED: 'fb_deeplink_received',
  GOOGLE_DEEPLINK_RECEIVED: 'googleads_deeplink_received',
  SINGULAR_ATTRIBUTION_RECEIVED: 'singular_attribution_received',
  IN_APP_UPDATE_TRIGGERED: 'in_app_update_triggered',
  IMMEDIATE_IN_APP_UPDATE_TRIGGERED: 'immediate_in_app_update_triggered',

  // Mirrors of Facebook app events
  FB_COMPLETED_REGISTRATION: 'fb_completed_registration',
  FB_ACHIEVED_LEVEL: 'fb_achieved_level',
  FB_VIEWED_CONTENT: 'fb_viewed_content',
  FB_RATED: 'fb_rated',
  FB_COMPLETED_TUTORIAL: 'fb_completed_tutorial',
} as const;

/** Screen component names, sent as `source`. */
export const SCREEN_SOURCES = {
  HOME: 'HomeScreen',
  CHAT: 'ChatScreen',
  CHATS: 'ChatListScreen',
  PROFILE: 'ProfileScreen',
  ACCOUNT: 'AccountScreen',
  DELETE_ACCOUNT: 'DeleteAccountScreen',
  SCENES: 'ScenesTabScreen',
  STORY_FLOW: 'StoryFlowScreen',
  MESSAGE: 'MessageScreen',
  BOT_PROFILE: 'BotProfileScreen',
  FAQ: 'FAQScreen',
  EDIT_PROFILE: 'EditProfileScreen',
  SCENE_FEED: 'SceneFeedScreen',
  SEARCH: 'SearchScreen',
} as const;

/** Short screen names, sent as `source`, `screen_slug` or `entry_point`. */
export const SCREEN_SLUGS = {
  HOME: 'home',
  CHATLIST: 'chatlist',
  CHAT: 'chat',
  BOT_PROFILE: 'bot_profile',
  SCENES: 'scenes',
  SEARCH: 'search',
  SCENE_FEED: 'scene_feed',
  VIEW_ALL: 'view_all',
  EXPLORE_PICKS: 'explore_picks',
  DEEPLINK: 'deeplink',
} as const;

/** What led to the daily streaks screen. */
export const STREAK_SOURCES = {
  HOME_BANNER: 'home_banner',
  HOME_HEADER_PILL: 'home_header_pill',
  DEEPLINK: 'deeplink',
} as const;

/** Where a streak reward was claimed. */
export const CLAIM_BUTTON_SOURCES = {
  STREAK_SCREEN_HEADER: 'streak_screen_header',
  STREAK_SCREEN_CARD: 'streak_screen_card',
  HOME_BANNER: 'home_banner',
} as const;

// The next two are names that reports know, for whoever sends such events.

export const CTA_SOURCES = {
  START_TALKING_SCENE_FEED: 'start_talking_scene_feed',
  SCENE_TITLE_BANNER_MESSAGE_SCREEN: 'scene_title_banner_message_screen',
} as const;

/**
 * Each value repeats its key, and `as const` keeps it a literal type. They differ from what the
 * analytics test expects for the same two events: 'CompletedTutorial' and 'AchievedLevel' at the
 * app events vendor, 'fb_completed_tutorial' and 'fb_achieved_level' for the mirrors. Do not swap
 * one set of names for another.
 */
export const FACEBOOK_EVENTS = {
  EVENT_NAME_COMPLETED_TUTORIAL: 'EVENT_NAME_COMPLETED_TUTORIAL',
  EVENT_NAME_ACHIEVED_LEVEL: 'EVENT_NAME_ACHIEVED_LEVEL',
} as const;

/** Compared with a character's message count before the new message is counted. */
export const EVENT_TRIGGERS = {
  USER_FIRST_5_MESSAGE_SENT: 4,
  USER_FIRST_25_MESSAGE_SENT: 24,
  USER_FIRST_50_MESSAGE_SENT: 49,
} as const;
