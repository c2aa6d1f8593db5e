import { eased, within } from '../../../easing';
import { isBeast } from '../../deeds/animals/bodies';
import { held } from '../../holding';
import { line, mix, type Point, place, rect, times } from '../../kit';
import { faceIn } from '../../moods';
import { postures } from '../../postures';
import type { Player, Scene, Seen } from '../../stage';
import { going } from '../kit';

/** Whoever is on their way up: on steps, or hand over hand. A grown person is 520 tall here, and children aren't much smaller. */

const sized = (one: Player) => (one.isPerson ? Math.max(1, 430 / one.tall) : Math.min(1.6, 300 / one.tall));

const LIGHTS = /lantern|candle|torch|flashlight|lamp/;
/** What they have with them: a light is held up, whatever else hangs from their hand. */
export const carriedIn = ({ what, beat }: Scene) => {
  const isBag = !what && /\b(?:grocer\w+|shopping)\b/i.test(beat.told ?? '');
  return {
    isLight: LIGHTS.test(what?.name ?? ''),
    inHand: what ? held(what, { size: 1.15 }) : isBag ? held({ name: 'basket' }, { size: 1.2 }) : undefined,
  };
};

/** What they find up there and take, if it is for a hand. */
const foundIn = ({ to }: Scene) => to.find(one => !one.isPerson && !isBeast(one) && one.high < 0.7);
/** Whoever or whatever is up there already: it stands on `x`, and what is small is gone when it is in somebody's hand. */
export function waiting(scene: Scene, x: number, y: number, isLeft = true, isInTree = false) {
  const [one] = scene.to;
  if (!one) return '';
  const joy = scene.from(0.68, 0.76);
  const face = isHunt(scene) ? 'fear' : joy > 0.4 ? 'laugh' : 'calm';
  if (one.isPerson)
    return one.draw({
      x,
      y,
      flip: isLeft,
      scale: sized(one),
      pose: { ...postures.up(scene.time * scene.seconds, joy * 0.8), face, gaze: 0.6 },
    });
  if (foundIn(scene) !== one) {
    const isAsleep = one.part.isAsleep || /\b(?:sleeping|asleep)\b/i.test(one.told);
    return one.draw({
      x,
      y,
      flip: isLeft,
      scale: Math.min(480 / one.wide, Math.max(1, 200 / one.tall), 520 / one.tall),
      ...(isAsleep && { as: { gait: 'sleep' as const } }),
    });
  }
  const isTaken = !scene.what && scene.time > 0.77;
  if (isInTree) return isTaken ? '' : one.draw({ x: x - 60, y: y - 330, isAloft: true, scale: 90 / one.tall });
  return (
    place(rect(-64, -150, 128, 152, '#6A4A56', 6) + rect(-76, -164, 152, 22, '#8E6A70', 5), { x, y }) +
    (isTaken ? '' : one.draw({ x, y: y - 164, isAloft: true, scale: Math.min(130 / one.tall, 170 / one.wide) }))
  );
}

/** Nobody is glad who is caught, and whoever has caught them is stern. */
const isHunt = ({ beat, to }: Scene) => to.length > 0 && /\b(?:chas|catch|follow)\w*\b/i.test(beat.told ?? '');

/** A parrot on a shoulder comes along. */
export const perched = (pal: Player | undefined, [x, y]: Point) =>
  pal ? pal.draw({ x: x - 92, y: y + 84, isAloft: true, scale: Math.min(110 / pal.tall, 120 / pal.wide) }) : '';

/** The next foot is on the next step: `gone` counts them. */
export function treading(scene: Scene, one: Player, gone: number, x: number, y: number, flip = false): Seen {
  const { inHand, isLight } = carriedIn(scene);
  const scale = sized(one);
  if (!one.isPerson) return going(one, { x, y, scale, flip, turn: flip ? 12 : -12 }, gone * 90);
  const swing = Math.sin(gone * Math.PI);
  const up = Math.abs(swing);
  return one.act({
    x,
    y,
    scale,
    flip,
    isAloft: true,
    holds: inHand && [undefined, inHand],
    pose: {
      lean: 9,
      nod: -5,
      gaze: 0.75,
      face: faceIn(scene, 'calm'),
      legs:
        swing > 0
          ? [
              [12 + 44 * up, -6],
              [-14, -26 * up - 4],
            ]
          : [
              [-14, -26 * up - 4],
              [12 + 44 * up, -6],
            ],
      arms: [
        [14 + 22 * swing, 34],
        inHand ? (isLight ? [58 + 5 * swing, 104] : [16 + 6 * swing, 34]) : [-22 * swing, 24],
      ],
      wave: gone / 4,
      wind: 0.1,
    },
  });
}

