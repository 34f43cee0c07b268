/** What a conversation page tells the app besides its messages. What is not given is not sent. */
export interface PageFlags {
  /** Bubbles show *italic* and "bold" markup. */
  pretty_format?: boolean;
  pretty_format_options?: { bold?: boolean; italic?: boolean };
  /** Without it, stories and companions show no times. */
  show_timestamp?: boolean;
  show_timestamp_layout?: 'all' | 'last';
  show_message_status?: boolean;

  hide_input?: boolean;
  disable_input?: boolean;
  placeholder_text?: string;
  /** True or missing: the microphone records voice messages. False: it takes dictation. */
  stt_enabled?: boolean;
  /** The app expects this spelling. */
  keyboard_dimiss_on_message_turn?: boolean;

  reply_generation_enabled?: boolean;
  /** Without it: cards for stories, message rows for companions, chips for challengers. */
  reply_generation_layout?: 'bottom' | 'user-inline' | 'user-inline-message';
  reply_generation_heading?: string;
  /** For so many of the user's first messages, the app asks for suggestions by itself. */
  auto_reply_generation_limit?: number;

  /** These four also put their buttons under every answer. */
  story_forward_enabled?: boolean;
  regenerate_message_enabled?: boolean;
  delete_message_enabled?: boolean;
  read_aloud_enabled?: boolean;

  available_scene?: boolean;
  theme_toggle_enabled?: boolean;
  show_theme_toggle_tooltip?: boolean;
  show_continue_reading_nudge?: boolean;
  show_continue_reading_label?: string;
  show_chat_play_guide?: boolean;
  play_guide_doc?: PlayGuide;
  report_options?: readonly string[];
  tutorial_video_url?: string;

  /** The narration. Its tile needs a scene card in the chat. */
  audio_url?: string;
  /** A JSON list of `{ word, start, end }`, in seconds. */
  audio_srt_url?: string;
  audio_duration?: number;
  audio_description?: string;
  /** The app expects this spelling. */
  audio_skipable_enabled?: boolean;
}

export interface PlayGuide {
  header: { label: string };
  /** Only a plain guide shows its title. */
  content: { type: 'markdown' | 'text'; title?: string; description: string };
  cta_label?: string;
}
