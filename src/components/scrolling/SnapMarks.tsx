import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type SnapProps, snapPoints } from './snapping';
import type { Axis } from './travel';

interface SnapMarksProps extends SnapProps {
  axis: Axis;
  stopsAtEach?: boolean;
}

/**
 * Browsers snap to elements, not to offsets, and a recycling list moves its cells about. So an unseen
 * mark lies at every offset, over the whole of the content.
 */
export function SnapMarks({ axis, stopsAtEach, ...snap }: SnapMarksProps) {
  const [length, setLength] = useState(0);
  return (
    <View
      style={styles.cover}
      onLayout={({ nativeEvent: { layout } }) =>
        setLength(axis === 'x' ? layout.width : layout.height)
      }
    >
      {length > 0 &&
        snapPoints(snap, length - 1).map((offset) => (
          <div
            key={offset}
            style={{
              position: 'absolute',
              [axis === 'x' ? 'left' : 'top']: offset,
              width: 1,
              height: 1,
              scrollSnapAlign: 'start',
              scrollSnapStop: stopsAtEach ? 'always' : 'normal',
            }}
          />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
