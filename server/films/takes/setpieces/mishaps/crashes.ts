/*
 * Stages two unrelated scenes, a collision with a large target and two guests drinking at a table.
 * Both compute each frame afresh from the scene's time, with nothing kept between frames, and use
 * time multiplied by seconds for swaying and steam. Fixed fractions of time mark the phases, so a
 * phase can only be moved by changing each place that uses its number. Both build the picture by
 * joining strings, where later parts cover earlier ones, and return it with a view of their own
 * and isAlone set.
 */
import { isBeast, onWing } from '../../deeds/animals/bodies';
import { framed } from '../../framing';
import { disc, fill, many, mix, place, rect, times } from '../../kit';
import { mounted, saddleOf } from '../../mounts';
import type { Player, Scene, Shown } from '../../stage';

/** What goes wrong, and what goes well against all odds. */

/** Fast, and with a smile; then there is a tree. */
export function crashing(scene: Scene): Shown {
  const { by, to, time, seconds, from, top, side } = scene;
  const now = time * seconds;
  const [one, goal] = [by[0]!, to[0]!];
  const isTall = top > 1000;
  // Fits the target by height and by width, whichever is tighter, and will also enlarge a small
  // one.
  const size = Math.min((isTall ? 900 : 600) / goal.tall, (side * 0.9) / goal.wide);
  const gx = side * 0.3;
  // The exponent makes the approach gather speed: halfway to the impact, at 0.21, only 0.5 ** 1.5
  // = 0.35 of the way is covered. The 0.42 is also the moment of hit and must match it in shake
  // and loose.
  const run = Math.min(1, time / 0.42) ** 1.5;
  const hit = time > 0.42;
  const slide = from(0.56, 0.8);
  const high = Math.min(330, goal.tall * size * 0.5);
  // Dies away quickly: by the time the slide begins at 0.56 the swing is down from 13 to about
  // 1.4. Before the hit it must be 0, as the exponential would be huge there.
  const shake = hit ? 13 * Math.exp(-(time - 0.42) * 16) * Math.sin(now * 50) : 0;
  const x = mix(-side * 1.3, gx - Math.min(120, goal.wide * size * 0.24), run);
  // The bobbing is mixed out as run nears 1, so the flight arrives at exactly -high, where the
  // slide then takes over and ends at 60.
  const y = mix(mix(-high - 90 + 30 * Math.sin(now * 5), -high, run), 60, hit ? slide : 0);
  const scale = Math.min(0.9, 430 / one.tall);
  const isFlying = Boolean(one.mount) || !one.isPerson;
  // After the hit all kinds of player share one drawing, first spread out and then, from slide
  // 0.9, sitting dazed. Before it there are three approaches: on a mount, as a beast through
  // onWing, or on running legs.
  const body = hit
    ? one.draw({
        x,
        y: y + (slide < 1 ? one.tall * scale * 0.5 : 0),
        scale,
        isAloft: slide < 1,
        turn: slide > 0.9 ? 0 : -8,
        pose:
          slide > 0.9
            ? {
                legs: [
                  [84, 2],
                  [70, -6],
                ],
                arms: [
                  [30, 50],
                  [-40, -60],
                ],
                face: 'squeeze',
                nod: 8 * Math.sin(now * 4),
              }
            : {
                isAloft: true,
                face: 'pain',
                arms: [
                  [120, 130],
                  [-120, -130],
                ],
                legs: [
                  [40, 20],
                  [-40, -20],
                ],
              },
      })
    : one.mount
      ? place(mounted(one, { isAloft: true, turn: -4 }, now, true, { face: 'cheer', wind: 0.8, wave: now }), {
          x,
          y: y + saddleOf(one.mount).tall * 0.5,
          scale: 0.85,
        })
      : isBeast(one)
        ? one.draw({ ...onWing(one, now), x, y: y + one.tall * scale * 0.5, scale })
        : one.draw({
            x,
            y: 40,
            scale,
            pose: {
              lean: 14,
              face: 'cheer',
              legs: [
                [46 * Math.sin(now * 13), 20],
                [-46 * Math.sin(now * 13), -50],
              ],
              arms: [
                [70, 90],
                [-70, -20],
              ],
              wind: 0.8,
              wave: now,
            },
          });
  // Each leaf falls at its own speed and is drawn only while under way. At speed 2 it needs half
  // the scene and is gone at 0.92; below about 1.72 it is still falling at the end. Every third
  // one is yellow.
  const loose = many(hit ? 26 : 0, 8, ({ between }, i) => {
    const own = Math.min(1, Math.max(0, (time - 0.42) * between(1.6, 2.6)));
    return own <= 0 || own >= 1
      ? ''
      : place(fill('M0 -14Q14 -4 0 14Q-14 -4 0 -14Z', i % 3 ? '#6AAE58' : '#E8B84A'), {
          x: gx + between(-0.5, 0.5) * goal.wide * size + 40 * Math.sin(now * 4 + i),
          y: mix(-goal.tall * size * between(0.5, 1), 60, own),
          turn: now * 200 + i * 40,
          scale: between(0.8, 1.5),
        });
  });
  // Five stars, 1.256 radians or a fifth of a turn apart, circle on a flat ellipse. Their centre
  // changes to a fixed -250 at the same 0.9 as the sitting pose, so the two thresholds belong
  // together.
  const stars = hit
    ? times(5, i => {
        const a = now * 4 + i * 1.256;
        return place(fill('M0 -18L5 -5L18 0L5 5L0 18L-5 5L-18 0L-5 -5Z', '#FFE07A'), {
          x: x + Math.cos(a) * 90,
          y: (slide > 0.9 ? -250 : y - one.tall * scale * 0.5) + Math.sin(a) * 24,
          turn: now * 90,
        });
      })
    : '';
  // The rider is copied with a draw that yields nothing, so mounted can still work out the mount
  // while the rider appears only in body. The mount tips from 20 to 90 degrees as it slides down.
  const fallen =
    hit && one.mount
      ? place(mounted({ ...one, draw: () => '' }, { isAloft: true }, 0, false), {
          x: x - 150 - 60 * slide,
          y: mix(y + 120, 100, slide),
          turn: 70 * slide + 20,
          scale: 0.8,
        })
      : '';
  return {
    drawing:
      goal.draw({ x: gx + shake, y: 30, scale: size, turn: shake * 0.3 }) +
      fallen +
      body +
      loose +
      stars +
      (isFlying ? '' : rect(0, 0, 0.1, 0.1, '#000000')),
    view: { x: shake, y: isTall ? -600 : -262, zoom: mix(1, 1.08, time), isExact: true },
    isAlone: true,
  };
}

