/*
 * Draws one moment of a fighter's walk into an arena, with a crowd that either cheers or boos.
 * arena reads from the words of the scene whether there are boos and whether the sun blinds, and
 * these two flags change the pose, the face, the glow and what flies through the air. stands draws
 * the crowd from the frame and from answers, which says how far it has woken up, and needs nothing
 * else of the scene. Motion comes from now, while the course of events comes from the stretches
 * given to from.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, many, mix, place, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { weapon } from '../../weapons';
import { type Frame, flare, framedAs, frameOf, haze, standing } from './frame';

/**
 * The crowd picks from these with % 5 and from TUNICS with % 6, so a colour added to either is
 * seen only once that number is changed too. Steps of three through five skins give neighbours
 * different ones: 0, 3, 1, 4, 2.
 */
const SKINS = ['#E8B48A', '#C88A5E', '#8A5A3E', '#F0C8A0', '#6A4430'];
const TUNICS = ['#D8484A', '#F2E6CC', '#E8B24E', '#5A8AB0', '#8A5A9A', '#6AA06A'];

/** Everybody who has come to see it. */
export function stands({ wide, high, isTall, now }: Frame, ground: number, answers: number, boos = false) {
  const rows = isTall ? 8 : 6;
  return times(rows, row => {
    // Row 0 is the highest and farthest, and is drawn first so that nearer rows cover it. On a
    // wide frame with high at 1000, the last of six rows is 130 above the ground and row 0 is 630
    // above it.
    const y = ground - high * 0.13 - (rows - 1 - row) * high * (isTall ? 0.088 : 0.1);
    const s = mix(0.62, 1.15, row / rows) * (isTall ? 1.15 : 0.95);
    const step = 74 * s;
    const count = Math.ceil((wide * 2.4) / step);
    return (
      rect(-wide * 1.3, y + 6, wide * 2.6, high * 0.12, row % 2 ? '#D8B48A' : '#C89E74') +
      many(count, row + 3, ({ between }, i) => {
        const px = -wide * 1.2 + i * step + between(-9, 9);
        // Math.abs keeps everybody from sinking below the seat, and i and row shift the beat so
        // that they don't jump as one. At answers 0 they all sit still.
        const jump = (boos ? 5 : 16) * answers * Math.abs(Math.sin(now * 6 + i * 1.7 + row));
        const skin = SKINS[(i * 3 + row) % 5]!;
        // One in three keeps the arms down and the mouth small even when the rest are up.
        const up = (i + row) % 3 !== 0 ? answers : 0;
        const fist = 12 * Math.sin(now * 9 + i);
        return place(
          fill('M-26 40Q-26 -10 0 -12Q26 -10 26 40Z', TUNICS[(i + row * 2) % 6]!) +
            disc(0, -30, 18, skin, 20) +
            fill(
              'M-18 -34Q-16 -54 0 -54Q16 -54 18 -34Q0 -44 -18 -34Z',
              ['#2A1E1C', '#6A4028', '#C8A060', '#9A9490'][(i + row) % 4]!,
            ) +
            (up > 0.1
              ? line(`M18 0L${34 + fist * 0.3} ${-34 * up + fist}`, skin, 10) +
                (boos
                  ? line(`M${34 + fist * 0.3} ${-34 * up + fist}v18`, skin, 7)
                  : line(`M-18 0L${-34 - fist * 0.3} ${-40 * up - fist}`, skin, 10))
              : '') +
            disc(0, -22, up > 0.3 ? 5 : 2, '#5A1E24', up > 0.3 ? (boos ? 7 : 5) : 2),
          { x: px, y: y - jump, scale: s },
        );
      })
    );
  });
}

