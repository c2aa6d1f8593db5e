/*
 * Translates clothing words and names into the accessories an animal can wear, finds the circle of
 * an animal's head, and draws accessories around that circle as SVG markup. The head circle links
 * the steps: findAnimalHeadArea looks it up by name and gait, and drawAnimalAccessories places and
 * scales its shapes from the centre and radius. Both grips and holding also call the lookup just
 * to learn whether a thing has a head area, so a new entry in the table changes how that thing is
 * held.
 */
import type { AccessoryName } from '../clothes/wear';
import { findHeadAreaOfCreatureKind as skullOfKind } from '../creatures/kinds';
import type { AnimalGait } from '../creatures/kinds/anatomy';
import { INK_COLOUR, inkedShape, transformDrawing } from '../creatures/kinds/drawingKit';
import { hoard } from '../creatures/kinds/hoard';
import { householdItems } from '../creatures/kinds/household';

export type AnimalAccessory =
  | Extract<AccessoryName, 'cap' | 'crown' | 'pointedHat' | 'scarf' | 'helmet'>
  | 'glasses'
  | 'sunglasses'
  | 'goggles'
  | 'tie'
  | 'headphones'
  | 'wings';
/**
 * Keys are lower case, 'pointedhat' included, so a word must be in lower case before the lookup.
 * Several words share one drawing: 'tuxedo' gives 'tie' and 'spacesuit' gives 'helmet'.
 */
export const accessoryByWord: ReadonlyMap<string, AnimalAccessory> = new Map([
  ...['hat', 'cap', 'beret', 'tophat', 'fedora'].map(word => [word, 'cap'] as const),
  ...['crown', 'tiara', 'crowned'].map(word => [word, 'crown'] as const),
  ['pointedhat', 'pointedHat'],
  ['scarf', 'scarf'],
  ['glasses', 'glasses'],
  ['spectacles', 'glasses'],
  ['sunglasses', 'sunglasses'],
  ['goggles', 'goggles'],
  ...['wings', 'winged'].map(word => [word, 'wings'] as const),
  ...['headphones', 'headset'].map(word => [word, 'headphones'] as const),
  ...['tie', 'suit', 'tuxedo'].map(word => [word, 'tie'] as const),
  ...['spacesuit', 'helmet'].map(word => [word, 'helmet'] as const),
]);

const HATS = new Set<AccessoryName>(['tricorn', 'brimmed', 'tophat', 'beanie', 'cook', 'nurse']);
/**
 * The result is undefined for clothing that has no counterpart here. The last branch searches a
 * literal list instead of returning the name itself, which also narrows the type.
 */
export const toAnimalAccessory = (worn: AccessoryName): AnimalAccessory | undefined =>
  worn === 'headphones' || worn === 'glassHelmet'
    ? 'helmet'
    : worn === 'hood'
      ? 'pointedHat'
      : HATS.has(worn)
        ? 'cap'
        : (['cap', 'crown', 'pointedHat', 'scarf', 'helmet'] as const).find(one => one === worn);

/**
 * A circle in the units of the animal's drawing, where y grows downwards. With isSide the head is
 * seen in profile and looks towards positive x.
 */
export interface AnimalHeadArea {
  x: number;
  y: number;
  r: number;
  isSide?: boolean;
}

const faces: Record<string, AnimalHeadArea> = {
  cat: { x: 0, y: -82, r: 80 },
  dog: { x: 0, y: -80, r: 78 },
  owl: { x: 0, y: -62, r: 84 },
  penguin: { x: 0, y: -90, r: 54 },
  monkey: { x: 0, y: -70, r: 66 },
  gorilla: { x: 0, y: -80, r: 60 },
  frog: { x: 0, y: -40, r: 74 },
  meerkat: { x: 4, y: -88, r: 34 },
  teddybear: { x: 0, y: -84, r: 70 },
  octopus: { x: 0, y: -50, r: 84 },
  robot: { x: 0, y: -92, r: 64 },
  snake: { x: 72, y: -112, r: 26, isSide: true },
  turtle: { x: 158, y: 18, r: 30, isSide: true },
};

/** Sitting cats and dogs look at the viewer; moving ones are other drawings, seen from the side. */
export const nameOfMovingAnimal = <Name extends string>(name: Name, gait?: AnimalGait): Name | 'tomcat' | 'hound' =>
  !gait || gait === 'sit' || gait === 'stand' ? name : name === 'cat' ? 'tomcat' : name === 'dog' ? 'hound' : name;

/**
 * The table wins over the area computed for the kind. A cat with a gait other than sit or stand
 * becomes 'tomcat', which the table lacks, so its area comes from the kind and its gait.
 */
export const findAnimalHeadArea = (name: string, gait?: AnimalGait): AnimalHeadArea | undefined => {
  const drawn = nameOfMovingAnimal(name, gait);
  return faces[drawn] ?? skullOfKind(drawn, gait);
};

