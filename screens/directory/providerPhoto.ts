import { settings } from '@/core/environment';
import type { ProviderRecord } from '@/services/directory';

const withoutScheme = (url: string) => url.replace(/^https?:/, '');

/** Returns undefined for the placeholder that the directory sends for providers without a photo. */
export function providerPhoto({ perfil }: ProviderRecord): string | undefined {
  const photo = perfil?.urlFoto;
  return photo && withoutScheme(photo) !== withoutScheme(settings.PICTURE_OF_PROVIDER_URL) ? photo : undefined;
}
