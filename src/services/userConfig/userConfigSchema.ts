import * as v from 'valibot';
import { listOf, orMissing } from '@/values/lenient';
import { isRecord } from '@/values/records';

const text = orMissing(v.string());
const number = orMissing(v.number());
const flag = orMissing(v.boolean());
const textOrNull = orMissing(v.nullable(v.string()));
const numberOrNull = orMissing(v.nullable(v.number()));
const flagOrNull = orMissing(v.nullable(v.boolean()));
const textsOrNull = orMissing(v.nullable(listOf(v.string())));

/** A record that keeps its other fields, of which its type does not tell. */
function recordOf<Fields extends v.ObjectEntries>(fields: Fields) {
  const schema: v.GenericSchema<
    Record<string, unknown>,
    v.InferOutput<v.ObjectSchema<Fields, undefined>>
  > = v.looseObject(fields);
  return v.pipe(v.custom<Record<string, unknown>>(isRecord), schema);
}

const recordOrNull = <Fields extends v.ObjectEntries>(fields: Fields) =>
  orMissing(v.nullable(recordOf(fields)));

const userSchema = recordOf({
  user_id: orMissing(
    v.nullable(v.union([v.number(), v.pipe(v.string(), v.digits(), v.transform(Number))])),
  ),
  /** The public id, under which others see the user's profile. */
  uuid: textOrNull,
  name: textOrNull,
  email: textOrNull,
  phone: textOrNull,
  photo: textOrNull,
  avatar: textOrNull,
  age: numberOrNull,
  gender: textOrNull,
  signedup_on: textOrNull,
  is_verified: flagOrNull,
  /** Published stories, plays of them, and drafts. */
  n_bots: numberOrNull,
  n_plays: numberOrNull,
  n_draft_bots: numberOrNull,
});

const supportSchema = recordOf({
  phone: textOrNull,
  email: textOrNull,
  whatsapp: textOrNull,
  share_text: textOrNull,
  join_group: recordOrNull({
    title: textOrNull,
    subtitle: textOrNull,
    link: textOrNull,
    cta_label: textOrNull,
    option_label: textOrNull,
  }),
});

const dailyCheckinSchema = recordOf({
  title: text,
  subtitle: text,
  cta_label: text,
  coin_amount: number,
  /** Reported once the card was closed; until then the server goes on sending the reward. */
  event: text,
});

const languageSchema = recordOf({
  value: v.string(),
  label: v.string(),
  description: text,
  image: text,
  is_selected: flag,
});

const userConfigSchema = recordOf({
  user: orMissing(v.nullable(userSchema)),

  onboarding_completed: flagOrNull,
  onboarding_metadata: recordOrNull({
    popup: v.optional(v.unknown()),
    explore_picks: v.optional(v.unknown()),
  }),
  skip_onboarding: flag,
  single_step_onboarding_enabled: flag,
  onboarding_featured_avatar_url: textOrNull,
  onboarding_featured_avatar_message: textOrNull,
  tutorial_video_url: textOrNull,
  full_screen_tutorial_flow: flag,

  nav_items: textsOrNull,
  default_navigation_path: textOrNull,
  search_on_header_enabled: flag,
  is_home_collapsible_chrome_enabled: flag,
  default_chat_theme: textOrNull,
  disclaimer: recordOrNull({ input_box: textOrNull }),
  languages: orMissing(v.nullable(listOf(languageSchema))),
  studio_doc: recordOrNull({
    studio_popup: v.optional(v.unknown()),
    items: v.optional(v.unknown()),
  }),

  streak_doc: v.optional(v.unknown()),
  /** The streak fields of configurations without a `streak_doc`. */
  streak_count: number,
  streak_message_threshold: number,
  is_coins_flow_enabled: flag,
  daily_checkin_doc: orMissing(v.nullable(dailyCheckinSchema)),

  events: textsOrNull,
  external_events: textsOrNull,
  screen_recording: recordOrNull({}),

  support: orMissing(v.nullable(supportSchema)),
  profile_settings: v.optional(v.unknown()),
  faqs: v.optional(v.unknown()),
  location: recordOrNull({ currency: textOrNull, country_name: textOrNull }),
  is_in_app_updates_enabled: flag,
  in_app_update_type: textOrNull,
});

/**
 * The server document that steers the signed-in app. It is kept and passed on whole; these are the
 * fields that the app reads. Those of type `unknown` are checked by the area that reads them.
 */
export type UserConfig = v.InferOutput<typeof userConfigSchema>;
/** What the server says about the signed-in user. */
export type UserConfigUser = v.InferOutput<typeof userSchema>;
export type UserConfigSupport = v.InferOutput<typeof supportSchema>;
export type DailyCheckinDoc = v.InferOutput<typeof dailyCheckinSchema>;
export type ChatLanguage = v.InferOutput<typeof languageSchema>;

/**
 * Less every field that has not the type it should: one would take the whole app down, and from the
 * stored copy do so for good. Fails for what is no record.
 */
export function readUserConfig(document: unknown): UserConfig {
  return v.parse(userConfigSchema, document);
}
