/*
 * Draws the sheet's picture from three stacked images and a tilted vector bell. It takes no props
 * and keeps no state; the layout rests on absolute positions inside an area of fixed height.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import appNotification from '@/assets/home/notification-modal/mirelo-notification.webp';
import phoneFrame from '@/assets/home/notification-modal/mobile-frame.webp';
import characterNotification from '@/assets/home/notification-modal/ysol-notification.webp';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { S, V } from '@/platform/display/scaling';

export function PermissionIllustration() {
  // Later children cover earlier ones: the phone lies at the back and the bell on top.
  return (
    <View style={styles.area}>
      <OptimizedImage source={phoneFrame} resizeMode="contain" style={styles.phone} />
      <OptimizedImage source={characterNotification} resizeMode="contain" style={styles.second} />
      <OptimizedImage source={appNotification} resizeMode="contain" style={styles.first} />
      <View style={styles.bell}>
        <Svg aria-hidden width={S(32)} height={S(32)} viewBox="0 0 32 32">
          <Circle cx={16} cy={26.5} r={3.6} fill="#E59A1F" />
          <Path
            d="M16 2.5c-6.6 0-9.3 5.5-9.3 11 0 5-1.7 7-3.2 8.7-.9 1.2-.2 3 1.7 3h21.6c1.9 0 2.6-1.8 1.7-3-1.5-1.7-3.2-3.7-3.2-8.7 0-5.5-2.7-11-9.3-11Z"
            fill="#FFC94A"
          />
          <Circle cx={24.5} cy={6.5} r={4.2} fill="#EA292D" />
        </Svg>
      </View>
    </View>
  );
}

/**
 * Absolute children give the area no height, so it sets its own. Before scaling, the phone starts
 * 60 above the area and ends at 250 - 60 = 190, inside its 200. Without a left value the images
 * are centred by alignItems; the bell sets its own.
 */
const styles = StyleSheet.create({
  area: { alignSelf: 'stretch', alignItems: 'center', height: V(200) },
  phone: { position: 'absolute', top: V(-60), width: S(280), height: V(250) },
  second: { position: 'absolute', top: V(110), width: S(250), height: V(90) },
  first: { position: 'absolute', top: V(28), width: S(320), height: V(110) },
  bell: { position: 'absolute', top: V(10), left: S(45), transform: [{ rotate: '-15deg' }] },
});
