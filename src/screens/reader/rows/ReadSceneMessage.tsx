/*
 * Lays out a scene card in which a single picture runs to the list's edges and darkens towards the
 * text below it. SceneMedia picks a grid, one picture or nothing from the item's assets. The two
 * pills share one layout and differ by the face and label passed in.
 */
import { StyleSheet, View } from 'react-native';
import { ChatImage } from '@/components/messages/media/ChatImage';
import { MultiAssetGrid } from '@/components/messages/media/MultiAssetGrid';
import { mediaNameOf } from '@/components/messages/spokenText';
import { gradientBackground } from '@/components/surfaces/gradientBackground';
import { Text } from '@/components/text/Text';
import { linesFor, S, V } from '@/platform/display/scaling';
import { type ChatMessage, MODALITY_TYPES } from '@/services/chat/chatMessage';
import { palette } from '@/theme/palette';
import { spacing, theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import { ReaderAvatar } from '../ReaderAvatar';

interface ReadSceneMessageProps {
  item: ChatMessage;
  /** Of the novel. */
  isFirst: boolean;
  botAvatar?: string | null;
  creatorAvatar?: string;
  creatorName: string;
  storyTitle: string;
}

const TITLE_LETTERS = 10;

/** Opens a scene: its pictures, its text, and whose story it is. */
export function ReadSceneMessage({
  item,
  isFirst,
  botAvatar,
  creatorAvatar,
  creatorName,
  storyTitle,
}: ReadSceneMessageProps) {
  // Spreading splits by code point, so an emoji made of a surrogate pair is not cut in half. "The
  // Lost Garden" becomes "The Lost G", with no ellipsis; the pill's avatar still gets the full
  // title.
  const shortTitle = [...storyTitle].slice(0, TITLE_LETTERS).join('');
  return (
    <View testID="read_scene" style={styles.card}>
      <SceneMedia item={item} isFirst={isFirst} />
      <Text style={styles.text}>{item.text}</Text>
      <View style={styles.pills}>
        <Pill avatar={botAvatar} name={storyTitle} label={`Story : ${shortTitle}`} />
        <Pill avatar={creatorAvatar} name={creatorName} label={`Creator : ${creatorName}`} />
      </View>
    </View>
  );
}

function SceneMedia({ item, isFirst }: Pick<ReadSceneMessageProps, 'item' | 'isFirst'>) {
  const { id, assets = [] } = item;
  if (assets.length > 1) return <MultiAssetGrid assets={assets} name={mediaNameOf(item)} />;
  const [only] = assets;
  // A lone asset that is not an image draws nothing, and neither does an empty list, where only is
  // undefined.
  if (only?.type !== MODALITY_TYPES.image) return null;
  return (
    <View style={[styles.picture, isFirst && styles.belowHeader]}>
      <ChatImage uri={only.url} messageId={id} />
      <View style={styles.dusk} />
    </View>
  );
}

/**
 * The label is taken out so that just avatar and name are spread into ReaderAvatar.
 */
function Pill({ label, ...face }: { avatar?: string | null; name: string; label: string }) {
  return (
    <View style={styles.pill}>
      <ReaderAvatar {...face} size={S(18)} />
      <Text numberOfLines={linesFor(1)} style={styles.pillLabel}>
        {label}
      </Text>
    </View>
  );
}

/**
 * The negative margins undo spacing set elsewhere: the sides cancel the list's horizontal padding,
 * and belowHeader cancels the card's top margin plus the list's top padding, both spacing.sm. The
 * picture's bottom margin of -V(24) outweighs the card's gap of V(10), so the text starts about 14
 * scaled units inside the picture, over the dusk.
 */
const styles = StyleSheet.create({
  card: {
    gap: V(10),
    marginTop: spacing.sm,
    marginBottom: V(20),
    paddingBottom: V(16),
    borderBottomWidth: 1,
    borderBottomColor: '#91929124',
  },
  // From edge to edge of the list, and into the ground on which its text stands.
  picture: { marginHorizontal: -spacing.md, marginBottom: -V(24) },
  belowHeader: { marginTop: -2 * spacing.sm },
  dusk: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: '50%',
    ...gradientBackground(`linear-gradient(to top, ${palette.neutral[1000]} 15%, #0D0D0D00)`),
  },
  text: { ...typographyTokens.para2, color: palette.neutral[400], textAlign: 'center' },
  pills: { flexDirection: 'row', justifyContent: 'center', gap: spacing.sm },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: S(6),
    maxWidth: '48%',
    padding: spacing.xs,
    paddingRight: S(10),
    borderRadius: theme.borderRadius.full,
    backgroundColor: theme.colors.overlayLight,
  },
  pillLabel: { ...typographyTokens.body4Demi, flexShrink: 1, color: palette.neutral[200] },
});
