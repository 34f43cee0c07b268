/*
 * Decides how an audio row looks, without hooks or state, from its upload facts, its track and the
 * theme. A failed upload is checked first, then one under way, and only then does playback count.
 * The result carries both the colours and the button's action, so that what the row shows and what
 * a press does cannot drift apart.
 */
import type { GlyphName } from '@/assets/icons/glyphs';
import { S } from '@/platform/display/scaling';
import { type ChatMessage, MAX_VOICE_RETRIES } from '@/services/chat/chatMessage';
import type { Theme } from '@/theme/theme';
import { formatDuration } from '@/values/formatDuration';
import { alarmColorOf } from '../alarmColor';
import type { AudioTrack } from './useAudioTrack';

/**
 * Taken from the message type, so a change to these fields there reaches the row as well.
 */
export type AudioFacts = Pick<
  ChatMessage,
  'fromBot' | 'isUploading' | 'uploadProgress' | 'uploadError' | 'retryCount'
>;

interface AudioLook {
  /** Without a glyph it shows a spinner; without an action it is disabled. */
  button: { label: string; color: string; glyph?: GlyphName; action?: 'toggle' | 'retry' };
  text: string;
  textColor: string;
  /**
   * Here progress is a share of the whole, where 1 is full, not a percentage or a time.
   */
  wave: { height: number; color: string; progress: number; progressColor: string };
}

/** An audio row whose upload has failed, is under way, or is over. */
export function audioLookOf(
  { fromBot, isUploading, uploadProgress = 0, uploadError, retryCount = 0 }: AudioFacts,
  { isPlaying, isBusy, position, duration }: Omit<AudioTrack, 'handlePlayPause'>,
  theme: Theme,
): AudioLook {
  // Comes before the upload check because both flags can be set at once. A retry count equal to
  // the maximum no longer allows a retry.
  if (uploadError) return failedLook(fromBot, retryCount < MAX_VOICE_RETRIES, theme);

  const { colors } = theme;
  const accent = fromBot ? colors.primary : colors.audioIconUser;
  const textColor = fromBot ? colors.textSecondary : colors.audioIconUser;
  const idleColor = fromBot ? colors.audioWaveformIdleBot : colors.audioWaveformIdleUser;
  // No action is given, so the row cannot be played while it is sent. The waveform serves as the
  // progress bar: an upload at 40 percent fills 0.4 of it.
  if (isUploading) {
    return {
      button: { label: 'Sending audio', color: accent },
      text: formatDuration(duration),
      textColor,
      wave: {
        height: S(14),
        color: idleColor,
        progress: uploadProgress / 100,
        progressColor: fromBot ? colors.primary : colors.audioWaveformProgressUser,
      },
    };
  }

  const color = fromBot ? colors.text : colors.audioIconUser;
  const label = isPlaying ? 'Pause audio' : 'Play audio';
  // At 12,000 of 20,000 ms a playing row shows the 8,000 left and fills 0.6 of the wave. Paused
  // there, it shows the full 20,000 but keeps the 0.6. A position past the end counts as nothing
  // left, and an unknown duration of 0 gives no progress instead of a division by zero.
  return {
    button: isBusy
      ? { label: 'Loading audio', color }
      : { label, color, glyph: isPlaying ? 'pause' : 'play', action: 'toggle' },
    text: formatDuration(isPlaying ? Math.max(0, duration - position) : duration),
    textColor,
    wave: {
      height: S(14),
      color: idleColor,
      progress: duration > 0 ? position / duration : 0,
      progressColor: accent,
    },
  };
}

/**
 * With a retry left the button has the plain colour and an action; without one it turns to the
 * alarm colour and is disabled. The text beside it has the alarm colour in both cases.
 */
function failedLook(fromBot: boolean, mayRetry: boolean, theme: Theme): AudioLook {
  const { mode, colors } = theme;
  const alarm = alarmColorOf(theme, fromBot);
  // Black cannot be read on the light mode's blue.
  const plain = !fromBot && mode === 'light' ? alarm : colors.text;
  return {
    button: mayRetry
      ? { label: 'Retry sending audio', color: plain, glyph: 'reload', action: 'retry' }
      : { label: 'Audio could not be sent', color: alarm, glyph: 'alert-circle' },
    text: mayRetry ? 'Retry' : 'Failed',
    textColor: alarm,
    wave: {
      height: S(20),
      color: fromBot ? colors.waveformError : colors.waveformUser,
      progress: 0,
      progressColor: colors.error,
    },
  };
}
