import { Dimensions, Platform } from 'react-native';

import { FontSizes } from '@/theme/FontSizes';

/**
 * Plays the system's letter size in a browser, which has none: `/gallery?section=buttons&letters=2`. Texts grow and
 * components that ask for the font scale get it; letters from 24 up grow to 1.3, as on a phone.
 */
export function largeLetters(): void {
  if (Platform.OS !== 'web') return;
  const scale = Number(new URLSearchParams(window.location.search).get('letters')) || 1;
  if (scale === 1) return;

  const read = Dimensions.get.bind(Dimensions);
  let current = { ...read('window'), fontScale: scale };
  Dimensions.get = (name) => {
    const now = read(name);
    if (name !== 'window') return now;
    if (now.width !== current.width || now.height !== current.height) current = { ...now, fontScale: scale };
    return current;
  };

  const style = document.createElement('style');
  // Figures drawn in fixed shapes are hidden from screen readers, and grow as little as large letters.
  const large = [24, 28, 32].map((size) => `[dir=auto][style*="font-size: ${size}px"]`);
  // Of a field only the letters grow, not the box.
  const fields = Object.values(FontSizes).map(
    (size) => `input[style*="font-size: ${size}px"] { font-size: ${size * scale}px !important }`,
  );
  style.textContent = `
    [dir=auto]:not(input, textarea) { zoom: ${scale} }
    ${[...large, '[aria-hidden=true] [dir=auto]'].join()} { zoom: ${Math.min(scale, 1.3)} }
    ${fields.join('')}
  `;
  document.head.append(style);
}
