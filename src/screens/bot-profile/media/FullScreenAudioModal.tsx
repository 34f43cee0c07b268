/*
 * Presents one audio track on a black stage, with the bot's avatar and name, the title, a play
 * button and the seek track. The `uri` ties the parts together: the opening hook, the playing
 * state and the progress all use it to find the same track in the shared player. No playback state
 * is kept here, so the button follows the store.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { useAudioActions, useIsAudioPlaying } from '@/services/audio/audioPlaybackStore';
import { palette } from '@/theme/palette';
import { typographyTokens } from '@/theme/typography';
import { RoundButton, RoundCloseButton } from '../roundButtons';
import { AudioProgress } from './AudioProgress';
import { BlackStage } from './BlackStage';
import { useOpenTrack } from './useOpenTrack';

interface FullScreenAudioModalProps {
  visible: boolean;
  /** Also the track's id in the app's player. */
  uri: string;
  title?: string;
  botName?: string;
  botAvatar?: string | null;
  onClose: () => void;
}

export function FullScreenAudioModal({
  visible,
  uri,
  title,
  botName,
  botAvatar,
  onClose,
}: FullScreenAudioModalProps) {
  const play = useOpenTrack(uri, visible);
  // `pause` takes no id and acts on the player as a whole, so the button offers it only while this
  // `uri` is playing.
  const { pause } = useAudioActions();
  const isPlaying = useIsAudioPlaying(uri);

  // A missing name or title takes up no line, and neither does an empty one. The conditions end in
  // null because `&&` would leave an empty string directly inside a View, which React Native does
  // not allow.
  return (
    <BlackStage visible={visible} label="Audio" onClose={onClose}>
      <View style={styles.column}>
        <View style={styles.avatar}>
          <OptimizedImage
            uri={botAvatar}
            style={StyleSheet.absoluteFill}
            fallback={<Icon name="music" size={S(40)} color={palette.white} />}
          />
        </View>
        {botName ? (
          <Text numberOfLines={1} style={styles.name}>
            {botName}
          </Text>
        ) : null}
        {title ? (
          <Text numberOfLines={2} style={styles.title}>
            {title}
          </Text>
        ) : null}
        <RoundButton
          label={isPlaying ? 'Pause' : 'Play'}
          size={S(76)}
          fill={palette.thumbBadgeBackground}
          onPress={isPlaying ? () => void pause() : play}
          style={styles.play}
        >
          <Icon name={isPlaying ? 'pause' : 'play'} size={S(40)} color={palette.white} />
        </RoundButton>
        <AudioProgress uri={uri} />
      </View>
      <RoundCloseButton isLarge onPress={onClose} style={styles.close} />
    </BlackStage>
  );
}

/**
 * `as const` keeps the literal types. As plain strings the values would no longer fit the style
 * types once spread.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const;

/**
 * The close button is positioned absolutely, so it takes no room from the column, which stays
 * centred in the full height. The avatar's radius is half its side, 60 of 120, which makes it a
 * circle.
 */
const styles = StyleSheet.create({
  column: { ...centred, flex: 1, alignSelf: 'center', width: '82%' },
  avatar: {
    ...centred,
    overflow: 'hidden',
    width: S(120),
    height: S(120),
    marginBottom: S(20),
    borderRadius: S(60),
    backgroundColor: palette.neutral[900],
  },
  name: { ...typographyTokens.heading3, color: palette.white, textAlign: 'center' },
  title: {
    ...typographyTokens.body2,
    marginTop: S(4),
    color: palette.neutral[200],
    textAlign: 'center',
  },
  play: { marginTop: S(16), marginBottom: S(4) },
  close: { position: 'absolute', bottom: S(64), alignSelf: 'center' },
});
