/*
 * Draws people riding down a hill or before a breaking wave, and decides from mounts and wording
 * which scenes qualify. The riders hold nearly the same place in the picture while the
 * surroundings stream past them, which is what makes the speed. The hill is laid out level and
 * turned as a whole at the end, whereas the wave is drawn directly in its final shape. Loops such
 * as dust and foam run on elapsed seconds and fade out before they start again.
 */
import { disc, fill, line, many, mix, place, rect, times } from '../../kit';
import { mounted } from '../../mounts';
import type { Scene, Shown } from '../../stage';
import { repeated } from '../../ways';
import { areRidden, carrierOf } from './kinds';

/** Downhill, and down a wave: what carries them is steep, and one sees how fast they are. */

const STEEP = 15;
const ROLLS = /^(?:skateboard|snowboard|sled|bicycle|scooter|motorcycle|shoppingcart|cart|wheelchair|wheelbarrow)$/;
/**
 * A bare "down" is enough here, so the check of the mounts in isDownhill has to narrow the choice.
 */
const HILL = /\b(?:down(?:hill)?|hills?|hillside|slopes?|mountains?|mountainside|piste|steep|ramp)\b/;
const SNOW = /\b(?:snow\w*|ski\w*|sled\w*|sledge\w*|toboggan\w*|ice|icy|winter|piste|alps)\b/;
const wordsOf = ({ beat, setting }: Scene) => `${beat.told ?? ''} ${setting}`;

/** A dog may run beside them. */
const ridersOf = ({ by }: Scene) => by.filter(one => one.mount);
/**
 * The length check is needed because every() is true for an empty list. Those without a mount are
 * let through unless they are people, since downhill draws them running alongside.
 */
export const isDownhill = (scene: Scene) =>
  ridersOf(scene).length > 0 &&
  ridersOf(scene).every(one => ROLLS.test(carrierOf(one))) &&
  scene.by.every(one => one.mount || !one.isPerson) &&
  HILL.test(wordsOf(scene));

const tree = (x: number, i: number, isSnowy: boolean) => {
  // The height depends on i alone, in steps of 46: i = 3 gives 111 % 5 = 1 and so 376.
  const high = 330 + ((i * 37) % 5) * 46;
  const tone = isSnowy ? '#3E6A6E' : '#3F7A4A';
  return (
    rect(x - 10, -60, 20, 70, '#5A4232') +
    times(3, k => {
      // Tiers start 0.24 of the height apart but are 0.4 tall, so they overlap. The snow cap takes
      // 0.4 of a tier's height and of its half width, which keeps its sides on the tier's edges.
      const [top, half] = [-high + k * high * 0.24, 58 + k * 26];
      return (
        fill(`M${x} ${top}L${x + half} ${top + high * 0.4}H${x - half}Z`, tone) +
        (isSnowy ? fill(`M${x} ${top}L${x + half * 0.4} ${top + high * 0.16}H${x - half * 0.4}Z`, '#F4F8FF') : '')
      );
    })
  );
};

export function downhill(scene: Scene): Shown {
  const { by, time, seconds } = scene;
  const now = time * seconds;
  const passed = now * 900;
  const isSnowy = SNOW.test(wordsOf(scene)) || by.some(one => /^(?:snowboard|sled)$/.test(carrierOf(one)));
  const [near, far, edge] = isSnowy ? ['#F2F6FF', '#DCE6F6', '#FFFFFF'] : ['#6E707E', '#6FA65A', '#8CC070'];
  const some = by.slice(0, 3);
  const isHigh = some.some(one => /cycle$/.test(carrierOf(one)));
  const riders = some.map((one, i) => {
    // The first rider is furthest ahead: three of them stand at 330, 0 and -330, before the slow
    // drift forward that they share.
    const x = (i - (some.length - 1) / 2) * -330 + mix(-60, 50, time);
    // Every now and then there is a bump in the way.
    const hop = Math.max(0, Math.sin(now * 3.1 + i * 1.9)) ** 6 * 46;
    if (!one.mount) return one.draw({ x, y: 14 - hop, as: { gait: 'run', phase: (now * 1.8) % 1 } });
    return mounted(one, { x, y: 8 - hop, turn: hop * 0.12 }, now * 1.5, true, { face: scene.mood ?? 'cheer' });
  });
  // Puffs are spread evenly over the cycle by i / 14. Opacity reaches 0 as own nears 1, so the
  // jump back to the start isn't seen.
  const dust = many(14, 6, ({ between }, i) => {
    const own = (now * 1.9 + i / 14) % 1;
    return disc(
      -130 - 420 * own,
      4 - between(10, 90) * own,
      10 + 40 * own,
      isSnowy ? '#FFFFFF' : '#D8D2C4',
      undefined,
      {
        opacity: 0.6 * (1 - own),
      },
    );
  });
  // Layers go from back to front, and their speeds differ for depth: trees at 0.55 of the ground's
  // speed, streaks of air at 1.2. Without snow the near strip is only 130 high, a road with the
  // far colour showing again below it. Riders are inside the turned group, so their own positions
  // can be given as if on level ground.
  return {
    drawing: place(
      repeated(470, passed * 0.55, (x, i) => place(tree(x, i, isSnowy), { y: -46 })) +
        rect(-3200, -56, 6400, 2600, far) +
        rect(-3200, -56, 6400, 10, edge) +
        rect(-3200, -26, 6400, isSnowy ? 2600 : 130, near) +
        repeated(300, passed, x => rect(x, 44, isSnowy ? 190 : 130, 7, isSnowy ? '#CEDAF0' : '#F0ECDC', 3)) +
        repeated(410, passed * 1.2, (x, i) =>
          line(`M${x} ${-120 - ((i * 53) % 6) * 60}h-190`, '#FFFFFF', 4, { opacity: 0.4 }),
        ) +
        dust +
        riders.join(''),
      { turn: STEEP },
    ),
    view: {
      x: some.length > 1 ? 0 : 30,
      y: isHigh ? -250 : -200,
      zoom: mix(1.3, 1.6, time) / (isHigh || some.length > 1 ? 1.25 : 1),
      isExact: true,
    },
    passed: passed * 0.2,
    isAlone: true,
    hasGround: true,
  };
}

