import { badRequest, standardHeaders, type Operation, type OperationAnswer } from './operation';
import { setting } from './settings';
import type { SandboxState, TokenOwner } from './state';

export interface Request {
  method: string;
  /** The whole address. */
  url: URL;
  /** Names in lower case. */
  headers: Record<string, string>;
  body: unknown;
  /** Present when the request came through the relay: its service ticket, or "". */
  ticket?: string;
}

/**
 * The answer to a request that is not in order, or nothing.
 * Its reason tells a developer what is wrong, never a value.
 */
export function refusal(
  operation: Operation,
  request: Request,
  owner: TokenOwner | undefined,
  state: SandboxState,
): OperationAnswer | undefined {
  const way = wrongWay(operation, request);
  if (way) return badRequest(way);
  const token = wrongToken(operation, request, owner, state);
  if (token) return { status: 401, body: { error: token } };
  const form = wrongHeader(operation, request) ?? missingFields(operation, request);
  return form ? badRequest(form) : undefined;
}

function wrongWay(operation: Operation, { ticket }: Request) {
  const asksForRelay = operation.relayed !== false;
  const isRelayed = ticket !== undefined;
  if (asksForRelay === isRelayed) return undefined;
  return asksForRelay ? 'it answers only through the relay' : 'it is called directly, not through the relay';
}

function wrongToken(
  { token }: Operation,
  { headers, ticket }: Request,
  owner: TokenOwner | undefined,
  state: SandboxState,
) {
  if (token === 'none') return undefined;
  if (token === 'files') {
    const credentials = btoa(`${setting('FILE_SERVER_USER')}:${setting('FILE_SERVER_PASSWORD')}`);
    return headers.authorization === `Basic ${credentials}` ? undefined : "it asks for the file server's credentials";
  }
  if (!owner) return 'the token is missing, unknown or expired';
  const kind = owner === 'public' ? 'public' : 'user';
  if (token !== 'either' && token !== kind) return `it asks for the ${token} token, not for the ${kind} one`;
  // A request on behalf of a member carries a ticket of the same session.
  if (kind === 'user' && ticket !== undefined && state.ticketOwner('ST', ticket) !== owner) {
    return 'the service ticket is missing, expired or of another session';
  }
  return undefined;
}

function wrongHeader({ headers: rules = standardHeaders }: Operation, { headers, ticket }: Request) {
  for (const [name, rule] of Object.entries(rules)) {
    const value = headers[name.toLowerCase()];
    if (value === undefined) return `header ${name} is missing`;
    if (typeof rule === 'string' ? value !== rule : !rule.test(value)) return `header ${name} is wrong`;
  }
  // A browser adds some of its own to a direct request.
  if (ticket === undefined) return undefined;
  const known = ['authorization', ...Object.keys(rules).map((name) => name.toLowerCase())];
  const other = Object.keys(headers).find((name) => !known.includes(name));
  return other && `header ${other} is of another set`;
}

function missingFields({ body: names = [] }: Operation, { body }: Request) {
  const missing = names.filter((name) => (body as Record<string, unknown> | undefined)?.[name] === undefined);
  return missing.length > 0 ? `missing in the body: ${missing.join(', ')}` : undefined;
}
