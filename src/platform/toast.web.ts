import { toastHost } from './toastHost';

export function show(text: string, long = false, above?: number): void {
  toastHost.current?.show(text, long, above);
}
