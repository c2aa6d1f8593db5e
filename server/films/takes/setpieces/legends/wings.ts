/*
 * Draws a flying dragon in two layers with room for a rider between them. The back layer holds the
 * far wing, tail, body, head and legs, and the front layer is the near wing alone. The one clock
 * drives wings, tail, neck and rider, so they move together without stored state. The dragon is
 * drawn facing left, and ridden mirrors both layers to make it fly to the right.
 */
import { shade } from '../../../../../art/lib/colour';
import type { Thing } from '../../../../../art/things/drawn';
import { fill, line, mix, place, times } from '../../kit';
import type { Player } from '../../stage';
import { dragonHead, scalesOf } from './dragon';

/** A dragon in the air, seen from its side. It flies to the left. */

/** From its shoulder at 0, 0: `up` is 1 above its back, and -1 below its belly. */
function wing(up: number, skin: string, bone: string) {
  // Heights are scaled by up, so one outline serves the whole beat. Level wings would collapse
  // into a line, and the extra term lifts that line by 20. A joint at -250 stays there for up 1,
  // comes to -20 for up 0 and to about 72 for up -0.34. Points at the root skip this and stay
  // fixed on the shoulder.
  const at = (x: number, y: number) => `${x} ${(y * up - 20 * (1 - Math.abs(up))).toFixed(1)}`;
  const web = `M-40 -10L${at(40, -250)}L${at(420, -350)}Q${at(320, -250)} ${at(330, -150)}Q${at(250, -190)} ${at(240, -60)}Q${at(180, -110)} 170 20L60 30Z`;
  return (
    fill(web, skin) +
    line(`M${at(40, -250)}L${at(330, -150)}M${at(40, -250)}L${at(240, -60)}M${at(40, -250)}L150 16`, bone, 9) +
    line(`M-20 0L${at(40, -250)}L${at(420, -350)}`, bone, 24) +
    place(fill('M-10 6L4 -44L18 8Z', '#F4E6C4'), {
      x: 40,
      y: -250 * up - 20 * (1 - Math.abs(up)),
      turn: up > 0 ? -20 : 160,
    })
  );
}

/** Some 1000 long; whoever rides it sits at `SADDLE`. */
const SADDLE = [-92, -92] as const;
/**
 * The sine is brought to 0 to 1 and then to -0.34 to 1, so the wing rises far but dips only a
 * little below the body. One beat takes about two seconds.
 */
