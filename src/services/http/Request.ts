import type { AxiosError } from 'axios';

import { LUMONET_URL } from '@/constants/config';
import { ErrorCodes } from '@/constants/ErrorCodes';
import { TokenStatus, WRONG_CODE } from '@/constants/serverCodes';
import { perSession } from '@/services/perSession';
import SessionStore from '@/store/SessionStore';
import { orderEnded } from '@/utils/bankNews';
import { Logger } from '@/utils/Logger';
import { noop } from '@/utils/noop';
import { briefly, openCall } from '@/utils/openCalls';
import { randomString } from '@/utils/texts';

import { AuthHeaderTable } from './AuthHeaderTable';
import { complete, type Gaps, isRecord } from './complete';
import { ServiceError } from './ServiceError';
import { whileSessionLasts } from './whileSessionLasts';

export type Headers = Readonly<Record<string, string>>;
export type Params = Readonly<Record<string, unknown>>;

/** A non-standard HTTP status: the bank itself gave up waiting. */
const TIMEOUT_STATUS = 540;

/** How long the check of a session may take. Banks are quick to refuse one that has ended. */
const CHECK_MS = 10_000;

/** Leaves `null` out, which is the same to the app as an absent value. A list has a hole there: some are read by position. */
const withoutNulls = (_: string, value: unknown) => value ?? undefined;
const withoutHoles = (list: unknown[]) => list.filter(() => true);

/** Parses JSON. Any other text is returned as it came. */
function parse(text: string): unknown {
  try {
    return JSON.parse(text, withoutNulls);
  } catch {
    return text;
  }
}

const isPage = (value: unknown) => typeof value === 'string' && value.trimStart().startsWith('<');

/** Whether a call was sent for the current session, and not for an earlier one or for an opening beside it. */
const isOfSession = ({ Authorization }: Headers) =>
  SessionStore.user.token !== '' && Authorization === `Bearer ${SessionStore.user.token}`;

type Refusal = Partial<Pick<ServiceError, 'code' | 'message' | 'data'>> & { errorCode?: unknown };

/** Returns the bank's code. That for a wrong second factor has two names, and some services put it into `errorCode`. */
function codeOf({ code = '', errorCode }: Refusal): string | number {
  const isWrongCode = Object.values<unknown>(TokenStatus).some((each) => each === code || each === errorCode);
  return isWrongCode ? WRONG_CODE : code;
}

const check = perSession(() => ({ underWay: undefined as Promise<void> | undefined }));

/**
 * Ends the session if the bank refuses all of it, and not only one call: every customer may list their accounts. Calls
 * that are refused at the same time share the check.
 */
function endIfOver(headers: Headers): Promise<void> {
  const { Authorization = '' } = headers;
  const url = `${LUMONET_URL}api/v1/account/products`;
  const current = check();
  current.underWay ??= briefly(
    () => new Request('GET', url, undefined, undefined, { Authorization }).done(),
    CHECK_MS,
  )
    .then(noop, ({ status }: ServiceError) => {
      if (status === 401 && isOfSession(headers)) Request.onSessionRefused();
    })
    .finally(() => {
      current.underWay = undefined;
    });
  return current.underWay;
}

/** Loads the HTTP library with the first call. A browser that can't fetch it has no network. */
const connect = () =>
  import('./httpInstance').catch((error) => {
    throw Object.assign(error, { code: 'ERR_NETWORK' });
  });

/** One call to the bank, sent once by the method that says what answer it expects. */
export class Request {
  /** Called when the bank no longer accepts the token of the current session. `startUp` sets it. */
  static onSessionRefused: () => void = noop;

  private cacheControl = 'no-cache';
  private isLogger = true;
  private isOrder: boolean;
  private isNeededLater = false;
  private withCredentials = true;

  constructor(
    private readonly method: 'GET' | 'POST' | 'PUT' | 'DELETE',
    private readonly url: string,
    private params: Params | undefined,
    private readonly body: unknown,
    private readonly customHeaders: Headers,
  ) {
    this.isOrder = method !== 'GET';
  }

  withParams(params: Params): this {
    this.params = params;
    return this;
  }

  cache(value: string): this {
    this.cacheControl = value;
    return this;
  }

  noLog(): this {
    this.isLogger = false;
    return this;
  }

  /** Marks a call after which no page needs a refresh: a question that the bank takes as a POST, for instance. */
  changesNothing(): this {
    this.isOrder = false;
    return this;
  }

  /** Marks a GET by which the bank does something, such as sending a code: a logout doesn't cancel it. */
  evenAfterLogout(): this {
    this.isNeededLater = true;
    return this;
  }

  /**
   * Marks a question that phones send without cookies. For one that may go out together with the very first call: if both
   * answers set cookies, the phone could keep those of one and the XSRF token of the other.
   */
  withoutCookies(): this {
    this.withCredentials = false;
    return this;
  }

  /** Returns the answer unchecked, even if it is the HTML page of a proxy. Prefer the methods below. */
  json<Answer = unknown>(): Promise<Answer> {
    return this.execute<Answer>();
  }

  /** Returns the answer if it is a JSON object, with its gaps filled. Throws for any other answer. */
  async record<Answer extends object>(gaps?: Gaps<NoInfer<Answer>>): Promise<Answer> {
    return complete(await this.expect(isRecord), gaps) as Answer;
  }

