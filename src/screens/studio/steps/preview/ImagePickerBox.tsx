/*
 * Shows the chosen cover, or an invitation to choose one, in a pressable box with a caption below.
 * The caller owns the image and the busy state; the box only reports presses.
 */
import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { Loader } from '@/components/loader/Loader';
import { Text } from '@/components/text/Text';
import { linesFor, M, S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { spacing } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import { AddImageIcon } from './previewIcons';

const WIDTH = S(154);
/**
 * Makes the box 4:5: a width of 154 gives a height of 192.5, before scaling. Exported so that a
 * neighbour can match it.
 */
export const PICKER_BOX_HEIGHT = WIDTH * 1.25;

interface ImagePickerBoxProps {
  image: { url: string } | null;
  onPress(): void;
  isBusy?: boolean;
  /** Of one or two lines. */
  caption: string;
}

/**
 * Three states share the box. With an image, the picture fills it; with neither image nor work
 * under way, the icon and invitation show; while busy, the loader covers whatever is there, and so
 * has to come last. The label is set only in the first and third, as in the second the
 * invitation's own text names the button.
 */
export function ImagePickerBox({ image, onPress, isBusy = false, caption }: ImagePickerBoxProps) {
  // The split keeps at most two lines and drops the rest: 'a\nb\nc' shows a and b. The line itself
  // is the key, so the two must differ.
  return (
    <View style={styles.column}>
      <Pressable
        aria-label={image || isBusy ? 'Change cover image' : undefined}
        aria-busy={isBusy}
        activeOpacity={0.8}
        // Disabled, it would lose the focus, which comes back to it from the cropping.
        onPress={isBusy ? undefined : onPress}
        style={[styles.box, !image && styles.empty]}
      >
        {image && (
          <OptimizedImage testID="studio_cover" uri={image.url} style={StyleSheet.absoluteFill} />
        )}
        {!image && !isBusy && (
          <>
            <AddImageIcon size={S(20)} color={palette.neutral[500]} />
            <Text numberOfLines={linesFor(2)} style={styles.invitation}>
              + Update Cover Image
            </Text>
          </>
        )}
        {isBusy && <Loader size="small" color={palette.white} style={styles.busy} />}
      </Pressable>
      <View>
        {caption.split('\n', 2).map((line) => (
          <Text key={line} numberOfLines={linesFor(1)} style={styles.caption}>
            {line}
          </Text>
        ))}
      </View>
    </View>
  );
}

/**
 * The dashed border goes with a missing image, so it stays around the loader during a first
 * upload.
 */
const styles = StyleSheet.create({
  column: { width: WIDTH, gap: spacing.sm },
  box: {
    height: PICKER_BOX_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.sm,
    overflow: 'hidden',
    borderRadius: M(12),
  },
  empty: { borderWidth: S(1), borderStyle: 'dashed', borderColor: palette.neutral[800] },
  invitation: { ...typographyTokens.body4, color: palette.neutral[500], textAlign: 'center' },
  busy: { ...StyleSheet.absoluteFill, backgroundColor: palette.modalBackdrop },
  caption: { ...typographyTokens.body3, color: palette.neutral[600] },
});
