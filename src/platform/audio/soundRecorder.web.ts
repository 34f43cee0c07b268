import { keepRecording } from './recordingFile.web';
import { REPORT_INTERVAL_MS, type StartSoundRecorder } from './soundRecorderTypes';

/** Which codec goes into it is the browser's choice. */
const MIME_TYPE = 'audio/mp4';
const SILENCE_DB = -160;

/** In place of the path that was asked for, the finished recording has the address of a blob. */
export const startSoundRecorder: StartSoundRecorder = async (_path, format, onReport) => {
  const stream = await navigator.mediaDevices.getUserMedia({
    audio: { channelCount: format.channels, sampleRate: format.sampleRate },
  });
  const freeMicrophone = () => {
    for (const track of stream.getTracks()) track.stop();
  };
  let recorder: MediaRecorder;
  try {
    recorder = new MediaRecorder(stream, {
      mimeType: MIME_TYPE,
      audioBitsPerSecond: format.bitrate,
    });
    recorder.start();
  } catch (error) {
    freeMicrophone();
    throw error;
  }

  const startedAt = performance.now();
  let meter: ReturnType<typeof createMeter> | undefined;
  const reporting = setInterval(() => {
    // Opening the sound system takes a while, which the start should not wait for.
    meter ??= createMeter(stream);
    onReport({ positionMs: Math.round(performance.now() - startedAt), level: meter.read() });
  }, REPORT_INTERVAL_MS);

  // The recorder also ends when its microphone is unplugged; what it has until then can be sent.
  const chunks: Blob[] = [];
  recorder.addEventListener('dataavailable', ({ data }) => chunks.push(data));
  const ended = new Promise<void>((resolve) =>
    recorder.addEventListener('stop', () => {
      clearInterval(reporting);
      freeMicrophone();
      meter?.close();
      resolve();
    }),
  );

  return {
    async stop() {
      clearInterval(reporting);
      if (recorder.state !== 'inactive') recorder.stop();
      await ended;
      return keepRecording(new Blob(chunks, { type: MIME_TYPE }));
    },
  };
};

function createMeter(stream: MediaStream) {
  const context = new AudioContext();
  // About as many samples as pass between two reports.
  const analyser = new AnalyserNode(context, { fftSize: 4096 });
  const samples = new Float32Array(analyser.fftSize);
  context.createMediaStreamSource(stream).connect(analyser);

  return {
    read(): number {
      analyser.getFloatTimeDomainData(samples);
      const power = samples.reduce((sum, sample) => sum + sample ** 2, 0) / samples.length;
      return Math.max(10 * Math.log10(power), SILENCE_DB);
    },
    close: () => void context.close(),
  };
}
