/*
 * Frames the image or video of one tip at full width, with the height following from its aspect
 * ratio, and clips whatever reaches beyond.
 */
import { StyleSheet, View } from 'react-native';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import {
  PromptTipVideo,
  type PromptTipVideoProps,
} from '@/screens/studio/steps/prompt/tipVideo/PromptTipVideo';
import { palette } from '@/theme/palette';
import { resolveAspect } from './promptTipRows';

interface PromptTipMediaProps extends PromptTipVideoProps {
  type: 'image' | 'video';
  /** Width divided by height. */
  aspect: number | null;
}

export function PromptTipMedia({ type, aspect, ...media }: PromptTipMediaProps) {
  // The address is the key of the video, so another address mounts a new player with a fresh
  // playhead, pause and mute state.
  return (
    <View
      testID={`prompt_tip_${type}`}
      style={[styles.frame, { aspectRatio: resolveAspect(aspect) }]}
    >
      {type === 'video' ? (
        <PromptTipVideo key={media.url} {...media} />
      ) : (
        <OptimizedImage uri={media.url} style={StyleSheet.absoluteFill} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { width: '100%', overflow: 'hidden', backgroundColor: palette.black },
});
