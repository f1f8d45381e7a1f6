import { settings } from '@/core/environment';
import type { ProviderRecord } from '@/services/directory';

const withoutScheme = (address: string) => address.replace(/^https?:/, '');

/** The directory gives everybody without a photo the same one, which says nothing. */
export function providerPhoto({ perfil }: ProviderRecord): string | undefined {
  const photo = perfil?.urlFoto;
  return photo && withoutScheme(photo) !== withoutScheme(settings.PICTURE_OF_PROVIDER_URL) ? photo : undefined;
}
