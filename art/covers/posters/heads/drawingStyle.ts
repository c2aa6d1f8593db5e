/*
 * Picks how a face's features are drawn from one of two lists, by a sum of its own numbers, so
 * that equal faces get equal styles without any stored or random state.
 */
import type { Face } from '../../../heads/face';
import type { FaceDrawingStyle } from '../../../heads/visage/look';

const she: readonly FaceDrawingStyle[] = [
  { eyes: 'almond', mouth: 'lips', brows: 'comma', nose: 'under', light: 'half' },
  { eyes: 'dot', mouth: 'pen', brows: 'dash', nose: 'line', light: 'soft' },
  { eyes: 'moon', mouth: 'lower', brows: 'arc', nose: 'lit', light: 'rim' },
  { eyes: 'painted', mouth: 'doll', brows: 'wedge', nose: 'dots', light: 'soft' },
  { eyes: 'bean', mouth: 'brush', brows: 'hairs', nose: 'line', light: 'cheek' },
  { eyes: 'narrow', mouth: 'wide', brows: 'brush', nose: 'plane', light: 'rim' },
];
const he: readonly FaceDrawingStyle[] = [
  { eyes: 'narrow', mouth: 'side', brows: 'slab', nose: 'plane', light: 'cheek' },
  { eyes: 'dot', mouth: 'wide', brows: 'tuft', nose: 'line', light: 'rim' },
  { eyes: 'almond', mouth: 'shade', brows: 'peak', nose: 'lit', light: 'half' },
  { eyes: 'heavy', mouth: 'brush', brows: 'brush', nose: 'line', light: 'soft' },
  { eyes: 'moon', mouth: 'cut', brows: 'wedge', nose: 'under', light: 'half' },
  { eyes: 'deep', mouth: 'broken', brows: 'hairs', nose: 'plane', light: 'cheek' },
  { eyes: 'round', mouth: 'pen', brows: 'dash', nose: 'dots', light: 'soft' },
];

export function chooseDrawingStyle(face: Face, isShe: boolean): FaceDrawingStyle {
  const { hair, eyes, brows = 1, nose = 1, head = 1, among = 0 } = face;
  const all = isShe ? she : he;
  // Hair 2 and eyes 1 with the defaults add up to 18, which is index 0 of the six in she and index
  // 4 of the seven in he. Reordering or extending a list therefore changes existing faces. Fields
  // set in look.drawn replace the chosen ones.
  return {
    ...all[Math.floor(hair + eyes * 3 + brows * 5 + nose * 7 + head + among * 2) % all.length]!,
    ...face.look?.drawn,
  };
}
