/*
 * Shows who made the story, as one row with picture, name, badge and an optional line of details.
 * The data comes ready for display from the view model, and the whole row is a single press
 * target. What a press does is up to the parent, which may also pass no action.
 */
import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { VerifiedBadge } from '@/components/icons/VerifiedBadge';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { Text } from '@/components/text/Text';
import { linesFor, S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { typographyTokens } from '@/theme/typography';
import type { CreatorView } from '../data/botProfileViewModel';
import { SectionCard } from './SectionCard';

interface ProfileCreatorProps {
  creator: CreatorView;
  /**
   * Left out when there is no creator page to open. The row is then still drawn, but disabled.
   */
  onPress?: () => void;
}

export function ProfileCreator({ creator, onPress }: ProfileCreatorProps) {
  // The details are compared with the empty string, so a creator without any gets no blank line
  // under the name.
  return (
    <SectionCard title="Story Creator">
      <Pressable
        testID="profile_creator"
        activeOpacity={0.8}
        disabled={!onPress}
        onPress={onPress}
        style={styles.row}
      >
        <OptimizedImage uri={creator.avatar} style={styles.avatar} />
        <View style={styles.texts}>
          <View style={styles.nameLine}>
            <Text numberOfLines={linesFor(1)} style={styles.name}>
              {creator.name}
            </Text>
            <VerifiedBadge verified={creator.verified} size={S(13)} />
          </View>
          {creator.meta !== '' && <Text style={styles.meta}>{creator.meta}</Text>}
        </View>
      </Pressable>
    </SectionCard>
  );
}

/**
 * `flex: 1` gives the texts the width that the picture leaves. The name may shrink within it, so a
 * long one is cut off before it can push the badge out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: S(12), paddingVertical: S(4) },
  avatar: { width: S(44), height: S(44), borderRadius: S(22) },
  texts: { flex: 1 },
  nameLine: { flexDirection: 'row', alignItems: 'center', gap: S(4) },
  name: { ...typographyTokens.body2Strong, flexShrink: 1, color: palette.white },
  meta: { ...typographyTokens.body3, color: palette.neutral[500] },
});
