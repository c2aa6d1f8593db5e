/*
 * Draws people gliding on ice skates or roller skates, with the ice cracking under them if the
 * text says so. gliding works out a place, leg angles and a pose for each, and skated draws the
 * figure and puts a boot on each foot. The figure comes back as a finished drawing, so feetOf
 * works out the feet again from the same angles and body measures. On ice the skaters sway from
 * side to side; on wheels they keep their place, and passed carries the distance of the road.
 */
import { shade } from '../../../../../art/lib/colour';
import { within } from '../../../easing';
import type { Posture } from '../../../people/figure';
import { frameOf } from '../../../people/frames';
import { from as reach } from '../../../people/limbs';
import { disc, fill, line, mix, type Point, place, times } from '../../kit';
import { PERSON, type Player, type Put, type Scene, type Shown } from '../../stage';
import { answering, clockOf, isUpright, shown } from '../kit';

/** On blades over the ice, and on wheels along a road: long strides, turns, and a crack that runs. */

type Legs = NonNullable<Posture['legs']>;
/** As `people/figure` has them. */
const [HIP, THIGH, DRAWN] = [11, 92, 396];

/**
 * Takes the described look without a check; skated lets just persons through to here. put and legs
 * must be the ones the figure is drawn with, or the boots land beside the feet.
 */
function feetOf(one: Player, { x = 0, y = 0, scale = 1, flip = false }: Put, legs: Legs): readonly Point[] {
  const frame = frameOf(one.look!.described!);
  const size = (scale * one.high * PERSON * frame.size) / DRAWN;
  // Two links of equal length, thigh and then lower leg. The first leg starts to the right of the
  // middle, the second to the left.
  const feet = legs.map(([a, b], i) =>
    reach(reach({ x: (i ? -1 : 1) * HIP * frame.wide, y: 0 }, a, THIGH * frame.legs), b, THIGH * frame.legs),
  );
  // The lowest foot is the one that stands, and heights are measured from it: feet at 180 and 150
  // with size 0.5 come to 0 and -15, one on the ground and one lifted.
  const ground = Math.max(...feet.map(foot => foot.y));
  return feet.map(foot => [x + (flip ? -1 : 1) * foot.x * size, y + (foot.y - ground) * size]);
}

/**
 * Blade and wheels hang below zero; skated makes room for them by raising the figure.
 */
const boot = (isIce: boolean, tone: string) =>
  fill('M-18 -52H14L18 -22Q40 -16 42 2H-20Z', tone) +
  line('M-4 -44H14M-2 -32H16', shade(tone, 0.3), 4) +
  (isIce
    ? line('M-16 4V14M28 4V14', '#9AA8BC', 6) + line('M-26 16H36Q46 16 48 8', '#E8F0FA', 7)
    : [-14, 2, 18, 34].map(x => disc(x, 13, 8.6, '#2A2C38') + disc(x, 13, 3.4, '#FFD34A')).join(''));

/** Somebody on skates: how they stand, and how far the one leg is behind the other. */
export function skated(one: Player, put: Put, legs: Legs, isIce: boolean, tone = '#F4F4FA') {
  // Without a person's legs there is nothing to fit a boot to, so others are drawn as they are and
  // legs goes unused.
  if (!one.isPerson) return one.draw(put);
  // Raises the figure by 18, so that the blades and not the soles come down to the ground.
  const up = { ...put, y: (put.y ?? 0) - 18 };
  const feet = feetOf(one, up, legs);
  const scale = 0.92 * one.high * (put.scale ?? 1);
  // A boot tips by 0.7 of the lower leg's angle, held to 50 either way: a leg at -64 gives about
  // 45. The first boot is shaded to tell the two apart.
  const skates = feet.map(([x, y], i) =>
    place(boot(isIce, i ? tone : shade(tone, 0.14)), {
      x,
      y: y + 2,
      scale,
      flip: put.flip,
      turn: (put.flip ? 1 : -1) * Math.min(50, Math.max(-50, legs[i]![1] * 0.7)),
    }),
  );
  // legs goes into the pose here, so figure and feetOf can't disagree on the angles. The boots are
  // joined last and cover the feet.
  return one.draw({ ...up, pose: { ...put.pose, legs } }) + skates.join('');
}

/** Away from a foot, and each branches. */
const cracks = (x: number, y: number, part: number) =>
  part <= 0
    ? ''
    : times(9, i => {
        const a = (i / 9) * Math.PI * 2 + 0.3;
        // Three lengths in turn: at full part they are 294, 378 and 420, the last one cut off by
        // Math.min.
        const far = 420 * Math.min(1, part * (0.7 + (i % 3) * 0.2));
        // own is the share of the way out and side a jog off the line. The 0.17 flattens the
        // circle, so that it lies on the ice.
        const at = (own: number, side = 0): Point => [
          x + Math.cos(a) * far * own + side * 16,
          y + Math.sin(a) * far * 0.17 * own + side * 5,
        ];
        // Jogs to one side and then the other on its way out. The short branch starts from the
        // second jog, so the two lines meet.
        const d = [at(0), at(0.3, i % 2 ? 1 : -1), at(0.6, i % 2 ? -1 : 1), at(1)]
          .map(([px, py], n) => `${n ? 'L' : 'M'}${px.toFixed(0)} ${py.toFixed(0)}`)
          .join('');
        const [bx, by] = at(0.6, i % 2 ? -1 : 1);
        return (
          line(d, '#1E3A5A', 12) +
          line(d, '#FFFFFF', 4) +
          (part > 0.6
            ? line(
                `M${bx.toFixed(0)} ${by.toFixed(0)}l${(70 * Math.cos(a + 0.8)).toFixed(0)} ${(14 * Math.sin(a + 0.8)).toFixed(0)}`,
                '#1E3A5A',
                8,
              )
            : '')
        );
      });

