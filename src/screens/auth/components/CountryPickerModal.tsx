/*
 * Shows a searchable country list in a bottom sheet and hands the chosen country to the caller.
 * The search text lives here and is turned into a flat list on each render, in which a string is a
 * section title and an object is a country. The close button, the backdrop, a choice and a
 * downward drag all end in the same close function, which clears the search before telling the
 * parent. The parent owns the visibility, so the sheet goes away only once visible turns false.
 */
import { memo, useEffect, useState } from 'react';
import { FlatList, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Pressable } from '@/components/controls/Pressable';
import { Dialog } from '@/components/dialogs/Dialog';
import { slideUp } from '@/components/dialogs/dialogMotion';
import { TextInput } from '@/components/fields/TextInput';
import { SearchIcon } from '@/components/icons/lineIcons';
import { useAnimationCleanup } from '@/components/motion/animated';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { theme } from '@/theme/theme';
import type { Country } from '../countries';
import { type CountryListEntry, listCountries } from '../countryList';
import { styles } from '../styles';

const MOTION = { ...slideUp(), openEasing: Easing.out(Easing.cubic) };
/**
 * Either limit is enough to dismiss: the distance in layout points, or the speed in points per
 * second.
 */
const DISMISS_DISTANCE = 80;
const DISMISS_VELOCITY = 300;
/**
 * Must exceed the height of the sheet, or a part of it would still show when the slide ends.
 */
const SLIDE_OUT_DISTANCE = 1000;

interface CountryPickerModalProps {
  visible: boolean;
  onClose: () => void;
  onSelectCountry: (country: Country) => void;
  /**
   * Passed to listCountries as it is, together with the search text.
   */
  suggestedCountryCodes?: readonly string[];
}

/** For a sign-in that takes numbers of other countries. */
export function CountryPickerModal({
  visible,
  onClose,
  onSelectCountry,
  suggestedCountryCodes,
}: CountryPickerModalProps) {
  const [searchText, setSearchText] = useState('');
  const entries = listCountries(searchText, suggestedCountryCodes);
  // The search state belongs to this component, not to the dialog's content, so without the reset
  // the old text could still be there at the next opening.
  const close = () => {
    setSearchText('');
    onClose();
  };
  // The choice is reported before the close, so the parent has the country by the time onClose
  // runs.
  const select = (country: Country) => {
    onSelectCountry(country);
    close();
  };
  const { drag, sheetStyle } = useDragToDismiss(visible, close);

  return (
    <Dialog
      visible={visible}
      label="Select Country"
      motion={MOTION}
      placement="bottom"
      onClose={close}
      backdropColor={palette.black}
      backdropLabel="Close country choice"
      style={styles.countryModalPanel}
    >
      <Animated.View style={[styles.countryModalContent, sheetStyle]}>
        <GestureDetector gesture={drag}>
          <View>
            <View style={styles.countryModalHandle} />
            <View style={styles.countryModalHeader}>
              <Text role="heading" style={styles.countryModalTitle}>
                Select Country
              </Text>
              <Pressable
                activeOpacity={0.2}
                aria-label="Close"
                style={styles.countryModalCloseButton}
                onPress={close}
              >
                <Text style={styles.countryModalCloseIcon}>×</Text>
              </Pressable>
            </View>
          </View>
        </GestureDetector>
        <View style={styles.countrySearchContainer}>
          <View style={styles.countrySearchInputWrapper}>
            <View style={styles.countrySearchIcon}>
              <SearchIcon size={S(20)} color={theme.colors.textMuted} />
            </View>
            <TextInput
              autoFocus
              placeholder="Search countries"
              placeholderTextColor={theme.colors.textMuted}
              value={searchText}
              onChangeText={setSearchText}
              style={styles.countrySearchInput}
            />
          </View>
        </View>
        <FlatList
          data={entries}
          keyExtractor={keyOf}
          keyboardShouldPersistTaps="handled"
          style={styles.countryListContainer}
          renderItem={({ item }) =>
            typeof item === 'string' ? (
              <SectionHeader title={item} />
            ) : (
              <CountryListItem country={item} onPress={select} />
            )
          }
        />
      </Animated.View>
    </Dialog>
  );
}

/**
 * Titles and country codes share one key space, so no title or code may occur twice in the
 * entries.
 */
const keyOf = (entry: CountryListEntry) => (typeof entry === 'string' ? entry : entry.country_code);

function SectionHeader({ title }: { title: string }) {
  return (
    <View style={styles.countrySectionHeader}>
      <Text style={styles.countrySectionHeaderText}>{title}</Text>
      <View style={styles.countrySectionDivider} />
    </View>
  );
}

const CountryListItem = memo(function CountryListItem({
  country,
  onPress,
}: {
  country: Country;
  onPress: (country: Country) => void;
}) {
  return (
    <Pressable activeOpacity={0.2} style={styles.countryListItem} onPress={() => onPress(country)}>
      <Text style={styles.countryFlag}>{country.flag}</Text>
      <View style={styles.countryInfo}>
        <Text style={styles.countryName}>{country.name}</Text>
        <Text style={styles.countryListItemCode}>({country.country_code})</Text>
      </View>
      <Text style={styles.countryPhoneCode}>({country.phone_code})</Text>
    </Pressable>
  );
});

/**
 * The sheet follows a finger that pulls its head down, since the list below has a use of its own for
 * drags. A long or quick enough one closes the sheet.
 */
function useDragToDismiss(visible: boolean, close: () => void) {
  // A shared value lets the sheet follow the finger on the UI thread, without a React render for
  // each move.
  const offset = useSharedValue(0);
  useAnimationCleanup(offset);
  // A dismissed sheet stays at offset 1000, and would open out of sight if this didn't bring it
  // back. The reset waits for the next opening, so the sheet doesn't jump back into view while it
  // closes.
  useEffect(() => {
    if (visible) offset.set(0);
  }, [visible, offset]);

  // The pan starts only after 10 points downwards, which leaves taps on the close button alone. An
  // upward pull is clamped to 0, so the sheet never rises above its resting place.
  const drag = Gesture.Pan()
    .activeOffsetY(10)
    .onUpdate(({ translationY }) => offset.set(Math.max(0, translationY)))
    .onEnd(({ translationY, velocityY }) => {
      // A pull of 60 at speed 200 springs back; 60 at speed 500 closes, and so does a slow pull of
      // 100.
      if (translationY <= DISMISS_DISTANCE && velocityY <= DISMISS_VELOCITY) {
        offset.set(withSpring(0, { damping: 20, stiffness: 300 }));
        return;
      }
      // The sheet slides out first and close runs afterwards. The callback runs on the UI thread,
      // while close sets React state and must be scheduled on the RN thread. An interrupted slide
      // arrives with finished false and closes nothing.
      offset.set(
        withTiming(SLIDE_OUT_DISTANCE, { duration: 200 }, (finished) => {
          if (finished) scheduleOnRN(close);
        }),
      );
    });
  const sheetStyle = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
  return { drag, sheetStyle };
}
