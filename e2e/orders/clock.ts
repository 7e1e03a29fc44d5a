const RealDate = Date;
const soon = setImmediate;

type Timer = { at: number; place: number; run: () => void };

let now = 0;
let timers: Timer[] = [];
let timersSet = 0;
let realWork = 0;

/** Replaces the process's time: nobody waits, and whatever was planned for the same moment runs in the order of the plans. */
export function takeOverTime(): void {
  globalThis.Date = class extends RealDate {
    constructor(...moment: []) {
      if (moment.length === 0) super(now);
      else super(...moment);
    }
    static override now = () => now;
  } as DateConstructor;
  const setTimeout = (work: (...values: unknown[]) => void, ms = 0, ...values: unknown[]) => {
    timersSet += 1;
    const at = now + Math.max(0, Math.round(ms) || 0);
    const timer = { at, place: timersSet, run: () => work(...values) };
    timers.push(timer);
    return timer;
  };
  const clearTimeout = (timer: unknown) => {
    timers = timers.filter((each) => each !== timer);
  };
  Object.assign(globalThis, { setTimeout, clearTimeout });
}

/** Starts a new run: forgets what the last one had still planned. */
export function startTime(moment: number): void {
  now = moment;
  timers = [];
}

export const wait = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

/** Time stands still until this work is done. For what Node does outside the simulation, such as reading a request. */
export async function outsideTime<Result>(work: () => Promise<Result>): Promise<Result> {
  realWork += 1;
  try {
    return await work();
  } finally {
    realWork -= 1;
  }
}

/** Lets time pass until the promise settles, and returns its result. */
export async function passTime<Result>(promise: Promise<Result>): Promise<Result> {
  let isOver = false;
  const end = () => {
    isOver = true;
  };
  promise.then(end, end);
  for (;;) {
    do await new Promise((resolve) => soon(resolve));
    while (realWork > 0);
    if (isOver) return promise;
    const next = timers.reduce<Timer | undefined>(
      (first, each) =>
        !first || each.at < first.at || (each.at === first.at && each.place < first.place) ? each : first,
      undefined,
    );
    if (!next) throw new Error('Nothing will ever happen again');
    timers = timers.filter((each) => each !== next);
    now = next.at;
    next.run();
  }
}
