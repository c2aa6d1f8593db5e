import { type Player, playerOf } from '../../stage';
import { extra } from '../kit';
import { facedOf } from './sitter';

/** "The captain is a goose", "a gang of penguins": an animal in the clothes of whoever does that, on two legs. */
export function inRole(one: Player | undefined, told: string): Player {
  const role = extra(told);
  if (!one) return role;
  const face = one.isPerson ? undefined : facedOf(one);
  if (!face?.beast) return one;
  const described = {
    ...role.look!.described!,
    beast: face.beast,
    skin: face.skin,
    beard: undefined,
    glasses: undefined,
  };
  return playerOf({ ...role, look: { ...role.look!, described } });
}
