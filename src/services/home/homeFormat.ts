type Maybe<T> = T | null;

/** One of the tabs at the top of the home feed. */
export interface HomeTab {
  /** Names the tab only where the slug is empty. */
  id: number | string;
  slug?: Maybe<string>;
  label?: Maybe<string>;
  name?: Maybe<string>;
  /** The address of an SVG image beside the title. */
  badge?: Maybe<string>;
}

/** A page of a tab. Servers call its sections by either name; `sectionsOf` reads them. */
export interface HomeTabPage {
  sections?: Maybe<readonly unknown[]>;
  items?: Maybe<readonly unknown[]>;
  has_more?: boolean;
  page?: Maybe<number>;
  page_size?: Maybe<number>;
}

/** The tabs, and the first page of the first one where the server sent it along. */
export interface HomeTabsDocument extends HomeTabPage {
  tabs: readonly HomeTab[];
}

export interface SectionItemsPage {
  items: readonly HomeItem[];
  has_more?: boolean;
  /** Preferred over `page`. */
  current_page?: Maybe<number>;
  page?: Maybe<number>;
  page_size?: Maybe<number>;
  total_pages?: Maybe<number>;
}

export interface SearchResultsPage {
  items?: readonly HomeItem[];
  page?: { has_more?: boolean; current_page?: number };
  /** Of the cards: width ÷ height. The first page's holds. */
  card_aspect_ratio?: number;
}

/** A server may send others; they draw nothing. */
export type HomeWidgetType =
  | 'continue-chat'
  | 'continue-chat-circular'
  | 'horizontal-row'
  | 'ranking-tabs'
  | 'grid'
  | 'vertical-bot-grid-2-col'
  | 'vertical-row'
  | 'vertical-scene-grid-2-col'
  | 'horizontal-feature-grid-1-row'
  | 'horizontal-bot-grid-3-row'
  | 'horizontal-card-grid-1-row'
  | 'horizontal-ranking-grid-1-row'
  | 'bot-grid-2x2'
  | 'bot-grid-2x3'
  | 'image-banner'
  | 'dynamic-image-grid'
  | 'horizontal-reel-grid-1-row';

interface SectionLook {
  /** Of a banner: width ÷ height. */
  aspect_ratio?: number;
  /** Of the section's cards: width ÷ height. */
  card_aspect_ratio?: number;
  grid_config?: Maybe<GridConfig>;
  /** Of a carousel: "default", "full" or "parallax". */
  variant?: Maybe<string>;
  has_more_cta_label?: Maybe<string>;
  /** Where "View all" leads, if not to the app's own list. */
  link?: Maybe<string>;
  open_external?: Maybe<boolean>;
}

export interface GridConfig {
  columns?: Maybe<number>;
  max_rows?: Maybe<number>;
}

/** A section as it is sent and cached; `itemsOf` reads its items. */
export interface SentHomeSection extends SectionLook {
  slug: string;
  type: HomeWidgetType;
  label?: Maybe<string>;
  items?: Maybe<readonly unknown[]>;
  tabs?: Maybe<readonly unknown[]>;
  page?: Maybe<number>;
  page_size?: Maybe<number>;
  has_pagination?: Maybe<boolean>;
  has_more?: Maybe<boolean>;
}

/** A section as everything behind the normaliser sees it. */
export interface HomeSection extends SectionLook {
  slug: string;
  type: HomeWidgetType;
  label: string;
  items: readonly HomeItem[];
  page: number;
  page_size: number;
  kind: 'infinite' | 'static';
  has_pagination: boolean;
  has_more: boolean;
}

export interface RankingTab {
  slug?: Maybe<string>;
  key?: Maybe<string>;
  label?: Maybe<string>;
  name?: Maybe<string>;
  title?: Maybe<string>;
}

export type ChallengeStatus = 'active' | 'completed' | 'failed';

/** A tag or a button, in the server's colours. */
export interface ColouredLabel {
  label?: Maybe<string>;
  bg_color?: Maybe<string>;
  text_color?: Maybe<string>;
}

export interface FeaturePill {
  icon?: Maybe<string>;
  content?: Maybe<string>;
  backgroundColor?: Maybe<string>;
  iconColor?: Maybe<string>;
  textColor?: Maybe<string>;
}

/**
 * One record for every kind of card. That an item has a `text`, `progress_percentage` or `bot` field
 * at all means something, and views are memoised on its identity: never copy or fill one in.
 */
export interface HomeItem {
  /** Negative for banners and tiles. */
  id?: number | string;
  slug?: Maybe<string>;
  name?: Maybe<string>;
  title?: Maybe<string>;
  description?: Maybe<string>;
  avatar?: Maybe<string>;
  image?: Maybe<string>;
  images?: Maybe<readonly { type: 'image'; url: string }[]>;
  tags?: Maybe<readonly (ColouredLabel | string)[]>;
  bot_type?: Maybe<string>;
  badge?: Maybe<{ label?: Maybe<string>; background?: Maybe<string>; color?: Maybe<string> }>;
  views_count?: Maybe<number>;
  message_count?: Maybe<number | string>;
  rank?: Maybe<number>;
  /** A story with an author opens in the reader. */
  creator?: Maybe<{ name?: Maybe<string>; avatar?: Maybe<string> }>;
  show_audio_flow?: Maybe<boolean>;

  link?: Maybe<string>;
  open_external?: Maybe<boolean>;
  /** A text on a banner, a record on the notification card. */
  action?: Maybe<string | { type?: string }>;
  cta_label?: Maybe<string>;
  label?: Maybe<string>;
  button?: Maybe<ColouredLabel>;

  /** Of a banner: width ÷ height. */
  aspect_ratio?: Maybe<number>;
  /** Of a tile: height ÷ width. */
  image_aspect_ratio?: Maybe<number>;
  video_url?: Maybe<string>;
  video_thumbnail?: Maybe<string>;
  pills?: Maybe<readonly FeaturePill[]>;
  frame?: Maybe<readonly string[]>;
  /** Marks an entry that wraps a bot. */
  bot?: Maybe<object>;

  /** A chat's last message. */
  text?: Maybe<string>;
  progress_percentage?: Maybe<number>;
  current_score?: Maybe<number>;
  max_score?: Maybe<number>;
  min_score?: Maybe<number>;
  challenge_message_threshold?: Maybe<number>;
  challenge_message_count?: Maybe<number>;
  /** Null before the challenge is started. */
  challenge_status?: Maybe<ChallengeStatus>;

  /** "notification-nudge" on the card that the following fields belong to. */
  type?: Maybe<string>;
  background_image?: Maybe<string>;
  buttonText?: Maybe<string>;
  title_color?: Maybe<string>;
  description_color?: Maybe<string>;
  button_background_color?: Maybe<string>;
  button_text_color?: Maybe<string>;

  /** On the one item of a "ranking-tabs" section. */
  tabs?: readonly RankingTab[];
}

export interface ContinueChatItem extends HomeItem {
  slug: string;
  name: string;
  text: string;
  progress_percentage: number;
}
