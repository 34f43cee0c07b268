import { baseUrl } from '@/config/buildConfig';
import { asRecord } from '@/values/records';

/** What the backend says in the place of a vendor that a browser has not; null without an answer. */
export async function fetchVendorDocument(
  name: 'install' | 'store-release',
): Promise<Record<string, unknown> | null> {
  try {
    const response = await fetch(`${baseUrl}/v1/vendors/${name}/`);
    return response.ok ? asRecord(await response.json()) : null;
  } catch {
    return null;
  }
}
