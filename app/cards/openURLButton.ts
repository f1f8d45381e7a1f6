import { openUrl } from '@/platform/links';

/** Opens an external page or document outside the app. */
export async function openURLButton(url: string): Promise<void> {
  if (await openUrl(url)) return;
  const [urlWithoutParameters] = url.split(/[?#]/);
  console.warn(`Don't know how to open this URL: ${urlWithoutParameters}`);
}
