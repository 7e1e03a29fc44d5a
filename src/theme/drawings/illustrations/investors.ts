import { Colors } from '@/theme/Colors';

import { area, block, cloud, disc, leaf, line, pale, person, plant, put, shadow, tick } from './parts';
import { svg } from './svg';

const umbrella =
  line('M0 0V84Q0 92-7 91', 4, Colors.blueText) +
  area(
    'M-54 38C-52 12-28-2-2 0C24 1 41 18 42 42Q32 34 22 41Q10 33-2 39Q-16 31-28 38Q-42 30-54 38Z',
    Colors.dodgerBlue,
  ) +
  area('M-28 38C-26 18-16 4-2 0C14 6 22 22 22 41Q10 33-2 39Q-16 31-28 38Z', Colors.lightBlue3);

/** The cautious investor: a person under an umbrella. */
const cautious =
  person({
    head: [45, 57],
    body: 'M45 84V104',
    legs: 'M40 108L39 141H45M51 108L53 141H59',
    farArm: 'M50 82Q58 96 66 86',
  }) +
  put(66, 12, umbrella) +
  line('M40 84Q44 100 64 88', 9, Colors.lightBlue3);

/** The moderate investor: a hiker with a backpack and a stick. */
const explorer =
  line('M87 52L93 151', 4, Colors.fadedOrange) +
  line('M31 68V90', 19, Colors.springGreen) +
  line('M31 62V63', 12, Colors.greenGoal2) +
  person({
    head: [50, 37],
    body: 'M48 66V94',
    legs: 'M44 102Q38 124 24 147H31M53 102Q66 120 66 149H74',
    farArm: 'M54 64Q72 84 88 74',
  }) +
  area('M38 31Q39 16 50 16Q61 16 62 31Z', Colors.blueText) +
  line('M31 32H69', 5, Colors.blueText) +
  line('M42 66Q38 84 50 92', 9, Colors.lightBlue3);

/** The bold investor: a person under a paraglider. */
const adventurous =
  line('M30 34L84 70L82 30M134 34L86 70', 1.5, Colors.grayAlto) +
  area(
    'M8 40C18 8 56 0 82 0C108 0 146 8 156 40Q148 32 138 36Q110 22 82 22Q54 22 26 36Q16 32 8 40Z',
    Colors.dodgerBlue,
  ) +
  area('M56 24C60 10 70 2 82 0C94 2 104 10 108 24Q96 22 82 22Q68 22 56 24Z', Colors.lightBlue3) +
  line('M92 66Q98 60 94 50', 9, Colors.brandBlue) +
  line('M80 91Q96 80 108 92L114 89M80 93Q92 88 101 100L107 98', 9, Colors.blueText) +
  line('M84 72Q80 80 78 88', 23, Colors.dodgerBlue) +
  disc(88, 48, 10.5, Colors.mintyGreen) +
  line('M82 70Q74 62 76 52', 8, Colors.lightBlue3);

const rain = line('M14 92L10 102M100 90L96 100M106 112L102 122M8 122L5 130', 3, Colors.lightBlue);

const peak =
  area('M0 112L56 16Q62 8 68 16L128 112Z', Colors.lightBlue3) +
  area('M56 16Q62 8 68 16L82 39L70 47L60 37L48 46L42 40Z', Colors.white) +
  area('M68 112L108 52Q113 45 118 52L156 112Z', Colors.dodgerBlue);

const compass =
  disc(0, 0, 30, Colors.dodgerBlue) +
  disc(0, 0, 23, Colors.white) +
  area('M12-12L4 4L-12 12L-4-4Z', Colors.mintyGreen) +
  area('M12-12L4 4L-4-4Z', Colors.springGreen) +
  disc(0, 0, 2.5, Colors.blueText);

const onGround = (scene: string) => disc(89, 100, 86, Colors.labelBlue) + scene;

/** Draws the three risk levels as steps, with the profile's own highlighted. */
function position(step: number) {
  const part = (index: number) => {
    const x = 2 + index * 42;
    return index === step
      ? block(x, 14, 39, 10, 5, Colors.dodgerBlue)
      : pale(0.3, block(x, 14, 39, 10, 5, 'currentColor'));
  };
  const x = 21.5 + step * 42;
  return svg(
    127,
    38,
    part(0) + part(1) + part(2) + disc(x, 19, 11, Colors.white) + disc(x, 19, 8, Colors.mintyGreen),
  );
}

