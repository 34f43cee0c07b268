/*
 * Passes the karaoke state of the chat screen on to the overlay, and renders nothing while
 * `showKaraoke` is off. A playback error takes the same way out as a normal end, so a failed
 * narration does not keep the chat covered.
 */
import type { MessageParams } from '@/navigation/routes';
import type { MessageScreenModel } from '../screen/useMessageScreen';
import { KaraokeOverlay } from './KaraokeOverlay';

interface ChatKaraokeProps {
  screen: MessageScreenModel;
  routeBot: MessageParams['bot'];
}

/** The overlay of a chat, while it shows. It keeps the face with which the chat was opened. */
export function ChatKaraoke({ screen, routeBot }: ChatKaraokeProps) {
  const { karaoke, chat } = screen;
  const { overlayRef } = karaoke;
  // An empty name or avatar in the route also falls back to the chat's bot, because of `||` below.
  if (!karaoke.showKaraoke) return null;

  return (
    <KaraokeOverlay
      ref={overlayRef}
      bot={{ name: routeBot.name || chat.bot.name, avatar: routeBot.avatar || chat.bot.avatar }}
      audioUrl={karaoke.audioUrl}
      words={karaoke.words}
      isSkippable={karaoke.isSkippable}
      exitProgress={karaoke.exitProgress}
      onComplete={karaoke.onComplete}
      onError={karaoke.onComplete}
      onMenuPress={karaoke.onMenuPress}
      animatedExitOnBack={karaoke.animatedExitOnBack}
      onLeaveChat={screen.goHome}
    />
  );
}
