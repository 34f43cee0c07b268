import * as v from 'valibot';
import type { RouteBot } from '@/navigation/routes';
import { listOf, orMissing } from '@/values/lenient';
import { asRecord } from '@/values/records';
import { tagWireSchema } from './botProfileWire';

export type ProfileTag = v.InferOutput<typeof tagWireSchema>;

/** What the opener knew of the bot, without the placeholders that a link puts in. */
export interface OpenedBot extends RouteBot {
  tags?: ProfileTag[];
}

const tagsSchema = orMissing(listOf(tagWireSchema));

/** An address can name the screen without a bot: the slug is then empty. */
export function readOpenedBot(bot: RouteBot | undefined): OpenedBot {
  if (!bot?.slug) return { slug: '', bot_type: bot?.bot_type };
  return {
    ...bot,
    id: bot.id || undefined,
    avatar: bot.avatar === bot.slug ? undefined : bot.avatar,
    tags: v.parse(tagsSchema, asRecord(bot).tags),
  };
}
