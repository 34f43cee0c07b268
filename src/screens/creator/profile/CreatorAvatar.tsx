/*
 * Gives the shared avatar component a creator's picture and a name trimmed and upper-cased for the
 * initial.
 */
import { AvatarOrInitial } from '@/components/images/AvatarOrInitial';
import { M } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { typographyTokens } from '@/theme/typography';

interface CreatorAvatarProps {
  uri?: string | null;
  name: string;
  size: number;
}

/**
 * The letter grows with the disc: a `size` of 70 gives a font size of M(28).
 */
export function CreatorAvatar({ uri, name, size }: CreatorAvatarProps) {
  return (
    <AvatarOrInitial
      avatar={uri}
      name={name.trim().toUpperCase()}
      size={size}
      style={{ backgroundColor: palette.neutral[900] }}
      initialStyle={{
        fontFamily: typographyTokens.heading1.fontFamily,
        fontSize: M(size / 2.5),
        color: palette.white,
      }}
    />
  );
}
