import { type ToastPlace, toastHost } from './toastHost';

export function show(text: string, long = false, place?: ToastPlace): void {
  toastHost.current?.show(text, long, place);
}
