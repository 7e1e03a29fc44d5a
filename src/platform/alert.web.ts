import { onBack } from './back';

/** Browsers' own alert stops the whole page, so this is a plain dialog that only its button closes. */
export function showSystemAlert(title: string, message: string, button: string, onPress?: () => void): void {
  const dialog = document.createElement('dialog');
  const heading = document.createElement('h2');
  const text = document.createElement('p');
  const close = document.createElement('button');
  heading.textContent = title;
  text.textContent = message;
  close.textContent = button;

  Object.assign(dialog.style, {
    boxSizing: 'border-box',
    width: 'min(320px, 90vw)',
    margin: 'auto',
    padding: '24px',
    border: '0',
    borderRadius: '8px',
    boxShadow: '0 0 0 100vmax rgba(0, 0, 0, 0.4)',
    font: '16px/1.4 Poppins-Regular, sans-serif',
  });
  Object.assign(heading.style, { margin: '0 0 8px', font: '18px/1.3 Poppins-SemiBold, sans-serif' });
  Object.assign(text.style, { margin: '0 0 16px', whiteSpace: 'pre-line' });
  Object.assign(close.style, {
    float: 'right',
    minWidth: '64px',
    minHeight: '44px',
    border: '0',
    background: 'none',
    color: '#4262FF',
    font: '16px Poppins-SemiBold, sans-serif',
    cursor: 'pointer',
  });

  const release = onBack(() => undefined);
  const refuse = () => dialog.showModal(); // a second Escape closes a dialog even if `cancel` is prevented
  dialog.setAttribute('aria-label', title || message);
  dialog.addEventListener('cancel', (event) => event.preventDefault());
  dialog.addEventListener('close', refuse);
  close.addEventListener('click', () => {
    dialog.removeEventListener('close', refuse);
    dialog.close();
    dialog.remove();
    release();
    onPress?.();
  });

  if (title) dialog.append(heading);
  dialog.append(text, close);
  document.body.append(dialog);
  dialog.showModal();
}
