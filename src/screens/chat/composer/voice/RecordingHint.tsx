/*
 * Draws a speech bubble with a clock, and lays the words over it as ordinary text. The role of
 * alert lets a screen reader announce it, while the drawing itself is hidden from one. Touches
 * pass through to whatever lies beneath.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, G, Path } from 'react-native-svg';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { AUDIO_CONFIG } from '@/services/audio/audioConfig';
import { HEADER_HEIGHT } from '@/theme/layout';
import { useTheme } from '@/theme/ThemeProvider';
import { themedStyles } from '@/theme/themedStyles';
import { typographyTokens } from '@/theme/typography';

/** Its tail points at the middle of the action button. */
const BUBBLE =
  'M14 .5h186a13.5 13.5 0 0 1 13.5 13.5v31a13.5 13.5 0 0 1-13.5 13.5l-6.5 7.8a2 2 0 0 1-3 0L184 58.5H14A13.5 13.5 0 0 1 .5 45V14A13.5 13.5 0 0 1 14 .5Z';

/** Tells why a recording was not sent. */
export function RecordingHint() {
  const styles = useStyles();
  const { colors } = useTheme();

  // Size and viewBox have the same proportions, so the path's units scale evenly. The tail's tip
  // is at x = 192, which is 22 from the right edge, or half of the unscaled bar height of 44.
  return (
    <View role="alert" testID="voice_recording_hint" style={styles.hint}>
      <Svg aria-hidden width={S(214)} height={S(68)} viewBox="0 0 214 68">
        <Path d={BUBBLE} fill={colors.chatRecordingBackground} stroke={colors.chatRecordingHint} />
        <Circle cx={27} cy={29.5} r={16} fill={colors.chatRecordingHint} />
        <G fill="none" stroke={colors.white} strokeWidth={1.8} strokeLinecap="round">
          <Circle cx={27} cy={31} r={7.5} />
          <Path d="M24.5 20.5h5M27 31l2.6-3.2" />
        </G>
      </Svg>
      <View style={styles.words}>
        <Text style={typographyTokens.body3Strong}>That was too short</Text>
        <Text style={typographyTokens.body3}>
          Record {AUDIO_CONFIG.minDuration} seconds or more
        </Text>
      </View>
    </View>
  );
}

/**
 * The words start at 51, clear of the clock's disc that ends at 27 + 16 = 43, and stop 9 from the
 * bottom to leave out the tail.
 */
const useStyles = themedStyles(({ spacing }) => ({
  hint: {
    position: 'absolute',
    right: spacing.md,
    bottom: S(HEADER_HEIGHT - 10),
    zIndex: 20,
    pointerEvents: 'none',
  },
  words: { ...StyleSheet.absoluteFill, left: S(51), bottom: S(9), justifyContent: 'center' },
}));
