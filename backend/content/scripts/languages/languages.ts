import type { ChatLanguage } from '../../../users/chatLanguages';
import type { Script } from '../format/script';
import { hindi } from './hindi';
import { hinglish } from './hinglish';
import type { Phrasebook } from './phrasebook';

const PHRASEBOOKS = {
  hi: { he: hindi('ा'), she: hindi('ी') },
  hinglish: { he: hinglish('a'), she: hinglish('i') },
};

/** Null for the language in which the scripts are written. */
export const phrasebookFor = (language: ChatLanguage, { speaksAs }: Script): Phrasebook | null =>
  language === 'en' ? null : PHRASEBOOKS[language][speaksAs ? 'he' : 'she'];

/** With small talk from the phrasebook. What is the character's own stays as it is written. */
export function inLanguage(
  script: Script,
  { companion, challenger, story, bridges }: Phrasebook,
): Script {
  // The phrasebook's words for these follow by themselves where a script has none.
  const common = { comfort: undefined, refusals: undefined };
  switch (script.type) {
    case 'role_play': {
      const smallTalk = { ...script.smallTalk, ...companion.smallTalk };
      return { ...script, ...common, ...companion, smallTalk };
    }
    case 'challenger':
      return { ...script, ...common, smallTalk: { ...script.smallTalk, ...challenger } };
    case 'story':
      return { ...script, ...common, bridges, asides: { ...script.asides, ...story } };
  }
}
