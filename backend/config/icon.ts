/** The address of one of the round pictures in `content/media/icons`. */
export function icon(origin: string, name: string): string {
  return `${origin}/media/icons/${name}.svg`;
}
