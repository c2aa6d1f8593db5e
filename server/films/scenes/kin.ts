import { isAlive } from '../doers';
import { singular } from './nouns';
import type { Role } from './script';
import { isPerson } from './world';

/** Whoever is only named by what they are to somebody: "his friends", "its mom". */

const KIN =
  /^(?:friend|buddy|pal|mate|partner|mother|mom|mum|mommy|mama|father|dad|daddy|papa|parent|brother|sister|sibling|cousin|family|rival|girlfriend|boyfriend|wife|husband)$/;
const YOUNG = /^(?:baby|babie|kid|child|children|son|daughter|little one)$/;
const SIBLING = /^(?:brother|sister|friend|buddy|pal|cousin|twin|sibling)$/;

/** The friends of a penguin are penguins, and those of a boy are children; nothing for whoever is named well enough. */
export function kinOf(noun: string, article: string, whose: Role | undefined) {
  if (!whose || !/^(?:his|her|its|their)$/.test(article) || !isAlive(whose.name)) return undefined;
  const one = singular(noun);
  if (!isPerson(whose)) {
    if (!KIN.test(one) && !YOUNG.test(one)) return undefined;
    const kind = whose.told.replace(/^an? /, '').replace(/\b(?:baby|little|small) /, '');
    return { told: `a ${YOUNG.test(one) ? 'baby ' : ''}${kind}`, noun: whose.noun };
  }
  if (whose.high > 0.8 || !SIBLING.test(one)) return undefined;
  const child = one === 'sister' ? 'girl' : one === 'brother' ? 'boy' : whose.she ? 'girl' : 'boy';
  return { told: `a ${child}`, noun: one };
}
