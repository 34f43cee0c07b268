/*
 * Draws the round picture of a comment's author, with an initial derived from the name for use in
 * place of a picture.
 */
import { StyleSheet } from 'react-native';
import { AvatarOrInitial } from '@/components/images/AvatarOrInitial';
import { palette } from '@/theme/palette';

interface CommentAvatarProps {
  uri?: string;
  name?: string;
  size: number;
}

export function CommentAvatar({ uri, name, size }: CommentAvatarProps) {
  // The letter scales with the circle: a size of 28 gives 12.6, rounded to 13.
  return (
    <AvatarOrInitial
      avatar={uri?.trim()}
      name={getInitial(name)}
      size={size}
      style={styles.circle}
      initialStyle={[styles.initial, { fontSize: Math.round(size * 0.45) }]}
    />
  );
}

/**
 * ' ada ' gives 'A'; a missing or blank name gives 'U', so the result is never empty.
 */
export function getInitial(name = ''): string {
  return name.trim().charAt(0).toUpperCase() || 'U';
}

const styles = StyleSheet.create({
  circle: { backgroundColor: palette.neutral[900] },
  initial: { color: palette.white, fontWeight: '700' },
});
