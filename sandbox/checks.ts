/*
 * Decides whether a request may reach its operation and, if not, produces the answer that refuses
 * it. Transport, token, headers and body are checked in this order, and the first problem ends the
 * check, so later ones stay unreported. The helpers return a message or undefined; a token message
 * becomes status 401, and the others go through `badRequest`.
 */
import { badRequest, standardHeaders, type Operation, type OperationAnswer } from './operation';
import { setting } from './settings';
import type { SandboxState, TokenOwner } from './state';

export interface Request {
  method: string;
  url: URL;
  /** Header names are in lower case. */
  headers: Record<string, string>;
  body: unknown;
  /** The service ticket of a relayed request, or "" if it has none. Undefined for direct requests. */
  ticket?: string;
}

/** The error is logged, so its message never contains a value from the request. */
export function validateRequest(
  operation: Operation,
  request: Request,
  owner: TokenOwner | undefined,
  state: SandboxState,
): OperationAnswer | undefined {
  const transportError = wrongTransport(operation, request);
  if (transportError) return badRequest(transportError);
  const tokenError = wrongToken(operation, request, owner, state);
  if (tokenError) return { status: 401, body: { error: tokenError } };
  const formError = wrongHeader(operation, request) ?? missingFields(operation, request);
  return formError ? badRequest(formError) : undefined;
}

function wrongTransport(operation: Operation, { ticket }: Request) {
  const asksForRelay = operation.relayed !== false;
  // An empty ticket still means a relayed request; only undefined means a direct one.
  const isRelayed = ticket !== undefined;
  // An operation that leaves `relayed` out expects the relay, so both sides are true for a request
  // with the ticket "" and it passes.
  if (asksForRelay === isRelayed) return undefined;
  return asksForRelay ? 'the request must go through the relay' : 'the request must not go through the relay';
}

function wrongToken(
  { token }: Operation,
  { headers, ticket }: Request,
  owner: TokenOwner | undefined,
  state: SandboxState,
) {
  if (token === 'none') return undefined;
  // These operations use Basic authentication, so the owner of a token plays no part and the
  // function returns before looking at it.
  if (token === 'files') {
    const credentials = btoa(`${setting('FILE_SERVER_USER')}:${setting('FILE_SERVER_PASSWORD')}`);
    return headers.authorization === `Basic ${credentials}`
      ? undefined
      : "the file server's credentials are missing or wrong";
  }
  if (!owner) return 'the token is missing, unknown or expired';
  const kind = owner === 'public' ? 'public' : 'user';
  if (token !== 'either' && token !== kind) return `the request needs the ${token} token, not the ${kind} token`;
  // The token and the ticket must lead to the same owner. Public tokens and direct requests have
  // no ticket to compare.
  if (kind === 'user' && ticket !== undefined && state.ticketOwner('ST', ticket) !== owner) {
    return 'the service ticket is missing, expired or from another session';
  }
  return undefined;
}

function wrongHeader({ headers: rules = standardHeaders }: Operation, { headers, ticket }: Request) {
  for (const [name, rule] of Object.entries(rules)) {
    const value = headers[name.toLowerCase()];
    if (value === undefined) return `header ${name} is missing`;
    // A string must be equal to the value, while an expression only has to match it.
    if (typeof rule === 'string' ? value !== rule : !rule.test(value)) return `header ${name} is wrong`;
  }
  // Browsers add their own headers to direct requests, so additional headers are only refused in relayed ones.
  if (ticket === undefined) return undefined;
  // The rules need not name the authorization header, since `wrongToken` deals with it. Without
  // this entry, a relayed request with a token could be refused for carrying it.
  const known = ['authorization', ...Object.keys(rules).map((name) => name.toLowerCase())];
  const other = Object.keys(headers).find((name) => !known.includes(name));
  return other && `header ${other} is not expected`;
}

function missingFields({ body: names = [] }: Operation, { body }: Request) {
  // Only undefined counts as missing, so null, "" and 0 pass. Without a body, the named fields are
  // all missing.
  const missing = names.filter((name) => (body as Record<string, unknown> | undefined)?.[name] === undefined);
  return missing.length > 0 ? `missing from the body: ${missing.join(', ')}` : undefined;
}
