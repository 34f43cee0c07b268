/*
 * Keeps a screen's tab bar options in step with the theme and with one hidden flag. Keyboard
 * listeners, registered while the screen has focus, change the flag, and a layout effect turns
 * flag and colours into navigation options. Hiding the bar acts at once, whereas its return goes
 * through a short timer, which also takes the focus from the search field.
 */
import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { type RefObject, useLayoutEffect, useState } from 'react';
import type { TextInput } from 'react-native';
import { S } from '@/platform/display/scaling';
import { keyboard } from '@/platform/input/keyboard';
import { Timer } from '@/platform/lifecycle/Timer';
import { TAB_BAR_HEIGHT } from '@/theme/layout';
import { useTheme } from '@/theme/ThemeProvider';
import type { TabParams } from './routes';

const RETURN_DELAY_MS = 10;
const BORDER_WIDTH = 1;

/** Styles the tab bar under this screen, and hides it while the keyboard is up for the search. */
export function useTabBarGivingWay(searchFieldRef?: RefObject<TextInput | null>): void {
  const navigation = useNavigation<BottomTabNavigationProp<TabParams>>();
  const { background, border } = useTheme().colors;
  const [isHidden, setIsHidden] = useState(false);

  useLayoutEffect(() => {
    navigation.setOptions({
      tabBarStyle: {
        display: isHidden ? 'none' : 'flex',
        // The border stands on top, so that the icons stay where the other tabs have them.
        height: S(TAB_BAR_HEIGHT) + BORDER_WIDTH,
        borderTopWidth: BORDER_WIDTH,
        borderTopColor: border,
        borderBottomWidth: 0,
        backgroundColor: background,
      },
    });
  }, [navigation, isHidden, background, border]);

  useFocusEffect(() => {
    const returning = new Timer();
    const stopShown = keyboard.addListener('keyboardDidShow', () => {
      // A keyboard that comes back within the 10 ms cancels the pending return, which would
      // otherwise show the bar and blur the field.
      returning.stop();
      setIsHidden(true);
    });
    const stopHidden = keyboard.addListener('keyboardDidHide', () =>
      returning.start(RETURN_DELAY_MS, () => {
        setIsHidden(false);
        // The ref is read when the timer fires, so a field mounted after the listener was added is
        // still found.
        searchFieldRef?.current?.blur();
      }),
    );
    return () => {
      stopShown();
      stopHidden();
      returning.stop();
      setIsHidden(false);
    };
  });
}
