/*
 * Draws the composer's icons as strokes on the shared LineIcon. The button icons hand their props
 * straight on, so their size has to arrive already scaled, while the bulb scales its own size and
 * picks its colours from the theme.
 */
import { Path, Rect } from 'react-native-svg';
import { LineIcon, type LineIconProps } from '@/components/icons/lineIcons';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { useTheme } from '@/theme/ThemeProvider';

/**
 * `width` comes after the spread, so a caller's own value for it would lose. The next three icons
 * keep the same order.
 */
export function MicrophoneIcon(props: LineIconProps) {
  return (
    <LineIcon {...props} width={2}>
      <Rect x={9} y={2.5} width={6} height={11.5} rx={3} fill="currentColor" />
      <Path d="M5 11a7 7 0 0 0 14 0M12 18v3.5" />
    </LineIcon>
  );
}

export function PaperPlaneIcon(props: LineIconProps) {
  return (
    <LineIcon {...props} width={2}>
      <Path d="M21 3 2.5 9.8l8 3.7 3.7 8ZM21 3 10.5 13.5" />
    </LineIcon>
  );
}

export function BinIcon(props: LineIconProps) {
  return (
    <LineIcon {...props} width={2}>
      <Path d="M3.5 6.5h17M9 6.5V4a1 1 0 0 1 1-1h4a1 1 0 0 1 1 1v2.5M5.5 6.5l.9 12.6a2 2 0 0 0 2 1.9h7.2a2 2 0 0 0 2-1.9l.9-12.6M10 11v5.5M14 11v5.5" />
    </LineIcon>
  );
}

export function PencilIcon(props: LineIconProps) {
  return (
    <LineIcon {...props} width={2}>
      <Path d="M17 3.5a2.5 2.5 0 0 1 3.5 3.5L8 19.5 3 21l1.5-5ZM14.5 6 18 9.5" />
    </LineIcon>
  );
}

interface BulbIconProps {
  /** Before scaling. */
  size?: number;
  /** Of the outline, unless it glows. */
  color?: string;
  glowing?: boolean;
}

/**
 * A glow wins over `color`: in the light theme a glowing bulb has a yellow 600 outline and a
 * yellow 200 fill, even if a grey was passed in.
 */
export function BulbIcon({ size = 24, color, glowing = false }: BulbIconProps) {
  const isLight = useTheme().mode === 'light';
  const plain = color ?? (isLight ? palette.neutral[900] : palette.white);
  const glow = isLight ? palette.yellow[600] : palette.yellow[400];

  return (
    <LineIcon size={S(size)} color={glowing ? glow : plain} width={2}>
      <Path
        d="M9.8 18.5c0-1.2-.4-2-1.2-2.8a5 5 0 1 1 6.8 0c-.8.8-1.2 1.6-1.2 2.8Z"
        fill={glowing ? palette.yellow[200] : 'none'}
      />
      <Path d="M10.5 21.8h3M12 2v1.5M4.9 4.9 6 6M19.1 4.9 18 6M2 12h1.5M20.5 12H22" />
    </LineIcon>
  );
}
