/*
 * Lays a gradient behind the children and leaves the shadow to InnerShadowView, which draws it on
 * top of both. Props that are not about the gradient pass through to it.
 */
import { LinearGradient, type LinearGradientProps } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { InnerShadowView, type InnerShadowViewProps } from './InnerShadowView';

type InnerLinearShadowViewProps = InnerShadowViewProps &
  Pick<LinearGradientProps, 'colors' | 'start' | 'end' | 'locations'>;

/** An inner shadow around a gradient. */
export function InnerLinearShadowView({
  colors,
  start = { x: 0, y: 0 },
  end = { x: 1, y: 1 },
  locations,
  borderRadius,
  style,
  children,
  ...shadowProps
}: InnerLinearShadowViewProps) {
  // The clipping style follows the caller's, so it cannot be undone from outside. The gradient is
  // the first child, so the content paints over it.
  return (
    <InnerShadowView borderRadius={borderRadius} style={[style, styles.clipped]} {...shadowProps}>
      <LinearGradient
        colors={colors}
        start={start}
        end={end}
        locations={locations}
        style={[StyleSheet.absoluteFill, { borderRadius }]}
      />
      <View>{children}</View>
    </InnerShadowView>
  );
}

const styles = StyleSheet.create({ clipped: { overflow: 'hidden' } });
