/*
 * Draws one chat language as a radio button in the shape of a card, with a glow and a coloured
 * bottom line while it is selected. It keeps no state: the parent says which card is selected and
 * learns of a press through `onSelect`.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Defs, RadialGradient, Rect, Stop } from 'react-native-svg';
import { Pressable } from '@/components/controls/Pressable';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { Text } from '@/components/text/Text';
import { linesFor, S } from '@/platform/display/scaling';
import type { ChatLanguage } from '@/services/userConfig/userConfigSchema';
import { palette } from '@/theme/palette';
import { theme } from '@/theme/theme';
import { FontFamily } from '@/theme/typography';

interface LanguageCardProps {
  option: ChatLanguage;
  isSelected: boolean;
  /**
   * Gets the option's `value`, also when the card pressed is the selected one.
   */
  onSelect: (value: string) => void;
}

/**
 * Size and inset together place the radio's centre, and the glow's `left` is worked out from both.
 * Before scaling that is 16 + (20 - 150) / 2 = -49, which puts the glow's middle at -49 + 75 = 26,
 * the same as the radio's 16 + 10.
 */
const RADIO_SIZE = S(20);
const RADIO_INSET = S(16);
const GLOW_SIZE = S(150);

/**
 * `memo` compares props by reference, so it helps as long as the parent passes the same `option`
 * and `onSelect`; a state setter as `onSelect` meets this.
 */
export const LanguageCard = memo(function LanguageCard({
  option: { value, label, description, image },
  isSelected,
  onSelect,
}: LanguageCardProps) {
  // The glow comes first in order to lie beneath the radio. The spoken name joins label and
  // description, as in "English - Hello". The line's ends are made transparent by appending `00`
  // to the primary colour, which works only while that is a six-digit hex value.
  return (
    <Pressable
      activeOpacity={0.7}
      role="radio"
      aria-checked={isSelected}
      aria-label={description ? `${label} - ${description}` : label}
      style={styles.card}
      onPress={() => onSelect(value)}
    >
      {isSelected && <Glow />}
      <View style={[styles.radio, isSelected && styles.radioSelected]}>
        {isSelected && <View style={styles.dot} />}
      </View>
      {image && (
        <View style={styles.picture}>
          <OptimizedImage
            {...(typeof image === 'string' ? { uri: image } : { source: image })}
            resizeMode="contain"
            style={StyleSheet.absoluteFill}
          />
        </View>
      )}
      <View style={styles.texts}>
        <Text numberOfLines={linesFor(1)} style={styles.label}>
          {label}
        </Text>
        {description && (
          <Text numberOfLines={linesFor(1)} style={styles.description}>
            {description}
          </Text>
        )}
      </View>
      {isSelected && (
        <LinearGradient
          colors={[`${theme.colors.primary}00`, theme.colors.primary, `${theme.colors.primary}00`]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={styles.line}
        />
      )}
    </Pressable>
  );
});

/**
 * A gradient's radius is by default half of its box, so the glow has faded out at a quarter of the
 * box's width from the centre: 37.5 of 150 before scaling. The gradient's id is fixed, which suits
 * a list where one card at a time is selected.
 */
function Glow() {
  return (
    <View style={styles.glow}>
      <Svg aria-hidden width={GLOW_SIZE} height={GLOW_SIZE}>
        <Defs>
          <RadialGradient id="language-glow">
            <Stop offset={0} stopColor={palette.error[500]} stopOpacity={0.3} />
            <Stop offset={0.5} stopColor={theme.colors.primary} stopOpacity={0} />
          </RadialGradient>
        </Defs>
        <Rect width={GLOW_SIZE} height={GLOW_SIZE} fill="url(#language-glow)" />
      </Svg>
    </View>
  );
}

/**
 * The glow is taller than a card of minimum height, and the picture's box is moved down by `S(4)`
 * past the lower edge; `overflow: 'hidden'` on the card cuts off both.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: S(60),
    paddingVertical: S(4),
    paddingHorizontal: RADIO_INSET,
    borderWidth: 1.5,
    borderColor: palette.neutral[800],
    borderRadius: theme.borderRadius.lg,
    overflow: 'hidden',
  },
  glow: {
    position: 'absolute',
    top: '50%',
    marginTop: -GLOW_SIZE / 2,
    left: RADIO_INSET + (RADIO_SIZE - GLOW_SIZE) / 2,
    pointerEvents: 'none',
  },
  radio: {
    width: RADIO_SIZE,
    height: RADIO_SIZE,
    borderRadius: RADIO_SIZE / 2,
    borderWidth: 2,
    borderColor: palette.neutral[800],
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.neutral[900],
  },
  radioSelected: { borderColor: theme.colors.primary, backgroundColor: theme.colors.primary },
  dot: { width: S(8), height: S(8), borderRadius: S(4), backgroundColor: palette.white },
  // The drawing is on the right of its box.
  texts: { flex: 1, marginLeft: S(12), marginRight: S(90), gap: S(2) },
  label: {
    fontFamily: FontFamily.basierCircle.semiBold,
    fontSize: S(15),
    color: theme.colors.text,
  },
  description: {
    fontFamily: FontFamily.basierCircle.regular,
    fontSize: S(12),
    color: theme.colors.textSecondary,
  },
  picture: { position: 'absolute', top: S(4), right: 0, bottom: -S(4), width: S(150) },
  line: { position: 'absolute', left: S(20), right: S(20), bottom: 0, height: 1.5 },
});
