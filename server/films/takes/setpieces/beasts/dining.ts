/*
 * Draws a meal at a table, seen from the front, in which a list of bite times sets the pace. The
 * same list gives how much is eaten, when the head dips and when crumbs fly, so changing a time
 * moves all three together. When the plate is done the eater sits up pleased, hearts rise, and a
 * person from to, if there is one, comes in startled. That person and the eater are stacked before
 * the table, which therefore hides their lower parts.
 */
import { disc, fill, line, mix, type Point, place, rect, times } from '../../kit';
import { propOf, type Scene, type Shown } from '../../stage';
import { answering, clockOf, going, isUpright, seenAs, shown } from '../kit';
import { sat } from './sitter';

/** Bite after bite, until the plate is empty, and whoever ate it is very pleased. */
export function devouring(scene: Scene): Shown {
  const { by, to, what, from, time } = scene;
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  const one = by[0]!;
  const bites = [0.16, 0.3, 0.42, 0.54];
  // The mean of the four bite ramps. With the bites at 0.16 and 0.3 finished and the others not
  // begun it is 2 / 4 = 0.5.
  const eaten = bites.reduce((sum, at) => sum + from(at, at + 0.05), 0) / bites.length;
  const chews = eaten > 0 && eaten < 1;
  const full = from(0.64, 0.72);
  const top = -250;
  const food = what?.thing;
  // Height is held between 140 and 200, and the width follows in proportion up to 280. Something
  // 300 tall and 600 wide becomes 200 tall, and its 400 is cut to 280. The width only decides
  // where the cutlery lies.
  const tall = food ? Math.min(200, Math.max(140, what.tall)) : 0;
  const wide = food ? Math.min(280, (what.wide / what.tall) * tall) : 0;
  // Opens 0.05 before a bite starts and closes as its ramp ends, so the head is already down when
  // the food shrinks.
  const dips = bites.some(at => time > at - 0.05 && time < at + 0.05) ? 1 : 0;
  const y = -60 + 20 * dips;
  const paws: readonly [Point, Point] =
    full > 0.2
      ? [
          [-70, top - 110 + 10 * Math.sin(clock * 6)],
          [74, top - 110 + 10 * Math.cos(clock * 6)],
        ]
      : [
          [-186, top - 6],
          [186, top - 6],
        ];
  // Sitting beasts come from sat(), others from their own draw(). A person gets the two points in
  // swapped order, because hands are listed the other way round than paws.
  const body =
    sat(one, {
      y,
      high: isTall ? 640 : 600,
      clock,
      paws,
      lean: 1.5 * Math.sin(clock * 3),
      nod: 12 * dips + (full > 0.2 ? -6 : 0),
      face:
        full > 0.2
          ? time > 0.84
            ? 'tongue'
            : 'proud'
          : dips
            ? 'shout'
            : chews
              ? Math.floor(clock * 7) % 2
                ? 'squeeze'
                : 'glad'
              : 'love',
      eyes: full > 0.2 ? [0, 0] : [0.1, 0.9],
    }) ??
    one.draw({
      y: one.isPerson ? 130 : -70,
      scale: one.isPerson ? 1.3 : seenAs(one, 420, 620),
      isAloft: true,
      hands: one.isPerson ? [paws[1], paws[0]] : undefined,
      pose: { face: full > 0.2 ? 'proud' : dips ? 'shout' : 'glad', nod: 10 * dips },
    });
  const crumbs = bites
    .map((at, k) => {
      // Crumbs fly for 0.13 after a bite starts. The bites at 0.3 and 0.42 are only 0.12 apart, so
      // each keeps its own progress and two showers can overlap for a moment.
      const own = Math.min(1, Math.max(0, (time - at) / 0.13));
      return own <= 0 || own >= 1
        ? ''
        : times(7, i =>
            disc(
              (i - 3) * 44 * (0.4 + own),
              top - 90 - 150 * Math.sin(own * Math.PI) * (0.6 + ((i + k) % 3) * 0.3) + 60 * own,
              9 - (i % 3) * 2,
              i % 2 ? '#E8B86A' : '#C88A44',
            ),
          );
    })
    .join('');
  const plate = disc(0, top - 4, 176, '#FFFFFF', 25) + disc(0, top - 8, 128, '#E4ECF4', 15);
  const left = 1 - eaten;
  // Half eaten means a scale of 0.65. Below 0.02 the food gives way to six crumbs, which also lie
  // there from the start if no food was given.
  const meal =
    food && left > 0.02
      ? place(propOf(food, tall * 1.25), {
          y: top - 4,
          scale: mix(0.3, 1, left),
          turn: 3 * Math.sin(clock * 20) * dips,
        })
      : times(6, i => disc(-70 + i * 28, top - 9 - (i % 2) * 4, 5, '#C88A44'));
  const table =
    rect(-1600, top, 3200, 32, '#C88A52', 8) +
    rect(-1600, top + 30, 3200, 900, '#F4EEE4') +
    times(16, i => rect(-1600 + i * 200, top + 30, 100, 900, '#E0584A', 0, { opacity: 0.85 })) +
    rect(-1600, top + 30, 3200, 18, '#00000022');
  const tools =
    line(`M${-wide - 96} ${top - 12}l-30 90`, '#D4DCE4', 15) + disc(-wide - 96, top - 20, 18, '#D4DCE4', 24);
  const owner = to.find(each => each.isPerson);
  const comes = from(0.56, 0.7);
  // The stride is fed by the progress and not by the clock, so the legs stop when the person has
  // arrived.
  const late = owner
    ? going(
        owner,
        { x: mix(700, isTall ? 250 : 400, comes), y: -40, flip: true },
        comes * 500,
        false,
        answering('startle', clock, comes),
      ).drawing
    : '';
  const hearts =
    full > 0.3
      ? times(5, i => {
          const own = (clock * 0.5 + i / 5) % 1;
          return place(fill('M0 20C-46 -16 -24 -46 0 -22C24 -46 46 -16 0 20Z', '#F0506A', { opacity: 1 - own }), {
            x: (i - 2) * 96 + 20 * Math.sin(own * 7),
            y: -640 - 190 * own,
            scale: 0.7 + own * 0.5,
          });
        })
      : '';
  return shown(
    scene,
    late + body + table + plate + meal + tools + crumbs + hearts,
    { left: isTall ? -300 : -460, right: isTall ? 300 : 460, top: -830, low: -30 },
    { hasGround: true },
  );
}
