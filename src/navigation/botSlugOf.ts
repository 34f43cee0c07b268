import { asRecord } from '@/values/records';

/** The character that a screen was opened for, by the parameters of its route. */
export function botSlugOf(params: object | undefined): string | undefined {
  const { slug } = asRecord(asRecord(params).bot);
  return typeof slug === 'string' && slug ? slug : undefined;
}
