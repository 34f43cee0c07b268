const MAX_UNITS = 100;

/** What reads as one character: a flag, or a sign with its marks and whatever is joined to it. */
const CHARACTER = /\p{Regional_Indicator}{2}|.(?:\p{M}|\p{Emoji_Modifier}|\u200d.?)*/gsu;

export function formatSuggestionPreview(suggestion: string): string {
  if (suggestion.length <= MAX_UNITS) return suggestion;
  return `${dropOrphanMarkers(wholeCharactersOf(suggestion)).trimEnd()}...`;
}

function wholeCharactersOf(text: string): string {
  let kept = '';
  for (const character of text.match(CHARACTER) ?? []) {
    if (kept.length + character.length > MAX_UNITS) break;
    kept += character;
  }
  return kept;
}

/** Narration or speech that the cut has left open goes, unless it is all there is. */
function dropOrphanMarkers(text: string): string {
  return ['*', '"'].reduce(dropOrphan, text);
}

function dropOrphan(text: string, marker: string): string {
  const count = text.split(marker).length - 1;
  if (count % 2 === 0) return text;
  const last = text.lastIndexOf(marker);
  return text.slice(0, last).trimEnd() || text.slice(last + 1);
}
