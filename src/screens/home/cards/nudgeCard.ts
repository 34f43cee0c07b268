/*
 * Recognises the notification nudge among the home items and maps the item's fields to the props
 * of its look.
 */
import type { HomeItem } from '@/services/home/homeFormat';

export const NUDGE_SLUG = 'notification-nudge-card';
export const NUDGE_TYPE = 'notification-nudge';

/**
 * Both must match; an item with just the slug or just the type is no nudge.
 */
export const isNudgeCard = ({ slug, type }: HomeItem) => slug === NUDGE_SLUG && type === NUDGE_TYPE;

export const nudgeLookOf = (item: HomeItem) => ({
  imageUrl: item.background_image,
  title: item.title,
  description: item.description,
  buttonText: item.buttonText,
  titleColor: item.title_color,
  descriptionColor: item.description_color,
  buttonBackgroundColor: item.button_background_color,
  buttonTextColor: item.button_text_color,
});

export type NudgeLook = Partial<ReturnType<typeof nudgeLookOf>>;
