import type { RestartModule } from './restartModule';

export const restartModule: RestartModule = { restart: () => location.reload() };
