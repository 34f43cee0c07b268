import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useRibbonRoom } from './bottomEdge';

/** Fills its parent down to the offline ribbon, so that this covers nothing at the end of a screen or sheet. */
export function AboveRibbon({ children }: { children: ReactNode }) {
  return <View style={[styles.place, { bottom: useRibbonRoom() }]}>{children}</View>;
}

const styles = StyleSheet.create({
  place: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
});
