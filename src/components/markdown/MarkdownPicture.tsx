import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { M, S } from '@/platform/display/scaling';
import { MissingPicture } from './MissingPicture';

export interface PictureProps {
  uri: string;
  alt?: string;
}

/** A picture in its own proportions, once they are known. */
export function MarkdownPicture({ uri, alt }: PictureProps) {
  const [aspectRatio, setAspectRatio] = useState(16 / 9);
  if (!uri) {
    return (
      <View style={[styles.picture, { aspectRatio }]}>
        <MissingPicture alt={alt} />
      </View>
    );
  }
  return (
    <OptimizedImage
      uri={uri}
      aria-label={alt}
      fallback={<MissingPicture alt={alt} />}
      style={[styles.picture, { aspectRatio }]}
      onLoad={({ source: { width, height } }) => {
        if (width > 0 && height > 0) setAspectRatio(width / height);
      }}
    />
  );
}

const styles = StyleSheet.create({
  // A bubble fits its content, so a share of its width alone would be none.
  picture: {
    width: S(350),
    maxWidth: '100%',
    marginVertical: M(4),
    borderRadius: S(8),
    overflow: 'hidden',
  },
});
