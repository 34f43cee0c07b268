/*
 * Holds the fixed options, texts and limits of the three-step profile form, with the checks that
 * read them. A draft keeps the ids of the options; the id of an age bucket is turned back into its
 * bounds when the profile is sent. The error text takes its numbers from the same rules as the
 * name check, so the two change together.
 */
import { isReadableName } from '@/values/displayName';

/** The steps in order: 0 name, 1 gender, 2 age. */
export const TOTAL_STEPS = 3;

/** The length of a name without the blanks around it, both bounds included. */
export const NAME_RULES = { min: 3, max: 10 } as const;

export const GENDER_OPTIONS = [
  { id: 'Male', label: 'Male' },
  { id: 'Female', label: 'Female' },
  { id: 'Other', label: 'Other' },
] as const;

export const AGE_BUCKETS = [
  { id: '16_18', label: '16 to 18', lower: 16, upper: 18 },
  { id: '18_24', label: '18 to 24', lower: 18, upper: 24 },
  { id: '25_34', label: '25 to 34', lower: 25, upper: 34 },
  { id: '35_44', label: '35 to 44', lower: 35, upper: 44 },
  { id: '45_plus', label: 'Above 45+', lower: 45, upper: 200 },
] as const;

export const COPY = {
  headerTitle: 'Create your profile',
  skip: 'Skip',
  next: 'Next',
  step1: {
    question: 'What should I call you ?',
    inputLabel: 'Name',
    placeholder: ' Please enter your name',
    /** Stands in the greeting while there is no name. */
    bubbleEmptyToken: ' ',
    footnote: 'You can change name anytime in your profile.',
    errorLength: `Name should have ${NAME_RULES.min}-${NAME_RULES.max} letters`,
  },
  step2: {
    question: 'What is your gender ?',
    subtitle: 'This helps us in finding best characters for you',
  },
  step3: {
    question: 'What is your Age ?',
    subtitle: 'This helps us in finding best characters for you',
  },
} as const;

export type AgeBucket = (typeof AGE_BUCKETS)[number];

/**
 * A null or unknown id gives null, so the caller needs its own fallback. '25_34' gives the bucket
 * from 25 to 34.
 */
export function findAgeBucket(id: string | null): AgeBucket | null {
  return AGE_BUCKETS.find((bucket) => bucket.id === id) ?? null;
}

/**
 * The length is counted without outer blanks, so ' Ari ' counts as 3 and meets the lower bound.
 */
export function isNameValid(name: string): boolean {
  const { length } = name.trim();
  return isReadableName(name) && length >= NAME_RULES.min && length <= NAME_RULES.max;
}
