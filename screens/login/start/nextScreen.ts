import { type RouteParams, wasClockSetBack } from '@/app/routes';
import { constantesLocales } from '@/core/constants';
import { getMultipleValuesInAsyncStorage, getStringFromAsyncStorage } from '@/core/store';

const { KEY_CONTRATOS_LOGIN, KEY_FOTO_USER, KEY_HAS_ENTERED_BEFORE, KEY_PERSONA } = constantesLocales;

const MAX_SIGN_IN_AGE_MS = 300000;

export type NextScreen = { name: 'Home' } | { name: 'Login'; params: RouteParams['Login'] };

/** Returns undefined on the first start, which shows the slides. */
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
  // If the clock was set back, an old sign-in can look recent.
  const isSetBack = wasClockSetBack(signIn) || wasClockSetBack(stored.lastUse);
  if (isKnown && !isSetBack && Date.now() - signIn < MAX_SIGN_IN_AGE_MS) return { name: 'Home' };
  // `lastTime` only exists if the app was closed during a session. The message says that this session has ended.
  return { name: 'Login', params: { showMessage: Boolean(stored.lastTime) } };
}
