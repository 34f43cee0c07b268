import type { ShareResult } from './shareTypes';

export interface SharedText {
  text: string;
  title?: string;
}

type OwnShareSheet = (shared: SharedText) => Promise<ShareResult>;

let provided: OwnShareSheet | undefined;

/** The view that stands in where a browser has no share sheet. Returns how to withdraw it. */
export function provideOwnShareSheet(sheet: OwnShareSheet): () => void {
  provided = sheet;
  return () => {
    if (provided === sheet) provided = undefined;
  };
}

export async function openOwnShareSheet(shared: SharedText): Promise<ShareResult> {
  if (!provided) throw new Error('There is no share sheet.');
  return provided(shared);
}
