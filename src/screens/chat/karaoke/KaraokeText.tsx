/*
 * Lays out every word as its own text in a wrapping row and drives both its colour and the row's
 * vertical offset from the synced time. The word timings feed two animated reactions: one writes a
 * progress value for each word, the other turns the active word's share of the characters into a
 * number of lines to scroll. The measured height of the row gives the line count, which the scroll
 * needs to find its last page. Layout is measured through React state, while light and movement
 * run on shared values and need no render.
 */
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  type DerivedValue,
  interpolateColor,
  makeMutable,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import { useAnimationCleanup } from '@/components/motion/animated';
import { gradientBackground } from '@/components/surfaces/gradientBackground';
import { AnimatedText } from '@/components/text/AnimatedText';
import { Text } from '@/components/text/Text';
import { UnseenText } from '@/components/text/UnseenText';
import { M } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { FontFamily } from '@/theme/typography';
import {
  activeWordAt,
  nameWordsOf,
  scrolledLines,
  sharesBefore,
  VISIBLE_LINES,
  wordProgress,
} from './karaokeMath';
import type { KaraokeWord as WordTiming } from './wordTimings';

interface KaraokeTextProps {
  words: readonly WordTiming[];
  /** The synced time, in seconds. */
  currentTime: DerivedValue<number>;
  botName?: string;
}

// The sum, since the scaling rounds each size by itself.
export const LINE_HEIGHT = M(26) + M(2);
export const WINDOW_HEIGHT = VISIBLE_LINES * LINE_HEIGHT;
const INACTIVE_COLOR = palette.neutral[700];
const ACTIVE_COLOR = palette.neutral[0];
const SPRING = { damping: 20, stiffness: 90, mass: 1 };
const FADE = gradientBackground('linear-gradient(rgba(13, 13, 13, 0), rgba(13, 13, 13, 1))');

/** A narration's words in a window of eight lines, lit and scrolled in step with the clock. */
export function KaraokeText({ words, currentTime, botName }: KaraokeTextProps) {
  // Until the first layout the text counts as exactly one window, so nothing scrolls and no fade
  // shows. The row's height lacks the gap after its last line, which the rounding makes up for:
  // unscaled, ten lines give 10 * 26 + 9 * 2 = 278, and 278 / 28 = 9.93 becomes 10.
  const [lineCount, setLineCount] = useState(VISIBLE_LINES);
  const progresses = useWordProgresses(words, currentTime);
  const scrolling = useFollowingScroll(words, currentTime, lineCount);
  // Holds one entry per word of the name, so a later index reads undefined; the comparison with
  // true below turns that into false.
  const isName = nameWordsOf(words, botName);

  return (
    <View testID="karaoke_text" style={styles.window}>
      <UnseenText>{words.map(({ word }) => word).join(' ')}</UnseenText>
      <Animated.View
        // A screen reader would stop at each word.
        aria-hidden
        onLayout={({ nativeEvent }) =>
          setLineCount(Math.max(1, Math.round(nativeEvent.layout.height / LINE_HEIGHT)))
        }
        style={[styles.rows, scrolling]}
      >
        {progresses.map(({ index, progress }) => (
          <KaraokeWord
            key={index}
            word={words[index]?.word ?? ''}
            progress={progress}
            isName={isName[index] === true}
            isLast={index === words.length - 1}
          />
        ))}
      </Animated.View>
      {lineCount > VISIBLE_LINES && <View style={[styles.fade, FADE]} />}
    </View>
  );
}

interface KaraokeWordProps {
  word: string;
  progress: SharedValue<number>;
  /** A word of the bot's name is lit from the start. */
  isName: boolean;
  isLast: boolean;
}

const KaraokeWord = memo(function KaraokeWord({
  word,
  progress,
  isName,
  isLast,
}: KaraokeWordProps) {
  const lighting = useAnimatedStyle(() => ({
    color: interpolateColor(progress.get(), [0, 1], [INACTIVE_COLOR, ACTIVE_COLOR]),
  }));
  const text = isLast ? word : `${word} `;
  // A word of the name takes the active colour from its style and never reads its progress.
  if (isName) return <Text style={styles.word}>{text}</Text>;
  return <AnimatedText style={[styles.word, lighting]}>{text}</AnimatedText>;
});

/**
 * A value for each word. Were every word to follow the clock itself, hundreds of styles would be
 * worked out in each frame; this way only the two or three that change are.
 */
function useWordProgresses(words: readonly WordTiming[], currentTime: DerivedValue<number>) {
  const progresses = createProgresses(words.length);
  useAnimatedReaction(
    () => currentTime.get(),
    (time) => {
      for (const { index, progress } of progresses) {
        const word = words[index];
        // Worked out from the time alone, so a jump backwards dims words again as well.
        const next = word ? wordProgress(word, time) : 0;
        // Outside its own short stretch a word stays at exactly 0 or 1, so this test skips the
        // write. A word that starts at 2 s first changes after a synced time of 1.68 s.
        if (next !== progress.get()) progress.set(next);
      }
    },
  );
  return progresses;
}

/**
 * The number of words varies, and hooks may not be called in a loop, so the values are made
 * without useSharedValue.
 */
function createProgresses(length: number) {
  return Array.from({ length }, (_, index) => ({ index, progress: makeMutable(0) }));
}

function useFollowingScroll(
  words: readonly WordTiming[],
  currentTime: DerivedValue<number>,
  lineCount: number,
) {
  // Characters stand in for width here: the share before a word estimates its line. Before the
  // first word the index is -1, which finds no share and falls back to 0.
  const shares = sharesBefore(words);
  const offset = useSharedValue(0);
  useAnimationCleanup(offset);
  useAnimatedReaction(
    () => scrolledLines(shares[activeWordAt(words, currentTime.get())] ?? 0, lineCount),
    (lines, linesBefore) => {
      // The reaction runs as the clock moves, and without this test the spring would be started
      // afresh each time. With twelve lines and a share of 0.62, floor(7.44) - 4 gives 3 lines up.
      if (lines !== linesBefore) offset.set(withSpring(-lines * LINE_HEIGHT, SPRING));
    },
  );
  return useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
}

/**
 * The line height and the row gap must add up to LINE_HEIGHT, or both the line count and the
 * scroll distance go wrong.
 */
const styles = StyleSheet.create({
  window: { height: WINDOW_HEIGHT, overflow: 'hidden' },
  rows: {
    position: 'absolute',
    width: '100%',
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: M(4),
    rowGap: M(2),
    // A layer of its own, which scrolls without being painted again.
    backfaceVisibility: 'hidden',
  },
  word: {
    fontFamily: FontFamily.archivo.bold,
    fontSize: M(20),
    fontWeight: '700',
    lineHeight: M(26),
    color: ACTIVE_COLOR,
    textShadowColor: 'rgba(0, 0, 0, 0.35)',
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 2,
  },
  fade: { position: 'absolute', bottom: 0, width: '100%', height: M(64), pointerEvents: 'none' },
});
