import type { Role } from '../world/story';

const titles = /^(?:Lord|Lady|Captain|Dr|Old|Inspector|Countess|Chancellor|Colonel|Sergeant|Chief|Brother|Bibi|Aunt) /;

/** What people call somebody when they tell about them. */
export const calledName = ({ called, name }: Pick<Role, 'called' | 'name'>) =>
  called ?? name.replace(titles, '').split(' ')[0]!;
