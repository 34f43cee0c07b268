/*
 * Shows the messages of one day: a total in a card, then a row for each character. The route gives
 * the date, which selects the query, and a total already known to the page before. The first load
 * shows a skeleton or a failure with a retry, and after that the page is drawn from the reply.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import pattern from '@/assets/messagehistory/breakdown-card-pattern-bg.webp';
import { LoadFailure } from '@/components/errors/LoadFailure';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { MessageHistoryDetailSkeleton } from '@/components/skeletons/MessageHistorySkeletons';
import { Text } from '@/components/text/Text';
import type { ProfileScreenProps } from '@/navigation/routes';
import { S, V } from '@/platform/display/scaling';
import { SettingsPage } from '@/screens/settings/SettingsPage';
import { palette } from '@/theme/palette';
import { spacing, theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import { EmptyNotice } from './EmptyNotice';
import { useMessageHistoryDate } from './historyQueries';
import { CharacterRow } from './historyRows';
import { dateText } from './historyTexts';
import { OverviewLine } from './OverviewLine';

const TITLE = 'Breakdown by Character';

export function MessageHistoryDetailScreen({ route }: ProfileScreenProps<'MessageHistoryDetail'>) {
  // Without params the date is '', for which the query is not enabled. The page then skips the
  // skeleton and shows a total of 0 and the empty notice.
  const { date = '', totalCount = 0 } = route.params ?? {};
  const { data, isLoading, isLoadingError, refetch } = useMessageHistoryDate(date);

  // `isLoadingError` covers only a failure with no data to show, so a failed refetch leaves the
  // earlier figures on the page. A retry counts as loading again and brings back the skeleton.
  if (isLoading || isLoadingError) {
    return (
      <SettingsPage title={TITLE}>
        {isLoading ? (
          <MessageHistoryDetailSkeleton />
        ) : (
          <LoadFailure message="Failed to load message details" onRetry={() => refetch()} />
        )}
      </SettingsPage>
    );
  }

  const day = dateText(date);
  // Data can still be undefined here, hence the fallbacks below. An empty header text gives way to
  // the built one, but a total of 0 is kept: with 12 from the route, a reply of 0 shows 0 and a
  // reply without a total shows 12.
  const bots = data?.bots ?? [];
  return (
    <SettingsPage title={TITLE}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <OverviewLine text={data?.ui_text?.stats_header || `Stats Overview for ${day}`} day={day} />
        <View style={styles.summary}>
          <OptimizedImage source={pattern} style={StyleSheet.absoluteFill} />
          <Text testID="history_total" style={styles.total}>
            {data?.total_count ?? totalCount}
          </Text>
          <Text style={styles.caption}>Total Message sent</Text>
        </View>
        {bots.length === 0 && <EmptyNotice message="No character breakdown available" />}
        {bots.map((bot) => (
          <CharacterRow key={bot.id} bot={bot} />
        ))}
      </ScrollView>
    </SettingsPage>
  );
}

const styles = StyleSheet.create({
  content: { padding: spacing.md, paddingTop: spacing.sm },
  summary: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    minHeight: V(72),
    marginTop: S(12),
    marginBottom: spacing.sm,
    padding: S(12),
    borderRadius: S(12),
    backgroundColor: theme.colors.surface,
  },
  total: { ...typographyTokens.display2, color: palette.white },
  caption: { ...typographyTokens.body3, color: palette.neutral[300] },
});
