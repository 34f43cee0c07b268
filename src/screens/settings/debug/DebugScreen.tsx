/*
 * Lists the build settings and, depending on the build, the tools for developers. The screen adds
 * the header and the way back, while the sections below can be rendered without a navigator, as
 * the tests do. The overlay switches write straight to the logger stores, and the page draws its
 * state from these, so a switch and its caption can't disagree.
 */
import { ScrollView, StatusBar, StyleSheet, Switch, View } from 'react-native';
import { Header } from '@/components/header/ScreenHeader';
import { devMode } from '@/config/buildConfig';
import { useScreenBack } from '@/navigation/useScreenBack';
import { S } from '@/platform/display/scaling';
import { isSocketLoggerEligible, useSocketLoggerStore } from '@/services/socket/eventLog';
import { globalStyles } from '@/theme/globalStyles';
import { spacing, theme } from '@/theme/theme';
import { listBuildSettings } from './buildSettings';
import { ClientEventsDebugSection } from './ClientEventsDebugSection';
import { CaptionedValue, DebugCard, SectionHeading } from './DebugCard';
import { isNetworkLoggerEligible, useNetworkLoggerStore } from './networkLoggerStore';
import { ReportsDebugSection } from './ReportsDebugSection';

/**
 * Holds all that depends on navigation; keep such hooks out of `DebugSections`, which is also
 * rendered on its own.
 */
export function DebugScreen() {
  const goBack = useScreenBack();

  return (
    <View style={globalStyles.container}>
      <StatusBar barStyle="light-content" backgroundColor={theme.colors.background} />
      <Header title="Debug" leftIcon onLeftPress={goBack} />
      <DebugSections />
    </View>
  );
}

/** The page below its header: what the build was made with and, for developers, what it is doing. */
export function DebugSections() {
  // Two conditions are at work: the overlay switches depend on the network logger being eligible,
  // the event queue and the reports on `devMode`. The build settings have no condition, so what
  // they list is shown in release builds too.
  return (
    <ScrollView style={globalStyles.container} contentContainerStyle={styles.content}>
      {isNetworkLoggerEligible() && <DeveloperToolsSection />}
      {devMode && <ClientEventsDebugSection />}
      <SectionHeading title="Environment Variables" />
      {listBuildSettings().map(([caption, value]) => (
        <DebugCard key={caption}>
          <CaptionedValue caption={caption} value={value} />
        </DebugCard>
      ))}
      {devMode && <ReportsDebugSection />}
    </ScrollView>
  );
}

/**
 * The socket switch has a further condition of its own, but appears only within this section, so
 * it also needs the network logger to be eligible.
 */
function DeveloperToolsSection() {
  const network = useNetworkLoggerStore();
  // This selector and the next pick one value each, so other changes in the socket store don't
  // cause a render through them.
  const isSocketLogShown = useSocketLoggerStore((state) => state.visible);
  const showSocketLog = useSocketLoggerStore((state) => state.setVisible);
  return (
    <>
      <SectionHeading title="Developer Tools" />
      <OverlaySwitch
        caption="Network Logger Overlay"
        glyph="🌐"
        isVisible={network.visible}
        onChange={network.setVisible}
      />
      {isSocketLoggerEligible() && (
        <OverlaySwitch
          caption="Socket Event Logger Overlay"
          glyph="📡"
          isVisible={isSocketLogShown}
          onChange={showSocketLog}
        />
      )}
    </>
  );
}

interface OverlaySwitchProps {
  caption: string;
  glyph: string;
  /**
   * The switch keeps no state: it moves only once `onChange` has changed the store and the new
   * value comes back here.
   */
  isVisible: boolean;
  onChange: (isVisible: boolean) => void;
}

/**
 * The caption serves as visible text and as the switch's accessible name. With the glyph 📡 the
 * value reads 'Visible (📡 button shown)', or 'Hidden' when off.
 */
function OverlaySwitch({ caption, glyph, isVisible, onChange }: OverlaySwitchProps) {
  return (
    <DebugCard style={styles.switchCard}>
      <CaptionedValue
        caption={caption}
        value={isVisible ? `Visible (${glyph} button shown)` : 'Hidden'}
      />
      <Switch
        aria-label={caption}
        value={isVisible}
        onValueChange={onChange}
        trackColor={{ true: theme.colors.primary }}
        thumbColor={theme.colors.white}
        {...webThumb}
      />
    </DebugCard>
  );
}

/** In a browser `thumbColor` is that of the switch when it is off. */
const webThumb = { activeThumbColor: theme.colors.white };

/**
 * `paddingBottom` overrides `padding` on that side alone, whatever their order.
 */
const styles = StyleSheet.create({
  content: {
    gap: S(12),
    padding: spacing.md,
    paddingBottom: spacing.xl,
  },
  switchCard: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.md,
  },
});
