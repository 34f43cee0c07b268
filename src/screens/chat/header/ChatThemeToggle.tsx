/*
 * Shows the button that flips the chat between dark and light, together with the tooltip that
 * advertises it. While the tooltip is open, a second copy of the icon is drawn above the backdrop
 * at the place of the first, and both copies run the same press handler. useThemeTooltip decides
 * when the tooltip is open; this component supplies the anchor to measure and closes it after a
 * tap.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Icon } from '@/components/icons/Icon';
import { S } from '@/platform/display/scaling';
import { tapGuard } from '@/platform/input/tapGuard';
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS } from '@/services/analytics/events';
import { palette } from '@/theme/palette';
import { useTheme } from '@/theme/ThemeProvider';
import { useChatThemeStore } from '@/theme/themeStore';
import { ThemeTooltip } from './ThemeTooltip';
import { useThemeTooltip } from './useThemeTooltip';

const TAP_PAUSE_MS = 280;
const LABEL = 'Toggle chat theme';

interface ChatThemeToggleProps {
  tooltipEnabled?: boolean;
  karaokeActive?: boolean;
}

export function ChatThemeToggle({
  tooltipEnabled = false,
  karaokeActive = false,
}: ChatThemeToggleProps) {
  const { mode, colors } = useTheme();
  const toggle = useChatThemeStore((state) => state.toggle);
  const { isOpen, dismiss } = useThemeTooltip(tooltipEnabled && !karaokeActive);
  const iconView = useRef<View>(null);
  // The lazy initialiser keeps one guard for the life of the component. A new guard on each render
  // would forget the last tap, and the theme could flip twice on a double tap.
  const [acceptsTap] = useState(() => tapGuard(TAP_PAUSE_MS));
  const target = mode === 'dark' ? 'light' : 'dark';
  const glyph = mode === 'dark' ? 'white-balance-sunny' : 'moon';

  // mode and target are the values of this render, so the event names the theme that is being
  // left. A tap before the tooltip has opened does not cancel it, since dismiss changes nothing
  // unless it is open.
  const press = () => {
    if (!acceptsTap()) return;
    trackEvent(ANALYTICS_EVENTS.CHAT_THEME_TOGGLE_CLICKED, { from_theme: mode, to_theme: target });
    toggle();
    dismiss();
  };

  // The icon under the backdrop is made transparent instead of being removed, because its view
  // must keep its place to be measured. collapsable={false} stops Android from flattening that
  // view away.
  return (
    <>
      <Pressable testID="chat_theme_toggle" aria-label={LABEL} onPress={press} style={styles.slot}>
        <View ref={iconView} collapsable={false} style={isOpen && styles.unseen}>
          <Icon name={glyph} size={S(22)} color={colors.text} />
        </View>
      </Pressable>
      <ThemeTooltip
        isOpen={isOpen}
        anchor={iconView}
        text={`Try ${target} theme`}
        onDismiss={dismiss}
      >
        {/* The backdrop is dark in both themes. */}
        <Pressable aria-label={LABEL} onPress={press}>
          <Icon name={glyph} size={S(22)} color={palette.neutral[0]} />
        </Pressable>
      </ThemeTooltip>
    </>
  );
}

const styles = StyleSheet.create({
  slot: {
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    width: S(30),
    marginRight: S(4),
  },
  unseen: { opacity: 0 },
});
