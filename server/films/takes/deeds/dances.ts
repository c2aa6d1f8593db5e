/*
 * Turns the clock into dances: a couple going round each other, a ring about something in the
 * middle, and a loose party. `dances` tells them apart by the doers and the words of the beat.
 * Ring and party place their dancers and hand each to `dancing`, which blends one pose of `MOVES`
 * into the next. The couple hangs on one shared angle instead, from which side, depth and facing
 * follow.
 */
import type { Bend, Pose } from '../../people/actor';
import { entwined, levelWith } from '../couples';
import { mix, type Point, shine, sway } from '../kit';
import type { Player, Put, Scene, Seen, Shown } from '../stage';
import { legsBetween } from './blows';
import { areTwo, pairOf } from './embraces';

/** Dances for one, for two, and for all who are there. */

/** Round each other: in the middle of a turn one hides the other, and is seen from behind. */
function waltzing(scene: Scene): Shown {
  const { time, seconds, beat } = scene;
  const two = pairOf(scene);
  const isSlow = /\b(?:slow\w*|old|gentl\w*|tender\w*)\b/.test(`${beat.told} ${two[0].told}`);
  const clock = time * seconds;
  const angle = clock * (isSlow ? 1.15 : 1.75) + 0.35;
  const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
  const low = Math.min(two[0].tall, two[1].tall);
  const lift = 7 * Math.abs(Math.sin(angle * 1.5));
  const at = (i: number) => (i ? 1 : -1) * cos * 104;
  const seen = two.map((one, i) => {
    const friend = two[1 - i]!;
    const x = at(i);
    const flip = x > 0;
    const way = flip ? -1 : 1;
    // The cosine puts the two on opposite sides and the sine says who is nearer. Its sign is
    // turned round for the second, so when one is before, the other is behind.
    const isBefore = (i ? -1 : 1) * sin > 0;
    // True from 60 to 120 degrees and again half a turn later, when both are within 52 of the
    // middle. The nearer one then shows their back without placed hands, and the two are simply
    // stacked, not entwined.
    const isCrossing = Math.abs(cos) < 0.5;
    const { legs, y } = levelWith(one, friend, 0.6);
    const step = 13 * Math.sin(angle * 3 + i * Math.PI);
    // Both reach for this one point, its height set by the shorter of the two, so that the hands
    // meet.
    const lead: Point = [0, -low * 0.76];
    const put: Put = {
      x,
      y: y - lift + (isBefore ? 12 : 0),
      flip,
      hands: isCrossing && isBefore ? undefined : [lead, [at(1 - i) - way * 30, -low * (i ? 0.68 : 0.5)]],
      pose: {
        legs: legs ?? [
          [9 + step, 3 + step * 0.4],
          [-9 - step, -5 - step * 0.6],
        ],
        lean: 2.5 * Math.sin(angle),
        gaze: isCrossing ? 0.2 : 2,
        isBehind: isCrossing && isBefore,
        face: 'tender',
        wind: 0.12,
        wave: clock * 0.6,
      },
    };
    return { isBefore, seen: one.act(put) };
  });
  const [back, front] = [seen.find(({ isBefore }) => !isBefore)!.seen, seen.find(({ isBefore }) => isBefore)!.seen] as [
    Seen,
    Seen,
  ];
  return {
    drawing: Math.abs(cos) < 0.5 ? back.drawing + front.drawing : entwined(back, front),
    view: { x: 0, y: -low * 0.6, zoom: mix(1.3, 1.55, scene.from(0, 1)) },
    isAlone: true,
  };
}

type Move = Pick<Pose, 'arms' | 'legs' | 'lean'>;
const arms = (far: Bend, near: Bend) => [far, near] as const;
/** Each is held for a beat; the next one is its opposite. */
const MOVES: readonly Move[] = [
  {
    arms: arms([150, 172], [-40, 60]),
    legs: [
      [22, -4],
      [-16, -8],
    ],
    lean: 7,
  },
  {
    arms: arms([40, -60], [-150, -172]),
    legs: [
      [16, 8],
      [-24, 6],
    ],
    lean: -7,
  },
  {
    arms: arms([100, 176], [-100, -176]),
    legs: [
      [30, -12],
      [-30, 12],
    ],
    lean: 0,
  },
  {
    arms: arms([70, 20], [-70, -20]),
    legs: [
      [12, 4],
      [-58, -110],
    ],
    lean: 5,
  },
  {
    arms: arms([112, 60], [-60, -150]),
    legs: [
      [56, -30],
      [-10, -6],
    ],
    lean: -5,
  },
];

