/*
 * Loads the scenes in which a bot's chat can begin and checks the reply against a schema before it
 * is cached. The options stand apart from the hook, so a prefetch or a direct cache access can use
 * the same key and reader.
 */
import { queryOptions, useQuery } from '@tanstack/react-query';
import * as v from 'valibot';
import { apiService } from '@/services/api/apiService';
import { listOf, orMissing } from '@/values/lenient';
import { asRecord } from '@/values/records';

const text = orMissing(v.string());
const number = orMissing(v.number());

/**
 * The id is the one field a scene cannot do without.
 */
const sceneSchema = v.object({
  id: v.union([v.number(), v.string()]),
  title: text,
  image: text,
  created_on: text,
  n_plays: number,
  badge: orMissing(v.object({ label: text })),
});

const botScenesSchema = v.object({
  bot_doc: orMissing(
    v.object({
      id: number,
      slug: text,
      name: text,
      avatar: text,
      image: text,
      description: text,
      share_text: text,
      challenge_label: text,
      challenge_description: text,
      challenge_bot_personality: text,
      max_score: number,
      challenge_message_threshold: number,
    }),
  ),
  cta_label: text,
  n_scenes: number,
  n_plays: number,
  n_fans: number,
  items: orMissing(listOf(sceneSchema)),
});

/** A situation in which a bot's chat can begin. */
export type BotScene = v.InferOutput<typeof sceneSchema>;
export type BotScenes = v.InferOutput<typeof botScenesSchema>;

/**
 * The flag is part of the key, so replies asked for with and without the bot's document are cached
 * apart. The key starts with "bot", not "bots", so invalidating botKeys.all does not touch it.
 */
export function botScenesQueryKey(slug?: string | null, requireBotDoc = false) {
  return ['bot', 'scenes', slug ?? 'unknown', requireBotDoc] as const;
}

export function botScenesQueryOptions(slug?: string | null, requireBotDoc = false) {
  return queryOptions({
    queryKey: botScenesQueryKey(slug, requireBotDoc),
    queryFn: async (): Promise<BotScenes> => {
      // A disabled query can still be run by an explicit refetch, so the slug is checked here too.
      if (!slug) throw new Error('Bot slug missing');
      return v.parse(botScenesSchema, asRecord(await apiService.getBotScenes(slug, requireBotDoc)));
    },
    enabled: Boolean(slug),
  });
}

export function useBotScenesQuery(slug?: string | null, requireBotDoc = false) {
  return useQuery(botScenesQueryOptions(slug, requireBotDoc));
}
