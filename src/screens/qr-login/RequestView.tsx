/*
 * Shows who is asking, then fades from the question to the outcome once the status is success.
 * Both blocks stay mounted the whole time and share one animated value, from 0 for the question to
 * 1 for the outcome. The current block stands in the layout and sets the height; the other is laid
 * over it, out of reach of touch, keyboard and screen reader. The buttons call the store, and its
 * new status comes back in as a prop.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { WideButton } from '@/components/controls/WideButton';
import { useAnimationCleanup } from '@/components/motion/animated';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { useMinute } from '@/platform/lifecycle/clock';
import { useCurrentUser } from '@/services/session/authStore';
import type { RequestedFrom } from '@/session/qrLogin/qrLoginApi';
import { type QrLoginStatus, useQrLoginStore } from '@/session/qrLogin/qrLoginStore';
import { useTheme } from '@/theme/ThemeProvider';
import { DeviceHandoff } from './DeviceHandoff';
import { NeutralButton } from './NeutralButton';
import { LocationPinIcon } from './requestIcons';
import { formatLocationShort, formatRelativeTime, parseUserAgentParts } from './requestTexts';
import { useSheetStyles } from './sheetStyles';

const CROSS_FADE = { duration: 320 };

interface RequestViewProps {
  status: QrLoginStatus;
  requestedFrom: RequestedFrom | null;
}

/** The question, which gives way to the good news in the same place. */
export function RequestView({ status, requestedFrom }: RequestViewProps) {
  const { view } = useSheetStyles();
  // With no request at hand these become the general browser name and an empty system, so the view
  // can still be drawn.
  const { browser, os } = parseUserAgentParts(requestedFrom?.user_agent);
  const location = formatLocationShort(requestedFrom?.location);
  // The minute clock supplies the present time from which the age is counted.
  const time = formatRelativeTime(requestedFrom?.requested_at, useMinute());
  // filter(Boolean) drops a null place and an empty time, so no separator is left dangling: 'Pune,
  // Maharashtra · 3 hr ago', or just '3 hr ago'. With neither, the text is empty and its line is
  // left out.
  const placeAndTime = [location, time].filter(Boolean).join(' · ');

  const isDone = status === 'success';
  // Starting at 1 when the view mounts on success shows the outcome at once, without a fade.
  const done = useSharedValue(isDone ? 1 : 0);
  useAnimationCleanup(done);
  useEffect(() => {
    done.set(withTiming(isDone ? 1 : 0, CROSS_FADE));
  }, [isDone, done]);
  // The two opacities add up to 1 at every moment, as both come from the same value.
  const questionStyle = useAnimatedStyle(() => ({ opacity: 1 - done.get() }));
  const outcomeStyle = useAnimatedStyle(() => ({ opacity: done.get() }));

  return (
    <View style={view}>
      <DeviceHandoff browser={browser} os={os} phase={isDone ? 'success' : 'request'} />
      <View>
        <Animated.View aria-hidden={isDone} style={[isDone && styles.laidOver, questionStyle]}>
          <Question
            placeAndTime={placeAndTime}
            isVerifying={status === 'verifying'}
            isCurrent={!isDone}
          />
        </Animated.View>
        <Animated.View aria-hidden={!isDone} style={[!isDone && styles.laidOver, outcomeStyle]}>
          <Outcome
            device={os ? `${browser} on ${os}` : browser}
            placeAndTime={placeAndTime}
            hasPlace={location !== null}
            isCurrent={isDone}
          />
        </Animated.View>
      </View>
    </View>
  );
}

interface BlockProps {
  placeAndTime: string;
  /** The other block is fading away: the keyboard must not reach it. */
  isCurrent: boolean;
}

/**
 * While verifying, Deny is disabled and leaves the tab order, whereas Approve shows its loading
 * state and stays focusable.
 */
function Question({ placeAndTime, isVerifying, isCurrent }: BlockProps & { isVerifying: boolean }) {
  const { view, texts, title, line, button, approveButton } = useSheetStyles();
  const approve = useQrLoginStore((state) => state.approve);
  const deny = useQrLoginStore((state) => state.deny);

  return (
    <View style={view}>
      <View style={texts}>
        <Text role="heading" style={title}>
          Sign in this device?
        </Text>
        {placeAndTime !== '' && <Text style={line}>{placeAndTime}</Text>}
      </View>
      <View style={styles.buttons}>
        <NeutralButton
          title="Deny"
          onPress={deny}
          disabled={isVerifying}
          focusable={isCurrent && !isVerifying}
        />
        <WideButton
          title="Approve"
          onPress={approve}
          loading={isVerifying}
          focusable={isCurrent}
          style={[button, approveButton]}
        />
      </View>
    </View>
  );
}

interface OutcomeProps extends BlockProps {
  device: string;
  hasPlace: boolean;
}

function Outcome({ device, placeAndTime, hasPlace, isCurrent }: OutcomeProps) {
  const { view, texts, title, line, strong } = useSheetStyles();
  const { colors } = useTheme();
  const user = useCurrentUser();
  // An empty phone number must fall through to the email, which || does and ?? would not.
  const account = user?.phoneNumber || user?.email;
  // There is nothing left to refuse here: Done just runs the store action that Close on the error
  // view runs too.
  const deny = useQrLoginStore((state) => state.deny);

  return (
    <View style={view}>
      <View style={texts}>
        <Text role="heading" style={title}>
          You're signed in
        </Text>
        <Text style={line}>
          <Text style={strong}>{device}</Text>
          {' is now signed in to '}
          {account ? <Text style={strong}>{account}</Text> : 'your Mirelo account'}.
        </Text>
        {placeAndTime !== '' && (
          <View style={styles.place}>
            {hasPlace && <LocationPinIcon size={S(14)} color={colors.textSecondary} />}
            <Text style={line}>{placeAndTime}</Text>
          </View>
        )}
      </View>
      <NeutralButton title="Done" onPress={deny} focusable={isCurrent} />
    </View>
  );
}

/**
 * The laid-over block takes no room in the layout, and without pointerEvents 'none' its unseen
 * buttons could catch taps meant for the block beneath.
 */
const styles = StyleSheet.create({
  laidOver: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
  buttons: { flexDirection: 'row', gap: S(12) },
  place: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: S(4) },
});
