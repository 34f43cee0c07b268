/*
 * Draws the rating as a group of radio buttons and reports the star that is pressed. The rating
 * comes from the caller, so a press changes nothing here until a new value arrives. At a rating of
 * 3, stars 1 and 2 are filled, star 3 is the animated face, and 4 and 5 stay grey.
 */
import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { radioKeys } from '@/components/controls/radioKeys';
import { Icon } from '@/components/icons/Icon';
import { GIVEN_STAR, LottieStar } from '@/components/ratingStars/LottieStar';
import { LOTTIE_SOURCES } from '@/components/ratingStars/ratingAnimations';
import { starsName } from '@/components/ratingStars/starsName';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';

const STARS = [1, 2, 3, 4, 5];
/**
 * Widens the touch area beyond the box without moving the stars apart.
 */
const REACH = { top: 10, bottom: 10, left: 6, right: 6 };

interface StarRatingProps {
  rating: number;
  onRate: (star: number) => void;
}

/** Five stars, of which the chosen one is the face for its rating. */
export function StarRating({ rating, onRate }: StarRatingProps) {
  // A rating of 0 also gets the first face, but it matches no star, so none is drawn.
  const face = LOTTIE_SOURCES[rating] ?? LOTTIE_SOURCES[1];
  return (
    <View role="radiogroup" aria-label="Rating" style={styles.row} {...radioKeys}>
      {STARS.map((star) => (
        <Pressable
          key={star}
          testID={`rating_star_${star}`}
          role="radio"
          aria-checked={star === rating}
          aria-label={starsName(star)}
          activeOpacity={0.7}
          hitSlop={REACH}
          onPress={() => onRate(star)}
          style={styles.box}
        >
          {star === rating && face ? (
            <LottieStar isActive lottieSource={face} />
          ) : (
            <Icon
              name="star"
              size={S(36)}
              color={star < rating ? GIVEN_STAR : palette.neutral[700]}
            />
          )}
        </Pressable>
      ))}
    </View>
  );
}

/**
 * The fixed box is larger than the icon, and keeps the row still when a star turns into a face.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: S(4), marginVertical: S(16) },
  box: { alignItems: 'center', justifyContent: 'center', width: S(44), height: S(44) },
});
