/**
 * Holds the texts to be read aloud, each with the voice that reads it, as plain data under one key
 * per recording. `as const satisfies` checks the entries against this interface and still keeps
 * their exact keys and words in the type. The price is that the narration flag exists only on the
 * entries that set it, so code that picks an entry by a variable key has to widen it to this
 * interface before it asks for the flag.
 */
export interface Spoken {
  /**
   * A closed set: an entry in SPOKEN with any other voice does not compile.
   */
  voice: 'slt' | 'rms' | 'awb';
  /**
   * The entries keep to plain sentences, without the asterisks and line breaks found in chat
   * lines, and write their numbers out as words.
   */
  text: string;
  /** Its word times are kept beside the sound. */
  isNarration?: true;
}

/** The words of every recording. After a change, run `art/recordings.ts`. */
export const SPOKEN = {
  'lighthouse-narration': {
    voice: 'slt',
    isNarration: true,
    text: 'The Last Lighthouse stands on a rock nine miles from anywhere. Every other light on this coast has been switched off, one by one, and at the end of the winter this one will go dark too. You came for a single afternoon, to count the furniture and collect the key. Then the wind turned. It took the radio first, and after that it took your boat. Now it is almost midnight. The tower hums like a glass. High above you the keeper has stopped singing, and she is calling your name. There is a light out on the water, where no ship has been for forty years. And it knows our signal.',
  },
  'ember-narration': {
    voice: 'rms',
    isNarration: true,
    text: 'Ember and the Dragon. The king said that the last egg was a stone. This morning, the stone sneezed.',
  },
  'kabir-rain-poem': {
    voice: 'rms',
    text: 'The rain has no money, but it comes every day. It sits on my bench, and it drives trade away. It reads all my poems, and makes the ink run. It says they are better like that, every one. I ought to be angry. I ought to complain. But you came for shelter. So, thank you, dear rain. That is all I have so far. Be gentle with it.',
  },
  'kabir-recipe': {
    voice: 'rms',
    text: 'Come closer, I will say this only once. First the water, then the ginger. Crush it, never slice it. Two pods of cardamom. Then the tea, and then the milk. Let it rise three times, and three times save it at the very last moment. That is the whole secret. Tea is like people. It is sweeter when somebody was watching over it.',
  },
  'kabir-reply': {
    voice: 'rms',
    text: 'A voice deserves a voice, so here is mine. I have to be honest with you. Between the rain on the roof and this old kettle, I did not catch one word of what you said. But it was good to have the company. Write it down for me, will you? I will read it while the milk comes up, and I promise to give it my whole attention.',
  },
  'meera-starlight': {
    voice: 'slt',
    text: 'The light you are looking at left its star before either of us was born. It came all this way, and it ends in your eye. I think that deserves a moment of quiet.',
  },
} as const satisfies Record<string, Spoken>;
