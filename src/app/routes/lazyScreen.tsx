import { NavigationRouteContext } from '@react-navigation/native';
import { type ComponentType, type ReactNode, use, useState } from 'react';
import { StyleSheet } from 'react-native';
import { BackButton } from '@/components/header/BackButton';
import { HEADER_ROW_BOX, useHeaderMetrics } from '@/components/header/headerMetrics';
import { useTimeout } from '@/components/lifecycle/useTimeout';
import { LoadingScreen } from '@/components/loader/LoadingScreen';
import { lazyView } from '@/components/loader/lazyView';
import { hasWayBack } from '@/navigation/stack/hasWayBack';
import { useScreenBack } from '@/navigation/useScreenBack';
import { S } from '@/platform/display/scaling';
import { useTheme } from '@/theme/ThemeProvider';
import { spacing } from '@/theme/theme';

/** By then the code would be there, if the network were sound. */
const LATE_AFTER_MS = 1000;

/** A screen whose code is loaded when it is first shown, or before with `preload`. */
export function lazyScreen<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  placeholder: ReactNode = <LazyLoadingScreen />,
) {
  return lazyView(load, placeholder);
}

/** Shown while the code of a screen is on its way, which may take long: it can be left. */
export function LazyLoadingScreen() {
  const { background, primary } = useTheme().colors;
  const route = use(NavigationRouteContext);
  return (
    <>
      <LoadingScreen backgroundColor={background} color={primary} />
      {route && hasWayBack(route.name) && <WayBack />}
    </>
  );
}

/** Where the screen's own header will have it. */
function WayBack() {
  const goBack = useScreenBack();
  const { contentTop, rowSlack } = useHeaderMetrics();
  const [isLate, setIsLate] = useState(false);
  useTimeout(LATE_AFTER_MS, () => setIsLate(true));
  if (!isLate) return null;
  return <BackButton onPress={goBack} style={[styles.back, { top: contentTop + rowSlack }]} />;
}

const styles = StyleSheet.create({
  back: {
    position: 'absolute',
    left: 0,
    justifyContent: 'center',
    minHeight: S(HEADER_ROW_BOX),
    paddingHorizontal: spacing.md,
  },
});
