import { soft, within } from '../../easing';
import { stride, swung } from '../../people/actor';
import { isWinged } from '../deeds/animals/bodies';
import { line, mix, type Point } from '../kit';
import { smoke } from '../ways';
import { cheering, sized } from './beings';
import type { Body, Deck } from './bodies';
import { type Play, react, those } from './overboard';
import { rings, splash } from './water';

/** On wheels, or down from the sky: who is after them, who gets out, and who runs away. */

/** One foot after the other, or as many as they have. */
function runs(deck: Deck, body: Body, pace: number) {
  const step = deck.now * pace + body.id * 0.3;
  body.isBusy = true;
  body.stance = 'stand';
  body.hands = undefined;
  if (body.one.isPerson)
    body.pose = { ...body.pose, legs: stride(step, 40), arms: swung(step, 44), lean: pace > 1.4 ? 14 : 4, wind: 0.5 };
}

/** With one hand, high up. */
const waving = (now: number) =>
  [
    [16, 8],
    [-128, -172 + 22 * Math.sin(now * 9)],
  ] as const;

/** As far as there is ground. */
export const run: Play = (deck, turn, part) => {
  const { half, hull } = deck;
  for (const body of those(deck, turn.by)) {
    if (body.at !== 'aboard' || part >= 1) continue;
    if (body.stance === 'sit') body.y = hull.floor;
    runs(deck, body, 1.8);
    const end = half * 0.72;
    body.flip = body.x > end;
    body.x = mix(body.x, end, soft(part, 0, 0.8));
    if (part > 0.8) body.pose = { arms: waving(deck.now) };
  }
};

/** Nearer and nearer, and they look back. */
export const chase: Play = (deck, turn, part) => {
  const { half, now, voyage } = deck;
  deck.pace = 6;
  const all = those(deck, turn.by);
  for (const [i, body] of all.entries()) {
    body.at = 'water';
    body.scale = body.one.isPerson ? 1 : sized(body, 460, 980);
    const wide = body.one.isPerson ? 180 : body.one.wide * body.scale;
    const lunge = Math.max(0, Math.sin(now * 4.2)) * 60;
    runs(deck, body, 2);
    body.x = -half - wide * 0.5 - mix(330, 30, soft(part, 0, 0.9)) - i * (wide + 40) + lunge;
    body.y = 24 - 22 * Math.abs(Math.sin(now * 7 + i));
    body.turn = 4 * Math.sin(now * 7 + i);
    body.face = 'angry';
  }
  // Whoever is on a scooter, or on foot, is before them.
  for (const [i, body] of (voyage.craft === 'none' ? those(deck, turn.to) : []).entries()) {
    runs(deck, body, 2);
    body.at = 'water';
    body.x = half * 0.5 + i * 320 + 20 * Math.sin(now * 3 + i);
    body.y = 24;
    body.face = 'scream';
    body.pose = { ...body.pose, gaze: -0.9 };
  }
  const [one] = all;
  const at: Point = one ? [one.x, -400] : [-half - 300, -300];
  react(deck, turn.by, at, 'scream', part);
  for (const body of deck.bodies.values())
    if (body.one.isPerson && body.at === 'aboard' && body.id !== deck.voyage.crew[0])
      body.pose = { ...body.pose, arms: cheering(now + body.id) };
};

/** So high it is seen first. */
export const HIGH = 560;
/** Down it comes; the ground shakes a little. */
export const land: Play = (deck, turn, part) => {
  const near = soft(part, 0, 0.8);
  deck.pace = 0;
  deck.sunk = -HIGH * (1 - near) ** 1.5 + 10 * Math.sin(deck.now * 2) * (1 - near);
  deck.tilt = 5 * Math.sin(deck.now * 2.2) * (1 - near);
  react(deck, turn.by, [0, deck.sunk - 300], 'shocked', part);
};

/** Smoke first, then fire, and then it is on its way. */
export const liftoff: Play = (deck, turn, part) => {
  const up = within(part, 0.3, 1) ** 2.2;
  deck.pace = 0;
  deck.sunk = -560 * up;
  deck.shift = part > 0.1 ? 5 * Math.sin(deck.now * 46) * (1 - up) : 0;
  deck.points.push([0, -1560]);
  for (const body of deck.bodies.values()) if (body.at === 'aboard') body.face = part > 0.2 ? 'scream' : 'worry';
  react(deck, turn.by, [0, deck.sunk - 600], 'surprise', part);
};

/** The hull itself shows how far it is open. */
export const unlock: Play = (deck, turn, part) => {
  deck.pace = 0;
  react(deck, turn.by, [0, -200], 'surprise', part);
};

/** Out of the hatch, down to the ground, and a look at where they are. */
export const exit: Play = (deck, turn, part) => {
  const { hull, half, now } = deck;
  deck.pace = 0;
  const [x, y, foot] = hull.door ?? [half * 0.5, 0, half + 190];
  for (const [i, body] of those(deck, turn.by).entries()) {
    const way = within(part, 0.06 + i * 0.1, 0.56 + i * 0.1);
    if (way <= 0) continue;
    runs(deck, body, 1);
    body.at = hull.door ? 'water' : 'behind';
    const size = body.one.isPerson ? Math.max(1, 320 / body.one.tall) : sized(body, 230, 620);
    body.scale = size * mix(hull.door ? 0.52 : 1, 1, way);
    body.x = mix(x, foot + 130 + i * 210, way);
    body.y = mix(y, 40, Math.min(1, way * 1.5));
    body.flip = false;
    if (way < 1) continue;
    const looks = Math.sin(now * 1.6);
    body.flip = !body.one.isPerson && looks < -0.2;
    body.pose = body.one.isPerson
      ? {
          gaze: 0.8 * looks,
          arms: waving(now),
        }
      : {};
    body.face = turn.face ?? 'glad';
    body.isStill = true;
  }
  react(deck, turn.by, [foot, -200], 'shocked', part);
};

