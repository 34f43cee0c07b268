import { studioApiRequest, studioStepPath } from '@/services/studio/studioApi';
import { previewAckSchema, stepAckSchema } from './studioWire';

/** What every save of a story names: a server refuses one that is not based on its newest texts. */
interface SavedStory {
  slug: string;
  revision?: string;
}

/** Without a slug it creates the story. */
export async function saveStudioBasics(
  basics: Partial<SavedStory> & {
    botTitle: string;
    botDescription: string;
    targetGender: string;
    botLanguage: string;
  },
) {
  return studioApiRequest(studioStepPath(basics.slug, 'basics'), {
    method: 'POST',
    body: {
      bot_title: basics.botTitle,
      bot_description: basics.botDescription,
      target_gender: basics.targetGender,
      bot_language: basics.botLanguage,
      revision: basics.revision,
    },
    responseSchema: stepAckSchema,
  });
}

export async function saveStudioPrompt(prompt: SavedStory & { botPrompt: string }) {
  return studioApiRequest(studioStepPath(prompt.slug, 'prompt'), {
    method: 'POST',
    body: { bot_prompt: prompt.botPrompt, revision: prompt.revision },
    responseSchema: stepAckSchema,
  });
}

export async function saveStudioIntro(
  intro: SavedStory & {
    introMessage: string;
    playGuide: string;
    userDescription: string;
  },
) {
  return studioApiRequest(studioStepPath(intro.slug, 'intro'), {
    method: 'POST',
    body: {
      intro_message: intro.introMessage,
      play_guide: intro.playGuide,
      user_description: intro.userDescription,
      revision: intro.revision,
    },
    responseSchema: stepAckSchema,
  });
}

/** Without a banner's key the server keeps the cover that it has. */
export async function saveStudioPreview(
  preview: SavedStory & {
    botTitle: string;
    targetGender: string;
    botGenre: string;
    botStatus: string;
    botBanner?: string;
    /** For a draft: who is to see it once it is published. */
    botVisibility?: string;
  },
) {
  return studioApiRequest(studioStepPath(preview.slug, 'preview'), {
    method: 'POST',
    body: {
      bot_title: preview.botTitle,
      target_gender: preview.targetGender,
      bot_genre: preview.botGenre,
      bot_status: preview.botStatus,
      bot_banner: preview.botBanner,
      bot_visibility: preview.botVisibility,
      revision: preview.revision,
    },
    responseSchema: previewAckSchema,
  });
}
