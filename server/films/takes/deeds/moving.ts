/*
 * Draws people, animals and things with a gait as they walk, run, climb, leap, chase or fall. The
 * exported table files stagings under verbs, and their tests look at who acts, whether there is a
 * goal and what the ground is like. In most of the drawings the distance covered sets the phase of
 * the legs, so feet and land keep the same pace. Either the figures move through the picture, or
 * they stay and `passed` reports how far the land has gone by.
 */
import { type Face, stride, swung } from '../../people/actor';
import { levelOf, STEP } from '../grounds';
import { carried } from '../idle';
import { mix, type Point } from '../kit';
import type { Player, Put, Scene, Shown, Staging } from '../stage';
import { treading } from '../treading';

/** Whoever is on their way: they stay where the camera is, and the land passes. */

/** So far a grown person gets in a second, and with one double step. */
const SPEEDS = { walk: [340, 330], run: [800, 540] } as const;

const HASTY =
  /\b(?:run|runs|running|race|races|sprint\w*|gallop\w*|rush\w*|flee\w*|escap\w*|dash\w*|hurr\w*|charg\w*|chas\w*)\b/;
/**
 * The beat's own flag is enough; otherwise one of the words for haste has to be told.
 */
export const isHasty = ({ beat }: Pick<Scene, 'beat'>) => Boolean(beat.isFast) || HASTY.test(beat.told ?? '');

/**
 * `gone` is a distance in drawing units, while `ahead` is a share of a double step that keeps
 * several walkers out of time with each other.
 */
interface Manner {
  isFast: boolean;
  /** How far they have got. */
  gone: number;
  ahead?: number;
  face?: Face;
  gaze?: number;
  isBehind?: boolean;
  holds?: Put['holds'];
}

/** Somebody in the middle of a step. */
export function stepping(one: Player, x: number, y: number, { isFast, gone, ahead = 0, face, gaze, ...more }: Manner) {
  // Turns distance into double steps. After 660 at a walk, somebody of height 1 has made 2 and
  // somebody of height 0.5 has made 4. The floor of 0.45 keeps the legs of very small ones from
  // whirring.
  const step = gone / SPEEDS[isFast ? 'run' : 'walk'][1] / Math.max(0.45, one.high) + ahead;
  // Adding 1 before the second remainder keeps the phase from 0 to below 1 for negative distances
  // as well: a step of -0.3 becomes 0.7. `coming` and `nearing` do pass negative ones.
  if (!one.isPerson) return one.act({ x, y, as: { gait: isFast ? 'run' : 'walk', phase: ((step % 1) + 1) % 1 } });
  const wide = isFast ? 46 : 26;
  // The body lifts twice in a double step, once for each leg, and tall people lift further.
  return one.act({
    x,
    y: y - Math.abs(Math.sin(step * 2 * Math.PI)) * (isFast ? 26 : 6) * one.high,
    holds: more.holds,
    pose: {
      lean: isFast ? 13 : 3,
      legs: stride(step, wide),
      // What they have with them is carried before them.
      arms: more.holds?.some(Boolean) ? [swung(step, isFast ? 40 : 16)[0]!, [-34, -62]] : swung(step, isFast ? 56 : 24),
      wind: isFast ? 0.55 : 0.12,
      wave: step,
      face,
      gaze,
      isBehind: more.isBehind,
    },
  });
}

const paceOf = (isFast: boolean) => SPEEDS[isFast ? 'run' : 'walk'][0];
/**
 * Standing on water isn't enough; swimming has to be told, unless the ground is below the surface
 * or the way is through water.
 */
export const isWet = ({ ground, beat }: Scene) =>
  ground === 'below' || beat.way === 'water' || (ground === 'water' && /\bsw[iau]m/.test(beat.told ?? ''));
const isLevel = ({ ground }: Scene) => /^(?:flat|bridge|roof|roofs|gaps|deck|balcony|bank|cliff)$/.test(ground);
const isAfoot = ({ by }: Scene) => by.length > 0 && by.every(one => one.isPerson);

/** So many are seen: of a crowd the others would only hide each other. */
const MOST = 6;
/**
 * The first is furthest to the right, which is in front when walking that way. Six people get 900
 * / 6 = 150 each instead of 250, and the first stands at 375. From four on, every second one is
 * set 34 further back.
 */
