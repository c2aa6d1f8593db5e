import { stride, swung } from '../../people/actor';
import { isWinged } from '../deeds/animals/bodies';
import { mix, type Point } from '../kit';
import { smoke } from '../ways';
import { type Body, type Deck } from './bodies';
import { cheering, sized } from './beings';
import { type Play, react, soft, those, within } from './overboard';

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

/** Nearer and nearer, and they look back. */
export const chase: Play = (deck, turn, part) => {
  const { half, now } = deck;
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
  const [one] = all;
  const at: Point = one ? [one.x, -400] : [-half - 300, -300];
  react(deck, turn.by, at, 'scream', part);
  for (const body of deck.bodies.values())
    if (body.one.isPerson && body.at === 'aboard' && body.id !== deck.voyage.crew[0])
      body.pose = { ...body.pose, arms: cheering(now + body.id) };
};

/** Down it comes; the ground shakes a little. */
export const land: Play = (deck, turn, part) => {
  const near = soft(part, 0, 0.8);
  deck.pace = 0;
  deck.sunk = -1000 * (1 - near) ** 1.5 + 10 * Math.sin(deck.now * 2) * (1 - near);
  deck.tilt = 5 * Math.sin(deck.now * 2.2) * (1 - near);
  react(deck, turn.by, [0, deck.sunk - 300], 'shocked', part);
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
    const size = body.one.isPerson ? 1 : sized(body, 230, 620);
    body.scale = size * mix(hull.door ? 0.52 : 1, 1, way);
    body.x = mix(x, foot + 130 + i * 210, way);
    body.y = mix(y, 40, Math.min(1, way * 1.5));
    body.flip = false;
    if (way < 1) continue;
    const looks = Math.sin(now * 1.6);
    body.flip = !body.one.isPerson && looks < -0.2;
    body.pose = body.one.isPerson ? { gaze: 0.8 * looks, arms: [[16, 8], [-128, -172 + 22 * Math.sin(now * 9)]] } : {};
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
  deck.before += dead > 0.2 ? smoke(half * 0.7, hull.rim + 30, now * 0.4, { colour: '#6E6A74', size: 60, drift: -90, rise: 420 }) : '';
  react(deck, turn.by, [half, -200], 'worry', part);
};
