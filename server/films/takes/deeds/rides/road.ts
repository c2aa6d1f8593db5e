/*
 * Draws wheeled vehicles driving, in traffic, stopping, leaving, chasing and crashing. Where the
 * vehicle holds its place, a distance `passed` drives both road and wheels; where it moves across
 * the picture, the road stands still and the wheels follow its `x`. `phased` turns either distance
 * into a cycle of 420 units, and works for negative ones as well. The entry functions expect `by`
 * to hold someone, and `pursuing` needs `to` as well.
 */
import { framed, inRow } from '../../framing';
import { fill, line, many, mix, shine, sway, times } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { explosion, road, smoke } from '../../ways';
import { isHasty } from '../moving';

/** Whatever has wheels: on its way, coming, leaving, and running into something. */

const phased = (gone: number) => ({ phase: (((gone / 420) % 1) + 1) % 1 });

/** By night one sees what is before it, and where it was. */
function lamps({ isNight }: Scene, one: Player, x: number, y: number, scale: number, on = 1) {
  // Things without lamps get none by night either. The test goes by the vehicle's own name.
  if (!isNight || on <= 0 || /^(?:bicycle|cart|carriage|sled|skateboard|shoppingcart|wheelbarrow)$/.test(one.name))
    return '';
  // The lamps sit at fixed shares of the drawn size, so `scale` has to be the one the vehicle is
  // drawn with.
  const [front, low] = [x + one.wide * scale * 0.47, y - one.tall * scale * 0.34];
  return (
    fill(`M${front} ${low}L${front + 900} ${low - 130}V${low + 190}Z`, '#FFE9A8', { opacity: 0.2 * on }) +
    shine(front, low, 90, '#FFF4C8', 0.95 * on) +
    shine(x - one.wide * scale * 0.48, low, 50, '#FF4A3A', 0.8 * on)
  );
}

const laneOf = (scene: Scene, passed: number) => road(passed, /\bsnow/.test(scene.setting));
const LANE = 34;

/** In both directions, past whoever stands there. */
function traffic(scene: Scene): Shown {
  const { by, others, time, seconds } = scene;
  const now = time * seconds;
  const [one] = by as [Player, ...Player[]];
  // Just the first vehicle is used, and the lanes repeat it in different colours.
  const size = one.wide;
  const lane = (way: number, y: number, scale: number, pace: number, seed: number) =>
    many(4, seed, ({ between }, i) => {
      // Four cars share a loop of 5.2 lengths. At a length of 400 that is 2080, with slots 520
      // apart and up to 200 of irregularity; the remainder brings a car back at the far end, and
      // `x` stays within 1040 of the middle.
      const room = size * 5.2;
      const x = way * ((((i * room) / 4 + between(0, 0.5) * size + now * pace * size) % room) - room / 2);
      const colour = ['#C8403A', '#E8B84A', '#3A6E9A', '#F0E8DC', '#2A2834', '#5E8A5A'][(i + seed) % 6]!;
      return one.draw({ x, y, scale, flip: way < 0, as: { ...phased(now * 900), colour } });
    });
  const walker = [...scene.to, ...others].find(each => each.isPerson);
  // The order gives depth: the far lane first and smaller, then the walker, then the near lane in
  // front.
  return {
    drawing:
      laneOf(scene, 0) +
      lane(-1, -24, 0.8, 1.5, 3) +
      (walker
        ? walker.draw({
            y: 26,
            pose: {
              face: 'fear',
              gaze: Math.sin(now * 2),
              arms: [
                [40, 110],
                [-40, -110],
              ],
              wind: 0.6,
              wave: now,
            },
          })
        : '') +
      lane(1, LANE + 56, 1.12, 1.9, 5),
    view: framed(scene, {
      left: -size * 1.1,
      right: size * 1.1,
      high: Math.max(one.tall * 1.9, 500),
      fill: 0.94,
      push: 0.06,
    }),
    isAlone: true,
  };
}

export function driving(scene: Scene): Shown {
  // More than three, or a crowd, become traffic, so the row below never has more than three to
  // place.
  if (scene.by.length > 3 || scene.by[0]!.part.isCrowd) return traffic(scene);
  const { by, time, seconds } = scene;
  const isFast = isHasty(scene);
  const passed = time * seconds * (isFast ? 1700 : 760);
  const { spots, left, right, high } = inRow(by.slice(0, 4), 0.2);
  // Each vehicle drifts and shakes out of step with its neighbours through `i`. Its lamps get the
  // same `own` and `y`, otherwise the light would come loose from the body.
  const drawing = spots
    .map(({ one, x }, i) => {
      const own = x + 22 * sway(time, 1, i / 3);
      const y = LANE + 2.5 * Math.sin(time * seconds * 22 + i);
      return lamps(scene, one, own, y, 1) + one.draw({ x: own, y, as: phased(passed) });
    })
    .join('');
  const streaks = isFast
    ? many(8, 5, ({ between }) =>
        line(`M${between(left - 300, right + 200)} ${-between(0.1, 1.3) * high}h${between(90, 240)}`, '#FFFFFF', 4, {
          opacity: 0.3,
        }),
      )
    : '';
  return {
    drawing: laneOf(scene, passed) + drawing + streaks,
    passed,
    view: framed(scene, { left: left - 90, right: right + 130, high: high * 1.2, fill: 0.72 }),
    isAlone: true,
  };
}

