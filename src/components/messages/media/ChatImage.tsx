import { use, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { themedStyles } from '@/theme/themedStyles';
import { isInSight, SteadySightContext } from './steadySight';

interface ChatImageProps {
  uri: string;
  messageId: string;
  onImagePress?: (uri: string) => void;
  /** Names that press for a screen reader. */
  openLabel?: string;
}

/** By address: a row that a list draws again has its height at once, and moves no other. */
const knownRatios = new Map<string, number>();

/**
 * A picture in its own shape; until that is known, and for good when it fails, a 4:3 frame. One that
 * loads before a reader's eyes stays in that frame until it is drawn again.
 */
export function ChatImage({ uri, messageId, onImagePress, openLabel }: ChatImageProps) {
  const styles = useStyles();
  const [aspectRatio, setAspectRatio] = useState(() => knownRatios.get(uri));
  const frame = useRef<View>(null);
  const isSightSteady = use(SteadySightContext);

  const takeShape = async (ratio: number) => {
    knownRatios.set(uri, ratio);
    if (isSightSteady() && (await isInSight(frame.current))) return;
    setAspectRatio(ratio);
  };

  const picture = (
    <View
      ref={frame}
      testID="chat_image"
      style={[styles.frame, aspectRatio ? { aspectRatio } : styles.waiting]}
    >
      <OptimizedImage
        key={`image-${messageId}`}
        uri={uri}
        aria-label="Picture"
        resizeMode="contain"
        style={StyleSheet.absoluteFill}
        onLoad={({ source: { width, height } }) => {
          if (width > 0 && height > 0) void takeShape(width / height);
        }}
      />
    </View>
  );
  if (!onImagePress) return picture;

  return (
    <Pressable aria-label={openLabel} activeOpacity={0.9} onPress={() => onImagePress(uri)}>
      {picture}
    </Pressable>
  );
}

const useStyles = themedStyles(({ colors, borderRadius }) => ({
  frame: { overflow: 'hidden', width: '100%', borderRadius: borderRadius.xs },
  waiting: {
    aspectRatio: 4 / 3,
    borderRadius: borderRadius.md,
    backgroundColor: colors.gridItemBackground,
  },
}));
