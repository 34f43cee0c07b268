import { type FormFields, uploadForm } from './uploadForm';

export interface FileUpload extends FormFields {
  url: string;
  /** Without a content type: the platform sets it, with the boundary of the form. */
  headers?: Readonly<Record<string, string>>;
  file: {
    field: string;
    /** A local path, with or without a scheme; in browsers the address of a blob. */
    uri: string;
    filename: string;
    mimeType: string;
  };
  signal?: AbortSignal;
}

export interface UploadResponse {
  status: number;
  text: string;
}

/**
 * Posts a local file in a multipart form. `XMLHttpRequest` streams it from its path, where `fetch`
 * would need the whole file in memory.
 */
export function uploadFile(upload: FileUpload): Promise<UploadResponse> {
  const { url, headers = {}, file, signal } = upload;
  const uri = file.uri.startsWith('/') ? `file://${file.uri}` : file.uri;
  // React Native takes a file by its address here; the browser's types know only blobs.
  const part = { uri, name: file.filename, type: file.mimeType } as unknown as Blob;

  return new Promise((resolve, reject) => {
    const aborted = () => reject(new Error('Network request aborted'));
    if (signal?.aborted) return aborted();
    const request = new XMLHttpRequest();
    request.open('POST', url);
    for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value);
    request.onload = () => resolve({ status: request.status, text: request.responseText });
    request.onerror = () => reject(new Error('Network request failed'));
    request.ontimeout = () => reject(new Error('Network request timed out'));
    request.onabort = aborted;
    signal?.addEventListener('abort', () => request.abort());
    request.send(uploadForm(upload, file.field, part));
  });
}
