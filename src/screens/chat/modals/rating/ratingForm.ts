import { OTHER_CHIP_LABEL } from '@/screens/chat/actions/rating';

/** The labels that each number of stars offers. */
export type ChipMap = Readonly<Record<number, readonly string[]>>;

export const DEFAULT_FEEDBACK_CHIPS: ChipMap = {
  1: [
    "Didn't respond",
    'Conversation broke',
    'Not what I expected',
    'Tone felt off',
    'Repeated same messages',
    OTHER_CHIP_LABEL,
  ],
  2: [
    "Didn't respond",
    'Not engaging enough',
    'Tone felt off',
    'Conversation got boring',
    'Slow replies',
    OTHER_CHIP_LABEL,
  ],
  3: [
    'It was okay',
    'Needed more emotion',
    'Bad replies',
    'Could be more natural',
    "Story wasn't interesting",
    OTHER_CHIP_LABEL,
  ],
  4: [
    'Loved the characters',
    'Story was fun but short',
    'Wanted more depth',
    'Great vibe, minor hiccups',
    'Would replay with different choices',
    OTHER_CHIP_LABEL,
  ],
  5: [
    'Characters felt real',
    'Story kept me hooked',
    'Loved making choices',
    'Totally immersive',
    'Want more like this',
    OTHER_CHIP_LABEL,
  ],
};

export const OTHER_TEXT_MAX_LENGTH = 160;
export const DEFAULT_AUTO_DISMISS_MS = 3500;

export interface RatingForm {
  /** 0 until a star is chosen. */
  rating: number;
  /** One at most. */
  chips: readonly string[];
  otherText: string;
  /** The field has the user's attention, and the header gives it its room. */
  isInputActive: boolean;
  isSubmitted: boolean;
}

export const EMPTY_FORM: RatingForm = {
  rating: 0,
  chips: [],
  otherText: '',
  isInputActive: false,
  isSubmitted: false,
};

export const asksForText = ({ chips }: RatingForm) => chips.includes(OTHER_CHIP_LABEL);

/** Each star has chips of its own, so another one starts the form over. */
export function withRating(form: RatingForm, rating: number): RatingForm {
  return rating === form.rating ? form : { ...EMPTY_FORM, rating };
}

export function withChipToggled(form: RatingForm, label: string): RatingForm {
  const chips = form.chips.includes(label) ? [] : [label];
  return { ...form, chips, isInputActive: chips.includes(OTHER_CHIP_LABEL) };
}

/** The user's own words count only while their chip is chosen. */
export function textOf(form: RatingForm): string | undefined {
  return asksForText(form) ? form.otherText.trim() : undefined;
}