/** Somebody in the middle of a dance of their own. */
export function dancing(one: Player, clock: number, { x = 0, y = 0, scale = 1, nth = 0 } = {}) {
  // Two beats to a unit of clock, and 1.3 more for each `nth`, so neighbours do not hop or change
  // together.
  const beats = clock * 2 + nth * 1.3;
  const [at, turn] = [Math.floor(beats), beats % 1];
  const hop = Math.abs(Math.sin(beats * Math.PI));
  if (!one.isPerson)
    return one.draw({
      x: x + 26 * Math.sin(beats * Math.PI),
      y: y - 34 * hop * Math.min(1, one.high + 0.3),
      scale: scale * (0.96 + 0.06 * hop),
      turn: 11 * Math.sin(beats * Math.PI),
      flip: Math.floor(beats / 4) % 2 === 1,
    });
  // The pose this beat ends on is the one the next begins with, so nothing jumps when `at` goes up
  // by one.
  const [a, b] = [MOVES[(at + nth) % MOVES.length]!, MOVES[(at + nth + 1) % MOVES.length]!];
  // The change is over after 1 / 1.8, about 0.56 of the beat, and the pose is held for the rest.
  // At 0.25, `part` is 0.45 and the eased `soft` about 0.43.
  const part = Math.min(1, turn * 1.8);
  const soft = part * part * (3 - 2 * part);
  return one.draw({
    x: x + 16 * Math.sin(beats * Math.PI * 0.5),
    y: y - 20 * hop * one.high,
    scale,
    flip: Math.floor((beats + nth) / 8) % 2 === 1,
    pose: {
      arms: legsBetween(a.arms, b.arms, soft),
      legs: legsBetween(a.legs, b.legs, soft),
      lean: mix(a.lean!, b.lean!, soft),
      face: (at + nth) % 4 ? 'grin' : 'laugh',
      gaze: 0.5 * sway(beats / 4),
      wind: 0.14,
      wave: beats / 2,
    },
  });
}

const LAMPS = ['#FF5AA8', '#5AD8FF', '#FFE05A', '#8AFF9A'];
/** Lights that go over the floor, where there are any. */
export const discoLights = ({ setting, time, seconds, isNight }: Scene) =>
  /\b(?:disco|club|party|prom|rave|concert|stage)\b/.test(setting) || (isNight && /\bparty\b/.test(setting))
    ? LAMPS.map((tone, i) => shine(520 * Math.sin(time * seconds * 1.1 + i * 1.7), -380 + 60 * i, 330, tone, 0.5)).join(
        '',
      )
    : '';

/** Everybody has their own way, and those behind are smaller. */
function partying(scene: Scene): Shown {
  const { by, to, time, seconds } = scene;
  const all = [...by, ...to.filter(one => one.isPerson && !by.includes(one))].slice(0, 7);
  const rows = all.map((one, i) => {
    const isBack = all.length > 3 && i % 2 === 1;
    const room = Math.min(250, 900 / all.length);
    return { one, i, x: (i - (all.length - 1) / 2) * room, y: isBack ? -70 : 20, scale: isBack ? 0.84 : 1 };
  });
  // Sorted for painting only: `i` dates from before, so each dancer keeps their own rhythm
  // wherever they end up in the list.
  const drawing = rows
    .sort((a, b) => a.y - b.y)
    .map(({ one, i, ...put }) => dancing(one, time * seconds, { ...put, nth: i }))
    .join('');
  // Two dancers with 400 as the tallest get 1.25 * 480 / 400 = 1.5. Small ones count as 260 at
  // least, and the zoom stops at 2.
  const tallest = Math.max(...all.map(({ tall }) => tall));
  return {
    drawing: drawing + discoLights(scene),
    view: {
      x: 0,
      y: -Math.max(200, tallest * 0.52),
      zoom: Math.min(2, (all.length < 3 ? 1.25 : 1.08) * (480 / Math.max(260, tallest))),
    },
    isAlone: true,
  };
}

/** Around what is in the middle. */
function circling(scene: Scene): Shown {
  const { by, to, time, seconds } = scene;
  const middle = to[0] ?? scene.others.find(one => !one.isPerson);
  // `length` is that of the list after the cut, so seven out of ten still spread evenly round the
  // ring.
  const rows = by.slice(0, 7).map((one, i, { length }) => {
    const angle = time * seconds * 0.9 + (i / length) * 2 * Math.PI;
    const near = Math.sin(angle);
    return { one, i, x: 400 * Math.cos(angle), y: -50 + 80 * near, scale: 0.86 + 0.12 * near, near };
  });
  // Called for the far half before the middle is painted and for the near half after it, so
  // dancers pass behind it and then in front.
  const placed = (isNear: boolean) =>
    rows
      .filter(({ near }) => near > 0 === isNear)
      .sort((a, b) => a.near - b.near)
      .map(({ one, i, x, y, scale }) => dancing(one, time * seconds, { x, y, scale, nth: i }))
      .join('');
  return {
    drawing: placed(false) + (middle?.draw({ y: -50 }) ?? '') + placed(true),
    view: { x: 0, y: -250, zoom: 1.05 },
    isAlone: true,
  };
}

export const dances = {
  dance: [
    {
      when: (scene: Scene) => scene.by.length > 2 && /\b(?:a?round|in a (?:circle|ring))\b/.test(scene.beat.told ?? ''),
      play: circling,
    },
    { when: areTwo, play: waltzing },
    { when: ({ by }: Scene) => by.length > 0, play: partying },
  ],
} satisfies import('.').Deeds;
