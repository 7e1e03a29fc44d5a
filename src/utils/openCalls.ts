/** How many calls a phone sends to the bank at a time. The others wait inside the phone. Browsers send six. */
const AT_ONCE = 5;

type Call = {
  cancel: () => void;
  endsWithSession: boolean;
  /** How long the bank may take, in milliseconds. Default: as long as `httpInstance` allows. */
  patience: number | undefined;
  clock?: ReturnType<typeof setTimeout>;
};

/** The code that is sending calls: how long it waits for the bank, and the groups of calls that it can cancel. */
type Caller = { patience?: number; groups: readonly Call[][] };

const NOBODY: Caller = { groups: [] };
let caller = NOBODY;

function askAs<Answer>(own: Caller, ask: () => Promise<Answer>): Promise<Answer> {
  const before = caller;
  caller = own;
  try {
    return ask();
  } finally {
    caller = before;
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
  const { patience, groups } = isOrder ? NOBODY : caller;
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
  const answer = askAs({ ...caller, groups: [...caller.groups, calls] }, ask);
  return {
    answer,
    cancel() {
      for (const call of calls) call.cancel();
    },
  };
}

/** Asks the bank for something that the customer can do without. Fails if that takes the bank longer than `patience`. */
export const briefly = <Answer>(ask: () => Promise<Answer>, patience = 30_000): Promise<Answer> =>
  askAs({ ...caller, patience }, ask);

/** Asks the bank something for several callers, so that none of them can cancel it. */
export const shared = <Answer>(ask: () => Promise<Answer>): Promise<Answer> => askAs(NOBODY, ask);
