import { Colors } from '@/theme/Colors';

import { area, block, disc, icon, line, pale, person, put, shadow, stage } from './parts';
import { confetti } from './stories';
import { svg } from './svg';

const ball = (x: number, y: number, radius: number) =>
  disc(x, y, radius, Colors.white) + icon('soccerBall', x, y, radius * 2.46, Colors.blueText);

const bars = (width: number, height: number, step: number) => {
  const upright = Array.from(
    { length: Math.floor(width / step) },
    (_, index) => `M${(index + 0.5) * step} 0V${height}`,
  );
  const level = Array.from(
    { length: Math.floor(height / step) },
    (_, index) => `M0 ${(index + 0.5) * step}H${width}`,
  );
  return upright.join('') + level.join('');
};

const goal = (x: number, y: number, width: number, height: number, frame: string) =>
  put(
    x,
    y,
    pale(0.45, line(bars(width, height, 15), 1.2, frame)) +
      line(`M0 ${height}V0H${width}V${height}`, 7, frame),
  );

const field = (shapes: string) =>
  svg(
    300,
    250,
    stage(150, 122, 116) + shadow(150, 232, 260) + goal(36, 66, 228, 164, Colors.dodgerBlue) + shapes,
  );

const happy = (x: number) =>
  person({
    head: [x, 104],
    body: `M${x} 132V166`,
    legs: `M${x - 5} 176L${x - 16} 224H${x - 9}M${x + 6} 176L${x + 18} 224H${x + 25}`,
  }) +
  line(
    `M${x - 8} 132Q${x - 28} 120 ${x - 26} 92M${x + 8} 132Q${x + 28} 120 ${x + 26} 92`,
    9,
    Colors.lightBlue3,
  );

const cup = (x: number, y: number) =>
  put(
    x,
    y,
    line('M-18-26Q-34-26-30-10Q-26 2-12 2M18-26Q34-26 30-10Q26 2 12 2', 5, Colors.darkYellow) +
      area('M-20-34H20V-12Q20 10 0 10Q-20 10-20-12Z', Colors.yellow) +
      block(-4, 8, 8, 14, 2, Colors.darkYellow) +
      block(-16, 20, 32, 8, 4, Colors.darkYellow),
  );

export const game = {
  ball: () => svg(85, 85, ball(42.5, 42.5, 38)),
  arco: () => svg(340, 220, goal(6, 6, 328, 210, Colors.white)),

  'copaAmerica/fail/fail0': () =>
    field(
      line('M176 178L214 214L224 208M168 184L196 224L206 222', 11, Colors.blueText) +
        line('M134 146L162 174', 27, Colors.grapefruit) +
        disc(116, 124, 12, Colors.mintyGreen) +
        line('M130 140Q112 148 94 128M138 138Q126 112 100 108', 9, Colors.yellow) +
        ball(82, 112, 17),
    ),
  'copaAmerica/fail/fail1': () =>
    field(
      line('M145 186L138 224H131M156 186L163 224H170', 11, Colors.blueText) +
        line('M150 142V176', 27, Colors.grapefruit) +
        disc(150, 114, 12, Colors.mintyGreen) +
        line('M138 142Q104 138 84 108M162 142Q196 138 216 108', 9, Colors.yellow) +
        ball(196, 214, 16),
    ),
  'copaAmerica/fail/fail2': () =>
    field(
      ball(244, 104, 18) +
        line('M276 82L286 74M282 100H294M276 118L286 126', 5, Colors.yellow) +
        person({ head: [118, 120], body: 'M118 148V176', legs: 'M113 184L106 224H99M124 184L131 224H138' }) +
        line('M110 148Q90 134 108 118M126 148Q146 134 128 118', 9, Colors.lightBlue3),
    ),
  'copaAmerica/success/success0': () => field(ball(216, 204, 18) + happy(132) + confetti(150, 70, 1.2)),
  'copaAmerica/success/success1': () =>
    field(happy(100) + happy(196) + ball(148, 212, 16) + confetti(150, 66, 1.2)),
  'copaAmerica/success/success2': () =>
    field(happy(150) + cup(150, 62) + ball(224, 212, 16) + confetti(150, 76, 1.2)),
};
