import { useId } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import Svg, { Defs, G, LinearGradient, Path, Stop } from 'react-native-svg';
import { S } from '@/platform/display/scaling';
import { PUSH_OVERSHOOT } from '@/screens/home/chrome/bannerMotion';

interface LatticeLeafProps {
  width: number;
  height: number;
  /** Of the rosette, in the leaf's box. */
  centre: string;
  /** Where the petals point, in degrees clockwise from straight up. */
  petals: readonly number[];
  placement: ViewStyle;
}

/** A rhombus that points up from the origin. */
const PETAL = 'M0-18 14.4-43 0-68-14.4-43Z';

export function LatticeLeft() {
  return (
    <LatticeLeaf
      width={120}
      height={67}
      centre="51 -2"
      petals={[120, 180, 240]}
      placement={styles.left}
    />
  );
}

export function LatticeRight() {
  return (
    <LatticeLeaf
      width={117}
      height={99}
      centre="68 70.5"
      petals={[0, 60, 120, 180, 240, 300]}
      placement={styles.right}
    />
  );
}

function LatticeLeaf({ width, height, centre, petals, placement }: LatticeLeafProps) {
  // It turns with each petal, so that all of them brighten towards the centre.
  const glow = `petal${useId()}`;

  return (
    <Svg
      aria-hidden
      width={S(width)}
      height={S(height)}
      viewBox={`0 0 ${width} ${height}`}
      style={placement}
    >
      <Defs>
        <LinearGradient id={glow} x1={0} y1={-70} x2={0} y2={-16} gradientUnits="userSpaceOnUse">
          <Stop offset={0} stopColor="#7C5827" />
          <Stop offset={1} stopColor="#E2A047" />
        </LinearGradient>
      </Defs>
      <G opacity={0.1} fill="none" stroke={`url(#${glow})`} strokeWidth={2}>
        {petals.map((angle) => (
          <Path key={angle} d={PETAL} transform={`translate(${centre}) rotate(${angle})`} />
        ))}
      </G>
    </Svg>
  );
}

const styles = StyleSheet.create({
  left: { position: 'absolute', left: 0, top: PUSH_OVERSHOOT },
  right: { position: 'absolute', right: 0, bottom: 0 },
});
