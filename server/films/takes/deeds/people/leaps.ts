/*
 * Stages the deed "dive" as a jump feet first, for a cast made up of people and a text that does
 * not speak of diving head first. The scene's time is cut into windows for the crouch, the flight,
 * the splash and the surfacing, and up to three jumpers share them, so they leap together from
 * staggered places. Text and players decide between puddle, board and bank, and that choice sets
 * the height, the landing point and whether anybody comes up again.
 */
import { beam, group } from '../../../../../art/lib/svg';
import { standing } from '../../idle';
import { disc, fill, line, many, mix, place, rect } from '../../kit';
import type { Scene, Shown } from '../../stage';
import type { Deeds } from '..';
import { splash } from '../hiding';

/** Feet first into the water: a pool, a lake, or a puddle that is deeper than it looks. */

const LEVEL = 26;

function leaping(scene: Scene): Shown {
  const { by, players, beat, from, time, seconds, ground } = scene;
  const told = beat.told ?? '';
  const isPuddle = players.some(({ name }) => name === 'puddle') || /\bpuddles?\b/.test(told);
  // The first of these also sets the zoom below, so by must not be empty; the condition in leaps
  // sees to that.
  const some = by.slice(0, 3);
  const [ready, fly] = [from(0.05, 0.2), from(0.2, 0.5)];
  // Held at 0 for a puddle, so whoever has landed there stays under LEVEL and the clip keeps them
  // hidden.
  const out = isPuddle ? 0 : from(0.74, 0.9);
  const isBoard = /\bboard\b/.test(told) || players.some(({ name }) => name === 'plank');
  const high = isBoard ? 190 : 0;
  const edge = -150;
  const goal = isPuddle ? 150 : 230;
  const jumping = some.map((one, i) => {
    const start = edge - 80 - i * 190;
    const x = mix(start, goal - i * 150, fly);
    // The arc peaks at 250 when fly is about 0.43 and is back at 0 from about 0.87, which leaves
    // the end of the flight to the sinking term in y.
    const up = Math.sin(Math.min(1, fly * 1.15) * Math.PI) * 250;
    // Larger y is lower. After landing, out lifts them: with tall at 500, y goes from 26 + 550 =
    // 576 to 26 + 190 = 216, which leaves 310 above the water.
    const y =
      fly >= 1
        ? LEVEL + one.tall * (1.1 - 0.72 * out)
        : -up - high * (1 - fly ** 2) + (fly > 0.8 ? ((fly - 0.8) / 0.2) ** 2 * one.tall : 0);
    const isUp = fly > 0 && fly < 1;
    return standing(scene, one, {
      x,
      y,
      isAloft: fly > 0 || isBoard,
      pose: {
        legs: isUp
          ? [
              [74, -10],
              [58, -28],
            ]
          : [
              [mix(7, 52, ready * (1 - fly)), mix(3, -26, ready * (1 - fly))],
              [mix(-7, 40, ready * (1 - fly)), mix(-3, -34, ready * (1 - fly))],
            ],
        arms:
          isUp || out > 0
            ? [
                [120, 150],
                [-120, -150],
              ]
            : undefined,
        lean: 12 * ready * (1 - fly),
        wind: isUp ? 0.8 : 0.1,
        wave: time * seconds,
        face: out > 0.5 ? 'laugh' : isUp ? 'cheer' : 'glad',
      },
    }).drawing;
  });
  const water = ['#5AB8E0', '#2A78B8'];
  const shore = isPuddle
    ? `<ellipse cx="${goal}" cy="${LEVEL}" rx="250" ry="44" fill="${water[1]}"/><ellipse cx="${goal}" cy="${LEVEL - 4}" rx="236" ry="36" fill="${water[0]}"/>`
    : ground === 'water'
      ? ''
      : fill(`M${edge} ${LEVEL - 14}H3000V900H${edge}Z`, beam([water[0]!, water[1]!], 0, 0, 0, 220)) +
        many(22, 4, ({ between }) =>
          line(`M${between(edge, 900)} ${between(34, 150)}h${between(60, 150)}`, '#FFFFFF', 5, { opacity: 0.4 }),
        );
  const board = isBoard
    ? rect(edge - 420, -high, 470, 16, '#F4F6FA', 5) +
      rect(edge - 420, 16 - high, 470, 7, '#C83A3A', 3) +
      rect(edge - 330, 20 - high, 28, high + 300, '#8A96AA')
    : isPuddle
      ? ''
      : rect(edge - 3000, 0, 3000, 900, '#B4A48C') + rect(edge - 3000, 0, 3006, 16, '#D8CCB4', 4);
  // Whoever is gone leaves bubbles.
  const bubbles = isPuddle
    ? many(14, 7, ({ between }, i) => {
        // A life lasts 1.25 seconds, and i / 14 spreads the starts so that the bubbles do not rise
        // in one row.
        const own = (time * seconds * 0.8 + i / 14) % 1;
        return disc(goal + between(-90, 90), LEVEL - 16 * own, between(5, 15) * (1 - own * 0.5), '#EAF6FF', undefined, {
          opacity: fly >= 1 ? 0.9 * (1 - own) : 0,
        });
      })
    : '';
  const hit = from(0.46, 0.78);
  return {
    drawing:
      shore +
      (fly > 0 ? '' : board) +
      group({ clip: `M-4000 -4000H4000V${LEVEL}H-4000Z` }, jumping.join('')) +
      (fly > 0 ? board : '') +
      (fly > 0.85 ? place(splash(goal, isPuddle ? 190 : 250, hit, time), { y: LEVEL - 6 }) : '') +
      bubbles,
    view: { x: 20, y: -235, zoom: mix(1.25, 1.5, time) / Math.max(0.8, some[0]!.high), isExact: true },
    isAlone: true,
  };
}

export const leaps: Deeds = {
  dive: [
    {
      when: ({ by, beat }) =>
        by.length > 0 &&
        by.every(one => one.isPerson) &&
        !/\b(?:div(?:es?|ing)|dove) (?:head|into|in|under|down|deep)/.test(beat.told ?? ''),
      play: leaping,
    },
  ],
};
