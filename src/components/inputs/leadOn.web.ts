import { isSeen } from '@/platform/isSeen.web';

/** As in every form of a browser, Enter presses the button that leads on from a field. */
export function leadOn(field: HTMLElement): void {
  const page = field.closest('dialog') ?? document;
  const buttons = [...page.querySelectorAll<HTMLElement>('[data-leads-on]')].filter(isSeen);
  const isBelow = (button: Element) =>
    field.compareDocumentPosition(button) & Node.DOCUMENT_POSITION_FOLLOWING;
  buttons.find(isBelow)?.click();
}
