const SCHEME = /^mailto:/i;

/** The bare address of a support contact, which may come with the scheme and a query. */
export function extractEmailFromMailto(value: string | null | undefined): string {
  if (!value) return '';
  return /^[^?&]+/.exec(value.replace(SCHEME, ''))?.[0] ?? value;
}

export function mailtoLink(value: string): string {
  return SCHEME.test(value) ? value : `mailto:${value}`;
}
