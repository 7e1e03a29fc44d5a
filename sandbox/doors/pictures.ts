import { readFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';

const COLORS: [string, string][] = [
  ['#4262FF', '#8FA2FF'],
  ['#0E8F6E', '#5FD3A8'],
  ['#C2410C', '#FDBA74'],
  ['#7C3AED', '#C4B5FD'],
  ['#BE185D', '#F9A8D4'],
  ['#0369A1', '#7DD3FC'],
];

const colorsOf = (name: string) =>
  COLORS[[...name].reduce((sum, letter) => sum + letter.charCodeAt(0), 0) % COLORS.length] ?? COLORS[0];

const widthOf = (letter: string) => (/[ijl]/.test(letter) ? 7 : /[frtz]/.test(letter) ? 10 : 13.5);

/** Draws a company's name as a logo. The picture is as wide as the text. */
function wordmarkOf(name: string) {
  const width = [...name].reduce((sum, letter) => sum + widthOf(letter), 0);
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} 24" preserveAspectRatio="xMaxYMid meet" fill="#132C86"><text x="0" y="18" textLength="${width}" lengthAdjust="spacingAndGlyphs" font-family="Poppins, Verdana, sans-serif" font-size="20" font-weight="700">${name}</text></svg>`;
}

/**
 * Draws a picture from the icon `name`: the "icon" alone, in a wide "banner" or in a round "logo". A "wordmark" is the
 * name as text, and needs no icon. Returns `undefined` when there is no such icon.
 */
export async function pictureOf(kind: string, name: string): Promise<string | undefined> {
  if (!/^[a-z-]+$/.test(name)) return undefined;
  if (kind === 'wordmark') return wordmarkOf(name);
  const file = import.meta.resolve(`@phosphor-icons/core/assets/fill/${name}-fill.svg`);
  const icon = await readFile(fileURLToPath(file), 'utf8').catch(() => undefined);
  const [, shapes] = /^<svg[^>]*>(.*)<\/svg>\s*$/s.exec(icon ?? '') ?? [];
  if (!shapes) return undefined;
  if (kind === 'icon') return icon;
  const [dark, light] = colorsOf(name) ?? [];
  if (kind === 'logo')
    return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 64 64"><circle cx="32" cy="32" r="32" fill="${dark}"/><g fill="#fff" transform="translate(14 14) scale(.14)">${shapes}</g></svg>`;
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 320 180" preserveAspectRatio="xMidYMid slice"><rect width="320" height="180" fill="${dark}"/><circle cx="270" cy="20" r="110" fill="${light}" opacity=".35"/><circle cx="40" cy="190" r="80" fill="${light}" opacity=".25"/><g fill="#fff" transform="translate(104 34) scale(.44)">${shapes}</g></svg>`;
}
