import { memo, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import type { ChatMessage } from '@/services/chat/chatMessage';
import { palette } from '@/theme/palette';
import { themedStyles } from '@/theme/themedStyles';
import { systemFontOf, typographyTokens } from '@/theme/typography';
import { buildMediaInfo, hasAudio } from '../media/mediaInfo';
import type { BubbleHandlers, BubbleSettings } from '../messageProps';
import { cornersOf, layOutTimeRow, timeSpacerSize } from './bubbleRules';
import { MessageButtons } from './MessageButtons';
import { MessageText } from './MessageText';
import { TimeRow } from './TimeRow';

interface BubbleProps {
  ref: Ref<View>;
  item: ChatMessage;
  isGroupTop: boolean;
  isGroupBottom: boolean;
  senderName?: string;
  senderNameColor?: string;
  settings: BubbleSettings;
  handlers?: BubbleHandlers;
  openPage: (url: string) => void;
}

export const Bubble = memo(function Bubble({
  ref,
  item,
  isGroupTop,
  isGroupBottom,
  senderName,
  senderNameColor,
  settings,
  handlers,
  openPage,
}: BubbleProps) {
  const styles = useStyles();
  const { fromBot, text, buttons } = item;
  const media = buildMediaInfo(item);
  const isPicture = (item.assets?.length ?? 0) > 1 || media.isImageModality || media.hasImageAsset;
  const timeRow = layOutTimeRow(item, isGroupBottom, settings);
  const nameColor = senderNameColor ?? (fromBot ? palette.primary[500] : palette.info[400]);

  return (
    <View
      ref={ref}
      style={[
        styles.bubble,
        fromBot ? styles.bot : styles.user,
        timeRow.showsTime && !timeRow.isOverlaid && styles.aboveTime,
        media.hasMedia && styles.media,
        isPicture && styles.picture,
        cornersOf(fromBot, isGroupTop, isGroupBottom),
      ]}
    >
      {senderName ? (
        <Text style={[styles.senderName, { color: nameColor }]}>{senderName}</Text>
      ) : null}
      {text ? (
        <MessageText
          text={text}
          fromBot={fromBot}
          hasMedia={media.hasMedia}
          modality={item.modality}
          enablePrettyFormatting={settings.enablePrettyFormatting}
          prettyFormatOptions={settings.prettyFormatOptions}
          trailingSpacer={timeRow.isOverlaid && <View style={timeSpacerSize(item)} />}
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
        <TimeRow item={item} layout={timeRow} isInset={hasAudio(media) || isPicture} />
      )}
    </View>
  );
});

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
  senderName: { ...systemFontOf(typographyTokens.para1Demi), alignSelf: 'flex-start' },
}));
