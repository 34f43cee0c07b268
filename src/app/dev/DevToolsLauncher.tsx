/*
 * Draws a handle at the right edge, a menu above it and a full-screen panel for the chosen tool.
 * The logger stores decide which tools are offered, and with none offered nothing is drawn. Local
 * state holds whether the menu is open and which tool is active; an active tool replaces handle
 * and menu until its panel is closed. One shared value, sprung between 0 and 1, drives the look of
 * both menu and handle.
 */
import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Pressable } from '@/components/controls/Pressable';
import { useAnimationCleanup } from '@/components/motion/animated';
import { Text } from '@/components/text/Text';
import { M, S, V } from '@/platform/display/scaling';
import {
  isNetworkLoggerEligible,
  useNetworkLoggerStore,
} from '@/screens/settings/debug/networkLoggerStore';
import { DEV_COLORS } from '@/screens/settings/debug/panelStyle';
import { isSocketLoggerEligible, useSocketLoggerStore } from '@/services/socket/eventLog';
import { palette } from '@/theme/palette';
import { themedStyles } from '@/theme/themedStyles';
import { RequestLogViewer } from './devTools/RequestLogViewer';
import { SocketLoggerViewer } from './devTools/SocketLoggerViewer';

interface Tool {
  glyph: string;
  label: string;
  background: string;
  Content: ComponentType;
}

/**
 * Using satisfies checks each entry against Tool but keeps the literal keys, so ToolKey is
 * 'network' | 'socket' and not plain string. A new tool needs an entry here and a push in
 * useOfferedTools, or the menu will not list it.
 */
const TOOLS = {
  network: {
    glyph: '🌐',
    label: 'Network',
    background: '#FFFFFF',
    Content: RequestLogViewer,
  },
  socket: {
    glyph: '📡',
    label: 'Socket',
    background: DEV_COLORS.panelBg,
    Content: SocketLoggerViewer,
  },
} satisfies Record<string, Tool>;

type ToolKey = keyof typeof TOOLS;

/**
 * These values leave the spring underdamped: critical damping would be 2 × √(200 × 0.6) ≈ 21.9,
 * and 15 is below that. Progress therefore runs a little past its target before it settles, and
 * the styles derived from it do too.
 */
const SPRING = { damping: 15, stiffness: 200, mass: 0.6 };

/** How far below its place the menu starts. */
const MENU_LIFT = V(8);

/** A handle at the edge of every screen, whose menu opens the developer tools over the app. */
export function DevToolsLauncher() {
  const offered = useOfferedTools();
  const [menuOpen, setMenuOpen] = useState(false);
  // Null means no panel is up. The key is stored rather than the tool, and is looked up in TOOLS
  // on render.
  const [activeTool, setActiveTool] = useState<ToolKey | null>(null);
  // 0 is closed and 1 is open. It lives outside React state, so the animation runs without
  // rendering the launcher again.
  const progress = useSharedValue(0);
  useAnimationCleanup(progress);

  useEffect(() => {
    // Each change of menuOpen starts a spring from wherever progress stands, so a quick second
    // press turns the menu round midway instead of making it jump.
    progress.set(withSpring(menuOpen ? 1 : 0, SPRING));
  }, [menuOpen, progress]);

  const handleStyle = useAnimatedStyle(() => ({ opacity: 0.6 + 0.4 * progress.get() }));
  // At progress 0.5 the menu is half opaque, half of MENU_LIFT below its place and at scale 0.94 +
  // 0.03 = 0.97. At 1 it is opaque, in place and full size.
  const menuStyle = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [
      { translateY: (1 - progress.get()) * MENU_LIFT },
      { scale: 0.94 + 0.06 * progress.get() },
    ],
  }));

  const themed = useThemedStyles();
  const { bottom } = useSafeAreaInsets();
  // Measured from the bottom safe area. The menu adds the handle's height and a gap to the same
  // figure, so the two move together.
  const handleBottom = bottom + V(76);

  // The menu is closed along with opening the tool, so that closing the panel later brings back
  // the bare handle and not an open menu.
  const openTool = (tool: ToolKey) => {
    setMenuOpen(false);
    setActiveTool(tool);
  };

  // These early returns must stay below every hook call, since React needs the same hooks in the
  // same order on each render. The empty check comes first, so switching off both tools also takes
  // away an open panel.
  if (offered.length === 0) return null;
  if (activeTool) return <ToolPanel tool={TOOLS[activeTool]} onClose={() => setActiveTool(null)} />;
  return (
    <View style={styles.layer}>
      {menuOpen && (
        <Pressable
          aria-label="Close dev tools menu"
          onPress={() => setMenuOpen(false)}
          style={StyleSheet.absoluteFill}
        />
      )}
      <Animated.View
        aria-hidden={!menuOpen}
        style={[
          styles.menu,
          { bottom: handleBottom + HANDLE_HEIGHT + V(10) },
          !menuOpen && styles.untouchable,
          menuStyle,
        ]}
      >
        {offered.map((key, index) => (
          <Pressable
            key={key}
            disabled={!menuOpen}
            onPress={() => openTool(key)}
            style={({ pressed }) => [
              styles.entry,
              index > 0 && styles.divided,
              pressed && styles.pressed,
            ]}
          >
            <Text style={styles.glyph}>{TOOLS[key].glyph}</Text>
            <Text style={styles.label}>{TOOLS[key].label}</Text>
          </Pressable>
        ))}
      </Animated.View>
      <Animated.View style={[styles.handlePlace, { bottom: handleBottom }, handleStyle]}>
        <Pressable
          aria-label="Dev tools"
          aria-expanded={menuOpen}
          onPress={() => setMenuOpen(!menuOpen)}
          style={[styles.handle, menuOpen && themed.openHandle]}
        >
          <Text style={styles.arrow}>{menuOpen ? '›' : '‹'}</Text>
        </Pressable>
      </Animated.View>
    </View>
  );
}

