/*
 * Wraps the two generation events of the socket as mutations that take camelCase inputs and return
 * plain results. Each hook opens a channel for its own response event, builds a payload without
 * empty texts, and has the reply's data checked against a schema before it reads from it. The
 * story's slug is sent in the payload and is also what the reply is matched by.
 */
import { useMutation } from '@tanstack/react-query';
import * as v from 'valibot';
import { useStudioSocketChannel } from './useStudioSocketChannel';

export interface PromptInputs {
  botPromptInput: string;
}

export interface IntroInputs {
  introMessageInput: string;
  playGuideInput: string;
  userDescriptionInput: string;
}

export interface GeneratedIntro {
  openingMessage: string;
  shortDescription?: string;
}

export type ForStory<Inputs> = Inputs & { slug: string };

/**
 * A loose object lets extra keys through, so a reply with more fields than these is still
 * accepted.
 */
const generatePromptDataSchema = v.looseObject({ slug: v.string(), bot_prompt: v.string() });

const generateIntroDataSchema = v.looseObject({
  slug: v.string(),
  intro_message: v.string(),
  short_description: v.optional(v.string()),
});

export function useGeneratePrompt() {
  const { request } = useStudioSocketChannel({ responseEvent: 'chat:ugcGeneratePromptResponse' });
  return useMutation({
    retry: false,
    async mutationFn(inputs: ForStory<PromptInputs>) {
      const data = await request({
        emitEvent: 'chat:ugcGeneratePrompt',
        payload: buildGeneratePromptPayload(inputs),
        schema: generatePromptDataSchema,
        matchSlug: inputs.slug,
      });
      return data.bot_prompt;
    },
  });
}

export function useGenerateIntro() {
  const { request } = useStudioSocketChannel({
    responseEvent: 'chat:ugcGenerateIntroDetailsResponse',
  });
  return useMutation({
    retry: false,
    async mutationFn(inputs: ForStory<IntroInputs>): Promise<GeneratedIntro> {
      const data = await request({
        emitEvent: 'chat:ugcGenerateIntroDetails',
        payload: buildGenerateIntroPayload(inputs),
        schema: generateIntroDataSchema,
        matchSlug: inputs.slug,
      });
      // The short description may be undefined here, which callers must take as no new text rather
      // than an empty one.
      return { openingMessage: data.intro_message, shortDescription: data.short_description };
    },
  });
}

function buildGeneratePromptPayload({ slug, botPromptInput }: ForStory<PromptInputs>) {
  return { slug, ...withoutEmpty({ bot_prompt_input: botPromptInput }) };
}

/**
 * The play guide goes along as input although GeneratedIntro has no place for a new one.
 */
function buildGenerateIntroPayload({ slug, ...inputs }: ForStory<IntroInputs>) {
  return {
    slug,
    ...withoutEmpty({
      intro_message_input: inputs.introMessageInput,
      play_guide_input: inputs.playGuideInput,
      user_description_input: inputs.userDescriptionInput,
    }),
  };
}

/**
 * Drops a key whose text is exactly empty: an empty bot_prompt_input leaves a payload of only the
 * slug. Blanks are not trimmed here, so the caller has to do that first.
 */
function withoutEmpty(texts: Record<string, string>): Record<string, string> {
  return Object.fromEntries(Object.entries(texts).filter(([, text]) => text !== ''));
}
