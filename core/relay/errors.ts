/** An error that occurred while a request was encrypted for the relay, identified by its `name`. */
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

/** The names of the app's own errors. Any other name comes from the encryption module or the browser. */
export const knownErrors: readonly string[] = Object.values(errors);

const { onError, ParseErrorData, GeneralError, ImportError, FetchPemError } = errors;
const batchErrors: readonly string[] = [onError, ParseErrorData, GeneralError, ImportError, FetchPemError];

export const failsWholeBatch = (name: string) => batchErrors.includes(name);
