/** What the server says about the signed-in user. */
export interface UserConfigUser {
  user_id?: number | null;
  /** The public id, under which others see the user's profile. */
  uuid?: string | null;
  name?: string | null;
  email?: string | null;
  phone?: string | null;
  photo?: string | null;
  avatar?: string | null;
  age?: number | null;
  gender?: string | null;
  signedup_on?: string | null;
  is_verified?: boolean | null;
  /** Published stories, plays of them, and drafts. */
  n_bots?: number | null;
  n_plays?: number | null;
  n_draft_bots?: number | null;
}

export interface UserConfigSupport {
  phone?: string | null;
  email?: string | null;
  whatsapp?: string | null;
  share_text?: string | null;
  join_group?: {
    title?: string | null;
    subtitle?: string | null;
    link?: string | null;
    cta_label?: string | null;
    option_label?: string | null;
  } | null;
}

export interface DailyCheckinDoc {
  title?: string;
  subtitle?: string;
  cta_label?: string;
  coin_amount?: number;
}

export interface ChatLanguage {
  value: string;
  label: string;
  description?: string;
  image?: string;
  is_selected?: boolean;
}

/**
 * The server document that steers the signed-in app. It is kept and passed on whole; these are the
 * fields that the app reads. Those of type `unknown` are checked by the area that reads them.
 */
export interface UserConfig {
  user?: UserConfigUser | null;

  onboarding_completed?: boolean | null;
  onboarding_metadata?: { popup?: unknown; explore_picks?: unknown } | null;
  skip_onboarding?: boolean;
  single_step_onboarding_enabled?: boolean;
  onboarding_featured_avatar_url?: string | null;
  onboarding_featured_avatar_message?: string | null;
  tutorial_video_url?: string | null;
  full_screen_tutorial_flow?: boolean;

  nav_items?: string[] | null;
  default_navigation_path?: string | null;
  search_on_header_enabled?: boolean;
  is_home_collapsible_chrome_enabled?: boolean;
  default_chat_theme?: string | null;
  disclaimer?: { input_box?: string | null } | null;
  languages?: ChatLanguage[] | null;
  studio_doc?: { studio_popup?: unknown; items?: unknown } | null;

  streak_doc?: unknown;
  /** The streak fields of configurations without a `streak_doc`. */
  streak_count?: number;
  streak_message_threshold?: number;
  is_coins_flow_enabled?: boolean;
  daily_checkin_doc?: DailyCheckinDoc | null;

  events?: string[] | null;
  external_events?: string[] | null;
  screen_recording?: Record<string, unknown> | null;

  support?: UserConfigSupport | null;
  profile_settings?: unknown;
  faqs?: unknown;
  location?: { currency?: string | null; country_name?: string | null } | null;
  is_in_app_updates_enabled?: boolean;
  in_app_update_type?: string | null;
}
