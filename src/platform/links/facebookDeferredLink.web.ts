import type { DeferredLinkModule } from './facebookDeferredLink';
import { readInstallOrigin } from './installOrigin';

export const facebookDeferredLink: DeferredLinkModule | null = {
  fetchDeferredAppLink: async () => (await readInstallOrigin()).facebookLink,
};