function spread(by: readonly Player[], apart = 250) {
  const seen = by.slice(0, MOST);
  const room = Math.min(apart, 900 / Math.max(1, seen.length));
  return seen.map((one, i) => ({ one, x: ((seen.length - 1) / 2 - i) * room, y: i % 2 && seen.length > 3 ? -34 : 0 }));
}

function onward(scene: Scene): Shown {
  const isFast = isHasty(scene);
  // The same distance moves the land and the legs: three seconds of walking make 1020. Giving one
  // of them another pace would make the feet slide.
  const gone = scene.time * scene.seconds * paceOf(isFast);
  // A room ends at its walls.
  const room = scene.isIndoors ? scene.side * 0.62 : 0;
  // Indoors the land stays still and the group crosses the room instead; outdoors `room` is 0 and
  // they keep their places.
  const passed = scene.isIndoors ? 0 : gone;
  const face: Face | undefined = /\b(?:flee|escap|away|panic|scared|afraid|terrif)/.test(scene.beat.told ?? '')
    ? 'fear'
    : undefined;
  // Sorted so that the back row is drawn first and the front row covers it. `spread` returns a new
  // array, so sorting doesn't disturb `scene.by`.
  const drawing = spread(scene.by)
    .sort((a, b) => a.y - b.y)
    .map(
      ({ one, x, y }, i) =>
        stepping(one, x + mix(-room, room, scene.time), y, {
          isFast,
          gone,
          ahead: i * 0.31,
          face,
          holds: carried(scene, one),
        }).drawing,
    )
    .join('');
  return { drawing, passed, isAlone: !scene.isIndoors };
}

/** Up or down steps, or a slope: they really get there. */
function climbing(scene: Scene): Shown {
  const { ground, beat, time, by } = scene;
  const isDown = beat.way === 'down' || /\bdown\b/.test(beat.told ?? '');
  const isFast = isHasty(scene);
  // Stairs rise to the right and a slope falls to the right. Going up stairs or down a slope
  // therefore gives 1, and the other two cases give -1 and a flipped figure.
  const way = (ground === 'slope') === isDown ? 1 : -1;
  const far = isFast ? 900 : 560;
  const at = way * mix(-far / 2, far / 2, time);
  const drawing = by
    .slice(0, 3)
    .map((one, i) => {
      // Followers keep 190 behind the one before, on whichever side that is.
      const x = at - way * i * 190;
      // Counts stairs from the middle of the picture. Half of it drives the legs, so a double step
      // takes two stairs; multiplying by `way` keeps a person's legs going forwards when x falls.
      const step = x / STEP.deep;
      const y = ground === 'stairs' ? -(step - 0.5) * STEP.high + 18 : levelOf(ground, x);
      return one.isPerson
        ? one.draw({
            x,
            y,
            flip: way < 0,
            isAloft: true,
            pose: { lean: isDown ? -3 : 9, legs: stride((step / 2) * way, 34), arms: swung((step / 2) * way, 26) },
          })
        : one.draw({ x, y, flip: way < 0, as: { gait: 'walk', phase: (((step / 2) % 1) + 1) % 1 } });
    })
    .join('');
  // The camera follows at 0.8 of the way, so the climber still gains a little on it.
  const view = { x: at * 0.8, y: levelOf(ground, at * 0.8) - 250, zoom: 1.34, isExact: true };
  return { drawing, isAlone: true, view };
}

/** Away from us: small in the end. */
function away(scene: Scene): Shown {
  const { by, seconds, time } = scene;
  const isFast = isHasty(scene);
  const gone = time * seconds * paceOf(isFast);
  // Reaches 1 after 5.5 seconds at a walk or 2.75 at a run, and then stays there, so they don't
  // shrink further in a long shot.
  const part = Math.min(1, (time * seconds * (isFast ? 2 : 1)) / 5.5);
  // Falls quickly at first and then ever more slowly, as distance looks: from 1.25 to 1.25 / 3.4,
  // about 0.37.
  const scale = 1.25 / (1 + 2.4 * part);
  const drawing = spread(by, 230)
    .map(({ one, x }, i) => {
      const step = gone / SPEEDS[isFast ? 'run' : 'walk'][1] + i * 0.3;
      return one.draw({
        x: x * scale,
        y: mix(70, -92, 1 - scale / 1.25) - Math.abs(Math.sin(step * 2 * Math.PI)) * 7 * scale,
        scale,
        pose: {
          isBehind: true,
          ...treading(step),
        },
      });
    })
    .join('');
  return { drawing, isAlone: true };
}
/** Into the picture, to the middle of it. */
function coming(scene: Scene): Shown {
  const { by, from, side, time, seconds } = scene;
  const isFast = isHasty(scene);
  const part = from(0, 0.66);
  const drawing = spread(by, 240)
    .map(({ one, x }, i) => {
      // They start outside the left edge, 120 further out for each one in the row, and so come in
      // one after another.
      const at = mix(-side - 220 - i * 120, x, part);
      // The position itself serves as the distance, so the legs slow down and stop together with
      // the body. Near the end they change to a standing pose.
      return part < 0.97
        ? stepping(one, at, 0, { isFast, gone: at, ahead: i * 0.3 }).drawing
        : one.draw({ x: at, pose: { gaze: 0.5, nod: 2 * Math.sin(time * seconds * 2) } });
    })
    .join('');
  return { drawing };
}

