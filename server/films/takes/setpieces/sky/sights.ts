/*
 * Renders single frames of three scenes: a look through a glass, a giant hand lifting its prey,
 * and a beam rising from an object. Each exported function turns the share of the scene that has
 * passed into seconds, derives its movements from both, and joins SVG strings from back to front,
 * since later strings cover earlier ones. The first has two shots and borrows the planet from the
 * space scenes when it has nothing else to show; the other two set their own exact view.
 */
import { beam, lamp, stop } from '../../../../../art/lib/svg';
import { framed } from '../../framing';
import { cut, disc, fill, line, many, mix, place, rect, shine, starlight, times } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { canvasOf, middleFor, whole } from '../canvas';
import { world } from './space';

/** What one looks up at, or looks for, with whoever sees it. */

/** It opens, and looks back. */
function eye(r: number, now: number, open: number) {
  // A quadratic curve rises only halfway to its control point: with r 100 and open 1, lid is 94,
  // the control point lies at 159.8 and the lid peaks at about 80.
  const lid = r * 0.94 * open;
  const outline = `M${-r * 1.5} 0Q0 ${-lid * 1.7} ${r * 1.5} 0Q0 ${lid * 1.7} ${-r * 1.5} 0Z`;
  const [dx, dy] = [r * 0.12 * Math.sin(now * 1.9), r * 0.06 * Math.cos(now * 1.3)];
  return (
    disc(0, 0, r * 2.4, '#5E2A3E') +
    times(5, i =>
      line(
        `M${-r * 1.7} ${-r * (0.1 + i * 0.22)}Q0 ${-lid * 1.5 - r * (0.5 + i * 0.24)} ${r * 1.7} ${-r * (0.1 + i * 0.22)}`,
        '#451C30',
        r * 0.06,
      ),
    ) +
    cut(
      outline,
      rect(-r * 2, -r * 2, r * 4, r * 4, '#F6EBDC') +
        disc(dx, dy, r * 0.74, '#D8862E') +
        times(22, i =>
          place(fill(`M0 0L${r * 0.72} ${-r * 0.04}V${r * 0.04}Z`, i % 2 ? '#F7C65A' : '#B85A1E'), {
            x: dx,
            y: dy,
            turn: i * 16.4,
          }),
        ) +
        disc(dx, dy, r * 0.34, '#0A0610', r * 0.58) +
        disc(dx - r * 0.2, dy - r * 0.3, r * 0.11, '#FFFFFF'),
    ) +
    line(outline, '#2E0E1E', r * 0.07)
  );
}

/** They bend to the glass; and in that circle is what nobody has expected there. */
export function scope(scene: Scene): Shown {
  const { by, to, what, time, seconds, from, beat } = scene;
  const now = time * seconds;
  const { wide, high, isTall } = canvasOf(scene);
  const one = by[0];
  // The first shot needs somebody to bend down; with by empty the circle is shown from the start.
  if (time < 0.36 && one) {
    const size = 520 / one.tall;
    const bend = from(0.06, 0.18);
    const glass = what?.draw({ x: 190, y: 40, scale: 430 / what.tall }) ?? '';
    return {
      drawing:
        glass +
        one.draw({
          x: -70,
          y: 50,
          scale: size,
          pose: {
            lean: 15 * bend,
            nod: 8 * bend,
            gaze: 0.9,
            face: 'thinking',
            arms: [
              [60, 100],
              [-14, -6],
            ],
          },
        }),
      view: framed(scene, { left: -280, right: 420, high: 680, fill: 1, push: 0.3 }),
      isAlone: true,
    };
  }
  // The second shot gets its own clock, 0 at 0.36 and 1 at the end; time 0.68 gives 0.5.
  const own = (time - 0.36) / 0.64;
  const r = Math.min(wide, high) * 0.93;
  // The searching swings die out when own reaches 1 / 2.4, about 0.42; from then on the sight
  // stays centred.
  const [x, y] = [
    r * 0.2 * Math.cos(own * 7) * (1 - Math.min(1, own * 2.4)),
    r * 0.16 * Math.sin(own * 9) * (1 - Math.min(1, own * 2.4)),
  ];
  const thing = to[0];
  // Lids part between own 0.16 and 0.36, then drop to a tenth for one blink between 0.66 and 0.72.
  const open = Math.min(1, Math.max(0, (own - 0.16) / 0.2)) * (own > 0.66 && own < 0.72 ? 0.1 : 1);
  const isEye = /\beyes?\b/i.test(beat.told ?? '') && !thing?.isPerson;
  // An eye comes first, then whatever is in to, then a planet. The floor of 0.02 keeps the lid
  // outline from collapsing into a line. A thing's longer side becomes 1.3 r, so it fits the
  // circle whichever way it is long.
  const seen = isEye
    ? place(eye(r * 0.5, now, Math.max(0.02, open)), { scale: 1 + own * 0.15 })
    : thing
      ? thing.draw({
          y: Math.min(thing.tall, (r * 1.3 * thing.tall) / Math.max(thing.wide, thing.tall)) * 0.5,
          scale: (r * 1.3) / Math.max(thing.wide, thing.tall),
          isAloft: true,
          pose: {
            face: 'glad',
            gaze: 0,
            arms: [
              [14, 6],
              [-128, -172 + 24 * Math.sin(now * 10)],
            ],
          },
        })
      : world(r * 0.5, beat.told, now);
  // Two subpaths under the even-odd rule: the big square is filled and the circle inside it stays
  // open, which hides what is drawn beyond the rim. It has to come after the sky and the sight.
  const hole = `M-2000 -2000H2000V2000H-2000ZM${-r} 0A${r} ${r} 0 1 0 ${r} 0A${r} ${r} 0 1 0 ${-r} 0Z`;
  const drawing =
    rect(-1600, -1600, 3200, 3200, beam(['#0A0A2A', '#2A1E5A', '#12123A'], 0, -r, 0, r)) +
    starlight(120, r, { time, top: -r, wide: r }) +
    place(shine(0, 0, r * 0.9, '#8A7AE0', 0.4) + seen, { x, y }) +
    disc(0, 0, r, lamp([stop(0, '#000000', 0), stop(0.78, '#000000', 0), stop(1, '#000000', 0.85)], 0, 0, r)) +
    `<path d="${hole}" fill="#050308" fill-rule="evenodd"/>` +
    line(`M${-r} 0H${-r * 0.9}M${r * 0.9} 0H${r}M0 ${-r}V${-r * 0.9}M0 ${r * 0.9}V${r}`, '#D8C8A0', 4, {
      opacity: isTall ? 0.7 : 0.6,
    });
  return whole(drawing, own, 0.08);
}

