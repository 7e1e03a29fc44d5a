import { Colors } from '@/theme/Colors';

import { card, looks } from './cards';
import {
  area,
  block,
  cloud,
  coin,
  coins,
  disc,
  icon,
  line,
  mark,
  oval,
  pale,
  person,
  plant,
  put,
  shadow,
  stage,
  tick,
} from './parts';
import { svg } from './svg';

const scene = (shapes: string) => svg(375, 300, stage(188, 150, 138) + shapes);
const wide = (shapes: string) => svg(375, 176, stage(188, 92, 82) + shapes);

const phone = (x: number, y: number, shapes = '') =>
  put(
    x,
    y,
    block(-29, -54, 58, 108, 9, Colors.blueText) +
      block(-25, -48, 50, 96, 5, Colors.white) +
      block(-8, -51, 16, 1.5, 1, Colors.lightBlue3) +
      shapes,
  );

const sheet = (x: number, y: number, width: number, height: number, turn = 0) =>
  put(
    x,
    y,
    block(-width / 2, -height / 2, width, height, 6, Colors.white) +
      Array.from({ length: Math.floor((height - 20) / 13) }, (_, row) =>
        block(
          -width / 2 + 12,
          -height / 2 + 14 + row * 13,
          (width - 24) * (row % 3 === 2 ? 0.6 : 1),
          5,
          2.5,
          Colors.lightBlue,
        ),
      ).join(''),
    1,
    turn,
  );

const confetti = (x: number, y: number, size = 1) =>
  put(
    x,
    y,
    line('M-70 8L-64-2M58-24L66-16M-34-46V-36', 5, Colors.mintyGreen) +
      line('M-52-26L-44-20M78 14L72 24M20-54L26-46', 5, Colors.yellow) +
      line('M-86-14H-78M44-48V-40M90-10H98', 5, Colors.lightBlue3),
    size,
  );

