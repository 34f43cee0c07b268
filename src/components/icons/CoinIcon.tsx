import { useId } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Svg, { ClipPath, Defs, G, Path } from 'react-native-svg';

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

const FACE = roundedHexagon(26.16, 7.8);
const INNER = roundedHexagon(22.85, 7.2);
const EMBLEM = 'M34 73V49.5c0-7.6 9.6-10.8 14.2-4.7L60 60.5l11.8-15.7C76.4 38.7 86 41.9 86 49.5V73';

export function CoinIcon({ size = WIDTH, variant = 'gold', style }: CoinIconProps) {
  return (
    <Svg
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

/** The coin's layers in a box of 55 × 60 units, for use inside a drawing. */
export function CoinArtwork({ variant }: { variant: CoinVariant }) {
  const colors = COIN_PALETTES[variant];
  const id = useId();
  const faceClip = `coinFace${id}`;
  const innerClip = `coinInner${id}`;

  return (
    <>
      <Defs>
        <ClipPath id={faceClip}>
          <Path d={FACE} />
        </ClipPath>
        <ClipPath id={innerClip}>
          <Path d={INNER} />
        </ClipPath>
      </Defs>
      <Path d={FACE} fill={colors.shadow} transform={`translate(0 ${THICKNESS})`} />
      <Path d={FACE} fill={colors.face} />
      <G clipPath={`url(#${faceClip})`}>
        <Path d="M-4 6 8-6 62 48 50 60ZM-8 20-3 15 45 63 40 68Z" fill="#FFFFFF" />
      </G>
      <Path d={INNER} fill={colors.inner} />
      <G clipPath={`url(#${innerClip})`}>
        <Path d={upperEdges(22.85)} stroke={colors.rim} strokeWidth={3.6} />
      </G>
      <Emblem color={colors.rim} x={0} y={0} />
      <Emblem color="#FFFFFF" x={1.6} y={-1.6} />
    </>
  );
}

function Emblem({ color, x, y }: { color: string; x: number; y: number }) {
  return (
    <Path
      d={EMBLEM}
      stroke={color}
      strokeWidth={12.5}
      strokeLinecap="round"
      strokeLinejoin="round"
      transform={`translate(${COIN_CENTRE.x - 0.8 + x - 60 * 0.42} ${COIN_CENTRE.y + 0.8 + y - 57.5 * 0.42}) scale(0.42)`}
    />
  );
}

/** Pointed at top and bottom; each corner is cut back along both of its edges and rounded. */
function roundedHexagon(halfWidth: number, cut: number): string {
  const corners = hexagonCorners(halfWidth);
  const curves = corners.map((corner, index) => {
    const before = towards(corner, corners.at(index - 1) ?? corner, cut);
    const after = towards(corner, corners[(index + 1) % corners.length] ?? corner, cut);
    return `${index === 0 ? 'M' : 'L'}${before}Q${corner} ${after}`;
  });
  return `${curves.join('')}Z`;
}

function upperEdges(halfWidth: number): string {
  const [top, right, , , , left] = hexagonCorners(halfWidth);
  return `M${left}L${top}L${right}`;
}

/** Clockwise from the top. */
function hexagonCorners(halfWidth: number): [number, number][] {
  const radius = halfWidth / Math.cos(Math.PI / 6);
  return Array.from({ length: 6 }, (_, index) => {
    const angle = (index * Math.PI) / 3;
    return [COIN_CENTRE.x + radius * Math.sin(angle), COIN_CENTRE.y - radius * Math.cos(angle)];
  });
}

function towards([x, y]: [number, number], [toX, toY]: [number, number], distance: number) {
  const share = distance / Math.hypot(toX - x, toY - y);
  return [x + (toX - x) * share, y + (toY - y) * share];
}
