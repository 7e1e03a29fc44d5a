import { Colors } from '@/theme/Colors';

import { area, block, disc, mark, pale, put, shadow } from './parts';
import { svg } from './svg';

type Look = { ground: string; shine: string; letter: string };

/** Dark cards carry white text, light ones dark text. */
export const looks = {
  green: { ground: Colors.greenGoal2, shine: Colors.greenGoal, letter: Colors.white },
  gold: { ground: Colors.lightYellow, shine: Colors.fadedOrange, letter: Colors.darkGray },
  platinum: { ground: Colors.white2, shine: Colors.lightGray, letter: Colors.darkGray },
  /** As gold and platinum, but for white text. */
  deepGold: { ground: '#856222', shine: Colors.fadedOrange, letter: Colors.white },
  deepPlatinum: { ground: Colors.newGray, shine: Colors.silver, letter: Colors.white },
  black: { ground: Colors.blackLight, shine: Colors.newGray, letter: Colors.white },
  blue: { ground: Colors.dodgerBlue, shine: Colors.lightBlue3, letter: Colors.white },
  plain: { ground: Colors.labelBlue, shine: Colors.lightBlue3, letter: Colors.blueText },
  off: { ground: Colors.borderGrey, shine: Colors.grayAlto, letter: Colors.warmGray },
} satisfies Record<string, Look>;

/** A calm ground for what the screen writes on it: the bend of the mark, far too large to read. */
const face = (width: number, height: number, { ground, shine }: Look) =>
  block(0, 0, width, height, 0, ground) +
  pale(
    0.3,
    area(
      `M${width * 0.5} 0A${height * 0.95} ${height * 0.95} 0 0 0 ${width} ${height * 0.93}V${height * 0.55}A${height * 0.56} ${height * 0.56} 0 0 1 ${width * 0.72} 0Z`,
      shine,
    ) + disc(width * 0.06, height * 1.02, height * 0.42, shine),
  );

const background =
  (look: Look, width = 342, height = 202) =>
  () =>
    svg(width, height, face(width, height, look), 'none');

/** A whole card with our mark, `width` wide, around its own middle. */
export const card = (x: number, y: number, width: number, look: Look, turn = 0) =>
  put(
    x,
    y,
    block(-50, -31, 100, 62, 7, look.ground) +
      pale(0.3, area('M-2-31A58 58 0 0 0 50 27V5A36 36 0 0 1 20-31Z', look.shine)) +
      mark(-46, -28, 24, look.letter) +
      pale(0.7, block(-40, 16, 32, 4, 2, look.letter) + block(-4, 16, 12, 4, 2, look.letter)),
    width / 100,
    turn,
  );

/** The same card, held upright. */
export const upright = (x: number, y: number, height: number, look: Look, turn = 0) =>
  put(
    x,
    y,
    block(-31, -50, 62, 100, 7, look.ground) +
      pale(0.3, area('M31-2A58 58 0 0 1-27 50H-5A36 36 0 0 0 31 20Z', look.shine)) +
      mark(-28, -46, 28, look.letter) +
      pale(0.7, block(-22, 30, 26, 4, 2, look.letter) + block(-22, 38, 14, 4, 2, look.letter)),
    height / 100,
    turn,
  );

const small = (look: Look) => () =>
  svg(
    70,
    44,
    `<clipPath id="card"><rect width="70" height="44" rx="5"/></clipPath><g clip-path="url(#card)">${face(70, 44, look)}</g>`,
  );

const vertical = (look: Look) => () => svg(60, 90, upright(30, 45, 88, look));
const leaned = (look: Look, turn: number) => () =>
  svg(150, 190, shadow(75, 182, 90) + upright(75, 92, 150, look, turn));

export const cards = {
  'TC-green-bg': background(looks.green),
  'TC-gold-bg': background(looks.gold),
  'TC-platinum-bg': background(looks.platinum),
  'TC-black-bg': background(looks.black),
  'TC-Inhabilitada': background(looks.off),
  'TC-Background-Green': background(looks.green),
  'TC-Background-Gold': background(looks.deepGold),
  'TC-Background-Platinum': background(looks.deepPlatinum),
  'TC-Background-Black': background(looks.black),
  fondo_tc_available: background(looks.plain),
  TD_Modo: background(looks.plain),
  'tc-ca-blue': background(looks.blue),

  'TC-Green': small(looks.green),
  'TC-Gold': small(looks.gold),
  'TC-Platinum': small(looks.platinum),
  'TC-black': small(looks.black),
  'mini-green': small(looks.green),
  'mini-gold': small(looks.gold),
  'mini-platinum': small(looks.platinum),
  'mini-black': small(looks.black),
  'MiniTC-Inhabilitada': small(looks.off),
  'tc-mini-ca-blue': small(looks.blue),

  'TC-vertical-green': vertical(looks.green),
  'TC-vertical-green-black': vertical(looks.black),
  'TC-green-leaned': leaned(looks.green, -10),
  'TC-black-leaned': leaned(looks.black, 10),
};
