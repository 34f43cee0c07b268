/*
 * Imitates an inner shadow with up to four strips, one along each edge, that fade from the
 * shadow's colour to transparent. The shadow's offset reaches the picture only through the strips'
 * opacity; their thickness follows the blur.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { gradientBackground } from './gradientBackground';
import { computeEdgeIntensities, type InnerShadow } from './innerShadowPresets';

/** The shadow as a gradient along each edge, for platforms without inset shadows. */
export function FallbackInnerShadow({ shadow }: { shadow: InnerShadow }) {
  const intensities = computeEdgeIntensities(shadow);
  // Keeps a strip of at least 1 for a shadow without blur.
  const thickness = Math.max(shadow.blur, 1);
  // The direction is where the gradient runs to, so each strip names the side opposite its own
  // edge.
  const edges: { name: keyof typeof intensities; direction: string; box: ViewStyle }[] = [
    { name: 'top', direction: 'bottom', box: { top: 0, left: 0, right: 0, height: thickness } },
    { name: 'bottom', direction: 'top', box: { bottom: 0, left: 0, right: 0, height: thickness } },
    { name: 'left', direction: 'right', box: { left: 0, top: 0, bottom: 0, width: thickness } },
    { name: 'right', direction: 'left', box: { right: 0, top: 0, bottom: 0, width: thickness } },
  ];

  // An edge with intensity 0 gets no view. That happens once the offset away from it reaches the
  // blur, as with offsetY 6 and blur 6 at the bottom.
  return (
    <View pointerEvents="none" style={StyleSheet.absoluteFill}>
      {edges
        .filter(({ name }) => intensities[name] > 0)
        .map(({ name, direction, box }) => (
          <View
            key={name}
            style={[
              styles.edge,
              box,
              { opacity: intensities[name] },
              gradientBackground(`linear-gradient(to ${direction}, ${shadow.color}, transparent)`),
            ]}
          />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({ edge: { position: 'absolute' } });
