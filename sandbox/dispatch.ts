/*
 * Finds the operation for a request, validates the request and answers with a configured fault or
 * the result of the operation's handler. The path patterns are built once, while tokens and faults
 * are looked up for each request in the shared `state` and `control`. Validation comes before
 * `takeFault`, so a refused request doesn't use up a fault that is limited to a number of times.
 * `send` writes an answer to the HTTP reply.
 */
import { setTimeout as wait } from 'node:timers/promises';

import type { FastifyReply } from 'fastify';

import { type Request, validateRequest } from './checks';
import type { Control } from './control';
import type { Operation, OperationAnswer, OperationCall } from './operation';
import type { SandboxState } from './state';

export function createDispatcher(operations: readonly Operation[], state: SandboxState, control: Control) {
  const routes = operations.map((operation) => ({ operation, pattern: pathPattern(operation) }));

  return async function dispatch(request: Request): Promise<OperationAnswer> {
    const { pathname, searchParams, origin } = request.url;
    // The first match wins, so if two operations share a method and their paths overlap, their
    // order in the list decides.
    const route = routes.find(
      ({ operation: { method }, pattern }) => method === request.method && pattern.test(pathname),
    );
    if (!route) return notFound(request, operations);

    const { operation, pattern } = route;
    // Only a "Bearer " prefix is removed. Other schemes are looked up as they stand, and a request
    // without the header looks up "".
    const owner = state.tokenOwner(request.headers.authorization?.replace(/^Bearer /, '') ?? '');
    const refusedAnswer = validateRequest(operation, request, owner, state);
    if (refusedAnswer) return logRefusal(operation, refusedAnswer);

    const fault = control.takeFault(operation.name);
    // A delay can be combined with the faults below. On its own, it only postpones the normal
    // answer.
    if (fault?.delay) await wait(fault.delay);
    // A fault with only a body gets status 200, and one with only a status gets an empty object.
    // The body is sent as configured, even while lists are collapsed.
    if (fault?.status || fault?.body !== undefined) return { status: fault.status ?? 200, body: fault.body ?? {} };
    // The `type` makes `send` pass this text on as it is. Without it, the text would be encoded as
    // a valid JSON string.
    if (fault?.broken) return { status: 200, body: '{"data": [{', type: 'application/json' };
    if (fault?.empty) return { status: 200, body: control.bodyOf(operation, operation.empty ?? {}) };

    const call: OperationCall = {
      params: decoded(pattern.exec(pathname)?.groups ?? {}),
      query: Object.fromEntries(searchParams),
      headers: request.headers,
      body: request.body,
      member: owner === 'public' ? undefined : owner,
      state,
      origin,
    };
    const answer = logRefusal(operation, await operation.handle(call));
    return { ...answer, body: control.bodyOf(operation, answer.body) };
  };
}

export type Dispatch = ReturnType<typeof createDispatcher>;

export const send = (reply: FastifyReply, { status, body, type }: OperationAnswer) =>
  reply
    .code(status)
    .type(type ?? 'application/json')
    .send(type ? body : JSON.stringify(body ?? {}));

/** Only shows the part of the path that existing operations share, because the rest can contain personal data. */
function notFound({ method, url }: Request, operations: readonly Operation[]): OperationAnswer {
  const segments = url.pathname.split('/');
  // Counts how many leading segments match literally. "/a/5/c" against "/a/:id/c" gives 2, the
  // empty segment before the slash and "a", so the value 5 stays out of the message.
  const matchingSegments = operations.map(({ path }) => {
    const known = path.split('/');
    const end = known.findIndex((segment, index) => segment !== segments[index]);
    return end < 0 ? known.length : end;
  });
  const longest = Math.max(...matchingSegments);
  const error = `no operation for ${method} ${segments.slice(0, longest).join('/')}/…`;
  // Paths that start with a slash share the empty segment before it, so a count of 1 says nothing
  // about which operation was meant.
  if (longest > 1) {
    const near = operations.filter((_operation, index) => matchingSegments[index] === longest);
    const names = near.map((operation) => `${operation.method} ${operation.path}`).join(', ');
    console.log(
      near.length > 10 ? `${error} ${near.length} operations begin like that.` : `${error} Near it: ${names}`,
    );
  }
  return { status: 404, body: { error } };
}

/** Logs why a request was refused, because the app does not show it. */
function logRefusal({ name }: Operation, answer: OperationAnswer) {
  const reason = (answer.body as { error?: unknown } | undefined)?.error;
  if (answer.status >= 400 && typeof reason === 'string') console.log(`${name} answered ${answer.status}: ${reason}`);
  return answer;
}

/**
 * Special characters are escaped first, because the groups added afterwards need theirs.
 * "/a.b/:id" becomes "^/a\.b/(?<id>[^/]*)$", so a parameter can be empty but can't contain a
 * slash.
 */
const pathPattern = ({ path }: Operation) =>
  new RegExp(`^${path.replace(/[.+*?^$()[\]{}|\\]/g, '\\$&').replace(/:(\w+)/g, '(?<$1>[^/]*)')}$`);

/**
 * Decoding after the match keeps an encoded slash within its parameter: "x%2Fy" matches as one
 * segment and then becomes "x/y".
 */
const decoded = (groups: Record<string, string>) =>
  Object.fromEntries(Object.entries(groups).map(([name, value]) => [name, decodeURIComponent(value)]));
