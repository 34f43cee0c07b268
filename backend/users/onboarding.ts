/*
 * Serves the one route that both completes and edits a profile. The body is checked field by field
 * and turned into a change in which undefined means "leave as it is"; the stored user then goes
 * back as the document that the app reads. A refused field throws before anything is written.
 */
import { Hono } from 'hono';
import { type ConfigOverrides, SUPPORT, userDocument } from '../config/config';
import type { BackendDeps } from '../deps';
import { originOf } from '../http/caller';
import { invalidParameter, readJsonObject } from '../http/errors';
import { isReadable } from '../http/readableText';
import { avatarPathOf } from './avatars';
import type { User, UserChange } from './users';

/**
 * The empty string is accepted as "not answered" and later leaves the stored gender alone.
 */
const GENDERS = ['', 'Male', 'Female', 'Other'];
/** What the app sends as the name when the question was skipped. */
const NO_NAME = '.';
const OLDEST_AGE = 200;
const LONGEST_NAME = 50;
const LONGEST_BIO = 150;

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
    const caller = c.get('user');
    const { userId } = caller;
    const body = await readJsonObject(c);
    const avatarKey = text(body.avatar, 'avatar');
    // `readProfile` and `avatarPathOf` run before `update` does, so a bad avatar key cannot leave
    // a half-changed profile. Without a key the present avatar stays.
    const user = users.update(userId, {
      ...readProfile(body, caller),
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

function readProfile(body: Record<string, unknown>, caller: User): UserChange {
  const name = text(body.full_name, 'full_name')?.trim();
  const gender = text(body.gender, 'gender');
  const bio = text(body.bio, 'bio');
  // Whoever skipped the question can edit the rest of their profile without answering it.
  const mayStayNameless = caller.onboardingCompleted && caller.name === null;
  // '.' passes as a skipped question. '  ' is trimmed to nothing and counts as missing, except for
  // a user who has completed onboarding and still has no name.
  const isMissing = name ? name !== NO_NAME && !isReadable(name) : !mayStayNameless;
  if (isMissing) throw invalidParameter('Please enter your name.');
  if (name && name.length > LONGEST_NAME) {
    throw invalidParameter(`A name can have ${LONGEST_NAME} characters at most.`);
  }
  if (gender !== undefined && !GENDERS.includes(gender)) {
    throw invalidParameter('Please choose one of the offered genders.');
  }
  if (bio && bio.length > LONGEST_BIO) {
    throw invalidParameter(`A bio can have ${LONGEST_BIO} characters at most.`);
  }
  // An empty name or gender and an age of 0 become undefined and change nothing. An empty bio is
  // passed on as it is, which is how a user clears it.
  return {
    // A skipped question leaves what is known.
    name: name === NO_NAME ? undefined : name || undefined,
    gender: gender || undefined,
    age: readAge(body.age ?? body.age_lower) || undefined,
    bio,
  };
}

/**
 * Null counts as not sent, like undefined, while a number or an object is refused.
 */
function text(value: unknown, field: string): string | undefined {
  if (value === undefined || value === null) return undefined;
  if (typeof value !== 'string') throw invalidParameter(`${field} must be a text.`);
  return value;
}

function readAge(value: unknown): number | undefined {
  if (value === undefined || value === null) return undefined;
  // `Number.isInteger` converts nothing, so '25' is refused as well as 25.5. Both 0 and 200 pass.
  if (!Number.isInteger(value) || Number(value) < 0 || Number(value) > OLDEST_AGE) {
    throw invalidParameter('Please enter your age in whole years.');
  }
  return Number(value);
}
