/** @jest-environment node */
import { emitShortToast } from '@/services/appEvents';
import { queryClient } from '@/services/queryClient';
import { accountScope } from '@/services/session/accountScope';
import { invalidateAuthSessionEpoch } from '@/services/session/authEpoch';
import { getCachedUserConfig } from '@/services/userConfig/cachedUserConfig';
import { USER_CONFIG_QUERY_KEY } from '@/services/userConfig/queryKey';
import { type RecordingServer, startRecordingServer } from '@/testing/recordingServer';
import { creatorKeys } from './creatorKeys';
import { uploadAvatar } from './uploadAvatar';

/**
 * The `mock` prefix matters: Jest lifts `jest.mock` above the imports and lets its factories refer
 * only to outer variables named so.
 */
const mockUpdateProfile = jest.fn();
// The arrow looks up `mockUpdateProfile` at the call, because the factory can run during the
// imports, before that constant is set.
jest.mock('@/services/api/apiService', () => ({
  apiService: { completeOnboarding: (...call: unknown[]) => mockUpdateProfile(...call) },
}));
jest.mock('@/services/api/requestHeaders', () => ({ getAuthHeaders: async () => ({}) }));
jest.mock('@/services/userConfig/userConfigCache', () => ({ setUserConfig: jest.fn() }));
jest.mock('@/services/appEvents', () => ({
  ...jest.requireActual('@/services/appEvents'),
  emitShortToast: jest.fn(),
}));

let server: RecordingServer;
beforeAll(async () => {
  server = await startRecordingServer();
});
afterAll(() => server.close());
beforeEach(() => {
  // Also removes implementations, so the sign-out that the last test puts into the profile update
  // cannot leak into another test.
  jest.resetAllMocks();
  setUser({ name: 'Before' });
});
afterEach(() => queryClient.clear());

const setUser = (user: object) => queryClient.setQueryData(USER_CONFIG_QUERY_KEY, { user });

/**
 * Both requests, the one for the form and the one that sends the file, get the same JSON. The
 * callback runs before the store answers, hence while `uploadAvatar` still waits for it.
 */
function upload(whileFileIsSent = () => {}) {
  const form = { url: `${server.origin}/store`, fields: {} };
  server.begin((response, { url }) => {
    if (url === '/store') whileFileIsSent();
    response.end(JSON.stringify({ upload_presigned_url: form, s3_key: 'key', avatar: 'new.jpg' }));
  });
  return uploadAvatar(URL.createObjectURL(new Blob(['pixels'])), accountScope());
}

test('it sends the profile as it is by then, and patches every own detail', async () => {
  // Two entries are the user's own, one under "me" and one under a real uuid; the third must keep
  // its old picture.
  const isSelfByUuid = { me: true, 'my-uuid': true, other: false };
  for (const [uuid, isSelf] of Object.entries(isSelfByUuid)) {
    queryClient.setQueryData(creatorKeys.detail(uuid), { isSelf, avatar: 'old.jpg' });
  }
  // The user changes while the file is on its way, so the profile update must carry the later
  // name, trimmed, with '' for the absent gender.
  expect(await upload(() => setUser({ name: ' Meanwhile ', age: 30 }))).toBe('new.jpg');

  expect(mockUpdateProfile).toHaveBeenCalledWith('Meanwhile', '', 30, undefined, { avatar: 'key' });
  const details = queryClient.getQueriesData<{ avatar: string }>({ queryKey: creatorKeys.details });
  expect(details.map(([, detail]) => detail?.avatar)).toEqual(['new.jpg', 'new.jpg', 'old.jpg']);
  expect(getCachedUserConfig()?.user?.avatar).toBe('new.jpg');
});

test('a sign-out during the upload leaves the next user alone, silently', async () => {
  // The account scope was taken before the epoch changed, so the check after the file transfer
  // throws and the profile is never sent.
  expect(await upload(invalidateAuthSessionEpoch)).toBeNull();
  expect(mockUpdateProfile).not.toHaveBeenCalled();
  expect(emitShortToast).not.toHaveBeenCalled();
});

test('so does one during the profile update', async () => {
  // Here the server call itself goes through, and the check behind it has to keep the new picture
  // out of the cached user.
  mockUpdateProfile.mockImplementation(invalidateAuthSessionEpoch);
  expect(await upload()).toBeNull();
  expect(getCachedUserConfig()?.user).toEqual({ name: 'Before' });
});
