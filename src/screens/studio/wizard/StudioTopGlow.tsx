/*
 * Paints a soft ellipse of one colour across the top of the column, fading out downwards and to
 * the sides. It is absolutely positioned, takes no touches and is hidden from assistive
 * technology, so it acts as pure backdrop.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Defs, Ellipse, RadialGradient, Stop } from 'react-native-svg';
import { useColumnWidth } from '@/components/layout/useColumnWidth';
import { V } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';

const HEIGHT = V(109);

/** The coloured light behind the top of the studio's screens. */
export function StudioTopGlow({ color = palette.primary[700] }: { color?: string }) {
  const width = useColumnWidth();
  // Glows of different colours must not share a definition.
  const id = `studioTopGlow${color.replace('#', '')}`;

  // The gradient is a unit circle stretched to the ellipse's own radii, so its last stop falls
  // exactly on the rim. At width 400 the centre is 200 and the horizontal radius 320, which
  // reaches past both sides.
  return (
    <View aria-hidden style={styles.layer}>
      <Svg aria-hidden width={width} height={HEIGHT}>
        <Defs>
          <RadialGradient
            id={id}
            gradientUnits="userSpaceOnUse"
            cx={0}
            cy={0}
            r={1}
            gradientTransform={`translate(${width / 2} 0) scale(${width * 0.8} ${HEIGHT})`}
          >
            <Stop offset={0} stopColor={color} stopOpacity={0.22} />
            <Stop offset={0.45} stopColor={color} stopOpacity={0.12} />
            <Stop offset={1} stopColor={color} stopOpacity={0} />
          </RadialGradient>
        </Defs>
        <Ellipse cx={width / 2} cy={0} rx={width * 0.8} ry={HEIGHT} fill={`url(#${id})`} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, left: 0, pointerEvents: 'none' },
});
