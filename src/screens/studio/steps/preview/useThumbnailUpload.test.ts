/*
 * Runs the upload hook against the real draft store, with the crop and the upload mocked, and
 * checks that a cover reaches only the story it was picked for.
 */
import { act, renderHook } from '@testing-library/react';
import { uploadStudioThumbnail } from '@/screens/studio/api/thumbnailUpload';
import { useStudioDraftStore } from '@/services/studio/draftStore';
import { useThumbnailUpload } from './useThumbnailUpload';

/**
 * Jest lifts the mock factory above the imports and lets it use outer variables only if their
 * names begin with mock.
 */
const mockCrop = jest.fn();
jest.mock('@/components/imageCrop/useImagePickerCrop', () => ({
  useImagePickerCrop: () => ({ isBusy: false, error: null, pick: mockCrop }),
}));
jest.mock('@/screens/studio/api/thumbnailUpload');

const nothing = () => {};
/**
 * Stands for opening another story: the reset has to change the sessionId that the hook compares.
 */
const openAnotherStory = () => useStudioDraftStore.getState().reset();

// The two callbacks run inside the crop and the upload, one for each of the hook's session checks.
test.each([
  ['the draft gets the key with the local file', nothing, nothing, { key: 'k', url: 'crop.jpg' }],
  ['a story opened during the crop does not get it', openAnotherStory, nothing, null],
  ['nor does one opened during the upload', nothing, openAnotherStory, null],
])('%s', async (_case, duringCrop, duringUpload, expected) => {
  mockCrop.mockImplementation(async () => {
    duringCrop();
    return { key: 'crop.jpg', url: 'crop.jpg' };
  });
  jest.mocked(uploadStudioThumbnail).mockImplementation(async () => {
    duringUpload();
    return { key: 'k', url: 'crop.jpg' };
  });
  const { result } = renderHook(useThumbnailUpload);

  expect(await act(() => result.current.pick())).toBe(expected !== null);
  expect(useStudioDraftStore.getState().banner).toEqual(expected);
  expect(result.current.isBusy).toBe(false);
});
