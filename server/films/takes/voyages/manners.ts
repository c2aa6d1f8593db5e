import { soft } from '../../easing';
import type { Posture } from '../../people/figure';
import { speaking } from '../../people/miens';
import { mix, type Point } from '../kit';
import { isPosture, postures } from '../postures';
import { type Body, type Deck, headOf, watches } from './bodies';
import { type Play, standUp, those } from './overboard';

/** What people do in a boat that they would do anywhere. */

const up = (deck: Deck, body: Body, part: number) => {
  if (soft(part, 0.05, 0.4) > 0.4) standUp(deck, body);
};

export const stand: Play = (deck, turn, part) => {
  for (const body of those(deck, turn.by)) {
    up(deck, body, part);
    body.isBusy = true;
    const shaky = 8 * Math.sin(deck.now * 4) * (1 - part * 0.5);
    body.pose = {
      ...body.pose,
      lean: shaky,
      arms: [
        [60 + shaky, 74],
        [-60 + shaky, -74],
      ],
    };
  }
  if (deck.voyage.craft !== 'pier') deck.tilt += 4 * Math.sin(deck.now * 3.4) * soft(part, 0.2, 0.5);
};

/** Before somebody, and what is for them in the hand. */
export const kneel: Play = (deck, turn, part) => {
  const [body] = those(deck, turn.by);
  const other = those(deck, turn.to)[0] ?? [...deck.bodies.values()].find(one => one !== body && one.one.isPerson);
  if (!body) return;
  body.isBusy = true;
  if (other) {
    body.flip = other.x < body.x;
    other.flip = !body.flip;
    other.isBusy = true;
    other.face = part > 0.5 ? 'surprise' : 'glad';
    if (part > 0.5)
      other.pose = {
        ...other.pose,
        nod: 8,
        gaze: 0.8,
        arms: [
          [30, -150],
          [-34, 150],
        ],
      };
  }
  if (part > 0.12) {
    body.stance = 'kneel';
    // In a boat one sees no more than their upper half.
    body.y = deck.hull.floor + (deck.hull.isSeated ? 74 : 0);
  }
  const way = body.flip ? -1 : 1;
  const [hx, hy] = headOf(body);
  const reach = soft(part, 0.2, 0.5);
  body.face = 'love';
  body.pose = { ...body.pose, gaze: 0.8, nod: -12 };
  body.hands = [
    [hx + way * mix(60, 140, reach), hy + mix(220, 110, reach)],
    [hx + way * mix(70, 160, reach), hy + mix(210, 80, reach)],
  ];
};

/** Into each other's arms. */
export const hug: Play = (deck, turn, part) => {
  const [one, given] = those(deck, [...turn.by, ...turn.to]);
  const other =
    given ?? [...deck.bodies.values()].find(body => body !== one && body.one.isPerson && body.at === one?.at);
  if (!one || !other) return;
  const near = soft(part, 0.05, 0.42);
  const middle = (one.x + other.x) / 2;
  const way = one.x <= other.x ? 1 : -1;
  const gap = 62 * Math.min(one.one.high, other.one.high);
  for (const [body, side] of [
    [one, -way],
    [other, way],
  ] as const) {
    body.isBusy = true;
    body.flip = side > 0;
    body.x = mix(body.x, middle + side * gap, near);
    body.face = near > 0.7 ? (turn.play === 'kiss' ? 'kiss' : 'love') : 'tender';
    const [hx, hy] = headOf(body);
    const back: Point = [hx - side * mix(70, 150, near), hy + 150];
    body.hands = near > 0.2 ? [back, [back[0], back[1] + 44]] : undefined;
    body.pose = { ...body.pose, lean: 7 * near, gaze: 0.9, nod: 2 };
  }
};

/** Both at once, and with their hands. */
export const argue: Play = (deck, turn) => {
  const crew = [...those(deck, turn.by), ...those(deck, turn.to)];
  const all =
    crew.length > 1 ? crew : [...deck.bodies.values()].filter(({ at, one }) => at === 'aboard' && one.isPerson);
  for (const [i, body] of all.entries()) {
    const other = all[(i + 1) % all.length]!;
    if (other !== body) watches(body, headOf(other), undefined);
    body.isBusy = true;
    const beat = Math.sin(deck.now * 7 + i * 2.4);
    const isCross = turn.face !== 'glad';
    body.face = isCross ? (beat > 0 ? 'shout' : 'angry') : 'glad';
    body.pose = {
      ...body.pose,
      lean: 7 + 3 * beat,
      miming: { lips: speaking(deck.now + i * 0.7, isCross) },
      arms: [
        [58 + 12 * beat, 96 + 26 * beat],
        [40 - 20 * beat, 110 - 30 * beat],
      ],
    };
    // What it is about is between them.
    const what = deck.bodies.get(turn.what ?? -1);
    if (what && i === 0 && other !== body) {
      const [ax, ay] = headOf(body);
      const [bx] = headOf(other);
      what.stance = 'air';
      what.at = 'aboard';
      what.scale = Math.min(4, 210 / Math.max(what.one.wide, what.one.tall));
      what.x = (ax + bx) / 2;
      what.y = ay + 190 + (what.one.tall * what.scale) / 2;
      what.turn = 5 * beat;
    }
    if (what) {
      const way = body.flip ? -1 : 1;
      body.hands = [undefined, [what.x - way * 80, what.y - 70]];
    }
  }
};

export const sleep: Play = (deck, turn, part) => {
  const own = soft(part, 0, 0.3);
  for (const body of those(deck, turn.by)) {
    body.isBusy = true;
    body.face = own > 0.4 ? 'asleep' : 'yawn';
    body.hands = undefined;
    body.pose = {
      lean: 12 * own,
      nod: 16 * own + 2 * Math.sin(deck.now * 1.6),
      arms: [
        [24, 60],
        [10, 50],
      ],
    };
  }
};
export const wake: Play = (deck, turn, part) => {
  for (const body of those(deck, turn.by)) {
    body.isBusy = true;
    body.face = part > 0.3 ? 'shocked' : 'tired';
    if (deck.hull.ground !== 'inside') up(deck, body, part);
  }
};

/** Waves, cheers, points, sings: as anybody does who stands there. */
export const pose: Play = (deck, turn, part) => {
  const [other] = those(deck, turn.to);
  for (const [i, body] of those(deck, turn.by).entries()) {
    if (other) watches(body, headOf(other), undefined);
    const name = isPosture(turn.pose) ? turn.pose : undefined;
    const posed: Posture = name ? postures[name](deck.now + i * 0.37, soft(part, 0, 0.2)) : {};
    body.isBusy = true;
    body.hands = undefined;
    if (/^(?:up|clap)$/.test(turn.pose ?? '') && body.stance === 'sit' && i % 2 === 0) up(deck, body, part);
    const { legs: _, ...rest } = posed;
    body.pose = { ...body.pose, ...rest };
    body.face = turn.face ?? posed.face ?? body.face;
    if (turn.face === 'sing') body.pose = { ...body.pose, miming: { lips: speaking(deck.now + i) } };
  }
};

export const feel: Play = (deck, turn, part) => {
  for (const body of those(deck, turn.by)) if (part > 0.05) body.face = turn.face ?? 'glad';
};

export const look: Play = (deck, turn, part) => {
  const [other] = those(deck, turn.to);
  for (const body of those(deck, turn.by))
    watches(body, other ? headOf(other) : [deck.half + 400, -300], turn.face, soft(part, 0, 0.2));
};
