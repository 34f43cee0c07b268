/*
 * Puts the social login buttons into a bottom sheet over a dimmed backdrop. Visibility belongs to
 * the parent; all props other than visible and onClose go straight through to the buttons.
 */
import { Easing } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Dialog } from '@/components/dialogs/Dialog';
import { slideUp } from '@/components/dialogs/dialogMotion';
import { ModalTopSeparator } from '@/components/dialogs/ModalTopSeparator';
import { spacing } from '@/theme/theme';
import { styles } from '../styles';
import { SocialLoginButtons, type SocialLoginButtonsProps } from './SocialLoginButtons';

const MOTION = {
  ...slideUp(250, 200),
  openEasing: Easing.out(Easing.cubic),
  closeEasing: Easing.in(Easing.cubic),
};

/**
 * showTitle is left out of the props because the sheet fixes it to false, after the spread.
 */
interface LoginMethodsModalProps extends Omit<SocialLoginButtonsProps, 'showTitle'> {
  visible: boolean;
  onClose: () => void;
}

/** The sheet of the other ways to sign in. */
export function LoginMethodsModal({ visible, onClose, ...buttons }: LoginMethodsModalProps) {
  // The safe area inset is added to the normal padding, so the last button stays clear of the
  // system's bottom bar.
  const { bottom } = useSafeAreaInsets();
  return (
    <Dialog
      inline
      visible={visible}
      label="Login methods"
      motion={MOTION}
      placement="bottom"
      onClose={onClose}
      backdropColor="rgba(0,0,0,0.7)"
      backdropLabel="Close login methods"
      style={[styles.modalContent, { paddingBottom: bottom + spacing.md }]}
    >
      <ModalTopSeparator />
      <SocialLoginButtons {...buttons} showTitle={false} />
    </Dialog>
  );
}
