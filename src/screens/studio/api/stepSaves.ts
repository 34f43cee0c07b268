import { studioApiRequest, studioStepPath } from '@/services/studio/studioApi';
import { previewAckSchema, stepAckSchema } from './studioWire';

/** Without a slug it creates the story. */
export async function saveStudioBasics(basics: {
  slug?: string;
  botTitle: string;
  botDescription: string;
  targetGender: string;
  botLanguage: string;
}) {
  return studioApiRequest(studioStepPath(basics.slug, 'basics'), {
    method: 'POST',
    body: {
      bot_title: basics.botTitle,
      bot_description: basics.botDescription,
      target_gender: basics.targetGender,
      bot_language: basics.botLanguage,
    },
    responseSchema: stepAckSchema,
  });
}

export async function saveStudioPrompt({ slug, botPrompt }: { slug: string; botPrompt: string }) {
  return studioApiRequest(studioStepPath(slug, 'prompt'), {
    method: 'POST',
    body: { bot_prompt: botPrompt },
    responseSchema: stepAckSchema,
  });
}

export async function saveStudioIntro(intro: {
  slug: string;
  introMessage: string;
  playGuide: string;
  userDescription: string;
}) {
  return studioApiRequest(studioStepPath(intro.slug, 'intro'), {
    method: 'POST',
    body: {
      intro_message: intro.introMessage,
      play_guide: intro.playGuide,
      user_description: intro.userDescription,
    },
    responseSchema: stepAckSchema,
  });
}

/** Without a banner's key the server keeps the cover that it has. */
export async function saveStudioPreview(preview: {
  slug: string;
  botTitle: string;
  targetGender: string;
  botGenre: string;
  botStatus: string;
  botBanner?: string;
}) {
  return studioApiRequest(studioStepPath(preview.slug, 'preview'), {
    method: 'POST',
    body: {
      bot_title: preview.botTitle,
      target_gender: preview.targetGender,
      bot_genre: preview.botGenre,
      bot_status: preview.botStatus,
      bot_banner: preview.botBanner,
    },
    responseSchema: previewAckSchema,
  });
}
