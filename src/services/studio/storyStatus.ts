/** Whatever has left the state of a draft, also a story under review or taken down. */
export function isPublishedStatus(status: string): boolean {
  return !['', 'draft'].includes(status.trim());
}

/** The choice that the Preview step shows for a story of this status. */
export function visibilityFromStatus(status: string): string {
  const trimmed = status.trim();
  if (['', 'draft', 'in_review'].includes(trimmed)) return 'live';
  return trimmed === 'deleted' ? 'private' : trimmed;
}
