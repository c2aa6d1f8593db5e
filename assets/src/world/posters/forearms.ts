/*
 * Turns a stance into SVG text that lies over the clothed chest. Print, strap, pendant and perched
 * thing come first and the arms last, since later text covers earlier. A pose picks a function
 * that builds sleeves from joints of x, y and radius, then adds hands where they show. Elbows
 * follow the half width of whoever wears the clothes, so the arms widen with the body.
 */
import { smooth } from '../../lib/path';
import { type Joint, tube } from '../limbs';
import { line } from '../visage/lines';
import { cloth, unlit, type Worn } from './cut';
import { creased } from './details';
import { fingers, lying, thumb } from './hand';
import type { Stance } from './stances';

export type PoseName = 'carry' | 'folded' | 'joined' | 'laced';

/** What is before the clothes: a strap, something on a string, and what the arms do there. */
export function before(worn: Worn, sleeve: string, skin: string, stance: Stance) {
  const { pose, strap, pendant, perched, printed } = stance;
  const { half, drop } = worn;
  return [
    printed,
    strap && line(`M${500 - half * 0.62} ${1000 + drop}L${500 + half * 0.8} 1990`, strap, 56),
    pendant && `${line('M400 960L500 1330L604 960', '#E8DCC0', 9)}${at(500, 1330, pendant, 2.4)}`,
    perched && at(500 - half * 0.74, 1030 + drop, perched, 3),
    pose && poses[pose](worn, sleeve, skin, stance),
  ]
    .filter(Boolean)
    .join('');
}

const at = (x: number, y: number, drawing: string, size = 1) =>
  `<g transform="translate(${x} ${y}) scale(${size})">${drawing}</g>`;

/** A forearm in its sleeve, from the elbow, with what it throws on the chest. */
function forearm(colour: string, isFar: boolean, ...joints: Joint[]) {
  const grown = (by: number) => tube(...joints.map(([x, y, r]): Joint => [x, y, r + by]));
  const d = grown(0);
  const low = tube(...joints.map(([x, y, r]): Joint => [x, y + r * 0.7, r]));
  const [elbow, next] = joints as [Joint, Joint, ...Joint[]];
  // The outlines start halfway to the second joint, which leaves the elbow without a drawn end:
  // joints at x 690 and 500 with radii 110 and 104 give a start at x 595 with radius 107.
  const along = [[0, 1, 2].map(k => elbow[k]! * 0.5 + next[k]! * 0.5) as unknown as Joint, ...joints.slice(1)];
  // Joints move straight up or down by their radius, which follows the sleeve's edge only while
  // the forearm runs mostly sideways.
  const edge = (way: 1 | -1) =>
    smooth(
      along.map(([x, y, r]) => [x, y + way * r]),
      { closed: false },
    );
  const shade = `<g transform="translate(-16 30)">${unlit(d)}</g>`;
  // In the dark, a clipped shadow would leave a bright edge.
  const drawn = isFar ? cloth(d, colour) + unlit(grown(3)) : cloth(d, colour, low);
  return shade + drawn + line(edge(-1) + edge(1), creased(colour), 9);
}

const poses: Record<PoseName, (worn: Worn, sleeve: string, skin: string, stance: Stance) => string> = {
  carry: ({ half }, sleeve, skin, { holds = '', isFlat, isHung }) => {
    const y = isHung ? 1350 : 1500;
    const thing = at(0, 0, holds, 3);
    // Something flat lies on the fingers and under the thumb; anything else has both in front of
    // it.
    const hand = isFlat ? fingers(skin) + thing + thumb(skin) : thing + fingers(skin) + thumb(skin);
    const sleeved = forearm(
      sleeve,
      false,
      [500 + half - 6, 1800, 106],
      [500 + half * 0.74, 1730 - (1500 - y) * 0.3, 96],
      [700, y + 66, 70],
    );
    // The wrist is about 62 right of the hand's origin, so 636 brings it to 698, where the sleeve
    // ends at 700.
    return sleeved + at(636, y, hand);
  },
  folded: ({ half }, sleeve, skin) =>
    forearm(sleeve, false, [500 + half - 10, 1800, 110], [500, 1800, 104], [500 - half * 0.6, 1750, 84]) +
    forearm(sleeve, false, [500 - half + 10, 1800, 110], [470, 1720, 98], [500 + half * 0.42, 1620, 76]) +
    `<g transform="translate(${500 + half * 0.42 + 40} 1608) rotate(-14)">${lying(skin)}</g>`,
  // The thick ends of both sleeves meet in the middle, so no hand is drawn and the skin is not
  // needed.
  joined: ({ half }, sleeve) =>
    forearm(sleeve, true, [500 - half + 10, 1800, 108], [400, 1830, 112], [500, 1820, 120]) +
    forearm(sleeve, false, [500 + half - 10, 1800, 108], [620, 1830, 116], [520, 1820, 126]),
  laced: ({ half }, sleeve, skin) =>
    forearm(sleeve, true, [500 - half + 10, 1800, 106], [360, 1840, 96], [430, 1840, 74]) +
    forearm(sleeve, false, [500 + half - 10, 1800, 106], [650, 1840, 96], [580, 1840, 74]) +
    `<g transform="translate(452 1850) scale(-1 1)">${fingers(skin)}</g>${at(530, 1830, fingers(skin) + thumb(skin))}`,
};
