import { constantesLocales } from '../constants';
import {
  deleteTokenAndExitApp,
  getValueFromAsyncStorage,
  guardarVariableSesion,
  obtenerVariableSesion,
  parameter,
} from '../store';
import { DEFAULT_TIMEOUT_MS, withTimeLimit } from './timeLimit';
import { encodePathSegment } from './url';

/** The last ticket-granting ticket that the service rejected. Trying it again would only waste time. */
let expiredTicket: string | undefined;

/** Returns the ticket-granting ticket from the sign-in, which identifies the session. Null if nobody is signed in. */
export const currentSession = (): Promise<string | null | undefined> =>
  getValueFromAsyncStorage(constantesLocales.KEY_TGT_TOKEN);

/** Check this before you store a response. A late one for an earlier session must not change stored values. */
export const isCurrentSession = async (grantingTicket: string): Promise<boolean> =>
  (await currentSession()) === grantingTicket;

/** Returns the ticket that relayed requests need. Undefined if nobody is signed in or the service fails. */
export async function getTokenST(): Promise<string | undefined> {
  try {
    const cached = await obtenerVariableSesion(constantesLocales.KEY_ST_TOKEN);
    if (cached) return cached;
    const grantingTicket = await currentSession();
    if (!grantingTicket) return undefined;
    if (grantingTicket === expiredTicket) {
      void deleteTokenAndExitApp();
      return undefined;
    }
    return await withTimeLimit(DEFAULT_TIMEOUT_MS, async (signal) => {
      const response = await fetch(parameter('URL_TOKEN_ST') + encodePathSegment(grantingTicket), {
        method: 'POST',
        headers: { 'Content-Type': parameter('CONTENT_TYPE_URLENCODE') },
        body: parameter('BODY_TOKEN_ST'),
        signal,
      });
      const ticket = response.status === 200 ? await response.text() : undefined;
      if (!(await isCurrentSession(grantingTicket))) return undefined;
      if (response.status === 404) {
        expiredTicket = grantingTicket;
        void deleteTokenAndExitApp();
      }
      guardarVariableSesion(constantesLocales.KEY_ST_TOKEN, ticket);
      return ticket;
    });
  } catch (error) {
    console.log('getTokenST:', (error as Error).name);
    return undefined;
  }
}
