/*
 * Gives the profile's sections their common frame: a rounded card with an optional header above
 * the content. The card keeps style and children for itself and passes the remaining props to the
 * header. The header then picks one of three forms: none, a plain one, or one that can be pressed
 * as a whole.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { typographyTokens } from '@/theme/typography';

interface SectionCardProps {
  /** Without it there is no header at all. */
  title?: string;
  headerRight?: ReactNode;
  onHeaderPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * Exported so that content can cancel the padding and reach the card's edges, as the rail of
 * similar bots does.
 */
export const CARD_INSET = S(16);

export function SectionCard({ style, children, ...header }: SectionCardProps) {
  return (
    <View style={[styles.card, style]}>
      <Header {...header} />
      {children}
    </View>
  );
}

function Header({ title, headerRight, onHeaderPress }: SectionCardProps) {
  // An empty title counts as none, and `headerRight` and `onHeaderPress` then have no effect
  // either.
  if (!title) return null;
  const heading = (
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
  );

  if (onHeaderPress) {
    return (
      <Pressable activeOpacity={0.8} onPress={onHeaderPress} style={styles.row}>
        {heading}
        {headerRight}
      </Pressable>
    );
  }
  // With something on the right the two are spread apart in a row; a lone heading gets the smaller
  // margin, 4 instead of 10.
  return (
    <View style={headerRight ? styles.row : styles.line}>
      {heading}
      {headerRight}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: '100%',
    paddingHorizontal: CARD_INSET,
    paddingVertical: S(10),
    borderRadius: S(12),
    backgroundColor: palette.background,
  },
  line: { marginBottom: S(4) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: S(10),
  },
  title: { ...typographyTokens.heading3, flexShrink: 1, color: palette.white },
});
