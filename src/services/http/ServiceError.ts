import { getStatusMessage } from './getStatusMessage';

/** Every failed call ends in one of these. Decide by `status` and `code`; `message` is for the customer. */
export class ServiceError extends Error {
  override readonly name = 'ServiceError';
  /** The server's own words, for the few services that put a code there. */
  readonly error: { code: string | number; message: string };

  constructor(
    /** HTTP status. 0: no network. 540: timeout within the bank. `undefined`: no answer in time, or an invalid one. */
    readonly status: number | undefined,
    /** The server's code, or an empty text. */
    readonly code: string | number = '',
    message = '',
    /** What the server adds to the code; an empty record when there is nothing. */
    readonly data: Readonly<Record<string, unknown>> = {},
    /** The whole answer: parsed JSON, or the text of an HTML page. */
    readonly raw?: unknown,
  ) {
    super(getStatusMessage(status));
    this.error = { code, message };
  }

  /** Whether the bank may have done what it was asked for, and only its answer got lost. */
  get isUnclear(): boolean {
    const { status = 0 } = this;
    return status === 0 || status >= 500;
  }

  /** Turns whatever a `catch` receives into a `ServiceError`. A fault of our own code gets no status and no code. */
  static from(error: unknown): ServiceError {
    return error instanceof ServiceError ? error : new ServiceError(undefined);
  }
}
