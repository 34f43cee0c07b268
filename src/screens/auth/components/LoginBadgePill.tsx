import { Fragment } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { CoinIcon } from '@/components/icons/CoinIcon';
import { useEntrySlide } from '@/components/motion/animated';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { styles } from '../styles';

const COIN = '{coin}';

interface LoginBadgePillProps {
  /** A coin is drawn in place of each "{coin}". */
  label: string;
  style?: StyleProp<ViewStyle>;
}

/** A callout that points at the control below it. */
export function LoginBadgePill({ label, style }: LoginBadgePillProps) {
  const { style: entryStyle } = useEntrySlide();
  const pieces = label.split(COIN).map((piece) => piece.trim());

  return (
    <Animated.View style={[styles.loginBadgeWrapper, style, entryStyle]}>
      <View style={styles.loginBadgePill}>
        {pieces.map((piece, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: pieces have no other identity
          <Fragment key={index}>
            {index > 0 && <CoinIcon size={S(14)} />}
            {piece !== '' && <Text style={styles.loginBadgeText}>{piece}</Text>}
          </Fragment>
        ))}
      </View>
      <View style={styles.loginBadgeCaret} />
    </Animated.View>
  );
}
