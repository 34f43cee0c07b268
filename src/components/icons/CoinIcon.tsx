import type { StyleProp, ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';

export const COIN_PALETTES = {
  gold: { shadow: '#E1671A', face: '#FFED22', inner: '#FFBB00', rim: '#E1671A' },
  silver: { shadow: '#A0A0A0', face: '#DCDCDC', inner: '#BBBBBB', rim: '#838383' },
};

export type CoinVariant = keyof typeof COIN_PALETTES;

interface CoinIconProps {
  size?: number;
  variant?: CoinVariant;
  style?: StyleProp<ViewStyle>;
}

const WIDTH = 55;
const HEIGHT = 60;
/** Of the face, in the artwork's units. */
export const COIN_CENTRE = { x: 27.14, y: 28.25 };
const THICKNESS = 2.71;

const SHADOW = roundedHexagon(26.16, 7.8, THICKNESS);
const FACE = roundedHexagon(26.16, 7.8);
const INNER = roundedHexagon(22.85, 7.2);
/** Cut to the face and to the inner face. */
const SHINE =
  'M52.9 38.9 52.2 41.2 50.9 43.5 49 45.5 46.5 47.3 40.7 50.7 3.3 13.2 5.3 11 7.7 9.2 17.6 3.6ZM35.6 53.6 33.9 54.6 31.2 55.8 28.4 56.4 1 29V19Z';
const RIM_LIGHT =
  'M5.7 16.3 6.5 14.9 8.3 13 10.5 11.5 20.9 5.5 23.4 4.3 25.9 3.7H28.4L30.9 4.3 33.4 5.5 43.8 11.5 46 13 47.7 14.9 48.5 16.3 27.1 3.9Z';
const EMBLEM_SHADOW = emblemAt(15.42, 35.56);
const EMBLEM = emblemAt(17.02, 33.96);
const PEN = { strokeWidth: 5.25, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

export function CoinIcon({ size = WIDTH, variant = 'gold', style }: CoinIconProps) {
  return (
    <Svg
      aria-hidden
      width={size}
      height={(size * HEIGHT) / WIDTH}
      viewBox={`0 0 ${WIDTH} ${HEIGHT}`}
      fill="none"
      style={style}
    >
      <CoinArtwork variant={variant} />
    </Svg>
  );
}

/**
 * The coin's layers in a box of 55 × 60 units, for use inside a drawing. None is clipped or moved:
 * a browser works through each clip and transform in every frame, and a list shows dozens of coins.
 */
export function CoinArtwork({ variant }: { variant: CoinVariant }) {
  const colors = COIN_PALETTES[variant];
  return (
    <>
      <Path d={SHADOW} fill={colors.shadow} />
      <Path d={FACE} fill={colors.face} />
      <Path d={SHINE} fill="#FFFFFF" />
      <Path d={INNER} fill={colors.inner} />
      <Path d={RIM_LIGHT} fill={colors.rim} />
      <Path d={EMBLEM_SHADOW} stroke={colors.rim} {...PEN} />
      <Path d={EMBLEM} stroke="#FFFFFF" {...PEN} />
    </>
  );
}

/** From the foot of its left leg. */
function emblemAt(x: number, y: number): string {
  return `M${x} ${y}v-9.87c0-3.19 4.03-4.54 5.96-1.97l4.96 6.59 4.96-6.59c1.93-2.57 5.96-1.22 5.96 1.97v9.87`;
}

/** Pointed at top and bottom; each corner is cut back along both of its edges and rounded. */
function roundedHexagon(halfWidth: number, cut: number, drop = 0): string {
  const corners = hexagonCorners(halfWidth, COIN_CENTRE.y + drop);
  const curves = corners.map((corner, index) => {
    const before = towards(corner, corners.at(index - 1) ?? corner, cut);
    const after = towards(corner, corners[(index + 1) % corners.length] ?? corner, cut);
    return `${index === 0 ? 'M' : 'L'}${before}Q${corner} ${after}`;
  });
  return `${curves.join('')}Z`;
}

/** Clockwise from the top. */
function hexagonCorners(halfWidth: number, centreY: number): [number, number][] {
  const radius = halfWidth / Math.cos(Math.PI / 6);
  return Array.from({ length: 6 }, (_, index) => {
    const angle = (index * Math.PI) / 3;
    return [COIN_CENTRE.x + radius * Math.sin(angle), centreY - radius * Math.cos(angle)];
  });
}

function towards([x, y]: [number, number], [toX, toY]: [number, number], distance: number) {
  const share = distance / Math.hypot(toX - x, toY - y);
  return [x + (toX - x) * share, y + (toY - y) * share];
}
