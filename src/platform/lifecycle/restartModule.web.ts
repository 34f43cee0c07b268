import type { RestartModule } from './restartModule';

export const restartModule: RestartModule | null = { restart: () => location.reload() };
