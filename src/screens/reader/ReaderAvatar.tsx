/*
 * Draws an avatar whose corner radius and initial follow from its size: a size of 40 gives a
 * radius of 20 and a letter of 18.
 */
import { StyleSheet } from 'react-native';
import { AvatarOrInitial } from '@/components/images/AvatarOrInitial';
import { theme } from '@/theme/theme';
import { FontFamily } from '@/theme/typography';

interface ReaderAvatarProps {
  avatar?: string | null;
  name?: string;
  size: number;
  /** Without it the picture is round. */
  radius?: number;
}

/**
 * A radius of 0 is kept and gives square corners.
 */
export function ReaderAvatar({ radius, ...props }: ReaderAvatarProps) {
  const { size } = props;
  return (
    <AvatarOrInitial
      {...props}
      style={[styles.ground, { borderRadius: radius ?? size / 2 }]}
      initialStyle={[styles.initial, { fontSize: 0.45 * size }]}
    />
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: theme.colors.gray },
  initial: { fontFamily: FontFamily.basierCircle.semiBold },
});