export const isSurfed = (scene: Scene) => areRidden(scene) && scene.by.every(one => carrierOf(one) === 'surfboard');

/** Before a wall of water that comes down behind them. */
export function surfing(scene: Scene): Shown {
  const { by, time, seconds, isNight } = scene;
  const now = time * seconds;
  const [deep, wall, light] = isNight ? ['#143A5A', '#1E5478', '#3E86A8'] : ['#1E6E94', '#2E92B4', '#6CC6D8'];
  // Riders, wake and the crest of the water under them share this lift. Moving one without the
  // others would part the riders from the surface.
  const lift = 16 * Math.sin(now * 1.8);
  const some = by.slice(0, 2);
  const riders = some.map((one, i) =>
    mounted(
      one,
      { x: 90 - i * 330 + 60 * Math.sin(now * 0.9), y: -56 + i * 20 + lift, turn: 9 + 4 * Math.sin(now * 2.1) },
      now * 0.6,
      true,
      {
        face: scene.mood ?? 'cheer',
      },
    ),
  );
  // The foam below follows the curl of this outline from about (-420, -860) to (210, -500), so a
  // change of shape needs new numbers there too.
  const lip =
    'M-2400 -520Q-1300 -1000 -420 -860Q60 -780 210 -500Q60 -640 -130 -590Q-430 -500 -360 -190Q-300 20 120 20H2600V1200H-2400Z';
  const foam = many(46, 5, ({ between }, i) => {
    const own = (now * 0.7 + i / 46) % 1;
    const at = between(0, 1);
    // Squaring at keeps the foam high at first and then drops it steeply like the lip: halfway
    // along, y is -770 and not -680.
    return disc(
      mix(-420, 230, at) - 40 * own,
      mix(-860, -500, at ** 2) + 130 * own,
      between(16, 40) * (1 - 0.5 * own),
      '#F4FCFF',
      undefined,
      {
        opacity: 0.9 * (1 - own),
      },
    );
  });
  const wake = many(30, 9, ({ between }, i) => {
    const own = (now * 1.4 + i / 30) % 1;
    return disc(20 - 460 * own, -40 + lift - between(0, 120) * own, 12 + 34 * own, '#F4FCFF', undefined, {
      opacity: 0.75 * (1 - own),
    });
  });
  return {
    drawing:
      fill(lip, wall) +
      times(9, i => {
        const up = (now * 0.5 + i / 9) % 1;
        return line(
          `M${-2000 + 120 * i} ${60 - 900 * up}Q-900 ${-120 - 760 * up} ${-370 - 30 * up} ${-60 - 620 * up}`,
          light,
          9,
          { opacity: 0.5 * (1 - up) },
        );
      }) +
      foam +
      fill(`M-2600 ${20 + lift}Q-600 ${-60 + lift} 100 ${-40 + lift}T2600 ${-90 - lift}V1300H-2600Z`, deep) +
      wake +
      riders.join('') +
      fill(`M-2600 ${70 - lift}Q-700 ${20 + lift} 200 ${64 - lift}T2600 ${40 + lift}V1300H-2600Z`, shadeOf(deep)),
    view: { x: -20, y: -270, zoom: mix(1.05, 1.3, time), isExact: true },
    passed: now * 200,
    isAlone: true,
    hasGround: true,
  };
}
/**
 * Tells night from day by the exact deep colour chosen in surfing, so a new night colour there has
 * to be changed here as well, or the day shade is used.
 */
const shadeOf = (tone: string) => (tone === '#143A5A' ? '#0E2C48' : '#185A7C');
