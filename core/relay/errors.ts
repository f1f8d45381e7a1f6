/** An error of the relay, told from the others by its name. */
export class BusinessError extends Error {
  constructor(name: string, message: string) {
    super(message);
    this.name = name;
  }
}

export const errors = {
  ParseErrorData: 'ParseErrorData',
  ParseErrorHeaders: 'ParseErrorHeaders',
  GeneralError: 'GeneralError',
  TimeOutError: 'TimeOutError',
  ImportError: 'ImportError',
  FetchPemError: 'FetchPemError',
  onError: 'onError',
} as const;

/** The names of the relay's own errors. Any other one comes from the cryptography of a worker's page. */
export const knownErrors: readonly string[] = Object.values(errors);

const { onError, ParseErrorData, GeneralError, ImportError, FetchPemError } = errors;
const ofWholeBatch: readonly string[] = [onError, ParseErrorData, GeneralError, ImportError, FetchPemError];

/** Whether an error of this name concerns everything that the worker was given, not one request. */
export const failsWholeBatch = (name: string) => ofWholeBatch.includes(name);
