/*
 * Draws three outdoor shots: a walk along the beach, a race of four mounts, and somebody pulled
 * over by a backpack. Each function builds its landscape with `landIn`, places its figures from
 * `time`, the share of the shot that has passed, and keeps them moving with the running clock
 * `now`. The pieces are strings, joined back to front and handed to `whole`, so the order of
 * joining decides what covers what.
 */
import { within } from '../../../easing';
import { disc, fill, line, many, mix, place, rect, times } from '../../kit';
import { mounted } from '../../mounts';
import type { Scene, Shown } from '../../stage';
import { whole } from '../canvas';
import { extra, going, seenAs } from '../kit';
import { scenery } from '../lands';
import { groundIn } from '../lands/reading';
import { landIn } from '../lands/setting';

/** On foot along the sea, and on four feet through the sand. */

const shoe =
  fill('M-34 -8Q-30 -34 -4 -30L34 -10Q40 6 30 10H-34Z', '#F4F0EA') +
  line('M-6 -22L6 -14M4 -26L14 -16', '#8A8694', 4) +
  rect(-36, 8, 72, 7, '#C84A4A', 3);

/** Hand in hand, and the water takes away where they have been. */
export function strolling(scene: Scene): Shown {
  const { by, to, time, where } = scene;
  const told = (scene.beat.told ?? '').toLowerCase();
  const own = landIn({ ...scene, where: where && { ...where, hour: where.hour ?? 'dusk' } }, 'beach');
  const { wide, high, low, now, isTall } = own;
  // Four walkers at most, those in `by` first. People and pets are then split, because people hold
  // hands in a row and pets run ahead.
  const all = [...by, ...to].slice(0, 4);
  const people = all.filter(one => one.isPerson);
  const pets = all.filter(one => !one.isPerson);
  const size = (high * (isTall ? 0.94 : 1.06)) / 520;
  const foot = mix(low, high, 0.74);
  const start = mix(-wide * 0.3, wide * 0.16, time);
  const gap = 158 * size;
  // The shortest of them sets the height at which hands meet. The 520 is a cap, and it also keeps
  // the result finite when there are only pets, since a minimum of nothing is Infinity.
  const tall = Math.min(...people.map(one => one.tall), 520) * size;
  // Centres the row on `start`, with the first person furthest right. Two people stand at `start`
  // plus and minus half a gap.
  const at = (i: number) => start - (i - (people.length - 1) / 2) * gap;
  // The point halfway between person `i` and the one before. Both neighbours are given this same
  // point, so their hands meet even as it swings; for two people `joint(1)` lies right at `start`.
  const joint = (i: number) => [at(i) + gap / 2, foot - tall * 0.43 + 6 * Math.sin(now * 5)] as const;
  // Footprints trail off to the left, 62 apart and alternating between two lines. The further
  // back, the fainter: the last one has `gone` near 1, and the sine makes the fading come and go
  // like a wave.
  const steps = times(16, i => {
    const x = start - 90 - i * 62;
    const gone = Math.min(1, i / 15 + 0.15 * Math.sin(now));
    return disc(x, foot + 14 + (i % 2) * 20, 17, '#B07A54', 7, { opacity: 0.6 * (1 - gone) });
  });
  const row = people.map((one, i) => {
    // Only the first person carries shoes. Nobody walks to the right of them, so the hand on that
    // side is free.
    const carries = i === 0 && /\bshoes?\b|\bbarefoot\b|\bsandals\b/.test(told);
    const seen = going(
      one,
      {
        x: at(i),
        y: foot + (i % 2) * 12,
        scale: size,
        hands:
          people.length > 1
            ? [i > 0 ? joint(i) : undefined, i < people.length - 1 ? joint(i + 1) : undefined]
            : undefined,
      },
      now * 200 + i * 60,
      false,
      { face: time > 0.6 ? 'laugh' : 'tender', gaze: i % 2 ? 0.7 : time > 0.5 ? -0.4 : 0.6, wind: 0.3, wave: now },
    );
    return (
      seen.drawing +
      (carries
        ? place(shoe, { x: at(i) + 86 * size, y: foot - tall * 0.36, scale: size * 0.9, turn: 70 }) +
          place(shoe, { x: at(i) + 100 * size, y: foot - tall * 0.34, scale: size * 0.9, turn: 84 })
        : '')
    );
  });
  // Pets run ahead of the row, and the sine lets them gain and lose ground. The phase is kept
  // below 1 by the remainder, so the gait repeats.
  const dogs = pets.map((one, i) =>
    one.draw({
      as: { gait: 'run', phase: (now * 1.5) % 1 },
      x: start + wide * 0.44 + i * 140 + 70 * Math.sin(now * 1.3),
      y: foot + 46,
      scale: seenAs(one, 150, 300) * size,
    }),
  );
  // The row is reversed before joining, so the first person is painted last and overlaps those
  // behind.
  return {
    ...whole(scenery(own) + steps + [...row].reverse().join('') + dogs.join(''), time, 0.06),
    isLit: true,
  };
}

