/*
 * Sets up the test environment before the app's modules load: each native library is swapped for a
 * small object whose calls succeed and do nothing, or give one fixed answer. The factories run
 * when a library is first required, and share the two helpers and the player below.
 */
import 'react-native-gesture-handler/jestSetup';

// Stand-ins for the libraries whose native side a test lacks. Nothing of the app is replaced: its
// own phone files run on top of these.

// A phone's views have it; the preset's have not.
require('react-native').View.prototype.getBoundingClientRect = () => ({
  x: 0,
  y: 0,
  top: 0,
  left: 0,
  width: 390,
  height: 48,
});

/**
 * Jest lifts `jest.mock` above the other statements and lets a factory use outer variables only if
 * their names begin with `mock`, so the prefix must stay.
 */
const mockSubscription = () => ({ remove() {} });
const mockNothing = async () => {};

jest.mock('@expo/metro-runtime', () => ({}));
jest.mock('react-native-nitro-modules', () => ({ NitroModules: {} }));
jest.mock('react-native-device-info', () => ({ getInstallerPackageName: jest.fn() }));
jest.mock('react-native-keyboard-controller', () =>
  require('react-native-keyboard-controller/jest'),
);
jest.mock('react-native-notify-kit', () => {
  const library = require('react-native-notify-kit/jest-mock');
  library.default.getInitialNotification.mockResolvedValue(null);
  return library;
});
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => {
  // Tests have no layout, so the list gets fixed sizes, whatever view is measured. An item's 130
  // is a third of the parent's 390, and 844 holds four whole rows of 200.
  const measuring = (width: number, height: number) => () => ({ x: 0, y: 0, width, height });
  return {
    ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
    measureParentSize: measuring(390, 844),
    measureFirstChildLayout: measuring(390, 0),
    measureItemLayout: measuring(130, 200),
  };
});

jest.mock('expo-sqlite', () => require('./sqlite'));

jest.mock('expo-store-review', () => ({ requestReview: jest.fn() }));
jest.mock('expo-task-manager', () => ({ defineTask: jest.fn() }));

jest.mock('expo-network', () => ({
  getNetworkStateAsync: async () => ({ isConnected: true, isInternetReachable: true }),
  addNetworkStateListener: mockSubscription,
}));

jest.mock('expo-notifications', () => ({
  getDevicePushTokenAsync: async () => ({ data: 'token-of-a-phone' }),
  getLastNotificationResponse: () => null,
  registerTaskAsync: mockNothing,
  addNotificationReceivedListener: mockSubscription,
  addNotificationResponseReceivedListener: mockSubscription,
  addPushTokenListener: mockSubscription,
}));

jest.mock('expo-speech-recognition', () => ({
  ExpoSpeechRecognitionModule: { isRecognitionAvailable: () => true },
}));

const mockPlayer = () => ({
  play() {},
  pause() {},
  remove() {},
  seekTo: mockNothing,
  addListener: mockSubscription,
});

jest.mock('expo-audio', () => ({
  createAudioPlayer: mockPlayer,
  setAudioModeAsync: mockNothing,
}));

jest.mock('expo-video', () => ({
  VideoView: 'VideoView',
  setVideoCacheSizeAsync: mockNothing,
  // The state initialiser runs on mounting and not on later renders, so `prepare` is not repeated
  // and a component keeps one player, even if its source changes.
  useVideoPlayer: (_source: unknown, prepare: (player: object) => void) =>
    require('react').useState(() => {
      const player = mockPlayer();
      prepare(player);
      return player;
    })[0],
}));
