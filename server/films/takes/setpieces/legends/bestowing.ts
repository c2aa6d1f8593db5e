/*
 * Plays the moment when something worn passes between two figures, either given or taken. The told
 * text decides the direction, and three ramps in time then lift the thing, carry it across and let
 * the hands go. Both figures are posed first to learn where their heads are, because the path, the
 * grips and the camera all hang on those points. The thing is then drawn as worn or as on its way,
 * never both.
 */
import { levelWith } from '../../couples';
import { disc, mix, type Point, shine, times } from '../../kit';
import { postures } from '../../postures';
import type { Player, Put, Scene, Seen, Shown } from '../../stage';
import { clockOf, isUpright } from '../kit';
import { type Attire, attireOf, GARLAND, scaleOf, wearing, wornBy } from './attire';

/** A crown, a medal or a scarf leaves one, and is on the other from then on. */

const SAD = /\b(?:cr(?:y|ies|ying)|weep\w*|sobs?|tears?)\b/i;
const TAKES = /\b(?:steal|snatch|take|grab|pluck|remove|rob|swipe)\w*\b/i;
/**
 * A giving word outweighs a taking one: "takes the crown and puts it on him" is a gift, because of
 * "puts". A verb followed at once by "from" or "off" does not count as giving.
 */
const GIVES =
  /\b(?:put|place|set|give|hand|offer|pass|wrap|hang|pin|tie|lend|drape)(?:s|es|ting|ing|ning)?\b(?! from| off)/i;
const ASLEEP = /\b(?:asleep|sleeping|sleeps|snor\w+|napping|dozing)\b/i;
/**
 * Spread in after the arms of postures.rest, so that these replace them.
 */
const SLACK = [
  [34, 60],
  [-10, 40],
] as const;
const KNEELING = [
  [84, 2],
  [6, -84],
] as const;

/** Whoever is made of snow or straw looks at us. */
const FRONTAL = /^(?:snowman|scarecrow|statue|robot|teddybear|doll)$/;
/**
 * For these figures the head is set on the middle line at 0.76 of the drawn height: 400 tall at y
 * 40 and scale 1 gives -264.
 */
const headOf = (one: Player, put: Put): Seen => {
  const seen = one.act(put);
  return FRONTAL.test(one.name) && !one.isPerson
    ? { ...seen, head: [put.x ?? 0, (put.y ?? 0) - one.tall * (put.scale ?? 1) * 0.76] }
    : seen;
};

