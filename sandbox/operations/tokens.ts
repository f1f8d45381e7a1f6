/*
 * Issues the credentials that other operations ask for. The public token needs a configured client
 * and user; a member's token and a service ticket both need the TGT ticket from `logIn`. Looking
 * up a ticket does not use it up, so one TGT can serve for several exchanges until the state
 * expires its sessions.
 */
import { ok, standardHeaders, type Operation } from '../operation';
import { setting } from '../settings';

const form = { 'Content-Type': 'application/x-www-form-urlencoded' };
const { ipAddress, fechaPeticion } = standardHeaders;

/**
 * Builds the header value to compare with: "a:b" gives "Basic YTpi".
 */
const basic = (text: string) => `Basic ${Buffer.from(text, 'latin1').toString('base64')}`;

const publicToken: Operation = {
  name: 'publicToken',
  method: 'POST',
  path: '/gateway/token',
  relayed: false,
  token: 'none',
  headers: { ...form, Authorization: /^Basic / },
  body: ['grant_type', 'username', 'password'],
  handle({ headers, body, state }) {
    // Either client is accepted, but both settings must exist, because `setting` throws for a
    // missing one.
    const isClient = [setting('GATEWAY_CLIENT'), setting('MY_DATA_CLIENT')].map(basic).includes(headers.authorization!);
    const isUser = body.username === setting('GATEWAY_USER') && body.password === setting('GATEWAY_PASSWORD');
    if (!isClient || !isUser || body.grant_type !== 'password') {
      return { status: 401, body: { error: 'invalid_client' } };
    }
    return ok({ token_type: 'Bearer', access_token: state.issueToken('public'), expires_in: 3600 });
  },
};

/** Exchanges the ticket of a sign-in for the member's token. */
const cas: Operation = {
  name: 'cas',
  method: 'POST',
  path: '/gateway/vurn/api/portalservicedxp/v1.0.0/token-manager-rest/ticketcas/token',
  token: 'public',
  headers: {
    ipAddress: ipAddress!,
    fechaPeticion: fechaPeticion!,
    codigoSistema: '01',
    'Content-Type': 'application/json',
    Accept: 'application/json',
    Usuario: 'usuarioApp',
    IdTerminal: '127.0.0.1',
    CodAplication: 'one',
    IdPeticion: 'one',
  },
  body: ['hash', 'company'],
  handle({ body, state }) {
    const member = state.ticketOwner('TGT', body.hash);
    // An unknown ticket is reported by `responseCode` inside an `ok` answer, whereas
    // `serviceTicket` uses status 404.
    if (!member) return ok({ response: { responseCode: 601 }, data: [] });
    // The token travels as JSON text within the JSON answer, so the receiver has to parse twice.
    const token = { token_type: 'Bearer', access_token: state.issueToken(member) };
    return ok({
      response: { responseCode: 200 },
      data: [{ TokenApiManager: { body_response: JSON.stringify(token) } }],
    });
  },
};

const serviceTicket: Operation = {
  name: 'serviceTicket',
  method: 'POST',
  path: '/tickets/cas/v1/tickets/:tgt',
  relayed: false,
  token: 'none',
  headers: form,
  body: ['service'],
  handle({ params, state }) {
    // Only a TGT works here: `ticketOwner` compares the prefix, so an ST ticket in the path gets
    // 404.
    const member = state.ticketOwner('TGT', params.tgt!);
    if (!member) return { status: 404, body: 'Unknown ticket', type: 'text/plain' };
    return { status: 200, body: state.issueTicket('ST', member), type: 'text/plain' };
  },
};

export const tokens: Operation[] = [publicToken, cas, serviceTicket];
