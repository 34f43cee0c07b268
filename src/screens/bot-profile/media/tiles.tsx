/*
 * Draws one media item as a pressable tile, either in the strip or in the grid. Both exported
 * tiles are thin wrappers that hand Tile a place and an outer style. The place selects the sizes
 * and, through previewOf, the cover, while the item's kind selects the spoken name and the glyph.
 * A press gives the whole item back to the caller, which decides how to open it.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Icon } from '@/components/icons/Icon';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { Text } from '@/components/text/Text';
import { forText, S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import type { MediaItem } from '../data/botProfileViewModel';
import { previewOf, resolveKind } from './mediaRules';

export const THUMB_HEIGHT = S(115);

interface TileProps {
  item: MediaItem;
  onPress: (item: MediaItem) => void;
}

/** Of the strip, whose ends are rounded so that it reads as one band. */
export function Thumb({
  isFirst,
  isLast,
  ...tile
}: TileProps & { isFirst: boolean; isLast: boolean }) {
  // False entries are ignored by the style array. A lone thumb is both first and last, so all four
  // of its corners are rounded.
  const style = [styles.thumb, isFirst && styles.first, isLast && styles.last];
  return <Tile {...tile} place="strip" style={style} />;
}

export function BotProfileMediaTile(tile: TileProps) {
  return <Tile {...tile} place="grid" style={styles.cell} />;
}

/**
 * Keyed by the values resolveKind returns, so a new kind needs an entry here or Tile fails when it
 * takes the name and glyph apart. A null glyph means no badge: a picture speaks for itself.
 */
const KINDS = {
  image: { name: 'Picture', glyph: null },
  video: { name: 'Video', glyph: 'play' },
  audio: { name: 'Audio', glyph: 'music' },
  pdf: { name: 'Document', glyph: 'file-pdf-box' },
} as const;

/**
 * The keys double as the type of Tile's `place` and must remain the two places that previewOf
 * accepts.
 */
const LOOKS = {
  strip: {
    badge: { width: S(28), height: S(28) },
    glyphSize: S(16),
    caption: { fontSize: S(10), bottom: S(8), left: S(6), right: S(6) },
  },
  grid: {
    badge: { width: S(32), height: S(32) },
    glyphSize: S(18),
    caption: { fontSize: S(11), bottom: S(10), left: S(8), right: S(8) },
  },
};

function Tile({
  item,
  place,
  style,
  onPress,
}: TileProps & { place: keyof typeof LOOKS; style: StyleProp<ViewStyle> }) {
  // An item without a kind counts as a video or a picture, depending on isVideo.
  const kind = resolveKind(item);
  const { name, glyph } = KINDS[kind];
  const { badge, glyphSize, caption } = LOOKS[place];
  // Undefined for an audio track or a document without a thumbnail; the tile then takes the
  // lighter plain background, and its glyph stands alone.
  const preview = previewOf(item, place);
  // Only documents show their title on the tile. For the other kinds it is still read out in the
  // label, as in "Audio: Poem".
  const hasCaption = kind === 'pdf' && Boolean(item.title);

  return (
    <Pressable
      aria-label={item.title ? `${name}: ${item.title}` : name}
      activeOpacity={0.85}
      onPress={() => onPress(item)}
      style={[styles.tile, !preview && styles.plain, style]}
    >
      <OptimizedImage uri={preview} recyclingKey={preview} style={StyleSheet.absoluteFill} />
      {glyph && (
        <View style={[styles.badge, badge, hasCaption && styles.aboveCaption]}>
          <Icon name={glyph} size={glyphSize} color={palette.white} />
        </View>
      )}
      {hasCaption ? (
        <Text numberOfLines={2} style={[styles.caption, caption]}>
          {item.title}
        </Text>
      ) : null}
    </Pressable>
  );
}

const RADIUS = S(8);
/**
 * `as const` keeps the literal types; widened to string, the values would not fit the style types
 * they are spread into.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const;

/**
 * The badge's radius of S(16) is half of the grid's S(32) badge and more than half of the strip's
 * S(28) one, so both come out as circles.
 */
const styles = StyleSheet.create({
  tile: { ...centred, overflow: 'hidden', backgroundColor: palette.neutral[1000] },
  plain: { backgroundColor: palette.neutral[900] },
  thumb: { width: S(85), height: THUMB_HEIGHT },
  first: { borderTopLeftRadius: RADIUS, borderBottomLeftRadius: RADIUS },
  last: { borderTopRightRadius: RADIUS, borderBottomRightRadius: RADIUS },
  cell: { aspectRatio: 0.8, margin: S(2), borderRadius: RADIUS },
  badge: { ...centred, borderRadius: S(16), backgroundColor: palette.thumbBadgeBackground },
  // Enlarged, a caption needs more than the room below the middle.
  aboveCaption: { marginBottom: forText(S(44)) - S(44) },
  caption: { position: 'absolute', color: palette.white, textAlign: 'center' },
});
