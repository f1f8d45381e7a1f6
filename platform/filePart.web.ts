/*
 * Loads the file's content from its URI before adding it to the form.
 */
import type { FilePart } from './filePart';

export async function appendFile(form: FormData, field: string, { uri, type, name }: FilePart): Promise<void> {
  const content = await (await fetch(uri)).blob();
  form.append(field, new File([content], name, { type }));
}
