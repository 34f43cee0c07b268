/*
 * Starts, pauses and resumes read-aloud sound through the shared audio store, starting over unless
 * the message already holds the player.
 */
import { useAudioPlaybackStore } from '@/services/audio/audioPlaybackStore';

const audio = useAudioPlaybackStore.getState;

export async function playReadAloudFromStart(
  messageId: string,
  url: string,
  mayPlay: () => boolean = () => true,
): Promise<void> {
  // Asked before the stop, so a start that was taken back leaves other sound alone; play gets the
  // same check because the stop is awaited in between.
  if (!mayPlay()) return;
  if (audio().currentlyPlayingId !== null) await audio().stop();
  await audio().play(messageId, url, mayPlay, 'readAloud');
}

/** The message that holds the player, whether it is being read or is paused. */
function heldReadAloudId(): string | null {
  const { currentlyPlayingId, currentlyPlayingKind } = audio();
  return currentlyPlayingKind === 'readAloud' ? currentlyPlayingId : null;
}

export function toggleReadAloudPlayback(messageId: string, url: string): Promise<void> {
  if (heldReadAloudId() !== messageId) return playReadAloudFromStart(messageId, url);
  return audio().isPlaying ? audio().pause() : audio().resume();
}
