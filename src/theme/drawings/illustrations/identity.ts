import { Colors } from '@/theme/Colors';

import { area, block, disc, icon, line, pale } from './parts';
import { svg } from './svg';

const OPEN = { left: disc(98, 112, 9, Colors.blueText), right: disc(152, 112, 9, Colors.blueText) };
const SHUT = {
  left: line('M86 114Q98 122 110 114', 6, Colors.blueText),
  right: line('M140 114Q152 122 164 114', 6, Colors.blueText),
};
const SMILE = line('M100 148Q125 170 150 148', 6, Colors.blueText);

/** Draws a face as in a mirror: the left eye is on the left. */
const face = (features: string, light: string = Colors.mintyGreen) =>
  svg(
    250,
    250,
    disc(125, 125, 120, Colors.labelBlue) +
      area('M47 216Q60 188 125 188T203 216A120 120 0 0 1 47 216Z', Colors.dodgerBlue) +
      disc(125, 122, 72, light) +
      features,
  );

const marker = (name: string, fill: string) =>
  svg(
    45,
    45,
    area('M22.5 44C22.5 44 6 29 6 17.5A16.5 16.5 0 0 1 39 17.5C39 29 22.5 44 22.5 44Z', fill) +
      icon(name, 22.5, 17.5, 21, Colors.white),
  );

const fund = (name: string, fill: string) =>
  svg(48, 48, disc(24, 24, 24, fill) + icon(name, 24, 24, 28, Colors.white));

export const identity = {
  smile: () =>
    face(
      OPEN.left +
        OPEN.right +
        area('M92 142H158Q152 176 125 176T92 142Z', Colors.blueText) +
        area('M98 142H152L149 153H101Z', Colors.white),
    ),
  blink_left: () => face(SHUT.left + OPEN.right + SMILE),
  blink_right: () => face(OPEN.left + SHUT.right + SMILE),
  serious_face: () => face(OPEN.left + OPEN.right + line('M104 154H146', 6, Colors.blueText)),
  dark_face: () =>
    face(
      OPEN.left +
        OPEN.right +
        line('M104 154H146', 6, Colors.blueText) +
        pale(0.45, area('M125 50A72 72 0 0 1 125 194Z', Colors.blueGoal)),
    ),
  lightbulb: () =>
    svg(
      250,
      250,
      disc(125, 125, 120, Colors.labelBlue) +
        line('M125 34V20M60 62L50 52M190 62L200 52M36 122H22M214 122H228', 8, Colors.yellow) +
        area(
          'M125 54A58 58 0 0 1 157 160Q150 166 150 176H100Q100 166 93 160A58 58 0 0 1 125 54Z',
          Colors.yellow,
        ) +
        line('M112 176V134L125 144L138 134V176', 5, Colors.white) +
        block(100, 180, 50, 10, 5, Colors.blueText) +
        block(106, 194, 38, 10, 5, Colors.blueText),
    ),

  // Frames to draw over a camera's picture: centred in a window of any shape.
  scan_frame: () =>
    svg(
      340,
      226,
      line(
        'M4 44V16A12 12 0 0 1 16 4H44M296 4H324A12 12 0 0 1 336 16V44M336 182V210A12 12 0 0 1 324 222H296M44 222H16A12 12 0 0 1 4 210V182',
        5,
        Colors.white,
      ),
    ),
  oval: () =>
    svg(
      216,
      216,
      `<ellipse cx="108" cy="108" rx="82" ry="104" stroke="${Colors.white}" stroke-width="4" stroke-linecap="round" stroke-dasharray="14 12"/>`,
    ),
  circle_frame: () =>
    svg(
      300,
      300,
      '<path fill="currentColor" fill-rule="evenodd" d="M0 0H300V300H0ZM150 2A148 148 0 0 0 150 298A148 148 0 0 0 150 2Z"/>',
    ),
  mask_cam_qr: () =>
    svg(
      390,
      844,
      pale(
        0.6,
        `<path fill="${Colors.black}" fill-rule="evenodd" d="M-400-400H790V1244H-400ZM81 292A16 16 0 0 0 65 308V536A16 16 0 0 0 81 552H309A16 16 0 0 0 325 536V308A16 16 0 0 0 309 292Z"/>`,
      ) +
        line(
          'M65 346V308A16 16 0 0 1 81 292H119M271 292H309A16 16 0 0 1 325 308V346M325 498V536A16 16 0 0 1 309 552H271M119 552H81A16 16 0 0 1 65 536V498',
          5,
          Colors.white,
        ),
      'xMidYMid slice',
    ),

  banelco_marker: () => marker('extract', Colors.dodgerBlue),
  empty: () => marker('extract', Colors.grayLumo),
  sube_marker: () => marker('loadSUBEcard', Colors.dodgerBlue),

  'fci/14296': () => fund('fciCauteloso', Colors.springGreen),
  'fci/24425': () => fund('investiment', Colors.dodgerBlue),
  'fci/default': () => fund('fci', Colors.blueGoal2),
};
