/*
 * Draws the opening message as a chat bubble with a time below it, over a picture of a phone. The
 * overlay reads the header and the text from the draft hooks, turns the frame width into units,
 * and places everything by them. The bubble sits in a slot of fixed height and moves up as its
 * text grows, so that the time stays in view.
 */
import { StyleSheet, View } from 'react-native';
import storyFrame from '@/assets/studio/story-preview-frame.webp';
import { palette } from '@/theme/palette';
import { typographyTokens } from '@/theme/typography';
import { PhoneFrameBackground } from './PhoneFrameBackground';
import { PreviewChatHeader } from './PreviewChatHeader';
import { PreviewText } from './PreviewText';
import {
  type FrameWidth,
  INTRO_PREVIEW_ASPECT,
  INTRO_PREVIEW_ROW_ASPECT,
  unitsOf,
} from './previewGeometry';
import { usePreviewHeader, usePreviewText } from './usePreviewText';

/** The opening message, as the first bubble of a chat. */
export function IntroOpeningPreview({ frameWidth }: FrameWidth) {
  return (
    <>
      <PhoneFrameBackground
        source={storyFrame}
        aspectRatio={INTRO_PREVIEW_ASPECT.opening}
        width={frameWidth}
      />
      <PreviewChatOverlay frameWidth={frameWidth} />
    </>
  );
}

/** Where the header ends. A tall bubble moves up to there rather than lose the time below it. */
const SLOT_TOP = 67;

/**
 * When maxLines is left out, as the opening preview does, undefined is passed down and the
 * bubble's default of 4 lines applies.
 */
interface BubbleRoom extends FrameWidth {
  maxLines?: number;
}

function PreviewChatOverlay({ frameWidth, maxLines }: BubbleRoom) {
  const header = usePreviewHeader();
  const text = usePreviewText('openingMessage');
  // This check must stay below the two hooks, because hooks have to run in the same order on every
  // render, also while the width is still 0.
  if (frameWidth <= 0) return null;
  const units = unitsOf(frameWidth);
  // The height is what remains of the preview row below the slot's top, less two units, so the
  // slot ends just above the row's lower edge.
  const slot = {
    left: units(22),
    top: units(SLOT_TOP),
    maxWidth: units(140),
    height: frameWidth / INTRO_PREVIEW_ROW_ASPECT.opening - units(SLOT_TOP + 2),
  };

  // The empty view above the bubble asks for 82.5 - 67 = 15.5 units and is the one child that may
  // shrink. A short message therefore starts at 82.5, and a tall one squeezes the gap until it
  // starts at 67.
  return (
    <>
      <View style={[styles.band, { top: units(37.5) }]}>
        <PreviewChatHeader frameWidth={frameWidth} {...header} />
      </View>
      <View style={[styles.slot, slot]}>
        <View style={{ flexBasis: units(82.5 - SLOT_TOP), flexShrink: 1 }} />
        <PreviewBotBubble frameWidth={frameWidth} text={text} maxLines={maxLines} />
      </View>
    </>
  );
}

function PreviewBotBubble({ frameWidth, text, maxLines = 4 }: BubbleRoom & { text: string }) {
  const units = unitsOf(frameWidth);
  const shape = {
    borderRadius: units(5),
    paddingHorizontal: units(8.5),
    paddingVertical: units(6.5),
  };

  // Bubble and time are returned side by side in a fragment, so both are direct children of the
  // slot and share its height with the gap above.
  return (
    <>
      <View style={[styles.bubble, shape]}>
        <PreviewText style={styles.message} numberOfLines={maxLines}>
          {text}
        </PreviewText>
      </View>
      <PreviewText style={[styles.time, { marginLeft: units(3), marginTop: units(3.5) }]}>
        09:41 AM
      </PreviewText>
    </>
  );
}

/**
 * The bubble is as wide as its text because of flex-start, and its maxWidth of 100% stops it at
 * the slot's own limit of 140 units.
 */
const styles = StyleSheet.create({
  band: { position: 'absolute', left: 0, right: 0 },
  slot: { position: 'absolute' },
  bubble: { alignSelf: 'flex-start', maxWidth: '100%', backgroundColor: palette.ctaBackground },
  message: { ...typographyTokens.body4, color: palette.neutral[100] },
  time: { ...typographyTokens.body5, color: palette.neutral[500] },
});
