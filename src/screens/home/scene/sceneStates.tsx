/*
 * Holds what a tab shows in place of content: skeletons while a first or further page loads, a
 * failure with a way to retry, and a plain message for an empty tab. These components keep no
 * state; TabScene chooses between them and supplies the retry.
 */
import { StyleSheet, View } from 'react-native';
import { RetryLink } from '@/components/errors/LoadFailure';
import { OfflineIllustration } from '@/components/errors/OfflineIllustration';
import { GridTabSkeleton } from '@/components/skeletons/GridTabSkeleton';
import {
  FeaturedCardSkeleton,
  HorizontalCardsSkeleton,
  SectionTitleSkeleton,
} from '@/components/skeletons/HomeSkeleton';
import { Text } from '@/components/text/Text';
import { V } from '@/platform/display/scaling';
import { isNetworkFailure, refusalMessage } from '@/services/api/ApiError';
import { theme } from '@/theme/theme';

/**
 * The first tab gets the outline of a featured card and a row of cards, the others that of a grid.
 */
export function SceneSkeleton({ isFirstTab }: { isFirstTab: boolean }) {
  return (
    <View style={styles.skeleton}>
      {isFirstTab ? (
        <>
          <FeaturedCardSkeleton />
          <SectionTitleSkeleton />
          <HorizontalCardsSkeleton />
        </>
      ) : (
        <GridTabSkeleton />
      )}
    </View>
  );
}

/**
 * Takes no props because the list is given the component itself as its footer.
 */
export function NextPageSkeleton() {
  return (
    <View style={styles.nextPage}>
      <SectionTitleSkeleton />
      <HorizontalCardsSkeleton />
    </View>
  );
}

/**
 * `error` may be left out: the error boundary around a lone widget passes just the retry.
 */
export function FailedScene({ error, onRetry }: { error?: Error; onRetry: () => void }) {
  // A network failure has its own picture. Other failures show the message drawn from the error,
  // or the general sentence when there is none.
  if (isNetworkFailure(error)) return <OfflineIllustration onRetry={onRetry} />;
  return (
    <View style={styles.centred}>
      <Text role="alert" style={styles.failure}>
        {refusalMessage(error) ?? 'Failed to load content'}
      </Text>
      <RetryLink onPress={onRetry} />
    </View>
  );
}

export function EmptyScene({ message = 'No content available' }: { message?: string }) {
  return (
    <View style={styles.centred}>
      <Text style={styles.empty}>{message}</Text>
    </View>
  );
}

const { colors, spacing, typography } = theme;

/**
 * `overflow: 'hidden'` cuts the skeleton off at the edge of the scene when its shapes are taller
 * than the window.
 */
const styles = StyleSheet.create({
  skeleton: { flex: 1, paddingTop: V(12), overflow: 'hidden' },
  nextPage: { paddingVertical: spacing.md, gap: spacing.md },
  centred: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: spacing.xl },
  failure: { color: colors.errorText, fontSize: typography.fontSize.md, textAlign: 'center' },
  empty: { color: colors.textSecondary, fontSize: typography.fontSize.md, textAlign: 'center' },
});
