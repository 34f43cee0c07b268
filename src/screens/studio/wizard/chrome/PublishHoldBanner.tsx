import { Icon } from '@/components/icons/Icon';
import { palette } from '@/theme/palette';
import { FOOTER_BANNER_ICON_SIZE, FooterBanner } from './FooterBanner';

interface PublishHoldBannerProps {
  message: string;
  onPress: () => void;
}

/** Tells what must be mended on another step before the story can be published, and leads there. */
export function PublishHoldBanner({ message, onPress }: PublishHoldBannerProps) {
  return (
    <FooterBanner
      label={message}
      icon={
        <Icon name="alert-circle" size={FOOTER_BANNER_ICON_SIZE} color={palette.warning[500]} />
      }
      onPress={onPress}
    />
  );
}
