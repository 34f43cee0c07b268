import type { MicrophoneAccess } from './microphoneAccess';

/** Some browsers do not tell how the permission stands. */
let wasAllowed = false;

export const microphoneAccess: MicrophoneAccess = {
  async needsAsking() {
    if (await isAllowed()) return false;
    // Without a microphone there is nothing to allow, and the start will tell of its failure.
    const devices = (await navigator.mediaDevices?.enumerateDevices()) ?? [];
    return devices.some(({ kind }) => kind === 'audioinput');
  },

  async ask() {
    try {
      const stream = await navigator.mediaDevices.getUserMedia({ audio: true });
      for (const track of stream.getTracks()) track.stop();
      wasAllowed = true;
    } catch (error) {
      if (!(error instanceof DOMException && error.name === 'NotAllowedError')) throw error;
      wasAllowed = false;
    }
    return wasAllowed;
  },
};

async function isAllowed(): Promise<boolean> {
  try {
    return (await navigator.permissions.query({ name: 'microphone' })).state === 'granted';
  } catch {
    return wasAllowed;
  }
}
