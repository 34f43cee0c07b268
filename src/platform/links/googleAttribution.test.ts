const mockModule = {
  fetchDeferredAppLink: jest.fn(async () => {
    throw new Error('The shop does not answer');
  }),
  startDeferredDeepLinkListener: jest.fn(() => {
    throw new Error('The shop does not answer');
  }),
  stopDeferredDeepLinkListener: jest.fn(),
  addListener: jest.fn((_event: string, _listener: (event: object) => void) => ({
    remove: () => {},
  })),
};
let mockIsThere = true;
jest.mock('./googleAttributionModule', () => ({
  attributionModule: mockIsThere ? mockModule : null,
}));

const load = (isThere: boolean): typeof import('./googleAttribution') => {
  mockIsThere = isThere;
  jest.resetModules();
  return require('./googleAttribution');
};

test('without the module there is nothing to learn', async () => {
  const google = load(false);
  expect(google.isGoogleAttributionAvailable()).toBe(false);
  expect(await google.fetchDeferredAppLink()).toBeNull();
  expect(await google.getInstallReferrer()).toBeNull();
  expect(() => google.subscribeDeferredDeepLink(() => {})()).not.toThrow();
});

test('failures of the module stay with it, and its listener ends with the subscription', async () => {
  const google = load(true);
  expect(await google.fetchDeferredAppLink()).toBeNull();

  const listener = jest.fn();
  const unsubscribe = google.subscribeDeferredDeepLink(listener);
  const [event, report] = mockModule.addListener.mock.calls[0] ?? [];
  report?.({ deeplink: 'app://mirelo/chat/moon' });
  expect(event).toBe('GoogleAttribution:deferredDeepLink');
  expect(listener).toHaveBeenCalledWith({ deeplink: 'app://mirelo/chat/moon' });
  expect(mockModule.stopDeferredDeepLinkListener).not.toHaveBeenCalled();
  unsubscribe();
  expect(mockModule.stopDeferredDeepLinkListener).toHaveBeenCalledTimes(1);
});
