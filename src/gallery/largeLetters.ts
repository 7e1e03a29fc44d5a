import { Dimensions, Platform } from 'react-native';

/**
 * Simulates a phone's system font size in the browser: `/gallery?section=buttons&letters=2`. It enlarges all texts, and
 * is the font scale that components read.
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

  // Scales an input's text, not its box.
  const style = document.createElement('style');
  style.textContent = Array.from({ length: 33 }, (_, size) => size)
    .map((size) => `input[style*="font-size: ${size}px"] { font-size: ${size * scale}px !important }`)
    .join('');
  document.head.append(style);

  const enlarge = () => {
    for (const text of document.querySelectorAll<HTMLElement>('[dir=auto]:not(input, textarea)'))
      text.style.zoom ||= String(Math.min(scale, greatest(text)));
  };
  new MutationObserver(enlarge).observe(document, { childList: true, subtree: true });
}

type Growth = { maxFontSizeMultiplier?: number; allowFontScaling?: boolean };
type Fiber = { return: Fiber | null; memoizedProps: Growth | null };

/**
 * Returns the largest scale that a text allows. The DOM doesn't have it, so it is read from React's internal
 * `__reactFiber`. If an upgrade of React changes that, the gallery enlarges every text without a limit.
 */
function greatest(text: HTMLElement): number {
  const name = Object.keys(text).find((key) => key.startsWith('__reactFiber'));
  let fiber = name ? (text as unknown as Record<string, Fiber | null>)[name] : null;
  for (; fiber; fiber = fiber.return) {
    const { memoizedProps: props } = fiber;
    if (props?.allowFontScaling === false) return 1;
    if (props && 'maxFontSizeMultiplier' in props) break;
  }
  return fiber?.memoizedProps?.maxFontSizeMultiplier ?? Number.POSITIVE_INFINITY;
}
