import { Hono } from 'hono';
import { type ConfigOverrides, SUPPORT, userDocument } from '../config/config';
import type { BackendDeps } from '../deps';
import { originOf } from '../http/caller';
import { invalidParameter, readJsonObject } from '../http/errors';
import { avatarPathOf } from './avatars';
import type { UserChange } from './users';

const GENDERS = ['', 'Male', 'Female', 'Other'];
/** What the app sends as the name when the question was skipped. */
const NO_NAME = '.';
const OLDEST_AGE = 200;

/** Creating the profile, and changing it afterwards: both send the whole of name, gender and age. */
export function onboardingRoutes(
  {
    bots,
    files,
    requireUser,
    users,
  }: Pick<BackendDeps, 'bots' | 'files' | 'requireUser' | 'users'>,
  { onboardingReply }: ConfigOverrides,
): Hono {
  const app = new Hono();

  app.post('/v1.1/users/onboarding/', requireUser, async (c) => {
    const { userId } = c.get('user');
    const body = await readJsonObject(c);
    const avatarKey = text(body.avatar, 'avatar');
    const user = users.update(userId, {
      ...readProfile(body),
      avatar: avatarKey === undefined ? undefined : avatarPathOf(files, userId, avatarKey),
      onboardingCompleted: true,
    });
    return c.json({
      success: true,
      onboarding_completed: true,
      user: userDocument(user, bots, originOf(c)),
      support: SUPPORT,
      ...onboardingReply,
    });
  });

  return app;
}

function readProfile(body: Record<string, unknown>): UserChange {
  const name = text(body.full_name, 'full_name')?.trim();
  const gender = text(body.gender, 'gender');
  if (!name) throw invalidParameter('Please enter your name.');
  if (gender !== undefined && !GENDERS.includes(gender)) {
    throw invalidParameter('Please choose one of the offered genders.');
  }
  return {
    // A skipped question leaves what is known.
    name: name === NO_NAME ? undefined : name,
    gender: gender || undefined,
    age: readAge(body.age ?? body.age_lower) || undefined,
    bio: text(body.bio, 'bio'),
  };
}

function text(value: unknown, field: string): string | undefined {
  if (value === undefined || value === null) return undefined;
  if (typeof value !== 'string') throw invalidParameter(`${field} must be a text.`);
  return value;
}

function readAge(value: unknown): number | undefined {
  if (value === undefined || value === null) return undefined;
  if (!Number.isInteger(value) || Number(value) < 0 || Number(value) > OLDEST_AGE) {
    throw invalidParameter('Please enter your age in whole years.');
  }
  return Number(value);
}
