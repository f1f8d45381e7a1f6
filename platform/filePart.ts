import { File } from 'expo-file-system';

export interface FilePart {
  /** Where the file lies on the device. */
  uri: string;
  type: string;
  /** What the receiver calls it. */
  name: string;
}

/** Adds a file of the device to a form. */
export async function appendFile(form: FormData, field: string, { uri, type, name }: FilePart): Promise<void> {
  // A part with an address alone, as React Native has it, is refused by the `fetch` that Expo puts in its place.
  const part = { name, type, bytes: () => new File(uri).bytes() };
  form.append(field, part as unknown as Blob);
}
