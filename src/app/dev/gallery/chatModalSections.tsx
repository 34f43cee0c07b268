/*
 * Two gallery pages show the chat's challenge pieces and its overlays with fixed sample props. The
 * exported array hands both components to the gallery under their titles. State stays inside the
 * page that owns it: a button sets it, `visible` passes it to a modal, and the modal's callback
 * resets it, so leaving a page forgets what was open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/controls/Button';
import { FullScreenVideoModal } from '@/components/video/fullScreen/FullScreenVideoModal';
import { ChallengeStartedPill } from '@/screens/chat/challenge/ChallengeStartedPill';
import { FailChallengeModal } from '@/screens/chat/challenge/FailChallengeModal';
import { PointsProgressStrip } from '@/screens/chat/challenge/PointsProgressStrip';
import { WinChallengeModal } from '@/screens/chat/challenge/WinChallengeModal';
import { KaraokeTextSkeleton } from '@/screens/chat/karaoke/KaraokeTextSkeleton';
import { FeedbackChips } from '@/screens/chat/modals/rating/FeedbackChips';
import { SuccessOverlay } from '@/screens/chat/modals/sheet/SuccessOverlay';
import { spacing } from '@/theme/theme';
import type { GallerySection } from './section';

export const chatModalSections: GallerySection[] = [
  { title: 'Challenge', Content: Challenge },
  { title: 'Chat overlays', Content: ChatOverlays, staysDark: true },
];

/**
 * The five strips cover the edges of the points range: an ordinary 7 of 10, a drop from 7 to 5, a
 * fall below zero, 12 points out of 10, and a total of 0, where a plain division for the bar's
 * width would have no finite result.
 */
function Challenge() {
  // One value for both modals means that they cannot be visible together; null hides both.
  const [shown, setShown] = useState<'win' | 'fail' | null>(null);
  const [hasPill, setHasPill] = useState(true);
  const hide = () => setShown(null);
  return (
    <View style={styles.page}>
      <PointsProgressStrip currentPoints={7} totalPoints={10} />
      <PointsProgressStrip currentPoints={5} totalPoints={10} previousPoints={7} />
      <PointsProgressStrip currentPoints={-3} totalPoints={10} previousPoints={0} />
      <PointsProgressStrip currentPoints={12} totalPoints={10} />
      <PointsProgressStrip currentPoints={4} totalPoints={0} />
      <Button title="Win" onPress={() => setShown('win')} />
      <Button title="Lose with one message left" onPress={() => setShown('fail')} />
      <Button title="Fade the pill" onPress={() => setHasPill(!hasPill)} />
      <ChallengeStartedPill visible={hasPill} />
      <WinChallengeModal visible={shown === 'win'} onDismiss={hide} />
      <FailChallengeModal visible={shown === 'fail'} onDismiss={hide} messagesLeft={1} />
    </View>
  );
}

function ChatOverlays() {
  const [chips, setChips] = useState(['Story kept me hooked']);
  const [hasVideo, setHasVideo] = useState(false);
  const choice = {
    rating: 5,
    selectedChips: chips,
    // The new array replaces the old one, so one chip at most is selected, and pressing the
    // selected chip keeps it. Both `FeedbackChips` get the same `choice` and change together.
    onToggleChip: (chip: string) => setChips([chip]),
  };
  const closeVideo = () => setHasVideo(false);
  return (
    <View style={styles.page}>
      <FeedbackChips {...choice} />
      <FeedbackChips {...choice} compactMode />
      <Button title="A lost video without a bot" onPress={() => setHasVideo(true)} />
      <KaraokeTextSkeleton />
      <SuccessOverlay isLight />
      <FullScreenVideoModal
        visible={hasVideo}
        videoUrl="/media/missing.mp4"
        botName=""
        onClose={closeVideo}
        onStartTalking={closeVideo}
        showStartTalkingButton={false}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { gap: spacing.md, padding: spacing.md } });
