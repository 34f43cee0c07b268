import * as v from 'valibot';
import { listOf, orMissing } from '@/values/lenient';

const text = orMissing(v.string());

const welcomeSchema = v.object({
  /** "coins_v1" has a layout of its own. */
  type: text,
  title: text,
  description: text,
  /** A faulty entry keeps its place, since each place has a size of its own. */
  images: orMissing(v.array(text)),
  cards: orMissing(listOf(v.object({ icon_url: text, title: text, subtitle: text }))),
  logo_url: text,
  badge_url: text,
  header_label: text,
  cta_label: text,
});

/** What greets a new user on the home screen. */
export type WelcomePopupData = v.InferOutput<typeof welcomeSchema>;

export const readWelcome = (record: object): WelcomePopupData => v.parse(welcomeSchema, record);
