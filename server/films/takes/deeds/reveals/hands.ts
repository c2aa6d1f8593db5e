/*
 * Shows hands from near by: one that opens on a thing, or two with stains on them. The colour of
 * the stains is looked for in the words of the beat, first in a short list of substances, then
 * among known colour words, and is blood if neither helps. That colour also decides whether
 * anything drips.
 */
import { mix as blended } from '../../../../../art/lib/colour';
import { colours } from '../../../../../models/artist/words';
import { handWith } from '../../hands';
import { handOf, inHand, insert } from '../../insert';
import { disc, fill, many, mix, place, shine, sway } from '../../kit';
import type { Scene, Shown } from '../../stage';

/** What somebody finds in their hand, or on both of them. */

/** It opens, and there it lies. */
export function inPalm(scene: Scene): Shown {
  const { by, what, to, time, seconds, from } = scene;
  // One of the two must be there and be drawable; what comes before the target.
  const thing = (what ?? to[0])!.thing!;
  const now = time * seconds;
  const open = from(0.1, 0.36);
  const hand = handOf(by[0] ?? {});
  const at = { x: -20 + 5 * sway(now, 0.5), y: 90 + 6 * sway(now, 0.7) };
  // The fist is changed for the open palm at the halfway point. Both are put at the same swaying
  // place, so the hand doesn't jump, and the thing is then at 0.85 of its size and still growing.
  return insert(
    scene,
    shine(-40, 20, 430 * open, '#FFF0C8', 0.4) +
      (open < 0.5
        ? place(handWith(hand, 'fist'), { ...at, turn: 8 })
        : place(inHand(by[0] ?? {}, thing, { grip: 'palm', size: mix(0.7, 1, open) }), {
            ...at,
            turn: 4 * sway(now, 0.4),
          })),
    { zoom: mix(1, 1.35, time), x: -20 },
  );
}

const BLOOD = '#A0101E';
/**
 * The first match wins, so the order counts: "red paint" gives blood, and "black ink" gives ink
 * rather than soot.
 */
const STAINS: readonly (readonly [told: RegExp, colour: string])[] = [
  [/\bblood\w*|\bred\b/i, BLOOD],
  [/\bink\w*/i, '#1C2050'],
  [/\b(?:mud\w*|dirty|earth|soil)\b/i, '#5A3A22'],
  [/\bpaint\w*/i, '#2E7AC0'],
  [/\b(?:gold\w*)\b/i, '#E0B03A'],
  [/\b(?:ash|soot|black)\w*/i, '#221C24'],
];
const stainOf = (told: string) => {
  const found = STAINS.find(([said]) => said.test(told))?.[1];
  // Words that are no colour drop out through the empty list, and the first one left is taken;
  // with none left this is undefined, and the caller has to choose.
  return found ?? told.split(/\W+/).flatMap(word => colours.get(word.toLowerCase()) ?? [])[0];
};

/** Both hands held before their own eyes: what is on them comes into the light. */
export function stained(scene: Scene): Shown {
  const { by, to, time, seconds, from, beat } = scene;
  const now = time * seconds;
  const hand = handOf(by[0] ?? to[0] ?? {});
  const colour = stainOf(beat.told ?? '') ?? BLOOD;
  const up = from(0, 0.35);
  const spots = many(15, 4, ({ between }, i) => {
    const [x, y] = i % 2 ? [between(-96, 110), [58, 24, -8, -40][i % 4]!] : [between(110, 220), between(-44, 52)];
    // Every third spot is blended a little towards black, so that the stain doesn't look flat.
    return disc(x, y, between(9, 24), blended(colour, '#000000', i % 3 ? 0 : 0.16), between(8, 15));
  });
  const drops = many(3, 8, ({ between }) => {
    const [x, fall] = [between(-60, 160), ((now * 0.6 + between(0, 1)) % 1) * 420];
    return fill(`M${x} ${80 + fall}q-9 18 0 24q9 -6 0 -24Z`, colour);
  });
  // The spots lie inside the hand's own placing and so turn and rise with it. The other hand is
  // the same drawing mirrored, 190 to the other side.
  const side = (flip: boolean) =>
    place(place(handWith(hand, 'stretched') + spots, { turn: 62 + 3 * sway(now, 2.2) }), {
      x: (flip ? -1 : 1) * 190,
      y: mix(420, 40, up) + 5 * sway(now, 3),
      flip,
      scale: 1.15,
    });
  // The drops fall in front of both hands, and just for the blood colour, which is also the one
  // used when the words name none.
  return insert(scene, side(false) + side(true) + (colour === BLOOD ? place(drops, { y: 60 }) : ''), {
    zoom: mix(0.9, 1.12, time),
    y: 20,
  });
}
