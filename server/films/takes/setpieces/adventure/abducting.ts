/*
 * Draws one moment of a scene in which a saucer comes in from the right, lights up the meadow and
 * lifts whoever the scene is done to, or a cow if that is nobody. abducted turns the time into
 * four overlapping stretches and works out places, poses and opacities from them and from the
 * frame. The pieces are joined into one string from back to front, since in SVG what comes later
 * covers what came before, and framedAs gets the result.
 */
import { beam, stop } from '../../../../../art/lib/svg';
import { disc, fill, line, many, mix, place, rect, starlight, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { named } from '../props';
import { saucer } from './encounter';
import { flare, framedAs, frameOf, haze, standing } from './frame';

/** A light falls on the meadow, and whoever stands there goes up in it. */

const barn = (lit: string) =>
  fill('M-130 0V-150L-90 -230H90L130 -150V0Z', '#8A3440') +
  fill('M-146 -146L-98 -246H98L146 -146L126 -138L84 -226H-84L-126 -138Z', '#C8C4DC') +
  rect(-46, -96, 92, 96, '#C8C4DC', 3) +
  rect(-38, -88, 76, 88, lit, 2);

export function abducted(scene: Scene): Shown {
  const { by, to, from } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now, told, time } = frame;
  const prey = to[0] ?? named('cow')!;
  const ground = high * 0.34;
  // The lift starts at 0.26, just when the light is full, and the watcher looks up shortly after,
  // from 0.3. Moving one stretch means moving its neighbours.
  const [comes, lights, lifts, sees] = [from(0, 0.2), from(0.16, 0.26), from(0.26, 0.86), from(0.3, 0.42)];
  const size = (wide * (isTall ? 1.02 : 0.6)) / 800;
  const sx = mix(wide * 1.3, wide * (isTall ? 0.02 : 0.08), comes) + 8 * Math.sin(now * 1.7);
  const sy = -high * (isTall ? 0.4 : 0.3) + 8 * Math.sin(now * 2.3);
  // The opening lies 160 units below the middle of the saucer, scaled like the saucer itself.
  // Light, rings and flying grass all end here, so they sway along with it.
  const mouth = sy - 160 * size;
  // The smaller of two scales, so the prey keeps within both limits. On a wide frame with wide and
  // high at 1000, a prey 200 tall and 400 wide could take 2.5 or 1.25, and gets 1.25.
  const large = Math.min((high * (isTall ? 0.42 : 0.5)) / prey.tall, (wide * (isTall ? 0.74 : 0.5)) / prey.wide);
  // The prey rises from here to half of high, plus half its own height, below the mouth. With wide
  // and high at 1000, no sway and a prey drawn 500 tall on a wide frame, that is from 640 to -420
  // + 500 + 250 = 330.
  const start = ground + high * 0.3;
  // It never gets so far that one can't see it any more.
  const py = mix(start, mouth + high * 0.5 + prey.tall * large * 0.5, lifts) + 10 * Math.sin(now * 2) * lifts;
  const watcher = by[0];
  const tall = high * (isTall ? 0.72 : 0.84);
  const cries = /\b(?:scream\w*|shout\w*|run\w*|chas\w*|angry|cr(?:y|ies|ying))\b/i.test(told);
  const waves = /\b(?:wav\w+|goodbye|bye)\b/i.test(told);
  const person = watcher
    ? standing(watcher, tall, {
        x: -wide * (isTall ? 0.62 : 0.56),
        y: high * 0.94,
        pose: {
          gaze: 0.8,
          nod: -18 * sees,
          face: sees > 0.4 ? (waves ? 'glad' : cries ? 'scream' : 'shocked') : 'calm',
          arms: [
            [mix(12, 50, sees), mix(5, 140, sees)],
            [mix(-12, waves ? -132 : -50, sees), mix(-3, waves ? -172 + 24 * Math.sin(now * 9) : -140, sees)],
          ],
        },
      }).drawing
    : '';
  // The light is 0.44 times as wide at the mouth as on the ground. It is laid down twice, the
  // second time at 0.6 of the width, which makes the middle brighter.
  const shaft = (half: number, opacity: number) =>
    fill(
      `M${sx - half * 0.44} ${mouth}H${sx + half * 0.44}L${sx + half} ${start + 20}Q${sx} ${start + 70} ${sx - half} ${start + 20}Z`,
      beam([stop(0, '#E8FFD8', opacity), stop(1, '#9AF0C8', opacity * 0.5)], 0, mouth, 0, start),
      { opacity: lights },
    );
  const half = wide * (isTall ? 0.5 : 0.32);
  const drawing =
    rect(
      -wide * 1.3,
      -high * 1.3,
      wide * 2.6,
      high * 2.6,
      beam(['#0A1034', '#22307A', '#5A6AB8'], 0, -high, 0, ground),
    ) +
    starlight(120, ground - 60, { time, top: -high, wide }) +
    disc(-wide * 0.62, -high * 0.76, 54, '#F4F0DC') +
    fill(
      `M${-wide * 1.3} ${ground + 20}Q${-wide * 0.5} ${ground - 110} 0 ${ground - 30}T${wide * 1.3} ${ground - 70}V${ground + 60}H${-wide * 1.3}Z`,
      '#22386A',
    ) +
    place(barn('#FFD27A'), { x: -wide * 0.52, y: ground + 24, scale: isTall ? 0.9 : 0.8 }) +
    rect(-wide * 1.3, ground, wide * 2.6, high * 2, beam(['#3E7A66', '#163A44'], 0, ground, 0, high)) +
    times(13, i => rect(-wide * 1.2 + i * wide * 0.2, ground + 6, 13, 66, '#A8B4D0', 4)) +
    rect(-wide * 1.3, ground + 20, wide * 2.6, 10, '#A8B4D0') +
    rect(-wide * 1.3, ground + 46, wide * 2.6, 10, '#A8B4D0') +
    // The others go on eating.
    [-0.86, 0.84]
      .map((x, i) =>
        (named('cow') ?? prey).draw({ x: x * wide, y: ground + high * 0.1, scale: 0.3 * (high / 560), flip: i > 0 }),
      )
      .join('') +
    disc(sx, start + 16, half * 0.96 * lights, '#C8FFD8', 44 * lights, { opacity: 0.4 }) +
    shaft(half, 0.5) +
    shaft(half * 0.6, 0.5) +
    times(6, i => {
      // Six rings run a sixth of a round apart. Each narrows from 0.96 to 0.44 of half on its way
      // up, as the light does, and has faded out at the mouth, so its jump back to the ground
      // isn't seen.
      const own = (now * 0.5 + i / 6) % 1;
      const r = half * mix(0.96, 0.44, own);
      return `<ellipse cx="${sx.toFixed(0)}" cy="${mix(start, mouth, own).toFixed(0)}" rx="${r.toFixed(0)}" ry="${(r * 0.13).toFixed(0)}" fill="none" stroke="#E8FFE0" stroke-width="6" opacity="${(0.55 * lights * (1 - own)).toFixed(2)}"/>`;
    }) +
    prey.draw({
      x: sx,
      y: py,
      scale: large,
      isAloft: lifts > 0.02,
      turn: mix(0, -16 * Math.sin(now * 1.5), Math.min(1, lifts * 4)),
      as: lifts > 0.02 && !prey.isPerson ? { gait: 'run', phase: (now * 0.9) % 1 } : undefined,
      pose: {
        face: 'shocked',
        arms: [
          [120, 150],
          [-120, -150],
        ],
        legs: [
          [40, -20],
          [-30, -50],
        ],
      },
    }) +
    many(lifts > 0 ? 22 : 0, 5, ({ between }) => {
      const own = (now * between(0.3, 0.6) + between(0, 1)) % 1;
      // The tufts draw in towards the middle as they rise, to half their distance at the top,
      // where they too have faded out.
      return line(
        `M${sx + between(-0.7, 0.7) * half * (1 - own * 0.5)} ${mix(start, mouth + 90, own)}q6 -14 0 -26`,
        '#8AC87A',
        6,
        {
          opacity: lights * (1 - own),
        },
      );
    }) +
    place(saucer(now, 0, 0), { x: sx, y: sy, scale: size, turn: 5 * Math.sin(now * 1.1) * comes + 14 * (1 - comes) }) +
    person +
    times(22, i =>
      line(
        `M${-wide * 1.05 + i * wide * 0.1} ${high * 1.06}q8 -40 ${20 + 10 * Math.sin(now * 3 + i) * lights} -${64 + (i % 3) * 22}`,
        '#10303C',
        12,
      ),
    );
  return framedAs(frame, drawing, {
    push: 0.08,
    at: [sx * 0.4, 0],
    shake: 2 * lights,
    glow:
      flare(sx, sy - 190 * size, 620 * size, '#B8FFD8', 0.5) +
      flare(sx, start - 60, half * 1.4, '#D8FFE0', 0.35 * lights) +
      haze(sx, start, half, 60, '#E8FFE0', 0.2 * lights),
  });
}
