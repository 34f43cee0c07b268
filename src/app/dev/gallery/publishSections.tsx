/*
 * Shows the success card of a published story twice, side by side, with the sample banner as its
 * picture. The cards differ in showPrivatePill alone, so whatever differs between them on the
 * screen comes from that prop.
 */
import { StyleSheet, View } from 'react-native';
import { STUDIO_SUCCESS_SAMPLE_BANNER } from '@/config/studioPictures';
import { SuccessStoryCard } from '@/screens/studio/success/SuccessStoryCard';
import { spacing } from '@/theme/theme';
import type { GallerySection } from './section';

export const publishSections: GallerySection[] = [
  { title: 'Published without a cover', Content: SampleCovers, staysDark: true },
];

/** The wizard publishes no story without a cover. */
function SampleCovers() {
  return (
    <View style={styles.row}>
      <SuccessStoryCard uri={STUDIO_SUCCESS_SAMPLE_BANNER} showPrivatePill={false} compact />
      <SuccessStoryCard uri={STUDIO_SUCCESS_SAMPLE_BANNER} showPrivatePill compact />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: spacing.sm } });
