/*
 * Stages two arrivals of trouble: somebody stepping out of an opened thing, and somebody breaking
 * through ice. Each splits the scene's time into overlapping or successive ramps from 0 to 1 and
 * derives positions, poses and opacity from them, so the order of events rests on those ramp
 * limits. The layers are joined from back to front, and the returned view is framed around what
 * was drawn.
 */
import { isBeast, stepOf } from '../../deeds/animals/bodies';
import { magicOf } from '../../deeds/matter/magic';
import { framed } from '../../framing';
import { disc, fill, line, many, mix, rect, shine, times } from '../../kit';
import { opened } from '../../opening';
import type { Player, Scene, Shown } from '../../stage';

/** What comes out where nobody has expected it, and who goes in without wanting to. */

/** The door opens by itself, there is light behind it, and out of that comes somebody. */
export function emerging(scene: Scene): Shown {
  const { by, to, time, seconds, from, top } = scene;
  const now = time * seconds;
  const [one, vessel] = [by[0]!, to[0]!];
  // The opening follows the player's height with 15 percent to spare, within limits. For a player
  // 700 tall it is 805 when top exceeds 1000 and 640 otherwise; it never falls below 620.
  const tall = Math.max(620, Math.min(top > 1000 ? 900 : 640, one.tall * 1.15));
  const open = from(0.08, 0.34);
  const colour = magicOf(scene) === '#8AD4FF' ? '#FFEBB0' : magicOf(scene);
  const { drawing, wide } = opened(
    vessel.thing!,
    tall,
    open,
    rect(-500, -1100, 1000, 1160, colour) + rect(-300, -1100, 600, 1160, '#FFFFFF', 0, { opacity: 0.7 }),
  );
  // Begins just after open has finished at 0.34, so nobody walks through a door that is still
  // moving.
  const walk = from(0.36, 0.8);
  // Fitted to the opening first, then grown from 0.82 to 1.08 during the walk; together with the
  // shift down and to the right this reads as coming nearer.
  const size = Math.min(1, (tall * 0.86) / one.tall, 760 / one.wide) * mix(0.82, 1.08, walk);
  const x = mix(0, 150, walk);
  const put = { x, y: mix(4, 110, walk), scale: size, opacity: Math.min(1, walk * 7) };
  const greets = from(0.82, 0.9);
  // The second factor brings the stride to rest by 0.82, just when greets starts, so the raised
  // arm is not mixed with walking.
  const swing = Math.sin(walk * 22) * (1 - from(0.78, 0.82));
  // For a beast, put goes in twice: stepOf gets it to work out the step, and spreading it last
  // makes its position, scale and opacity win.
  const body = isBeast(one)
    ? one.draw({ ...stepOf(one, walk * 700, false, put), ...put })
    : one.draw({
        ...put,
        pose: {
          legs: [
            [24 * swing, 8],
            [-24 * swing, -16],
          ],
          arms: [
            [-18 * swing + 12, 10],
            [18 * swing - 12 - 40 * greets, -10 - 60 * greets],
          ],
          gaze: mix(0.2, 0.8, greets),
          face: greets > 0.3 ? 'surprise' : 'calm',
          wind: 0.2,
          wave: now,
        },
      });
  const others = scene.others
    .filter((each: Player) => each.isPerson)
    .slice(0, 2)
    .map((each, i) =>
      each.draw({
        x: -wide * 0.5 - 170 - i * 150,
        y: 80,
        scale: Math.min(1, 480 / each.tall),
        pose: {
          gaze: 0.9,
          face: walk > 0.1 ? 'shocked' : 'calm',
          lean: -8 * Math.min(1, walk * 4),
          arms: [
            [60, 140],
            [-40, -120],
          ],
        },
      }),
    );
  return {
    drawing:
      fill(`M${-wide * 0.34} 0H${wide * 0.34}L${wide * (0.4 + open)} 700H${-wide * (0.4 + open)}Z`, colour, {
        opacity: 0.5 * open,
      }) +
      drawing +
      body +
      others.join(''),
    glow: shine(0, -tall * 0.5, tall * (0.4 + 0.36 * open), colour, 0.5 * open),
    view: framed(scene, {
      left: -wide * 0.5 - (others.length ? 330 : 190),
      right: Math.max(wide * 0.5 + 190, 150 + one.wide * size * 0.6),
      high: tall * 1.1,
      fill: 1,
      push: 0.08,
    }),
    isAlone: true,
  };
}

