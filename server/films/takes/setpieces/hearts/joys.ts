import { cheekOf, entwined, levelWith, withHeadAt } from '../../couples';
import { holding } from '../../deeds/embraces';
import { disc, fill, line, mix, type Point, place, rect, shine, times } from '../../kit';
import { postures } from '../../postures';
import { type Player, propOf, type Scene, type Shown } from '../../stage';
import { clockOf, confetti, going, isUpright, onlookers, seenAs, shown } from '../kit';

/** Proposals, and those who have missed each other. */

const hearts = (clock: number, x: number, y: number, part: number) =>
  part <= 0
    ? ''
    : times(4, i => {
        const own = (clock * 0.42 + i / 4) % 1;
        return place(
          fill('M0 14C-34 -10 -18 -36 0 -18C18 -36 34 -10 0 14Z', '#FF5A78', { opacity: (1 - own) * part }),
          {
            x: x + (i - 1.5) * 96 + 20 * Math.sin(own * 8),
            y: y - 280 * own,
            scale: 1.2 + own * 0.6,
          },
        );
      });

const REFUSES =
  /\b(?:says? no|refus\w*|runs? (?:away|off)|walks? (?:away|off)|leaves|slaps?|turns? (?:him|her) down|laughs? at)\b/;

const MANY =
  /\b(?:crowd\w*|everybody|everyone|people|restaurant|stadium|friends|family|applau\w*|claps?|clapping|cheer\w*|strangers|passers|flash ?mob|audience|guests|party)\b/i;
/** As a ring comes: in its box, which nobody has opened yet. */
const closedBox = ([x, y]: Point) =>
  place(rect(-34, -44, 68, 44, '#8A1E3A', 8) + rect(-34, -46, 68, 20, '#B02A4E', 8) + disc(0, -25, 6, '#FFD34A'), {
    x: x + 12,
    y: y - 6,
  });

/** On one knee with a ring; and then the answer. Who says yes is in their arms in the end. */
export function proposing(scene: Scene): Shown {
  const { by, to, beat, from } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const [one, other] = [by[0]!, to[0]!];
  const no = REFUSES.test(told);
  const isEarly = /\bbefore (?:he|she|they) (?:can|could|even|has|had|opens?|says?|asks?)\b/i.test(told);
  const isSeen = MANY.test(told) || scene.others.some(each => each.isPerson);
  const wide = isUpright(scene) ? 130 : 160;
  const kneels = from(0.1, 0.26);
  const asks = from(0.26, 0.36);
  const answer = isEarly ? from(0.36, 0.42) : from(0.5, 0.58);
  const ring: Point = [-wide + 150, -300 * one.high];
  const size = other.isPerson ? 1 : seenAs(other, 280, 460);
  const head = -other.tall * size * 0.86;
  const glad = !no && answer > 0.1;
  const holds = !no && other.isPerson && one.isPerson ? from(0.72, 0.8) : 0;
  const away = no ? from(0.68, 1) : 0;
  const up = holds > 0 ? 1 - holds : kneels;
  let pair = '';
  if (holds >= 0.6) {
    const rock = 2.4 * Math.sin(clock * 2.6);
    const [a, b] = holding([one, other], (who, friend, flip) => {
      const { legs, lean, y } = levelWith(who, friend);
      const put = {
        y: y + 30,
        flip,
        pose: {
          legs,
          lean: lean + 3 + (flip ? -rock : rock),
          nod: 6,
          gaze: 0.8,
          face: flip ? ('laugh' as const) : ('tender' as const),
        },
      };
      return { ...put, x: withHeadAt(who, (flip ? 1 : -1) * cheekOf(who), put) };
    });
    pair = entwined(a, b);
  } else {
    const left = one.draw({
      x: -wide + 50 * holds,
      y: 30,
      hands: asks > 0.1 ? [ring, [ring[0] - 30, ring[1] + 14]] : undefined,
      pose: {
        legs: up > 0.05 ? postures.kneel(0, up).legs : undefined,
        face: answer > 0.3 ? (no ? 'crying' : 'laugh') : 'love',
        gaze: 0.9,
        nod: -12 * up,
        wept: no ? answer * 2 : 0,
      },
    });
    const right =
      away > 0.02
        ? going(other, { x: wide + 620 * away, y: 30, scale: size }, clock * 420, true, { face: 'scream' }).drawing
        : other.draw({
            x: wide - 50 * holds,
            y: 30 - (glad ? 34 * Math.abs(Math.sin(clock * 5)) : 0),
            scale: size,
            flip: true,
            // Both hands at her face, and then in the air.
            hands:
              other.isPerson && asks > 0.4 && answer < 0.2
                ? [
                    [wide - 44, head + 66],
                    [wide + 30, head + 70],
                  ]
                : undefined,
            pose: glad
              ? { ...postures.up(clock, answer), face: 'cheer' }
              : { face: answer > 0.2 ? 'disgust' : asks > 0.3 ? 'surprise' : 'glad', gaze: 0.8, nod: 10 },
          });
    pair = left + right;
  }
  const sparkle =
    asks > 0.3 && away < 0.1 && holds < 0.6
      ? isEarly
        ? closedBox(ring)
        : place(propOf({ name: 'ring' }, 92), { x: ring[0] + 16, y: ring[1] - 4 }) +
          line(
            `M${ring[0] + 16} ${ring[1] - 130}v-30M${ring[0] - 34} ${ring[1] - 104}l-20 -20M${ring[0] + 66} ${ring[1] - 104}l20 -20`,
            '#FFFFFF',
            7,
            { opacity: 0.5 + 0.5 * Math.sin(clock * 8) },
          )
      : '';
  const side = isSeen ? (isUpright(scene) ? 360 : 540) : isUpright(scene) ? 262 : 420;
  return shown(
    scene,
    (isSeen
      ? onlookers(scene, {
          xs: isUpright(scene) ? [-300, 310] : [-500, -370, 390, 520],
          y: -70,
          scale: 0.84,
          how: answer > 0.2 ? (no ? 'startle' : 'cheer') : 'look',
          part: Math.max(0.2, answer),
        })
      : '') +
      pair +
      sparkle +
      hearts(clock, 0, head, glad ? answer : 0) +
      (isSeen ? confetti(clock, glad ? answer : 0) : ''),
    { left: -side, right: side, top: -640, low: 70 },
    { glow: holds > 0.5 ? '' : shine(ring[0] + 16, ring[1] - 60, 190, '#FFF4C8', 0.5 * asks) },
  );
}

