import type { Line } from './format/lines';

/** What any character answers to the cue "/kinds". */
export const EVERY_KIND: readonly Line[] = [
  { sender_type: 'scene', header: 'Every kind', content: 'One message of each kind follows.' },
  { sender_type: 'system', content: 'A system line' },
  { modality: 'markdown', content: '## Markdown\n\nWith **bold** and *italic* words.' },
  { modality: 'image', media_url: '/media/characters/meera-stargazer.webp' },
  { modality: 'video', media_url: '/media/tutorial.mp4' },
  {
    content: 'And a button.',
    buttons: [{ content: 'Meet Pip', type: 'deeplink', url: 'app://chat/pip-garden-robot' }],
  },
];
