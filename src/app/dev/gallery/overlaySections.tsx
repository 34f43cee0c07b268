/*
 * Opens the app's overlays from buttons: the video player, the streak celebration and a web page.
 * The web page is controlled by local state, while the videos and the celebration are started
 * through calls that live outside this component. Their two overlays get no props and are mounted
 * at the end of the same page.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FloatingVideoOverlay, PaymentSuccessOverlay } from '@/app/signedIn/Overlays';
import { Button } from '@/components/controls/Button';
import { useFloatingVideoPlayerStore } from '@/components/floatingVideo/floatingVideoPlayerStore';
import { WebViewModal } from '@/components/webView/WebViewModal';
import { baseUrl } from '@/config/buildConfig';
import { showStreakCelebration } from '@/screens/home/streaks/paymentSuccessOverlayStore';
import { spacing } from '@/theme/theme';
import type { GallerySection } from './section';

export const overlaySections: GallerySection[] = [
  { title: 'Overlays', Content: Overlays, fills: true },
];

/**
 * Both addresses are built on baseUrl, so they follow the server that the build is configured for.
 */
const video = `${baseUrl}/media/tutorial.mp4`;
const webPage = `${baseUrl}/web-sign-in`;

function Overlays() {
  const [isPageOpen, setIsPageOpen] = useState(false);
  // Each selector takes a single action out of the store, so this component does not read the
  // state of the player itself.
  const openFloating = useFloatingVideoPlayerStore((state) => state.openFloating);
  const openFullscreen = useFloatingVideoPlayerStore((state) => state.openFullscreen);
  // Passes fixed sample figures, 150 coins and a streak of 7, with null for the screen to collect
  // on. No payment or claim is made here before the call.
  const celebrate = () =>
    showStreakCelebration({ coinsCredited: 150, streakCount: 7, collectScreen: null });

  return (
    <View style={styles.fill}>
      <View style={styles.column}>
        <Button
          title="Video at home"
          style={styles.button}
          onPress={() => openFloating({ url: video, source: 'home' })}
        />
        <Button
          title="Video in a chat"
          style={styles.button}
          onPress={() => openFloating({ url: video, source: 'chat' })}
        />
        <Button
          title="Video in full screen"
          style={styles.button}
          onPress={() => openFullscreen({ url: video, source: 'home' })}
        />
        <Button title="Streak coins" style={styles.button} onPress={celebrate} />
        <Button title="Web page" style={styles.button} onPress={() => setIsPageOpen(true)} />
      </View>
      <WebViewModal
        visible={isPageOpen}
        url={webPage}
        title="Web page"
        onClose={() => setIsPageOpen(false)}
      />
      <FloatingVideoOverlay />
      <PaymentSuccessOverlay />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  column: { gap: spacing.sm, padding: spacing.md },
  button: { marginBottom: 0 },
});
