import type { Shown, Sitter } from '../../models/artist/studio';
import { namesOf } from '../../models/storyteller/names';

/** Who is in the pictures, and where: whoever reads the wish knows then who "she" is. */
export const introduced = (shown: readonly (Shown | null)[]) =>
  shown
    .flatMap(one => {
      if (!one) return [];
      const people = one.told
        ? []
        : one.people.map(({ she, name }) => [name, she ? 'a woman' : 'a man'].filter(Boolean).join(', '));
      return [one.told, ...people, one.setting && `In the ${one.setting}`].filter(Boolean);
    })
    .join('. ');

export const namesIn = (sitters: readonly Sitter[]) => sitters.flatMap(({ name }) => (name ? namesOf({ name }) : []));
