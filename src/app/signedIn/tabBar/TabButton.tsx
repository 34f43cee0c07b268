import type { ComponentType } from 'react';
import { Platform, type PressableProps, StyleSheet } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { theme } from '@/theme/theme';
import { FontFamily } from '@/theme/typography';
import type { TabDrawingProps } from './tabDrawings';
import { useTotalUnreadCount } from './tabIcons';

export interface TabButtonProps {
  label: string;
  /** What is read out, if more than the label. */
  'aria-label'?: string;
  Icon: ComponentType<TabDrawingProps>;
  isSelected: boolean;
  onPress: () => void;
}

const ICON_SIZE = S(25);
const RIPPLE: PressableProps['android_ripple'] = {
  borderless: true,
  color: 'rgba(255, 255, 255, 0.32)',
};

/** A tab of the bar: a drawing with its name below, both in the bar's tint. */
export function TabButton({
  label,
  'aria-label': spokenLabel = label,
  Icon,
  isSelected,
  onPress,
}: TabButtonProps) {
  const color = isSelected ? theme.colors.text : theme.colors.textMuted;
  return (
    <Pressable
      // VoiceOver does not tell of a press on a "tab".
      role={Platform.OS === 'ios' ? 'button' : 'tab'}
      aria-label={spokenLabel}
      aria-selected={isSelected}
      accessibilityLargeContentTitle={label}
      accessibilityShowsLargeContentViewer
      android_ripple={RIPPLE}
      onPress={onPress}
      style={styles.tab}
    >
      <Icon width={ICON_SIZE} height={ICON_SIZE} color={color} focused={isSelected} />
      <Text style={[styles.label, { color }]} numberOfLines={1} adjustsFontSizeToFit>
        {label}
      </Text>
    </Pressable>
  );
}

/** Reads the badge out too. It alone follows the count, which can change many times a second. */
export function ChatsTabButton(props: TabButtonProps) {
  const unread = useTotalUnreadCount();
  const spokenLabel = unread > 0 ? `${props.label}, ${unread} unread` : props.label;
  return <TabButton {...props} aria-label={spokenLabel} />;
}

const styles = StyleSheet.create({
  tab: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: S(4),
    // None at the sides: enlarged, the longest label needs the whole width.
    paddingVertical: 5,
    // Inside the tab: the bar would cut the focus ring off.
    outlineOffset: -3,
  },
  label: { fontFamily: FontFamily.basierCircle.medium, fontSize: S(10) },
});
