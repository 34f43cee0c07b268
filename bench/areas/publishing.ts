import { addWrittenDraft } from '../../backend/studio/seeding';
import { button } from '../../e2e/creator/creatorPage';
import { openInRunningApp } from '../../e2e/openInRunningApp';
import { pickCover } from '../../e2e/studio/previewPage';
import type { Bench } from '../harness/Bench';
import { CPU_SLOWDOWN } from '../measure/slowdown';
import { timeUntilShown } from '../measure/timeUntilShown';
import { printRows } from '../report';

export async function run(bench: Bench): Promise<void> {
  const slug = 'the-salt-road';
  const { page } = await bench.openApp({
    seed: ({ deps }, user) => void addWrittenDraft(deps, user.userId, { slug, tags: ['Drama'] }),
  });
  await openInRunningApp(page, `/k/studio/${slug}`);
  await pickCover(page, { width: 4000, height: 3000 });

  const cover = await timeUntilShown(page, { testID: 'studio_cover' }, () =>
    button(page, 'Save').tap(),
  );
  const success = await timeUntilShown(page, { testID: 'studio-success-card' }, () =>
    button(page, 'Publish').tap(),
  );

  printRows(`Publishing a story, ${CPU_SLOWDOWN} × CPU slowdown`, [
    { name: 'the cover shows after saving the crop', value: cover, unit: 'ms', atMost: 1000 },
    { name: 'the success screen shows after "Publish"', value: success, unit: 'ms', atMost: 500 },
  ]);
}
