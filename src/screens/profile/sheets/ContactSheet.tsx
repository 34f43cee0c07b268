import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { GlyphName } from '@/assets/icons/glyphs';
import { Pressable } from '@/components/controls/Pressable';
import { Dialog } from '@/components/dialogs/Dialog';
import { slideUp } from '@/components/dialogs/dialogMotion';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { linesFor, S } from '@/platform/display/scaling';
import { NO_FOCUS_RING } from '@/theme/focusRing';
import { palette } from '@/theme/palette';
import { spacing, theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';

interface ContactSheetProps {
  visible: boolean;
  label: string;
  onClose: () => void;
  /** A press on the sheet beside its controls closes it too. */
  closesOnItself?: boolean;
  children: ReactNode;
}

const MOTION = slideUp();

export function ContactSheet({
  visible,
  label,
  onClose,
  closesOnItself,
  children,
}: ContactSheetProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <Dialog
      visible={visible}
      label={label}
      motion={MOTION}
      placement="bottom"
      onClose={onClose}
      backdropColor={palette.modalBackdrop}
      style={styles.sheet}
    >
      <Pressable
        role="none"
        accessible={false}
        tabIndex={-1}
        onPress={closesOnItself ? onClose : undefined}
        style={[styles.content, { paddingBottom: spacing.lg + bottom }]}
      >
        <View style={styles.handle} />
        {children}
      </Pressable>
    </Dialog>
  );
}

export function SheetTitle({ text }: { text: string }) {
  return (
    <Text role="heading" style={styles.title}>
      {text}
    </Text>
  );
}

interface ContactOptionProps {
  icon: GlyphName;
  text: string;
  onPress: () => void;
}

export function ContactOption({ icon, text, onPress }: ContactOptionProps) {
  return (
    <Pressable activeOpacity={0.7} onPress={onPress} style={styles.option}>
      <Icon name={icon} size={S(20)} color={palette.neutral[200]} />
      <Text numberOfLines={linesFor(1)} style={styles.optionText}>
        {text}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  sheet: {
    borderTopLeftRadius: theme.borderRadius.xxl,
    borderTopRightRadius: theme.borderRadius.xxl,
    backgroundColor: theme.colors.cardBackground,
  },
  content: {
    gap: S(12),
    paddingTop: S(10),
    paddingHorizontal: spacing.md,
    cursor: 'auto',
    ...NO_FOCUS_RING,
  },
  handle: {
    alignSelf: 'center',
    width: S(36),
    height: S(4),
    borderRadius: S(2),
    backgroundColor: palette.neutral[800],
  },
  title: {
    ...typographyTokens.heading2,
    marginVertical: spacing.xs,
    textAlign: 'center',
    color: theme.colors.text,
  },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: S(12),
    padding: S(14),
    borderRadius: theme.borderRadius.lg,
    backgroundColor: palette.background,
  },
  optionText: { ...typographyTokens.body1, flex: 1, minWidth: 0, color: theme.colors.text },
});
