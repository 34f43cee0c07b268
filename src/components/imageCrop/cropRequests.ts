import { create } from 'zustand';

// The caller and the crop screen never hold each other: they meet here, by a request's id.

export type CropKind = 'avatar' | 'banner';

export interface CropRequest {
  uri: string;
  width: number;
  height: number;
  kind: CropKind;
  title: string;
  requestId: number;
}

interface ImageCropState {
  pending: CropRequest | null;
  lastRequestId: number;
}

/** Takes the cropped file's path, or null when the screen was left. */
type CropResolver = (path: string | null) => void;

export const useImageCropStore = create<ImageCropState>(() => ({
  pending: null,
  lastRequestId: 0,
}));

const resolvers = new Map<number, CropResolver>();

/** Replaces whatever is pending, and answers the new request's id. */
export function armCropRequest(request: Omit<CropRequest, 'requestId'>): number {
  const requestId = useImageCropStore.getState().lastRequestId + 1;
  useImageCropStore.setState({ lastRequestId: requestId, pending: { ...request, requestId } });
  return requestId;
}

/** Leaves a newer request alone. */
export function clearCropRequest(id: number): void {
  if (selectCropRequest(id)(useImageCropStore.getState())) {
    useImageCropStore.setState({ pending: null });
  }
}

export function selectCropRequest(id: number) {
  return ({ pending }: ImageCropState) => (pending?.requestId === id ? pending : null);
}

export function registerCropResolver(id: number, resolve: CropResolver): void {
  resolvers.set(id, resolve);
}

/** Only the first answer to a request is heard. */
export function resolveCropRequest(id: number, path: string | null): void {
  const resolve = resolvers.get(id);
  resolvers.delete(id);
  resolve?.(path);
}

export const hasCropResolver = (id: number): boolean => resolvers.has(id);
