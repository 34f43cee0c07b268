/*
 * Shows a sheet that presents chat novels, with a button to start reading and a cross in the
 * corner. Both leave through the same dismissal, and the button calls `onStartReading` before
 * that. The picture is put together from three drawings, two of them pinned around the book.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Pressable } from '@/components/controls/Pressable';
import { Icon } from '@/components/icons/Icon';
import { PromptButton } from '@/components/promptSheet/PromptButton';
import { PromptSheet } from '@/components/promptSheet/PromptSheet';
import { type PromptProps, useDismissal } from '@/components/promptSheet/useDismissal';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { spacing } from '@/theme/theme';
import { introStyles } from './introStyles';
import { ChatNovelsBookIcon, NewTextIcon, SparklingIcon } from './novelDrawings';

/** Introduces chat novels. */
export function ChatNovelsModal({
  onStartReading,
  ...prompt
}: PromptProps & { onStartReading?: () => void }) {
  const dismissal = useDismissal(prompt);
  const { bottom } = useSafeAreaInsets();
  const handleDismiss = () => dismissal.leave('close');
  // The callback comes first, so the parent has been asked for the novels before the exit begins.
  // It may be absent, and then the button only closes.
  const handleStartReading = () => {
    onStartReading?.();
    handleDismiss();
  };

  // The safe area alone is enough at the bottom, because the button, last in the flow, brings its
  // own margin of S(20). The text is a string in braces, as JSX would fold a plain line break into
  // a space. The cross comes last and so is painted over the rest. Its `hitSlop` widens 24 to 24 +
  // 2 * 10 = 44 at a scale of 1.
  return (
    <PromptSheet
      dismissal={dismissal}
      label="Introducing Chat Novels"
      stops="#33053D, #0B0002 70%"
      style={{ paddingHorizontal: spacing.md, paddingBottom: bottom }}
    >
      <View style={styles.book}>
        <ChatNovelsBookIcon />
        <View style={styles.sparkles}>
          <SparklingIcon />
        </View>
        <View style={styles.newMark}>
          <NewTextIcon />
        </View>
      </View>
      <Text role="heading" style={introStyles.title}>
        Introducing Chat <Text style={styles.accent}>Novels</Text>
      </Text>
      <Text style={[introStyles.text, styles.text]}>
        {'Explore novels that unfold like a chat.\nEvery message moves the story forward.'}
      </Text>
      <PromptButton
        title="Start reading"
        aria-label="Start reading chat novels"
        style={[introStyles.button, styles.button]}
        titleStyle={introStyles.buttonTitle}
        onPress={handleStartReading}
      />
      <Pressable aria-label="Close" hitSlop={10} style={styles.close} onPress={handleDismiss}>
        <Icon name="close" size={S(12)} color={palette.white} />
      </Pressable>
    </PromptSheet>
  );
}

/**
 * Both marks are placed from the edges of the book's view and hang out of it. "New" is 54 wide and
 * starts at -56, so it ends 2 units before the left edge. It hangs 14 below, which the book's
 * lower margin of 22 takes up.
 */
const styles = StyleSheet.create({
  close: {
    position: 'absolute',
    top: S(14),
    right: spacing.md,
    width: S(24),
    height: S(24),
    borderRadius: S(12),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#FFFFFF1A',
  },
  book: { marginTop: S(20), marginBottom: S(22) },
  sparkles: { position: 'absolute', top: S(-4), right: S(-22) },
  newMark: { position: 'absolute', bottom: S(-14), left: S(-56) },
  accent: { color: '#E544ED' },
  text: { marginTop: S(8) },
  button: { marginVertical: S(20) },
});
