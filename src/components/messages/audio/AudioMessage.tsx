/*
 * Draws one audio row and connects its parts. useAudioTrack supplies the playback state,
 * audioLookOf turns that and the upload facts into labels, colours and progress, and the row only
 * lays them out. A press goes either to the caller's retry or to the track, as the look's action
 * says. The waveform is made from the track's id, not from the sound itself.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import Animated, { type SharedValue } from 'react-native-reanimated';
import { Pressable } from '@/components/controls/Pressable';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { Waveform } from '@/components/waveform/Waveform';
import { S } from '@/platform/display/scaling';
import { useTheme } from '@/theme/ThemeProvider';
import { themedStyles } from '@/theme/themedStyles';
import { useRedFlashBackgroundStyle } from '../bubble/scoreShake';
import { type AudioFacts, audioLookOf } from './audioLook';
import { useAudioTrack } from './useAudioTrack';
import { generateWaveformPattern } from './waveformPattern';

interface AudioMessageProps extends AudioFacts {
  /** A local path while a voice message is being sent. */
  audioUrl: string;
  /** Tells a screen reader which audio this is. */
  name: string;
  /**
   * Names the track in the player and seeds the waveform; the url stands in when it is missing or
   * empty.
   */
  messageId?: string;
  /** In milliseconds. */
  duration?: number;
  /**
   * Called in place of playback when the upload has failed and may be tried again.
   */
  onRetry?: () => void;
  /** Of the bubble's shake. */
  redFlash?: SharedValue<number>;
}

/** A voice message or a bot's audio: its button, its time and its waveform. */
export function AudioMessage({
  audioUrl,
  name,
  messageId,
  duration,
  onRetry,
  redFlash,
  ...facts
}: AudioMessageProps) {
  const styles = useStyles();
  const theme = useTheme();
  const { colors } = theme;
  // Rows that share this id share one place in the player, so it has to differ between messages.
  const trackId = messageId || audioUrl;
  // Made anew on each render, yet the bars hold still because the same id gives the same levels.
  const levels = generateWaveformPattern(trackId);
  const track = useAudioTrack(trackId, audioUrl, duration);
  // A first guess that serves until the layout reports the real width.
  const [waveWidth, setWaveWidth] = useState(S(200));

  // A look without an action disables the button, so the press handler below has only 'retry' and
  // 'toggle' to tell apart.
  const { button, text, textColor, wave } = audioLookOf(facts, track, theme);
  const backgroundColor = facts.fromBot ? colors.botBubble : colors.userBubble;

  return (
    <View testID="audio_message" style={[styles.row, { backgroundColor }]}>
      {redFlash && <Flash redFlash={redFlash} baseColor={backgroundColor} />}
      <Pressable
        aria-label={`${button.label}, ${name}`}
        disabled={!button.action}
        activeOpacity={0.7}
        style={styles.button}
        onPress={() => (button.action === 'retry' ? onRetry?.() : track.handlePlayPause())}
      >
        {button.glyph ? (
          <Icon name={button.glyph} size={S(24)} color={button.color} />
        ) : (
          <ActivityIndicator aria-label="Loading" size="small" color={button.color} />
        )}
      </Pressable>
      <Text style={[styles.time, { color: textColor }]}>{text}</Text>
      <View
        style={styles.waveArea}
        onLayout={({ nativeEvent: { layout } }) => {
          // A width of 0 is ignored, so the waveform keeps the last width it could be drawn in.
          if (layout.width > 0) setWaveWidth(layout.width);
        }}
      >
        <Waveform levels={levels} width={waveWidth} {...wave} />
      </View>
    </View>
  );
}

/**
 * A component of its own because its hook needs a shared value, which a row may lack, and hooks
 * cannot be called conditionally. It is rendered first in the row, so it lies behind the button,
 * time and waveform, and the row's hidden overflow clips it to the rounded corners.
 */
function Flash({ redFlash, baseColor }: { redFlash: SharedValue<number>; baseColor: string }) {
  const flash = useRedFlashBackgroundStyle(redFlash, baseColor);
  return <Animated.View style={[StyleSheet.absoluteFill, flash]} />;
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const useStyles = themedStyles(({ colors, borderRadius }) => ({
  row: {
    overflow: 'hidden',
    flexDirection: 'row',
    alignItems: 'center',
    gap: S(10),
    width: '100%',
    paddingVertical: S(10),
    paddingHorizontal: S(12),
    borderRadius: borderRadius.md,
  },
  button: {
    ...centred,
    width: S(36),
    height: S(36),
    borderRadius: S(18),
    backgroundColor: colors.overlayProgress,
  },
  // Figures of one width, or the waveform would twitch with every second.
  time: { minWidth: S(24), fontSize: S(12), fontWeight: '500', fontVariant: ['tabular-nums'] },
  waveArea: { ...centred, overflow: 'hidden', flex: 1 },
}));
