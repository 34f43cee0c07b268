/**
 * Holds the long texts and the media libraries of sample profiles, each in a map keyed by slug.
 * Four small builders turn a name and a title into an entry, adding folder and extension, so the
 * lists stay short; the one document is written out in full. Nothing checks that the files exist.
 */
interface SampleMedium {
  /**
   * Set by hand, not read from the extension: the keeper's log is a .pdf listed as 'document'.
   */
  type: 'image' | 'video' | 'audio' | 'pdf' | 'document';
  /** Paths in `media`. */
  file: string;
  /**
   * Relative to the same folder as `file`. Pictures go without one.
   */
  thumbnail?: string;
  title?: string;
}

/** The long texts of profiles, by slug. */
export const SAMPLE_ABOUT: ReadonlyMap<string, string> = new Map([
  [
    'the-last-lighthouse',
    'Skerry Rock is the last manned light on the coast, and at the end of this winter it will go dark. You came for one afternoon, to count the furniture and collect the key. Then the wind turned and took your boat.\n\nNow it is ten minutes to midnight. Isla, the keeper, has stopped singing. Half a mile out, where no ship can float, somebody is sending the tower its own signal, and she has been waiting forty years for a witness.\n\nA slow, rain-soaked mystery. What you answer decides who comes home.',
  ],
]);

/**
 * The name includes its folder: 'library/saturn' becomes library/saturn.webp.
 */
const picture = (name: string, title: string): SampleMedium => ({
  type: 'image',
  file: `${name}.webp`,
  title,
});

/**
 * Takes a bare slug and uses the square portrait as thumbnail, the same two files that `coverPath`
 * and `avatarPath` point to.
 */
const cover = (slug: string, title: string): SampleMedium => ({
  type: 'image',
  file: `characters/${slug}-cover.webp`,
  thumbnail: `characters/${slug}.webp`,
  title,
});

/**
 * Film and still must share a name: 'films/signal' needs both films/signal.mp4 and
 * films/signal.webp.
 */
const video = (name: string, title: string): SampleMedium => ({
  type: 'video',
  file: `${name}.mp4`,
  thumbnail: `${name}.webp`,
  title,
});

/**
 * Here the name comes without a folder, while the thumbnail is a whole path with extension and is
 * passed through as it is.
 */
const sound = (name: string, title: string, thumbnail?: string): SampleMedium => ({
  type: 'audio',
  file: `sounds/${name}.mp3`,
  thumbnail,
  title,
});

/** The media libraries, by slug. */
export const SAMPLE_LIBRARIES: ReadonlyMap<string, readonly SampleMedium[]> = new Map([
  [
    'the-last-lighthouse',
    [
      picture('pictures/lighthouse-tall', 'Skerry Rock'),
      video('films/signal', 'The signal'),
      sound('lighthouse-narration', 'The night the light answered', 'library/aurora.webp'),
      {
        type: 'document',
        file: 'library/keepers-log.pdf',
        thumbnail: 'pictures/manor.webp',
        title: "The keeper's log",
      },
      cover('the-last-lighthouse', 'Isla'),
      picture('library/ships', 'The Marigold'),
      video('reels/the-last-lighthouse', 'Trailer'),
      picture('library/reef', 'Under the reef'),
    ],
  ],
  [
    'kabir-after-rain',
    [
      cover('kabir-after-rain', 'Kabir at his stall'),
      sound('kabir-rain-poem', 'A poem for the rain'),
      sound('kabir-recipe', 'How to make chai'),
    ],
  ],
  [
    'noor-map-of-dunes',
    [
      picture('library/caravan', 'The caravan'),
      picture('pictures/palace', 'The mirage'),
      picture('library/bazaar', 'The last bazaar'),
      picture('library/airship', 'Ships in the sand'),
    ],
  ],
  [
    'meera-stargazer',
    [
      sound('meera-starlight', 'Old light', 'library/aurora.webp'),
      picture('library/saturn', 'Saturn'),
    ],
  ],
  ['a-thousand-lanterns', [video('reels/a-thousand-lanterns', 'Trailer')]],
]);
