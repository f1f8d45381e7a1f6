export interface FilePart {
  /** Where the file lies on the device. */
  uri: string;
  type: string;
  /** What the receiver calls it. */
  name: string;
}

/** Adds a file of the device to a form. The phone reads it when it sends the form. */
export async function appendFile(form: FormData, field: string, { uri, type, name }: FilePart): Promise<void> {
  form.append(field, { uri, type, name } as unknown as Blob);
}
