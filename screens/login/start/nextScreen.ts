import { type RouteParams, wasClockSetBack } from '@/app/routes';
import { constantesLocales } from '@/core/constants';
import { getMultipleValuesInAsyncStorage, getStringFromAsyncStorage } from '@/core/store';

const { KEY_CONTRATOS_LOGIN, KEY_FOTO_USER, KEY_HAS_ENTERED_BEFORE, KEY_PERSONA } = constantesLocales;

const FIVE_MINUTES = 300000;

export type NextScreen = { name: 'Home' } | { name: 'Login'; params: RouteParams['Login'] };

/** Where a start leads. Undefined for the first one on this phone, which begins with the slides. */
export async function findNextScreen(): Promise<NextScreen | undefined> {
  const stored = await getMultipleValuesInAsyncStorage([
    KEY_PERSONA,
    KEY_CONTRATOS_LOGIN,
    KEY_HAS_ENTERED_BEFORE,
    'lastTime',
    'lastUse',
  ]);
  const isKnown = Boolean(stored[KEY_PERSONA] && stored[KEY_CONTRATOS_LOGIN]);
  if (stored[KEY_HAS_ENTERED_BEFORE] !== true && !(isKnown && (await getStringFromAsyncStorage(KEY_FOTO_USER)))) {
    return undefined;
  }
  const signIn = Date.parse(stored.lastTime);
  // By a clock that was set back, a sign-in of long ago looks like one of now.
  const isSetBack = wasClockSetBack(signIn) || wasClockSetBack(stored.lastUse);
  if (isKnown && !isSetBack && Date.now() - signIn < FIVE_MINUTES) return { name: 'Home' };
  // Whoever left, or was told already that the session had run out, left no time behind.
  return { name: 'Login', params: { showMessage: Boolean(stored.lastTime) } };
}
