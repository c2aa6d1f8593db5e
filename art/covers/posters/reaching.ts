import { around } from '../../bodies/limbs';
import type { Face } from '../../heads/face';
import { type Head, mirrored, type Spot } from './acts';
import { NECK_X, NECK_Y, raisedBy } from './bust';
import { built } from './heads';
import { isAside } from './heads/profile';

export function headFor(face: Face, isFar: boolean, large: number): Head {
  const { form } = built(face);
  const at = (x: number, y: number): Spot => {
    const [across, down] = around([...form.on(x, y)], [490, 800], face.look?.tilt ?? 0);
    const spot: Spot = [NECK_X + (across - NECK_X) * large, NECK_Y + (down - NECK_Y) * large + raisedBy(face)];
    return isFar ? mirrored(spot) : spot;
  };
  if (isAside(form))
    return { chin: at(0.56, form.chin), mouth: at(0.78, form.chin * 0.6), temple: at(0.42, 0), crown: at(0.1, -1) };
  const side = isFar ? -1 : 1;
  return {
    chin: at(form.aside, form.chin),
    mouth: at(form.aside * 1.1, form.chin * 0.71),
    temple: at(side * 0.9, 0),
    crown: at(side * 0.5, -1),
  };
}
