import { onAppState } from '@/platform/appState';

/** How often the clock is checked: a sleeping computer stops its timers, but not its clock. */
const LOOK_MS = 10_000;

/** The time by two clocks: people can set the first one back, and the second one may stop while the phone sleeps. */
const clocks = () => [Date.now(), performance.now()];

/** A one-shot timer whose deadline goes on counting while the app is in the background. */
export class AppStateTimer {
  /** When the time is up, by each clock. Whichever says so first ends it. */
  private ends: number[] | undefined;
  private timerId: ReturnType<typeof setTimeout> | undefined;

  constructor(
    private readonly action: () => void,
    private readonly timeout: number,
  ) {
    onAppState((state) => this.onAppStateChange(state));
  }

  /** Starts the countdown with `ms` milliseconds, or with the full time if that is 0. */
  start(ms = 0): void {
    this.ends = clocks().map((now) => now + (ms || this.timeout));
    this.watch();
  }

  stop(): void {
    clearTimeout(this.timerId);
    this.timerId = undefined;
    this.ends = undefined;
  }

  /** Restarts the full time, if the timer is running. */
  resetIfEnabled(): void {
    if (this.timerId !== undefined) this.watch(); // a deadline that has passed can't be extended
    if (this.timerId !== undefined) this.start();
  }

  onAppStateChange(state: string): void {
    if (state === 'active') this.onOpenApp();
    else if (state === 'background') this.onCloseApp();
  }

  onCloseApp(): void {
    clearTimeout(this.timerId);
    this.timerId = undefined;
  }

  onOpenApp(): void {
    if (this.ends) this.watch();
  }

  private watch(): void {
    clearTimeout(this.timerId);
    const left = Math.min(...clocks().map((now, clock) => (this.ends?.[clock] ?? 0) - now));
    if (left > 0) {
      this.timerId = setTimeout(() => this.watch(), Math.min(left, LOOK_MS));
    } else {
      this.stop();
      this.action();
    }
  }
}
