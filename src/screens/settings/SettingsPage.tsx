/*
 * Frames its children with the status bar setting and a header whose left icon goes back. The
 * screen is recorded under its route name, not its title, so a title can be reworded freely. It
 * has to render inside a navigator's screen, because `useRoute` throws elsewhere. Scrolling is
 * left to the children.
 */
import { useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StatusBar, View } from 'react-native';
import { Header } from '@/components/header/ScreenHeader';
import { useScreenBack } from '@/navigation/useScreenBack';
import { useScreenRecording } from '@/services/analytics/screenRecording';
import { globalStyles } from '@/theme/globalStyles';
import { theme } from '@/theme/theme';

/** What the screens of the profile stack share: header, way back, and their name for recording. */
export function SettingsPage({ title, children }: { title: string; children: ReactNode }) {
  const goBack = useScreenBack();
  useScreenRecording({ screenName: useRoute().name });

  return (
    <View style={globalStyles.container}>
      <StatusBar barStyle="light-content" backgroundColor={theme.colors.background} />
      <Header title={title} leftIcon onLeftPress={goBack} showBorder={false} />
      {children}
    </View>
  );
}
