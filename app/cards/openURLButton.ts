import { openUrl } from '@/platform/links';

/** Opens an outside page or document in the system. */
export async function openURLButton(address: string): Promise<void> {
  if (await openUrl(address)) return;
  const [withoutValues] = address.split(/[?#]/);
  console.warn(`Don't know how to open this URL: ${withoutValues}`);
}
