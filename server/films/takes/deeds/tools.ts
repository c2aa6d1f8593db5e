/*
 * Draws people at work with something in their hands, and the food or paint that comes of it. Each
 * exported function turns a scene into the picture of one moment and keeps nothing between calls,
 * so movement is worked out anew from the time. Strokes that repeat run on time times seconds and
 * keep their pace in a long scene, while a hole, a plant or a coat of paint grows by shares of the
 * scene taken with from. Sweeping and digging show up to three people; watering, cooking and
 * painting need a first one in by.
 */
import { place } from '../../../../art/lib/svg';
import { crouched } from '../../people/actor';
import { handWith } from '../hands';
import { held } from '../holding';
import { handOf, inHand, insert, large, tabletop } from '../insert';
import { disc, fill, line, many, mix, type Point, rect, shine, sway, times } from '../kit';
import { opened } from '../opening';
import { type Player, propOf, type Scene, type Shown } from '../stage';

import { beating, dust, each, thing, toolOf } from './trades';

/** Work with a tool that one swings: brooms, spades, cans, spoons and brushes. */

/** A long handle in both hands; what is at its end goes to and fro on the ground. */
export function sweeping(scene: Scene): Shown {
  const swing = beating(scene, 1.1);
  const name = toolOf(scene) || 'broom';
  return {
    drawing: each(scene, (one, x) => {
      const k = one.high;
      const foot: Point = [x + 150 + 62 * swing, -6];
      const top: Point = [x + 34 + 10 * swing, -410 * k];
      // Part 0 is the foot and 1 the top. Taking both hands from this line keeps them on the
      // handle through the whole stroke.
      const at = (part: number): Point => [mix(foot[0], top[0], part), mix(foot[1], top[1], part)];
      // Degrees from upright, negative when the top lies to the left. Halfway through a stroke, at
      // height 1, the top is 116 left of the foot and 404 above it, which gives about -16.
      const turn = (Math.atan2(top[0] - foot[0], foot[1] - top[1]) * 180) / Math.PI;
      return (
        dust(foot[0], -10, scene) +
        one.draw({ x, hands: [at(0.52), at(0.78)], pose: { lean: 7 + 3 * swing, gaze: 0.7, nod: 7 } }) +
        place(propOf(thing(name), 470 * k), { x: foot[0], y: foot[1], turn }) +
        place(handle(one), { x: at(0.78)[0], y: at(0.78)[1] })
      );
    }),
    view: { x: 60, y: -250, zoom: mix(1.25, 1.4, scene.time) },
    isAlone: true,
  };
}
/** Their hand, where a handle is drawn over it. */
const handle = (one: Player) => disc(0, 0, 18 * one.high, handOf(one).skin);

/** With its blade on 0, 0. */
const spade = (long: number) =>
  line(`M0 -70V${-long}`, '#A8703E', 15) +
  line(`M-22 ${-long}H22`, '#8A5632', 15) +
  fill('M-40 -84H40V-26Q30 14 0 26Q-30 14 -40 -26Z', '#8A96A8') +
  fill('M6 -84H40V-26Q30 14 0 26Z', '#6E7A8E');

