import { isRecord } from '@/values/records';

const ODD_VALUES = [null, true, 7, 'odd', [{ odd: 1 }], { odd: 1 }];

type Version = [name: string, document: unknown];

/**
 * The document once for each of its fields and each other type: with null, a flag, a number, a text,
 * a list or a record in the field's place. Of a list's entries, the first of each type that has the
 * field gets it.
 */
export function oddVersionsOf(document: unknown): Version[] {
  return [...versions(document, '', new Set(['']))];
}

function* versions(value: unknown, place: string, seen: Set<string>): Generator<Version> {
  if (!seen.has(place)) {
    seen.add(place);
    for (const odd of ODD_VALUES) {
      if (typeOf(odd) !== typeOf(value)) yield [`${place} ${JSON.stringify(odd)}`, odd];
    }
  }
  if (Array.isArray(value)) {
    for (const [index, entry] of value.entries()) {
      const type = isRecord(entry) && typeof entry.type === 'string' ? entry.type : '';
      for (const [name, odd] of versions(entry, `${place}[${type}]`, seen)) {
        yield [name, value.toSpliced(index, 1, odd)];
      }
    }
  } else if (isRecord(value)) {
    for (const [field, held] of Object.entries(value)) {
      for (const [name, odd] of versions(held, `${place}.${field}`, seen)) {
        yield [name, { ...value, [field]: odd }];
      }
    }
  }
}

const typeOf = (value: unknown) =>
  value === null ? 'null' : Array.isArray(value) ? 'list' : typeof value;
