/*
 * Draws one animal on a ledge at x, y as a string of SVG, lying asleep or sitting, as the words
 * tell. More than one on the sill makes each smaller.
 */
import { isBeast } from '../../deeds/animals/bodies';
import { disc, line, place, times } from '../../kit';
import type { Player } from '../../stage';
import { facedOf, sat } from './sitter';

/** Cats lie there asleep, or look out with their backs to us, and their tails are never still. */
export function onSill(one: Player, x: number, y: number, told: string, clock: number, count: number): string {
  // An empty drawing for whoever has no face.
  if (!facedOf(one)) return '';
  const high = count > 1 ? 400 : 540;
  if (/\b(?:sleep\w*|asleep|nap\w*|doz\w+|snor\w+|curled|dream\w*)\b/i.test(told) && isBeast(one)) {
    const as = { gait: 'sleep' } as const;
    // A sleeper is fitted by width, since it lies along the sill.
    const scale = (count > 1 ? 420 : 620) / one.wide;
    const breath = 1 + 0.018 * Math.sin(clock * 2.2);
    const zeds = times(3, i => {
      const own = (clock * 0.3 + i / 3) % 1;
      return place(line('M-16 -18H16L-16 18H16', '#FFFFFF', 8, { opacity: 0.9 * Math.sin(own * Math.PI) }), {
        x: x + 150 + 90 * own,
        y: y - 260 - 220 * own,
        scale: 0.7 + own,
      });
    });
    return (
      disc(x, y + 4, 250, '#00000040', 13) +
      place(one.draw({ scale, isAloft: true, as }), { x, y: y + 6, scale: breath }) +
      zeds
    );
  }
  // "Looks out" turns its back to us, but "looks at me" or "at the camera" keeps the face in view.
  const isOut =
    /\b(?:watch\w*|look\w*|star(?:es?|ing)|gaz\w+|out)\b/i.test(told) && !/\b(?:camera|at (?:me|us|you))\b/i.test(told);
  return (
    disc(x, y + 4, 190, '#00000040', 13) +
    (sat(one, {
      x,
      y: y + 8,
      high,
      clock,
      isBehind: isOut,
      face: 'calm',
      nod: 5 * Math.sin(clock * 0.9),
    }) ?? '')
  );
}
