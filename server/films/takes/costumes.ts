import { circle } from '../../../art/lib/path';
import { group, place } from '../../../art/lib/svg';
import type { Thing } from '../../../art/things/drawn';
import { isCreature } from '../doers';
import { drawnOf } from './drawn';
import { disc } from './kit';

/** Somebody who goes as a banana, a shark or a pumpkin: it is around them, and their face looks out. */

interface Played {
  drawing: string;
  head: { x: number; y: number };
  layers?: () => readonly string[];
}
/** How much room there is on somebody who is 396 tall. */
const ROOM = { thing: [250, 356], animal: [330, 400], steed: [430, 260] } as const;
const UPRIGHT =
  /shark|fish|whale|dolphin|crocodile|alligator|snake|worm|caterpillar|lizard|squid|lobster|banana|carrot|hotdog|baguette/;
/** Its middle is where it bends to. */
const BENT = /^(?:banana|croissant|moon)$/;

export function costumed(thing: Thing, { drawing, head, layers }: Played, lean = 0): string {
  const { drawing: whole, box } = drawnOf(thing);
  const isLong = box.width > box.height * 1.25;
  // What lies on a table stands upright on somebody; a horse is around their hips.
  const isTurned = isLong && (!isCreature(thing.name) || UPRIGHT.test(thing.name));
  const isSteed = isLong && !isTurned;
  const [wide, high] = isTurned ? [box.height, box.width] : [box.width, box.height];
  const [roomWide, roomHigh] = ROOM[isSteed ? 'steed' : isCreature(thing.name) && !isTurned ? 'animal' : 'thing'];
  const scale = Math.min(roomHigh / high, roomWide / wide);
  const [behind = '', body = drawing, before = ''] = layers?.() ?? [];
  const suit = place(place(whole, { x: -(box.x + box.width / 2), y: -(box.y + box.height / 2) }), {
    x: head.x * 0.5 - (BENT.test(thing.name) ? wide * scale * 0.26 : 0),
    y: isSteed ? head.y + 190 : head.y + (high * scale) / 2 - 62,
    scale,
    turn: (isTurned ? -90 : 0) + lean,
  });
  if (isSteed) return behind + body + suit + before;
  const face = group({ clip: circle(head.x, head.y + 4, 29, 34) }, body);
  return behind + body + suit + disc(head.x, head.y + 4, 33, '#2A1E2C', 38, { opacity: 0.5 }) + face + before;
}
