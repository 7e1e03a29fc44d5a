import { Dimensions, Platform } from 'react-native';

/**
 * Plays the system's letter size in a browser, which has none: `/gallery?section=buttons&letters=2`. Texts grow and
 * components that ask for the font scale get it.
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

  // Of a field only the letters grow, not the box.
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
 * How much a text lets itself be enlarged: a browser forgets that, React keeps it. At an upgrade, check that it still
 * does so under `__reactFiber`: if not, the gallery enlarges every text without a limit.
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
