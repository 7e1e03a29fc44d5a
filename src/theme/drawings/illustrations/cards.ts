import { Colors } from '@/theme/Colors';

import { type CardLook, cardFace, cardLooks } from '../cardFace';
import { area, block, mark, pale, put, shadow } from './parts';
import { svg } from './svg';

type Look = { ground: string; shine: string; letter: string };

/** The colours of the small cards in illustrations: the same as on the card's face. */
export const looks = {
  green: { ground: cardLooks.green.ground, shine: cardLooks.green.light, letter: Colors.white },
  black: { ground: cardLooks.black.ground, shine: cardLooks.black.light, letter: Colors.white },
  blue: { ground: Colors.dodgerBlue, shine: Colors.lightBlue3, letter: Colors.white },
  off: { ground: Colors.borderGrey, shine: Colors.grayAlto, letter: Colors.warmGray },
} satisfies Record<string, Look>;

/** Draws a card without any text, as the background for a screen's own texts. */
const background = (look: CardLook) => () => cardFace(look);

/** Draws a card with the logo. `x` and `y` are its centre. */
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

/** Draws a card with the logo in portrait format. `x` and `y` are its centre. */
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

/** Draws a small card with the logo, to recognise the customer's card by. */
const small = (look: CardLook) => () =>
  cardFace(look, { width: 70, height: 44, point: 3.2, margin: 6, corner: 5 });

const vertical = (look: Look) => () => svg(60, 90, upright(30, 45, 88, look));
const leaned = (look: Look, turn: number) => () =>
  svg(150, 190, shadow(75, 182, 90) + upright(75, 92, 150, look, turn));

export const cards = {
  'TC-green-bg': background('green'),
  'TC-gold-bg': background('gold'),
  'TC-platinum-bg': background('platinum'),
  'TC-black-bg': background('black'),
  'TC-Inhabilitada': background('off'),
  'TC-Background-Green': background('green'),
  'TC-Background-Gold': background('deepGold'),
  'TC-Background-Platinum': background('deepPlatinum'),
  'TC-Background-Black': background('black'),
  fondo_tc_available: background('plain'),
  TD_Modo: background('plain'),
  'tc-ca-blue': background('blue'),

  'TC-Green': small('green'),
  'TC-Gold': small('gold'),
  'TC-Platinum': small('platinum'),
  'TC-black': small('black'),
  'mini-green': small('green'),
  'mini-gold': small('gold'),
  'mini-platinum': small('platinum'),
  'mini-black': small('black'),
  'MiniTC-Inhabilitada': small('off'),
  'tc-mini-ca-blue': small('blue'),

  'TC-vertical-green': vertical(looks.green),
  'TC-vertical-green-black': vertical(looks.black),
  'TC-green-leaned': leaned(looks.green, -10),
  'TC-black-leaned': leaned(looks.black, 10),
};
