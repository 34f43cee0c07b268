/*
 * Buttons open the home screen's prompts one at a time, with data chosen to strain their layout:
 * very little of it or far too much. A table maps titles to functions that draw a prompt, and the
 * page calls them with `visible` and `onDismiss`. The open title is the single piece of state, set
 * by a button and cleared by the prompt.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/controls/Button';
import type { PromptProps } from '@/components/promptSheet/useDismissal';
import { baseUrl } from '@/config/buildConfig';
import { NotificationPermissionModal } from '@/notifications/permissionSheet/NotificationPermissionModal';
import { ChallengeModal } from '@/screens/home/prompts/intros/ChallengeModal';
import { ChatNovelsModal } from '@/screens/home/prompts/intros/ChatNovelsModal';
import { CoinRewardModal } from '@/screens/home/prompts/reward/CoinRewardModal';
import { WelcomeSheet } from '@/screens/home/prompts/welcome/WelcomeModal';
import { spacing } from '@/theme/theme';
import type { GallerySection } from './section';

export const homePromptSections: GallerySection[] = [
  { title: 'Home prompts', Content: HomePrompts, staysDark: true },
];

/**
 * A sentence of 54 characters, its last space included, repeated 20 times: 1080 characters.
 */
const LONG_TEXT = 'Come back tomorrow, and the day after that, for more. '.repeat(20);
const face = (slug: string) => `${baseUrl}/media/characters/${slug}.webp`;

/**
 * Has no description, while the long-text welcome below has no images, so between them they leave
 * out different optional parts.
 */
const SPARSE_WELCOME = {
  type: 'coins_v1',
  header_label: '50 Coins',
  title: 'Two faces and no coin',
  images: [face('captain-rook'), face('nani-tara')],
};

/**
 * Functions rather than finished elements, because `visible` and `onDismiss` are known only when
 * the page renders.
 */
const PROMPTS: Record<string, (props: PromptProps) => ReactNode> = {
  'Welcome with little in it': (props) => <WelcomeSheet {...props} data={SPARSE_WELCOME} />,
  'Welcome with a long text': (props) => (
    <WelcomeSheet {...props} data={{ title: 'Welcome', description: LONG_TEXT }} />
  ),
  'Reward with the server’s texts': (props) => (
    <CoinRewardModal
      {...props}
      title="A week of visits"
      subtitle={LONG_TEXT}
      ctaLabel="Collect"
      coinAmount={1500}
    />
  ),
  'Chat novels': (props) => <ChatNovelsModal {...props} />,
  Challenge: (props) => <ChallengeModal {...props} />,
  Notifications: (props) => <NotificationPermissionModal {...props} />,
};

/**
 * All the prompts stay mounted and differ in `visible`; as one title is stored, at most one is
 * open.
 */
function HomePrompts() {
  const [shown, setShown] = useState<string | null>(null);
  return Object.entries(PROMPTS).map(([title, draw]) => (
    <View key={title} style={styles.row}>
      <Button title={title} onPress={() => setShown(title)} />
      {draw({ visible: shown === title, onDismiss: () => setShown(null) })}
    </View>
  ));
}

const styles = StyleSheet.create({ row: { marginBottom: spacing.sm } });
