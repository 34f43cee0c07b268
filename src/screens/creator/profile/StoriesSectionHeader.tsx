/*
 * Draws a heading with an optional count and, at the end of the row, a trigger that opens a menu
 * of sort options. The chosen sort is not kept here: it comes in as a slug, and a choice goes out
 * through onSortChange, so the label changes only once the parent passes the new slug. The one
 * piece of state is whether the menu is open. The backdrop, the open trigger, the layer's back
 * action and a choice are all wired to the same close function.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { useBackdropPress } from '@/components/dialogs/useBackdropPress';
import { useLayer } from '@/components/dialogs/useLayer';
import { SELECT_MENU_GAP, SelectDropdownMenu } from '@/components/fields/SelectDropdownMenu';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { S, V } from '@/platform/display/scaling';
import type { CreatorSortOption } from '@/services/creator/creatorRecords';
import { NO_FOCUS_RING } from '@/theme/focusRing';
import { palette } from '@/theme/palette';
import { spacing } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';

interface StoriesSectionHeaderProps {
  title: string;
  /**
   * Zero is still drawn, as "(0)"; undefined alone hides the count.
   */
  count?: number;
  sortOptions: readonly CreatorSortOption[];
  sortSlug: string;
  onSortChange: (slug: string) => void;
}

/** The title above the stories, with the menu that sorts them. */
export function StoriesSectionHeader({
  title,
  count,
  sortOptions,
  sortSlug,
  onSortChange,
}: StoriesSectionHeaderProps) {
  const [expanded, setExpanded] = useState(false);
  const menuRef = useRef<View>(null);
  const close = () => setExpanded(false);
  const pressClosed = useBackdropPress(expanded, close);
  useLayer(expanded, { onBack: close, view: menuRef });
  // A slug that matches no option shows the first option's label, and an empty list gives an empty
  // string, so the trigger and the menu get a string in either case.
  const shown = (sortOptions.find(({ slug }) => slug === sortSlug) ?? sortOptions[0])?.label ?? '';

  // The menu deals in labels, so the label is turned back into a slug here; of two options with
  // the same label, the first wins. The menu closes even when nothing matches.
  const choose = (label: string) => {
    const option = sortOptions.find((candidate) => candidate.label === label);
    if (option) onSortChange(option.slug);
    close();
  };

  return (
    <View style={[styles.row, expanded && styles.raised]}>
      <Text role="heading" numberOfLines={1} style={styles.title}>
        {title}
        {count !== undefined && <Text style={styles.count}> ({count})</Text>}
      </Text>
      <View style={styles.sort}>
        <Pressable
          aria-label={`Sort by ${shown}`}
          aria-expanded={expanded}
          hitSlop={spacing.sm}
          activeOpacity={0.7}
          onPress={(press) => (expanded ? pressClosed(press) : setExpanded(true))}
          style={styles.trigger}
        >
          <Text numberOfLines={1} style={styles.shown}>
            {shown}
          </Text>
          <Icon
            name={expanded ? 'chevron-up' : 'chevron-down'}
            size={S(16)}
            color={palette.neutral[500]}
          />
        </Pressable>
      </View>
      {expanded && (
        <>
          <View ref={menuRef} tabIndex={-1} style={styles.menu}>
            <SelectDropdownMenu
              options={sortOptions.map(({ label }) => label)}
              value={shown}
              onSelect={choose}
            />
          </View>
          <Pressable aria-label="Dismiss sort menu" onPress={pressClosed} style={styles.dismiss} />
        </>
      )}
    </View>
  );
}

/**
 * While the menu is open, the dismiss area reaches 1000 beyond the row on each side at level 1.
 * The title and the trigger stay above it at 2, so the trigger can still be pressed, and the menu
 * lies on top at 3. The raised style lifts the whole row over its neighbours for that time.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md, marginTop: V(24) },
  raised: { zIndex: 20, elevation: 16 },
  dismiss: { position: 'absolute', inset: -1000, zIndex: 1 },
  title: { ...typographyTokens.heading3, flexShrink: 1, zIndex: 2, color: palette.white },
  count: { color: palette.neutral[500] },
  sort: { marginLeft: 'auto', maxWidth: '60%', zIndex: 2 },
  trigger: { flexDirection: 'row', alignItems: 'center', gap: spacing.xxs },
  shown: { ...typographyTokens.para2, flexShrink: 1, color: palette.neutral[500] },
  menu: {
    position: 'absolute',
    top: '100%',
    right: 0,
    zIndex: 3,
    minWidth: S(140),
    marginTop: SELECT_MENU_GAP,
    ...NO_FOCUS_RING,
  },
});
