/*
 * Assembles and starts a sandbox. `startSandbox` creates one state, gives it to the control
 * interface and the dispatcher, and connects both to a Fastify server. The relay and control
 * routes come first in matching; other requests reach the wildcard route, which tries a page and
 * then the dispatcher.
 */
import type { AddressInfo } from 'node:net';

import fastify, { type FastifyRequest } from 'fastify';

import { readBody } from './body';
import type { Request } from './checks';
import { addControl, createControl, type Control } from './control';
import { createDispatcher, send } from './dispatch';
import { operations } from './operations';
import { findPage, isService } from './pages';
import { addRelay } from './relay';
import { SandboxState } from './state';

export interface Sandbox {
  url: string;
  control: Control;
  close(): Promise<void>;
}

export interface SandboxOptions {
  /** 0 uses any free port. */
  port: number;
  /** The folder of the app's browser build. */
  dist?: string;
  /** The app's URL, if another server provides it. */
  appUrl?: string;
}

const MEGABYTE = 1024 * 1024;

/** Several sandboxes can run at the same time, each with its own data. */
export async function startSandbox({ port, dist, appUrl }: SandboxOptions): Promise<Sandbox> {
  const state = new SandboxState();
  const control = createControl(state, operations);
  const dispatch = createDispatcher(operations, state, control);

  const app = fastify({ bodyLimit: 64 * MEGABYTE });
  // Replaces Fastify's own parsing, so each body arrives as a Buffer. The relay turns it into text
  // itself, and `directRequest` decodes it by content type.
  app.removeAllContentTypeParsers();
  app.addContentTypeParser('*', { parseAs: 'buffer' }, (_request, body, done) => done(null, body));

  app.setErrorHandler((error, _request, reply) => {
    console.error(error);
    return reply.code(500).send({ error: 'the sandbox itself failed' });
  });

  // Accept other origins, because the app can run in a phone's web view or on the bundler's own server.
  app.addHook('onRequest', async (request, reply) => {
    // Other paths, among them the control interface, get no header from this hook.
    if (!isService(request.url) && !request.url.startsWith('/pages/pictures/')) return;
    reply.header('Access-Control-Allow-Origin', '*');
    if (request.method !== 'OPTIONS') return;
    reply.header('Access-Control-Allow-Methods', 'GET, POST, PUT');
    // Repeats the headers that the browser asks for, because operations require various custom
    // ones.
    reply.header('Access-Control-Allow-Headers', request.headers['access-control-request-headers'] ?? '');
    // Sending the reply here ends a preflight request before it can reach a route.
    return reply.code(204).send();
  });

  addRelay(app, dispatch, control);
  addControl(app, control, operations);
  // Fastify prefers this exact route to the wildcard, so only "/" is redirected.
  if (appUrl) app.get('/', (_request, reply) => reply.redirect(appUrl));

  app.all('/*', async (request, reply) => {
    // False for other methods and undefined for unknown pages; both lead to the dispatcher.
    const found = ['GET', 'HEAD'].includes(request.method) && (await findPage(request.url, dist));
    if (found) return reply.headers(found.headers).send(found.body);
    return send(reply, await dispatch(await directRequest(request)));
  });

  await app.listen({ port, host: 'localhost' });
  // With port 0 the system chooses the port, so the URL needs the actual one.
  const { port: actualPort } = app.server.address() as AddressInfo;
  return { url: `http://localhost:${actualPort}`, control, close: () => app.close() };
}

/**
 * Sets no `ticket`, which is how the dispatcher can tell a direct request from a relayed one.
 */
async function directRequest({ method, url, headers, protocol, host, body }: FastifyRequest): Promise<Request> {
  return {
    method,
    url: new URL(url, `${protocol}://${host}`),
    headers: headers as Record<string, string>,
    body: body && (await readBody(body as Buffer, headers['content-type'])),
  };
}