/** One waits, the other comes running, and then nobody's feet are on the ground. */
export function reuniting(scene: Scene): Shown {
  const { by, to, what, from } = scene;
  const clock = clockOf(scene);
  const [comes, waits] = [by[0]!, to[0]!];
  const runs = from(0.12, 0.46);
  const jump = from(0.44, 0.54);
  const holds = jump >= 0.98;
  const whirl = holds ? Math.sin((clock - 2.6) * 3.4) : 0;
  const size = comes.isPerson ? 1 : seenAs(comes, 210, 460);
  const small = comes.tall * size < waits.tall * 0.8;
  const edge = isUpright(scene) ? 560 : 760;
  const loot = what?.thing;
  const drop = loot && holds;
  const arm: Point = [70, -waits.tall * 0.66];
  const flip = holds && whirl < 0;
  const way = flip ? -1 : 1;
  const left = (one: Player) =>
    one.draw({
      x: -50 * way,
      y: 30,
      flip,
      hands: one.isPerson
        ? jump > 0.1
          ? [
              [way * arm[0] * 1.2, arm[1]],
              [way * arm[0], arm[1] + 50],
            ]
          : runs > 0.1
            ? [
                [150, -one.tall * 0.78],
                [70, -one.tall * 0.76],
              ]
            : undefined
        : undefined,
      holds: undefined,
      pose: { face: holds ? 'laugh' : runs > 0.1 ? 'cheer' : 'calm', gaze: 0.9, lean: holds ? -7 : 3 * runs },
    });
  const right =
    jump <= 0.02
      ? going(comes, { x: mix(edge, 190, runs), y: 30, scale: size, flip: true }, clock * 520, true, {
          face: 'cheer',
          arms: [
            [110, 100],
            [80, 96],
          ],
        }).drawing
      : comes.draw({
          x: way * mix(180, small ? 66 : 56, jump),
          y: 30 - (small ? waits.tall * 0.34 : 70) * jump - 60 * Math.sin(jump * Math.PI),
          scale: size,
          flip: !flip,
          isAloft: true,
          turn: -way * (comes.isPerson ? 9 + 8 * Math.abs(whirl) : 34 * jump),
          hands: comes.isPerson
            ? [
                [-way * 50, -waits.tall * 0.82],
                [-way * 70, -waits.tall * 0.76],
              ]
            : undefined,
          pose: {
            legs: [
              [-10, -74],
              [-24, -92],
            ],
            face: 'laugh',
            gaze: 0.9,
            wind: 0.4,
          },
        });
  const flowers = loot
    ? place(propOf(loot, 120), drop ? { x: -200, y: 60, turn: 80 } : { x: 60, y: -waits.tall * 0.5 })
    : '';
  return shown(
    scene,
    onlookers(scene, {
      xs: isUpright(scene) ? [-310, 320] : [-500, -370, 400, 530],
      y: -80,
      scale: 0.82,
      how: holds ? 'clap' : 'look',
      part: from(0.54, 0.62),
    }) +
      left(waits) +
      right +
      flowers +
      hearts(clock, 0, -waits.tall, holds ? 1 : 0),
    { left: isUpright(scene) ? -360 : -540, right: isUpright(scene) ? 360 : 540, top: -700, low: 80 },
  );
}
