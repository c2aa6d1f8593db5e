import { animalCoatColour } from '../../art/creatures/kinds/animalDrawings';
import { INK_COLOUR } from '../../art/creatures/kinds/drawingKit';
import type { Rectangle } from '../../art/lib/path';
import { measureThing } from '../../art/things/drawThing';
import { type AnimalHeadArea, findAnimalHeadArea } from '../../art/things/dressing';
import type { SketchThing } from './reading/sketch';

/** Movements of the head of an animal or a snowman; all values are from 0 to 1. */
export interface HeadMovement {
  /** How far it has turned to the side. */
  aside?: number;
  /** How far one eye is closed. */
  wink?: number;
  /** Progress of the drops that a sneeze throws out. */
  sneeze?: number;
}

const HEADS: Partial<Record<SketchThing['name'], AnimalHeadArea & { colour: string }>> = {
  snowman: { x: 0, y: -96, r: 48, colour: '#FFFFFF' },
  scarecrow: { x: 0, y: -90, r: 50, colour: '#F2D8A0' },
};
const headOf = (name: SketchThing['name']) => HEADS[name] ?? findAnimalHeadArea(name);

/** Other heads are drawn from the side, or their necks are too wide. */
export const canTurnHead = (name: string) => /^(?:snowman|scarecrow|cat|dog|teddybear|robot|meerkat)$/.test(name);

/** `box` is the position of the whole drawing in the picture. */
export function moveHead(drawing: string, name: SketchThing['name'], box: Rectangle, movement: HeadMovement) {
  const head = headOf(name);
  if (!head) return drawing;
  const { aside = 0, wink = 0, sneeze = 0 } = movement;
  const own = measureThing({ name });
  const size = box.height / own.height;
  const x = box.x + box.width / 2 + (head.x - own.x - own.width / 2) * size;
  const [y, r] = [box.y + (head.y - own.y) * size, head.r * size];
  const colour = HEADS[name]?.colour ?? animalCoatColour(name);
  const eye = [x - r * 0.38, y - r * 0.12] as const;
  const closed =
    wink > 0.5
      ? `<circle cx="${eye[0]}" cy="${eye[1]}" r="${r * 0.36}" fill="${colour}"/><path d="M${eye[0] - r * 0.26} ${eye[1]}q${r * 0.26} ${r * 0.24} ${r * 0.52} 0" fill="none" stroke="${INK_COLOUR}" stroke-width="${r * 0.1}" stroke-linecap="round"/>`
      : '';
  const drops = sneeze
    ? Array.from({ length: 16 }, (_, i) => {
        const far = r * (0.7 + sneeze * (1.6 + ((i * 7) % 5) * 0.5));
        const angle = (head.isSide ? 0.25 : 1.2) + ((i % 8) - 3.5) * 0.13;
        return `<circle cx="${x + r * (head.isSide ? 0.9 : 0) + Math.cos(angle) * far}" cy="${y + r * 0.4 + Math.sin(angle) * far}" r="${r * (0.12 + (i % 3) * 0.07)}" fill="#FFFFFF" fill-opacity="${1 - sneeze ** 2}"/>`;
      }).join('')
    : '';
  const seen = drawing + closed;
  if (!aside || !canTurnHead(name)) return seen + drops;
  // The head turns to the middle of the picture, where people stand.
  const turned = x < 500 ? aside : -aside;
  const chin = y + r * 0.92;
  const area = `M${x - r * 2.4} ${y - r * 4}H${x + r * 2.4}V${chin}H${x - r * 2.4}Z`;
  const turn = `translate(${x + r * 0.26 * turned} 0) scale(${1 - 0.28 * aside} 1) rotate(${7 * turned} 0 ${chin}) translate(${-x} 0)`;
  return `<clipPath id="head"><path d="${area}"/></clipPath><clipPath id="body"><path clip-rule="evenodd" d="M-3000 -3000H4000V4000H-3000Z${area}"/></clipPath><g clip-path="url(#body)">${drawing}</g><g transform="${turn}"><g clip-path="url(#head)">${seen}</g></g>${drops}`;
}
