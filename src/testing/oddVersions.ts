import { isRecord } from '@/values/records';

type Path = readonly (string | number)[];

interface Place {
  path: Path;
  /** The record that holds the field, and all that lies above it. */
  holders: readonly string[];
}

interface OddField {
  name: string;
  path: Path;
  value: unknown;
}

/** Missing, null and one value of each type, which is larger than its like should ever be. */
const ODD_VALUES = [undefined, null, true, 1e9, 'odd '.repeat(2_500), [{ odd: 1 }], { odd: 1 }];

/**
 * Gives the document and each of its fields each odd value once. Many odd fields share a version, as
 * long as none lies in the record of another, which could hide it.
 */
export function oddVersionsOf(document: unknown): OddField[][] {
  const versions: Version[] = [];
  for (const [name, places] of placesIn(document)) {
    for (const value of ODD_VALUES) {
      const odd = { name: `${name} ${JSON.stringify(value)?.slice(0, 20)}`, value };
      if (versions.some((version) => version.take(odd, places))) continue;
      const version = new Version();
      version.take(odd, places);
      versions.push(version);
    }
  }
  return versions.map(({ fields }) => fields);
}

export function withFields(document: unknown, fields: readonly OddField[]): unknown {
  return fields.reduce((changed, { path, value }) => replaced(changed, path, value), document);
}

class Version {
  readonly fields: OddField[] = [];
  private readonly holders = new Set<string>();
  private readonly above = new Set<string>();

  /** False if each of the places could hide, or be hidden by, an odd field that is here. */
  take(odd: Omit<OddField, 'path'>, places: readonly Place[]): boolean {
    const place = places.find(
      ({ holders: [holder = '', ...higher] }) =>
        !this.above.has(holder) && !higher.some((record) => this.holders.has(record)),
    );
    if (!place) return false;
    const { path, holders } = place;
    this.fields.push({ ...odd, path });
    this.holders.add(holders[0] ?? '');
    for (const record of holders) this.above.add(record);
    return true;
  }
}

/** All places of each field by its name, which entries of one type share. */
function placesIn(
  value: unknown,
  name = 'all',
  path: Path = [],
  found = new Map<string, Place[]>(),
): Map<string, Place[]> {
  found.set(name, [...(found.get(name) ?? []), { path, holders: holdersOf(path) }]);
  if (Array.isArray(value)) {
    for (const [index, entry] of value.entries()) {
      placesIn(entry, `${name}[${typeIn(entry)}]`, [...path, index], found);
    }
  } else if (isRecord(value)) {
    for (const [key, held] of Object.entries(value)) {
      placesIn(held, `${name}.${key}`, [...path, key], found);
    }
  }
  return found;
}

/** From the inside out. An entry of a list stands for itself. */
function holdersOf(path: Path): string[] {
  const depth = typeof path.at(-1) === 'string' ? path.length - 1 : path.length;
  return Array.from({ length: depth + 1 }, (_, up) => path.slice(0, depth - up).join('.'));
}

const typeIn = (entry: unknown) =>
  isRecord(entry) && typeof entry.type === 'string' ? entry.type : '';

function replaced(held: unknown, [key, ...rest]: Path, value: unknown): unknown {
  if (key === undefined) return value;
  if (Array.isArray(held)) return held.with(Number(key), replaced(held[Number(key)], rest, value));
  return isRecord(held) ? { ...held, [key]: replaced(held[key], rest, value) } : held;
}
