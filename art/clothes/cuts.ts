/*
 * Supplies the cut of a garment (sleeve, cuff, hem, legs, shoe) and the colour the legs are
 * painted in. The cut comes from a table keyed by garment, with a face's own figure able to
 * override parts of it. The leg colour reads that merged cut, so an override of the legs changes
 * the colour too.
 */
import type { Face } from '../heads/face';
import { mix, shade } from '../lib/colour';
import type { ClothesCut, GarmentName } from './wear';

/**
 * The figure's cut counts only while the face still wears the garment that cut was made for. The
 * merge is shallow, so an overriding sleeve replaces the whole triple. Without an override the
 * shared table entry itself is returned, so callers must not change it.
 */
export const findClothesCut = ({ dress, figure }: Face): ClothesCut =>
  figure?.cut && figure.dress === dress ? { ...clothesCutByGarment[dress], ...figure.cut } : clothesCutByGarment[dress];

const PLAIN = [31, 24, 17] as const;
export const clothesCutByGarment: Record<GarmentName, ClothesCut> = {
  jumper: { sleeve: PLAIN, shoe: 'trainer' },
  hoodie: { sleeve: PLAIN, shoe: 'trainer' },
  coat: { sleeve: [33, 27, 21], cuff: 'dark', hem: 0.5, spread: 72, shoe: 'boot' },
  trench: { sleeve: [34, 28, 22], cuff: 'dark', hem: 0.7, spread: 78, shoe: 'boot' },
  suit: { sleeve: PLAIN, cuff: 'dark', legs: 'same', shoe: 'boot' },
  uniform: { sleeve: PLAIN, legs: 'same', shoe: 'boot' },
  cloak: { sleeve: [30, 28, 32], hem: 0.74, spread: 64, legs: 'tights', shoe: 'boot' },
  tunic: { sleeve: [31, 25, 18], hem: 0.36, spread: 54, legs: 'tights', shoe: 'boot' },
  rags: { sleeve: [29, 25, 25], cuff: 'none', hem: 0.3, spread: 36, legs: 'torn', shoe: 'bare' },
  robe: { sleeve: [31, 36, 45], hem: 0.95, spread: 84, shoe: 'boot' },
  fur: { sleeve: [35, 32, 34], hem: 0.5, spread: 74, shoe: 'boot' },
  armour: { sleeve: PLAIN, cuff: 'none', legs: 'same', shoe: 'boot' },
  space: { sleeve: [38, 34, 29], legs: 'same', shoe: 'boot' },
  dungarees: { sleeve: PLAIN, arms: 'trim', cuff: 'none', legs: 'same', shoe: 'boot' },
  jacket: { sleeve: [35, 28, 20], cuff: 'dark', shoe: 'boot' },
  waistcoat: { sleeve: [31, 27, 18], arms: 'trim', cuff: 'none', shoe: 'boot' },
  dress: { sleeve: [24, 20, 14], arms: 'skin', cuff: 'none', hem: 0.66, spread: 76, legs: 'skin', shoe: 'slipper' },
  gown: { sleeve: [28, 22, 16], hem: 1, spread: 92, legs: 'skin', shoe: 'slipper' },
  tights: { sleeve: [31, 25, 18], cuff: 'none', legs: 'same', shoe: 'boot' },
  bare: { sleeve: [33, 27, 17], arms: 'skin', cuff: 'none', shoe: 'bare' },
};

const TROUSERS = ['#34507E', '#4A423C', '#2C313E', '#8A7350', '#3C5157', '#4F3F52', '#5A6A88'];

export function trouserColour(face: Face) {
  const { colour, skin, brows = 0, eyes, wear, beast } = face;
  const { legs } = findClothesCut(face);
  if (wear?.includes('kilt') || wear?.includes('tutu')) return skin;
  // Sits above the skirt test, so a beast whose cut names no legs keeps its skin colour even in a
  // skirt.
  if (beast && !legs) return skin;
  if (wear?.includes('skirt')) return '#F6F2E8';
  if (legs === 'skin') return skin;
  if (legs === 'same') return shade(colour, 0.08);
  if (legs === 'tights') return mix(shade(colour, 0.4), '#4A3A2E', 0.55);
  if (legs === 'torn') return mix(colour, '#5A4A3C', 0.6);
  // The same face gets the same trousers on every draw: brows 2 and eyes 6 give 8 % 7 = 1, the
  // second colour.
  return mix(TROUSERS[(brows + eyes) % TROUSERS.length]!, shade(colour, 0.4), 0.15);
}
