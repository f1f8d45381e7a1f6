import { constantesLocales } from '@/core/constants';
import { settings } from '@/core/environment';
import { base64Encode, getToken } from '@/core/requests';

/** Replaces the stored public token, with the credentials of the my-data screens. A failure changes nothing. */
export async function AutenticacionAPIManager(): Promise<void> {
  const client = `Basic ${base64Encode(settings.MY_DATA_CLIENT)}`;
  await getToken(constantesLocales.TOKEN_PUBLIC, client).catch((error: Error) =>
    console.log('AutenticacionAPIManager:', error.message),
  );
}
