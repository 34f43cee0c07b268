import type { FileUpload, UploadResponse } from './fileUpload';
import { uploadForm } from './uploadForm';

export async function uploadFile(upload: FileUpload): Promise<UploadResponse> {
  const { url, headers, file, signal } = upload;
  const content = await (await fetch(file.uri.replace(/^file:\/\//, ''), { signal })).blob();
  const part = new File([content], file.filename, { type: file.mimeType });

  const body = uploadForm(upload, file.field, part);
  const response = await fetch(url, { method: 'POST', headers, body, signal });
  return { status: response.status, text: await response.text() };
}
