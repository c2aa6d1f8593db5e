import { rgb } from '../../../assets/src/lib/colour';
import { faceOf, posterOf, type SitterName } from '../../../assets/src/world/posters';
import { statures } from '../../drawing/habits';
import { blank, hashOf, read, type Somebody } from '../../drawing/reading';
import type { Role as Part } from '../scenes/script';
import { portraitOf } from '../storyfolk';
import type { Role } from '../tableaux/actor';
import { legsOf, shoesOf, skirtOf, sleevesOf } from './clothes';

/** Who somebody of a film is, by what was told of them. */

const SHE =
  /\b(?:she|her|woman|girl|lady|queen|princess|witch|mother|mum|mom|sister|daughter|wife|aunt|grand(?:ma|mother)|granny|waitress|actress)\b/i;
/** Of those who are neither grown nor small. */
const YOUNG = /\b(?:girl|boy)\b/i;
const SMALL = /\b(?:little|small|young|tiny|baby|toddler|child|kid|\w+ years? old|schoolgirl|schoolboy)\b/i;

/** One knows these by a beard and a helmet. */
const MEN = /\b(?:vikings?|pharaohs?|werewol(?:f|ves))\b/i;

/** The people of the sample stories are themselves. */
function sitterOf({ noun, told }: Part): Somebody | undefined {
  const portrait = portraitOf(noun, told);
  const name = portrait && (/^faces\/(.*)\.webp$/.exec(portrait)![1] as SitterName);
  if (!name) return undefined;
  const face = faceOf(name);
  return { ...face, look: { ...face.look, ...posterOf(name).look }, isLively: true, sitter: name };
}

const grown = (one: Somebody, told: string): Somebody =>
  one.build === 'child' && YOUNG.test(told) && !SMALL.test(told)
    ? { ...one, build: undefined, size: (one.size ?? 1) * 0.9 }
    : one;

/** Only the old are grey without anybody saying so. */
function isGreying({ build, hairColour, look, beast, machine, isSpectral }: Somebody, told: string) {
  if (
    build === 'old' ||
    beast ||
    machine ||
    isSpectral ||
    (look?.age ?? 0) > 0.5 ||
    /\bhair|\b(?:old|elder|grand|silver|gr[ae]y|white|ghost)/.test(told)
  )
    return false;
  const tones = rgb(hairColour);
  return Math.max(...tones) - Math.min(...tones) < 30 && Math.max(...tones) > 84;
}

/** Whoever is told of no more than that may look like many people; of two that are alike, the second looks otherwise. */
function describedIn(told: string, isShe: boolean | undefined, seed: number): Somebody | undefined {
  const first = hashOf(told) + seed;
  let found: Somebody | undefined;
  for (let own = first; own < first + 9; own++) {
    const [one] = read(told, blank(), own).people;
    if (!one) return undefined;
    if (isShe !== undefined && one.isGuessed && Boolean(one.she) !== isShe) continue;
    if (!isGreying(one, told)) return one;
    found ??= one;
  }
  return found;
}

/** Each film has people of its own; in all of it they look the same. */
export function whoIs(role: Part, film = 0): Somebody & { high: number } {
  const { told, she, nth } = role;
  const isShe = she ?? (SHE.test(told) ? true : MEN.test(told) ? false : undefined);
  const named = /^(?:an?|the|my|his|her|their|our|one) /i.test(told) ? told : `a ${told}`;
  const one =
    sitterOf(role) ??
    describedIn(named, isShe, film + (nth ?? 0) * 7) ??
    describedIn(isShe ? 'a woman' : 'a man', undefined, film + (hashOf(told) % 90))!;
  const seen = grown(one, told);
  return { ...seen, high: (seen.build ? statures[seen.build] : 1) * (seen.size ?? 1) };
}

/** Their colours, for whoever draws only a part of them. */
export function lookOf(described: Somebody): Role {
  const { skin, gloves = skin, hairColour, lashes, dress, cape, she = lashes } = described;
  return {
    described,
    skin: gloves,
    hair: hairColour,
    hairdo: she ? 'long' : 'short',
    coat: sleevesOf(described),
    legs: legsOf(described),
    shoes: shoesOf(described),
    isLong: (skirtOf(described)?.long ?? 0) > 0.6,
    isHer: Boolean(she),
    isArmoured: dress === 'armour',
    ...(cape && { cloak: cape }),
  };
}