/**
 * Those in `to` come before the others, hidden ones are left out, and so is anyone already acting
 * in `by`, who would otherwise appear twice.
 */
const bystanders = ({ others, to, by }: Scene) =>
  [...to, ...others].filter(one => one.isPerson && !one.part.isHidden && !by.includes(one)).slice(0, 2);

/** It comes, nods as it stops, and whoever waits there looks at it. */
export function stopping(scene: Scene): Shown {
  const { by, from, time, seconds } = scene;
  const [one] = by as [Player, ...Player[]];
  // Starting below 0 means that the vehicle is already under way in the first frame.
  const part = from(-0.2, 0.66);
  const waiting = bystanders(scene);
  const far = one.wide * 0.5 + 120;
  // A short vehicle still gets a run-up: 400 long would give 500, so 700 is used and it starts at
  // -805.
  const room = Math.max(one.wide * 1.25, 700);
  const x = mix(-room * 1.15, 0, part);
  // A swing that dies away, counted in seconds so that it looks the same in a long scene as in a
  // short one. It begins at 0 without a jump; a quarter of a second later its reach has dropped
  // from 2.4 to about 0.9.
  const nod = time > 0.6 ? 2.4 * Math.exp(-(time - 0.6) * seconds * 4) * Math.sin((time - 0.6) * seconds * 16) : 0;
  // The wheels take their phase from `x`, so they stop exactly when the vehicle does.
  return {
    drawing:
      laneOf(scene, 0) +
      waiting.map((each, i) => each.draw({ x: far + i * 190, y: -30, flip: true, pose: { gaze: 0.7 } })).join('') +
      lamps(scene, one, x, LANE, 1) +
      one.draw({ x, y: LANE, turn: nod, as: phased(x) }),
    view: framed(scene, {
      left: -one.wide * 0.75,
      right: waiting.length ? far + waiting.length * 190 : one.wide * 0.75,
      high: Math.max(one.tall * 1.15, waiting.length ? 560 : 0),
      fill: 0.86,
    }),
    isAlone: true,
  };
}

/** Off it goes, and whoever was late stands there. */
export function departing(scene: Scene): Shown {
  const { by, from, time, seconds } = scene;
  const [one] = by as [Player, ...Player[]];
  const left = bystanders(scene);
  // Nothing moves before 0.18, and the power makes a slow start: halfway through the rest, at
  // 0.59, `part` is about 0.31.
  const part = Math.max(0, (time - 0.18) / 0.82) ** 1.7;
  const x = mix(0, one.wide * 1.15, part);
  // Shrinking goes together with rising by up to 40, which reads as driving away into the
  // distance.
  const scale = mix(1, 0.72, part);
  // Those left behind are drawn last, in front of the smoke, and raise an arm to wave between 0.3
  // and 0.5.
  return {
    drawing:
      laneOf(scene, 0) +
      lamps(scene, one, x, LANE - 40 * part, scale) +
      one.draw({ x, y: LANE - 40 * part, scale, as: phased(x * 2) }) +
      smoke(x - one.wide * 0.5 * scale, 0, time, { colour: '#8A8690', size: 34, drift: -160, rise: 90, count: 5 }) +
      left
        .map((each, i) =>
          each.draw({
            x: -one.wide * 0.62 - 60 - i * 170,
            y: 26,
            pose: {
              face: time > 0.4 ? 'shocked' : 'calm',
              gaze: 0.9,
              arms: [
                [16, 8],
                [mix(-20, 78, from(0.3, 0.5)), mix(-10, 96 + 10 * Math.sin(time * seconds * 9), from(0.3, 0.5))],
              ],
            },
          }),
        )
        .join(''),
    view: framed(scene, {
      left: left.length ? -one.wide * 0.62 - 160 - left.length * 120 : -one.wide * 0.6,
      right: one.wide * 1.3,
      high: Math.max(one.tall * 1.1, left.length ? 560 : 0),
      fill: 0.94,
      push: 0,
    }),
    isAlone: true,
  };
}

