import { type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  interpolate,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Icon } from '@/components/icons/Icon';
import { Animation, type AnimationHandle } from '@/components/lottie/Animation';
import { useAnimationCleanup } from '@/components/motion/animated';
import { Text } from '@/components/text/Text';
import { linesFor, S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { useTheme } from '@/theme/ThemeProvider';
import { themedStyles } from '@/theme/themedStyles';
import { MonitorIcon, PhoneIcon } from './requestIcons';
import { TICK_DURATION_MS, TICK_SPEED, tickAnimation } from './tickAnimation';

interface DeviceHandoffProps {
  browser: string;
  /** Empty when nobody knows. */
  os: string;
  phase?: 'request' | 'success';
}

const MORPH = { duration: 500, easing: Easing.out(Easing.cubic) };
const BACK = { duration: 220 };
/** The link has gone when the connector has changed this far. */
const LINK_GONE_AT = 0.44;
const CARD_BORDER = palette.neutral[900];

/** This phone beside the browser that asks; the link between them turns into a tick. */
export function DeviceHandoff({ browser, os, phase = 'request' }: DeviceHandoffProps) {
  const styles = useStyles();
  const { primary, success } = useTheme().colors;

  const player = useRef<AnimationHandle>(null);
  const morph = useSharedValue(0);
  const tick = useSharedValue(0);
  useAnimationCleanup(morph, tick);

  useEffect(() => {
    if (phase === 'request') {
      morph.set(withTiming(0, BACK));
      tick.set(withTiming(0, BACK));
      player.current?.reset();
      return;
    }
    let isCurrent = true;
    const startTick = () => {
      if (!isCurrent) return;
      tick.set(withTiming(1, { duration: TICK_DURATION_MS }));
      player.current?.play();
    };
    morph.set(
      withTiming(1, MORPH, (finished) => {
        if (finished) scheduleOnRN(startTick);
      }),
    );
    return () => {
      isCurrent = false;
    };
  }, [phase, morph, tick]);

  const connectorStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(morph.get(), [0, 1], [primary, success]),
  }));
  const linkStyle = useAnimatedStyle(() => ({
    opacity: interpolate(morph.get(), [0, LINK_GONE_AT], [1, 0], 'clamp'),
  }));
  const haloStyle = useAnimatedStyle(() => ({ opacity: morph.get() }));
  const browserCardStyle = useAnimatedStyle(() => ({
    borderColor: interpolateColor(tick.get(), [0, 1], [CARD_BORDER, success]),
  }));
  const waitingStyle = useAnimatedStyle(() => ({ opacity: 1 - tick.get() }));
  const signedInStyle = useAnimatedStyle(() => ({ opacity: tick.get() }));

  return (
    <View style={styles.devices}>
      <View style={styles.card}>
        <PhoneIcon size={ICON_SIZE} color={palette.neutral[0]} />
        <CardText name="This phone" detail="You" />
      </View>
      <Animated.View style={[styles.card, browserCardStyle]}>
        <View>
          <Animated.View style={waitingStyle}>
            <MonitorIcon size={ICON_SIZE} color={primary} />
          </Animated.View>
          <Animated.View style={[StyleSheet.absoluteFill, signedInStyle]}>
            <MonitorIcon size={ICON_SIZE} color={success} />
          </Animated.View>
        </View>
        <CardText name={browser} detail={os ? `on ${os}` : 'Web'} />
      </Animated.View>

      <View style={styles.middle}>
        <Centred>
          <View style={styles.gap}>
            <Animated.View style={[styles.halo, haloStyle]} />
          </View>
        </Centred>
        <Centred>
          <Animated.View style={[styles.connector, connectorStyle]}>
            <Animated.View style={linkStyle}>
              <Icon name="link-variant" size={S(20)} color={palette.white} />
            </Animated.View>
          </Animated.View>
        </Centred>
        <Centred>
          <Animation
            ref={player}
            source={tickAnimation}
            speed={TICK_SPEED}
            style={styles.animation}
          />
        </Centred>
      </View>
    </View>
  );
}

interface CardTextProps {
  name: string;
  detail: string;
}

function CardText({ name, detail }: CardTextProps) {
  const styles = useStyles();
  return (
    <View style={styles.texts}>
      <Text numberOfLines={linesFor(1)} style={styles.name}>
        {name}
      </Text>
      <Text numberOfLines={linesFor(1)} style={styles.detail}>
        {detail}
      </Text>
    </View>
  );
}

function Centred({ children }: { children: ReactNode }) {
  return <View style={centred}>{children}</View>;
}

const centred = {
  ...StyleSheet.absoluteFill,
  alignItems: 'center',
  justifyContent: 'center',
} as const;

const ICON_SIZE = S(30);
const CONNECTOR_SIZE = S(40);
const HALO_SIZE = S(50);

const useStyles = themedStyles(({ colors, borderRadius, typography: { tokens } }) => {
  const disc = (size: number) => ({ width: size, height: size, borderRadius: borderRadius.full });
  return {
    devices: { flexDirection: 'row', gap: S(12) },
    card: {
      flex: 1,
      alignItems: 'center',
      gap: S(12),
      paddingVertical: S(18),
      paddingHorizontal: S(20),
      borderWidth: 1,
      borderColor: CARD_BORDER,
      borderRadius: borderRadius.xl,
      backgroundColor: palette.background,
    },
    texts: { alignSelf: 'stretch', gap: S(2) },
    name: { ...tokens.heading3, color: palette.neutral[0], textAlign: 'center' },
    detail: { ...tokens.body3, color: palette.neutral[300], textAlign: 'center' },
    middle: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
    gap: { ...disc(HALO_SIZE), backgroundColor: colors.background },
    halo: { ...disc(HALO_SIZE), backgroundColor: `${colors.success}26` },
    connector: {
      ...disc(CONNECTOR_SIZE),
      alignItems: 'center',
      justifyContent: 'center',
    },
    // The disc of the picture is half as wide as the picture.
    animation: { width: CONNECTOR_SIZE * 2, height: CONNECTOR_SIZE * 2 },
  };
});