/**
 * Both stores are read before any condition, which keeps the hook order fixed and renders the
 * launcher again when either switch changes. The order of the pushes is the order of the menu
 * entries.
 */
function useOfferedTools(): ToolKey[] {
  const isNetworkShown = useNetworkLoggerStore((state) => state.visible);
  const isSocketShown = useSocketLoggerStore((state) => state.visible);
  const offered: ToolKey[] = [];
  if (isNetworkLoggerEligible() && isNetworkShown) offered.push('network');
  if (isSocketLoggerEligible() && isSocketShown) offered.push('socket');
  return offered;
}

/**
 * Content is mounted only while the panel is up, so state held inside a tool, such as the socket
 * filter, starts over at each opening. The top inset pads the header and the bottom inset the
 * body, which keeps both clear of the system bars.
 */
function ToolPanel({ tool, onClose }: { tool: Tool; onClose: () => void }) {
  const themed = useThemedStyles();
  const { top, bottom } = useSafeAreaInsets();
  const { Content, background } = tool;
  return (
    <View style={[styles.panel, { backgroundColor: background }]}>
      <View style={[styles.panelHeader, { paddingTop: top }]}>
        <Pressable
          aria-label={`Close ${tool.label}`}
          hitSlop={8}
          onPress={onClose}
          style={[styles.close, themed.close]}
        >
          <Text style={styles.cross}>✕</Text>
        </Pressable>
      </View>
      <View style={[styles.panelBody, { paddingBottom: bottom }]}>
        <Content />
      </View>
    </View>
  );
}

/**
 * Used both for the handle itself and for placing the menu above it; a separate number in either
 * place would let them overlap or drift apart.
 */
const HANDLE_HEIGHT = S(50);
const LIGHT_BORDER = 'rgba(255, 255, 255, 0.25)';

const useThemedStyles = themedStyles(({ colors }) => ({
  openHandle: { borderColor: colors.primary },
  close: { backgroundColor: colors.error },
}));

/**
 * With box-none the layer takes no touches itself, so the app beneath stays usable around the
 * handle. The closed menu remains mounted to animate out, and untouchable keeps it from catching
 * touches while it is transparent.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 9998, pointerEvents: 'box-none' },
  menu: {
    position: 'absolute',
    right: S(14),
    minWidth: S(150),
    overflow: 'hidden',
    borderRadius: S(12),
    backgroundColor: '#1C1E25',
    zIndex: 9999,
  },
  untouchable: { pointerEvents: 'none' },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: S(10),
    minHeight: S(44),
    paddingHorizontal: S(14),
  },
  divided: { borderTopWidth: 1, borderTopColor: 'rgba(255, 255, 255, 0.08)' },
  pressed: { backgroundColor: 'rgba(255, 255, 255, 0.08)' },
  glyph: { fontSize: M(16) },
  label: { color: palette.white, fontSize: M(14), fontWeight: '600' },
  handlePlace: { position: 'absolute', right: 0, zIndex: 9999 },
  handle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: S(24),
    height: HANDLE_HEIGHT,
    borderWidth: 1,
    borderRightWidth: 0,
    borderColor: LIGHT_BORDER,
    borderTopLeftRadius: S(14),
    borderBottomLeftRadius: S(14),
    backgroundColor: 'rgba(20, 22, 28, 0.85)',
  },
  arrow: { color: palette.white, fontSize: M(20) },
  panel: { ...StyleSheet.absoluteFill, zIndex: 9998 },
  panelHeader: { alignItems: 'flex-end', paddingHorizontal: S(12) },
  panelBody: { flex: 1 },
  close: {
    alignItems: 'center',
    justifyContent: 'center',
    width: S(30),
    height: S(30),
    marginVertical: V(8),
    borderRadius: S(15),
  },
  cross: { color: palette.white, fontSize: M(14), fontWeight: '700' },
});