/** One behind the other, and the distance shrinks. */
export function pursuing(scene: Scene): Shown {
  const { by, to, time, seconds } = scene;
  // The wording decides and not the deed: a text with "follow" gives the slower pace and a smaller
  // gap to begin with.
  const isFast = !/\bfollow/.test(scene.beat.told ?? '');
  const passed = time * seconds * (isFast ? 1700 : 800);
  const [hunter, prey] = [by[0]!, to[0]!];
  // Measured in lengths of the one in front, and never closed: 0.34 of it remains at the end.
  const gap = mix(isFast ? 0.9 : 0.7, 0.34, time) * prey.wide;
  // Keeps the pair centred on 0. With 400 and 300 long and a gap of 270, `half` is 485, the hunter
  // stands at -285 and the prey at 335; as the gap shrinks both move inwards, and the frame with
  // them.
  const half = (hunter.wide + prey.wide + gap) / 2;
  const spots = [
    { one: hunter, x: -half + hunter.wide / 2 },
    { one: prey, x: half - prey.wide / 2 },
  ];
  return {
    drawing:
      laneOf(scene, passed) +
      spots
        .map(({ one, x }, i) => {
          const y = LANE + 4 * Math.sin(time * seconds * 26 + i * 2);
          return lamps(scene, one, x, y, 1) + one.draw({ x, y, as: phased(passed) });
        })
        .join(''),
    passed,
    view: framed(scene, {
      left: -half - 60,
      right: half + 60,
      high: Math.max(hunter.tall, prey.tall) * 1.3,
      fill: 0.9,
      push: 0.03,
    }),
    isAlone: true,
  };
}

/** Into what stands there, or out of control: it lifts, turns, and lies there smoking. */
export function crashing(scene: Scene): Shown {
  const { by, to, time, seconds, from } = scene;
  const [one, second] = by as [Player, ...Player[]];
  // Without another target in `to`, the second of `by` is what gets hit, and it is turned round to
  // face the first. With neither, the vehicle crashes alone.
  const goal = to.find(each => each !== one) ?? second;
  const size = Math.min(1, 520 / one.tall);
  const [wide, tall] = [one.wide * size, one.tall * size];
  // The target is reduced to at most 1.9 times the vehicle's height: 760 against 200 gives 0.5.
  const scale = goal ? Math.min(1.2, (tall * 1.9) / goal.tall) : 1;
  const edge = 0;
  const run = Math.min(1, time / 0.4) ** 1.25;
  // The impact comes at 0.4, when `run` reaches 1; lifting, shaking, fire and smoke all hang on
  // `hit`.
  const hit = Math.max(0, (time - 0.4) / 0.6);
  // Half a width before `edge` is where the front touches it. Both branches agree there, so the
  // vehicle does not jump at the impact; then it recoils by 40.
  const x = hit > 0 ? edge - wide * 0.5 - 40 * from(0.4, 0.5) : mix(-wide * 2.4, edge - wide * 0.5, run);
  // A single hop, back on the ground at about 0.65 of the time; after that a tilt of -3 remains.
  const up = hit > 0 ? Math.sin(Math.PI * Math.min(1, hit * 2.4)) : 0;
  const shake = hit > 0 ? 16 * Math.exp(-hit * 7) * Math.sin(time * seconds * 60) : 0;
  // Computed without the shake, which is added to the finished view, so the whole picture trembles
  // and the framing stays put.
  const view = framed(scene, {
    left: -wide * 1.25,
    right: goal ? goal.wide * scale + 60 : wide * 0.8,
    high: tall * 2.1,
    fill: 0.94,
    push: 0,
  });
  return {
    drawing:
      laneOf(scene, 0) +
      (goal
        ? goal.draw({
            x: edge + goal.wide * scale * 0.5,
            y: LANE - 6,
            scale,
            flip: goal === second,
            turn: 9 * from(0.4, 0.5),
          })
        : '') +
      one.draw({
        x,
        y: LANE - up * tall * 0.22,
        scale: size,
        turn: -13 * up + (hit > 0.4 ? -3 : 0),
        isAloft: up > 0.1,
        as: { ...phased(x), isCracked: hit > 0.1 },
      }) +
      explosion(edge - 20, -tall * 0.35, tall * 0.62, hit * 1.5) +
      (hit > 0.2
        ? smoke(x + wide * 0.34, -tall * 0.7, time, {
            colour: '#4E4A54',
            size: tall * 0.2,
            drift: -50,
            rise: tall * 1.3,
          })
        : '') +
      times(2, i => {
        // Two skid marks, one for each end of the vehicle, that stay away until the impact and
        // then follow `x` as it recoils.
        const at = x + wide * (i ? 0.3 : -0.3);
        return hit <= 0 ? '' : line(`M${at - wide} ${LANE + 2 + i * 8}H${at - 20}`, '#1C1A22', 7, { opacity: 0.5 });
      }),
    view: { ...view, x: view.x + shake, y: view.y + shake * 0.6 },
    isAlone: true,
  };
}
