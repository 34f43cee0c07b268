import type { Line } from './format/lines';
import { aside, FILMS, picture, readAloud, scene, show, voiceNote } from './format/shorthand';

/** What any character answers to the cue "/kinds". */
export const EVERY_KIND: readonly Line[] = [
  scene('Every kind', 'One message of each kind follows.'),
  scene('', 'A scene with one picture and no heading.', picture('caravan')),
  scene('Several assets', 'A scene with a strip.', picture('keep'), FILMS.signal, picture('pass')),
  aside('A system line'),
  'A bubble with *narration* and "speech".',
  {
    modality: 'markdown',
    content: '## Markdown\n\nWith **bold** and *italic* words.\n\n- and\n- a list',
  },
  show(picture('airship'), 'A wide picture.'),
  show(picture('palace')),
  show(FILMS.dance),
  show(picture('missing'), 'A picture that does not load.'),
  show(FILMS.seedling, 'A video with a thumbnail.'),
  show(FILMS.fireflies),
  {
    content: 'Five assets.',
    assets: [
      picture('sunflowers'),
      FILMS.seedling,
      picture('greenhouse'),
      FILMS.fireflies,
      picture('reef'),
    ],
  },
  voiceNote('kabir-rain-poem', 'Audio with a text.'),
  voiceNote('kabir-recipe'),
  {
    content: 'Audio that does not load.',
    modality: 'audio',
    media_url: '/media/sounds/missing.mp3',
    duration: 21_000,
  },
  readAloud('meera-starlight'),
  {
    content: 'And buttons.',
    buttons: [
      { content: 'Read the FAQ', type: 'url', url: '/faq' },
      { content: 'Meet Pip', type: 'deeplink', url: 'app://mirelo/chat/pip-garden-robot' },
    ],
  },
];