/** Earth flies, and there is a hole; what is buried there is seen in the end. */
export function digging(scene: Scene): Shown {
  const { from, time, seconds, isIndoors } = scene;
  const swing = (time * seconds * 0.8) % 1;
  // The blade is fully down at 0.42 of the stroke, rests in the ground until 0.5, and then comes
  // up. The flying earth below is tied to up, so it shows in the second half alone.
  const [down, up] = [Math.min(1, swing * 2.4), Math.max(0, swing * 2 - 1)];
  const soil = /\b(?:beach|desert|sand|mars)\b/.test(scene.setting)
    ? '#D8AE6A'
    : /\bsnow/.test(scene.setting)
      ? '#F2F7FF'
      : '#6E4A34';
  const deep = from(0, 0.9);
  const heap = fill(`M-130 6Q-90 ${-100 * deep} 0 ${-118 * deep}Q90 ${-90 * deep} 130 6Z`, soil);
  return {
    drawing:
      disc(170, 4, 60 + 70 * deep, '#2A1A14', 12 + 12 * deep) +
      place(heap, { x: 400 }) +
      each(scene, (one, x) => {
        const k = one.high;
        const tip: Point = [x + 190 + 60 * up, mix(-150, 20, down) - 150 * up];
        // The grip is scaled with the person but the tip is not, because the ground is at the same
        // place for tall and small.
        const grip: Point = [x + 62, mix(-330, -250, down) * k];
        // The spade is drawn upright with its blade at the origin; placed at the tip and turned by
        // this, its handle runs through the grip.
        const turn = (Math.atan2(grip[0] - tip[0], tip[1] - grip[1]) * 180) / Math.PI;
        const middle: Point = [mix(tip[0], grip[0], 0.5), mix(tip[1], grip[1], 0.5)];
        return (
          one.draw({
            x: x - 20,
            hands: [middle, grip],
            pose: { lean: 22 - 12 * up, nod: 10, gaze: 0.7, legs: crouched(0.28) },
          }) +
          place(spade(350 * k), {
            x: tip[0],
            y: tip[1],
            turn,
          }) +
          place(handle(one), { x: grip[0], y: grip[1] })
        );
      }) +
      many(12, 3, ({ between }) =>
        disc(
          mix(230, 400, up) + between(-30, 50),
          -160 * Math.sin(Math.PI * up) - between(0, 80),
          between(5, 14),
          soil,
          undefined,
          { opacity: up > 0 && up < 0.95 ? 1 : 0 },
        ),
      ),
    view: { x: 130, y: -210, zoom: isIndoors ? 1.2 : mix(1.2, 1.35, time) },
    isAlone: true,
  };
}

/** Water runs over what grows. */
export function watering(scene: Scene): Shown {
  const { to, by, from, time, seconds } = scene;
  const one = by[0]!;
  const plant = to[0];
  // Plants are shown between 210 and 420 high whatever their own size, so a tiny one can be seen
  // and a tree stays in the picture. Without a plant, a sprout of 210 takes its place.
  const tall = plant ? Math.max(210, Math.min(420, plant.tall)) : 210;
  // One number tips the can, bends the body and fades the water in, so nothing pours from a can
  // held level.
  const tilt = from(0.05, 0.25);
  const k = one.high;
  // A tall person lowers the can to 150 above the plant: at height 1.35 the hand would be at 445,
  // yet over a plant of 210 it stays at 360.
  const hand: Point = [-10 + 34 * tilt, -Math.min(330 * k, tall + 150)];
  const spout: Point = [hand[0] + 150, hand[1] + 26];
  return {
    drawing:
      (plant
        ? plant.draw({ x: 190, scale: (tall / plant.tall) * (1 + 0.12 * from(0.3, 1)), turn: 1.5 * sway(time, 2) })
        : place(propOf(thing('sprout'), tall), { x: 190 })) +
      one.draw({
        x: -110,
        hands: [undefined, hand],
        holds: [undefined, { ...held(thing('wateringcan'), { size: 1.5, turn: 24 * tilt }) }],
        pose: { lean: 8 * tilt, gaze: 0.8, face: 'glad', nod: 6 },
      }) +
      many(26, 4, ({ between }, i) => {
        const at = (time * seconds * 1.5 + i / 26) % 1;
        const x = spout[0] + between(-6, 14) + 30 * at + between(-16, 16) * at;
        // The power 1.6 makes a drop fall slowly at first and faster later. It ends at 0.62 of the
        // height of the plant, which is 130 for one of 210.
        const y = spout[1] + (-tall * 0.62 - spout[1]) * at ** 1.6;
        return line(`M${x} ${y}l4 20`, '#5AB4F0', 8, { opacity: tilt });
      }),
    view: { x: 50, y: -230, zoom: mix(1.35, 1.55, from(0, 1)) },
    isAlone: true,
  };
}

/**
 * Things of 0.7 and more are passed over, so a large thing one works at is not taken for the dish.
 * Nothing may be left, and the callers have to reckon with undefined.
 */
