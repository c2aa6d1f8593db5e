/*
 * Plays going, feeling and howling, each under a condition on who takes part. `going` turns time
 * into a distance and takes both the passing land and the phase of the steps from it, so that feet
 * and ground keep pace. The other two pose a single figure and aim the view by where its head ends
 * up.
 */
import { stride, swung } from '../../tableaux/actor';
import { mix, sway } from '../kit';
import { closeTo, type Scene } from '../stage';
import type { Deeds } from '.';

/** So far a grown person gets in a second, on foot and running. */
const [WALK, RUN] = [330, 760];

/** They stay in the middle, and the land passes. */
function going({ by, time, seconds, beat, told = beat.told ?? '' }: Scene & { told?: string }) {
  const isFast = beat.isFast || /\b(?:runs?|running|races?|sprints?|gallop)/.test(told);
  // Halfway through 2.5 seconds, a walker has 0.5 * 2.5 * 330 = 412.5 behind them.
  const passed = time * seconds * (isFast ? RUN : WALK);
  const drawing = by
    .map((one, i) => {
      // With a `high` of 1, one cycle covers 330 walking or 520 running. Small ones step faster,
      // at most twice as fast, and the 0.3 keeps a group out of step.
      const step = (passed / (isFast ? 520 : 330) / Math.max(0.5, one.high) + i * 0.3) % 1;
      const x = (i - (by.length - 1) / 2) * 260;
      return one.isPerson
        ? one.draw({
            x,
            y: -Math.abs(Math.sin(step * 2 * Math.PI)) * (isFast ? 26 : 6),
            pose: {
              lean: isFast ? 12 : 3,
              legs: stride(step, isFast ? 46 : 26),
              arms: swung(step, isFast ? 54 : 24),
              wind: isFast ? 0.5 : 0.1,
              wave: step,
            },
          })
        : one.draw({ x, as: { gait: isFast ? 'run' : 'walk', phase: step } });
    })
    .join('');
  return { drawing, passed, isAlone: true };
}

export const examples: Deeds = {
  go: [{ when: ({ by, ground }) => by.length > 0 && ground === 'flat', play: going }],
  feel: [
    {
      when: ({ by }) => by.length === 1 && by[0]!.isPerson,
      play: ({ by: [one], beat, time }) => {
        // Whatever does not sound glad is played as fear.
        const isGlad = /\b(?:laugh|smil|grin|happ|glad)/.test(`${beat.feel} ${beat.told}`);
        const seen = one!.act({ pose: { face: isGlad ? 'laugh' : 'fear', nod: 3 * sway(time, 2) } });
        return { drawing: seen.drawing, view: closeTo(seen.head, mix(2.2, 2.6, time)), isNear: true };
      },
    },
  ],
  howl: [
    {
      when: ({ by }) => by.length === 1 && !by[0]!.isPerson,
      play: ({ by: [one], time, from }) => {
        const seen = one!.act({ x: 0, as: { gait: from(0.15, 0.3) > 0.5 ? 'howl' : 'stand', isFierce: true } });
        // The view trembles, not the animal, and more strongly as the howl sets in.
        const shake = 5 * Math.sin(time * 90) * from(0.2, 0.4);
        return {
          drawing: seen.drawing,
          view: { x: seen.head[0] * 0.6 + shake, y: seen.head[1] * 0.8, zoom: 1.5 },
          isAlone: true,
        };
      },
    },
  ],
};
