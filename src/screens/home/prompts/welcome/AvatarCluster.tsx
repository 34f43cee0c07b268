/*
 * Places image addresses by their index in a centred row, where `SLOTS` gives size and stacking
 * and the negative margin in the styles makes the overlap. Addresses beyond the fifth are ignored.
 */
import type { Ref } from 'react';
import { View } from 'react-native';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { S } from '@/platform/display/scaling';
import { welcomeStyles as styles } from './welcomeStyles';

interface AvatarClusterProps {
  images?: readonly (string | undefined)[];
  centerAsCoin?: boolean;
  clusterRef?: Ref<View>;
}

const SLOTS = [
  { size: S(60), zIndex: 1 },
  { size: S(74), zIndex: 2 },
  { size: S(92), zIndex: 3 },
  { size: S(74), zIndex: 2 },
  { size: S(60), zIndex: 1 },
];
const CENTRE = 2;
const COIN = { size: S(96), zIndex: 4 };

/** Up to five overlapping faces, the largest in the middle. The others close up round a missing one. */
export function AvatarCluster({
  images = [],
  centerAsCoin = false,
  clusterRef,
}: AvatarClusterProps) {
  // `collapsable={false}` keeps a native view for the row, without which `clusterRef` might have
  // nothing to measure.
  return (
    <View ref={clusterRef} collapsable={false} style={styles.cluster}>
      {SLOTS.map((slot, place) => {
        // As a coin the middle place grows from S(92) to S(96), loses the round rim and shows its
        // picture uncropped.
        const isCoin = centerAsCoin && place === CENTRE;
        const { size, zIndex } = isCoin ? COIN : slot;
        return images[place] ? (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: the places are fixed.
            key={place}
            style={[styles.slot, !isCoin && styles.avatar, { width: size, height: size, zIndex }]}
          >
            <OptimizedImage
              uri={images[place]}
              resizeMode={isCoin ? 'contain' : 'cover'}
              style={styles.filling}
            />
          </View>
        ) : null;
      })}
    </View>
  );
}
