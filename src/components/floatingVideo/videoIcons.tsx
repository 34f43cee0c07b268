/*
 * Draws the white icons for the video's controls at the size the caller asks for.
 */
import { Path } from 'react-native-svg';
import { Icon } from '@/components/icons/Icon';
import { LineIcon } from '@/components/icons/lineIcons';
import { palette } from '@/theme/palette';

export function SoundIcon({ size, isMuted }: { size: number; isMuted: boolean }) {
  return <Icon name={isMuted ? 'volume-off' : 'volume-high'} size={size} color={palette.white} />;
}

/**
 * The arrowheads have their corners at the outer ends, 20,4 and 4,20, and so point outwards. In
 * MinimizeIcon the corners are at 13,11 and 11,13, and the arrows point inwards.
 */
export function MaximizeIcon({ size }: { size: number }) {
  return (
    <LineIcon size={size} color={palette.white} width={2.2}>
      <Path d="M14 4h6v6M20 4l-7 7M10 20H4v-6M4 20l7-7" />
    </LineIcon>
  );
}

export function MinimizeIcon({ size }: { size: number }) {
  return (
    <LineIcon size={size} color={palette.white} width={2.2}>
      <Path d="M19 11h-6V5M13 11l7.5-7.5M5 13h6v6M11 13l-7.5 7.5" />
    </LineIcon>
  );
}

export function CloseIcon({ size }: { size: number }) {
  return (
    <LineIcon size={size} color={palette.white} width={4}>
      <Path d="M3 3l18 18M21 3 3 21" />
    </LineIcon>
  );
}
