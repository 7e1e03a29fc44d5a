import { onAppState } from '@/platform/appState';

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

  /** Without a time, or with 0, the full one. */
  start(ms = 0): void {
    this.stop();
    const left = ms || this.timeout;
    this.endTime = Date.now() + left;
    this.timerId = setTimeout(() => this.expire(), left);
  }

  stop(): void {
    clearTimeout(this.timerId);
    this.timerId = undefined;
    this.endTime = undefined;
  }

  /** The full time again, if the timer runs at all. */
  resetIfEnabled(): void {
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
    if (this.endTime === undefined) return;
    const left = this.endTime - Date.now();
    if (left > 0) this.start(left);
    else this.expire();
  }

  private expire(): void {
    this.stop();
    this.action();
  }
}
