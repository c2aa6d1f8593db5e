import type { PoseName } from './body';
import { chequers, disc, dots, halves, night, rays, rings, stripes } from './grounds';
import { Canvas } from './light';
import type { Face } from './people';
import { stand } from './portrait';
import { PRINT } from './portraits';

const GROUNDS = [
  disc('#F2C040', '#F28A3A', 440),
  rays('#3A9AC8', '#5AB8E0'),
  stripes('#E8607A', '#F2849A', 30),
  night('#2A2468', '#F2E6C8', [780, 230, 110]),
  dots('#F2E2C0', '#E0703A'),
  rings('#1E7A70', '#3AA898'),
  chequers('#8A5AC8', '#9E72D8'),
  halves('#2E5A3A', '#8AC05A', 240),
];
const HANDS: (PoseName | undefined)[] = [undefined, 'folded', undefined, 'wave', 'lapel'];
const LIGHT = { key: '#FFF2E0', shadow: '#6A5A8A', open: 1, rim: 0.5, isModelled: true };

/** The picture that a reader has put beside their name; `i` is which of them it is. */
export function avatar(face: Face, i: number, width: number) {
  const canvas = new Canvas(width, width);
  canvas.data.set(canvas.drawing(GROUNDS[i % GROUNDS.length]!).colour);
  const size = 0.58 + (i % 3) * 0.07;
  stand(
    canvas,
    face,
    { y: 0.52, size, flip: i % 2 === 1, hand: HANDS[i % HANDS.length], lean: (i % 5) * 4 - 8 },
    LIGHT,
  );
  return canvas.develop(PRINT);
}
