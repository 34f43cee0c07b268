/*
 * Holds two vector drawings for the preview card: a small chat bubble and a blurred beam of light.
 * Both scale through their view boxes and are hidden from screen readers.
 */
import { useId } from 'react';
import { StyleSheet } from 'react-native';
import Svg, { Defs, FeGaussianBlur, Filter, G, LinearGradient, Path, Stop } from 'react-native-svg';
import { S, V } from '@/platform/display/scaling';

const CHAT_ICON_SIZE = S(12);
const GLOW_WIDTH = S(168);
const GLOW_HEIGHT = V(166);

export function StreakChatIcon({ size = CHAT_ICON_SIZE }: { size?: number }) {
  // In a browser, gradient ids are shared by the whole page, so each instance adds its own; with a
  // fixed id, two icons would both use the first one's gradient.
  const id = useId();
  return (
    <Svg aria-hidden width={size} height={size} viewBox="0 0 12 12">
      <Defs>
        <LinearGradient id={`bubble${id}`} x1="0" y1="0" x2="1" y2="1">
          <Stop offset="0.52" stopColor="#13B601" />
          <Stop offset="1" stopColor="#CBF4B4" />
        </LinearGradient>
        <LinearGradient id={`lines${id}`} x1="0" y1="0" x2="1" y2="0">
          <Stop offset="0" stopColor="#CBF4B4" />
          <Stop offset="1" stopColor="#FFFFFF" />
        </LinearGradient>
      </Defs>
      <Path
        fill={`url(#bubble${id})`}
        d="M6 .6a5.4 5.4 0 1 1-2.5 10.2l-2.3.6a.5.5 0 0 1-.6-.6l.6-2.3A5.4 5.4 0 0 1 6 .6Z"
      />
      <Path
        fill={`url(#lines${id})`}
        d="M4 4.3h4a.55.55 0 0 1 0 1.1H4a.55.55 0 0 1 0-1.1Zm0 2.3h2.5a.55.55 0 0 1 0 1.1H4a.55.55 0 0 1 0-1.1Z"
      />
    </Svg>
  );
}

/** A soft beam of light from above. */
export function StreakCoinGlow({ width = GLOW_WIDTH, height = GLOW_HEIGHT }) {
  const id = useId();
  // The filter region has to leave room for the blur: the beam spans y from -18 to 168 and the
  // region -46 to 196, 28 units more at each end, about twice the deviation. A tighter region
  // would cut off the soft edge.
  return (
    <Svg aria-hidden width={width} height={height} viewBox="0 0 168 166" style={styles.beam}>
      <Defs>
        <LinearGradient id={`beam${id}`} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor="#DCDCDC" />
          <Stop offset="1" stopColor="#232323" />
        </LinearGradient>
        <Filter
          id={`beamBlur${id}`}
          x={0}
          y={-46}
          width={227}
          height={242}
          filterUnits="userSpaceOnUse"
        >
          <FeGaussianBlur stdDeviation={13.5628} />
        </Filter>
      </Defs>
      <G opacity={0.4} filter={`url(#beamBlur${id})`}>
        <Path fill={`url(#beam${id})`} d="M87.8064-18H136.486L199.125 168H27.1255Z" />
      </G>
    </Svg>
  );
}

/**
 * The beam reaches outside its view box, to x = 199 of 168, so the overflow must stay visible.
 */
const styles = StyleSheet.create({ beam: { overflow: 'visible', flexShrink: 0 } });