const banner = (scene: string) =>
  svg(360, 50, block(0, 0, 360, 50, 0, Colors.labelBlue) + scene, 'xMidYMax slice');

const emblem = (scene: string) => svg(100, 100, disc(50, 50, 50, Colors.labelBlue) + scene);

export const investors = {
  cautious: () => svg(110, 151, shadow(50, 147, 76) + rain + cautious),
  explorer: () => svg(105, 159, shadow(54, 155, 84) + explorer),
  adventurous: () =>
    svg(164, 109, cloud(26, 88, 0.8, Colors.lightBlue) + cloud(140, 72, 0.7, Colors.lightBlue) + adventurous),

  cautelosoProfile: () =>
    svg(
      178,
      213,
      onGround(
        line('M24 92L20 102M150 70L146 80M156 112L152 122M36 130L33 138M30 56L27 64', 3, Colors.lightBlue3) +
          shadow(92, 200, 130) +
          plant(140, 198, 1.1) +
          put(22, 22, cautious, 1.22),
      ),
    ),
  exploradorProfile: () =>
    svg(
      178,
      213,
      onGround(
        disc(38, 70, 13, Colors.yellow) +
          area('M10 134Q48 96 92 124Q132 96 170 128A86 86 0 0 1 10 134Z', Colors.lightBlue) +
          shadow(92, 202, 130) +
          leaf(24, 200, 26, -24, Colors.springGreen) +
          leaf(26, 200, 32, 12, Colors.mintyGreen) +
          put(26, 14, explorer, 1.22),
      ),
    ),
  aventureroProfile: () =>
    svg(
      178,
      213,
      onGround(
        cloud(34, 84, 0.9, Colors.white) +
          cloud(140, 84, 0.7, Colors.white) +
          put(10, 90, peak) +
          line('M92 108V44', 3.5, Colors.blueText) +
          area('M92 44Q104 38 114 45T134 46V66Q122 72 112 65T92 64Z', Colors.mintyGreen) +
          put(
            30,
            22,
            person({ head: [40, 12], body: 'M40 38V52', legs: 'M36 58L32 80H38M45 58L50 82H56' }) +
              line('M34 36Q22 28 22 12M46 36Q58 34 61 26', 9, Colors.lightBlue3),
          ),
      ),
    ),

  cautelosoPosition: () => position(0),
  exploradorPosition: () => position(1),
  aventureroPosition: () => position(2),

  cautelosoCard: () =>
    banner(
      area('M0 30Q45 14 90 28T180 28T270 28T360 26V50H0Z', Colors.lightBlue) +
        area('M0 40Q45 28 90 40T180 40T270 40T360 38V50H0Z', Colors.lightBlue3),
    ),
  exploradorCard: () =>
    banner(
      area('M0 34Q70 2 150 30Q230-2 360 26V50H0Z', Colors.lightBlue) +
        area('M0 46Q80 20 170 42Q260 18 360 42V50H0Z', Colors.lightBlue3) +
        `<path d="M20 44Q90 16 170 34T340 22" stroke="${Colors.white}" stroke-width="2.5" stroke-linecap="round" stroke-dasharray="1 8"/>`,
    ),
  aventureroCard: () =>
    banner(
      area('M0 50L52 14L84 36L130 4L176 38L214 18L262 42L306 10L360 44V50Z', Colors.lightBlue) +
        area('M0 50L36 34L70 46L118 26L160 48L232 30L272 46L322 28L360 48V50Z', Colors.lightBlue3) +
        area('M130 4L117 13L125 17L131 12L139 18L143 14Z', Colors.white),
    ),

  cautelosoCardImage: () => emblem(put(56, 20, umbrella, 0.66)),
  exploradorCardImage: () => emblem(put(50, 50, compass)),
  aventureroCardImage: () => emblem(put(15, 26, peak, 0.46)),

  check: () => svg(75, 75, disc(37.5, 37.5, 37.5, Colors.greenBackground) + tick(37.5, 37.5, 27)),
};
