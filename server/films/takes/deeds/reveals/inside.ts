/*
 * Draws the doers of a scene inside the first of its targets. The name of that vessel picks one of
 * four ways to show it: seen through a clear ball, drawn over glass, behind a lid or door that
 * opens, or rising over a rim. All four line the doers up with the same helper and hand the
 * picture to `insert` with a slow zoom. They differ in what is drawn before or after the doers,
 * and that order is what makes them look inside.
 */
import { box, circle } from '../../../../../art/lib/path';
import { group, place } from '../../../../../art/lib/svg';
import { insert, large, tabletop } from '../../insert';
import { disc, fill, line, many, mix, shine, sway } from '../../kit';
import { canOpen, isDoored, opened } from '../../opening';
import type { Player, Scene, Shown } from '../../stage';

/** Somebody or something where nobody would look for it: in a bubble, a cup, a chest or a fridge. */

const CLEAR =
  /^(?:bubbles?|crystalball|snowglobe|globe|drop|raindrop|marble|eyeball|moon|flat-crystal-ball|pearl|lightbulb)$/;
const GLASSY = /^(?:jar|jarcase|bottle|glass|potion|testtube|aquarium|fishbowl|hourglass)$/;

/** As large as there is room, on 0, 0. */
export const fitted = (one: Player, wide: number, high: number, now: number) =>
  one.thing?.gait === undefined && !one.isPerson && !/tinystorm/.test(one.name)
    ? large(one, wide, high)
    : one.draw({
        isAloft: true,
        scale: Math.min(wide / one.wide, high / one.tall),
        as: { phase: (now * 0.6) % 1 },
      });

/**
 * At most four share the width in equal slots, each centred in its own. Two in a width of 440 get
 * 220 each and stand at -110 and 110; one alone stands at 0.
 */
const row = (all: readonly Player[], wide: number, high: number, now: number) => {
  const some = all.slice(0, 4);
  return some
    .map((one, i) => place(fitted(one, wide / some.length, high, now), { x: ((i + 0.5) / some.length - 0.5) * wide }))
    .join('');
};

/** A ball of glass, of soap or of light: the camera goes up to it, until one sees who lives there. */
function clear(scene: Scene, found: readonly Player[], vessel: Player, now: number): Shown {
  const colour = vessel.thing?.glow ?? vessel.thing?.colour ?? '#FFB25A';
  // `seen` drives the opacity and size of those inside, the motes and the inner light together, so
  // the ball looks merely coloured until they appear.
  const [r, seen] = [330, scene.from(0.12, 0.5)];
  const [x, y] = [10 * sway(now, 0.9), -20 + 8 * sway(now, 0.7)];
  // They stand at 0.56 of the radius, where the edges of the coloured floor begin. That floor is
  // drawn after them and hides their feet, and the clip around both keeps wide figures within the
  // ball.
  const inner =
    `<g opacity="${seen.toFixed(2)}">${place(row(found, r * 1.5, r * 1.05, now), { y: r * 0.56, scale: mix(0.7, 1, seen) })}</g>` +
    many(14, 7, ({ between }) =>
      disc(
        between(-r, r),
        between(-r, r * 0.4) - 14 * sway(now, between(0.5, 1.4)),
        between(2, 6),
        '#FFF6DC',
        undefined,
        {
          opacity: 0.7 * seen,
        },
      ),
    );
  return insert(
    scene,
    place(
      shine(0, 0, r * 1.9, colour, 0.55) +
        disc(0, 0, r, colour, undefined, { opacity: 0.34 }) +
        disc(0, 0, r, '#FFF0C0', undefined, { opacity: 0.5 * seen }) +
        group(
          { clip: circle(0, 0, r - 6) },
          inner +
            fill(`M${-r} ${r * 0.56}Q0 ${r * 0.48} ${r} ${r * 0.56}V${r}H${-r}Z`, colour, { opacity: 0.8 * seen }),
        ) +
        line(circle(0, 0, r - 5), '#FFFFFF', 9, { opacity: 0.5 }) +
        line(`M${-r * 0.8} ${-r * 0.2}A${r * 0.83} ${r * 0.83} 0 0 1 ${-r * 0.2} ${-r * 0.8}`, '#FFFFFF', 24, {
          opacity: 0.75,
        }) +
        disc(r * 0.5, r * 0.6, 20, '#FFFFFF', 12, { opacity: 0.5 }),
      { x, y },
    ),
    { zoom: mix(0.86, 1.16, scene.time) },
  );
}

