import { soft, within } from '../../easing';
import { line, mix, type Point } from '../kit';
import { type Body, type Deck, watches } from './bodies';
import type { Turn } from './voyage';
import { rings, splash } from './water';

/** Whoever gets into the water: they slip, jump, are pushed or pulled; then their head comes up again. */

export type Play = (deck: Deck, turn: Turn, part: number) => void;

/** Whoever sits gets up. */
export function standUp({ hull }: Deck, body: Body) {
  if (body.stance === 'sit') [body.stance, body.y] = ['stand', hull.floor];
}

/** Both arms in the air, and they shake. */
export const raised = (shake: number, up = 150) =>
  [
    [up + shake, up + 10 + shake],
    [-up + shake, -up - 10 + shake],
  ] as const;

export const those = ({ bodies }: Deck, ids: readonly number[]) => ids.flatMap(id => bodies.get(id) ?? []);

/** Whoever is there, where nobody says who it is done to. */
export const somebodyIn = ({ bodies }: Deck) =>
  [...bodies.values()].find(({ at, one }) => at === 'aboard' && one.isPerson);

/** Everybody who isn't in it looks there, and it is to be seen in their faces. */
export function react(deck: Deck, busy: readonly number[], at: Point, face: Body['face'], part: number) {
  for (const body of deck.bodies.values())
    if (!busy.includes(body.id) && !body.isBusy && body.at !== 'far') watches(body, at, face, soft(part, 0.1, 0.35));
}

/** Where somebody comes down who leaves the boat: at its nearer end, and on a pier before it. */
export function sideOf({ half, voyage }: Deck, body: Body, nth = 0) {
  const way = /^(?:pier|floe)$/.test(voyage.craft) || body.x > -half * 0.12 ? 1 : -1;
  return { way, x: way * (half + 130 + nth * 180) };
}

/** Head and shoulders above the water. */
export function floats(deck: Deck, body: Body, x: number, out: number, face: Body['face'], isWild = true) {
  const { now, tone } = deck;
  const k = body.one.tall * body.scale;
  const kick = Math.sin(now * 7 + body.id);
  body.at = 'water';
  body.stance = 'swim';
  body.turn = 0;
  body.x = x;
  body.y = mix(k * 1.12, k * (body.one.isPerson ? 0.66 : 0.5), out) + 8 * Math.sin(now * 2.1 + body.id);
  body.face = face;
  body.hands = undefined;
  body.pose = {
    nod: -6,
    arms: isWild
      ? [
          [118 + 22 * kick, 132 + 26 * kick],
          [-118 + 22 * kick, -132 + 26 * kick],
        ]
      : [
          [70 + 10 * kick, 84],
          [-70 + 10 * kick, -84],
        ],
  };
  if (out > 0.2) deck.over += rings(x, 130 * Math.max(0.5, body.one.high), now, tone);
}

interface Flight {
  face: Body['face'];
  /** Head first, with their arms before them. */
  isDive?: boolean;
  isWild?: boolean;
  after?: Body['face'];
  start?: number;
  nth?: number;
}

/** From where they are, in an arc, and in. */
export function flies(deck: Deck, body: Body, part: number, flight: Flight) {
  const { face, isDive = false, isWild = true, after = 'shocked', start = 0.12, nth = 0 } = flight;
  const { way, x } = sideOf(deck, body, nth);
  const [own, out] = [within(part, start, start + 0.36), soft(part, start + 0.46, start + 0.62)];
  if (own <= 0) return;
  body.isBusy = true;
  if (own >= 1) floats(deck, body, x, out, after, isWild);
  else {
    const k = body.one.tall * body.scale;
    const from = body.stance === 'sit' ? body.y : body.y - k * 0.47;
    const high = Math.max(220, k * 0.5);
    body.stance = 'air';
    body.at = 'water';
    body.x = mix(body.x, x, own);
    body.y = mix(from, k * 0.42, own ** 1.4) - 4 * own * (1 - own) * high;
    body.turn = way * mix(0, isDive ? 138 : 112, own);
    body.flip = way < 0;
    body.hands = undefined;
    body.face = face;
    if (!body.one.isPerson) {
      body.y += k * 0.4;
      body.turn = way * mix(-24, 40, own);
    }
    body.pose = {
      arms: isDive
        ? [
            [168, 172],
            [-184, -180],
          ]
        : [
            [150 + 20 * Math.sin(own * 20), 170],
            [-120 + 20 * Math.sin(own * 20), -100],
          ],
      legs: isDive
        ? [
            [6, 0],
            [-6, -4],
          ]
        : [
            [50, -20],
            [-30, -70],
          ],
      wind: 0.6,
    };
  }
  deck.over += splash(x, 230 * Math.max(0.6, body.one.high), within(part, start + 0.3, start + 0.66), deck.tone);
}

const everyone = ({ by, to }: Turn) => [...by, ...to];

/** A foot slips, the arms go round, and over it goes. */
export const fall: Play = (deck, turn, part) => {
  const all = those(deck, turn.by);
  for (const [i, body] of all.entries()) {
    const shaky = within(part, 0, 0.16);
    if (shaky < 1 && body.one.isPerson) {
      const round = Math.sin(shaky * 15);
      standUp(deck, body);
      body.isBusy = true;
      body.face = 'scream';
      body.pose = {
        lean: 14 * round,
        arms: [
          [120 + 40 * round, 130 + 50 * round],
          [-120 + 40 * round, -130 + 50 * round],
        ],
      };
    }
    flies(deck, body, part, { face: 'scream', start: 0.14, nth: nthAt(deck, all, i) });
  }
  react(deck, everyone(turn), [sideOf(deck, all[0] ?? anybody(deck)).x, 0], part > 0.66 ? 'laugh' : 'shocked', part);
};
const anybody = ({ bodies }: Deck) => [...bodies.values()][0]!;
/** Of two who go in at the same side the second comes up farther out. */
const nthAt = (deck: Deck, all: readonly Body[], i: number) =>
  all.slice(0, i).filter(one => sideOf(deck, one).way === sideOf(deck, all[i]!).way).length;

