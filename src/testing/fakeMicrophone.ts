import type { RecorderReport, StartSoundRecorder } from '@/platform/audio/soundRecorderTypes';

const FRESH = { isAllowed: true, starts: 0, isOn: false, failsToStart: false, failsToStop: false };

/** Stands in for `platform/audio/soundRecorder` and `microphoneAccess`. */
export const microphone = {
  ...FRESH,
  /** A start waits for this. */
  opening: Promise.resolve(),
  report(_report: RecorderReport) {},
  reset: () => Object.assign(microphone, FRESH, { opening: Promise.resolve() }),
  /** Keeps the next starts waiting until the returned function is called. */
  holdStart(): () => void {
    let open = () => {};
    microphone.opening = new Promise((resolve) => {
      open = resolve;
    });
    return open;
  },
};

export const microphoneAccess = {
  needsAsking: async () => !microphone.isAllowed,
  ask: async () => false,
};

export const startSoundRecorder: StartSoundRecorder = async (_path, _format, onReport) => {
  microphone.starts += 1;
  await microphone.opening;
  if (microphone.failsToStart) throw new Error('No microphone');
  Object.assign(microphone, { isOn: true, report: onReport });
  return {
    async stop() {
      microphone.isOn = false;
      if (microphone.failsToStop) throw new Error('The recorder is gone');
      return 'blob:take';
    },
  };
};
