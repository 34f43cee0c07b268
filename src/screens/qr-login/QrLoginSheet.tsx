/*
 * Draws the body of the sheet from the store's status: a wait, a failure, or the request with its
 * outcome. The views take what they show as props but fetch their actions from the store
 * themselves. What is drawn goes through a remembered copy of the request, so resetting the store
 * does not change the picture while the sheet is on its way out. The whole body sits in a view
 * that follows its height, since the three looks differ in size.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useShallow } from 'zustand/react/shallow';
import { useRibbonTop } from '@/components/layout/bottomEdge';
import { Loader } from '@/components/loader/Loader';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { QR_LOGIN_MESSAGES } from '@/session/qrLogin/qrLoginFailure';
import { useQrLoginStore } from '@/session/qrLogin/qrLoginStore';
import { palette } from '@/theme/palette';
import { useTheme } from '@/theme/ThemeProvider';
import { theme } from '@/theme/theme';
import { GrowingView } from './GrowingView';
import { NeutralButton } from './NeutralButton';
import { RequestView } from './RequestView';
import { ErrorMarkIcon } from './requestIcons';
import { useSheetStyles } from './sheetStyles';

/** Asks the user whether a browser may sign in to this account, and shows what came of it. */
export function QrLoginSheet() {
  // Any status other than loading and error goes to the request view, success included.
  const { status, requestedFrom, errorMessage } = useShownRequest();
  const { bottom } = useSafeAreaInsets();
  const ribbonTop = useRibbonTop();

  return (
    <GrowingView>
      <View
        aria-live="polite"
        style={[styles.sheet, { paddingBottom: S(20) + bottom + ribbonTop }]}
      >
        {status === 'loading' ? (
          <CheckingView />
        ) : status === 'error' ? (
          <ErrorView message={errorMessage || QR_LOGIN_MESSAGES.generic} />
        ) : (
          <RequestView status={status} requestedFrom={requestedFrom} />
        )}
      </View>
    </GrowingView>
  );
}

/** The request on hand. While the sheet slides out, it keeps the look in which it was left. */
function useShownRequest() {
  const visible = useQrLoginStore((state) => state.visible);
  // useShallow hands back the same object while the three fields are equal. With a fresh object
  // each time, the comparison below would never settle and the render would loop.
  const current = useQrLoginStore(
    useShallow(({ status, requestedFrom, errorMessage }) => ({
      status,
      requestedFrom,
      errorMessage,
    })),
  );
  const [shown, setShown] = useState(current);
  // Setting state during render makes React run this component again at once, before its children.
  // The next pass finds both equal and stops.
  if (visible && shown !== current) setShown(current);
  // Once hidden, the store may already be back at its start values, so the last visible copy is
  // used.
  return visible ? current : shown;
}

function CheckingView() {
  const { line } = useSheetStyles();
  const { colors } = useTheme();
  return (
    <View style={styles.checking}>
      <Loader size="small" color={colors.primary} />
      <Text style={line}>Checking sign-in request…</Text>
    </View>
  );
}

function ErrorView({ message }: { message: string }) {
  const { view, texts, title, line } = useSheetStyles();
  // Close runs the same store action as Deny and Done.
  const deny = useQrLoginStore((state) => state.deny);
  return (
    <View style={view}>
      <View style={styles.errorChip}>
        <ErrorMarkIcon size={S(26)} color={palette.error[500]} />
      </View>
      <View style={texts}>
        <Text role="heading" style={title}>
          Couldn't complete sign-in
        </Text>
        <Text style={line}>{message}</Text>
      </View>
      <NeutralButton title="Close" onPress={deny} />
    </View>
  );
}

/**
 * The two digits added to the chip's colour are a hex alpha: 26 is 38 of 255, about 15%. This
 * needs a palette colour written with six hex digits.
 */
const styles = StyleSheet.create({
  sheet: { paddingHorizontal: S(20) },
  checking: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: S(10),
    paddingVertical: S(16),
  },
  errorChip: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: S(56),
    height: S(56),
    borderRadius: theme.borderRadius.full,
    backgroundColor: `${palette.error[500]}26`,
  },
});
