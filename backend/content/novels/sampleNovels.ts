import type { SampleCreatorId } from '../samples/creators';
import { LIGHTHOUSE_NOVEL } from './lighthouseNovel';
import type { WrittenNovel } from './novel';

export const WRITTEN_NOVELS: ReadonlyMap<string, WrittenNovel> = new Map([
  ['the-last-lighthouse', LIGHTHOUSE_NOVEL],
]);

/** Slugs that were shared before a novel was renamed, with the present ones. */
export const FORMER_SLUGS: ReadonlyMap<string, string> = new Map([
  ['the-lighthouse', 'the-last-lighthouse'],
]);

const TOWNS: Partial<Record<SampleCreatorId, string>> = {
  anaya: 'Chennai',
  inkwell: 'Kochi',
  dev: 'Mumbai',
  tomas: 'Valparaíso',
};

/** Where sample creators live, by their uid. */
export const CREATOR_LOCATIONS: ReadonlyMap<string, string> = new Map(
  Object.entries(TOWNS).map(([id, town]) => [`creator-${id}`, town]),
);
