/*
 * Turns a drawn story into a complete script. The companion's words are worked out first, because
 * both the plot and the remarks are written with them. The beats are then laid out as start, drawn
 * scenes and end, and a scene name that the plot does not have is left out.
 */
import type { Drawn, StoryScript } from '../format/script';
import { STORY_PAGE } from '../format/shorthand';
import { plotNamed } from './drawn';
import { languageOf } from './openingLanguage';
import type { Words } from './plot';
import { remarksFor } from './remarks';

/** A story without a script of its own: it goes on from its author's opening, with whoever is in it. */
export function studioStory(drawn: Drawn): StoryScript {
  const words = wordsFor(drawn);
  const { openingChoices, start, scenes, end } = plotNamed(drawn.plot)(words);
  return {
    type: 'story',
    page: STORY_PAGE,
    drawn,
    opensIn: languageOf(drawn.opening),
    pushesSuggestions: true,
    openingChoices,
    beats: [start, ...drawn.scenes.flatMap((name) => scenes[name] ?? []), ...end],
    ...remarksFor(words, drawn.opening),
  };
}

function wordsFor({ friend, opening }: Drawn): Words {
  if (friend === undefined) {
    return {
      friend: 'your companion',
      Friend: 'Your companion',
      meeting: 'Somebody has come to stand beside you. From here on, you have a companion.\n\n',
    };
  }
  // A companion whom the opening already names, in capitals or not, needs no introduction, so
  // meeting is empty. Otherwise the reader is told who has come.
  const isMet = opening.toLowerCase().includes(friend.toLowerCase());
  return {
    friend,
    Friend: friend,
    meeting: isMet ? '' : `You are not alone. ${friend} is here, too, and comes to your side.\n\n`,
  };
}
