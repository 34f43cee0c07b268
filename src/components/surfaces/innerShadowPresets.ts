/*
 * Holds the named inner shadows and works out how strongly each edge should show one. Opposite
 * edges share the effect of an offset: what one gains, the other loses.
 */
import { S } from '@/platform/display/scaling';
import { clamp } from '@/values/clamp';

/**
 * A positive offset moves the shadow right or down, which strengthens the left or top edge.
 */
export interface InnerShadow {
  offsetX: number;
  offsetY: number;
  blur: number;
  color: string;
}

/**
 * Checked with satisfies, so the exact names survive and InnerShadowPreset follows from them.
 */
export const innerShadowPresets = {
  card: { offsetX: 0, offsetY: S(2), blur: S(6), color: 'rgba(0, 0, 0, 0.28)' },
  soft: { offsetX: 0, offsetY: S(1), blur: S(4), color: 'rgba(0, 0, 0, 0.18)' },
  pressed: { offsetX: 0, offsetY: S(3), blur: S(8), color: 'rgba(0, 0, 0, 0.45)' },
  'neumorphic-inset': { offsetX: S(2), offsetY: S(2), blur: S(10), color: 'rgba(0, 0, 0, 0.35)' },
  subtle: { offsetX: 0, offsetY: S(1), blur: S(2), color: 'rgba(0, 0, 0, 0.12)' },
} satisfies Record<string, InnerShadow>;

export type InnerShadowPreset = keyof typeof innerShadowPresets;

export const DEFAULT_PRESET: InnerShadowPreset = 'card';

/** How strongly each edge shows the shadow, from 0 to 1. */
export function computeEdgeIntensities({ offsetX, offsetY, blur }: InnerShadow) {
  // At least 1, so a blur of 0 does not divide by zero. For offsetY 2 and blur 6 the reach is 12:
  // top 0.67, bottom 0.33, both sides 0.5.
  const reach = Math.max(2 * blur, 1);
  return {
    top: clamp01(0.5 + offsetY / reach),
    bottom: clamp01(0.5 - offsetY / reach),
    left: clamp01(0.5 + offsetX / reach),
    right: clamp01(0.5 - offsetX / reach),
  };
}

function clamp01(value: number): number {
  return clamp(value, 0, 1);
}
