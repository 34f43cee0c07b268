import { ExpoSpeechRecognitionModule as device } from 'expo-speech-recognition';
import { Platform } from 'react-native';
import { Recognition, type SpeechRecognizer } from './recognition';

export const speechRecognizer: SpeechRecognizer = {
  isAvailable: async () => device.isRecognitionAvailable(),

  async listen(listener) {
    // A refusal comes back as the dictation's error.
    if (Platform.OS === 'ios') await device.requestSpeechRecognizerPermissionsAsync();

    const recognition = new Recognition(listener, () => {
      for (const subscription of subscriptions) subscription.remove();
      device.abort();
    });
    // The device's events name no dictation, and the last ones of an aborted one come late.
    let hasStarted = false;
    const subscriptions = [
      device.addListener('start', () => {
        hasStarted = true;
      }),
      device.addListener('speechstart', () => recognition.listener?.onSpeechStart()),
      device.addListener('speechend', () => recognition.listener?.onSpeechEnd()),
      device.addListener('result', ({ results, isFinal }) =>
        recognition.result(results[0]?.transcript ?? '', isFinal),
      ),
      device.addListener('error', ({ error }) => error !== 'aborted' && recognition.fail(error)),
      device.addListener('end', () => hasStarted && recognition.end()),
    ];
    try {
      // Without a language the library would take English, not the device's.
      device.start({ interimResults: true, lang: Intl.DateTimeFormat().resolvedOptions().locale });
    } catch (error) {
      recognition.close();
      throw error;
    }
    return { stop: async () => device.stop(), abort: () => void recognition.close() };
  },
};
