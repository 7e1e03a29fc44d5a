import { toastHost } from './toastHost';

export function show(text: string, long = false): void {
  toastHost.current?.show(text, long);
}
