/*
 * Renders the message menu from a list of option keys. Labels and icons come from one table, which
 * also defines the option type; a press hands the key back, and the caller decides what it does.
 */
import { Fragment } from 'react';
import { View } from 'react-native';
import type { GlyphName } from '@/assets/icons/glyphs';
import { useTheme } from '@/theme/ThemeProvider';
import { typographyTokens } from '@/theme/typography';
import { MenuRow } from '../MenuRow';
import { useMessageOptionsStyles } from './messageOptionsStyles';

const OPTIONS = {
  copy: { label: 'Copy', icon: 'content-copy' },
  report: { label: 'Report', icon: 'alert-circle-outline' },
  delete_turn: { label: 'Delete turn', icon: 'delete-outline' },
} satisfies Record<string, { label: string; icon: GlyphName }>;

/**
 * A new entry in the table becomes a valid option at once, but it also needs its own branch in the
 * modal's choose, where an unmatched key falls through to copying.
 */
export type MessageOption = keyof typeof OPTIONS;

interface MessageActionMenuProps {
  options: readonly MessageOption[];
  onPress: (option: MessageOption) => void;
  width: number;
  height: number;
}

/**
 * What is left after options and onPress, here width and height, goes into the style as it stands.
 * Three options get two separators, the number that the layout counts into the height.
 */
export function MessageActionMenu({ options, onPress, ...size }: MessageActionMenuProps) {
  const styles = useMessageOptionsStyles();
  const { colors, iconSizes } = useTheme();
  return (
    <View role="menu" testID="message_options_menu" style={[styles.menu, size]}>
      {options.map((option, index) => (
        <Fragment key={option}>
          {index > 0 && <View style={styles.separator} />}
          <MenuRow
            label={OPTIONS[option].label}
            icon={{ name: OPTIONS[option].icon, size: iconSizes[14], color: colors.text }}
            onPress={() => onPress(option)}
            testID={`msg_option_${option}`}
            style={styles.row}
            labelStyle={typographyTokens.para1Demi}
          />
        </Fragment>
      ))}
    </View>
  );
}