/** First a sound, then a line, then many; and then there is only a hat. */
export function icebreak(scene: Scene): Shown {
  const { by, time, seconds, from, top } = scene;
  const now = time * seconds;
  const one = by[0]!;
  // The gap from 0.56 to 0.6 is a held breath: the cracks are complete and the fall has not begun.
  const [cracks, falls] = [from(0.16, 0.56), from(0.6, 0.74)];
  const size = Math.min(1.05, 540 / one.tall, 700 / one.wide);
  const rays = times(11, i => {
    const a = (i / 11) * 6.283 + 0.3;
    // Every third ray starts at once and the others lag by 0.12 or 0.24. At cracks 0.5 the lengths
    // are about 306, 249 and 193; the factor 1.3 lets even the slowest reach the full 470, since
    // 1.3 - 0.24 is above 1.
    const far = 470 * Math.min(1, cracks * 1.3 - (i % 3) * 0.12);
    if (far <= 0) return '';
    // The vertical part is scaled by 0.3 so that the circle of cracks lies flat on the ice around
    // y 74.
    const at = (part: number, bend: number) =>
      `${(Math.cos(a + bend) * far * part).toFixed(0)} ${(74 + Math.sin(a + bend) * far * part * 0.3).toFixed(0)}`;
    const d = `M0 74L${at(0.3, 0.2)}L${at(0.62, -0.12)}L${at(1, 0.1)}M${at(0.62, -0.12)}L${at(0.9, -0.4)}`;
    return line(d, '#1E4E86', 10) + line(d, '#FFFFFF', 3);
  });
  const hole =
    falls > 0
      ? `<ellipse cx="0" cy="80" rx="${(250 * falls).toFixed(0)}" ry="${(66 * falls).toFixed(0)}" fill="#123A66"/><ellipse cx="0" cy="88" rx="${(226 * falls).toFixed(0)}" ry="${(52 * falls).toFixed(0)}" fill="#0A2748"/>`
      : '';
  // The pieces ride just inside the rim of the hole, 240 and 64 against its radii of 250 and 66,
  // and must grow with the same falls.
  const floes = times(7, i => {
    const a = (i / 7) * 6.283;
    return falls > 0
      ? fill('M-44 0L-20 -20L34 -14L46 8L0 18Z', '#DDEEFF', {
          transform: `translate(${(Math.cos(a) * 240 * falls).toFixed(0)} ${(82 + Math.sin(a) * 64 * falls).toFixed(0)}) rotate(${(i * 40 + 9 * Math.sin(now * 2 + i)).toFixed(0)})`,
        })
      : '';
  });
  // At the end 62 percent of the drawn height is below the ice. A player 500 tall is drawn at 525
  // and sinks by about 326.
  const sunk = one.tall * size * 0.62 * falls;
  const scared = cracks > 0.2;
  const body = one.draw({
    y: 70 + sunk,
    scale: size,
    isAloft: falls > 0,
    turn: scared ? 3 * Math.sin(now * 12) * (1 - falls) : 0,
    as: { gait: 'stand', phase: 0 },
    pose: {
      face: falls > 0.5 ? 'scream' : scared ? 'shocked' : 'calm',
      nod: scared && !falls ? 15 : -6 * falls,
      arms: scared
        ? [
            [84 + 16 * Math.sin(now * 9), 96],
            [-84 + 16 * Math.sin(now * 9), -96],
          ]
        : undefined,
      legs:
        scared && !falls
          ? [
              [19, 6],
              [-19, -6],
            ]
          : undefined,
    },
  });
  // Cutting the body at y 96 is what makes sinking look like going under, as the hole is painted
  // behind it. Before the fall the feet are at 70 and need no cut. The floes and drops come later
  // and so pass in front of the body.
  return {
    drawing:
      rays +
      hole +
      `<clipPath id="above-ice"><path d="M-3000 -3000H3000V${96}H-3000Z"/></clipPath>${falls > 0 ? `<g clip-path="url(#above-ice)">${body}</g>` : body}` +
      floes +
      many(falls > 0 ? 30 : 0, 5, ({ between }) => {
        // Drops start just after the fall does, at 0.61, and with speeds of 3 to 5 are done
        // between 0.81 and 0.94. The half sine throws them up and back while the opacity runs out
        // to 0, so they leave nothing behind.
        const own = Math.min(1, Math.max(0, (time - 0.61) * between(3, 5)));
        return disc(
          between(-260, 260) * own,
          70 - Math.sin(own * Math.PI) * between(120, 420),
          between(6, 17),
          '#BFE4FF',
          undefined,
          { opacity: 1 - own },
        );
      }),
    view: framed(scene, { left: -430, right: 430, high: top > 1000 ? 700 : 660, fill: 1, push: 0.06 }),
    isAlone: true,
  };
}
