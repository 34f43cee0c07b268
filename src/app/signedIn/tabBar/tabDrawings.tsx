/*
 * Supplies the drawings of the tabs as SVG components. Home, search and chats hand their shapes to
 * a shared frame that sets size, tint, line width and fill; the other two bring their own Svg.
 * Where a tint applies, it is set once on the Svg and reaches the shapes as currentColor.
 */
import type { ReactNode } from 'react';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { palette } from '@/theme/palette';
import { theme } from '@/theme/theme';

// The drawings of the tab bar: a line drawing at rest, a filled one while the tab is shown.

export interface TabDrawingProps {
  /**
   * Width and height only scale the result, as the coordinates inside belong to a fixed view box.
   */
  width?: number;
  height?: number;
  color?: string;
  focused?: boolean;
}

/**
 * Focus is taken out of the rest because two parts need it: the frame for its fill and the inset
 * for its colour.
 */
export function HomeDrawing({ focused, ...frame }: TabDrawingProps) {
  return (
    <Drawing {...frame} focused={focused}>
      <Path d="M3.9 11.2c0-.6.25-1.15.7-1.55l6.2-5.5a1.8 1.8 0 0 1 2.4 0l6.2 5.5c.45.4.7.95.7 1.55v6.7a2.7 2.7 0 0 1-2.7 2.7H6.6a2.7 2.7 0 0 1-2.7-2.7Z" />
      <Inset focused={focused} d="M9.4 16.4h5.2" />
    </Drawing>
  );
}

/**
 * The lines grow from 1.9 to 2.7 when selected; undefined lets the frame's default apply. The lens
 * has a faint fill, which shows only then, as the frame has no fill at rest.
 */
export function SearchDrawing({ focused, ...frame }: TabDrawingProps) {
  return (
    <Drawing {...frame} focused={focused} strokeWidth={focused ? 2.7 : undefined}>
      <Circle cx={10.9} cy={10.9} r={7.1} fillOpacity={0.25} />
      <Path d="m16.3 16.3 4.5 4.5" />
    </Drawing>
  );
}

/**
 * The text lines come after the bubble so that they are painted over its fill; placed before it,
 * they would be covered.
 */
export function ChatsDrawing({ focused, ...frame }: TabDrawingProps) {
  return (
    <Drawing {...frame} focused={focused}>
      <Path d="M6.2 3.9h11.6a3 3 0 0 1 3 3v7a3 3 0 0 1-3 3h-5.3l-4.1 3.4a.75.75 0 0 1-1.2-.6v-2.8h-1a3 3 0 0 1-3-3v-7a3 3 0 0 1 3-3Z" />
      <Inset focused={focused} d="M8 8.7h8M8 12.3h4.6" />
    </Drawing>
  );
}

/**
 * Both states take up the same area. At rest the frame is 11 by 18, and half of its stroke of 2
 * lies outside on each side, which makes 13 by 20, the size of the filled one.
 */
export function ReelsTabIcon({
  width = 24,
  height = 24,
  color = 'currentColor',
  focused = false,
}: TabDrawingProps) {
  // The left sliver is the right one mirrored: the matrix turns x into 23.75 - x, so 23 lands on
  // 0.75.
  return (
    <Svg
      aria-hidden
      color={color}
      width={width}
      height={height}
      viewBox="0 0 24 24"
      fill="currentColor"
    >
      <Path d={RIGHT_SLIVER} />
      <G transform="matrix(-1 0 0 1 23.75 0)">
        <Path d={RIGHT_SLIVER} />
      </G>
      {focused ? (
        <>
          <Rect x={5.5} y={2} width={13} height={20} rx={3} />
          <Path d="M10.5 9v6l4-3Z" fill={palette.background} />
        </>
      ) : (
        <Rect
          x={6.5}
          y={3}
          width={11}
          height={18}
          rx={2}
          fill="none"
          stroke="currentColor"
          strokeWidth={2}
        />
      )}
    </Svg>
  );
}

/**
 * Takes neither tint nor focus, as its colours are fixed; the corner radius of 14 is half the
 * height and makes a pill.
 */
export function CreateTabIcon({ width = 44, height = 28 }: { width?: number; height?: number }) {
  return (
    <Svg aria-hidden width={width} height={height} viewBox="0 0 44 28">
      <Rect width={44} height={28} rx={14} fill={palette.primary[500]} />
      <Path d="M16 14h12M22 8v12" stroke={palette.white} strokeWidth={2.4} strokeLinecap="round" />
    </Svg>
  );
}

/**
 * May stand below ReelsTabIcon, which reads it only on rendering, after the module has been
 * evaluated.
 */
const RIGHT_SLIVER =
  'M19.5 4.4c2 .2 3.5 1.5 3.5 3.3-.45 2.8-.45 5.8 0 8.6 0 1.8-1.5 3.1-3.5 3.3v-2c.9-.2 1.5-.8 1.5-1.6-.35-2.6-.35-5.4 0-8 0-.8-.6-1.4-1.5-1.6Z';

function Drawing({
  width = 24,
  height = 24,
  color = 'currentColor',
  focused = false,
  strokeWidth = 1.9,
  children,
}: TabDrawingProps & { strokeWidth?: number; children: ReactNode }) {
  return (
    <Svg
      aria-hidden
      color={color}
      width={width}
      height={height}
      viewBox="0 0 24 24"
      fill={focused ? 'currentColor' : 'none'}
      stroke="currentColor"
      strokeWidth={strokeWidth}
      strokeLinecap="round"
      strokeLinejoin="round"
    >
      {children}
    </Svg>
  );
}

/** A line inside a drawing, cut out of it once the drawing is filled. */
function Inset({ d, focused }: { d: string; focused?: boolean }) {
  // On a filled drawing, the inherited stroke would have the colour of the fill and vanish, so the
  // line takes the background's colour. At rest it inherits the frame's stroke.
  return focused ? <Path d={d} fill="none" stroke={theme.colors.background} /> : <Path d={d} />;
}
