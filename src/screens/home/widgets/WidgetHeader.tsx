import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { SectionHeader } from '@/components/cards/SectionHeader';
import { theme } from '@/theme/theme';

/** The header of a widget that reaches from edge to edge, in line with its first card. */
export function WidgetHeader(props: Omit<ComponentProps<typeof SectionHeader>, 'containerStyle'>) {
  return <SectionHeader {...props} containerStyle={styles.inset} />;
}

const styles = StyleSheet.create({ inset: { paddingHorizontal: theme.spacing.md } });
