import { constantesLocales } from '../constants';
import {
  deleteTokenAndExitApp,
  getValueFromAsyncStorage,
  guardarVariableSesion,
  obtenerVariableSesion,
  parameter,
} from '../store';
import { DEFAULT_LIMIT, withTimeLimit } from './timeLimit';
import { encodePathSegment } from './url';

/** The last ticket-granting ticket that the service no longer knew. To ask with it again would only take time. */
let ended: string | undefined;

/** The ticket with which the session has begun; none before a sign-in and after its end. */
export const currentSession = (): Promise<string | null | undefined> =>
  getValueFromAsyncStorage(constantesLocales.KEY_TGT_TOKEN);

/** Whether the session that began with the ticket goes on. An answer to another one must not change what is stored. */
export const isCurrentSession = async (granting: string): Promise<boolean> => (await currentSession()) === granting;

/** The ticket that every relayed request carries; none before a sign-in or when the service fails. */
export async function getTokenST(): Promise<string | undefined> {
  try {
    const cached = await obtenerVariableSesion(constantesLocales.KEY_ST_TOKEN);
    if (cached) return cached;
    const granting = await currentSession();
    if (!granting) return undefined;
    if (granting === ended) {
      void deleteTokenAndExitApp();
      return undefined;
    }
    return await withTimeLimit(DEFAULT_LIMIT, async (signal) => {
      const answer = await fetch(parameter('URL_TOKEN_ST') + encodePathSegment(granting), {
        method: 'POST',
        headers: { 'Content-Type': parameter('CONTENT_TYPE_URLENCODE') },
        body: parameter('BODY_TOKEN_ST'),
        signal,
      });
      const ticket = answer.status === 200 ? await answer.text() : undefined;
      if (!(await isCurrentSession(granting))) return undefined;
      if (answer.status === 404) {
        ended = granting;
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