  /** Returns the answer if it is a list, with the gaps of its rows filled. Throws for any other answer. */
  async list<Row>(gaps?: Gaps<NoInfer<Row>>): Promise<Row[]> {
    return complete(withoutHoles(await this.expect(Array.isArray)), [gaps]) as Row[];
  }

  /**
   * Like `list`, for a bank that may send nothing instead of an empty list. Don't use it to look for an order: an answer
   * without content doesn't prove that there was none.
   */
  async listOrNone<Row>(gaps?: Gaps<NoInfer<Row>>): Promise<Row[]> {
    const list = await this.expect<unknown[] | undefined | ''>(
      (value) => value === undefined || value === '' || Array.isArray(value),
    );
    return complete(withoutHoles(list || []), [gaps]) as Row[];
  }

  /** Like `list`, for a list in a field of the answer. An absent list is empty. */
  async listIn<Row>(field: string, gaps?: Gaps<NoInfer<Row>>): Promise<Row[]> {
    const { [field]: list = [] } = await this.expect<Record<string, unknown[] | undefined>>(
      (value) => isRecord(value) && Array.isArray(value[field] ?? []),
    );
    return complete(withoutHoles(list), [gaps]) as Row[];
  }

  /** Returns the answer if it is `true` or `false`. Throws for any other answer. */
  flag(): Promise<boolean> {
    return this.expect((answer) => typeof answer === 'boolean');
  }

  number(): Promise<number> {
    return this.expect((answer) => typeof answer === 'number');
  }

  /** Checks only that the bank has done it. Accepts any answer but an HTML page. */
  done(): Promise<unknown> {
    return this.expect((answer) => !isPage(answer));
  }

  text<Answer = string>(): Promise<Answer> {
    return this.execute<Answer>();
  }

  execute<Answer = unknown>(): Promise<Answer> {
    const answer = this.send<Answer>();
    // A call with its own authorization doesn't depend on the current session.
    return this.customHeaders.Authorization ? answer : whileSessionLasts(answer);
  }

  private async expect<Answer>(isAnswer: (value: unknown) => boolean): Promise<Answer> {
    const answer = await this.execute();
    if (isAnswer(answer)) return answer as Answer;
    this.tellOrder({ isUnsure: true });
    throw new ServiceError(undefined, '', '', {}, answer);
  }

  private async send<Answer>(): Promise<Answer> {
    const headers = this.headers(); // before any wait: the session may end meanwhile
    const { signal, end } = openCall({ isOrder: this.isOrder, endsWithSession: this.endsWithSession() });
    this.isOrder &&= isOfSession(headers); // an account opening changes nothing that the session's pages show
    const start = Date.now();
    try {
      const sent = connect().then(({ httpInstance }) =>
        httpInstance.request<string>({
          method: this.method,
          url: this.url,
          params: this.params,
          data: this.body ?? undefined,
          headers,
          signal,
          withCredentials: this.withCredentials,
        }),
      );
      const response = await sent.finally(end);
      this.tellOrder({ isUnsure: false });
      return parse(response.data) as Answer;
    } catch (error) {
      const failure = this.failure(error as Partial<AxiosError<string>>, Date.now() - start);
      if (failure.status === 401 && !this.customHeaders.Authorization && isOfSession(headers)) {
        const checked = endIfOver(headers);
        if (failure.code !== WRONG_CODE) await checked; // otherwise, an error would flash before the login
      }
      this.tellOrder({ isUnsure: failure.isUnclear });
      throw failure;
    }
  }

  /** Whether a logout may cancel the call: only if `whileSessionLasts` then drops its answer. */
  private endsWithSession(): boolean {
    const isOwn = this.customHeaders.Authorization !== undefined;
    return this.method === 'GET' && !this.isNeededLater && !isOwn && SessionStore.user.token !== '';
  }

  /** Marks the pages as stale after an order. Without a login there are none. */
  private tellOrder(how: { isUnsure: boolean }): void {
    if (this.isOrder && SessionStore.user.token) orderEnded(how);
  }

  private headers(): Headers {
    const rule = AuthHeaderTable.find(({ prefix }) => this.url.startsWith(prefix));
    return {
      ...rule?.headers(),
      ...this.customHeaders,
      'X-UOW': randomString(10),
      'Cache-Control': this.cacheControl,
      'x-device-root': String(SessionStore.isRoot),
    };
  }

  private failure({ response, code, config }: Partial<AxiosError<string>>, waited: number): ServiceError {
    // Android reports a timeout like a lost network: only the elapsed time tells them apart.
    const isLate = waited >= (config?.timeout || Number.POSITIVE_INFINITY);
    if (code === 'ERR_NETWORK' && !isLate) {
      const raw = { status: 0, code: 0, message: 'Network Error', data: {} };
      return new ServiceError(0, raw.code, raw.message, raw.data, raw);
    }
    if (response?.status === TIMEOUT_STATUS) {
      // The body may hold a password, so it isn't logged.
      const text = 'Error dado por Timeout de la app de 2 minutos';
      if (this.isLogger) Logger.error('ERROR', ErrorCodes.TIMEOUT, { url: this.url, text });
      return new ServiceError(TIMEOUT_STATUS);
    }
    const raw = response && parse(response.data);
    const answer = (raw ?? {}) as Refusal;
    return new ServiceError(response?.status, codeOf(answer), answer.message ?? '', answer.data ?? {}, raw);
  }
}
