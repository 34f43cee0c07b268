import { buildWebApp } from '../scripts/webBuild';

/** Journeys run the app as its sources are now. */
export default async function buildFirst(): Promise<void> {
  await buildWebApp();
}
