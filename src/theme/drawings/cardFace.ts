import type { Illustration } from './Illustration';

/** The colours of each card: `ground` with a gradient to `deep`, `light` for the waves, and `letter` for texts. */
export const cardLooks = {
  green: { deep: '#023C25', ground: '#045937', light: '#14AE6B', letter: '#FFFFFF' },
  gold: { deep: '#C39A49', ground: '#DCBB72', light: '#FFF3CF', letter: '#131415' },
  platinum: { deep: '#AAB2BF', ground: '#C9CFD8', light: '#FFFFFF', letter: '#131415' },
  black: { deep: '#08090C', ground: '#15171D', light: '#5A6178', letter: '#FFFFFF' },
  // For gold and platinum cards with white texts.
  deepGold: { deep: '#4A330E', ground: '#6A4B19', light: '#A87F3A', letter: '#FFFFFF' },
  deepPlatinum: { deep: '#303743', ground: '#475060', light: '#7F8A9D', letter: '#FFFFFF' },
  // The debit card, the savings account, and a cancelled card.
  plain: { deep: '#B7C5FF', ground: '#D3DCFF', light: '#FFFFFF', letter: '#132C86' },
  blue: { deep: '#1B36B0', ground: '#2B49D6', light: '#6F86F5', letter: '#FFFFFF' },
  off: { deep: '#43464C', ground: '#55585E', light: '#8D9096', letter: '#FFFFFF' },
} as const;
export type CardLook = keyof typeof cardLooks;

type Options = {
  width?: number;
  height?: number;
  /** The radius of the logo's dot. Without it no logo is drawn: the screen puts a wordmark there. */
  point?: number;
  /** The distance of the logo from the upper right corner. */
  margin?: number;
  /** The corner radius, if the box around the card has none. */
  corner?: number;
};

/** The radii of the waves of light, as fractions of the card's length. */
const WAVES = [0.075, 0.125, 0.19, 0.27, 0.365, 0.475, 0.6, 0.74];

/**
 * Draws the face of a card: waves of light that start at the dot of the logo. All cards look alike except for their
 * colours. The drawing fills a box of any shape.
 */
export function cardFace(
  name: CardLook,
  { width = 342, height = 202, point = 0, margin = 16, corner = 0 }: Options = {},
): Illustration {
  const { deep, ground, light, letter } = cardLooks[name];
  const x = point ? width - margin - 2.11 * point : width * 0.769;
  const y = point ? margin + 2.56 * point : width * 0.075;
  const span = Math.max(width, height);

  const waves = WAVES.map((wave, index) => {
    const r = wave * span;
    const bend = `M${x - r} ${-span}V${y}A${r} ${r} 0 0 0 ${x} ${y + r}H${2 * span}`;
    const fade = 1 - index / WAVES.length;
    const shine = (0.01 + 0.09 * fade * fade).toFixed(3);
    const line = (0.1 + 0.45 * fade).toFixed(2);
    return `<path d="${bend}V${-span}Z" fill="${light}" opacity="${shine}"/><path d="${bend}" stroke="${light}" stroke-width="${span / 500}" opacity="${line}"/>`;
  });
  const bow = `M${x - 3 * point} ${y - 2.56 * point}h${1.22 * point}V${y}A${1.78 * point} ${1.78 * point} 0 0 0 ${x} ${y + 1.78 * point}h${2.11 * point}v${1.22 * point}H${x}A${3 * point} ${3 * point} 0 0 1 ${x - 3 * point} ${y}Z`;
  const mark = `<path d="${bow}" fill="${letter}"/><circle cx="${x}" cy="${y}" r="${point}" fill="#02E674"/>`;

  const edge = `<clipPath id="edge"><rect width="${width}" height="${height}" rx="${corner}"/></clipPath>`;
  const material = `<linearGradient id="card-${name}" x1="0" y1="1" x2="1" y2="0"><stop offset="0" stop-color="${deep}"/><stop offset="0.6" stop-color="${ground}"/></linearGradient>`;
  const plate = `<path d="M0 0H${width}V${height}H0Z" fill="url(#card-${name})"/>`;
  return {
    width,
    height,
    source: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" preserveAspectRatio="xMidYMid slice" fill="none"><defs>${edge}${material}</defs><g clip-path="url(#edge)">${plate}${waves.join('')}${point ? mark : ''}</g></svg>`,
  };
}
