import { isSeen } from '@/platform/isSeen.web';

/**
 * Moves from a field to the next empty one below. If there is none, presses the main button, as Enter does in every form
 * of a browser.
 */
export function leadOn(field: HTMLElement): void {
  const page = field.closest('dialog') ?? document;
  const below = <Found extends HTMLElement>(selector: string) =>
    [...page.querySelectorAll<Found>(selector)].filter(
      (element) =>
        isSeen(element) && field.compareDocumentPosition(element) & Node.DOCUMENT_POSITION_FOLLOWING,
    );
  const empty = below<HTMLInputElement>('input:read-write').find(({ value }) => value === '');
  if (empty) empty.focus();
  else below('[data-leads-on]')[0]?.click();
}
