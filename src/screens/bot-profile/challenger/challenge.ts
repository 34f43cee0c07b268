import type { ChallengeProgressPayload } from '@/services/appEvents';
import type { BotScenes } from '@/services/bots/botScenesQuery';
import { withoutAbsent } from '@/values/records';
import type { OpenedBot } from '../data/openedBot';

type BotDoc = NonNullable<BotScenes['bot_doc']>;

export type ChallengeBot = OpenedBot & Omit<BotDoc, keyof OpenedBot>;

export interface Mission {
  title: string;
  text?: string;
  hint?: string;
}

export interface Score {
  points?: number;
  messages?: number;
}

/** What the page shows. Until the server's document has come, it is only what the opener knew. */
export function challengeOf(opened: OpenedBot, scenesData: BotScenes | undefined) {
  const doc: BotDoc = scenesData?.bot_doc ?? {};
  const bot: ChallengeBot = { ...opened, ...withoutAbsent(doc), slug: doc.slug ?? opened.slug };
  const mission: Mission = {
    title: doc.challenge_label ?? 'Your Mission',
    text: doc.challenge_description,
    hint: doc.challenge_bot_personality,
  };
  const score: Score = { points: doc.max_score, messages: doc.challenge_message_threshold };

  return {
    bot,
    // The picture that was tapped stays.
    picture: opened.avatar || opened.image || doc.avatar || doc.image,
    mission: mission.text || mission.hint ? mission : null,
    score: score.points === undefined && score.messages === undefined ? null : score,
    buttonLabel: scenesData?.cta_label ?? 'START CHALLENGE',
  };
}

/** How the rest of the app is told that the challenge begins afresh. */
export function freshProgressOf(bot: ChallengeBot): ChallengeProgressPayload | null {
  if (bot.id === undefined || !bot.slug) return null;
  return withoutAbsent({
    botId: bot.id,
    botSlug: bot.slug,
    challenge_message_count: 0,
    challenge_status: 'active',
    current_score: 0,
    max_score: bot.max_score,
    challenge_message_threshold: bot.challenge_message_threshold,
  });
}