export function drawAnimalAccessories(
  worn: readonly AnimalAccessory[],
  { x, y, r, isSide }: AnimalHeadArea,
  trim?: string,
): string {
  // A rimmed lens is drawn twice: an ink ring 0.24 r wide, then a coloured ring 0.14 r wide on the
  // same circle, which leaves 0.05 r of ink on either side. The minimum stroke keeps outlines
  // visible on small heads.
  const lens = (at: number, fill: string, rim?: string) =>
    `<circle cx="${at}" cy="${y - r * 0.08}" r="${r * 0.34}" fill="${fill}" stroke="${INK_COLOUR}" stroke-width="${Math.max(6, r * (rim ? 0.24 : 0.11))}"/>` +
    (rim
      ? `<circle cx="${at}" cy="${y - r * 0.08}" r="${r * 0.34}" fill="none" stroke="${rim}" stroke-width="${r * 0.14}"/>`
      : '');
  // In profile there is one lens and an arm running back from it. From the front the bridge spans
  // -0.1 r to 0.1 r, exactly the gap between the lenses, since 0.44 - 0.34 = 0.1.
  const pair = (fill: string, rim?: string) =>
    isSide
      ? lens(x + r * 0.42, fill, rim) +
        `<path d="M${x + r * 0.08} ${y - r * 0.1}H${x - r * 0.6}" stroke="${INK_COLOUR}" stroke-width="${Math.max(6, r * 0.11)}"/>`
      : lens(x - r * 0.44, fill, rim) +
        lens(x + r * 0.44, fill, rim) +
        `<path d="M${x - r * 0.1} ${y - r * 0.12}H${x + r * 0.1}" stroke="${INK_COLOUR}" stroke-width="${Math.max(6, r * 0.11)}"/>`;
  // Hats rest a little below the top of the circle: for the cat, -82 - 0.78 * 80 = -144.4.
  const top = y - r * 0.78;
  const tilt = isSide ? -8 : 0;
  const drawings: Record<AnimalAccessory, () => string> = {
    // The inner transform shifts the hat first, so that the scaling and tilt of the outer one act
    // around its resting point.
    cap: () => transformDrawing(transformDrawing(householdItems.tophat(), 0, -110), x, top, (r * 2.3) / 352, tilt),
    crown: () => transformDrawing(transformDrawing(hoard.crown(), 0, -132), x, top, (r * 1.5) / 352, tilt),
    // The brim path runs from -190 to 190, so dividing by 380 makes it 2.2 r wide.
    pointedHat: () =>
      transformDrawing(
        inkedShape('M-120 -8C-40 -30 -30 -180 40 -300C60 -180 80 -60 120 -8Z', '#4A2E7A') +
          inkedShape('M-190 0C-90 -46 90 -46 190 0C90 30 -90 30 -190 0Z', '#4A2E7A') +
          inkedShape('M-96 -50C-30 -66 50 -66 100 -50L108 -22C50 -42 -50 -42 -108 -22Z', '#F2C23A'),
        x,
        top,
        (r * 2.2) / 380,
        tilt,
      ),
    scarf: () =>
      transformDrawing(
        inkedShape('M-100 -20C-50 20 50 20 100 -20L110 24C50 70 -50 70 -110 24Z', trim ?? '#D8342E') +
          inkedShape('M30 34L84 22L104 150L44 158Z', trim ?? '#D8342E'),
        x - (isSide ? r * 0.75 : 0),
        y + r * (isSide ? 1 : 0.92),
        (r * (isSide ? 1.7 : 2)) / 200,
        isSide ? 24 : 0,
      ),
    helmet: () =>
      `<circle cx="${x + (isSide ? r * 0.3 : 0)}" cy="${y - r * 0.1}" r="${r * (isSide ? 1.75 : 1.6)}" fill="#D8F0FF" fill-opacity="0.28" stroke="#F4F8FF" stroke-width="${Math.max(9, r * 0.18)}"/>` +
      `<path d="M${x - r} ${y - r * 0.7}A${r * 1.3} ${r * 1.3} 0 0 1 ${x - r * 0.2} ${y - r * 1.3}" fill="none" stroke="#FFFFFF" stroke-width="${Math.max(6, r * 0.12)}" stroke-linecap="round"/>`,
    // Wings add no markup here, but the record needs an entry for each accessory because the last
    // line calls whichever one is worn.
    wings: () => '',
    headphones: () => {
      const [wide, cup] = [isSide ? 0.2 : 1, r * 0.34];
      // The tag is left open on purpose: it is completed twice below, with a wide ink stroke and
      // then a narrower light one on top.
      const band = `<path d="M${x - r * wide} ${y}C${x - r * wide * 1.1} ${y - r * 1.7} ${x + r * wide * 1.1} ${y - r * 1.7} ${x + r * wide} ${y}"`;
      const cups = (isSide ? [0] : [-1, 1]).map(
        side =>
          `<ellipse cx="${x + side * r * 1.02}" cy="${y + r * 0.1}" rx="${cup * (isSide ? 1.2 : 0.8)}" ry="${cup * 1.3}" fill="#E0405A" stroke="${INK_COLOUR}" stroke-width="${Math.max(5, r * 0.09)}"/>`,
      );
      return `${band} fill="none" stroke="${INK_COLOUR}" stroke-width="${r * 0.3}"/>${band} fill="none" stroke="#F4F0F8" stroke-width="${r * 0.15}"/>${cups.join('')}`;
    },
    tie: () =>
      transformDrawing(
        inkedShape('M0 0L-70 -40V40ZM0 0L70 -40V40Z', '#C8243E') + inkedShape('M-16 -18H16V18H-16Z', '#E04A60'),
        x - (isSide ? r * 0.5 : 0),
        y + r * (isSide ? 1.25 : 1.02),
        r / 100,
        isSide ? 18 : 0,
      ),
    glasses: () => pair('#E0F4FF66'),
    sunglasses: () => pair('#1A1826'),
    // The strap comes first so that the lenses cover its middle.
    goggles: () =>
      `<path d="M${x - r} ${y - r * 0.12}Q${x} ${y + r * 0.1} ${x + r} ${y - r * 0.12}" fill="none" stroke="#5A3420" stroke-width="${r * 0.22}"/>` +
      pair('#8AE0E8AA', '#C8903A'),
  };
  // Later accessories cover earlier ones, so the order of the list matters. An empty list gives an
  // empty string.
  return worn.map(one => drawings[one]()).join('');
}
