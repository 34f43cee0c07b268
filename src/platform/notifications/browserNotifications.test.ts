import { showBrowserNotification } from './browserNotifications';

afterEach(() => Reflect.deleteProperty(globalThis, 'Notification'));

test('a browser that leaves notifications to service workers shows none', () => {
  const construct = jest.fn(() => {
    throw new TypeError('Illegal constructor');
  });
  Object.assign(globalThis, { Notification: Object.assign(construct, { permission: 'granted' }) });
  showBrowserNotification({ tag: 'chat', title: 'Kabir', onPress: () => {} });
  expect(construct).toHaveBeenCalled();
});
