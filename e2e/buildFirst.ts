import { prepareHearing } from '../backend/chat/hearing/hear';
import { buildWebApp } from '../scripts/webBuild';

/** Journeys run the app as its sources are now. */
export default async function buildFirst(): Promise<void> {
  await buildWebApp();
  prepareHearing();
}
