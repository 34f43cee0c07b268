import { act, renderHook, waitFor } from '@testing-library/react';
import { ensureAndroidCameraPermission, pickPhoto } from '@/platform/images/imagePicker';
import { hasCropResolver, resolveCropRequest, useImageCropStore } from './cropRequests';
import { useImagePickerCrop } from './useImagePickerCrop';

const mockNavigation = {
  navigate: jest.fn(),
  canGoBack: () => true,
  addListener: jest.fn((_event: 'focus', _listener: () => void) => jest.fn()),
};
jest.mock('@react-navigation/native', () => ({ useNavigation: () => mockNavigation }));
jest.mock('@/platform/images/imagePicker', () => ({
  pickPhoto: jest.fn(),
  ensureAndroidCameraPermission: jest.fn(),
}));

const PHOTO = { asset: { uri: 'photo', width: 4, height: 3 } };
const flow = () => renderHook(() => useImagePickerCrop('banner')).result;

beforeEach(() => {
  jest.resetAllMocks();
  mockNavigation.addListener.mockReturnValue(jest.fn());
});

test('one pick runs at a time, and answers what the crop screen made', async () => {
  jest.mocked(pickPhoto).mockResolvedValue(PHOTO);
  const result = flow();
  const onPicked = jest.fn();
  act(() => void result.current.pick().then(onPicked));
  await waitFor(() => expect(mockNavigation.navigate).toHaveBeenCalled());
  expect(await result.current.pick()).toBeNull();
  expect(result.current.isBusy).toBe(true);

  const [, { requestId }] = mockNavigation.navigate.mock.calls[0];
  await act(async () => resolveCropRequest(requestId, 'cropped'));
  expect(onPicked).toHaveBeenCalledWith({ key: 'cropped', url: 'cropped' });
  expect(result.current).toMatchObject({ isBusy: false, error: null });
});

test('a crop screen that was left before its code had come does not lock the button', async () => {
  jest.mocked(pickPhoto).mockResolvedValue(PHOTO);
  const result = flow();
  let picked: unknown;
  act(() => void result.current.pick().then((value) => (picked = value)));
  await waitFor(() => expect(mockNavigation.addListener).toHaveBeenCalled());
  const [, returnToCaller] = mockNavigation.addListener.mock.calls[0] ?? [];
  await act(async () => returnToCaller?.());
  expect(picked).toBeNull();
  expect(result.current).toMatchObject({ isBusy: false, error: null });
});

test.each([
  [{ didCancel: true }, null],
  [{ errorCode: 'permission' }, 'Photo access is off. Enable it in Settings to choose a photo.'],
  [{ errorCode: 'others', errorMessage: 'The disk is full' }, 'The disk is full'],
  [{ asset: { uri: 'broken', width: 0, height: 0 } }, 'Could not add that image'],
] as const)('a picker that answers %j leaves the error %j', async (response, error) => {
  jest.mocked(pickPhoto).mockResolvedValue(response);
  const result = flow();
  await act(async () => expect(await result.current.pick()).toBeNull());
  expect(result.current).toMatchObject({ isBusy: false, error });
});

test('without its permission the camera stays closed', async () => {
  jest.mocked(ensureAndroidCameraPermission).mockResolvedValue(false);
  const result = flow();
  await act(() => result.current.pick('camera'));
  expect(result.current.error).toMatch(/^Camera access is off/);
  expect(pickPhoto).not.toHaveBeenCalled();
});

test('a crop screen that cannot open leaves no request behind', async () => {
  jest.mocked(pickPhoto).mockResolvedValue(PHOTO);
  mockNavigation.navigate.mockImplementation(() => {
    throw new Error('No navigator');
  });
  const result = flow();
  await act(() => result.current.pick());
  expect(result.current.error).toBe('Could not open the crop screen');
  const { pending, lastRequestId } = useImageCropStore.getState();
  expect([pending, hasCropResolver(lastRequestId)]).toEqual([null, false]);
});
