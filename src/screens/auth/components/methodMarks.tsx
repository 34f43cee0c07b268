/*
 * Draws the marks of the sign-in methods as inline vectors, which stay sharp at any size and load
 * no image. The icons are square, sized by one number and hidden from screen readers, since the
 * button around them carries the label. The Truecaller wordmark is wide, takes its size from a
 * style and has a label of its own, as it stands for a word of the visible text.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';

interface MarkProps {
  size: number;
}

/**
 * Four arcs of one circle run anticlockwise from the upper right, each beginning where the last
 * one ended; the fourth then adds the bar to the centre. Moving one end point opens a gap unless
 * its neighbour moves too. The colours are fixed, so there is no `color` prop.
 */
export function GoogleMark({ size }: MarkProps) {
  return (
    <Svg aria-hidden width={size} height={size} viewBox="0 0 24 24" fill="none" strokeWidth={4.2}>
      <Path stroke="#EA4335" d="M19.07 5.82A9.2 9.2 0 0 0 4.03 7.4" />
      <Path stroke="#FBBC05" d="M4.03 7.4a9.2 9.2 0 0 0 0 9.2" />
      <Path stroke="#34A853" d="M4.03 16.6a9.2 9.2 0 0 0 13.89 2.45" />
      <Path stroke="#4285F4" d="M17.92 19.05A9.2 9.2 0 0 0 21.2 12H12" />
    </Svg>
  );
}

/**
 * The colour is set on the outer element and reaches the path as `currentColor`.
 */
export function AppleMark({ size, color }: MarkProps & { color: string }) {
  return (
    <Svg aria-hidden color={color} width={size} height={size} viewBox="0 0 24 24">
      <Path
        fill="currentColor"
        d="M16.3 12.6c0-2.3 1.9-3.4 2-3.5-1.1-1.6-2.8-1.8-3.4-1.8-1.4-.1-2.8.9-3.5.9s-1.9-.8-3.1-.8c-1.6 0-3 .9-3.9 2.4-1.7 2.9-.4 7.2 1.2 9.5.8 1.2 1.8 2.5 3 2.4 1.2 0 1.7-.8 3.1-.8s1.9.8 3.2.8 2.1-1.2 2.9-2.3c.9-1.3 1.3-2.6 1.3-2.7-.1 0-2.8-1-2.8-4.1ZM14 5.7c.6-.8 1.1-1.9 1-3-.9 0-2.1.6-2.7 1.4-.6.7-1.2 1.8-1 2.9 1 .1 2.1-.5 2.7-1.3Z"
      />
    </Svg>
  );
}

/**
 * Each piece begins with an M, so the pieces join into one path without a separator.
 */
const TRUECALLER_LETTERS =
  'M4.2 3.9v8.3c0 1.7.9 2.6 2.6 2.4M1.8 7.3h4.9M11 14.7V7.3M11 10.9c0-2.3 1.4-3.7 3.6-3.6' +
  'M18 7.3v4.3c0 2 1.2 3.2 3 3.2s3-1.2 3-3.2V7.3M27.65 11h7.5a3.75 3.75 0 1 0-1.24 2.79' +
  'M44.39 8.49a3.75 3.75 0 1 0 0 5.02M47.85 11a3.75 3.75 0 1 0 7.5 0a3.75 3.75 0 1 0-7.5 0' +
  'M55.35 7.3v7.4M59.4 3v11.7M63.2 3v11.7M66.95 11h7.5a3.75 3.75 0 1 0-1.24 2.79' +
  'M78.4 14.7V7.3M78.4 10.9c0-2.3 1.4-3.7 3.6-3.6';

export function TruecallerWordmark({
  color,
  style,
}: {
  color: string;
  /**
   * Must give the size, as the drawing sets no width or height itself.
   */
  style: StyleProp<ViewStyle>;
}) {
  return (
    <Svg color={color} viewBox="0 -1 84 20" style={style} accessibilityLabel="Truecaller">
      <Path
        d={TRUECALLER_LETTERS}
        fill="none"
        stroke="currentColor"
        strokeWidth={2.2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}

/**
 * The stroke width is in view box units and grows with the icon: at a size of 48 the line is 3.8
 * wide.
 */
export function PhoneMark({ size, color }: MarkProps & { color: string }) {
  return (
    <Svg aria-hidden color={color} width={size} height={size} viewBox="0 0 24 24">
      <Path
        fill="none"
        stroke="currentColor"
        strokeWidth={1.9}
        strokeLinecap="round"
        strokeLinejoin="round"
        d="M8.2 3.5H5.4a1.9 1.9 0 0 0-1.9 2.1C4.4 13.4 10.6 19.6 18.4 20.5a1.9 1.9 0 0 0 2.1-1.9v-2.8a1.9 1.9 0 0 0-1.5-1.9l-2.6-.6a1.9 1.9 0 0 0-1.9.7l-1 1.3a13 13 0 0 1-4.8-4.8l1.3-1a1.9 1.9 0 0 0 .7-1.9L10.1 5a1.9 1.9 0 0 0-1.9-1.5Z"
      />
    </Svg>
  );
}