/** Sand flies, and whoever was last isn't any longer. */
export function galloping(scene: Scene): Shown {
  const { by, time, where } = scene;
  const told = (scene.beat.told ?? '').toLowerCase();
  const one = by[0]!;
  // A camel always means desert. Otherwise the words of the story choose, and a ground other than
  // desert, beach or field becomes a field in the call below. The words are read here, before that
  // call gets them blanked.
  const ground = /camel/.test(one.name) ? 'desert' : (groundIn(told) ?? 'field');
  const own = landIn(
    { ...scene, where: where && { ...where, hour: where.hour ?? 'day' }, beat: { ...scene.beat, told: '' } },
    /^(?:desert|beach|field)$/.test(ground) ? ground : 'field',
  );
  const { wide, high, now, isTall } = own;
  const count = 4;
  // Free lanes are filled with the first entry: two entries A and B give A, B, A, A. The last lane
  // wins, so with fewer than four the winner is A.
  const racers = Array.from({ length: count }, (_, i) => by[i] ?? one);
  // Taken from the first entry alone, as the smaller of what fits the width and what fits the
  // height.
  const size = Math.min((wide * (isTall ? 0.92 : 0.62)) / one.wide, (high * 0.5) / one.tall);
  // As this goes from 0 to 1 the last racer moves from -0.78 to 0.34 of `wide`, while the others
  // fall back by 0.42. The first lane, for one, drops from 0.3 to -0.12.
  const wins = within(time, 0.34, 0.78);
  const lane = (i: number) => high * (0.3 + i * 0.19);
  const passed = now * 900;
  // Behind all of them, until it matters.
  const at = (i: number) =>
    i === count - 1
      ? mix(-wide * 0.78, wide * 0.34, wins)
      : wide * [0.3, 0.04, 0.18][i]! - wide * 0.42 * wins + 24 * Math.sin(now * 2 + i * 2);
  const field = racers
    .map((each, i) => {
      // Lower lanes are nearer, so they are drawn larger: 0.74, 0.84, 0.94 and 1.04 of `size`. The
      // racers are joined in lane order, which lets the near ones cover the far ones.
      const k = size * (0.74 + i * 0.1);
      const x = at(i);
      const rider = extra(
        ['a boy in a red cap', 'a woman in blue', 'a man in green', 'an old man in a yellow coat'][i]!,
      );
      // Each entry is what is ridden, not who rides, and must have a `thing`; the riders are made
      // up from the phrases above.
      const thing = each.thing!;
      // Six puffs share one cycle, a sixth apart. Each drifts back, rises, grows and fades to
      // nothing just as its cycle starts again, so the jump back isn't seen.
      const dust = times(6, n => {
        const own = (now * 1.7 + n / 6 + i * 0.2) % 1;
        return disc(x - each.wide * k * (0.4 + own * 0.7), lane(i) - 40 * own, 26 + 60 * own, '#F0D8A8', undefined, {
          opacity: 0.6 * (1 - own),
        });
      });
      return (
        dust +
        place(
          mounted({ ...rider, mount: thing }, {}, now * 1.9 + i * 0.23, true, {
            face: i === count - 1 ? (wins > 0.7 ? 'cheer' : 'squeeze') : wins > 0.6 ? 'shocked' : 'cheer',
            gaze: 0.8,
          }),
          { x, y: lane(i), scale: k },
        )
      );
    })
    .join('');
  // The finish slides in from far right and comes to rest at 0.78, the same moment the winner
  // does.
  const line0 = mix(wide * 2.6, wide * 0.5, within(time, 0.44, 0.78));
  return {
    ...whole(
      scenery(own) +
        many(14, 5, ({ between }) => {
          // A remainder keeps the sign of a negative number, so the width is added and the
          // remainder taken again. With `wide` 100, a start of 20 and 900 passed, -880 gives -280,
          // then 20, and the patch is drawn at -130.
          const x = ((((between(0, 3) * wide - passed) % (wide * 3)) + wide * 3) % (wide * 3)) - wide * 1.5;
          return disc(x, between(0.2, 0.96) * high, between(20, 60), '#B8824E', 8, { opacity: 0.4 });
        }) +
        fill(`M${line0} ${lane(0) - 60}h60l90 ${high}h-70Z`, '#FFFFFF') +
        times(9, i => fill(`M${line0 + i * 10} ${lane(0) - 60 + i * high * 0.1}h30l5 ${high * 0.05}h-30Z`, '#241E2C')) +
        field +
        line(`M${line0} ${lane(0) - 60}V${-high * 0.5}M${line0 + 150} ${high}V${-high * 0.34}`, '#E8E0D0', 17) +
        fill(
          `M${line0} ${-high * 0.5}L${line0 + 150} ${-high * 0.34}V${-high * 0.18}L${line0} ${-high * 0.36}Z`,
          '#E8384A',
        ),
      time,
      0.04,
    ),
    isLit: true,
  };
}

