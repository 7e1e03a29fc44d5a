import { isSeen } from '@/platform/isSeen.web';

/** Presses the next main button below a field, as Enter does in every form of a browser. */
export function leadOn(field: HTMLElement): void {
  const page = field.closest('dialog') ?? document;
  const buttons = [...page.querySelectorAll<HTMLElement>('[data-leads-on]')].filter(isSeen);
  const isBelow = (button: Element) =>
    field.compareDocumentPosition(button) & Node.DOCUMENT_POSITION_FOLLOWING;
  buttons.find(isBelow)?.click();
}