/** To somebody or something that is there. */
function nearing(scene: Scene): Shown {
  const { by, to, from, side } = scene;
  // The tests that lead here have checked that there is a goal.
  const [goal] = to as [Player, ...Player[]];
  const isFast = isHasty(scene);
  const part = from(0, 0.72);
  // The goal stands to the right of the middle, further out if it is wide, but no further than
  // 0.62 of the side.
  const x = Math.min(side * 0.62, 130 + goal.wide / 2);
  const drawing =
    goal.draw({ x, flip: goal.isPerson || goal.thing?.gait !== undefined }) +
    spread(by, 190)
      .map(({ one, x: own }, i) => {
        // For up to four people the first ends 120 short of the goal's edge and the rest line up
        // behind. With three, the first has 190 from `spread`, and 2 * 95 takes just that away
        // again.
        const at = mix(-side - 160, x - goal.wide / 2 - 120 + own - (by.length - 1) * 95, part);
        return part < 0.97
          ? stepping(one, at, 0, { isFast, gone: at, ahead: i * 0.3 }).drawing
          : one.draw({ x: at, pose: { gaze: 0.8 } });
      })
      .join('');
  return { drawing };
}

/** Whoever is chased is ahead, and looks back. */
function chasing(scene: Scene): Shown {
  const { by, to, time, seconds } = scene;
  const passed = time * seconds * SPEEDS.run[0];
  // Whoever acts is usually the hunter, but if they are told to run from somebody the two sides
  // change places.
  const [hunters, hunted] = /\b(?:runs?|running|flees?|escapes?|away) (?:\w+ ){0,2}from\b/.test(scene.beat.told ?? '')
    ? [to, by]
    : [by, to];
  // The gap closes from 560 to 400, so the hunters gain without catching up.
  const gap = mix(560, 400, time);
  const drawing =
    hunted
      .slice(0, 2)
      .map(
        (one, i) =>
          stepping(one, gap / 2 + i * 170, 0, {
            isFast: true,
            gone: passed,
            ahead: i * 0.4,
            face: 'fear',
            gaze: Math.sin(time * 9) > 0 ? -1 : 0.6,
          }).drawing,
      )
      .join('') +
    hunters
      .slice(0, 5)
      .map(
        (one, i) =>
          stepping(one, -gap / 2 - i * 150, i % 2 ? -30 : 0, {
            isFast: true,
            gone: passed,
            ahead: i * 0.27 + 0.2,
            face: 'angry',
          }).drawing,
      )
      .join('');
  return { drawing, passed, isAlone: true };
}

/** Off the ground and down again: over whatever is in their way. */
function leaping(scene: Scene): Shown {
  const { by, to, from, side, beat } = scene;
  const [one] = by as [Player, ...Player[]];
  const [hurdle] = to;
  const run = from(0, 1);
  const x = mix(-side * 0.75, side * 0.75, run);
  // On the ground until 0.28 of the run, highest at 0.5, and down again at 0.72. The clamps keep
  // it at 0 before and after.
  const air = Math.max(0, Math.sin(Math.PI * Math.min(1, Math.max(0, (run - 0.28) / 0.44))));
  // Clears the obstacle with some room: one 300 tall gives 165 + 90 = 255. With nothing in the
  // way, or when they leap onto it, the least height of 150 holds.
  const high = Math.max(150, (hurdle && beat.way !== 'onto' ? hurdle.tall * 0.55 : 0) + 90);
  const isUp = air > 0.02;
  const drawing =
    (hurdle?.draw({ x: 0 }) ?? '') +
    (one.isPerson
      ? one.draw({
          x,
          y: -high * air,
          isAloft: isUp,
          pose: isUp
            ? {
                lean: 14,
                legs: [
                  [78, 30],
                  [-58, -86],
                ],
                arms: [
                  [110, 130],
                  [-80, -100],
                ],
                wind: 0.7,
                face: 'squeeze',
              }
            : { lean: 12, legs: stride(x / 420, 46), arms: swung(x / 420, 50), wind: 0.5 },
        })
      : one.draw({
          x,
          y: -high * air,
          isAloft: isUp,
          turn: isUp ? mix(-16, 16, run) : 0,
          as: { gait: 'run', phase: isUp ? 0.25 : (((x / 420) % 1) + 1) % 1 },
        }));
  return { drawing, isAlone: true };
}