const madeIn = ({ to }: Scene) => to.find(one => !one.isPerson && one.high < 0.7);
/** Over a fire, and nobody would eat it. */
const isBrewed = (scene: Scene) =>
  /^(?:cauldron|potion)$/.test(madeIn(scene)?.name ?? '') ||
  /\b(?:witch|cauldron|potion|brew)/.test(scene.beat.told ?? '');
const isFried = (made?: Player) => /^(?:pancakes|friedegg|egg|fish|steak|waffle)$/.test(made?.name ?? '');

/** In a pot that steams, or a pan. */
export function cooking(scene: Scene): Shown {
  const { by, time, seconds } = scene;
  const turn = (time * seconds * 0.9) % 1;
  const [x, y] = [70 * Math.cos(turn * 6.283), 16 * Math.sin(turn * 6.283)];
  const made = madeIn(scene);
  // True means that made exists, which the pan branch below relies on.
  const isPan = isFried(made);
  // The negative half of the sine is cut off: the food lies in the pan for about 1.3 seconds and
  // is in the air for as long. Its turn follows the height, so it goes nearly once round on the
  // way up and back again on the way down.
  const toss = Math.max(0, Math.sin(time * seconds * 2.4));
  const steam = many(7, 5, ({ between }, i) => {
    const at = (time * seconds * 0.4 + i / 7) % 1;
    return disc(between(-130, 130) + 30 * sway(at, 1, i), -40 - 340 * at, 26 + 46 * at, '#FFFFFF', undefined, {
      opacity: 0.42 * (1 - at),
    });
  });
  // Drawn after the spoon and the brew, so its front hides their lower parts.
  const pot =
    (isBrewed(scene)
      ? fill('M-230 0H230Q330 170 190 330H-190Q-330 170 -230 0Z', '#2E2A3A') +
        fill('M130 0H230Q330 170 190 330H80Q210 170 130 0Z', '#221E2C')
      : fill('M-230 0H230L206 240Q0 276 -206 240Z', '#4A5464') +
        fill('M120 0H230L206 240Q150 254 100 256Z', '#3A4250')) +
    rect(-320, 40, 96, 26, '#3A4250', 12) +
    rect(224, 40, 96, 26, '#3A4250', 12);
  const isWitchy = isBrewed(scene);
  const brew = isWitchy ? (made?.thing?.colour ?? '#5AE06A') : '#E8A850';
  return insert(
    scene,
    tabletop(scene, 190) +
      (isPan
        ? place(handWith(handOf(by[0]!), 'fist'), { x: 420, y: 150 - 24 * toss }) +
          place(
            disc(0, 0, 250, '#3A4250', 44) + disc(0, -8, 222, '#262C38', 34) + rect(236, -16, 250, 28, '#6A4428', 12),
            { y: 160 - 24 * toss, turn: -4 * toss },
          ) +
          place(large(made!, 270, 130), { y: 168 - 330 * toss, turn: 360 * Math.min(1, toss * 0.98) })
        : place(
            disc(0, 0, 230, '#5E6878', 46) +
              disc(0, 6, 208, brew, 36) +
              times(5, i =>
                disc(
                  -140 + i * 70,
                  4 + 10 * sway(time, 3, i / 5),
                  10 + 5 * sway(time, 4, i / 3),
                  '#FFFFFF',
                  undefined,
                  { opacity: 0.35 },
                ),
              ) +
              place(inHand(by[0]!, thing('spoon'), { size: 0.8, tilt: 186 }), { x: x + 40, y: y - 220, turn: 8 }) +
              disc(x * 0.95, 20 + y * 0.5, 60, brew, 14) +
              pot,
            { y: 30 },
          )) +
      steam +
      (isWitchy ? shine(0, 20, 460, brew, 0.45) : '') +
      (made && !isPan && !isWitchy ? place(large(made, 240, 220), { x: -430, y: 330 }) : ''),
  );
}

/**
 * Whole names are matched, and prepared asks this first: a cake goes into the oven even in a tale
 * of witches.
 */
const BAKED =
  /^(?:cookie|cake|bread|loaf|baguette|pie|pizza|cupcake|croissant|weddingcake|pretzel|donut|breadtray|turkey|chickenleg)$/;
