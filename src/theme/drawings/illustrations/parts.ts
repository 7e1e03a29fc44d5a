import { Colors } from '@/theme/Colors';

import { findPictogram } from '../pictograms';

// The parts of the illustrations: soft shapes in the palette's blues, with some mint, and gold for money.

export const disc = (x: number, y: number, radius: number, fill: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`;

export const oval = (x: number, y: number, width: number, height: number, fill: string) =>
  `<ellipse cx="${x}" cy="${y}" rx="${width / 2}" ry="${height / 2}" fill="${fill}"/>`;

export const block = (x: number, y: number, width: number, height: number, corner: number, fill: string) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${corner}" fill="${fill}"/>`;

export const area = (d: string, fill: string) => `<path d="${d}" fill="${fill}"/>`;

export const line = (d: string, width: number, color: string) =>
  `<path d="${d}" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

/** Moves, turns (in degrees) and scales shapes around their origin. */
export const put = (x: number, y: number, shapes: string, size = 1, turn = 0) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size})">${shapes}</g>`;

export const pale = (opacity: number, shapes: string) => `<g opacity="${opacity}">${shapes}</g>`;

/** Draws the shadow under a standing object, in the colour of the surrounding group. */
export const shadow = (x: number, y: number, width: number) =>
  pale(0.18, oval(x, y, width, width / 12, 'currentColor'));

type Pose = {
  head: readonly [x: number, y: number];
  /** The path from the neck to the hip. */
  body: string;
  legs: string;
  farArm?: string;
  arm?: string;
};

/** Draws a person in the style of the logo: a soft line with a dot for the head. */
export const person = ({ head, body, legs, farArm, arm }: Pose) =>
  (farArm ? line(farArm, 9, Colors.brandBlue) : '') +
  line(legs, 11, Colors.blueText) +
  line(body, 27, Colors.dodgerBlue) +
  disc(...head, 12, Colors.mintyGreen) +
  (arm ? line(arm, 9, Colors.lightBlue3) : '');

export const dollar = line(
  'M5.5-4.5C4.5-8-5.5-8.5-5.5-3.5C-5.5 1 5.5-1 5.5 3.7C5.5 8.5-5 8-5.8 4.3M0-10.5V10.5',
  2.8,
  Colors.white,
);

export const coin = (x: number, y: number, radius: number, sign = dollar) =>
  put(x, y, disc(0, 0, 20, Colors.darkYellow) + disc(0, 0, 16, Colors.yellow) + sign, radius / 20);

/** Draws a stack of coins, seen from the side. */
export const coins = (x: number, y: number, count: number, width = 36) =>
  Array.from({ length: count }, (_, index) => {
    const top = y - (index + 1) * 9;
    return (
      block(x - width / 2 + (index % 2) * 2, top, width, 9, 4, Colors.darkYellow) +
      block(x - width / 2 + (index % 2) * 2 + 4, top + 2, width - 8, 3, 1.5, Colors.yellow)
    );
  }).join('');

export const leaf = (x: number, y: number, length: number, turn: number, fill: string) =>
  put(x, y, area('M0 0C-9-5-10-17 0-24C10-17 9-5 0 0Z', fill), length / 24, turn);

/** Draws a plant. `x` and `y` are its lowest point. */
export const plant = (x: number, y: number, size = 1) =>
  put(
    x,
    y,
    line('M0 0Q2-22 0-42', 3.5, Colors.greenGoal2) +
      leaf(0, -12, 26, -58, Colors.springGreen) +
      leaf(1, -20, 28, 52, Colors.mintyGreen) +
      leaf(0, -38, 24, -8, Colors.springGreen),
    size,
  );

export const cloud = (x: number, y: number, size: number, fill: string) =>
  put(x, y, area('M-22 8A9 9 0 0 1-20-9A13 13 0 0 1 4-13A10 10 0 0 1 20-5A7 7 0 0 1 22 8Z', fill), size);

export const tick = (x: number, y: number, radius: number, fill: string = Colors.springGreen) =>
  put(x, y, disc(0, 0, 20, fill) + line('M-8 0.5L-2.5 6.5L8.5-6', 4, Colors.white), radius / 20);

/** Draws the logo: an L with a dot. Its shapes are made for a canvas of 256 × 256. */
export const mark = (x: number, y: number, size: number, letter: string, point: string = Colors.mintyGreen) =>
  put(
    x,
    y,
    area(
      'M49 36L88.6 36L88.6 118.8A57.6 57.6 0 0 0 146.2 176.4L214.6 176.4L214.6 216L146.2 216A97.2 97.2 0 0 1 49 118.8Z',
      letter,
    ) + disc(146.2, 118.8, 32.4, point),
    size / 256,
  );

/** Draws one of the small drawings inside an illustration. */
export const icon = (name: string, x: number, y: number, size: number, fill: string) =>
  put(
    x - size / 2,
    y - size / 2,
    (findPictogram('names', name)?.shapes ?? []).map(({ d }) => area(d, fill)).join(''),
    size / 256,
  );

/** Draws the pale circle behind a scene. */
export const stage = (x: number, y: number, radius: number) => disc(x, y, radius, Colors.labelBlue);
