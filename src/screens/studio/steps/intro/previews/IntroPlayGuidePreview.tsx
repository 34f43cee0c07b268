/*
 * Draws the phone's keyboard picture at the lower edge of its box and lays a card with the draft's
 * play guide over it. The width comes from the parent; picture, card position, padding and icon
 * are derived from it, while font sizes and the corner radius come from the theme and the scaling
 * helpers. The text comes from the draft or, when that is blank, from a placeholder.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import keyboardFrame from '@/assets/studio/intro-keyboard-frame.webp';
import { M } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { typographyTokens } from '@/theme/typography';
import { PhoneFrameBackground } from './PhoneFrameBackground';
import { PreviewText } from './PreviewText';
import {
  type FrameWidth,
  INTRO_PREVIEW_ASPECT,
  INTRO_PREVIEW_ROW_ASPECT,
  unitsOf,
} from './previewGeometry';
import { usePreviewText } from './usePreviewText';

/** The play guide, as the card above a chat's keyboard. */
export function IntroPlayGuidePreview({ frameWidth }: FrameWidth) {
  const text = usePreviewText('playGuide');
  // Lengths below are in units of a 236 wide phone, so at a width of 354 one unit is 1.5 points.
  // The slot's minHeight works out as 165 - 117.75 = 47.25 units, measured from the top of the
  // visible box.
  const units = unitsOf(frameWidth);
  // The card rests on the slot's lower edge. A tall one pushes that down rather than lose its top.
  const slot = {
    left: units(16.75),
    right: units(19.25),
    minHeight: frameWidth / INTRO_PREVIEW_ROW_ASPECT['play-guide'] - units(117.75),
  };

  // Of the picture's 212 units of height the box shows 165; anchored at the bottom, it loses the
  // upper 47. The card waits for a measured width, since at 0 its slot and padding would all
  // collapse to nothing.
  return (
    <>
      <PhoneFrameBackground
        source={keyboardFrame}
        aspectRatio={INTRO_PREVIEW_ASPECT['play-guide']}
        width={frameWidth}
        anchor="bottom"
      />
      {frameWidth > 0 && (
        <View style={[styles.slot, slot]}>
          <PreviewPlayGuideCard frameWidth={frameWidth} text={text} />
        </View>
      )}
    </>
  );
}

/**
 * Grows with its text up to two lines, and the slot grows with it.
 */
function PreviewPlayGuideCard({ frameWidth, text }: FrameWidth & { text: string }) {
  const units = unitsOf(frameWidth);
  const room = { gap: units(2.5), paddingHorizontal: units(10), paddingVertical: units(7.5) };

  return (
    <View style={[styles.card, room]}>
      <View style={[styles.heading, { gap: units(3.75) }]}>
        <OpenBook size={units(10)} />
        <PreviewText style={styles.title}>Play guide</PreviewText>
      </View>
      <PreviewText style={styles.text} numberOfLines={2}>
        {text}
      </PreviewText>
    </View>
  );
}

/**
 * The path holds both pages, mirrored about x = 5 with a gap from 4.6 to 5.4 as the spine.
 */
function OpenBook({ size }: { size: number }) {
  return (
    <Svg aria-hidden width={size} height={size} viewBox="0 0 10 10">
      <Path
        d="M4.6 2.2Q2.8.8.3 1.4v6.8q2.5-.6 4.3.8zM5.4 2.2Q7.2.8 9.7 1.4v6.8q-2.5-.6-4.3.8z"
        fill={palette.warning[400]}
      />
    </Svg>
  );
}

const styles = StyleSheet.create({
  slot: { position: 'absolute', top: 0, justifyContent: 'flex-end' },
  card: {
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: palette.warning[900],
    borderRadius: M(12),
    backgroundColor: palette.neutral[1000],
  },
  heading: { flexDirection: 'row', alignItems: 'center' },
  title: { ...typographyTokens.body4Demi, color: palette.warning[400] },
  text: { ...typographyTokens.body4, color: palette.neutral[0] },
});
