/*
 * Times the two waits at the end of publishing a story: for the cover after its crop is saved, and
 * for the success card after "Publish". A written draft is seeded first and opened at its studio
 * address. The steps build on each other, as the story is published with the cover just saved.
 */
import { addWrittenDraft } from '../../backend/studio/seeding';
import { button } from '../../e2e/creator/creatorPage';
import { openInRunningApp } from '../../e2e/openInRunningApp';
import { pickCover } from '../../e2e/studio/previewPage';
import type { Bench } from '../harness/Bench';
import { timeUntilShownAtFullSpeed } from '../measure/timeUntilShown';
import { printRows } from '../report';

export async function run(bench: Bench): Promise<void> {
  const slug = 'the-salt-road';
  const { page } = await bench.openApp({
    seed: ({ deps }, user) => void addWrittenDraft(deps, user.userId, { slug, tags: ['Drama'] }),
  });
  await openInRunningApp(page, `/k/studio/${slug}`);
  // 4000 × 3000 is the 12 megapixels that the report's title names.
  await pickCover(page, { width: 4000, height: 3000 });

  const cover = await timeUntilShownAtFullSpeed(page, { testID: 'studio_cover' }, () =>
    button(page, 'Save').tap(),
  );
  const success = await timeUntilShownAtFullSpeed(page, { testID: 'studio-success-card' }, () =>
    button(page, 'Publish').tap(),
  );

  printRows('Publishing a story, its cover from a photo of 12 megapixels', [
    { name: 'the cover shows after saving the crop', value: cover, unit: 'ms', atMost: 1000 },
    { name: 'the success screen shows after "Publish"', value: success, unit: 'ms', atMost: 500 },
  ]);
}
