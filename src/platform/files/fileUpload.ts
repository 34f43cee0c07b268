export interface FileUpload {
  url: string;
  /** Without a content type: the platform sets it, with the boundary of the form. */
  headers: Record<string, string>;
  file: {
    field: string;
    /** A local path without a scheme; in browsers the address of a blob. */
    path: string;
    filename: string;
    mimeType: string;
  };
  /** Text fields that follow the file. */
  fields: Record<string, string>;
}

export interface UploadResponse {
  status: number;
  text: string;
}

/**
 * Posts a local file in a multipart form. `XMLHttpRequest` streams it from its path, where `fetch`
 * would need the whole file in memory.
 */
export function uploadFile({ url, headers, file, fields }: FileUpload): Promise<UploadResponse> {
  const form = new FormData();
  const part = { uri: `file://${file.path}`, name: file.filename, type: file.mimeType };
  // React Native takes a file by its address here; the browser's types know only blobs.
  form.append(file.field, part as unknown as Blob);
  for (const [name, value] of Object.entries(fields)) form.append(name, value);

  return new Promise((resolve, reject) => {
    const request = new XMLHttpRequest();
    request.open('POST', url);
    for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value);
    request.onload = () => resolve({ status: request.status, text: request.responseText });
    request.onerror = () => reject(new Error('Network request failed'));
    request.ontimeout = () => reject(new Error('Network request timed out'));
    request.onabort = () => reject(new Error('Network request aborted'));
    request.send(form);
  });
}
