/** How many calls a phone sends to the bank at a time. The others wait inside the phone. Browsers send six. */
const AT_ONCE = 5;

type Call = {
  cancel: () => void;
  endsWithSession: boolean;
  /** How long the bank may take, in milliseconds. Default: as long as `httpInstance` allows. */
  patience: number | undefined;
  clock?: ReturnType<typeof setTimeout>;
};

/** Applies to the calls that are being sent right now. */
type Asking = { patience?: number; groups: readonly Call[][] };

const NOBODY: Asking = { groups: [] };
let asking = NOBODY;

function askAs<Answer>(own: Asking, ask: () => Promise<Answer>): Promise<Answer> {
  const before = asking;
  asking = own;
  try {
    return ask();
  } finally {
    asking = before;
  }
}

/** The calls that the bank hasn't answered yet, the oldest first. */
const open = new Set<Call>();

/** A call that still waits inside the phone isn't late: behind a slow bank, that alone can take a minute. */
function startClocks(): void {
  for (const call of [...open].slice(0, AT_ONCE))
    if (call.patience) call.clock ??= setTimeout(call.cancel, call.patience);
}

/** Called by `Request` when it sends a call. `end` must be called once there is an answer. Orders can't be cancelled. */
export function openCall({ isOrder, endsWithSession }: { isOrder: boolean; endsWithSession: boolean }) {
  const control = new AbortController();
  const { patience, groups } = isOrder ? NOBODY : asking;
  const call: Call = { cancel: () => control.abort(), endsWithSession, patience };
  for (const group of groups) group.push(call);
  open.add(call);
  startClocks();
  return {
    signal: control.signal,
    end() {
      clearTimeout(call.clock);
      open.delete(call);
      startClocks();
    },
  };
}

/** Cancels the questions of a session that has ended, so that the next login doesn't queue behind them. */
export function dropQuestions(): void {
  for (const call of open) if (call.endsWithSession) call.cancel();
}

/**
 * Asks the bank something that can be cancelled, which frees the connection. Like `briefly`, this only reaches the calls
 * that `ask` sends at once, not those after an `await`.
 */
export function cancellable<Answer>(ask: () => Promise<Answer>) {
  const calls: Call[] = [];
  const answer = askAs({ ...asking, groups: [...asking.groups, calls] }, ask);
  return {
    answer,
    cancel() {
      for (const call of calls) call.cancel();
    },
  };
}

/** Asks the bank for something that the customer can do without. Fails if that takes the bank longer than `patience`. */
export const briefly = <Answer>(ask: () => Promise<Answer>, patience = 30_000): Promise<Answer> =>
  askAs({ ...asking, patience }, ask);

/** Asks the bank something for several callers, so that none of them can cancel it. */
export const shared = <Answer>(ask: () => Promise<Answer>): Promise<Answer> => askAs(NOBODY, ask);
