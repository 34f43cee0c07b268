import type { UserConfigUser } from '@/services/userConfig/userConfigSchema';
import { hasDisplayName } from '@/values/displayName';

export type Gender = 'Male' | 'Female' | 'Other';

export interface ProfileFields {
  name: string;
  gender: Gender | null;
  age: number | null;
  /** The picture that shows as selected. */
  avatar: string | null;
  /** Of a chosen preset, which the server does not know of yet. */
  pendingAvatarKey: string | null;
}

const GENDERS: readonly Gender[] = ['Male', 'Female', 'Other'];

/** Servers have stored the word in any case, and its first letter. */
export function normalizeGender(stored: string | null | undefined): Gender | null {
  const text = stored?.trim().toLowerCase();
  return (
    GENDERS.find((gender) => [gender, gender.charAt(0)].some((as) => as.toLowerCase() === text)) ??
    null
  );
}

export function fieldsOf(user: UserConfigUser | null | undefined): ProfileFields {
  return {
    name: hasDisplayName(user?.name) ? (user?.name ?? '') : '',
    gender: normalizeGender(user?.gender),
    age: user?.age || null,
    avatar: user?.avatar || user?.photo || null,
    pendingAvatarKey: null,
  };
}

/** An upload changes the cached avatar at once, after which even the base's own preset is a change. */
export function differsFrom(
  base: UserConfigUser | null | undefined,
  fields: ProfileFields,
  cachedAvatar: string | null | undefined,
): boolean {
  const before = fieldsOf(base);
  return (
    (['name', 'gender', 'age', 'avatar'] as const).some((name) => fields[name] !== before[name]) ||
    (fields.pendingAvatarKey !== null && fields.avatar !== (cachedAvatar ?? before.avatar))
  );
}

export function editedUser(
  base: UserConfigUser | null | undefined,
  { pendingAvatarKey, ...fields }: ProfileFields,
  cachedAvatar: string | null | undefined,
): UserConfigUser {
  const avatar = pendingAvatarKey ? fields.avatar : cachedAvatar || fields.avatar;
  return { ...base, ...fields, avatar };
}
