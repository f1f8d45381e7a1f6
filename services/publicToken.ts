import { constantesLocales } from '@/core/constants';
import { settings } from '@/core/environment';
import { base64Encode, getToken } from '@/core/requests';

/** Replaces the stored public token with one for the my-data screens. If that fails, the old one is kept. */
export async function AutenticacionAPIManager(): Promise<void> {
  const client = `Basic ${base64Encode(settings.MY_DATA_CLIENT)}`;
  await getToken(constantesLocales.TOKEN_PUBLIC, client).catch((error: Error) =>
    console.log('AutenticacionAPIManager:', error.message),
  );
}
