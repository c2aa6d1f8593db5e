/*
 * Draws a thief, winged or on foot, that comes in, takes a thing from a table, a bench or
 * somebody's hand, and makes off with it. A scene that `robbing` already answers is passed
 * straight on. Otherwise the setting fixes the spot where the thing lies, the spot fixes where the
 * thief stops, and the thief's drawn body fixes where the thing hangs once taken. The owners, the
 * thief and the camera follow overlapping ramps, so the fright begins just as the thing goes.
 */
import { isWinged, onWing } from '../../deeds/animals/bodies';
import { drawnOf } from '../../drawn';
import { dressed } from '../../dressing';
import { done, line, mix, type Point, place, rect } from '../../kit';
import { type Player, playerOf, propOf, type Scene, type Shown } from '../../stage';
import { robbing } from '../beasts/robbing';
import { bench, seat } from '../hearts/couples';
import { answering, clockOf, extra, going, isUpright, onlookers, seenAll, seenAs } from '../kit';

/** What it has in its beak, whatever its wings do. */
export function beakOf({ thing, tall }: Player, clock: number, [x, y]: Point, scale: number, flip: boolean): Point {
  // The picture's box changes as the wings beat, so the box of this very phase gives the width,
  // while the scale comes from the box at rest. Taking the smaller of the two heights keeps raised
  // wings from lifting the beak.
  const phase = (clock * 2.4) % 1;
  const size = (scale * tall) / drawnOf(thing!).box.height;
  const { box } = drawnOf({ ...thing!, gait: 'run', phase });
  return [
    x + (flip ? -1 : 1) * size * box.width * 0.44,
    y - Math.min(box.height, drawnOf(thing!).box.height) * size * 0.26,
  ];
}

