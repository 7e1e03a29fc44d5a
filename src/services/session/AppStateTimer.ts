import { onAppState } from '@/platform/appState';

/** How often the clock is checked: a sleeping computer stops its timers, but not its clock. */
const LOOK_MS = 10_000;

/** A one-shot timer whose deadline goes on counting while the app is in the background. */
export class AppStateTimer {
  private endTime: number | undefined;
  private timerId: ReturnType<typeof setTimeout> | undefined;

  constructor(
    private readonly action: () => void,
    private readonly timeout: number,
  ) {
    onAppState((state) => this.onAppStateChange(state));
  }

  /** Starts the countdown with `ms` milliseconds, or with the full time if that is 0. */
  start(ms = 0): void {
    this.endTime = Date.now() + (ms || this.timeout);
    this.watch();
  }

  stop(): void {
    clearTimeout(this.timerId);
    this.timerId = undefined;
    this.endTime = undefined;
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
    if (this.endTime !== undefined) this.watch();
  }

  private watch(): void {
    clearTimeout(this.timerId);
    const left = (this.endTime ?? 0) - Date.now();
    if (left > 0) {
      this.timerId = setTimeout(() => this.watch(), Math.min(left, LOOK_MS));
    } else {
      this.stop();
      this.action();
    }
  }
}
