/*
 * Shows sledges racing down a slope that falls to the right, by moving the snow marks and trees to
 * the left while the riders stay near the middle. One distance travelled drives that scenery, and
 * slope gives the ground's height for whatever stands on it. If the text tells of a crash, the
 * distance stops, the first rider and the obstacle vanish, and a heap of snow takes their place
 * with a head coming out of it. The time windows for this overlap on purpose and must be moved
 * together.
 */
import { shade } from '../../../../../art/lib/colour';
import { beam, clipTo } from '../../../../../art/lib/svg';
import { within } from '../../../easing';
import { disc, fill, line, many, mix, type Point, place, rect, times } from '../../kit';
import { postures } from '../../postures';
import { propOf, type Scene, type Shown } from '../../stage';
import { canvasOf, whole } from '../canvas';
import { extra, passerby } from '../kit';
import { heaven, skyFor } from '../sky/heaven';

/** Down a hill of snow on whatever slides, and often into something. */

const ANGLE = 17;
/**
 * Height lost per unit to the right, about 0.306: 100 units further is some 31 lower. Sledges are
 * turned by the same ANGLE, so they lie flat on the snow.
 */
const SINK = Math.tan((ANGLE * Math.PI) / 180);

const sled = (tone: string) =>
  line('M-150 -6H120Q176 -10 168 -66', '#8A5A34', 13) +
  line('M-110 -8V-44M30 -8V-44M110 -10V-46', '#6A4228', 9) +
  rect(-150, -60, 290, 20, tone, 6) +
  line('M-140 -50H130', shade(tone, 0.3), 4);

const CRASHES = /\b(?:crash\w*|hits?|into|bumps?|smash\w*)\b/;