/** Off a throne, a horse or a ladder. */
function tumbling({ from }: Scene, one: Player, seat: Player): Shown {
  const part = from(0.25, 0.6);
  // On a chair they sit about halfway up; on a horse or a ladder they start near the top.
  const top = -seat.tall * (/^(?:throne|chair|armchair|sofa|bench|rockingchair|stool)$/.test(seat.name) ? 0.46 : 0.86);
  return {
    drawing:
      seat.draw({ x: -150 }) +
      one.draw({
        x: mix(-140, 190, part),
        y: mix(top + 190, -30, part ** 1.6),
        turn: 96 * part,
        isAloft: true,
        pose: {
          face: part > 0 ? 'fear' : 'calm',
          legs: [
            [mix(80, 20, part), mix(0, 30, part)],
            [mix(70, -10, part), mix(-10, -30, part)],
          ],
          arms: [
            [mix(30, 130, part), mix(60, 150, part)],
            [mix(-10, -120, part), mix(30, -130, part)],
          ],
        },
      }),
    isAlone: true,
  };
}

/** Down from it, and they stand beside it. */
function dismounting({ from }: Scene, one: Player, seat: Player): Shown {
  const part = from(0.2, 0.7);
  // A small hop of 60 at the middle of the way, gone at both ends, so they step clear and don't
  // slide down.
  const up = Math.sin(Math.PI * part) * 60;
  return {
    drawing:
      seat.draw({ x: -120 }) +
      one.draw({
        x: mix(-110, 60 + seat.wide * 0.42, part),
        y: mix(-seat.tall * 0.5 + 120, 0, part) - up,
        isAloft: part < 1,
        pose: {
          legs: [
            [mix(66, 7, part), mix(-10, 3, part)],
            [mix(50, -7, part), mix(-20, -3, part)],
          ],
        },
      }),
    isAlone: true,
  };
}

/** Down, and they don't get up. */
function falling(scene: Scene): Shown {
  const { by, to, from, beat, ground, top } = scene;
  const [one] = by as [Player, ...Player[]];
  const seat = to[0];
  // A long fall is one off something at least 1.6 high or off something that isn't among the
  // goals, or from ground that is itself a height.
  const isFar = (beat.way === 'off' && !(seat && seat.high < 1.6)) || /^(?:cliff|roof|air|gorge|gaps)$/.test(ground);
  // Only a person tumbles from a low seat; an animal falls over on the spot further down.
  if (seat && !isFar && one.isPerson && beat.way === 'off') return tumbling(scene, one, seat);
  if (isFar) {
    // Drops from `-top` to 700 below the ground line, so the landing isn't shown. The view is
    // fixed so that it doesn't follow.
    const part = from(0, 1);
    const drawing = one.isPerson
      ? one.draw({
          x: 60,
          y: mix(-top, 700, part),
          isAloft: true,
          turn: mix(-30, 200, part),
          pose: {
            face: 'fear',
            arms: [
              [140, 160],
              [-140, -160],
            ],
            legs: [
              [40, 70],
              [-40, -10],
            ],
            wind: 0.8,
            wave: part * 3,
          },
        })
      : one.draw({ x: 60, y: mix(-top, 700, part), isAloft: true, turn: mix(-20, 160, part) });
    return { drawing, isAlone: true, view: { x: 0, y: -330, zoom: 1 } };
  }
  // Squared, so the fall begins slowly and ends fast.
  const part = from(0.25, 0.55) ** 2;
  const lying: Point = [-40, -34];
  const drawing = one.isPerson
    ? one.draw({
        x: mix(-60, lying[0] - 150, part),
        y: mix(0, lying[1], part),
        turn: 84 * part,
        isAloft: part > 0,
        pose: {
          face: part > 0.1 ? 'squeeze' : 'fear',
          arms: [
            [mix(60, 120, part), mix(90, 130, part)],
            [mix(-30, 60, part), mix(-20, 80, part)],
          ],
          legs: [
            [mix(20, 8, part), 4],
            [-mix(30, 4, part), -mix(50, 4, part)],
          ],
        },
      })
    : one.draw({ turn: 88 * part, isAloft: part > 0, y: -one.wide * 0.2 * part });
  return { drawing };
}