export function bestowing(scene: Scene): Shown {
  const { by, to, what, from, beat } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const isUp = isUpright(scene);
  const [one, other] = [by[0]!, to[0]!];
  const isTaken = TAKES.test(told) && !GIVES.test(told);
  const attire = attireOf(what, told, isTaken ? other : one, other);
  // Says that the thing starts on a head and not in the giver's hands. It is also true for a
  // theft, so later tests add !isTaken where the giver's own head is meant.
  const isTheirs =
    isTaken ||
    (attire.cape !== undefined && one.look?.described?.cape !== undefined) ||
    (attire.wear !== undefined && one.look?.described?.wear?.includes(attire.wear) === true) ||
    /\btakes? off\b/i.test(told);
  // The gap between 0.26 and 0.3 leaves the thing hanging at its middle point for a moment.
  const [lift, pass, rest] = [from(0.08, 0.26), from(0.3, 0.54), from(0.6, 0.74)];
  const isOn = pass >= 1;

  const isAsleep = ASLEEP.test(`${told} ${other.told}`);
  const apart = isUp ? 128 : 150;
  const isCeremony = /crown|tiara/.test(attire.wear ?? '') && !GARLAND.test(told);
  // With a receiver of 520, a giver below 500 makes them kneel, and at a crowning one below 598
  // does.
  const sinks = other.isPerson && (one.tall < other.tall - 20 || (isCeremony && one.tall < other.tall * 1.15));
  const level = other.isPerson && !sinks && !isAsleep ? levelWith(one, other, from(0, 0.2)) : undefined;
  const bends = !other.isPerson && one.tall > 300 && scaleOf(other) * other.tall < 380;

  // Whoever gets it.
  const after = isTaken
    ? isAsleep
      ? 'asleep'
      : lift > 0.6
        ? 'shocked'
        : 'calm'
    : SAD.test(told) && isOn
      ? 'moved'
      : isOn
        ? rest > 0.5
          ? 'glad'
          : 'surprise'
        : 'calm';
  // No x yet, as that depends on where the head turns out to be. The gaze and nod come after the
  // resting pose and so override it.
  const theirs: Put = {
    y: 40,
    flip: true,
    scale: scaleOf(other),
    // Its own hat would be in the way.
    ...(other.name === 'snowman' && { as: { less: ['hat'] } }),
    pose: {
      ...(isAsleep && other.isPerson && { ...postures.rest(clock, 1), arms: SLACK }),
      ...(sinks && !isTaken && !isAsleep && { legs: KNEELING }),
      gaze: 0.55,
      nod: isAsleep ? 16 : isOn ? -2 : 5,
      face: after,
      wind: 0.12,
      wave: clock * 0.5,
    },
  };
  // Nobody has a flower in a helmet.
  const isBare = !attire.wear && /\bhair\b/i.test(told);
  const wearer = wearing(other, isBare ? { wear: 'helmet' } : attire, !isBare && (isTaken ? lift <= 0 : isOn));
  const bare = headOf(wearer, { ...theirs, x: 0 });
  // Anybody who is not a person is measured at x 0 and then shifted so the head lands at 60: a
  // head at -40 gives 100.
  const ox = other.isPerson ? apart : 60 - bare.head[0];
  const there = headOf(wearer, { ...theirs, x: ox });

  // On the way from one head to the other.
  const giver = wearing(one, attire, isTheirs && !isTaken && lift <= 0);
  const put: Put = {
    x: -apart,
    y: 40,
    pose: {
      legs: level?.legs ?? (bends || isAsleep ? KNEELING : undefined),
      lean: (level?.lean ?? 0) + (bends ? 10 : 4) * lift,
      gaze: 0.8,
      nod: 4,
      face: isTaken ? (pass > 0.8 ? 'grin' : 'sly') : isOn ? 'glad' : 'tender',
      wind: 0.12,
      wave: clock * 0.5 + 1,
    },
  };
  // Posed once without hands just to find the head. The grips need that point, so the drawn pose
  // is made later.
  const own = giver.act(put).head;
  // The halfway point lies 50 above the higher head, or 40 below it for things held low.
  const between: Point = [
    mix(own[0], there.head[0], 0.45),
    Math.min(own[1], there.head[1]) - (isLow(attire) ? -40 : 50),
  ];
  const start: Point = isTheirs ? own : [own[0] + 90, own[1] + 120];
  const [a, b, c] = isTaken ? [there.head, between, own] : [start, between, there.head];
  // Goes from a to b with lift, then from b to c with pass. Since lift is done before pass begins,
  // the two legs do not blend.
  const at: Point = [mix(mix(a[0], b[0], lift), c[0], pass), mix(mix(a[1], b[1], lift), c[1], pass)];
  const isThere = isTaken ? lift <= 0 : isOn;
  const isBack = isTaken && pass >= 1;

  const isHeld = rest < 0.9 && (lift > 0 || !isTheirs);
  const away = isTaken ? 0 : rest;
  const grips = (side: number): Point => [
    mix(at[0] + side * Math.abs(attire.grip[0]), -apart + 70 + side * 20, away),
    mix(at[1] + attire.grip[1], own[1] + 190, away),
  ];
  const here = giver.act({ ...put, hands: isHeld ? [grips(1), grips(-1)] : undefined });
  const isLeft = isTaken ? pass < 0.5 : pass > 0.5;
  const thing = wornBy({ head: at }, isLeft, attire, 0, clock);
  // An empty string here means the thing is between heads, and the drawing then falls back to the
  // loose one.
  const worn = isThere
    ? wornBy(there, true, attire, 0, clock)
    : isBack
      ? wornBy(here, false, attire, 0, clock)
      : isTheirs && lift <= 0
        ? wornBy(here, false, attire, 0, clock)
        : '';
  const guests = to.slice(1, 4).map((guest, i) =>
    guest.draw({
      x: (isUp ? 250 : 380) + i * 130,
      y: -40,
      flip: true,
      scale: 0.86,
      pose: { face: isOn ? 'cheer' : 'calm', gaze: 0.8 },
    }),
  );
  const focus = isTaken ? own : there.head;
  const near = from(0.5, 0.95);
  // Both of them from the knees up, and then whoever has it on.
  const heads = (own[1] + there.head[1]) / 2;
  const least = isUp ? 2.5 : 1.75;
  // Once on the receiver, the thing goes behind the giver's arms. Before that, or back on a thief,
  // it lies over both figures.
  return {
    drawing: guests.join('') + there.drawing + (isThere ? worn : '') + here.drawing + (isThere ? '' : worn || thing),
    view: {
      x: mix(0, focus[0] * 0.22, near),
      y: mix(heads + 110, focus[1] + 80, near),
      zoom: mix(least, least * 1.22, near),
      isExact: true,
    },
    isAlone: true,
    glow:
      shine(focus[0], focus[1] - 20, 230, '#FFE6A0', 0.28 * from(0.5, 0.62) * (isTaken ? 0.5 : 1)) +
      (isTaken
        ? ''
        : times(10, i => {
            const own = (clock * 0.4 + i / 10) % 1;
            return disc(focus[0] + 130 * Math.sin(i * 2.4), focus[1] + 90 - 250 * own, 5, '#FFF2B8', undefined, {
              opacity: 0.85 * rest * Math.sin(Math.PI * own),
            });
          })),
  };
}
/**
 * Defined after its use above, which works because it is read when bestowing runs, not while the
 * module loads.
 */
const isLow = ({ grip }: Attire) => grip[1] > 0;