export function gliding(scene: Scene): Shown {
  const { by, to, beat, from, time, seconds } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const isIce = !/\b(?:roller\w*|inline|wheels)\b/.test(told);
  const all = [...by, ...to].slice(0, isUpright(scene) ? 3 : 4);
  const breaks = /\b(?:cracks?|cracking|breaks?|breaking|splits?)\b/.test(told) ? from(0.62, 0.86) : 0;
  // Spinning needs ice. Somebody alone spins even when the text doesn't ask for it.
  const spins =
    isIce && (/\b(?:spin\w*|pirouette\w*|twirl\w*|turns?|dance\w*|danc\w*)\b/.test(told) || all.length === 1);
  const falls = /\b(?:falls?|slips?|crash\w*)\b/.test(told);
  const room = all.length > 2 ? 230 : 340;
  const people = all.map((one, i) => {
    // The shift of 0.37 for each person puts their strides out of step.
    const own = clock * 0.62 + i * 0.37;
    const push = Math.sin(own * Math.PI * 2);
    const isSpinner = spins && i === all.length - 1;
    // Rises from 0.26 to 0.34 and falls from 0.64 to 0.7; the product is 1 in between. Above one
    // half a person is drawn spinning.
    const turn = isSpinner ? within(time, 0.26, 0.34) * (1 - within(time, 0.64, 0.7)) : 0;
    const base = (i - (all.length - 1) / 2) * room;
    // 1 - breaks brings the sway to rest as the ice gives way, and whoever spins stays on base.
    const x = base + (isIce && turn < 0.5 ? 110 * Math.sin(clock * 0.9 + i * 2) * (1 - breaks) : 0);
    const afraid = breaks > 0.15;
    const size = one.isPerson
      ? Math.min(1.06, 540 / one.tall)
      : Math.min(1.4, 360 / Math.max(one.tall, one.wide * 0.7));
    if (turn > 0.5 && one.isPerson) {
      // Round and round: now narrow, now wide, now from the other side.
      const wide = Math.cos(clock * 15);
      const pose: Posture = {
        arms: [
          [168, 176],
          [-168, -176],
        ],
        legs: [
          [6, 2],
          [-6, -30],
        ],
        face: 'shut',
        wind: 0.4,
        wave: clock * 3,
        isBehind: wide < 0,
      };
      // The squeeze works about x 0, so the skater is drawn at 0 inside it and moved to x, 40
      // outside. With x inside, they would slide to and fro at each turn.
      return (
        place(
          `<g transform="scale(${(0.42 + 0.58 * Math.abs(wide)).toFixed(3)} 1)">${skated(one, { y: 0, scale: size, pose }, pose.legs!, isIce)}</g>`,
          { x, y: 40 },
        ) +
        times(3, n =>
          line(`M${x - 120 - n * 20} ${-120 - n * 130}q${120 + n * 20} ${44} ${240 + n * 40} 0`, '#FFFFFF', 6, {
            opacity: 0.5 * Math.abs(Math.sin(clock * 9 + n)),
          }),
        )
      );
    }
    // push swings between -1 and 1: at 1 the second leg is back at -52, -64, and at -1 the first
    // one reaches 36, -8. Fear overrides both and sets the feet apart.
    const legs: Legs = afraid
      ? [
          [24, 14],
          [-24, -14],
        ]
      : push > 0
        ? [
            [34, -2],
            [mix(-10, -52, push), mix(-18, -64, push)],
          ]
        : [
            [mix(18, 36, -push), mix(4, -8, -push)],
            [-16, -28],
          ];
    // The sway is a sine, so its cosine tells the direction: below 0 they are moving left and get
    // flipped. On wheels this stays false.
    const way = isIce ? Math.cos(clock * 0.9 + i * 2) < 0 : false;
    // The double remainder keeps phase at 0 or above and below 1, even for a negative own.
    return skated(
      one,
      {
        x,
        y: 40 - (i % 2) * 26,
        scale: size,
        flip: afraid ? x > 0 : way,
        turn: one.isPerson ? 0 : 4 * push,
        as: one.isPerson ? undefined : { gait: 'walk', phase: ((own % 1) + 1) % 1 },
        pose: afraid
          ? { ...answering('startle', clock, 1), nod: 16, gaze: 0.2 }
          : {
              arms: [
                [64 + 20 * push, 84 + 16 * push],
                [-70 + 20 * push, -88 + 16 * push],
              ],
              lean: 13 + 3 * push,
              gaze: 0.8,
              face: falls ? 'shocked' : i % 2 ? 'laugh' : 'glad',
              wind: 0.5,
              wave: clock,
            },
      },
      legs,
      isIce,
      isIce ? '#F4F4FA' : ['#F06A8A', '#4AB8C8', '#F7B83E', '#8A6AD8'][i % 4],
    );
  });
  // What the blades have written on it.
  const trails = isIce
    ? times(5, i =>
        line(
          `M${-700 + i * 60} ${34 + i * 14}Q${-100 + 90 * Math.sin(i)} ${70 + i * 6} ${620 - i * 90} ${20 + i * 17}`,
          '#FFFFFF',
          5,
          { opacity: 0.55 },
        ),
      )
    : '';
  // The cracks come after the trails and before the people, so they run under the skates.
  return shown(
    { ...scene, others: [] },
    trails + cracks(0, 56, breaks) + people.join(''),
    { left: isUpright(scene) ? -400 : -600, right: isUpright(scene) ? 400 : 600, top: -680, low: 120 },
    isIce ? {} : { passed: time * seconds * 380 },
  );
}
