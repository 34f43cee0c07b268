import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RankingNumberBadge } from '@/components/cards/RankingNumberBadge';

interface RankedCardProps {
  numeral: ComponentProps<typeof RankingNumberBadge>;
  /** The room left of the card, where the numeral shows. */
  indent: number;
  children: ReactNode;
}

/** A card that stands partly before its rank numeral. */
export function RankedCard({ numeral, indent, children }: RankedCardProps) {
  return (
    <>
      <RankingNumberBadge {...numeral} />
      <View style={[styles.card, { marginLeft: indent }]}>{children}</View>
    </>
  );
}

const styles = StyleSheet.create({ card: { flexGrow: 1, zIndex: 2 } });