export const stories = {
  // The five pages that explain how to buy dollars on the market.
  dolarmep_rectangle: () =>
    scene(
      cloud(92, 196, 1.3, Colors.white) +
        cloud(66, 100, 1.1, Colors.lightBlue) +
        cloud(300, 148, 1.4, Colors.lightBlue) +
        line('M150 128L172 204M226 128L204 204', 2.5, Colors.blueText) +
        area(
          'M188 12C142 12 114 42 114 82C114 116 146 138 160 152H216C230 138 262 116 262 82C262 42 234 12 188 12Z',
          Colors.dodgerBlue,
        ) +
        area(
          'M188 12C166 24 156 50 156 82C156 112 168 136 176 152H200C208 136 220 112 220 82C220 50 210 24 188 12Z',
          Colors.lightBlue3,
        ) +
        coin(188, 82, 25) +
        disc(188, 186, 12, Colors.mintyGreen) +
        line('M188 214V216', 26, Colors.dodgerBlue) +
        line('M180 212Q168 204 169 190M196 212Q208 204 207 190', 8, Colors.brandBlue) +
        block(162, 208, 52, 34, 7, Colors.fadedOrange) +
        line('M164 218H212', 3, Colors.lightYellow),
    ),
  dolarmep_coins: () =>
    scene(
      shadow(196, 270, 260) +
        coins(150, 268, 4, 48) +
        coins(210, 268, 8, 48) +
        coins(270, 268, 13, 48) +
        line('M128 214L176 178L216 176L284 104M284 104H262M284 104V126', 7, Colors.springGreen) +
        person({
          head: [84, 158],
          body: 'M84 186V212',
          legs: 'M79 220L72 262H79M89 220L97 262H104',
          farArm: 'M90 184Q108 184 120 172',
        }) +
        line('M80 188Q92 212 122 206', 9, Colors.lightBlue3) +
        coin(130, 164, 13),
    ),
  dolarmep_work: () =>
    scene(
      shadow(190, 272, 270) +
        put(
          278,
          88,
          disc(0, 0, 36, Colors.dodgerBlue) +
            disc(0, 0, 29, Colors.white) +
            line('M0-18V0L12 8', 5, Colors.blueText),
        ) +
        line('M126 196V262M104 268H148', 8, Colors.lightBlue3) +
        block(96, 204, 62, 12, 6, Colors.lightBlue3) +
        person({
          head: [132, 110],
          body: 'M128 138V186',
          legs: 'M130 194H170L172 262H180',
          farArm: 'M134 142Q156 168 182 164',
        }) +
        line('M126 144Q146 182 186 172', 9, Colors.lightBlue3) +
        block(168, 180, 150, 10, 5, Colors.blueText) +
        line('M190 190V266M300 190V266', 7, Colors.blueText) +
        area('M196 178L212 132H262L248 178Z', Colors.dodgerBlue) +
        block(186, 174, 62, 6, 3, Colors.lightBlue3) +
        plant(290, 180, 0.75),
    ),
  dolarmep_sofa: () =>
    scene(
      shadow(190, 264, 300) +
        put(
          288,
          82,
          block(-36, -32, 72, 68, 8, Colors.lightBlue) +
            area('M-36-24A8 8 0 0 1-28-32H28A8 8 0 0 1 36-24V-14H-36Z', Colors.grapefruit) +
            line('M-18-40V-26M18-40V-26', 5, Colors.blueText) +
            tick(0, 11, 14),
        ) +
        line('M96 236V260M284 236V260', 8, Colors.blueText) +
        block(84, 140, 212, 84, 22, Colors.lightBlue3) +
        block(66, 176, 40, 66, 18, Colors.platinumPurpleLight) +
        block(274, 176, 40, 66, 18, Colors.platinumPurpleLight) +
        block(96, 200, 188, 42, 12, Colors.lightBlue) +
        disc(132, 132, 13, Colors.mintyGreen) +
        line('M150 190L214 194L258 176L270 178', 12, Colors.blueText) +
        line('M142 162L164 188', 28, Colors.dodgerBlue) +
        line('M138 162Q112 150 122 128', 9, Colors.brandBlue) +
        line('M148 162Q172 172 186 158', 9, Colors.lightBlue3) +
        put(194, 148, block(-8, -14, 16, 26, 3, Colors.blueText), 1, 20),
    ),
  dolarmep_holmes: () =>
    scene(
      shadow(186, 272, 260) +
        sheet(226, 148, 112, 152, 4) +
        person({
          head: [112, 114],
          body: 'M112 142V178',
          legs: 'M107 186L98 262H105M118 186L128 262H135',
          farArm: 'M118 142Q138 150 160 142',
        }) +
        area('M97 108Q98 92 112 92Q126 92 127 108Z', Colors.blueText) +
        line('M90 109H134', 5, Colors.blueText) +
        line('M172 156L196 138', 9, Colors.blueText) +
        disc(222, 118, 36, Colors.dodgerBlue) +
        disc(222, 118, 28, Colors.labelBlue) +
        put(222, 118, coin(0, 0, 18)) +
        line('M108 146Q128 178 172 156', 9, Colors.lightBlue3),
    ),
  dollar_mep_cuenta_exitosa: () =>
    svg(
      300,
      161,
      stage(150, 88, 72) + shadow(150, 150, 150) + confetti(150, 66) + coin(150, 88, 46) + tick(190, 124, 19),
    ),

  // The debit card.
  lu_shop_cart: () =>
    scene(
      shadow(196, 272, 280) +
        line('M160 156H178L202 232H282', 7, Colors.blueText) +
        area('M184 168H306L288 216H199Z', Colors.lightBlue3) +
        block(204, 118, 42, 50, 5, Colors.yellow) +
        block(220, 118, 10, 50, 0, Colors.lightYellow) +
        block(250, 134, 36, 34, 5, Colors.mintyGreen) +
        disc(216, 254, 11, Colors.blueText) +
        disc(272, 254, 11, Colors.blueText) +
        disc(216, 254, 4, Colors.white) +
        disc(272, 254, 4, Colors.white) +
        person({
          head: [110, 98],
          body: 'M106 126L102 166',
          legs: 'M98 176Q90 216 66 258H74M108 176Q126 214 122 262H130',
          farArm: 'M112 128Q134 152 160 154',
        }) +
        line('M102 130Q120 164 164 158', 9, Colors.lightBlue3) +
        card(260, 76, 74, looks.blue, -12),
    ),
  lu_articles: () =>
    scene(
      shadow(188, 272, 260) +
        phone(292, 190, mark(-18, -30, 36, Colors.dodgerBlue) + block(-16, 18, 32, 8, 4, Colors.mintyGreen)) +
        person({
          head: [104, 110],
          body: 'M104 138V176',
          legs: 'M99 186L92 262H99M110 186L118 262H125',
          farArm: 'M110 138Q136 132 152 112',
        }) +
        card(204, 104, 128, looks.blue, -8) +
        line('M100 142Q118 176 152 144', 9, Colors.lightBlue3) +
        card(212, 216, 78, looks.off, 10) +
        line('M198 152V176M190 168L198 177L206 168', 5, Colors.springGreen),
    ),
  lu_wallet: () =>
    wide(
      shadow(188, 160, 190) +
        card(196, 62, 112, looks.blue, -8) +
        block(116, 66, 144, 88, 14, Colors.blueText) +
        area('M116 84Q188 100 260 84V140A14 14 0 0 1 246 154H130A14 14 0 0 1 116 140Z', Colors.darkBlue) +
        block(222, 100, 46, 28, 14, Colors.lightBlue3) +
        disc(236, 114, 6, Colors.mintyGreen),
    ),
  lu_switch: () =>
    wide(
      shadow(188, 158, 200) +
        card(134, 84, 112, looks.blue, -10) +
        block(186, 90, 110, 56, 28, Colors.springGreen) +
        disc(268, 118, 22, Colors.white) +
        line('M259 118L266 125L278 111', 5, Colors.springGreen),
    ),

  // Illustrations that only one screen uses.
  ic_illustration_four: () =>
    svg(
      200,
      160,
      stage(100, 82, 74) +
        shadow(100, 148, 130) +
        area('M38 66L100 22L162 66V136A8 8 0 0 1 154 144H46A8 8 0 0 1 38 136Z', Colors.brandBlue) +
        sheet(100, 72, 96, 84) +
        area('M38 68L100 108L162 68V136A8 8 0 0 1 154 144H46A8 8 0 0 1 38 136Z', Colors.dodgerBlue) +
        area('M41 141L92 102Q100 96 108 102L159 141Q157 144 154 144H46Q43 144 41 141Z', Colors.lightBlue3) +
        disc(158, 62, 13, Colors.mintyGreen),
    ),
  transfer_disabled: () =>
    svg(
      360,
      72,
      block(0, 0, 360, 72, 0, Colors.labelBlue) +
        pale(0.5, oval(320, 76, 190, 120, Colors.lightBlue) + oval(20, -8, 150, 90, Colors.lightBlue)),
      'xMidYMid slice',
    ),
  meme_quistor_qrs: () =>
    svg(
      330,
      180,
      block(0, 0, 330, 180, 0, Colors.labelBlue) +
        oval(165, 190, 420, 60, Colors.lightBlue) +
        block(196, 24, 104, 128, 10, Colors.white) +
        icon('qr', 248, 80, 92, Colors.blueText) +
        block(218, 130, 60, 8, 4, Colors.mintyGreen) +
        person({
          head: [74, 54],
          body: 'M74 82V110',
          legs: 'M69 118L62 164H69M80 118L88 164H95',
          farArm: 'M80 82Q100 82 118 72',
        }) +
        put(
          132,
          70,
          block(-11, -19, 22, 38, 4, Colors.blueText) + block(-8, -15, 16, 28, 2, Colors.mintyGreen),
          1,
          8,
        ) +
        line('M152 60L190 40M152 72H188M152 84L190 108', 3, Colors.lightBlue3) +
        line('M70 86Q86 110 120 82', 9, Colors.lightBlue3),
      'xMidYMid slice',
    ),
  giftcard: () =>
    svg(
      210,
      132,
      block(0, 0, 210, 132, 0, Colors.dodgerBlue) +
        pale(0.35, disc(196, 118, 66, Colors.lightBlue3)) +
        block(52, 0, 18, 132, 0, Colors.mintyGreen) +
        block(0, 78, 210, 16, 0, Colors.mintyGreen) +
        area(
          'M61 84C44 50 14 54 18 72C20 84 44 86 61 84ZM61 84C78 50 108 54 104 72C102 84 78 86 61 84Z',
          Colors.springGreen,
        ) +
        disc(61, 85, 9, Colors.greenGoal2),
      'xMidYMid slice',
    ),
  entradaUnoVarnel: () => {
    const crowd = Array.from({ length: 26 }, (_, index) => {
      const x = 8 + (index % 13) * 31 + (index > 12 ? 15 : 0);
      const y = (index > 12 ? 352 : 322) + ((index * 7) % 5) * 3;
      const light = [Colors.mintyGreen, Colors.lightBlue3, Colors.dodgerBlue][index % 3] ?? Colors.white;
      return (
        line(`M${x} ${y + 30}V${y + 60}`, 26, index > 12 ? Colors.blueGoal : Colors.blueLineGoal) +
        disc(x, y, 10, light)
      );
    });
    return svg(
      390,
      380,
      block(0, 0, 390, 380, 0, Colors.blueGoal) +
        pale(
          0.28,
          area('M60 0L10 300H150Z', Colors.lightBlue3) +
            area('M330 0L240 300H380Z', Colors.lightBlue3) +
            area('M195 0L120 300H270Z', Colors.mintyGreen),
        ) +
        block(30, 252, 330, 60, 10, Colors.blueGoal2) +
        person({
          head: [195, 132],
          body: 'M195 160V192',
          legs: 'M190 200L178 248H185M201 200L214 248H221',
          farArm: 'M202 158Q220 148 222 122',
        }) +
        line('M190 162Q176 174 186 146', 9, Colors.lightBlue3) +
        line('M186 146L190 140', 7, Colors.white) +
        put(
          92,
          226,
          block(-26, -30, 52, 56, 8, Colors.blueText) +
            disc(0, -4, 15, Colors.lightBlue3) +
            disc(0, -4, 6, Colors.blueText),
        ) +
        put(
          298,
          226,
          block(-26, -30, 52, 56, 8, Colors.blueText) +
            disc(0, -4, 15, Colors.lightBlue3) +
            disc(0, -4, 6, Colors.blueText),
        ) +
        crowd.join(''),
    );
  },
};

export { confetti };
