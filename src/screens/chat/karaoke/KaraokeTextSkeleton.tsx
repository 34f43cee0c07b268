/*
 * Draws a centred column of shimmer bars as tall as the karaoke text's window, where a bar and the
 * gap below it take up one line of that text.
 */
import { StyleSheet, View } from 'react-native';
import { ShimmerBar } from '@/components/skeletons/ShimmerBar';
import { M } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { LINE_HEIGHT, WINDOW_HEIGHT } from './KaraokeText';

/**
 * Each width is also the key of its bar, so no two may be equal.
 */
const WIDTHS = ['85%', '70%', '90%', '60%', '80%', '50%'] as const;
const BAR_HEIGHT = M(16);

export function KaraokeTextSkeleton() {
  return (
    <View testID="karaoke_skeleton" style={styles.window}>
      {WIDTHS.map((width) => (
        <ShimmerBar
          key={width}
          width={width}
          height={BAR_HEIGHT}
          borderRadius={6}
          backgroundColor={palette.background}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  window: { alignItems: 'center', gap: LINE_HEIGHT - BAR_HEIGHT, height: WINDOW_HEIGHT },
});
