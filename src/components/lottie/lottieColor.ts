import { isRecord } from '@/values/records';

/** Each part from 0 to 1. */
export type LottieColor = readonly [red: number, green: number, blue: number, alpha: number];

const NAMED_COLORS: Record<string, string> = {
  black: '#000000',
  white: '#ffffff',
  transparent: '#00000000',
};

const WHITE: LottieColor = [1, 1, 1, 1];

/** Hex colours and a few names; anything else becomes opaque white. */
export function colorToLottie(color: string): LottieColor {
  const hex = (NAMED_COLORS[color.toLowerCase()] ?? color).replace(/^#/, '');
  const digits = hex.length === 3 ? hex.replace(/./g, '$&$&') : hex;
  if (digits.length !== 6 && digits.length !== 8) return WHITE;

  const part = (start: number) => Number.parseInt(digits.slice(start, start + 2), 16) / 255;
  return [part(0), part(2), part(4), digits.length === 8 ? part(6) : 1];
}

/** A copy of the animation with every solid fill in the colour; strokes and gradients keep theirs. */
export function applyColorToLottie<T>(animation: T, color: string): T {
  const lottieColor = colorToLottie(color);

  const recolor = (node: unknown): unknown => {
    if (Array.isArray(node)) return node.map(recolor);
    if (!isRecord(node)) return node;
    if (node.ty === 'fl' && isRecord(node.c)) {
      return { ...node, c: { ...node.c, k: lottieColor } };
    }
    return Object.fromEntries(Object.entries(node).map(([key, value]) => [key, recolor(value)]));
  };
  return recolor(animation) as T;
}