/** At one table, however large the one of them is; the cups are the same for both. */
export function tea(scene: Scene): Shown {
  // Needs two players in by; the cast does not check it, and seat reads both at once.
  const { by, what, time, seconds } = scene;
  const now = time * seconds;
  const [one, other] = by as [Player, Player];
  const table = -215;
  // Each sip is one squared half wave about 0.35 long, peaking near 0.27 and 0.62. The time tests
  // cut off the sine's other positive stretches: without them the second guest would be drinking
  // at time 0, where sin(-4.05) is about 0.79.
  const sips = [
    Math.max(0, Math.sin((time - 0.1) * 9)) ** 2 * Number(time < 0.45),
    Math.max(0, Math.sin((time - 0.45) * 9)) ** 2 * Number(time > 0.45 && time < 0.8),
  ];
  // Starts after both sips are over and is complete at about 0.93.
  const cheers = time > 0.82 ? Math.min(1, (time - 0.82) * 9) : 0;
  const cup = (x: number, y: number, flip: boolean) =>
    place(
      fill('M-34 -46H34Q34 0 14 4H-14Q-34 0 -34 -46Z', '#F6F0FA') +
        rect(-36, -52, 72, 10, '#E8B84A', 5) +
        `<path d="M34 -38q30 4 4 28" fill="none" stroke="#F6F0FA" stroke-width="8"/>` +
        times(
          2,
          i =>
            `<path d="M${-12 + i * 22} -62q${10 * Math.sin(now * 3 + i)} -24 0 -46" fill="none" stroke="#FFFFFF" stroke-width="6" stroke-linecap="round" opacity="0.5"/>`,
        ),
      { x, y, flip },
    );
  const seat = (each: Player, i: number) => {
    // People are enlarged by at most 1.08, while other players are fitted to 660 by 1000 and may
    // grow as far as that allows.
    const size = each.isPerson ? Math.min(1.08, 540 / each.tall) : Math.min(660 / each.tall, 1000 / each.wide);
    // Whoever is large has at least their head at the table.
    const reach = each.isPerson ? 0 : Math.abs(each.act({ scale: size, as: { gait: 'stand', phase: 0 } }).head[0]);
    // Moves the body outward by the distance from its origin to its head, so a long animal has its
    // head near 250 from the middle and not its trunk.
    const x = (i ? 1 : -1) * (250 + reach);
    const sip = sips[i]!;
    // A first pass in the resting pose, used just for the head position. The cup's path needs the
    // mouth and the hand needs the cup, so this has to come before the real drawing.
    const bare = each.act({ x, y: 60, scale: size, flip: i === 1, as: { gait: 'stand', phase: 0 } });
    const mouth = each.isPerson
      ? ([x + (i ? -34 : 34), bare.head[1] + 60] as const)
      : ([bare.head[0] + (i ? -20 : 20), bare.head[1] + each.tall * size * 0.1] as const);
    const rest = [(i ? 1 : -1) * 90, table - 8] as const;
    const meet = [(i ? 1 : -1) * 40, table - 170] as const;
    // Sip moves the cup from the table to the mouth, then cheers pulls that result to the middle.
    // For the left guest it goes from -90, -223 at rest to -40, -385 at the toast.
    const at = [
      mix(mix(rest[0], mouth[0], sip), meet[0], cheers),
      mix(mix(rest[1], mouth[1], sip), meet[1], cheers),
    ] as const;
    const body = each.act({
      x,
      y: 60,
      scale: size,
      flip: i === 1,
      turn: each.isPerson ? 0 : (i ? -3 : 3) * sip,
      hands: each.isPerson ? [undefined, [at[0] + (i ? 20 : -20), at[1] - 20]] : undefined,
      as: { gait: 'stand', phase: 0 },
      pose: { gaze: 0.9, face: sip > 0.4 ? 'shut' : cheers > 0.4 ? 'laugh' : 'glad', lean: 4, nod: -6 * sip },
    });
    // Body and cup are returned apart because the table is painted between them: it hides the
    // lower bodies while the cups stay in front.
    return { body: body.drawing, cup: cup(at[0], at[1], i === 1) };
  };
  const [a, b] = [seat(one, 0), seat(other, 1)];
  return {
    drawing:
      b.body +
      a.body +
      fill(`M-230 ${table + 80}L-196 ${table}H196L230 ${table + 80}Z`, '#F4F0F8') +
      fill(
        `M-230 ${table + 78}H230V${table + 130}q-38 30 -76 0q-38 30 -77 0q-38 30 -77 0q-38 30 -77 0q-38 30 -77 0q-38 30 -76 0Z`,
        '#E2DAEE',
      ) +
      rect(-26, table + 130, 52, 150, '#8A5A3A') +
      fill('M-110 84Q0 30 110 84Z', '#6E4428') +
      (what && what.high < 0.5 && !/tea|coffee|cup|mug|goblet|cocoa/.test(what.name)
        ? what.draw({ y: table + 40, scale: Math.min(1.2, 110 / what.tall), isAloft: true })
        : place(
            disc(0, 0, 44, '#E8B84A', 36) +
              disc(0, -34, 12, '#C8963A') +
              `<path d="M42 -8q34 -4 40 -34" fill="none" stroke="#E8B84A" stroke-width="12"/><path d="M-42 -14q-34 4 -6 34" fill="none" stroke="#E8B84A" stroke-width="8"/>`,
            { y: table + 4 },
          )) +
      a.cup +
      b.cup,
    view: framed(scene, { left: -480, right: 480, high: 660, fill: 1, push: 0.07 }),
    isAlone: true,
  };
}
