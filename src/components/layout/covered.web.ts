type KeyPress = Pick<KeyboardEvent, 'key' | 'ctrlKey' | 'metaKey' | 'altKey'> & {
  preventDefault(): void;
  stopPropagation(): void;
};

/** Whether a key zooms, reloads or goes back. Other shortcuts could press a button, or change a field. */
function isForBrowser({ key, ctrlKey, metaKey, altKey }: KeyPress): boolean {
  if (altKey) return !ctrlKey && /^Arrow(Left|Right)$/.test(key);
  return /^F\d+$/.test(key) || ((ctrlKey || metaKey) && /^[-+=0r[\]]$/i.test(key));
}

/** Ignores keys under a loader, except Tab. A field there keeps the focus, so that typing can go on afterwards. */
export const covered = {
  onKeyDownCapture(event: KeyPress) {
    if (event.key === 'Tab') return;
    if (!isForBrowser(event)) event.preventDefault();
    event.stopPropagation();
  },
};
