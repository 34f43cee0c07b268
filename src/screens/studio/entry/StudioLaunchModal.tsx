/*
 * Presents the studio's introduction as a bottom sheet with a title, a scrolling list of items and
 * one button. Closing takes two stages: a local flag hides the dialog first, and the host hears of
 * it through `onDismiss` only once the dialog has closed. The host then sets `visible` to false,
 * which clears the flag and readies the sheet for its next opening. The button follows the same
 * path after it has called `onStartCreating`.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Pressable } from '@/components/controls/Pressable';
import { Dialog } from '@/components/dialogs/Dialog';
import { CircleCloseIcon } from '@/components/icons/CircleCloseIcon';
import { useWindowHeight } from '@/components/layout/useWindowHeight';
import { Text } from '@/components/text/Text';
import { MAX_COLUMN_WIDTH, S } from '@/platform/display/scaling';
import { DEFAULT_CTA_HEIGHT } from '@/theme/layout';
import { palette } from '@/theme/palette';
import { theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import { HighlightedText } from './HighlightedText';
import { StudioLaunchModalRow } from './StudioLaunchModalRow';
import type { StudioPopupContent } from './studioPopup';

interface StudioLaunchModalProps {
  visible: boolean;
  content: StudioPopupContent;
  /** The user closed the sheet and it has left; the host sets `visible` to false here. */
  onDismiss: () => void;
  /**
   * Called before the sheet begins to leave, so `onDismiss` still follows it.
   */
  onStartCreating?: () => void;
}

/** The sheet that introduces the studio. */
export function StudioLaunchModal({
  visible,
  content,
  onDismiss,
  onStartCreating,
}: StudioLaunchModalProps) {
  // Serves as the starting offset of the motion, so the sheet comes in from a full window height
  // below its place.
  const height = useWindowHeight();
  const { bottom } = useSafeAreaInsets();
  // True from the user's wish to close until the host has set `visible` to false.
  const [isClosing, setIsClosing] = useState(false);
  // Resets during render, which React allows under a condition that the update itself makes false.
  // If the flag stayed set, `visible && !isClosing` would keep the sheet hidden the next time the
  // host shows it.
  if (isClosing && !visible) setIsClosing(false);
  const close = () => setIsClosing(true);
  const start = () => {
    // A second press while the sheet is leaving must not start another story.
    if (isClosing) return;
    onStartCreating?.();
    close();
  };

  // `onClosed` is passed only when the user closed the sheet. When the host itself sets `visible`
  // to false, the flag is not set and `onDismiss` is not called.
  return (
    <Dialog
      visible={visible && !isClosing}
      label={content.title}
      motion={{ openMs: 300, closeMs: 250, from: { y: height } }}
      placement="bottom"
      onClose={close}
      onClosed={isClosing ? onDismiss : undefined}
      backdropColor="rgba(0, 0, 0, 0.7)"
      style={[styles.sheet, { paddingBottom: S(20) + bottom }]}
    >
      <View style={styles.header}>
        <HighlightedText
          text={content.title}
          highlight={content.titleHighlight}
          style={styles.title}
          highlightStyle={styles.titleHighlight}
        />
        <Pressable aria-label="Close" hitSlop={12} style={styles.close} onPress={close}>
          <CircleCloseIcon size={S(24)} circleFill={palette.neutral[900]} xFill={palette.white} />
        </Pressable>
      </View>
      {content.subtitle && (
        <HighlightedText
          text={content.subtitle}
          highlight={content.subtitleHighlight}
          style={styles.subtitle}
          highlightStyle={styles.subtitleHighlight}
        />
      )}
      <ScrollView style={styles.card} contentContainerStyle={styles.rows}>
        {content.items.map((item, index) => (
          <StudioLaunchModalRow
            // biome-ignore lint/suspicious/noArrayIndexKey: two items may have the same title
            key={index}
            item={item}
            isLast={index === content.items.length - 1}
          />
        ))}
      </ScrollView>
      <Pressable
        activeOpacity={0.8}
        aria-label={content.ctaLabel}
        style={styles.cta}
        onPress={start}
      >
        <Text style={styles.ctaLabel}>{content.ctaLabel}</Text>
      </Pressable>
    </Dialog>
  );
}

/**
 * The sheet may grow no higher than its parent. The card does not stretch to fill it (`flexGrow:
 * 0`), so a short list leaves no empty space, and a long one scrolls while the header and button
 * stay in view.
 */
const styles = StyleSheet.create({
  sheet: {
    width: '100%',
    maxWidth: MAX_COLUMN_WIDTH,
    maxHeight: '100%',
    alignSelf: 'center',
    paddingHorizontal: S(16),
    paddingTop: S(20),
    borderTopLeftRadius: S(16),
    borderTopRightRadius: S(16),
    backgroundColor: theme.colors.background,
  },
  header: { flexDirection: 'row', alignItems: 'flex-start', gap: S(12) },
  // A browser would not shrink it below its longest word, and push the close button out.
  title: { ...typographyTokens.display3, flex: 1, minWidth: 0, color: palette.white },
  titleHighlight: { color: theme.colors.primary },
  close: { marginTop: S(4) },
  subtitle: { ...typographyTokens.body2, marginTop: S(4), color: theme.colors.textSecondary },
  subtitleHighlight: { ...typographyTokens.body2Strong, color: palette.white },
  card: {
    flexGrow: 0,
    marginTop: S(20),
    borderRadius: S(16),
    backgroundColor: palette.background,
  },
  rows: { padding: S(16) },
  cta: {
    minHeight: DEFAULT_CTA_HEIGHT,
    marginTop: S(20),
    borderRadius: S(12),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.white,
  },
  ctaLabel: { ...typographyTokens.body1Strong, color: palette.black },
});