/** They are there: what they have carried is still in their hand, and they are glad, unless something else is said. */
export function arrived(scene: Scene, one: Player, x: number, y: number, part: number, flip = false): Seen {
  const told = scene.beat.told ?? '';
  const now = scene.time * scene.seconds;
  const { inHand, isLight } = carriedIn(scene);
  const found = inHand ? undefined : foundIn(scene);
  const taken = found && scene.time > 0.77 ? held(found, { size: 1.35 }) : undefined;
  const scale = sized(one);
  if (!one.isPerson) return one.act({ x, y, scale, flip });
  const isGlad = !isHunt(scene) && !/\b(?:tired|exhausted|sad|scared|afraid|terrified|angry)\b/i.test(told);
  const joy = isGlad && !inHand ? eased(part) : 0;
  const up = /\bwav(?:es?|ing)\b/i.test(told) ? postures.wave(now, joy) : postures.up(now, joy);
  return one.act({
    x,
    y,
    scale,
    flip,
    holds: (inHand || taken) && [undefined, taken ?? inHand],
    pose: {
      gaze: 0.7,
      nod: -3 * part,
      face: /\b(?:shout|yell|call|scream)/i.test(told)
        ? 'shout'
        : faceIn(scene, isGlad ? 'laugh' : isHunt(scene) ? 'stern' : 'tired'),
      arms: inHand
        ? [[10, 14], isLight ? [mix(58, 74, part), 108] : [10, 22]]
        : taken
          ? [
              [16, 20],
              [mix(30, 70, part), 118],
            ]
          : up.arms,
      wind: 0.3,
      wave: now * 0.6,
    },
  });
}

/** Hand over hand. What they carry is in the hand before their body, and the other one never lets go for long. */
export function scaled(scene: Scene, one: Player, gone: number, x: number, y: number, grip: number, last: number) {
  const { inHand, isLight } = carriedIn(scene);
  const scale = sized(one);
  const k = scale * one.high;
  if (!one.isPerson) return one.act({ x, y: y + 190, scale, turn: -70, isAloft: true });
  const step = Math.sin(gone * Math.PI);
  const bent = 0.5 + 0.5 * step;
  const reach = (far: number) => Math.max(last, y + far * k);
  return one.act({
    x,
    y: y + 8 * step,
    scale,
    isAloft: true,
    holds: inHand && [undefined, inHand],
    hands: [
      [grip + 34, reach(-352 + 44 * step)],
      inHand ? [x + (isLight ? 150 : -70) * k, y + (isLight ? -250 : -60) * k] : [grip, reach(-232 - 44 * step)],
    ],
    pose: {
      isAloft: true,
      lean: 7,
      nod: -12,
      gaze: 0.75,
      face: faceIn(scene, 'stern'),
      legs: [
        [mix(30, 76, bent), mix(6, -28, bent)],
        [mix(76, 30, bent), mix(-28, 6, bent)],
      ],
      wind: 0.3,
      wave: gone,
    },
  });
}

/** How far each of them has got, and whether they stand up there: the second is a little later. */
export const wayOf = (time: number, nth: number) => {
  const late = nth * 0.07;
  return { climbs: within(time, late - 0.04, 0.58 + late), rises: within(time, 0.58 + late, 0.68 + late) };
};

/** A flag that somebody has planted. */
export const planted = (now: number, part: number) =>
  part <= 0
    ? ''
    : place(
        line('M0 0V-430', '#8A5A34', 13) +
          times(1, () => {
            const w = (ahead: number) => 16 * Math.sin(now * 7 + ahead);
            return `<path d="M0 -424Q80 ${-450 + w(0)} 180 ${-418 + w(1)}Q216 ${-360 + w(1)} 200 ${-286 + w(1)}Q90 ${-316 + w(0)} 0 -290Z" fill="#E8485E"/>`;
          }),
        { scale: eased(part) },
      );