/** Out of the clouds, as large as a house; it takes what it wants between two fingers. */
export function hand(scene: Scene): Shown {
  const { to, by, time, seconds, from, top, side } = scene;
  const now = time * seconds;
  const isTall = top > 1000;
  const prey = to[0]!;
  const size = Math.min(1, (isTall ? 380 : 270) / prey.tall, 460 / prey.wide);
  const [wide, tall] = [prey.wide * size, prey.tall * size];
  // Reach, grip and lift follow one another without overlap, with a short hold from 0.52 to 0.56.
  const [down, grip, up] = [from(0.08, 0.44), from(0.44, 0.52), from(0.56, 0.98)];
  const sky = -top - 60;
  // The inner mix lowers the hand, the outer one raises it. Up stays 0 until the descent is done,
  // so the two never pull against each other.
  const y = mix(mix(sky - 200, -tall * 0.72, down), -top * 0.62, up);
  // Distance from the middle to each finger: for a prey drawn 200 wide it closes from 190 to 96, 4
  // inside the edge, so the fingers seem to press.
  const gap = mix(wide * 0.5 + 90, wide * 0.5 - 4, grip);
  const skin = ['#F0BE98', '#D89A78', '#B87A5E'] as const;
  const arm =
    fill(`M-130 -1900L-150 -330Q-190 -240 ${-gap - 60} -190H${gap + 60}Q190 -240 150 -330L130 -1900Z`, skin[0]) +
    fill(`M40 -1900L30 -330Q60 -240 ${gap * 0.4} -190H${gap + 60}Q190 -240 150 -330L130 -1900Z`, skin[1]);
  // The sign of dir mirrors the shape. The back finger is darker and has no nail; it is drawn
  // before the prey and the other one after, which puts the prey between them.
  const finger = (dir: number, back: boolean) =>
    fill(
      `M${dir * (gap + 62)} -230Q${dir * (gap + 118)} -90 ${dir * (gap + 64)} 10Q${dir * (gap + 30)} 66 ${dir * gap} 40Q${dir * (gap - 18)} 10 ${dir * gap} -40Q${dir * (gap + 30)} -120 ${dir * (gap - 30)} -210Z`,
      back ? skin[2] : skin[1],
    ) +
    (back
      ? ''
      : fill(
          `M${dir * (gap + 4)} 34Q${dir * (gap + 24)} 8 ${dir * (gap + 40)} 30Q${dir * (gap + 26)} 54 ${dir * (gap + 4)} 34Z`,
          '#FBE4D4',
        ));
  const cloud = (cy: number, tone: string, seed: number) =>
    many(15, seed, ({ between }, i) =>
      disc(
        between(-1.1, 1.1) * side + 14 * Math.sin(now + i),
        cy + between(-60, 70),
        between(120, 240),
        tone,
        between(60, 110),
      ),
    );
  const people = by.slice(0, 2).map((one, i) =>
    one.draw({
      x: (i ? 1 : -1) * side * 0.62,
      y: 70,
      flip: i > 0,
      scale: Math.min(0.9, 430 / one.tall),
      pose: {
        face: 'shocked',
        nod: -14,
        gaze: 0.9,
        lean: -6,
        arms: [
          [60, 130],
          [-50, -120],
        ],
      },
    }),
  );
  // When the hand is lowest, y + tall * 0.72 is 0, within 10 of where the prey stood, so it goes
  // from standing to hanging without a great leap. Its shadow shrinks as it rises.
  return {
    drawing:
      cloud(sky + 150, '#C8CCE0', 3) +
      disc(0, 16, wide * 0.5 * (1 - up * 0.7) + 30, '#10101E', 20, { opacity: 0.3 }) +
      place(arm + finger(1, true), { x: 0, y }) +
      prey.draw({
        y: up > 0 ? y + tall * 0.72 : 10,
        scale: size,
        isAloft: true,
        turn: up > 0 ? 7 * Math.sin(now * 3) * (1 - up * 0.4) : 0,
        pose: {
          face: down > 0.6 ? 'scream' : 'shocked',
          arms: [
            [120, 160],
            [-120, -160],
          ],
          legs: [
            [20 + 20 * Math.sin(now * 9), 0],
            [-20, -30],
          ],
        },
      }) +
      place(finger(-1, false), { y }) +
      cloud(sky + 60, '#F4F4FC', 6) +
      people.join(''),
    view: { x: 0, y: middleFor(top), zoom: mix(1, 1.04, time), isExact: true },
    isAlone: true,
  };
}

