import { NavigationRouteContext } from '@react-navigation/native';
import { type ComponentType, use, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RetryLink } from '@/components/errors/LoadFailure';
import { LostContent } from '@/components/errors/LostContent';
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
/** By now it is asked for anew by itself, but nobody has to wait. */
const RETRY_AFTER_MS = 4000;

/** A screen whose code is loaded when it is first shown, or before with `preload`. */
export function lazyScreen<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  return lazyView(load, {
    loading: (retry) => <LazyLoadingScreen onRetry={retry} />,
    lost: (retry) => <LostScreen onRetry={retry} />,
  });
}

/** Shown while the code of a screen is on its way, which may take long: it can be left. */
export function LazyLoadingScreen({ onRetry }: { onRetry?: () => void }) {
  const { background, primary } = useTheme().colors;
  const [isLate, setIsLate] = useState(false);
  const [mayRetry, setMayRetry] = useState(false);
  useTimeout(LATE_AFTER_MS, () => setIsLate(true));
  useTimeout(onRetry && !mayRetry ? RETRY_AFTER_MS : null, () => setMayRetry(true));
  const retry = () => {
    setMayRetry(false);
    onRetry?.();
  };
  return (
    <>
      <LoadingScreen backgroundColor={background} color={primary}>
        {mayRetry && <RetryLink onPress={retry} />}
      </LoadingScreen>
      {isLate && <WayBack />}
    </>
  );
}

/** The code did not arrive, and is on its way again. */
function LostScreen({ onRetry }: { onRetry: () => void }) {
  const { background } = useTheme().colors;
  return (
    <View style={[styles.screen, { backgroundColor: background }]}>
      <LostContent onRetry={onRetry} />
      <WayBack />
    </View>
  );
}

/** Where the screen's own header will have it. */
function WayBack() {
  const route = use(NavigationRouteContext);
  return route && hasWayBack(route.name) ? <HeaderBack /> : null;
}

function HeaderBack() {
  const goBack = useScreenBack();
  const { contentTop, rowSlack } = useHeaderMetrics();
  return <BackButton onPress={goBack} style={[styles.back, { top: contentTop + rowSlack }]} />;
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  back: {
    position: 'absolute',
    left: 0,
    justifyContent: 'center',
    minHeight: S(HEADER_ROW_BOX),
    paddingHorizontal: spacing.md,
  },
});
