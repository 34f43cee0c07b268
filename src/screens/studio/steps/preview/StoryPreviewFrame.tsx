/*
 * Shows how the story would look in a feed: a picture of the phone with two cards laid over it,
 * the author's own and a sample. The fixed height and the measured width together decide the
 * scale, and positions and card widths all follow from one unit. The own card reads the draft
 * itself, so it follows the author's edits.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import FRAME from '@/assets/studio/story-preview-frame.webp';
import { STUDIO_SAMPLE_STORY } from '@/config/studioPictures';
import { M } from '@/platform/display/scaling';
import { useStudioPrerequisite } from '@/screens/studio/api/prerequisite';
import { PhoneFrameBackground } from '@/screens/studio/steps/intro/previews/PhoneFrameBackground';
import { useStudioDraftStore } from '@/services/studio/draftStore';
import { palette } from '@/theme/palette';
import { PreviewStoryCard } from './PreviewStoryCard';

const FRAME_UNITS = 236;
const FRAME_ASPECT = FRAME_UNITS / 191;
const GENRE = 'Roleplay';

/** The story's card in a feed, beside another. What is wider than the room is cut off. */
export function StoryPreviewFrame({ height }: { height: number }) {
  const [measuredWidth, setMeasuredWidth] = useState(0);
  // Takes the larger of the two widths, so the picture leaves no gap on either axis. A height of
  // 192.5 asks for about 237.9: in a room of 180 the right side is cut off, in one of 300 the
  // lower edge. Before the first layout the height alone gives a usable width.
  const width = Math.max(measuredWidth, height * FRAME_ASPECT);
  const unit = width / FRAME_UNITS;
  // Both cards fit within the picture: 17 + 95.5 + 9.5 + 95.5 = 217.5 of its 236 units.
  const cardWidth = 95.5 * unit;

  // Picture and cards are positioned absolutely, so their size does not feed back into the width
  // measured here.
  return (
    <View
      testID="story_preview_frame"
      onLayout={({ nativeEvent }) => setMeasuredWidth(nativeEvent.layout.width)}
      style={[styles.frame, { height }]}
    >
      <PhoneFrameBackground source={FRAME} aspectRatio={FRAME_ASPECT} width={width} />
      <View style={[styles.cards, { left: 17 * unit, top: 28.5 * unit, gap: 9.5 * unit }]}>
        <OwnCard width={cardWidth} />
        <PreviewStoryCard
          {...STUDIO_SAMPLE_STORY}
          width={cardWidth}
          genre={GENRE}
          messageCount="100K"
        />
      </View>
    </View>
  );
}

/**
 * Subscribes to the draft apart from the frame, so a new name redraws this card and not the
 * picture or the sample. A name of spaces only counts as empty and gives way to the placeholder.
 */
function OwnCard({ width }: { width: number }) {
  const posterUri = useStudioDraftStore((draft) => draft.banner?.url);
  const name = useStudioDraftStore((draft) => draft.name.trim());
  const { placeholders } = useStudioPrerequisite();
  return (
    <PreviewStoryCard
      width={width}
      posterUri={posterUri}
      title={name || placeholders.preview_story_name}
      genre={GENRE}
      messageCount="31K"
    />
  );
}

const styles = StyleSheet.create({
  frame: {
    flex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: M(12),
    borderTopRightRadius: M(12),
    backgroundColor: palette.bottomSheetBackground,
  },
  cards: { position: 'absolute', flexDirection: 'row' },
});
