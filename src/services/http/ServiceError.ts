import { getStatusMessage } from './getStatusMessage';

/** Every failed call ends in one of these. Decide by `status` and `code`; `message` is for the customer. */
export class ServiceError extends Error {
  override readonly name = 'ServiceError';
  /** The server's own words, for the few services that put a code there. */
  readonly error: { code: string | number; message: string };

  constructor(
    /** Of HTTP; 0 without network, 540 when the bank gave up waiting, nothing when no answer came in time. */
    readonly status: number | undefined,
    /** The server's code, or an empty text. */
    readonly code: string | number = '',
    message = '',
    /** What the server adds to the code; an empty record when there is nothing. */
    readonly data: Readonly<Record<string, unknown>> = {},
    /** The whole answer: a record, or the text of a page that was none. */
    readonly raw?: unknown,
  ) {
    super(getStatusMessage(status));
    this.error = { code, message };
  }

  /** The bank may have done what it was asked for, and only its answer got lost. */
  get isUnclear(): boolean {
    const { status = 0 } = this;
    return status === 0 || status >= 500;
  }

  /** For a `catch`, which may also hold a fault of our own: that one has no status and no code. */
  static from(error: unknown): ServiceError {
    return error instanceof ServiceError ? error : new ServiceError(undefined);
  }
}
