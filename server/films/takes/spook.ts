/*
 * Draws a ghost and lets it stand in for a person. One function draws the sheet from plain values
 * such as mood, eyes and hands, in units where it is 430 tall. The other takes the same placing
 * and pose that a person gets, turns them into those values, and hands back the drawing with the
 * places of the hands and head in the scene's coordinates.
 */
import { beam, group } from '../../../art/lib/svg';
import type { Bend } from '../people/limbs';
import type { MienName } from '../people/miens';
import { disc, fill, line, mix, type Point, place, times } from './kit';
import type { Put, Seen } from './stage';
import type { Cast } from './take';

/** A ghost as everybody draws one: a sheet with two holes, that floats. It is 430 tall, and its hem is on 0, 0. */
export interface Spook {
  x: number;
  y: number;
  scale?: number;
  now: number;
  /** What it feels, and where it looks: -1 to 1. */
  mood?: 'glad' | 'sad' | 'scared' | 'boo' | 'moved';
  eyes?: Point;
  /** Where its hands are, from its own 0, 0: the left one first. */
  hands?: readonly [Point | undefined, Point | undefined];
  lean?: number;
  opacity?: number;
}

const SHEET = ['#FFFFFF', '#D4E2FA', '#A8BEEC'];

export function spook({ x, y, scale = 1, now, mood = 'glad', eyes = [0, 0], hands, lean = 0, opacity = 0.9 }: Spook) {
  // Four scallops of 60 lead from 120 to -120, and their small steps up and down cancel out. The
  // body goes on from there, so another count or width would skew the sheet.
  const hem = times(4, i => {
    const step = 60;
    const own = 10 * Math.sin(now * 3 + i * 1.4);
    return `q${-step / 2} ${44 + own} ${-step} ${i % 2 ? 4 : -4}`;
  });
  const body = fill(
    `M120 -20${hem}Q-152 -170 -122 -290Q-96 -430 0 -430Q96 -430 122 -290Q152 -170 120 -20Z`,
    beam(SHEET, 0, -430, 0, 20),
  );
  // The side is -1 or 1. A hand without a target rests at 150 to its side and bobs a little.
  const arm = (side: number, to: Point | undefined, i: number) => {
    const [hx, hy] = to ?? [side * 150, -150 + 12 * Math.sin(now * 2 + i)];
    const shoulder: Point = [side * 96, -236];
    // Halfway between shoulder and hand, then a bit outwards and down, so that the arm sags like
    // cloth.
    const bend: Point = [(shoulder[0] + hx) / 2 + side * 10, (shoulder[1] + hy) / 2 + 26];
    return (
      line(`M${shoulder[0]} ${shoulder[1]}Q${bend[0]} ${bend[1]} ${hx} ${hy}`, '#D8E5FB', 46) +
      disc(hx, hy, 27, '#EEF4FF')
    );
  };
  // The mouth and the cheeks use this shift too, so the whole face turns with the gaze.
  const [ex, ey] = [eyes[0] * 22, eyes[1] * 12];
  const shaking = mood === 'scared' ? 3 * Math.sin(now * 60) : 0;
  const wide = mood === 'scared' ? 1.3 : mood === 'boo' ? 1.16 : 1;
  // The eyes are nearly shut for about a quarter of a second, once every 3.3 seconds.
  const blink = Math.sin(now * 1.9) > 0.97 ? 0.1 : 1;
  const eye = (side: number) =>
    mood === 'moved'
      ? line(`M${side * 42 + ex - 20} ${-306 + ey}q20 -26 40 0`, '#1E2244', 9)
      : disc(side * 42 + ex, -306 + ey, 17 * wide, '#1E2244', 25 * wide * blink) +
        disc(side * 42 + ex + 6, -316 + ey, 6 * wide, '#FFFFFF', 7 * blink);
  // All five mouths are built and one is picked. The tear of the sad one slides down by 50 and
  // starts again.
  const mouth = {
    glad: line(`M${ex - 18} ${-256 + ey}q18 18 36 0`, '#1E2244', 8),
    moved: line(`M${ex - 22} ${-258 + ey}q22 24 44 0`, '#1E2244', 8),
    sad:
      line(`M${ex - 18} ${-244 + ey}q18 -18 36 0`, '#1E2244', 8) +
      disc(ex + 54, -276 + ey + ((now * 40) % 50), 7, '#6AB0F0', 10),
    scared: disc(ex, -244 + ey, 22, '#1E2244', 30),
    boo: disc(ex, -244 + ey, 30, '#1E2244', 36) + disc(ex, -226 + ey, 18, '#E8688A', 14),
  }[mood];
  const cheeks =
    mood === 'glad' || mood === 'moved'
      ? disc(ex - 74, -268 + ey, 17, '#F8A8C0', 11, { opacity: 0.8 }) +
        disc(ex + 74, -268 + ey, 17, '#F8A8C0', 11, { opacity: 0.8 })
      : '';
  // Up to 8 either way. The shadow below does not get this shift, so it stays put while the ghost
  // rises and sinks.
  const float = mix(-8, 8, (Math.sin(now * 2.1) + 1) / 2);
  return (
    disc(x, y + 46 * scale, 110 * scale, '#0C0A20', 15 * scale, { opacity: 0.3 }) +
    group(
      { opacity },
      place(body + arm(-1, hands?.[0], 0) + arm(1, hands?.[1], 1) + eye(-1) + eye(1) + mouth + cheeks, {
        x: x + shaking,
        y: y + float,
        scale,
        turn: lean,
      }),
    )
  );
}

