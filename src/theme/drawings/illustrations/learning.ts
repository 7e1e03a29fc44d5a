import { Colors } from '@/theme/Colors';

import { area, block, coin, coins, disc, icon, line, person, plant, put, shadow, stage } from './parts';
import { svg } from './svg';

const crypto = (name: string, x: number, y: number, radius: number) =>
  coin(x, y, radius, icon(name, 0, 0, 25, Colors.white));

const note = (x: number, y: number, turn: number, size = 1) =>
  put(
    x,
    y,
    block(-42, -23, 84, 46, 6, Colors.greenBackground) +
      block(-36, -17, 72, 34, 3, Colors.white) +
      disc(0, 0, 11, Colors.springGreen) +
      icon('solidarityDollar', 0, 0, 16, Colors.white) +
      disc(-26, 0, 4, Colors.greenBackground) +
      disc(26, 0, 4, Colors.greenBackground),
    size,
    turn,
  );

/** Draws a cube in isometric view. `x` and `y` are its centre. */
const cube = (x: number, y: number, size: number, lid: string = Colors.white) =>
  put(
    x,
    y,
    area('M0-24L22-12L0 0L-22-12Z', lid) +
      area('M-22-12L0 0V24L-22 12Z', Colors.lightBlue3) +
      area('M22-12L0 0V24L22 12Z', Colors.lightBlue),
    size,
  );

const sparks = line('M30 34V44M25 39H35M150 26V34M146 30H154', 3, Colors.white);

const chain =
  line('M38 108L90 58L142 108Z', 5, Colors.yellow) +
  cube(38, 110, 1.1) +
  cube(90, 58, 1.1, Colors.lightYellow) +
  cube(142, 110, 1.1);

// The covers have a dark blue or green background, so they are drawn in white, pale blue and gold.
const contentOfBitcoin = () =>
  svg(
    328,
    180,
    stage(164, 91, 87) +
      shadow(166, 168, 240) +
      crypto('bitcoin', 212, 108, 56) +
      person({
        head: [112, 64],
        body: 'M112 92V114',
        legs: 'M108 120L98 160H105M117 120L126 160H133',
        farArm: 'M118 90Q134 100 154 92',
      }) +
      line('M108 92Q116 116 152 112', 9, Colors.lightBlue3) +
      plant(278, 166, 0.9) +
      coins(48, 166, 3),
  );

const contentOfBlocks = () =>
  svg(
    328,
    180,
    stage(164, 91, 87) +
      shadow(164, 166, 250) +
      line('M76 126H252', 6, Colors.yellow) +
      cube(76, 126, 1.5, Colors.lightBlueMep) +
      cube(164, 126, 1.5, Colors.mintyGreen) +
      cube(252, 126, 1.5, Colors.lightBlueMep) +
      note(112, 48, -10, 0.9) +
      crypto('bitcoin', 214, 48, 24),
  );

export const learning = {
  learningBitcoin: () =>
    svg(180, 160, sparks + coins(42, 150, 3, 40) + coins(136, 150, 5, 40) + crypto('bitcoin', 88, 74, 46)),
  learningCashvsCrypto: () =>
    svg(
      180,
      160,
      sparks +
        area('M90 104L108 144H72Z', Colors.lightBlue) +
        line('M24 112L156 92', 6, Colors.white) +
        note(48, 78, -8, 0.86) +
        crypto('bitcoin', 134, 66, 25),
    ),
  learningWhatOtherCryptos: () =>
    svg(
      180,
      160,
      sparks +
        crypto('litecoin', 46, 100, 28) +
        crypto('usdcoin', 136, 104, 30) +
        crypto('ethereum', 90, 62, 38),
    ),
  learningWhatIsBlockChain: () => svg(180, 160, sparks + chain),

  learningBitcoinContent: contentOfBitcoin,
  learningWhatOtherCryptosContent: contentOfBitcoin,
  learningCashvsCryptoContent: contentOfBlocks,
  learningWhatIsBlockChainContent: contentOfBlocks,

  investments: () =>
    svg(
      180,
      160,
      stage(90, 84, 72) +
        shadow(90, 148, 130) +
        coins(56, 146, 2) +
        coins(90, 146, 4) +
        coins(124, 146, 3) +
        plant(90, 112, 1.45),
    ),
  fciTutorial: () =>
    svg(
      260,
      200,
      stage(130, 104, 90) +
        shadow(130, 186, 190) +
        put(
          152,
          92,
          disc(0, 0, 54, Colors.lightBlue3) +
            area('M0 0V-54A54 54 0 0 1 46.8 27Z', Colors.dodgerBlue) +
            put(8, -14, area('M0 0V-54A54 54 0 0 0-46.8-27Z', Colors.mintyGreen), 1, -8) +
            disc(0, 0, 18, Colors.labelBlue),
        ) +
        person({
          head: [62, 78],
          body: 'M62 106V130',
          legs: 'M58 136L50 178H57M67 136L75 178H82',
          farArm: 'M68 104Q82 104 92 88',
        }) +
        line('M58 106Q66 128 92 112', 9, Colors.lightBlue3) +
        coins(214, 186, 3),
    ),
};