export const jump: Play = (deck, turn, part) => {
  const all = those(deck, turn.by);
  for (const [i, body] of all.entries()) {
    const crouch = within(part, 0, 0.14);
    if (crouch < 1) standUp(deck, body);
    flies(deck, body, part, {
      face: turn.face ?? 'cheer',
      after: turn.face ?? 'laugh',
      isDive: i % 2 === 0,
      isWild: false,
      // One after the other, as they do.
      start: 0.1 + Math.min(0.08, 0.3 / all.length) * i,
      nth: nthAt(deck, all, i),
    });
  }
  react(deck, everyone(turn), [sideOf(deck, all[0] ?? anybody(deck)).x, 0], 'surprise', part);
};

/** Somebody's hands are at their back, and then they aren't there any more. */
export const pushed: Play = (deck, turn, part) => {
  const [one] = those(deck, turn.by);
  const [other] = those(deck, turn.to);
  if (!other) return;
  if (one && one.at === 'aboard') {
    const reach = soft(part, 0.02, 0.2) * (1 - soft(part, 0.5, 0.7));
    const way = other.x >= one.x ? 1 : -1;
    one.flip = way < 0;
    one.isBusy = true;
    one.face = part > 0.45 ? 'laugh' : 'sly';
    standUp(deck, one);
    one.x = mix(one.x, other.x - way * 130, soft(part, 0, 0.18));
    one.pose = {
      lean: 16 * reach,
      arms: [
        [90 * reach, 92 * reach],
        [86 * reach, 90 * reach],
      ],
    };
  }
  // A dolphin comes out of the water for it.
  else if (one) arcs(deck, one, within(part, 0, 0.46), other.x, 1, 330);
  flies(deck, other, part, { face: 'scream', start: 0.2 });
  react(deck, everyone(turn), [sideOf(deck, other).x, 0], 'shocked', part);
};

/** Something under the water is at the other end of what they hold; it is stronger. */
export const pulled: Play = (deck, turn, part) => {
  const { now, tone } = deck;
  const [puller] = those(deck, turn.by);
  const [body] = those(deck, turn.to);
  if (!body) return;
  const { way, x } = sideOf(deck, body);
  const tug = within(part, 0, 0.3);
  body.isBusy = true;
  if (tug < 1) {
    if (body.one.isPerson) standUp(deck, body);
    const jerk = Math.sin(now * 16) * 5;
    body.flip = way < 0;
    body.face = 'scream';
    const grip: Point = [body.x + way * (150 + jerk), body.y - body.one.tall * 0.56];
    body.hands = [[grip[0] - way * 30, grip[1] + 14], grip];
    body.pose = { lean: mix(-18, 12, tug), gaze: 0.8 };
    const isHand = puller?.one.isPerson;
    const tip: Point = [grip[0] + way * 230, grip[1] - 150 + 90 * tug];
    if (!isHand)
      deck.before +=
        line(
          `M${grip[0] - way * 40} ${grip[1] + 40}Q${grip[0] + way * 100} ${grip[1] - 130} ${tip[0]} ${tip[1]}`,
          tone('#5A3A26'),
          11,
        ) + line(`M${tip[0]} ${tip[1]}L${x} 20`, tone('#F4F4F8'), 4);
    deck.over += rings(x, 120, now * 2, tone);
  }
  flies(deck, body, part, { face: 'scream', isDive: true, start: 0.28 });
  if (puller) {
    puller.isBusy = true;
    if (puller.one.isPerson) floats(deck, puller, x - way * 10, soft(part, 0, 0.1), 'sly', false);
    else {
      puller.scale = Math.max(1, 430 / Math.max(puller.one.wide, puller.one.tall));
      arcs(deck, puller, within(part, 0.46, 0.8), x + way * 60, -way);
      // Then it looks at him.
      if (part > 0.8) {
        const tall = puller.one.tall * puller.scale;
        Object.assign(puller, { stance: 'swim', x: x - way * 10 + way * 260, y: tall * 0.42, flip: way > 0, turn: 0 });
      }
    }
  }
  react(deck, everyone(turn), [x, 0], part > 0.7 ? 'laugh' : 'shocked', part);
};

/** Out of the water, round, and back into it. */
export function arcs(deck: Deck, body: Body, part: number, x: number, way: number, high = 0) {
  body.at = 'water';
  if (part <= 0 || part >= 1) {
    body.stance = 'gone';
    return;
  }
  const { one, scale } = body;
  const [wide, tall] = [one.wide * scale, one.tall * scale];
  const reach = Math.max(150, wide * 0.6);
  const up = Math.max(high, 250, wide * 0.6);
  body.stance = 'air';
  body.isBusy = true;
  body.flip = way < 0;
  body.x = x + way * mix(-reach, reach, part);
  body.y = tall * 1.1 - 4 * part * (1 - part) * (up + tall * 0.9);
  body.turn = way * mix(-54, 58, part);
  const wet = (start: number, at: number) => splash(at, wide * 0.24 + 40, within(part, start, start + 0.34), deck.tone);
  deck.over += wet(0.02, x - way * reach * 0.86) + wet(0.66, x + way * reach * 0.86);
}
