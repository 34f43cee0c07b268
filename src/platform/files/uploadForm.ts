/** The text fields of a form, by their place beside its file. */
export interface FormFields {
  fieldsBefore?: Readonly<Record<string, string>>;
  fieldsAfter?: Readonly<Record<string, string>>;
}

export function uploadForm(
  { fieldsBefore = {}, fieldsAfter = {} }: FormFields,
  fileField: string,
  file: Blob,
): FormData {
  const form = new FormData();
  for (const [name, value] of Object.entries(fieldsBefore)) form.append(name, value);
  form.append(fileField, file);
  for (const [name, value] of Object.entries(fieldsAfter)) form.append(name, value);
  return form;
}
