/*
 * Lays out one chat bubble: sender name, media, text, buttons and time row, each only if the
 * message has it. The layout is worked out first, from the message's media slots and from
 * layOutTimeRow, and the results then steer both the frame's style and the parts inside.
 * ScoreShake draws on the frame indirectly: it hands its animated styles up through onShake, and
 * the bubble applies them on its next render.
 */
import { memo, type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import type { ChatMessage } from '@/services/chat/chatMessage';
import { palette } from '@/theme/palette';
import { themedStyles } from '@/theme/themedStyles';
import { typographyTokens } from '@/theme/typography';
import { PlayingBubbleGlow } from '../glow/PlayingBubbleGlow';
import { MessageMedia } from '../media/MessageMedia';
import { buildMediaInfo } from '../media/mediaInfo';
import { mediaSlotsOf } from '../media/mediaSlots';
import { VIDEO_TILE_WIDTH } from '../media/VideoMessage';
import type { BubbleHandlers, BubbleSettings } from '../messageProps';
import { cornersOf, layOutTimeRow, timeSpacerSize } from './bubbleRules';
import { MessageButtons } from './MessageButtons';
import { MessageText } from './MessageText';
import { isLiveLoss, ScoreShake, type Shake, type ShakeSource } from './scoreShake';
import { TimeRow } from './TimeRow';

interface BubbleProps extends ShakeSource {
  ref: Ref<View>;
  nativeID?: string;
  item: ChatMessage;
  isGroupTop: boolean;
  isGroupBottom: boolean;
  /**
   * Left out or empty, no name line is drawn.
   */
  senderName?: string;
  senderNameColor?: string;
  settings: BubbleSettings;
  handlers?: BubbleHandlers;
  /**
   * Opens links in the text, and is also handed to the button handler, which decides whether to
   * use it.
   */
  openPage: (url: string) => void;
}

/**
 * Memo compares props by identity, so a caller that builds new settings or handlers on each render
 * makes the bubble render again.
 */
export const Bubble = memo(function Bubble({
  ref,
  nativeID,
  item,
  isGroupTop,
  isGroupBottom,
  senderName,
  senderNameColor,
  settings,
  handlers,
  openPage,
  ...shakeSource
}: BubbleProps) {
  const styles = useStyles();
  const { fromBot, text, buttons } = item;
  const media = buildMediaInfo(item);
  // The slots tell which kind of media is present; only the frame's width and padding depend on
  // them here, as MessageMedia gets the media info itself.
  const { grid, image, video, audio } = mediaSlotsOf(item, media);
  const isPicture = Boolean(grid ?? image);
  // Used in three places that must agree: the padding above the time, the free space at the end of
  // the text, and the row itself.
  const timeRow = layOutTimeRow(item, isGroupBottom, settings);
  const nameColor = senderNameColor ?? (fromBot ? palette.primary[400] : palette.info[400]);
  // Stays undefined until ScoreShake reports its styles. Once it is set, it keeps ScoreShake
  // mounted even if the loss no longer counts as live, so the animation is not cut off.
  const [shake, setShake] = useState<Shake>();
  // Only a user's bubble can shake.
  const Frame = fromBot ? View : Animated.View;

  // Later styles win, so a picture's padding of 0 replaces the 4 of other media. An audio bubble
  // skips the shake's bubble colour, because its row covers the bubble with a background of its
  // own and gets redFlash instead. The conditions that test a string or a count end in null, since
  // React Native accepts bare strings and numbers only inside a Text.
  return (
    <Frame
      ref={ref}
      nativeID={nativeID}
      style={[
        styles.bubble,
        fromBot ? styles.bot : styles.user,
        timeRow.showsTime && !timeRow.isOverlaid && styles.aboveTime,
        media.hasMedia && styles.media,
        isPicture && styles.picture,
        (isPicture || audio) && styles.wide,
        video?.url && handlers?.onVideoPress ? styles.aroundVideo : null,
        cornersOf(fromBot, isGroupTop, isGroupBottom),
        !audio && shake?.bubbleColorStyle,
        shake?.shakeStyle,
      ]}
    >
      {(shake || isLiveLoss(shakeSource)) && <ScoreShake {...shakeSource} onShake={setShake} />}
      {fromBot && <PlayingBubbleGlow messageId={item.id} />}
      {senderName ? (
        <Text style={[styles.senderName, { color: nameColor }]}>{senderName}</Text>
      ) : null}
      {media.hasMedia && (
        <MessageMedia
          item={item}
          mediaInfo={media}
          onVideoPress={handlers?.onVideoPress}
          onImagePress={handlers?.onImagePress}
          onRetryVoiceUpload={handlers?.onRetryVoiceUpload}
          redFlash={shake?.redFlash}
        />
      )}
      {text ? (
        <MessageText
          text={text}
          fromBot={fromBot}
          hasMedia={media.hasMedia}
          modality={item.modality}
          enablePrettyFormatting={settings.enablePrettyFormatting}
          prettyFormatOptions={settings.prettyFormatOptions}
          trailingSpacer={timeRow.isOverlaid && <View style={timeSpacerSize(item, timeRow)} />}
          onLinkPress={openPage}
        />
      ) : null}
      {fromBot && buttons?.length ? (
        <MessageButtons
          buttons={buttons}
          onPress={(button) => handlers?.onButtonPress?.(button, openPage)}
        />
      ) : null}
      {timeRow.isShown && (
        <TimeRow
          item={item}
          layout={timeRow}
          isInset={media.hasMedia}
          onRetry={handlers?.onRetryLine}
        />
      )}
    </Frame>
  );
});

/**
 * A bubble fits its content up to 80 percent of the width. The one around a pressable video is
 * sized from the tile instead, plus padding and border on both sides.
 */
const useStyles = themedStyles(({ colors, spacing, borderRadius }) => ({
  bubble: { maxWidth: '80%', padding: spacing.sm, borderRadius: borderRadius.lg },
  bot: {
    alignSelf: 'flex-start',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: 'rgba(0, 0, 0, 0.05)',
    backgroundColor: colors.botBubble,
  },
  user: { alignSelf: 'flex-end', backgroundColor: colors.userBubble },
  aboveTime: { paddingBottom: spacing.xs },
  media: { overflow: 'hidden', padding: S(4) },
  picture: { overflow: 'hidden', padding: 0, borderRadius: borderRadius.sm },
  // Media take their bubble's width, so it cannot take theirs.
  wide: { width: '80%' },
  aroundVideo: { width: VIDEO_TILE_WIDTH + 2 * (S(4) + StyleSheet.hairlineWidth) },
  senderName: { ...typographyTokens.para1Demi, alignSelf: 'flex-start' },
}));
