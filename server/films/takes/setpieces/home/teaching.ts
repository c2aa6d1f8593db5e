/*
 * Draws up to three figures bent over a thing on a workbench, at one moment of its repair. A
 * single value, works, goes from failing to running and drives it all: busy hands turn into raised
 * arms, the screwdriver disappears, and rays and glow come up. What lies on the bench depends on
 * the scene's object, with a clock as the fallback.
 */
import { disc, fill, line, mix, type Point, place, rect, shine, times } from '../../kit';
import { propOf, type Scene, type Shown } from '../../stage';
import { clockOf, isUpright, seenAs } from '../kit';
import { boards, near, TOP } from './furnishings';

/** Older hands beside small ones, over something that didn't work; and then it does. */

const clockFace = (clock: number, runs: number) =>
  disc(0, -110, 116, '#8A5A34') +
  disc(0, -110, 96, '#FFF8E6') +
  times(12, i => place(line('M0 -82V-70', '#4A3428', 7), { y: -110, turn: i * 30 })) +
  place(line('M0 0V-46', '#3A2A2A', 12), { y: -110, turn: 200 + 60 * clock * runs }) +
  place(line('M0 0V-70', '#3A2A2A', 8), { y: -110, turn: 40 + 240 * clock * runs }) +
  disc(0, -110, 10, '#C8343C') +
  rect(-70, -10, 140, 16, '#6E4428', 6);
const screwdriver = line('M0 0L52 -62', '#C8CCD8', 9) + line('M52 -62L86 -102', '#E8483C', 22);
/**
 * The teeth are spread evenly, 40 degrees apart for nine, and each reaches 7 into the disc, so no
 * gap shows at its foot.
 */
const gear = (teeth: number, r: number, tone: string) =>
  times(teeth, i => place(rect(-7, -r - 11, 14, 18, tone, 3), { turn: (i * 360) / teeth })) +
  disc(0, 0, r, tone) +
  disc(0, 0, r * 0.4, '#FFF4E0');

export function teaching(scene: Scene): Shown {
  const { by, to, what, from } = scene;
  const clock = clockOf(scene);
  // Those in by come first, and the first of all gets the tender face and now and then looks up;
  // the others look thoughtful. Anyone after the third is left out.
  const all = [...by, ...to].slice(0, 3);
  const works = from(0.6, 0.68);
  const wide = isUpright(scene) ? 250 : 350;
  const gap = isUpright(scene) ? 250 : 320;
  // With no object the name falls back to "clock", so there is always something to mend.
  const isClock = /clock|watch/.test(what?.name ?? 'clock');
  // The turning of hands and screwdriver dies away as the repair succeeds.
  const turn = Math.sin(clock * 4) * (1 - works);
  const people = all.map((one, i) => {
    // Centres the row: in a wide picture two are at -160 and 160, three at -320, 0 and 320.
    // Whoever is right of the middle is flipped to face it.
    const x = (i - (all.length - 1) / 2) * gap;
    const flip = all.length > 1 && x > 0;
    const way = flip ? -1 : 1;
    const size = one.isPerson ? Math.max(1, 0.82 / one.high) : seenAs(one, 360, 520);
    const tall = one.tall * size;
    // Small ones get a lower minimum, so a child's head may be at -424 where the others' is at
    // -469 or higher, and the difference in age still shows.
    const y = -24 - Math.max(0, (one.high < 0.8 ? 400 : 445) - tall);
    // Measured from the middle of the bench and not from x, so that everybody's hand comes to the
    // thing itself.
    const at: Point = [way * (i ? 44 : -30), TOP - 60 + 12 * turn * way];
    return one.draw({
      x,
      y,
      scale: size,
      flip,
      isAloft: true,
      hands: one.isPerson
        ? works > 0.4
          ? [
              [x + 92, y - tall * 0.84 - 10 * Math.sin(clock * 8 + i)],
              [x - 92, y - tall * 0.84 + 10 * Math.sin(clock * 8 + i)],
            ]
          : [
              [at[0], at[1]],
              [x + way * 60, TOP - 26],
            ]
        : undefined,
      pose: {
        face: works > 0.4 ? 'laugh' : i === 0 ? 'tender' : 'thinking',
        nod: works > 0.4 ? -3 : 13,
        gaze: !i && Math.sin(clock * 1.2) > 0.5 ? 1 : 0.6,
        lean: 4 * (1 - works),
      },
    });
  });
  // Works multiplies the clock inside clockFace, so the hands are frozen at 200 and 40 degrees
  // until the repair takes hold. Another object is held between 170 and 240 in size and hops
  // instead.
  const thing = isClock
    ? clockFace(clock, works)
    : what?.thing
      ? place(propOf(what.thing, Math.min(240, Math.max(170, what.tall))), {
          turn: works > 0.4 ? 3 * Math.sin(clock * 14) : 0,
          y: works > 0.4 ? -12 * Math.abs(Math.sin(clock * 7)) : 0,
        })
      : clockFace(clock, works);
  const rays =
    works > 0.2
      ? times(9, i => {
          // Covers the upper half circle from left to right; the fifth ray, at minus a quarter
          // turn, points straight up.
          const a = -Math.PI + (i / 8) * Math.PI;
          const far = 116 + 12 * Math.sin(clock * 9 + i);
          return line(
            `M${far * Math.cos(a)} ${TOP - 80 + far * Math.sin(a)}L${(far + 38) * Math.cos(a)} ${TOP - 80 + (far + 38) * Math.sin(a)}`,
            '#FFE27A',
            9,
            { opacity: works },
          );
        })
      : '';
  // The boards hide the figures' lower halves and the feet of the rays. Thing and tools have to
  // follow them to lie on top.
  return near(
    scene,
    people.join('') +
      rays +
      boards(wide + 40, '#9A6A44') +
      place(thing, { x: 0, y: TOP - 16, scale: isClock ? 0.64 : 0.8 }) +
      (works < 0.5 ? place(screwdriver, { x: 30, y: TOP - 66 + 12 * turn, turn: 14 * turn }) : '') +
      place(gear(9, 24, '#D8A83A'), {
        x: -wide + 74,
        y: TOP - 24,
        turn: works > 0 ? clock * 90 : 0,
        scale: mix(1, 1, works),
      }) +
      place(gear(7, 17, '#A8B0C0'), { x: -wide + 122, y: TOP - 18 }) +
      fill(`M${wide - 120} ${TOP - 16}h70l12 -12h-94Z`, '#C8483C'),
    { left: -wide, right: wide, top: -630, low: TOP + 110 },
    { glow: shine(0, TOP - 120, 300, '#FFE2A0', 0.3 + 0.2 * works) },
  );
}
