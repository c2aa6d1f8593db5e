/*
 * Translates verbs into shifts of things, such as what a person holds or wears on the head. The
 * table is searched from the top and the first matching row decides; its function receives the
 * text and gives either a fixed shift or one that depends on the seconds. `findBelongingMovement`
 * wraps that shift into a pose movement, while picture parts read the table directly.
 */
import type { ItemShift } from '../../../art/heads/personMovementTypes';
import { moveAndHold, moveAndReturn, oscillate, type PoseMovement } from './poseMovements';

/**
 * Whoever calls `does` must handle both kinds of result. Without `isPassing`, the thing stays
 * where the shift has led it.
 */
type Row = readonly [
  said: RegExp,
  does: (text: string) => ((seconds: number) => ItemShift) | ItemShift,
  isPassing?: boolean,
];

const AWAY = /\b(?:away|off|out|past|through|home|leaves)\b/i;
/**
 * Counts only without a word from `AWAY`: "the dog walks" gives 370, "the dog walks home" gives
 * 1150. Swimming isn't listed, so it gives 1150 as well.
 */
const STAYS = /\b(?:walks?|runs?|gallops?|crawls?|marches|trots|drives?|rides?|rolls?)\b/i;

/**
 * Specific phrases must stand above general ones: "moves away" has to reach the row for leaving
 * before the last row, which takes a plain "moves" as shaking. If a text has several verbs, the
 * upper row wins, so "flaps and flies" only flaps.
 */
export const belongingMovements: readonly Row[] = [
  [
    /\b(?:flaps?|beats?|flutters?|spreads?)\b/i,
    () => s => ({
      tall: 1 - 0.3 * Math.abs(oscillate(s, 0.7)),
      narrow: 1 + 0.12 * Math.abs(oscillate(s, 0.7)),
      y: -46 * Math.abs(oscillate(s, 0.7)),
    }),
    true,
  ],
  [
    /\b(?:leaves|sails?|swims?|floats?|glides?|drifts?|rows?|walks?|runs?|crawls?|rolls?|slides?|drives?|rides?|gallops?|goes|travels?|pass(?:es)?|overtak\w+|escapes?|flees|hurries|marches|trots|steams|paddles|departs?|chugs?|speeds?|races|moves? (?:away|off|on|along|forward|through|past))\b/i,
    text => {
      // Distance to the side, in thousandths of the picture's width. An animal that only walks stays in the picture;
      // one that leaves moves out of it.
      const x = STAYS.test(text) && !AWAY.test(text) ? 370 : 1150;
      // `x` is the same at every second, because it is the destination; the gradual way there
      // comes from whoever applies the shift. Only the bobbing and tilting depend on time.
      return s => ({ x, y: -24 + 14 * oscillate(s, 1.1), turn: 5 * oscillate(s, 1.1) });
    },
  ],
  [
    /\b(?:fl(?:y|ies)|takes? off|soars?|lifts?|rises?)\b/i,
    () => s => ({ x: 620, y: -1150, turn: -14, narrow: 1 - 0.16 * Math.abs(oscillate(s, 0.5)) }),
  ],
  [/\b(?:falls?|drops?|sinks?|tumbles?|slips?)\b/i, () => ({ x: 120, y: 1500, turn: 50 })],
  [/\b(?:vanish|disappear|fade|melt|dissolv)\w*/i, () => ({ opacity: 0 })],
  [/\b(?:grows?|gets? (?:bigger|larger)|swells?)\b/i, () => ({ size: 1.5 })],
  [
    /\b(?:jumps?|hops?|bounces?)\b/i,
    text => (AWAY.test(text) ? { x: 700, y: -1200, turn: 30 } : s => ({ y: -90 * Math.abs(oscillate(s, 1)) })),
    true,
  ],
  [
    /\b(?:glow|shin|light|lit|warm|sparkl|glitter|gleam|burn)\w*/i,
    () => s => ({ glow: 0.8 + 0.2 * oscillate(s, 1.2) }),
  ],
  [
    /\b(?:wak\w+|stretch\w*|yawns?|purrs?|breathes?|stirs?)\b/i,
    () => s => ({
      narrow: 1 + 0.16 * oscillate(s, 2.4) ** 2,
      tall: 1 - 0.1 * oscillate(s, 2.4) ** 2,
      turn: -3 * oscillate(s, 2.4),
    }),
    true,
  ],
  [/\b(?:flickers?|blinks?)\b/i, () => s => ({ glow: 0.5 + 0.3 * oscillate(s, 0.5) + 0.2 * oscillate(s, 0.23) }), true],
  [
    /\b(?:turns?|tilts?|looks?|nods?|sings?|howls?|growls?|roars?|chirps?|barks?|meows?|speaks?|talks?|says?|winks?)\b/i,
    () => s => ({ turn: 7 * oscillate(s, 1.1), y: -12 * Math.abs(oscillate(s, 1.1)) }),
    true,
  ],
  [/\bdances?\b/i, () => s => ({ turn: 11 * oscillate(s, 0.9), y: -34 * Math.abs(oscillate(s, 0.9)) }), true],
  [/\b(?:spins?|rotates?)\b/i, () => s => ({ narrow: Math.cos(s * 4) }), true],
  [
    /\b(?:rings?|shakes?|shivers?|wiggles?|kicks?|waves?|trembles?|wobbles?|swings?|rocks?|rattles?|sways?|ticks?|vibrates?|moves?)\b/i,
    () => s => ({ turn: 7 * oscillate(s, 0.6) }),
    true,
  ],
];

/** `isAtop` selects the thing on the person's head instead of the one in their hands. */
export function findBelongingMovement(text: string, isAtop: boolean): PoseMovement | undefined {
  // A text without a known verb gives undefined, not an empty movement.
  const row = belongingMovements.find(([said]) => said.test(text));
  if (!row) return undefined;
  const [, does, isPassing] = row;
  const shift = does(text);
  // The shift is stored under the field for the head or the hands, so the same row serves both
  // places.
  const to = (seconds: number) => ({
    [isAtop ? 'atop' : 'thing']: typeof shift === 'function' ? shift(seconds) : shift,
  });
  return isPassing ? moveAndReturn(to, [0.1, 0.92]) : moveAndHold(to, 0.95);
}
