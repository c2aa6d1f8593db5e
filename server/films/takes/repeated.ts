import type { Beat } from '../scenes/script';

/** What is seen in another take of the same film anyway, and needs none of its own. */

const isSame = (a: readonly number[] = [], b: readonly number[] = []) => a.some(id => b.includes(id));

export function isRepeated(beat: Beat, all: readonly Beat[]) {
  const { deed, told, by, to, tool } = beat;
  const [before, after] = [all.slice(0, all.indexOf(beat)), all.slice(all.indexOf(beat) + 1)];
  const others = told ? [...before, ...after].filter(one => one.told === told) : [];
  switch (deed) {
    // "Arrests the butler": whoever does that is with him.
    case 'approach':
      return others.some(
        one => after.includes(one) && (one.tool === 'cuffs' || /^(?:strike|hug|work)$/.test(one.deed)),
      );
    // Whoever is tickled laughs.
    case 'feel':
      return beat.isMeanwhile === true && others.some(one => before.includes(one) && isSame(one.to, by));
    // Who was caught hasn't fallen.
    case 'fall':
      return before.some(
        one =>
          one.deed === 'hug' && /^(?:grab|catch)$/.test(one.pose ?? '') && isSame(one.to, by) && beat.from <= one.from,
      );
    case 'toast':
      return before.some(one => one.deed === 'toast');
    // They have raised their mugs.
    case 'wield':
      return (
        before.some(one => one.deed === 'toast') && /\b(?:mugs?|glass(?:es)?|cups?|goblets?|drinks?)\b/.test(told ?? '')
      );
    case 'place':
      return before.some(
        one => one.tool === 'cuffs' && isSame(one.by, to) && /\b(?:hand)?cuffs?\b/.test(told ?? tool ?? ''),
      );
    default:
      return false;
  }
}

const TOUCHED = /\b(?:necks?|throats?|heads?|shoulders?|fingers?|hair|hands?|wrists?)\b/;
/** Everybody is in that picture, whoever is named for it. */
export const isForAll = ({ deed, told = '', what, tool }: Beat) =>
  tool === 'scissors' ||
  deed === 'toast' ||
  (deed === 'work' && /\bplays?\b.* with /.test(told)) ||
  (deed === 'perform' && /\breads?\b.* (?:to|for|with) /.test(told)) ||
  (/^(?:place|don|wield)$/.test(deed) && what !== undefined && TOUCHED.test(told));
