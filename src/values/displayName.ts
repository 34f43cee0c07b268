type Name = string | null | undefined;

const FALLBACK_NAME = 'Mirelo User';

/** A lone "." is what the server is sent for a user without a name. */
export function hasDisplayName(name: Name): boolean {
  return !['', '.'].includes(name?.trim() ?? '');
}

export function getDisplayName(name: Name): string {
  return name && hasDisplayName(name) ? name.trim() : FALLBACK_NAME;
}

export function getNameInitial(name: Name): string {
  const [initial = ''] = getDisplayName(name);
  return initial.toUpperCase();
}
