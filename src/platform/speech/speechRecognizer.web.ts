/*
 * Dictates through the browser's own speech recognition. Each listen call makes a new device and a
 * Recognition, whose constructor ends the dictation before it. The handlers pass the device's
 * events to the Recognition, which gives the listener one outcome and aborts the device.
 */
import { Recognition, type SpeechRecognizer } from './recognition';

interface BrowserRecognizer {
  interimResults: boolean;
  onspeechstart(): void;
  onspeechend(): void;
  onresult(event: { results: SpeechRecognitionResultList }): void;
  onerror(event: { error: string }): void;
  onend(): void;
  start(): void;
  stop(): void;
  abort(): void;
}

export const speechRecognizer: SpeechRecognizer = {
  isAvailable: async () => recognizerClass() !== undefined,

  async listen(listener) {
    const Recognizer = recognizerClass();
    if (!Recognizer) throw new Error('This browser recognizes no speech');
    const device = new Recognizer();
    const recognition = new Recognition(listener, () => device.abort());

    device.interimResults = true;
    device.onspeechstart = () => recognition.listener?.onSpeechStart();
    device.onspeechend = () => recognition.listener?.onSpeechEnd();
    device.onresult = ({ results }) => {
      const parts = Array.from(results);
      const texts = parts.map((part) => part[0]?.transcript ?? '');
      // One open part keeps the whole result partial: a final part and an interim one reach
      // onPartialResult together.
      const isFinal = parts.every((part) => part.isFinal);
      recognition.result(texts, isFinal);
    };
    device.onerror = ({ error }) => recognition.fail(error);
    // After a result or an error the listener is gone, so this adds no second outcome.
    device.onend = () => recognition.end();
    try {
      device.start();
    } catch (error) {
      recognition.close();
      throw error;
    }
    return { stop: async () => device.stop(), abort: () => void recognition.close() };
  },
};

function recognizerClass(): (new () => BrowserRecognizer) | undefined {
  return Reflect.get(window, 'SpeechRecognition') ?? Reflect.get(window, 'webkitSpeechRecognition');
}