/** In the oven it grows, and gets its colour. */
function baking(scene: Scene): Shown {
  const { from, time } = scene;
  // There is a dish for certain: prepared comes here after BAKED has matched its name.
  const made = madeIn(scene)!;
  const part = from(0.05, 0.9);
  const box = opened(thing('oven'), 780, 1, place(large(made, 380, 230), { scale: mix(0.55, 1, part) }));
  return insert(
    scene,
    tabletop(scene, 300) +
      place(box.drawing, { y: 420 }) +
      shine(0, 420 + box.mouth[1], 420, '#FF9A3A', 0.4 + 0.06 * sway(time, 4)) +
      many(9, 4, ({ between }, i) => {
        // Counted by time without seconds, so the puffs make 1.6 rounds per scene, long or short.
        const at = (time * 1.6 + i / 9) % 1;
        return disc(between(-170, 170), 330 + box.mouth[1] - 330 * at, 16 + 34 * at, '#FFFFFF', undefined, {
          opacity: 0.4 * (1 - at),
        });
      }),
  );
}
/** In a pot, a pan, or the oven. */
export const prepared = (scene: Scene) => (BAKED.test(madeIn(scene)?.name ?? '') ? baking : cooking)(scene);

/** The one at the stove, before one looks into the pot. */
export function atPot(scene: Scene): Shown {
  const { by } = scene;
  const made = madeIn(scene);
  const one = by[0]!;
  const k = one.high;
  const stir = beating(scene, 0.8);
  return {
    drawing:
      one.draw({
        x: -70,
        hands: [
          [70, -210 * k],
          [90 + 20 * stir, -270 * k],
        ],
        holds: [undefined, held(thing('spoon'), { turn: 196, size: 1.6 })],
        pose: { lean: 6, nod: 8, gaze: 0.7, face: 'glad' },
      }) +
      (isBrewed(scene)
        ? place(propOf(thing('campfire'), 110), { x: 135 }) + place(propOf(thing('cauldron'), 230), { x: 135, y: -40 })
        : rect(10, -170, 250, 190, '#DCE2EA', 10) + rect(34, -130, 202, 110, '#3A4250', 8)) +
      (isBrewed(scene)
        ? ''
        : isFried(made)
          ? place(disc(0, 0, 84, '#3A4250', 17) + rect(70, -8, 120, 14, '#6A4428', 6), { x: 120, y: -182 })
          : fill('M62 -262H208L200 -172H70Z', '#6A7688') +
            disc(135, -262, 73, '#E8A850', 12) +
            rect(44, -244, 20, 12, '#4A5464') +
            rect(206, -244, 20, 12, '#4A5464')),
    view: { x: 50, y: -270, zoom: 1.45 },
    isAlone: true,
  };
}

/** Colour grows under the brush. */
export function painting(scene: Scene): Shown {
  const { by, to, from } = scene;
  const one = by[0]!;
  const on = to[0];
  const sweep = beating(scene, 1);
  const part = from(0.05, 1);
  const k = one.high;
  const hand: Point = [40 + 60 * part, (-300 + 90 * sweep) * k];
  const tone = '#E0484E';
  const high = Math.max(240, Math.min(430, on?.tall ?? 380));
  // With part at 0.4 the count is 2.4: two strokes are whole, the third ends 100 higher until its
  // turn is over, and the rest are missing.
  const strokes = times(6, i =>
    part * 6 > i
      ? line(`M${70 + i * 46} ${-high + 40}V${-60 - (part * 6 < i + 1 ? 100 : 0)}`, tone, 50, { opacity: 0.92 })
      : '',
  );
  return {
    drawing:
      (on && !/easel/.test(on.name)
        ? on.draw({ x: 210, scale: high / on.tall }) + strokes
        : place(propOf(thing('easel'), 460), { x: 200 })) +
      one.draw({
        x: -90,
        hands: [undefined, hand],
        holds: [undefined, held(thing('paintbrush'), { turn: 30 + 20 * sweep, size: 1.5 })],
        pose: { lean: 6, gaze: 0.8, face: 'glad' },
      }),
    view: { x: 70, y: -260, zoom: 1.3 },
    isAlone: true,
  };
}