/** Out of the dark into the sun, with everybody looking. */
export function arena(scene: Scene): Shown {
  const { by, from } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now, told } = frame;
  // Somebody has to be in by, as nobody else is put in this place.
  const one = by[0]!;
  const boos = /\bboo\w*|jeer\w*|hates?|throw\w*|thumbs down\b/i.test(told);
  const blinds = /\b(?:blind\w*|dazzl\w*|squint\w*|sun)\b/i.test(told);
  const ground = high * (isTall ? 0.26 : 0.24);
  const foot = high * (isTall ? 0.84 : 0.98);
  const tall = high * (isTall ? 1.14 : 1.36);
  // The crowd begins to answer at 0.36, while the walk dies down only from 0.42; both are done at
  // 0.5, when x has arrived as well.
  const [walks, answers] = [1 - from(0.42, 0.5), from(0.36, 0.5)];
  const x = mix(-wide * 0.5, -wide * 0.06, Math.min(1, from(0, 0.5)));
  const swing = Math.sin(now * 6) * walks;
  const shields = blinds ? from(0.4, 0.54) : 0;
  // The place at the brow to which the shading hand goes, from 0.44 to 0.95 of the figure's
  // height. Up to a shields of 0.1 no such point is passed, only the angles of the arms.
  const [hx, hy] = [x + tall * 0.15, foot - tall * 0.95];
  const person = standing(one, tall, {
    x,
    y: foot,
    hands:
      shields > 0.1 ? [[mix(x + tall * 0.1, hx, shields), mix(foot - tall * 0.44, hy, shields)], undefined] : undefined,
    holds: [undefined, { drawing: weapon('sword'), turn: -150 }],
    pose: {
      legs:
        walks > 0.1
          ? [
              [26 * swing, 6],
              [-26 * swing, -18],
            ]
          : [
              [13, 8],
              [-13, -9],
            ],
      arms: [
        [mix(18, boos ? 46 : 20, answers), mix(20, boos ? 92 : 30, answers)],
        [-22, -16],
      ],
      face: blinds && shields > 0.4 ? 'squeeze' : boos && answers > 0.4 ? 'worry' : 'stern',
      gaze: boos && answers > 0.5 ? Math.sin(now * 2.4) : 0.6,
      nod: boos ? 7 * answers : -3,
      wind: 0.2,
      wave: now,
    },
  });
  const tiers = stands(frame, ground, answers, boos);
  // Without boos petals fall instead, once answers is above 0. Their height wraps within two
  // lengths of high: 1.9 + 0.2 gives 2.1, of which % 2 leaves 0.1, so that one is back near the
  // top at -0.9.
  const thrown = boos
    ? times(7, i => {
        // Seven throws run a seventh of a round apart, alternately from the left and the right.
        // The sine adds nothing at either end and lifts the path by 330 midway, which makes it an
        // arc.
        const own = ((now * 0.7 + i / 7) % 1) * answers;
        const way = i % 2 ? 1 : -1;
        return own <= 0.02
          ? ''
          : place(disc(0, 0, 22, '#E0403A') + fill('M-10 -20L0 -28L10 -20L0 -14Z', '#4A9A4A'), {
              x: x + way * mix(wide * 0.9, 90 + i * 20, own),
              y: mix(ground - high * 0.2, foot - tall * 0.2 + i * 34, own) - 330 * Math.sin(Math.PI * own),
              turn: now * 200,
              scale: 1.3,
            });
      })
    : answers > 0
      ? many(26, 8, ({ between }, i) =>
          disc(
            between(-1, 1) * wide + 30 * Math.sin(now + i),
            (((between(0, 2) + now * 0.2) % 2) - 1) * high,
            9,
            i % 2 ? '#F06A7A' : '#FFD0D8',
            6,
            { opacity: answers },
          ),
        )
      : '';
  const [sx, sy] = [wide * 0.5, -high * 0.82];
  // The dark shape on the left comes after the stands and the sand so that it hides them, and
  // fades between 0.16 and 0.4. The fighter comes later still and is never covered by it.
  const drawing =
    rect(
      -wide * 1.3,
      -high * 1.3,
      wide * 2.6,
      high * 2.6,
      beam(['#3E9AD0', '#A8DCE8', '#FFF0C8'], 0, -high, 0, ground),
    ) +
    shine(sx, sy, 620, '#FFF6CC', 1) +
    disc(sx, sy, 100, '#FFFDF0') +
    times(9, i =>
      fill(
        `M${-wide * 1.2 + i * wide * 0.3} ${-high}V${-high * 0.72}q${wide * 0.14} 60 ${wide * 0.28} 0V${-high}Z`,
        i % 2 ? '#D8484A' : '#F2E6CC',
        { opacity: isTall ? 0 : 0 },
      ),
    ) +
    tiers +
    rect(-wide * 1.3, ground - high * 0.09, wide * 2.6, high * 0.1, '#A87A56') +
    rect(-wide * 1.3, ground - high * 0.1, wide * 2.6, 18, '#E8C89A') +
    times(7, i => rect(-wide + i * wide * 0.34, ground - high * 0.08, 54, high * 0.08, '#D8484A', 3)) +
    rect(-wide * 1.3, ground, wide * 2.6, high * 2, beam(['#F2D49A', '#C8945A'], 0, ground, 0, high)) +
    haze(0, ground + 40, wide * 1.2, 70, '#FFF0C8', 0.5) +
    fill(
      `M${-wide * 1.3} ${high * 1.2}V${-high * 0.2}H${-wide * 0.86}Q${-wide * 0.66} ${-high * 0.1} ${-wide * 0.64} ${ground + 60}V${high * 1.2}Z`,
      '#3A2420',
      { opacity: 1 - from(0.16, 0.4) },
    ) +
    disc(x, foot + 4, tall * 0.2, '#8A5A34', tall * 0.03, { opacity: 0.5 }) +
    person.drawing +
    thrown;
  // When the sun blinds, a pale sheet over everything grows with shields, up to an opacity of
  // 0.34, so the glare and the raised hand come together.
  return framedAs(frame, drawing, {
    push: 0.1,
    at: [x, foot - tall * 0.7],
    shake: 3 * answers,
    glow: blinds
      ? flare(sx, sy, high * 1.6, '#FFF6D0', 0.5 + 0.5 * shields) +
        rect(-2000, -2000, 4000, 4000, '#FFF6D0', 0, { opacity: 0.34 * shields })
      : flare(sx, sy, 700, '#FFF6D0', 0.5),
  });
}