const beatAt = (clock: number) => mix(-0.34, 1, (Math.sin(clock * 3.2) + 1) / 2);
/** The wing that hides the legs of whoever sits there. */
function dragonBefore(one: Thing, clock: number) {
  const { dark, light } = scalesOf(one);
  return place(wing(beatAt(clock), dark, light), { x: 20, y: -40, scale: 1.3 });
}
function dragonBehind(one: Thing, clock: number) {
  const scales = scalesOf(one);
  const { coat, dark, belly, horn } = scales;
  // The same beat as the near wing; the factor 0.94 below keeps the far one slightly flatter, so
  // that they don't cover each other exactly.
  const up = beatAt(clock);
  const sway = 16 * Math.sin(clock * 2.1);
  const leg = (x: number, y: number, tone: string) =>
    fill(`M${x} ${y}c30 50 90 60 140 50l14 26c-70 16 -160 6 -210 -40Z`, tone) +
    times(3, i => fill(`M${x + 146 + i * 10} ${y + 52 + i * 10}l30 4l-26 12Z`, horn));
  // Far parts come first and the near legs last. Sway enters the tail with changing signs, which
  // makes it bend instead of shifting as a whole, while neck and head share sway * 0.4 and so stay
  // joined.
  return (
    place(wing(up * 0.94, shade(dark, 0.2), dark), { x: -120, y: -56, scale: 1.2 }) +
    leg(96, 40, dark) +
    // Its tail goes on behind it.
    fill(
      `M150 -60C300 -80 380 ${10 + sway} 480 ${-10 - sway}C540 ${-24 - sway} 590 ${-50 - sway} 640 ${-44 - sway}C580 ${-10 - sway} 530 ${40 - sway} 460 ${46 - sway}C350 ${60 + sway} 260 70 150 66Z`,
      coat,
    ) +
    place(fill('M-20 -10L96 -54L60 -4L104 40L-20 16Z', horn), { x: 620, y: -38 - sway, turn: -8 }) +
    times(7, i =>
      place(fill('M-22 12L8 -42L24 12Z', horn), {
        x: -60 + i * 66,
        y: -88 + (i > 2 ? (i - 2) * 12 : 0),
        turn: 8 + i * 3,
      }),
    ) +
    fill(
      'M-230 -40C-170 -120 -40 -116 90 -92C180 -76 240 -40 220 10C200 70 60 110 -80 92C-190 78 -270 30 -230 -40Z',
      coat,
    ) +
    fill('M-250 0C-200 70 -90 100 40 86C120 76 190 50 216 14C160 34 60 50 -60 36C-150 26 -210 0 -236 -36Z', belly) +
    times(6, i => line(`M${-190 + i * 62} ${28 + (i > 0 ? 14 : 0)}q10 24 -2 ${36 + i * 2}`, shade(belly, 0.2), 5)) +
    // Neck and head.
    fill(
      `M-130 -96C-220 -130 -260 ${-190 + sway * 0.4} -330 ${-210 + sway * 0.4}L-350 ${-70 + sway * 0.4}C-300 -50 -270 20 -180 60Z`,
      coat,
    ) +
    fill(
      `M-350 ${-74 + sway * 0.4}C-300 -50 -280 30 -190 60L-150 40C-230 0 -250 -70 -330 ${-116 + sway * 0.4}Z`,
      belly,
    ) +
    times(3, i => place(fill('M-20 12L8 -40L24 12Z', horn), { x: -186 - i * 46, y: -124 - i * 30, turn: 30 })) +
    place(dragonHead(scales, { gaze: -0.6, isGlad: true }), { x: -316, y: -150 + sway * 0.4, scale: 0.66 }) +
    leg(60, 56, coat) +
    leg(-150, 56, coat)
  );
}

const WAVES = /\b(?:wav(?:es?|ing)|cheer\w*|laugh\w*)\b/i;
/** On its way to the right, with whoever rides it; some 1000 long, around 0, 0. */
export function ridden(dragon: Thing, rider: Player | undefined, clock: number, told: string) {
  // The seat is measured on the dragon that faces left. The rider isn't mirrored along with it, so
  // x changes its sign when used: -92 becomes 92.
  const [x, y] = SADDLE;
  // A rider 500 tall is drawn at 0.68, and from about 415 downwards the cap of 0.82 holds.
  const size = rider ? Math.min(0.82, 340 / rider.tall) : 1;
  const isWaving = WAVES.test(told);
  const up = 16 * Math.sin(clock * 9);
  // The rider bobs at the same rate as the wings and is lowest when these are highest. Change both
  // rates together, or the rider comes loose from the beat.
  const seen = rider?.draw({
    x: -x,
    y: y - 8 + 5 * Math.sin(clock * 3.2),
    scale: size,
    isAloft: true,
    pose: {
      isAloft: true,
      face: isWaving ? 'cheer' : 'glad',
      gaze: 0.7,
      lean: 8,
      legs: [
        [62, -8],
        [50, -22],
      ],
      arms: isWaving
        ? [
            [60, 84],
            [-128, -172 + up],
          ]
        : [
            [66, 88],
            [48, 80],
          ],
      wind: 0.8,
      wave: clock,
    },
  });
  // The order puts the rider in front of the body and behind the near wing. With no rider, the
  // dragon flies alone.
  return (
    place(dragonBehind(dragon, clock), { flip: true }) +
    (seen ?? '') +
    place(dragonBefore(dragon, clock), { flip: true })
  );
}
