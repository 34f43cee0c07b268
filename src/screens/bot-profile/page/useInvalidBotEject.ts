import { useFocusEffect } from '@react-navigation/native';
import { keyboard } from '@/platform/input/keyboard';
import { emitToastEvent } from '@/services/appEvents';
import { isInvalidBotError } from '@/services/bots/invalidBot';

/** Leaves the screen of a bot that no longer exists, as soon as that screen is in front. */
export function useInvalidBotEject(error: unknown, eject: () => void): void {
  useFocusEffect(() => {
    if (!isInvalidBotError(error)) return;
    void keyboard.dismiss();
    emitToastEvent({
      message: error.serverMessage?.trim() || 'This story is no longer available.',
      durationMs: 3000,
    });
    eject();
  });
}
