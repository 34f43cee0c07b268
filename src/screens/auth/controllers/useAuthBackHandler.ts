import { useFocusEffect } from '@react-navigation/native';
import { onBackPress } from '@/platform/input/backPress';

interface AuthBackHandlerOptions {
  showOTP: boolean;
  onBackFromOTP: () => void;
}

/** Back leads from the code step to the number; elsewhere the press goes to the next handler. */
export function useAuthBackHandler({ showOTP, onBackFromOTP }: AuthBackHandlerOptions): void {
  useFocusEffect(() =>
    onBackPress(() => {
      if (showOTP) onBackFromOTP();
      return showOTP;
    }),
  );
}
