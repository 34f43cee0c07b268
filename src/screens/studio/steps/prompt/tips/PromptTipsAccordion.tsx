/*
 * Shows the studio's prompt tips as a card whose header folds and unfolds a body of rows. The rows
 * come from mapPromptTipRows, the open state feeds a progress value, and two animated styles turn
 * that value into the chevron's rotation and the clip's height. The height needs a measurement
 * first, so the body starts in normal flow and is lifted out of it once onLayout has reported a
 * real height.
 */
import { useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { Pressable } from '@/components/controls/Pressable';
import { useOpenProgress } from '@/components/dialogs/useOpenProgress';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { M } from '@/platform/display/scaling';
import { useStudioPrerequisite } from '@/screens/studio/api/prerequisite';
import { palette } from '@/theme/palette';
import { spacing } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import { PromptTipMedia } from './PromptTipMedia';
import { PromptTipRow } from './PromptTipRow';
import { mapPromptTipRows, type TipRow } from './promptTipRows';

const EASE_OUT = Easing.out(Easing.cubic);
const FOLDING = { openMs: 240, closeMs: 240, openEasing: EASE_OUT, closeEasing: EASE_OUT };

export function PromptTipsAccordion() {
  const { promptTips } = useStudioPrerequisite();
  // A missing prerequisite and a missing list both become null here. An empty list stays empty and
  // leaves the card with its header alone.
  const rows = mapPromptTipRows(promptTips?.items ?? null);
  const title = promptTips?.title ?? 'How to write a great prompt';
  const subtitle = promptTips?.subtitle ?? 'Want to create Your story By yourself?';

  const [isExpanded, setExpanded] = useState(true);
  // Goes to true once and stays there. From then on the body is positioned absolutely and no
  // longer gives the clip its height.
  const [isMeasured, setMeasured] = useState(false);
  const { isRendered, progress } = useOpenProgress(isExpanded, FOLDING, 1);
  // Zero stands for "not measured yet".
  const bodyHeight = useSharedValue(0);

  const measureBody = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // A zero height would read as an unmeasured body and put the clip back to 'auto', so the last
    // real height is kept.
    if (layout.height <= 0) return;
    // Later layouts arrive here too, so a body that grows while open takes the clip with it.
    bodyHeight.set(layout.height);
    setMeasured(true);
  };

  // Progress 0 leaves the chevron pointing down, 0.5 turns it by 90 degrees and 1 points it up.
  const turning = useAnimatedStyle(() => ({
    transform: [{ rotate: `${progress.get() * 180}deg` }],
  }));
  // A measured body of 300 at progress 0.5 gives a clip 150 high at half opacity.
  const folding = useAnimatedStyle(() => ({
    height: bodyHeight.get() > 0 ? bodyHeight.get() * progress.get() : 'auto',
    opacity: progress.get(),
  }));

  // Only the clip's content depends on isRendered. The measured height lives in this component and
  // outlasts that content, so the next opening already knows how far to grow.
  return (
    <View style={styles.card}>
      <Pressable
        aria-expanded={isExpanded}
        style={styles.header}
        onPress={() => setExpanded((wasExpanded) => !wasExpanded)}
      >
        <View style={styles.headings}>
          <View style={styles.titleLine}>
            <Icon name="auto-fix" size={M(14)} color={palette.neutral[400]} />
            <Text style={styles.title}>{title}</Text>
          </View>
          <Text style={styles.subtitle}>{subtitle}</Text>
        </View>
        <Animated.View style={turning}>
          <Icon name="chevron-down" size={M(22)} color={palette.white} />
        </Animated.View>
      </Pressable>
      {rows.length > 0 && (
        <Animated.View style={[styles.clip, folding]}>
          {isRendered && (
            <View style={isMeasured && styles.unbound} onLayout={measureBody}>
              <TipRows rows={rows} isActive={isExpanded} />
            </View>
          )}
        </Animated.View>
      )}
    </View>
  );
}

/**
 * The key is taken out of each row because React wants it passed by itself, not spread with other
 * props. Media rows learn through isActive whether the accordion is open. For an empty list at(-1)
 * gives undefined, and no bottom padding is added.
 */
function TipRows({ rows, isActive }: { rows: readonly TipRow[]; isActive: boolean }) {
  return (
    <View style={[styles.rows, rows.at(-1)?.kind === 'text' && styles.endingInText]}>
      {rows.map(({ key, ...row }) =>
        row.kind === 'text' ? (
          <PromptTipRow key={key} {...row} index={row.artIndex} />
        ) : (
          <PromptTipMedia key={key} {...row} type={row.kind} active={isActive} />
        ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: M(12), backgroundColor: palette.background, overflow: 'hidden' },
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm, padding: spacing.md },
  headings: { flex: 1, gap: spacing.xs },
  titleLine: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  title: { ...typographyTokens.body3, color: palette.neutral[400], flexShrink: 1 },
  subtitle: { ...typographyTokens.body2Demi, color: palette.white },
  clip: { overflow: 'hidden' },
  // Else a phone would lay the body out within the clip's shrinking height.
  unbound: { position: 'absolute', top: 0, left: 0, right: 0 },
  rows: { gap: spacing.md },
  endingInText: { paddingBottom: spacing.md },
});
