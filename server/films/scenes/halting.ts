import type { Role, Script } from './script';
import { type Body, isPerson } from './world';

/** A train that people get on or off, wave from or run after: it stands at a platform, and they are near. */

const STATION = /\b(?:(?:train |railway |railroad )?station|trainhalt|trainhall|platform)\b/g;
/** Where the door of its first wagon is, from the middle of the engine, in grown people and by how wide that is. */
const DOOR = 1.05;
/** So much of it is seen on both sides of people, and so high above them. */
export const [BESIDE, OVER] = [1.15, 1.42];

/** Whoever is in it is at a window of it. */
export const ABOARD: readonly (readonly [RegExp, string])[] = [
  [/\b(?:a|the) (?:[\w-]{2,12} )?train full of ([\w-]{3,16})\b/gi, '$1 at the train window'],
  [
    /(?=\b(?:in|at|behind) (?:the|a|one|its) window )(?<=\btrains?\b[^.]{0,80})(?:in|at|behind) (?:the|a|one|its) window ((?:is |stands )?(?:an?|the|his|her|my) (?:[\w-]{2,12} )?[\w-]{3,14}\b)/gi,
    '$1 at the train window',
  ],
  // They go on with what they were doing.
  [
    /,? (?:and|but|while) (?:she|he|they) (?:is|are|keeps?|still) (?:still |on )?(?:waving|smiling|standing|waiting|looking)\b(?! (?:at|to|for) )/gi,
    '',
  ],
  // Nobody sees what somebody hasn't got.
  [
    /,? without (?:an? |any |the |his |her |their )?(?:umbrellas?|raincoats?|jackets?|coats?|luggage|suitcases?)\b/gi,
    '',
  ],
  [
    /(?:,| after [\w ]{2,16}years?[.,;]?)? (?:at )?first,? they (?:don['’]?t|do not) recogni[sz]e(?: each other)?[,;]?/gi,
    ', they stare at each other',
  ],
];

const isTrain = ({ name, isHidden, isFar }: Role) => name === 'train' && !isHidden && !isFar;
const isOnFoot = (role: Role) => isPerson(role) && !role.isHidden && !role.mount && role.on === undefined;

/** The tracks of a station lead away from us, and those of a train that is seen from the side don't. */
export function atPlatform(script: Script): Script {
  const { roles, setting, ground } = script;
  if (script.picture || ground !== 'flat' || !roles.some(isTrain) || !roles.some(isOnFoot)) return script;
  const isNamed = setting.search(STATION) >= 0;
  const isUsed = script.beats.some(
    ({ deed, by, to = [] }) =>
      (/^(?:exit|board|enter|chase|alight|leave)$/.test(deed) && to.some(id => isTrain(roles[id]!))) ||
      (/^(?:arrive|leave)$/.test(deed) && by.some(id => isTrain(roles[id]!))),
  );
  if (!isNamed && !isUsed) return script;
  return { ...script, setting: setting.replace(STATION, 'meadow'), hasPlatform: true };
}

export const doorOf = (role: Role, { x, side }: Body) => (isTrain(role) ? x - side * (role.wide / 2 + DOOR) : x);