/**
 * Drawn upwards from the middle of its bottom edge, so a caller places it by where it stands or
 * hangs.
 */
const pack = (clock: number) =>
  rect(-150, -330, 300, 330, '#2E6AC8', 60) +
  rect(-120, -150, 240, 130, '#4A8AE8', 26) +
  line('M-110 -100H110', '#F2C23A', 11) +
  line('M-60 -326Q0 -390 60 -326', '#1E4A98', 20) +
  rect(-150, -240, 300, 20, '#F2C23A') +
  disc(104, -60, 20 + 2 * Math.sin(clock * 4), '#F27A9A');

/** It is larger than he is, and has its own ideas. */
export function toppled(scene: Scene): Shown {
  const { by, time, from } = scene;
  const own = landIn(
    {
      ...scene,
      beat: { ...scene.beat, told: '' },
      where: scene.where && { ...scene.where, hour: 'day', weather: undefined },
    },
    'village',
  );
  const { wide, high, now, isTall } = own;
  const one = by[0]!;
  const tall = high * (isTall ? 0.72 : 0.84);
  const size = tall / one.tall;
  // The three phases overlap a little, so one runs into the next. Squaring `falls` makes the fall
  // start slowly and gather speed.
  const walks = within(time, 0, 0.34);
  const sways = within(time, 0.3, 0.46);
  const falls = within(time, 0.44, 0.54) ** 2;
  const x = mix(-wide * 0.6, 0, walks);
  const foot = high * 0.82;
  // The pack is sized by the figure's drawn height and not by its own units: its 330 high body
  // always comes to 0.825 of whoever wears it.
  const k = tall / 400;
  const laughs = from(0.72, 0.8);
  const kick = Math.sin(now * 9);
  // Walking, then tipping, then lying down. While tipping, pack and wearer are grouped around the
  // feet and turn as one; the sway dies away as `falls` grows and ends at -84 degrees. On the
  // ground they are placed apart, so each can rock with `kick`.
  const body =
    walks < 1
      ? place(pack(now), { x: x - 70 * k, y: foot - tall * 0.16, scale: k, turn: -5 + 4 * Math.sin(now * 5) }) +
        going(one, { x, y: foot, scale: size }, now * 190, false, { face: 'proud', lean: 12 }).drawing
      : falls < 1
        ? place(
            place(pack(now), { x: -70 * k, y: -tall * 0.16, scale: k }) +
              one.draw({
                scale: size,
                isAloft: true,
                pose: {
                  arms: [
                    [100 + 30 * Math.sin(now * 15), 120],
                    [-100 + 30 * Math.sin(now * 15), -120],
                  ],
                  face: 'shocked',
                  lean: -6,
                },
              }),
            { x, y: foot, turn: -9 * Math.sin(sways * 9) * (1 - falls) - 84 * falls },
          )
        : place(pack(now), { x: x - tall * 0.5, y: foot + 16, scale: k, turn: 3 * kick }) +
          one.draw({
            x: x - tall * 0.24,
            y: foot - 240 * k,
            scale: size,
            turn: -62 + 3 * kick,
            isAloft: true,
            pose: {
              isAloft: true,
              legs: [
                [70 + 22 * kick, 40 + 30 * kick],
                [50 - 22 * kick, 20 - 30 * kick],
              ],
              arms: [
                [120 + 16 * kick, 140],
                [-120 + 16 * kick, -140],
              ],
              face: laughs > 0.4 ? 'laugh' : 'surprise',
            },
          });
  const gate =
    line(`M${wide * 0.42} ${foot}V${-high * 0.1}M${wide * 0.98} ${foot}V${-high * 0.1}`, '#8A5A4A', 44) +
    rect(wide * 0.34, -high * 0.2, wide * 0.74, high * 0.13, '#F2C23A', 10) +
    times(5, i => fill(`M${wide * 0.42 + i * wide * 0.13} ${-high * 0.14}l14 26h-28Z`, '#E8483E'));
  // The dust at the landing shrinks to a radius of 0 by 0.66, which is also where it stops being
  // drawn, so it doesn't vanish at a blow.
  return {
    ...whole(
      scenery(own) +
        rect(-1700, foot - high * 0.12, 3400, 1400, '#D8C4A4') +
        gate +
        body +
        (falls > 0 && time < 0.66
          ? times(9, i =>
              disc(
                x - tall * 0.4 + (i - 4) * 60,
                foot + 10 - 50 * within(time, 0.54, 0.62),
                40 * (1 - within(time, 0.54, 0.66)),
                '#F0E4CC',
              ),
            )
          : ''),
      time,
      0.07,
    ),
    isLit: true,
  };
}
