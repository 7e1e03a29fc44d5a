/** Thrown to end a call with an error answer, in the format that the app reads. */
export class Refusal extends Error {
  readonly status: number;
  readonly code: string;
  readonly data: unknown;

  constructor(status: number, code: string, message = code, data: unknown = {}) {
    super(message);
    this.status = status;
    this.code = code;
    this.data = data;
  }
}
