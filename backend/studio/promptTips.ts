/**
 * Returns a fixed document of two writing tips, whatever origin it is given.
 */
export function promptTipsDocument(_origin: string) {
  return {
    title: 'Tips for a good prompt',
    items: [
      { title: 'Set the scene.', subtitle: 'Where and when does this happen?' },
      { title: 'Name the tone.', subtitle: 'Say how the story should feel.' },
    ],
  };
}
