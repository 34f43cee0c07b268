/*
 * Wraps its children in a view with a shadow along the inside of its edges. The shadow is drawn
 * after the children, as a CSS inset shadow where the platform has one and otherwise as gradient
 * strips.
 */
import { Platform, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { FallbackInnerShadow } from './FallbackInnerShadow';
import {
  DEFAULT_PRESET,
  type InnerShadow,
  type InnerShadowPreset,
  innerShadowPresets,
} from './innerShadowPresets';

export interface InnerShadowViewProps extends ViewProps {
  preset?: InnerShadowPreset;
  /** Wins over the preset. */
  shadow?: InnerShadow;
  backgroundColor?: string;
  borderRadius?: number;
}

/**
 * On the web the version is never looked at; iOS always takes the fallback.
 */
const HAS_INSET_SHADOWS =
  Platform.OS === 'web' || (Platform.OS === 'android' && Number(Platform.Version) >= 29);

export function InnerShadowView({
  preset = DEFAULT_PRESET,
  shadow = innerShadowPresets[preset],
  backgroundColor,
  borderRadius,
  style,
  children,
  ...viewProps
}: InnerShadowViewProps) {
  // The fallback's strips have square corners, so only there the view clips them to its radius.
  return (
    <View
      style={[{ backgroundColor, borderRadius }, style, !HAS_INSET_SHADOWS && styles.clipped]}
      {...viewProps}
    >
      {children}
      {HAS_INSET_SHADOWS ? (
        // A layer of its own: the view's children would cover the view's own shadow.
        <View style={[styles.layer, { borderRadius }, insetShadow(shadow)]} />
      ) : (
        <FallbackInnerShadow shadow={shadow} />
      )}
    </View>
  );
}

/**
 * The card preset with a scale of 1 gives "inset 0px 2px 6px rgba(0, 0, 0, 0.28)".
 */
function insetShadow({ offsetX, offsetY, blur, color }: InnerShadow): ViewStyle {
  return { boxShadow: `inset ${offsetX}px ${offsetY}px ${blur}px ${color}` };
}

/**
 * The layer covers the children, so it must let touches through.
 */
const styles = StyleSheet.create({
  clipped: { overflow: 'hidden' },
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
