export type Headers = Record<string, string>;

export interface ServiceResult {
  /** The HTTP status, or undefined if there was no response. */
  status?: number;
  // Each service has its own format, so each service function checks what it reads.
  // eslint-disable-next-line @typescript-eslint/no-explicit-any
  dataBody: any;
  /** The reason why there was no response. */
  error?: unknown;
}

export type TokenKind = 'public' | 'general';

// eslint-disable-next-line @typescript-eslint/no-explicit-any
export type ServiceCallback = (data: any, isError: boolean) => void;

/** The parts of a request that differ between services. `callService` does the rest. */
export interface ServiceCall {
  /** With "none", only the call's own `headers` are sent. */
  token: TokenKind | 'none';
  method: string;
  url: string;
  /** Called for each attempt, since the token changes. Default: `standardHeaders`. */
  headers?: (authorization: string) => Headers | Promise<Headers>;
  body?: unknown;
  /** In milliseconds, as a string. */
  timeLimit?: string;
  abortSignal?: AbortSignal;
  /**
   * Names of response fields that are lists, at any depth. They are converted to lists even if the service sends a
   * single record. If a field that isn't a list has the same name, leave out the name and use `listOf` where you read
   * the list.
   */
  lists?: readonly string[];
  /** Sends the body as it is, not as JSON. */
  raw?: boolean;
  /** Set this to false to send the request directly, without the relay. */
  relay?: boolean;
  /** Accepts a successful status even if the body cannot be read. */
  ignoreInvalidBody?: boolean;
  /** Fetching a missing token counts as an attempt. */
  maxAttempts?: number;
  /** Whether the response means that the token was refused. Default: status 401. */
  refused?: (result: ServiceResult) => boolean;
  /** The kind of token for retries after a refusal. Default: the same kind. */
  repeatToken?: TokenKind;
  /** Whether to keep the stored service ticket after a refusal. Default: no. */
  keepTicket?: (result: ServiceResult) => boolean;
}
