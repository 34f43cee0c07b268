/*
 * Draws shimmering bars in the rough shape of a profile while it loads: the hero, two title lines,
 * a row of tags, a block and some lines of text.
 */
import { StyleSheet, View } from 'react-native';
import { ShimmerBar, type ShimmerBarProps } from '@/components/skeletons/ShimmerBar';
import { S, V } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { HERO_HEIGHT } from '../sections/reveal';

/**
 * The widths also serve as React keys, here and in the list below, so no value may occur twice
 * within a list.
 */
const TAG_WIDTHS = [S(64), S(80), S(56)];
const LINE_WIDTHS = ['100%', '92%', '96%', '60%'] as const;

export function ProfileSkeleton() {
  // Announced as one loading indicator, since the bars themselves say nothing to a screen reader.
  return (
    <View testID="bot_profile_skeleton" role="progressbar" aria-label="Loading">
      <Bar width="100%" height={HERO_HEIGHT - S(100)} borderRadius={0} />
      <View style={styles.body}>
        <View style={styles.lines}>
          <Bar width={S(180)} height={V(20)} />
          <Bar width={S(120)} height={V(14)} />
        </View>
        <View style={styles.tags}>
          {TAG_WIDTHS.map((width) => (
            <Bar key={width} width={width} height={V(24)} borderRadius={V(12)} />
          ))}
        </View>
        <Bar width="100%" height={V(56)} borderRadius={S(12)} />
        <View style={styles.lines}>
          {LINE_WIDTHS.map((width) => (
            <Bar key={width} width={width} height={V(12)} />
          ))}
        </View>
      </View>
    </View>
  );
}

/**
 * The colour comes after the spread, so it wins over any backgroundColor a caller passes and all
 * bars look alike.
 */
function Bar(bar: ShimmerBarProps) {
  return <ShimmerBar {...bar} backgroundColor={palette.neutral[900]} />;
}

const styles = StyleSheet.create({
  body: { gap: V(16), padding: S(16) },
  lines: { gap: V(8) },
  tags: { flexDirection: 'row', gap: S(6) },
});
