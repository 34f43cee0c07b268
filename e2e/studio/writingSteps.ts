/*
 * Helpers for browser tests of the studio's writing wizard. One stores a draft straight in the
 * backend, so a test can begin at the step it is about, and the others find controls on the page
 * or read the state of a tip's video.
 */
import type { Locator, Page } from '@playwright/test';
import type { Backend } from '../../backend/createBackend';
import { createStoryStore } from '../../backend/studio/storyStore';
import type { User } from '../../backend/users/users';

/** Adds a draft that the wizard opens on that step, and gives its address. */
export function addDraftAt(step: 'prompt' | 'intro', { deps }: Backend, user: User): string {
  const { bot } = createStoryStore(deps).add(user.userId, 'The Salt Road', {
    description: 'A caravan loses its only map in the desert.',
    language: 'english',
    targetGender: 'everyone',
    prompt: step === 'intro' ? 'You lead the caravan.' : '',
  });
  return `/studio/${bot.slug}`;
}

export const generateButton = (page: Page) => page.getByRole('button', { name: /using AI$/ });

export const tipsHeader = (page: Page) =>
  page.getByRole('button', { name: 'Rather write it yourself? Start here.' });

/**
 * The time is rounded to whole seconds, so 1.4 reads as 1 and comparisons do not hang on
 * fractions.
 */
export const playerOf = (tip: Locator) =>
  tip.locator('video').evaluate(({ paused, muted, currentTime }: HTMLVideoElement) => ({
    paused,
    muted,
    second: Math.round(currentTime),
  }));