/** From its top into the stars: one can see that from everywhere. */
export function beacon(scene: Scene): Shown {
  const { to, by, time, seconds, from, top, side } = scene;
  const now = time * seconds;
  const isTall = top > 1000;
  const source = to[0];
  // Fits the source by width and height, enlarging small ones too; with no source the beam starts
  // at ground level.
  const size = source ? Math.min((side * 1.25) / source.wide, (isTall ? 620 : 400) / source.tall) : 1;
  const peak = source ? -source.tall * size : 0;
  // The trembling fades just as the light comes on: the two overlap between 0.34 and 0.42.
  const [shakes, on] = [from(0.08, 0.2) * (1 - from(0.36, 0.42)), from(0.34, 0.46)];
  const wide = 70 * on * (1 + 0.06 * Math.sin(now * 21));
  const people = by.slice(0, 3).map((one: Player, i) =>
    one.draw({
      x: -side * 0.6 + i * 170,
      y: 110,
      scale: Math.min(0.8, 380 / one.tall),
      pose: { isBehind: true, nod: -14 * on, wind: 0.5 * on, wave: now },
    }),
  );
  return {
    drawing:
      rect(-3000, -3000, 6000, 6000, '#0A0A28', 0, { opacity: 0.45 }) +
      (source?.draw({ x: 5 * Math.sin(now * 60) * shakes, y: 20, scale: size }) ?? '') +
      fill(`M${-wide * 0.7} ${peak + 40}L${-wide} ${-top - 400}H${wide}L${wide * 0.7} ${peak + 40}Z`, '#BFF4FF', {
        opacity: 0.95,
      }) +
      fill(
        `M${-wide * 0.3} ${peak + 40}L${-wide * 0.45} ${-top - 400}H${wide * 0.45}L${wide * 0.3} ${peak + 40}Z`,
        '#FFFFFF',
      ) +
      people.join(''),
    glow:
      shine(0, peak, 560 * on, '#7AE0FF', 0.9) +
      shine(0, -top, 760 * on, '#7AE0FF', 0.7) +
      times(4, i => {
        // Four rings a quarter cycle apart climb from the peak to the top edge. Each fades to
        // nothing as own nears 1, so its jump back to the start goes unseen. At now 1 the first
        // stands at 0.7, the second at 0.95, the third at 0.2.
        const own = (now * 0.7 + i / 4) % 1;
        return `<ellipse cx="0" cy="${mix(peak, -top, own).toFixed(0)}" rx="${(60 + 190 * own).toFixed(0)}" ry="${(14 + 34 * own).toFixed(0)}" fill="none" stroke="#DFFBFF" stroke-width="9" opacity="${(on * (1 - own)).toFixed(2)}"/>`;
      }),
    view: { x: 6 * Math.sin(now * 47) * shakes, y: middleFor(top), zoom: mix(1, 1.05, time), isExact: true },
    isAlone: true,
  };
}
