import type { ReactNode } from 'react';
import type { Insets } from 'react-native';

export type HitSlopView = (props: { reach: number | Insets }) => ReactNode;

/** Phones widen a pressable's touch area by themselves. */
export const HitSlop: HitSlopView = () => null;
