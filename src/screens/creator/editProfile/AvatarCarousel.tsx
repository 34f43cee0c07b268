/*
 * Shows a horizontal strip with an upload button followed by round pictures, of which one can be
 * selected. Selection belongs to the parent: a tap only reports the choice, and the new
 * selectedAvatar then makes one picture grow while the former one shrinks. The component itself
 * remembers just the last selected picture that is not a preset, so that the user can go back to
 * it.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { Pressable } from '@/components/controls/Pressable';
import { radioKeys } from '@/components/controls/radioKeys';
import { CameraIcon } from '@/components/icons/CameraIcon';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { useAnimationCleanup } from '@/components/motion/animated';
import { Scroller } from '@/components/scrolling/Scroller';
import { S } from '@/platform/display/scaling';
import type { AvatarChoice } from '@/services/creator/creatorRecords';
import { palette } from '@/theme/palette';
import { spacing } from '@/theme/theme';

interface AvatarCarouselProps {
  /** The presets. */
  avatars: readonly AvatarChoice[];
  selectedAvatar: string | null;
  onSelectAvatar: (choice: AvatarChoice) => void;
  onUploadPress: () => void;
  isUploading?: boolean;
}

const UNSELECTED_SIZE = S(56);
const SELECTED_SIZE = S(72);
/**
 * What a picture gains in width and height between unselected and selected.
 */
const GROW_DELTA = SELECTED_SIZE - UNSELECTED_SIZE;
const SELECTED_BORDER_WIDTH = S(3);

/** The upload button, the user's own photo, which stays when a preset is chosen, and the presets. */
export function AvatarCarousel({
  avatars,
  selectedAvatar,
  onSelectAvatar,
  onUploadPress,
  isUploading = false,
}: AvatarCarouselProps) {
  // Pictures are matched by their image string, which also serves as the key in the list.
  const isPresetImage = (image: string) => avatars.some((preset) => preset.image === image);
  const [pinned, setPinned] = useState<string | null>(null);
  // Set during render, so the photo is in the strip from the first paint. The comparison with
  // pinned ends the repeat render. Choosing a preset fails the last test and leaves the earlier
  // photo pinned.
  if (selectedAvatar && selectedAvatar !== pinned && !isPresetImage(selectedAvatar)) {
    setPinned(selectedAvatar);
  }
  // Until the presets have loaded, one of them passes for a photo.
  const choices =
    pinned && !isPresetImage(pinned) ? [{ image: pinned, s3Key: '' }, ...avatars] : avatars;

  // The pinned photo is listed only while no preset has the same image, so it never doubles a
  // preset's key. It counts in the labels: with five presets it is "Avatar 1 of 6". The upload
  // button stays outside the radio group, as it is not one of the choices.
  return (
    <Scroller
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.items}
    >
      <Pressable
        aria-label="Upload custom avatar"
        activeOpacity={0.8}
        disabled={isUploading}
        onPress={onUploadPress}
        style={styles.upload}
      >
        {isUploading ? (
          <ActivityIndicator aria-label="Loading" size="small" color={palette.white} />
        ) : (
          <CameraIcon width={S(22)} height={S(20)} />
        )}
      </Pressable>
      <View role="radiogroup" aria-label="Avatar" style={styles.choices} {...radioKeys}>
        {choices.map((choice, index) => (
          <AvatarCarouselItem
            key={choice.image}
            name={`Avatar ${index + 1} of ${choices.length}`}
            image={choice.image}
            isSelected={choice.image === selectedAvatar}
            onPress={() => onSelectAvatar(choice)}
          />
        ))}
      </View>
    </Scroller>
  );
}

interface AvatarCarouselItemProps {
  name: string;
  image: string;
  isSelected: boolean;
  onPress: () => void;
}

function AvatarCarouselItem({ name, image, isSelected, onPress }: AvatarCarouselItemProps) {
  // Starts at its final value, so a picture that is selected on mount appears at full size without
  // animating.
  const progress = useSharedValue(isSelected ? 1 : 0);
  useAnimationCleanup(progress);
  useEffect(() => {
    const easing = Easing.out(Easing.cubic);
    progress.set(withTiming(isSelected ? 1 : 0, { duration: 220, easing }));
  }, [isSelected, progress]);

  const grown = useAnimatedStyle(() => {
    // Halfway, at 0.5, the picture has half of the extra size and half of the border width; at 0
    // there is no border at all.
    const size = UNSELECTED_SIZE + GROW_DELTA * progress.get();
    return { width: size, height: size, borderWidth: SELECTED_BORDER_WIDTH * progress.get() };
  });

  return (
    <Pressable
      role="radio"
      aria-label={name}
      aria-checked={isSelected}
      activeOpacity={0.8}
      onPress={onPress}
      style={styles.round}
    >
      <Animated.View style={[styles.round, styles.ring, grown]}>
        <OptimizedImage uri={image} style={styles.picture} />
      </Animated.View>
    </Pressable>
  );
}

/**
 * The strip has the height of a selected picture from the start, so growing does not move the form
 * below. The corner radius is half of the largest size, which keeps a picture round at every step
 * of the animation.
 */
const styles = StyleSheet.create({
  // It runs to the screen's edges, through the padding of the form.
  strip: { marginHorizontal: -spacing.md },
  items: { alignItems: 'center', gap: S(12), height: SELECTED_SIZE, paddingHorizontal: spacing.md },
  choices: { flexDirection: 'row', alignItems: 'center', gap: S(12) },
  upload: {
    alignItems: 'center',
    justifyContent: 'center',
    width: UNSELECTED_SIZE,
    height: UNSELECTED_SIZE,
    borderRadius: UNSELECTED_SIZE / 2,
    backgroundColor: palette.ctaBackground,
  },
  round: { borderRadius: SELECTED_SIZE / 2 },
  ring: { borderColor: palette.white, overflow: 'hidden' },
  picture: { flex: 1 },
});
