type KeyPress = { key: string; preventDefault(): void; stopPropagation(): void };

/**
 * Ignores all keys except Tab while a loader covers the view. A field in it keeps the focus, so that typing can go on
 * afterwards.
 */
export const covered = {
  onKeyDownCapture(event: KeyPress) {
    if (event.key === 'Tab') return;
    event.preventDefault();
    event.stopPropagation();
  },
};