export function sledding(scene: Scene): Shown {
  const { by, to, beat, time, seconds } = scene;
  const told = beat.told ?? '';
  const { wide, high, isTall } = canvasOf(scene);
  const now = time * seconds;
  const { tone } = skyFor(scene);
  const riders = by.slice(0, 3);
  // A lone rider gets two children for company if the text speaks of friends or a race. There are
  // never more than three, which the three offsets in lead depend on.
  const crowd =
    riders.length > 1
      ? riders
      : /\b(?:kids|children|friends|race|racing)\b/.test(told)
        ? [riders[0]!, extra('a little girl'), extra('a boy')]
        : riders;
  const goal = to.find(one => !one.isPerson);
  // Takes both something to hit and a word for hitting. "Into a snowdrift" is enough without a
  // goal, and a snowman then stands in as the target.
  const crashes = (goal !== undefined || /\b(?:snowman|trees?|snowdrifts?)\b/.test(told)) && CRASHES.test(told);
  const hit = crashes ? within(time, 0.62, 0.66) : 0;
  const after = within(time, 0.64, 0.86);
  // Fits a rider 470 high into the canvas by height or width, whichever is tighter; a group is
  // made smaller by a further 1.3.
  const size = Math.min((high * 0.92) / 470, (wide * 1.9) / 520) / (crowd.length > 1 ? 1.3 : 1);
  // Distance slid so far. In a crash it freezes at 0.64 of the time, so the scenery halts: a scene
  // of 10 seconds stops at 5760.
  const gone = Math.min(time, crashes ? 0.64 : 1) * seconds * 900;
  const ground = high * (isTall ? 0.3 : 0.36);
  const slope = (x: number, y = 0) => ground + x * SINK + y;
  const trees = many(11, 6, ({ between }, i) => {
    const span = wide * 3.2;
    // Wraps a tree around from the left edge to the right. The remainder of a negative number is
    // negative in JavaScript, hence the added span: with a span of 3200, -500 becomes 2700 and
    // then x 1100. The factor 0.55 makes trees pass more slowly than the snow, as distant things
    // do.
    const x = (((((i * span) / 11 + between(0, 80) - gone * 0.55) % span) + span) % span) - span / 2;
    const tall = between(240, 420);
    const y = slope(x, -30);
    return (
      fill(`M${x} ${y - tall}L${x + tall * 0.3} ${y}H${x - tall * 0.3}Z`, tone('#2E6A5A', 0.16)) +
      fill(
        `M${x} ${y - tall}L${x + tall * 0.14} ${y - tall * 0.54}L${x} ${y - tall * 0.62}L${x - tall * 0.14} ${y - tall * 0.54}Z`,
        '#FFFFFF',
      )
    );
  });
  const spray = (x: number, y: number, i: number) =>
    times(9, n => {
      // Each flake's phase runs from 0 to 1. The product part * (1 - part) lifts it into an arc,
      // highest at 0.5, and the spray disappears once the crash begins.
      const part = (now * 2.4 + n / 9 + i * 0.3) % 1;
      return disc(
        x - (120 + 260 * part) * size,
        y - (16 + 130 * part * (1 - part) * 3) * size + part * 30,
        (24 - 14 * part) * size,
        '#FFFFFF',
        undefined,
        { opacity: hit ? 0 : 0.9 - part * 0.7 },
      );
    });
  const stop: Point = [wide * 0.3, slope(wide * 0.3)];
  const team = crowd.map((one, i) => {
    const isLast = i === 0;
    const lead = crowd.length > 1 ? [0, -1, 1][i]! * wide * 0.42 : 0;
    // The one who crashes is led to just before the obstacle by 0.64. From then on the others
    // slide away to the right, the third by 1.5 widths and the second by 0.3.
    const base =
      isLast && crashes
        ? mix(-wide * 0.2, stop[0] - 150 * size, within(time, 0.3, 0.64))
        : lead +
          50 * Math.sin(now * 1.3 + i * 2) +
          (crashes && !isLast ? within(time, 0.64, 1) * wide * (i === 2 ? 1.5 : 0.3) : 0);
    // Riders in a group keep to lanes 60 apart, the first one highest at -60, with a small bounce
    // on top.
    const y = slope(base, (i - 1) * 60 * (crowd.length > 1 ? 1 : 0)) - 16 * Math.abs(Math.sin(now * 9 + i));
    // From here on the rider is drawn by head, coming out of the heap; keeping both would show the
    // same person twice.
    if (isLast && hit >= 1) return '';
    const person = one.draw({
      x: -20,
      y: one.isPerson ? -62 : -50,
      scale: Math.min(1, 470 / one.tall),
      isAloft: true,
      pose: {
        isAloft: true,
        legs: [
          [88, 70],
          [80, 62],
        ],
        arms:
          i % 2
            ? [
                [150, 168],
                [-150, -168],
              ]
            : [
                [70, 84],
                [60, 80],
              ],
        lean: i % 2 ? -12 : 8,
        face: isLast && crashes && time > 0.5 ? 'scream' : i % 2 ? 'cheer' : 'laugh',
        gaze: 0.9,
        wind: 0.9,
        wave: now * 2,
      },
    });
    return (
      spray(base, y, i) +
      place(person + sled(['#E8485E', '#3EA8C8', '#F7B83E'][i % 3]!), { x: base, y, turn: ANGLE, scale: size })
    );
  });
  // Whoever was in the way, and whoever is in there now.
  const target = goal?.thing ?? { name: 'snowman' as 'ball' };
  const tall = 430 * size;
  // The obstacle glides in from the right during the first 0.3 of the time: at 0.15 it is still
  // 0.6 widths away.
  const before = crashes
    ? place(propOf(target, tall), { x: stop[0] + (time < 0.3 ? wide * 1.2 * (1 - time / 0.3) : 0), y: stop[1] + 20 })
    : '';
  const heap =
    hit > 0
      ? fill(
          `M${stop[0] - 330 * size} ${stop[1] - 40}Q${stop[0] - 160 * size} ${stop[1] - 230 * size} ${stop[0]} ${stop[1] - 190 * size}Q${stop[0] + 190 * size} ${stop[1] - 250 * size} ${stop[0] + 340 * size} ${stop[1] + 130}Z`,
          '#FFFFFF',
        ) +
        fill(
          `M${stop[0]} ${stop[1] - 190 * size}Q${stop[0] + 190 * size} ${stop[1] - 250 * size} ${stop[0] + 340 * size} ${stop[1] + 130}L${stop[0] + 60} ${stop[1] + 30}Z`,
          '#D8E6F4',
        )
      : '';
  const first = crowd[0]!;
  // The clip hides everything below the snow line, so the body rises out of the snow and its lower
  // part doesn't show on the slope. It climbs 300 * size while after goes from 0 to 1.
  const head =
    hit >= 1
      ? `<g clip-path="${clipTo(`M-3000 -3000H3000V${Math.round(stop[1] - 30)}H-3000Z`)}">${first.draw({
          x: stop[0] - 10,
          y: stop[1] + size * (0.9 * first.tall - 300 * after),
          scale: size * 1.1,
          isAloft: true,
          pose: { ...postures.up(now, after), face: after > 0.8 ? 'laugh' : 'shocked', gaze: 0.3 },
        })}</g>` +
        (after > 0.3 && !goal?.isPerson
          ? place(
              fill('M-54 0H54V14H-54Z', '#2A2438') +
                rect(-36, -70, 72, 74, '#2A2438', 4) +
                rect(-36, -22, 72, 14, '#D8343A'),
              {
                x: stop[0] + 20 * size,
                y: stop[1] - first.tall * size * 0.62 * after + 20,
                scale: size * 1.2,
                turn: 14,
              },
            )
          : '')
      : '';
  const burst =
    hit > 0 && after < 1
      ? times(18, i => {
          // Fans the lumps over the upper half circle, from 0.06 to 0.94 of it. The squared term
          // in their height then pulls them back down.
          const a = -Math.PI * (0.06 + (0.88 * i) / 17);
          const far = high * 0.9 * after;
          return disc(
            stop[0] + Math.cos(a) * far,
            stop[1] - 120 + Math.sin(a) * far * 0.9 + 500 * after ** 2,
            (34 - 18 * after) * size,
            '#FFFFFF',
          );
        })
      : '';
  const snow =
    fill(
      `M-2600 ${slope(-2600)}L2600 ${slope(2600)}V3000H-2600Z`,
      beam(['#FFFFFF', '#BCD2EA'], 0, ground - 100, 0, high * 1.1),
    ) +
    times(9, i => {
      // The same wrapping as for the trees but at full speed, with each mark drawn parallel to the
      // slope: 130 across and about 40 down.
      const span = wide * 2.6;
      const x = (((((i * span) / 9 - gone) % span) + span) % span) - span / 2;
      return line(`M${x} ${slope(x, 60 + (i % 4) * 70)}l${130} ${130 * SINK}`, '#A8C4E2', 8, { opacity: 0.7 });
    });
  const fans = crashes
    ? ''
    : place(passerby(3).draw({ pose: postures.wave(now, 1), scale: size * 0.6 }), {
        x: wide * 1.2 - ((gone * 0.6) % (wide * 3)),
        y: slope(wide * 0.6, -60) - 100,
      });
  const flakes = many(34, 4, ({ between }) => {
    const own = (now * between(0.2, 0.5) + between(0, 1)) % 1;
    return disc(wide - own * wide * 2.2, between(-1, 0.8) * high + own * 200, between(3, 8), '#FFFFFF', undefined, {
      opacity: 0.8,
    });
  });
  // The order matters: reversing the team puts the first rider in front, and the heap covers the
  // lower part of the head's figure. The obstacle goes at the moment the rider does, when hit is
  // 1.
  return whole(
    heaven(scene, high * 0.4) +
      trees +
      fans +
      snow +
      (hit < 1 ? before : '') +
      team.reverse().join('') +
      head +
      heap +
      burst +
      flakes,
    time,
    0.04,
  );
}
