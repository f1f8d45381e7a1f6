export interface FilePart {
  uri: string;
  type: string;
  name: string;
}

/** The phone reads the file only when it sends the form. */
export async function appendFile(form: FormData, field: string, { uri, type, name }: FilePart): Promise<void> {
  form.append(field, { uri, type, name } as unknown as Blob);
}