/** It stands behind the rim of whatever has none of its own to open, and comes up. */
function overRim(scene: Scene, found: readonly Player[], vessel: Player, now: number): Shown {
  // The same fit that `large(vessel, 620, 430)` is asked for below, worked out here because the
  // rim depends on it. A vessel 400 wide and 200 tall becomes 310 high, which puts the rim at 290
  // - 267 = 23.
  const high = Math.min(430, (620 * vessel.tall) / vessel.wide);
  const up = scene.from(0.1, 0.5);
  const rim = 290 - high * 0.86;
  // Of people one sees what comes over the rim.
  const isHalf = found.some(one => one.isPerson);
  // People get more height because their feet end 250 lower than those of things, so that they
  // show from the chest up or so.
  const size = isHalf ? 620 : 400;
  // The doers start with their feet `size + 20` below the rim, which leaves even the tallest 20
  // short of it. The vessel is drawn after them and covers what is still below, and the clip cuts
  // them off a fifth of its height under the rim, lest they show beneath it.
  return insert(
    scene,
    tabletop(scene, 200) +
      disc(0, 292, 300, '#120C1C', 22, { opacity: 0.3 }) +
      group(
        { clip: box(-900, -1400, 1800, 1400 + rim + high * 0.2) },
        place(row(found, isHalf ? 700 : 420, size, now), {
          y: mix(rim + size + 20, rim + high * 0.12 + (isHalf ? 250 : 0), up),
        }),
      ) +
      place(large(vessel, 620, 430), { y: 290 }) +
      shine(0, rim, 420 * up, '#FFF0C8', 0.22),
    { zoom: mix(0.94, 1.12, scene.time) },
  );
}

/** It opens, if it isn't open yet, and there they are. */
function behindLid(scene: Scene, found: readonly Player[], vessel: Player, now: number): Shown {
  const id = scene.players.indexOf(vessel);
  // If an earlier beat has opened this vessel, it is open from the start, and those inside appear
  // sooner as there is no lid to wait for.
  const isKnown = scene.before.some(({ deed, to = [] }) => deed === 'open' && to.includes(id));
  const part = isKnown ? 1 : scene.from(0.06, 0.4);
  const up = scene.from(isKnown ? 0.05 : 0.3, isKnown ? 0.4 : 0.65);
  const isDeep = isDoored(vessel.name);
  const tall = isDeep ? 780 : 440;
  // Behind a door they stand still and the door uncovers them; out of a chest they rise from 420
  // to -30.
  const inner = isDeep
    ? row(found, tall * 0.5, tall * 0.62, now)
    : place(row(found, 440, 400, now), { y: mix(420, -30, up) });
  const seen = opened(vessel.thing!, tall, part, inner);
  return insert(
    scene,
    tabletop(scene, 230) +
      place(seen.drawing, { y: isDeep ? 410 : 320 }) +
      shine(seen.mouth[0], 260 + seen.mouth[1], 430 * part, '#FFF2C4', 0.28 + 0.05 * sway(now, 2)),
    { zoom: mix(isDeep ? 0.96 : 0.92, 1.14, scene.time), y: isDeep ? 0 : -60 },
  );
}

/** They are drawn over the glass, which shines before them. */
function behindGlass(scene: Scene, found: readonly Player[], vessel: Player, now: number): Shown {
  const seen = scene.from(0.1, 0.45);
  const [wide, high] = [620, 760];
  // Must stay the fit that `large` is given below, since the room inside is measured from it. A
  // jar 200 wide and 400 tall is scaled by 1.9 to 380 by 760, and leaves 236 across for those
  // inside.
  const size = Math.min(wide / vessel.wide, high / vessel.tall);
  const room = vessel.wide * size * 0.62;
  return insert(
    scene,
    tabletop(scene, 300) +
      disc(0, 372, vessel.wide * size * 0.5, '#120C1C', 20, { opacity: 0.3 }) +
      place(large(vessel, wide, high), { y: 370 }) +
      `<g opacity="${seen.toFixed(2)}">${place(row(found, room, vessel.tall * size * 0.46, now), { y: 335 + 6 * sway(now, 1.2) })}</g>` +
      shine(0, 180, room, '#FFF2C4', 0.3 * seen) +
      line(`M${-room * 0.6} 300V${370 - vessel.tall * size * 0.5}`, '#FFFFFF', 14, { opacity: 0.4 }),
    { zoom: mix(0.92, 1.14, scene.time), y: 40 },
  );
}

export function inside(scene: Scene): Shown {
  const { by, to, time, seconds } = scene;
  const vessel = to[0]!;
  const now = time * seconds;
  // The first match wins: a name in either pattern is shown as glass even if `canOpen` would
  // accept it too. `overRim` takes whatever is left, so each vessel gets a picture.
  const how = CLEAR.test(vessel.name)
    ? clear
    : GLASSY.test(vessel.name)
      ? behindGlass
      : canOpen(vessel.name)
        ? behindLid
        : overRim;
  return how(scene, by, vessel, now);
}
