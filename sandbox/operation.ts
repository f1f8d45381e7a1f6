import type { Member } from './members';
import type { SandboxState } from './state';

/** One request as an operation sees it, however it arrived: through the relay or directly. */
export interface OperationCall {
  /** Values of the ":name" segments of the path, decoded once. The app writes "null" for one that it has not. */
  params: Record<string, string>;
  query: Record<string, string>;
  /** Header names in lower case. */
  headers: Record<string, string>;
  /** The parsed JSON, the fields of a form, `FormData` of a multipart body, or the text as it came. */
  // Its shape is the operation's affair.
  // eslint-disable-next-line @typescript-eslint/no-explicit-any
  body: any;
  /** The member that the user's token belongs to; absent with any other token. */
  member?: Member;
  /** What this sandbox knows, and what the app has changed in it. */
  state: SandboxState;
  /** The sandbox's own address, for answers that hold links. */
  origin: string;
}

export interface OperationAnswer {
  status: number;
  body?: unknown;
  /** The content type of a body that is no JSON. */
  type?: string;
}

/** Header names, each with the text that it must hold or the form that its value must have. */
export type HeaderRules = Record<string, string | RegExp>;

/** What most services ask for, beside `Authorization`. */
export const standardHeaders: HeaderRules = {
  tipoConsulta: '1',
  idUsuario: 'usuarioApp',
  ipAddress: /^[\d.:a-f]+$/i,
  fechaPeticion: /^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d$/,
  codigoSistema: '01',
  'Content-Type': 'application/json',
};

export interface Operation {
  /** The name by which the control interface and the tests speak of it. */
  name: string;
  method: 'GET' | 'POST' | 'PUT';
  /** The address behind the host, without query: "/gateway/vurn/api/…". ":name" stands for one segment. */
  path: string;
  /**
   * What `Authorization` must hold: the token of before sign-in, the user's own, either of them,
   * or the file server's credentials. A request without it is answered with 401.
   */
  token: 'public' | 'user' | 'either' | 'files' | 'none';
  /** The standard set when absent. One that is missing, different or not of the set is answered with 400. */
  headers?: HeaderRules;
  /** Fields that the body must have; a missing one is answered with 400. */
  body?: readonly string[];
  /** False for the few that the app calls directly. The others answer only through the relay. */
  relayed?: false;
  /** What it answers when it has found nothing, for operations that look something up. */
  empty?: unknown;
  handle(call: OperationCall): OperationAnswer | Promise<OperationAnswer>;
}

/** The end of a path that names its values: `pairs('codcia', 'codplan')` is "codcia/:codcia/codplan/:codplan/". */
export const pairs = (...names: string[]) => names.map((name) => `${name}/:${name}/`).join('');

export const ok = (body?: unknown): OperationAnswer => ({ status: 200, body });

export const badRequest = (why: string): OperationAnswer => ({ status: 400, body: { error: why } });
