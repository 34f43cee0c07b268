import Svg, { Rect } from 'react-native-svg';
import { useTheme } from '@/theme/ThemeProvider';
import { type WaveformShape, waveformBars } from './waveformBars';

interface WaveformProps extends WaveformShape {
  color?: string;
  /** Of the bars within `progress`. */
  progressColor?: string;
}

/** Sound levels as a row of bars with round ends. */
export function Waveform({ color, progressColor, ...shape }: WaveformProps) {
  const { colors } = useTheme();
  const barColor = color ?? colors.primary;

  return (
    <Svg aria-hidden width={shape.width} height={shape.height}>
      {waveformBars(shape).map(({ isDone, ...bar }, place) => (
        <Rect
          // biome-ignore lint/suspicious/noArrayIndexKey: a bar is a place through which levels pass
          key={place}
          {...bar}
          rx={Math.min(bar.width, bar.height) / 2}
          fill={(isDone && progressColor) || barColor}
        />
      ))}
    </Svg>
  );
}
