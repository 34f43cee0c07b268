/*
 * Sets a preview box of a given shape under a form field, with a dashed arrow at its left leading
 * into it. The box takes the width that remains, and its height follows from the aspect ratio.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';

interface IntroPreviewRowProps {
  aspectRatio: number;
  children: ReactNode;
}

/** Screen readers pass it over: it only repeats the field above it. */
export function IntroPreviewRow({ aspectRatio, children }: IntroPreviewRowProps) {
  return (
    <View style={styles.row} aria-hidden>
      <View style={styles.connector}>
        <Connector />
      </View>
      <View style={[styles.box, { aspectRatio }]}>{children}</View>
    </View>
  );
}

/** An arrow from the field down to its preview. */
function Connector() {
  // Without an aspect ratio to keep, the 24 by 112 drawing stretches to the connector's height,
  // whatever the row measures. The dashes and the arrowhead both end at y = 107.
  return (
    <Svg aria-hidden width="100%" height="100%" viewBox="0 0 24 112" preserveAspectRatio="none">
      <Path d="M1 0v95a12 12 0 0 0 12 12h8" strokeDasharray="3 4" {...CONNECTOR_LINE} />
      <Path d="M18.5 103l4 4-4 4" {...CONNECTOR_LINE} />
    </Svg>
  );
}

const CONNECTOR_LINE = {
  fill: 'none',
  stroke: palette.neutral[600],
  strokeWidth: 1.2,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
} as const;

/**
 * The connector covers 16 to 40 from the left, and 4 more make the box's margin of 44. Its bottom
 * of 37% ends it at 63% of the row's height.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  connector: { position: 'absolute', left: S(16), width: S(24), top: 0, bottom: '37%' },
  box: { flex: 1, marginLeft: S(16 + 24 + 4), overflow: 'hidden' },
});
