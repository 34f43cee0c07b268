/*
 * Joins a streak summary to the hero. useStreakReminder supplies the reminder's state and the
 * permission sheet, and its requestRemind goes into useStreakCta, which makes one press handler
 * out of the summary's cta.
 */
import { NotificationPermissionModal } from '@/notifications/permissionSheet/NotificationPermissionModal';
import type { StreakSummary } from '@/screens/home/streaks/api/streakRecords';
import { DailyStreaksHero } from './DailyStreaksHero';
import { useStreakCta } from './useStreakCta';
import { useStreakReminder } from './useStreakReminder';

interface StreakHeroSectionProps {
  summary: StreakSummary;
  claim: () => void;
  /**
   * Dims the button whatever its action, whereas isClaimLocked only silences it.
   */
  isClaimPending: boolean;
  isClaimLocked: boolean;
}

export function StreakHeroSection({
  summary,
  claim,
  isClaimPending,
  isClaimLocked,
}: StreakHeroSectionProps) {
  const { cta, streakCount } = summary;
  const { requestRemind, isReminderSet, isPermissionModalVisible, dismissPermissionModal } =
    useStreakReminder({ streakCount });
  const onPressCta = useStreakCta({ cta, claim, remind: requestRemind });

  // A set reminder goes before the cta: the button stays even when the cta is null, with its own
  // label and disabled. With neither there is no button, so the empty label is not seen.
  return (
    <>
      <DailyStreaksHero
        coins={summary.claimableCoins}
        streakCount={streakCount}
        subtitle={summary.claimableCoinsLabel}
        streakLabel={summary.streakLabel}
        showCta={cta !== null || isReminderSet}
        ctaLabel={isReminderSet ? 'Reminder set for tomorrow' : (cta?.label ?? '')}
        ctaDisabled={cta === null || isClaimPending || isReminderSet}
        ctaLocked={isClaimLocked}
        reminderSet={isReminderSet}
        onPressCta={onPressCta}
      />
      <NotificationPermissionModal
        visible={isPermissionModalVisible}
        onDismiss={dismissPermissionModal}
      />
    </>
  );
}