/**
 * Things count too if they have a gait of their own; otherwise the name must be on the list of
 * walkers.
 */
export const isOnFoot = (one: Player) => one.isPerson || one.thing?.gait !== undefined || isWalker(one.name);
const WALKERS =
  /^(?:wolf|fox|hound|lion|lioness|tiger|leopard|snowleopard|panther|tomcat|cat|dog|bear|polarbear|panda|raccoon|elephant|rhino|hippo|horse|steed|unicorn|pegasus|zebra|donkey|deer|moose|fawn|cow|bull|sheep|goat|pig|camel|giraffe|rabbit|mouse|dinosaur|griffin|trex|dragon|goose|duck|mallard|chicken|hedgehog|squirrel|otter|beaver|capybara|lizard|crocodile|cerberus|monkey|gorilla)$/;
const isWalker = (name: string) => WALKERS.test(name);
/**
 * `every` is true of an empty list, so the length keeps scenes without anybody out.
 */
const areWalking = ({ by }: Scene) => by.length > 0 && by.every(isOnFoot);

const AWAY =
  /\b(?:away|into the (?:distance|forest|woods|fog|mist|night|dark\w*|sunset|storm|snow|light|sea|wild|unknown)|off into|disappears?|down (?:a|the) (?:\w+ ){0,2}(?:corridor|hallway|road|street|aisle|path|tunnel|alley))\b/;
const isAway = (scene: Scene) => isAfoot(scene) && scene.ground === 'flat' && AWAY.test(scene.beat.told ?? '');
const isSteep = ({ ground }: Scene) => ground === 'stairs' || ground === 'slope';

/**
 * The tests overlap: people with a goal on level ground suit `onward` as well as `nearing`. The
 * narrower cases therefore stand before the general one.
 */
const going: readonly Staging[] = [
  { when: scene => isSteep(scene) && areWalking(scene), play: climbing },
  { when: scene => isAway(scene) && !scene.to.length, play: away },
  { when: scene => scene.to.length > 0 && areWalking(scene) && isLevel(scene), play: nearing },
  {
    when: scene => areWalking(scene) && isLevel(scene) && scene.beat.way !== 'air' && scene.beat.way !== 'water',
    play: onward,
  },
];

/**
 * Under `leave`, people on flat ground walk away without any word for it having to be told; `go`
 * needs such a word and no goal.
 */
export const moving = {
  go: going,
  leave: [{ when: (scene: Scene) => isAfoot(scene) && scene.ground === 'flat', play: away }, ...going],
  arrive: [{ when: (scene: Scene) => areWalking(scene) && isLevel(scene), play: coming }],
  approach: [{ when: (scene: Scene) => scene.to.length > 0 && areWalking(scene) && isLevel(scene), play: nearing }],
  advance: [{ when: areWalking, play: onward }],
  chase: [
    {
      // The hunted must be able to run as well, since `chasing` draws both sides in full stride.
      when: (scene: Scene) => scene.to.length > 0 && areWalking(scene) && scene.to.every(isOnFoot) && isLevel(scene),
      play: chasing,
    },
  ],
  hop: [
    { when: (scene: Scene) => scene.by.length === 1 && areWalking(scene) && scene.beat.pose !== 'flip', play: leaping },
  ],
  alight: [
    {
      when: ({ by, to }: Scene) => by.length === 1 && by[0]!.isPerson && to.length === 1,
      // Ending up lying means they fell off; in any other pose they got down by themselves.
      play: (scene: Scene) => (scene.beat.pose === 'lie' ? tumbling : dismounting)(scene, scene.by[0]!, scene.to[0]!),
    },
  ],
  fall: [{ when: (scene: Scene) => scene.by.length === 1 && isOnFoot(scene.by[0]!), play: falling }],
  climb: [{ when: (scene: Scene) => isSteep(scene) && areWalking(scene), play: climbing }],
} satisfies import('.').Deeds;
