import type { OnboardingAnswer } from '@/services/api/accountCalls';
import type { UserConfig } from '@/services/userConfig/types';

export interface NewProfile {
  name: string;
  /** Empty when not told. */
  gender: string;
  /** In years, 0 when not told; the lower bound where the user was asked for a range. */
  age: number;
  /** Only where the user was asked for a range. */
  ageUpper?: number;
}

/** The server does without a name in no profile. */
export const NO_NAME = '.';

/** The configuration of the user who now has a profile. */
export function mergeAnswer(
  cached: UserConfig | null,
  answer: OnboardingAnswer,
  { name, gender, age }: NewProfile,
): UserConfig {
  const supportOf = <Field extends keyof NonNullable<UserConfig['support']>>(field: Field) =>
    answer.support?.[field] ?? cached?.support?.[field] ?? null;

  return {
    ...cached,
    ...answer,
    user: {
      ...cached?.user,
      ...answer.user,
      name,
      ...(gender && { gender }),
      ...(age > 0 && { age }),
    },
    onboarding_completed: true,
    support: {
      phone: supportOf('phone'),
      email: supportOf('email'),
      whatsapp: supportOf('whatsapp'),
      share_text: supportOf('share_text'),
      join_group: supportOf('join_group'),
    },
  };
}
