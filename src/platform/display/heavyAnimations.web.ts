const { deviceMemory } = globalThis.navigator as Navigator & { deviceMemory?: number };

export const HEAVY_ANIMATIONS_ENABLED = !deviceMemory || deviceMemory >= 4;
