/*
 * Building blocks of the debug page: a card, a caption with its value, a heading, and cards that
 * can be pressed or opened. They build on each other: the expandable card is a pressable one that
 * shows a plain card with selectable text below it while open. The only state is whether such a
 * card is open.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { globalStyles } from '@/theme/globalStyles';
import { spacing, theme } from '@/theme/theme';
import { MONO_FONT } from './panelStyle';

interface DebugCardProps {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * The given style comes after the card's own and so wins where both set a property.
 */
export function DebugCard({ style, children }: DebugCardProps) {
  return <View style={[styles.card, style]}>{children}</View>;
}

/**
 * The value has to follow its caption directly, because the tests find it as the caption's next
 * sibling.
 */
export function CaptionedValue({ caption, value }: { caption: string; value: string }) {
  return (
    <View style={styles.pair}>
      <Text style={styles.caption}>{caption}</Text>
      <Text style={styles.value}>{value}</Text>
    </View>
  );
}

export function SectionHeading({ title }: { title: string }) {
  return (
    <Text role="heading" style={globalStyles.heading3}>
      {title}
    </Text>
  );
}

interface PressableCardProps extends DebugCardProps {
  onPress: () => void;
  /**
   * Left out for plain buttons, which then carry no `aria-expanded`; true or false marks a card
   * that opens.
   */
  isExpanded?: boolean;
}

export function PressableCard({ onPress, isExpanded, children }: PressableCardProps) {
  return (
    <Pressable activeOpacity={0.6} aria-expanded={isExpanded} onPress={onPress} style={styles.card}>
      {children}
    </Pressable>
  );
}

interface ExpandableCardProps {
  caption: string;
  value: string;
  /** Asked only while the card is open. */
  details: () => string;
}

/**
 * Each card keeps its own open state, so several can be open at once. While it is open `details`
 * runs on every render, so the text follows new data from the parent; while it is closed the text
 * isn't built at all.
 */
export function ExpandableCard({ caption, value, details }: ExpandableCardProps) {
  const [isExpanded, setExpanded] = useState(false);
  return (
    <View>
      <PressableCard isExpanded={isExpanded} onPress={() => setExpanded(!isExpanded)}>
        <CaptionedValue caption={caption} value={value} />
      </PressableCard>
      {isExpanded && (
        <DebugCard>
          <MonoText>{details()}</MonoText>
        </DebugCard>
      )}
    </View>
  );
}

/** Can be selected, and so copied. */
export function MonoText({ children }: { children: string }) {
  return (
    <Text selectable style={styles.mono}>
      {children}
    </Text>
  );
}

/**
 * `pair` may shrink, so a long caption or value wraps when it shares a row, as it does beside a
 * switch.
 */
const styles = StyleSheet.create({
  card: {
    padding: spacing.md,
    borderRadius: S(8),
    borderLeftWidth: 3,
    borderLeftColor: theme.colors.primary,
    backgroundColor: theme.colors.background,
  },
  pair: { flexShrink: 1 },
  caption: { ...globalStyles.caption, color: theme.colors.textMuted },
  value: { ...globalStyles.body, ...globalStyles.textSemibold, color: theme.colors.text },
  mono: { color: theme.colors.text, fontFamily: MONO_FONT, fontSize: S(10) },
});
