import { readUserConfig, type UserConfig } from '@/services/userConfig/userConfigSchema';
import { asRecord, withoutAbsent } from '@/values/records';
import { optionalText } from '@/values/text';

export interface NewProfile {
  name: string;
  /** Empty when not told. */
  gender: string;
  /** In years, 0 when not told; the lower bound where the user was asked for a range. */
  age: number;
  /** Only where the user was asked for a range. */
  ageUpper?: number;
}

/** The parts of the user configuration that the new profile changed, and where to go next. */
export type OnboardingAnswer = UserConfig & {
  redirected_deeplink?: string;
  fallback_deeplink?: string;
};

/** The server does without a name in no profile. */
export const NO_NAME = '.';

export function readAnswer(reply: unknown): OnboardingAnswer {
  const { redirected_deeplink, fallback_deeplink, ...config } = asRecord(reply);
  return withoutAbsent({
    ...readUserConfig(config),
    redirected_deeplink: optionalText(redirected_deeplink),
    fallback_deeplink: optionalText(fallback_deeplink),
  });
}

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
      // Who skips the question keeps the name that their account came with.
      name: (name === NO_NAME && (answer.user?.name || cached?.user?.name)) || name,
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
