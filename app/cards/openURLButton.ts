/*
 * Tries to open a URL, and logs a warning if that doesn't succeed.
 */
import { openUrl } from '@/platform/links';

export async function openURLButton(url: string): Promise<void> {
  if (await openUrl(url)) return;
  // The log leaves out the query and the fragment: "a/b?c=1#d" becomes "a/b".
  const [urlWithoutParameters] = url.split(/[?#]/);
  console.warn(`Don't know how to open this URL: ${urlWithoutParameters}`);
}
