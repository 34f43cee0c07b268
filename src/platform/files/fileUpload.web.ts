import type { FileUpload, UploadResponse } from './fileUpload';

export async function uploadFile(upload: FileUpload): Promise<UploadResponse> {
  const { url, headers, file, fields } = upload;
  const content = await (await fetch(file.path)).blob();
  const form = new FormData();
  form.append(file.field, new File([content], file.filename, { type: file.mimeType }));
  for (const [name, value] of Object.entries(fields)) form.append(name, value);

  const response = await fetch(url, { method: 'POST', headers, body: form });
  return { status: response.status, text: await response.text() };
}