/** What others show with their face, as far as two holes can. */
// biome-ignore format: a line for each mood
const MOODS: Partial<Record<MienName, Spook['mood']>> = {
  sorrow: 'sad', crying: 'sad', sobbing: 'sad', guilty: 'sad', worry: 'sad', pain: 'sad', tired: 'sad',
  fear: 'scared', scream: 'scared', shocked: 'scared', surprise: 'scared',
  shout: 'boo', furious: 'boo', wicked: 'boo', angry: 'boo',
  love: 'moved', tender: 'moved', moved: 'moved', blush: 'moved', cheer: 'moved', laugh: 'moved', asleep: 'moved', shut: 'moved',
};
/**
 * Must match the height at which the sheet is drawn, from its hem to -430, or the scale below
 * comes out wrong.
 */
const HIGH = 430;

/**
 * The noun must be exactly one of these two words, and without a look it does not count.
 */
export const isSpook = ({ part, look }: Cast) => look !== undefined && /^(?:ghost|poltergeist)$/.test(part.noun);

/** A ghost wherever people are: it reaches for the same places, and has the same things in its hands. */
export function sheeted(cast: Cast, put: Put = {}): Seen {
  const { x = 0, y = 0, flip = false, turn = 0, opacity = 1, pose = {}, hands, holds } = put;
  // Brings the ghost to 520 for each unit of high: with high and scale both 1 this is 520 / 430,
  // about 1.21.
  const scale = ((put.scale ?? 1) * cast.high * 520) / HIGH;
  const side = flip ? -1 : 1;
  // The small share of x keeps ghosts that stand side by side from floating in step.
  const now = (pose.wave ?? 0) + x * 0.004;
  // Angles from below, of both halves of an arm.
  const bent = ([upper, lower = upper]: Bend): Point => {
    // An angle of 0 hangs straight down and 90 points outwards. With both at 90 the hand is at 96
    // + 124 = 220 to the side and at shoulder height, -236. A missing lower angle repeats the
    // upper one.
    const [a, b] = [(upper * Math.PI) / 180, (lower * Math.PI) / 180];
    return [
      side * (96 * Math.sign(upper || 1) + 62 * (Math.sin(a) + Math.sin(b))),
      -236 + 62 * (Math.cos(a) + Math.cos(b)),
    ];
  };
  const wanted = [0, 1].map((i): Point | undefined => {
    const to = hands?.[i];
    // An explicit place for a hand wins over the pose. It comes in scene coordinates and is
    // brought into the ghost's own: with x = 100 and scale 1.2, a hand at 220 becomes 100.
    if (to) return [(to[0] - x) / scale, (to[1] - y) / scale];
    const arm = pose.arms?.[i];
    return arm && bent(arm);
  });
  // Ordered from left to right, because spook wants the left hand first; a flipped ghost would
  // otherwise cross its arms. A single hand goes to the side it is on.
  const all = wanted.flatMap(to => (to ? [to] : [])).sort((a, b) => a[0] - b[0]);
  const [left, right] = all.length > 1 ? all : all[0] && all[0][0] < 0 ? [all[0], undefined] : [undefined, all[0]];
  // The way back into scene coordinates, with the same resting place of 150 to the side that spook
  // uses, so that things held meet the hand.
  const handAt = (to: Point | undefined, way: number): Point => [
    x + (to?.[0] ?? way * 150) * scale,
    y + (to?.[1] ?? -150) * scale,
  ];
  const near = handAt(wanted[0] ?? (side > 0 ? right : left), side);
  const far = handAt(wanted[1] ?? (side > 0 ? left : right), -side);
  // Faces that MOODS does not list, calm among them, become glad. The ghost is lifted by 26 of its
  // own units, so that it hovers above the ground.
  const drawing =
    spook({
      x,
      y: y - 26 * scale,
      scale,
      now,
      mood: MOODS[pose.face ?? 'calm'] ?? 'glad',
      eyes: [side * (pose.gaze ?? 0.3), (pose.nod ?? 0) / 16],
      hands: [left, right],
      lean: turn + side * (pose.lean ?? 0) * 0.6,
      opacity: 0.9 * opacity,
    }) +
    [near, far]
      .map((at, i) =>
        holds?.[i] ? place(holds[i].drawing, { x: at[0], y: at[1], scale: scale * 1.1, turn: holds[i].turn }) : '',
      )
      .join('');
  return { drawing, near: far, far: near, head: [x, y - 330 * scale], layers: () => ['', drawing, ''] };
}
