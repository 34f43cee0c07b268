import { notificationShortcut, showConversationNotification } from './conversationShortcuts';

jest.mock('expo', () => ({
  requireOptionalNativeModule: () => ({
    isSupported: jest.fn(),
    showConversationNotification: jest.fn(),
  }),
}));

const phone = jest.mocked(notificationShortcut);
const show = () => showConversationNotification('kabir', 'Kabir', null, 'app://a', []);

test('an older phone, or one that fails, shows no conversation and stops nobody', async () => {
  phone?.isSupported.mockResolvedValue(false);
  expect(await show()).toBeNull();
  expect(phone?.showConversationNotification).not.toHaveBeenCalled();

  phone?.isSupported.mockResolvedValue(true);
  phone?.showConversationNotification.mockRejectedValueOnce(new Error('no such picture'));
  expect(await show()).toBeNull();
  phone?.showConversationNotification.mockResolvedValueOnce('shown');
  expect(await show()).toBe('shown');
});
