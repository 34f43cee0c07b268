import { useState } from 'react';
import { StatusBar, StyleSheet } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Dialog } from '@/components/dialogs/Dialog';
import { fade } from '@/components/dialogs/dialogMotion';
import { useIsScreenShown } from '@/components/dialogs/useLayer';
import { Icon } from '@/components/icons/Icon';
import { useColumnWidth } from '@/components/layout/useColumnWidth';
import { useWindowHeight } from '@/components/layout/useWindowHeight';
import { S } from '@/platform/display/scaling';
import type { MessageAsset } from '@/services/chat/chatMessage';
import type { DeviceTier } from '@/services/deviceTier';
import { palette } from '@/theme/palette';
import { spacing, theme } from '@/theme/theme';
import { assetKey } from './AssetPreview';
import { FRAME_RATIO, MediaPage } from './MediaPage';
import { PageDots, PageRow } from './PageRow';

const MOTION = fade();

export interface MediaPagerProps {
  assets: readonly MessageAsset[];
  visible: boolean;
  initialIndex: number;
  /** By which its videos buffer. */
  tier: DeviceTier;
  /** The dots and the close button stand close under the picture, or low on the screen. */
  controls: 'near' | 'low';
  onClose: () => void;
}

/** Pictures and videos over the whole screen, one to a page. Only the page in view plays. */
export function MediaPager(props: MediaPagerProps) {
  // A link or a notification may open another screen meanwhile.
  const visible = useIsScreenShown() && props.visible;
  return (
    <Dialog
      visible={visible}
      label="Pictures and videos"
      testID="media_pager"
      motion={MOTION}
      placement="fill"
      backdropColor={colors.modalBackground}
      onClose={props.onClose}
      onBackdropPress={null}
    >
      <StatusBar barStyle="light-content" backgroundColor={colors.modalBackground} />
      <Pages {...props} visible={visible} />
    </Dialog>
  );
}

function Pages({ assets, visible, initialIndex, tier, controls, onClose }: MediaPagerProps) {
  const width = useColumnWidth();
  const height = useWindowHeight();
  const [activeIndex, setActiveIndex] = useState(initialIndex);

  const isNear = controls === 'near';
  const frameHeight = (width - 2 * spacing.md) / FRAME_RATIO;
  const dotsBottom = isNear ? (height + S(100) - frameHeight) / 2 + spacing.md : S(180);
  const closeBottom = isNear ? S(120) + spacing.xs : S(80);
  // In a low window the two would meet.
  const closeLimit = dotsBottom - CLOSE_SIZE - spacing.sm;

  return (
    <>
      <PageRow count={assets.length} initialIndex={initialIndex} onPage={setActiveIndex}>
        {assets.map((asset, index) => (
          <MediaPage
            key={assetKey(asset, index)}
            asset={asset}
            width={width}
            height={height}
            tier={tier}
            isInReach={Math.abs(index - activeIndex) <= 1}
            isActive={visible && index === activeIndex}
          />
        ))}
      </PageRow>
      <PageDots
        count={assets.length}
        activeIndex={activeIndex}
        inactiveColor={colors.dotInactive}
        style={{ bottom: dotsBottom }}
      />
      <Pressable
        aria-label="Close"
        activeOpacity={0.7}
        style={[styles.close, { bottom: Math.max(0, Math.min(closeBottom, closeLimit)) }]}
        onPress={onClose}
      >
        <Icon name="close" size={S(24)} color={palette.white} />
      </Pressable>
    </>
  );
}

// The backdrop is dark in both modes, and so is what stands on it.
const { colors } = theme;
const CLOSE_SIZE = S(44);

const styles = StyleSheet.create({
  close: {
    position: 'absolute',
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: CLOSE_SIZE,
    height: CLOSE_SIZE,
    borderRadius: CLOSE_SIZE / 2,
    backgroundColor: colors.buttonOverlayLight,
  },
});