/** Away from there, as fast as they can. */
export const flee: Play = (deck, turn, part) => {
  const { half } = deck;
  for (const [i, body] of those(deck, turn.by).entries()) {
    runs(deck, body, 2);
    body.at = 'water';
    body.scale = body.one.isPerson ? 0.9 : sized(body, 200, 480);
    const way = i % 2 ? -1 : 1;
    body.flip = way < 0;
    body.x = way * mix(half + 120 + Math.floor(i / 2) * 150, half + 900, part ** 1.3);
    body.y = 30 + (i % 3) * 34 - (isWinged(body.one) ? 500 * part : 14 * Math.abs(Math.sin(deck.now * 8 + i)));
    body.face = 'scream';
  }
};

/** Nothing moves any more but the smoke. */
export const breakdown: Play = (deck, turn, part) => {
  const { half, hull, now } = deck;
  const dead = soft(part, 0, 0.3);
  deck.pace = 3 * (1 - dead);
  deck.tilt += 3 * Math.sin(part * 60) * (1 - within(part, 0, 0.4));
  deck.before +=
    dead > 0.2
      ? smoke(half * 0.7, hull.rim + 30, now * 0.4, { colour: '#6E6A74', size: 60, drift: -90, rise: 420 })
      : '';
  react(deck, turn.by, [half, -200], 'worry', part);
};

/** On the wheels behind, and those in it hold on. */
export const wheelie: Play = (deck, _turn, part) => {
  const up = Math.sin(Math.PI * within(part, 0.1, 0.9)) ** 0.6;
  deck.pace = 5;
  deck.tilt -= 26 * up;
  deck.sunk -= 120 * up;
  for (const body of deck.bodies.values()) if (body.at === 'aboard') body.face = body.id % 2 ? 'scream' : 'cheer';
};

/** One beside the other, and whoever wins comes from behind. */
export const race: Play = (deck, turn, part) => {
  const { now } = deck;
  const all = [...those(deck, turn.by), ...those(deck, turn.to)];
  const winner = deck.bodies.get(turn.first ?? -1) ?? all.at(-1);
  deck.pace = 5;
  const room = Math.max(...all.map(wideIn), 300);
  for (const [i, body] of all.entries()) {
    // Whoever wins is nearest to us, and nobody is so small that one doesn't see them win.
    const lane = body === winner ? 0.5 : i / all.length - 0.5;
    if (!body.one.isPerson) body.scale = sized(body, 300, 900);
    const ahead =
      body === winner ? mix(-0.85, 0.8, soft(part, 0.05, 0.9)) : mix(0.35, -0.5, part) + (i % 2 ? 0.2 : -0.16);
    runs(deck, body, 2);
    body.at = 'water';
    body.x = ahead * room * 0.86 + 16 * Math.sin(now * 2 + i * 2);
    body.y = 40 + lane * 130;
    body.face = body === winner ? (part > 0.5 ? 'laugh' : 'stern') : part > 0.5 ? 'shocked' : 'stern';
    if (body !== winner && part > 0.5) body.pose = { ...body.pose, gaze: 0.9 };
  }
};
const wideIn = ({ one, scale }: Body) => (one.mount ? 430 : one.isPerson ? 240 : one.wide * scale);

/** Before it, with a rope over their shoulder. */
export const tow: Play = (deck, turn) => {
  const { half, now, tone, hull } = deck;
  deck.pace = 0.8;
  for (const [i, body] of those(deck, turn.by).entries()) {
    runs(deck, body, 0.7);
    body.at = 'water';
    body.scale = body.one.isPerson ? 1 : sized(body, 420, 700);
    const wide = wideIn(body);
    const pull = 16 * Math.sin(now * 5);
    body.x = half + 190 + wide / 2 + i * (wide + 40) + pull;
    body.y = 30;
    if (body.one.isPerson) body.pose = { ...body.pose, lean: 24 };
    const [x, y] = [body.x - wide * 0.1, body.y - body.one.tall * body.scale * (body.one.isPerson ? 0.74 : 0.55)];
    deck.over += line(
      `M${half * 0.98} ${hull.rim + 130}Q${(half + x) / 2} ${y + 130 - pull} ${x} ${y}`,
      tone('#E2C890'),
      11,
    );
  }
};

/** The road ends, the water doesn't. */
export const ditch: Play = (deck, turn, part) => {
  const { half, tone, now } = deck;
  const off = within(part, 0.34, 0.62);
  deck.edge = mix(half + 620, -half - 260, soft(part, 0, 0.5));
  deck.pace = 4 * (1 - off);
  const down = soft(off, 0, 1);
  const bob = off >= 1 ? 9 * Math.sin(now * 2.4) : 0;
  deck.sunk += 190 * down - 240 * off * (1 - off) + bob;
  deck.tilt += 26 * Math.sin(Math.PI * Math.min(1, off * 0.9)) + 5 * down;
  deck.over +=
    splash(half * 0.6, 420, within(part, 0.5, 0.82), tone) + splash(-half * 0.4, 330, within(part, 0.54, 0.86), tone);
  if (off >= 1) deck.over += rings(0, half * 0.9, now, tone);
  for (const body of deck.bodies.values()) if (body.at === 'aboard') body.face = off > 0 ? 'shocked' : body.face;
  react(deck, turn.by, [half, 0], 'scream', part);
};
