/*
 * Answers two socket events, one asking for a prompt and one for an intro, with texts for an
 * author's own story. Both go through answer, which checks the payload, finds the story, waits and
 * lets the story's ghostwriter write. The reply is sent under the event's name plus Response and
 * carries the slug where one could be read.
 */
import * as v from 'valibot';
import type { Clock } from '../chat/exchange/Clock';
import type { BackendDeps } from '../deps';
import { Ghostwriter } from './ghostwriter';
import { type StudioOverrides, studioRules } from './prerequisite';
import { createStoryStore, type Story } from './storyStore';

const WRITING_MS = 1500;
const LONGEST_INPUT = 20_000;

/**
 * Checked apart from the request, so that a refusal over a bad input can still name its story.
 */
const addressSchema = v.object({ slug: v.string() });
/**
 * The length is checked before trimming, so outer spaces count towards it. A missing input becomes
 * ''.
 */
const input = v.optional(v.pipe(v.string(), v.maxLength(LONGEST_INPUT), v.trim()), '');

const promptRequestSchema = v.object({ bot_prompt_input: input });

const introRequestSchema = v.object({
  intro_message_input: input,
  play_guide_input: input,
  user_description_input: input,
});

/** Answers an author's requests for a written prompt or intro. Nothing is saved: the author does that. */
export function answerGeneration(
  deps: BackendDeps,
  clock: Clock,
  overrides: StudioOverrides = {},
): void {
  const stories = createStoryStore(deps);
  const { limits } = studioRules(overrides);

  function answer<Request>(
    event: string,
    schema: v.GenericSchema<unknown, Request>,
    write: (ghostwriter: Ghostwriter, story: Story, request: Request) => object,
  ) {
    // There is one map for each event, so prompts and intros count their attempts apart. It lives
    // in memory, and a restart begins at the first telling again.
    const ghostwriters = new Map<number, Ghostwriter>();

    deps.realtime.onClientEvent(event, async (payload, client) => {
      const slug = v.is(addressSchema, payload) ? payload.slug : undefined;
      const reply = (frame: object) => client.emit(`${event}Response`, { ...frame, slug });
      const refuse = (status_code: number, error: string) =>
        reply({ success: false, status_code, error });

      const request = v.safeParse(schema, payload);
      if (slug === undefined || !request.success) return refuse(400, 'The request cannot be read.');
      const story = stories.find(slug, client.user.userId);
      if (!story) return refuse(403, 'This story is no longer available.');

      const ghostwriter = ghostwriters.get(story.bot.id) ?? new Ghostwriter(limits);
      ghostwriters.set(story.bot.id, ghostwriter);
      // The ghostwriter is stored before this wait, so two quick requests for a story share it and
      // take successive tellings.
      await clock.wait(WRITING_MS);
      reply({ success: true, data: { slug, ...write(ghostwriter, story, request.output) } });
    });
  }

  answer('chat:ugcGeneratePrompt', promptRequestSchema, (ghostwriter, story, request) => ({
    bot_prompt: ghostwriter.writePrompt(story, request.bot_prompt_input),
  }));

  answer('chat:ugcGenerateIntroDetails', introRequestSchema, (ghostwriter, story, request) => {
    const given = {
      opening: request.intro_message_input,
      playGuide: request.play_guide_input,
      shortDescription: request.user_description_input,
    };
    const { opening, shortDescription } = ghostwriter.writeIntro(story, given);
    return { intro_message: opening, short_description: shortDescription };
  });
}