/** A crow with a ring, a dog with sausages: it comes, it has it, and it is gone. */
export function snatching(scene: Scene): Shown {
  const own = robbing(scene);
  if (own) return own;
  const { by, to, what, beat, from, time } = scene;
  const clock = clockOf(scene);
  const told = beat.told ?? '';
  const thief = by[0]!;
  const isFlying = isWinged(thief);
  const size = thief.isPerson ? 1 : seenAs(thief, isFlying ? 190 : 240, 420);
  // Small animals don't count as owners. If nobody is left, the scene becomes a table with two
  // made-up guests.
  const victims = to.filter(one => one.isPerson || one.tall > 120).slice(0, 2);
  // What lies on a table belongs to those who sit there.
  const isTable = !victims.length || /\b(?:table|plate|picnic|café|cafe|restaurant|counter|grill|stall)\b/i.test(told);
  // Whoever sits on a bench has it beside them, and looks elsewhere.
  const isBench = !isTable && /\bbench\b/i.test(told);
  const reads = isBench && /\bread\w*|\bnewspaper\b|\bbook\b/i.test(told);
  // There is one crown: whoever holds it has none on.
  const owners = victims.length
    ? victims.map(one => (what && one.isPerson ? playerOf(dressed(one, what.name, false)) : one))
    : [extra('a young woman in a red dress'), extra('a young man in a blue jacket')];
  const takes = from(0.26, 0.36);
  // From here the thing belongs to the thief. It happens before `away` starts at 0.4 or 0.42, so
  // nobody leaves without it.
  const has = takes >= 0.6;
  const away = isFlying ? done(time, 0.4, 0.9) : done(time, 0.42, 0.74);
  const shock = from(0.38, 0.48);
  const spot: Point = isTable ? [10, -286] : isBench ? [120, -206] : [96, -owners[0]!.tall * 0.66];
  // Held between 84 and 150 high, so a ring can still be seen and something big can still be
  // carried: 20 becomes 84, 400 becomes 150.
  const thing = what?.thing && propOf(what.thing, Math.min(150, Math.max(84, what.tall)));
  // At a table the two sit on either side of it; otherwise they line up leftwards, 170 apart.
  // Bench sitters return early because they need a seated pose and, when reading, hands on the
  // newspaper until the shock reaches 0.3.
  const place0 = (one: Player, i: number) => {
    const x = isTable ? (i ? 190 : -190) : -70 - i * 170;
    if (isBench)
      return one.draw({
        x: -90 - i * 170,
        y: one.isPerson ? -176 : -160,
        isAloft: true,
        hands:
          reads && shock < 0.3
            ? [
                [40 - i * 170, -330],
                [-150 - i * 170, -330],
              ]
            : undefined,
        pose: {
          isAloft: true,
          legs: [
            [84, 2],
            [76, -4],
          ],
          ...(shock > 0.05
            ? { ...answering('startle', clock, shock, i), face: away > 0.5 ? 'shout' : 'shocked', gaze: 0.8 }
            : {
                face: 'calm',
                gaze: 0.1,
                nod: reads ? 8 : 2,
                arms: [
                  [34, 60],
                  [-4, 52],
                ],
              }),
        },
      });
    // Both arms go up after the thing, with a small quick tremble. The second guest at a table
    // reaches inward, to the left.
    const reach: Point = [x + (isTable && i ? -60 : 120), -one.tall * (0.98 + 0.03 * Math.sin(clock * 9 + i))];
    return one.draw({
      x,
      y: isTable ? -40 : 10,
      flip: isTable && i === 1 && !(away > 0.2),
      hands: one.isPerson
        ? shock > 0.3
          ? [reach, [x - 50, -one.tall * 0.9]]
          : isTable
            ? undefined
            : [spot, undefined]
        : undefined,
      pose:
        shock > 0.05
          ? {
              ...answering('startle', clock, shock, i),
              face: away > 0.5 ? 'shout' : 'shocked',
              nod: -12 * away,
              gaze: 0.7,
              lean: 5 * away,
            }
          : { face: 'glad', gaze: 0.7 },
    });
  };
  const table = isTable
    ? line('M0 -20V-240', '#5A6070', 18) +
      line('M-80 -8H80', '#5A6070', 16) +
      rect(-190, -262, 380, 24, '#F4EEE2', 10) +
      rect(-190, -244, 380, 46, '#E25A4A', 8)
    : '';
  const cups = isTable
    ? place(propOf({ name: 'cup' }, 60), { x: -110, y: -262 }) + place(propOf({ name: 'cup' }, 60), { x: 120, y: -262 })
    : '';
  // Where the thief stops to take it. A winged one hangs right by the thing, while one on foot
  // stays on the ground, 150 to the side.
  const home: Point = isFlying ? [spot[0] + 60, spot[1] - 10] : [spot[0] + 150, 30];
  // Coming ends at `home` and leaving starts from it, so there is no jump between the two. Winged
  // thieves leave upwards, the others along the ground.
  const at: Point =
    away > 0
      ? [mix(home[0], isFlying ? 60 : isUpright(scene) ? 250 : 420, away), mix(home[1], isFlying ? -760 : 30, away)]
      : [mix(isFlying ? 760 : 900, home[0], from(0.02, 0.26)), mix(isFlying ? -900 : 30, home[1], from(0.02, 0.26))];
  const flip = away <= 0;
  // A winged thief grows to 1.7 times its size as it leaves, as if it came towards the viewer.
  const big = size * (isFlying ? 1 + 0.7 * away : 1);
  // On foot there are three states: standing still at the spot, leaning in as it takes; arrived at
  // the far end, turning to and fro; and running in between, on the way in as well as out.
  const body = isFlying
    ? thief.act(onWing(thief, clock, { x: at[0], y: at[1], scale: big, flip }))
    : time > 0.26 && away <= 0.02
      ? thief.act({ x: at[0], y: at[1], scale: big, flip, turn: 8 * takes })
      : away >= 1
        ? thief.act({ x: at[0], y: at[1], scale: big, flip: Math.sin(clock * 1.6) > 0 })
        : going(thief, { x: at[0], y: at[1], scale: big, flip }, clock * 620, true);
  // Only winged thieves go through `beakOf`; a person carries it in the near hand, and other
  // animals just before the head. It needs the same place, scale and flip as the body, or the
  // thing drifts off.
  const mouth: Point = isFlying
    ? beakOf(thief, clock, at, big, flip)
    : thief.isPerson
      ? body.near
      : [body.head[0] + (flip ? -20 : 20) * big, body.head[1] + 16 * big];
  // Until it is taken it lies at the spot and is drawn behind the thief, afterwards in front.
  // Without a thing this stays empty and the rest still plays.
  const loot = thing
    ? place(
        thing,
        has
          ? { x: mouth[0], y: mouth[1] + 56, scale: isFlying ? 1 + 0.3 * away : 1 }
          : { x: spot[0], y: spot[1] + (isTable ? 24 : 40) },
      )
    : '';
  const whole = { left: isUpright(scene) ? -360 : -520, right: isUpright(scene) ? 380 : 540, top: -720, low: 40 };
  // Stays 0 for a thief on foot, so the camera rises only after a winged one, and later than it
  // does.
  const follows = isFlying ? done(time, 0.56, 0.86) : 0;
  const seen = seenAll(scene, whole);
  return {
    drawing:
      onlookers(scene, { xs: isUpright(scene) ? [-330] : [-460, 440], to: at[0], how: 'laugh', part: shock }) +
      (isBench ? bench(250) + seat(250) : '') +
      owners.map(place0).reverse().join('') +
      (reads
        ? place(
            rect(-110, -150, 220, 150, '#F4F0E4', 4) +
              rect(-96, -138, 120, 16, '#3A3A44') +
              [0, 1, 2, 3]
                .map(i => rect(-96, -110 + i * 24, 84, 8, '#9A9A9A') + rect(8, -110 + i * 24, 86, 8, '#9A9A9A'))
                .join(''),
            { x: -56 + 60 * shock, y: mix(-250, 30, done(time, 0.4, 0.56)), turn: -70 * done(time, 0.4, 0.56) },
          )
        : '') +
      table +
      cups +
      (has ? '' : loot) +
      body.drawing +
      (has ? loot : ''),
    // The camera goes up with it, over the roofs.
    view: { ...seen, y: seen.y - (isUpright(scene) ? 330 : 420) * follows },
    isAlone: true,
  };
}
