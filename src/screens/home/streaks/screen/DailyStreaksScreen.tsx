/*
 * Shows the daily streaks screen, with a header, a body and a layer for flying coins. One
 * controller hook supplies everything: `flight` stays with the screen, and the rest goes to
 * `Body`, which picks between the loading, the failed and the filled view.
 */
import { ActivityIndicator, StatusBar, StyleSheet, View } from 'react-native';
import { CoinFlightLayer } from '@/components/coinFlight/CoinFlightLayer';
import { RetryLink } from '@/components/errors/LoadFailure';
import { Header } from '@/components/header/ScreenHeader';
import { Text } from '@/components/text/Text';
import type { ScreenProps } from '@/navigation/routes';
import { useScreenBack } from '@/navigation/useScreenBack';
import { palette } from '@/theme/palette';
import { spacing } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import { StreakHeroSection } from './hero/StreakHeroSection';
import { StreakTimelinePageLoader } from './status/StreakTimelinePageLoader';
import { DailyStreakTimelineList } from './timeline/DailyStreakTimelineList';
import { type DailyStreaksController, useDailyStreaksScreen } from './useDailyStreaksScreen';

export function DailyStreaksScreen({ route }: ScreenProps<'DailyStreaks'>) {
  const goBack = useScreenBack();
  // The route may come without params, in which case the hook is given null as the source.
  const { flight, ...body } = useDailyStreaksScreen(route.params?.source ?? null);

  // The coin layer comes last, so it is painted over the header and the body, and it is mounted
  // only while a flight has a source. The test is against null because an index of 0 is a source
  // too. The header stays in place in all states of the body, with its fallback title while no
  // label is there.
  return (
    <View style={styles.screen}>
      <StatusBar backgroundColor={palette.neutral[1000]} barStyle="light-content" />
      <Header
        title={body.data.headerLabel ?? 'Daily Streaks'}
        leftIcon
        onLeftPress={goBack}
        showBorder={false}
      />
      <Body {...body} />
      {flight.flightSourceIndex !== null && (
        <CoinFlightLayer coins={flight.coinSprites} layerRef={flight.layerRef} />
      )}
    </View>
  );
}

function Body({ data, hero, timeline, pageLoader }: Omit<DailyStreaksController, 'flight'>) {
  // Checked first, so the spinner wins over an error flag that is set at the same time, for
  // instance if a retry counts as loading.
  if (data.isLoading) {
    return (
      <View style={styles.centred}>
        <ActivityIndicator accessibilityLabel="Loading" size="large" color={palette.neutral[0]} />
      </View>
    );
  }
  // Ineligibility decides the text if both flags are set, but the retry link depends on the error
  // alone. An account that is merely ineligible gets no link.
  if (data.isIneligible || data.isError) {
    return (
      <View style={styles.centred}>
        <Text style={styles.message}>
          {data.isIneligible
            ? 'Daily streaks are not available on your account yet.'
            : "Couldn't load your streak. Pull back and try again."}
        </Text>
        {data.isError && <RetryLink onPress={() => void data.refetch()} />}
      </View>
    );
  }
  // The hero needs a summary and is left out without one, while the timeline and its page loader
  // are shown either way.
  return (
    <>
      {data.summary && <StreakHeroSection summary={data.summary} {...hero} />}
      <View style={styles.timeline}>
        <DailyStreakTimelineList {...timeline} />
        <StreakTimelinePageLoader {...pageLoader} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.neutral[1000] },
  centred: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.xl,
  },
  message: { ...typographyTokens.body1Demi, textAlign: 'center', color: palette.neutral[400] },
  timeline: { flex: 1 },
});
