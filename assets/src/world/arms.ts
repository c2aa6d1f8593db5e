import { shade } from '../lib/colour';
import type { Point } from './body';
import { cuts } from './cuts';
import { gathered } from './drape';
import { onLimb } from './fabric';
import { along, angle, band, bent, grown, INK, shortSleeve, stroke } from './limbs';
import { onSleeve, type Woven } from './pattern';
import { limbPlates, steelOf } from './plate';
import type { Frame } from './stature';

/** An arm from the shoulder to the wrist, in its sleeve. */
export function sleeveOf(
  { face, k, girth }: Frame,
  i: 0 | 1,
  { from, joint, end, weave }: { from: Point; joint: Point; end: Point; weave?: Woven },
): string {
  const { colour, trim = '#D9C8F2', skin, dress } = face;
  const cut = cuts[dress];
  const isPlated = dress === 'armour' && Boolean(face.isLively) && !face.machine;
  const steel = steelOf(colour);
  const isBare = cut.arms === 'skin';
  const thick = cut.sleeve.map(one => one * girth) as [number, number, number];
  // A wide sleeve ends sooner, or there would be no hand.
  const length = Math.hypot(end[0] - joint[0], end[1] - joint[1]) || 1;
  const free = Math.min(0.42, 0.14 + (Math.max(0, thick[2] - 30 * girth) * 2) / length);
  const wrist = along(joint, end, 1 - free);
  const tone = isBare ? skin : cut.arms === 'trim' ? trim : colour;
  const cuff =
    cut.cuff === 'none'
      ? ''
      : band(
          along(joint, wrist, 0.99),
          along(wrist, end, (0.88 * 0.14) / free),
          thick[2] * 2.06,
          cut.cuff === 'dark' ? shade(colour, 0.14) : trim,
        );
  // The sleeve goes on into the shoulder: there is no line between them.
  const inward = i ? -1 : 1;
  const [cx, cy, cr] = [from[0] + inward * 20 * girth, from[1] + 3 * k, 21 * girth];
  const open = (drawing: string) =>
    `<clipPath id="sleeve${i}"><path clip-rule="evenodd" d="M-3000 -3000H3000V3000H-3000ZM${cx - cr} ${cy}a${cr} ${cr} 0 1 0 ${cr * 2} 0a${cr} ${cr} 0 1 0 ${-cr * 2} 0Z"/></clipPath>${drawing.replace('<g ', `<g clip-path="url(#sleeve${i})" `)}`;
  // An arm that comes towards us looks short, and its sleeve does not.
  const short = Math.min(0.8, Math.max(0.36, (50 * girth) / (Math.hypot(joint[0] - from[0], joint[1] - from[1]) || 1)));
  const cap =
    dress === 'dress'
      ? open(grown([shortSleeve(from, along(from, joint, short), 25 * girth, 30 * girth)], colour, 4))
      : '';
  const crease = stroke(
    `M${along(from, joint, 0.9).join(' ')}q${(i ? -1 : 1) * 8 * girth} ${6 * girth} ${(i ? -1 : 1) * 17 * girth} ${2 * girth}`,
    3,
    INK,
    0.35,
  );
  return (
    open(grown([bent(from, joint, wrist, thick, 0.84)], tone)) +
    (isPlated ? limbPlates(from, joint, wrist, thick, steel) : '') +
    (face.isLively && !isBare && !isPlated
      ? gathered(along(joint, from, 0.05), thick[1], tone, angle(from, joint) - 90)
      : '') +
    (weave && !isBare && !isPlated && cut.arms !== 'trim' ? onSleeve(weave, from, joint, wrist, thick[0]) : '') +
    (face.fabric && !isBare && !isPlated ? onLimb(face.fabric, tone, from, joint, wrist, thick[0]) : '') +
    cuff +
    cap +
    (isBare || isPlated ? '' : crease)
  );
}
