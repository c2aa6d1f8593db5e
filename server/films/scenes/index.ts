import { hashOf, read } from '../../drawing/reading';

import { retold } from '../../language/filled';
import { aerialIn } from '../aerial';
import { isAlive } from '../doers';
import { seenIn, withoutCamera } from '../moves';
import { partsOf } from '../steps';
import { cutsOf } from './cuts';
import { partedByPlace } from './elsewhere';
import { followedIn } from './following';
import { isInRoom, isWalled } from './grounds';
import { withLamplight } from './lamplight';
import { type Near, nearIn } from './nearby';
import { oppositeIn } from './opposite';
import { isRound } from './orbit';
import { PAIRED } from './pairs';
import { fromTheStreet } from './premises';
import { isProp } from './props';
import { scriptOf } from './reading';
import { withRevealed } from './revealing';
import type { Role, Script } from './script';
import { asStirring } from './stirring';
import { gazeIn, sweepIn } from './sweeping';
import { isOfLand } from './upheavals';
import { VEHICLE } from './verbs/told';
import { inOwnWords } from './wording';
import { isPerson } from './world';

/**
 * A wish as it is played on a stage, in so many places at most, if it tells of somebody or something that can act there.
 * Lands, and whatever is seen through a window or from above, are filmed as pictures.
 */
function scriptsOf(wish: string, most: number): Script[] {
  // A swimming pool doesn't swim.
  const opposite = oppositeIn(wish);
  if (opposite) return [opposite];
  const prompt = withLamplight(asStirring(fromTheStreet(wish)));
  const seed = hashOf(prompt) % 997;
  const near = most > 1 ? nearIn(prompt) : [];
  if (near.length > 1 && near.length <= most) return closing(near, seed);
  const scripts: Script[] = [];
  const cuts = cutsOf(withRevealed(prompt, seenIn(withoutCamera(prompt))), most);
  if (cuts.length === 1 && most > 1) return together(partedByPlace(cuts[0]!, seed).map(text => scriptOf(text, seed)));
  for (const text of cuts) scripts.push(scriptOf(text, seed, scripts.at(-1)));
  return scripts;
}

/** A wish in the words in which it is read. */
export function wordedIn(wish: string) {
  const prompt = withLamplight(asStirring(fromTheStreet(wish)));
  return inOwnWords(withRevealed(prompt, seenIn(withoutCamera(prompt))));
}

/** Whoever is seen from near by is the one who was seen before, and where they were. */
function closing(near: readonly Near[], seed: number) {
  const scripts: Script[] = [];
  for (const { text, isClose } of near) {
    const before = scripts.at(-1);
    const plain = seenIn(withoutCamera(text));
    const first = scriptOf(plain, seed, before);
    const [thing] = first.roles;
    // What is small lies on something, and not on the floor.
    const isLying = isClose && first.roles.length === 1 && !isAlive(thing!.name) && thing!.high < 0.4;
    const script = isLying && isWalled(before?.setting ?? '') ? scriptOf(`${plain} on a table`, seed, before) : first;
    const roles = script.roles.map((role): Role => {
      const same = before?.roles.findIndex(({ noun, name }) => name === 'person' && noun === role.noun) ?? -1;
      return same < 0
        ? role
        : { ...role, told: before!.roles[same]!.told, before: before!.roles[same]!.before ?? same };
    });
    const setting = before && !script.lands.length ? before.setting : script.setting;
    const own = isClose && !roles.some(({ name }) => isAlive(name)) ? { sweep: { from: 0, to: 0 } } : {};
    scripts.push({ ...script, roles, setting, ...(isClose && { isClose, ...own }) });
  }
  return scripts;
}

/** Nobody raises his sword at home while armies march outside. */
function together(scripts: Script[]) {
  const outside = scripts.length > 2 && scripts.find(({ setting }) => !isWalled(setting));
  return outside
    ? scripts.map(script =>
        isWalled(script.setting) && !script.lands.length ? { ...script, setting: outside.setting } : script,
      )
    : scripts;
}

/** Somebody is to do something, and nothing of it can be shown: how it was told. */
export const undoneIn = (prompt: string, most: number) => {
  const scripts = scriptsOf(prompt, most);
  const isNothing = scripts.every(({ beats }) => !beats.length) && scripts.some(({ roles }) => roles.some(isPerson));
  return isNothing ? scripts.find(({ undone }) => undone)?.undone : undefined;
};

/** "It starts to rain": after what is told before that. */
const POURS =
  /\b(?:starts?|begins?|starting|beginning) (?:to )?(?:rain|snow|pour)(?:ing)?\b|\b(?:rain|snow) (?:starts?|begins?)\b/i;

/** Buildings, trees and planets, as long as they don't burn. */
const isSight = ({ name, high, isAflame }: Role) =>
  name === 'planet' || (!isProp(name) && high > 1.2 && !isAflame && !isAlive(name) && !VEHICLE.test(name));

export function scenesIn(prompt: string, most: number): Script[] | undefined {
  // Ropes are drawn for whoever swings.
  if (/\bon (?:an?|the|her|his) (?:[\w-]+ )?swing\b/i.test(retold(prompt, PAIRED))) return undefined;
  // A road from straight above is a picture of its own.
  if (aerialIn(prompt)) return undefined;
  const scripts = scriptsOf(prompt, most);
  // A room has no outside.
  if (isRound(prompt))
    for (const script of scripts) if (script.ground === 'flat' && !isInRoom(script.setting)) script.isOrbited = true;
  for (const script of scripts)
    Object.assign(script, followedIn(prompt, script), {
      sweep: script.sweep ?? sweepIn(prompt, script) ?? gazeIn(script),
    });
  // "Tilts down from the stars": it is night, and so it is where eyes shine.
  const isStarry = /\b(?:from|to|into) the (?:stars|moon|night sky)\b/i.test(prompt);
  for (const script of scripts)
    if (isStarry || script.beats.some(({ deed, to }) => deed === 'lurk' && !to?.length))
      if (!isWalled(script.setting) && !read(script.setting).hour) script.setting = `${script.setting}, night`;
  const pours = prompt.search(POURS);
  if (pours >= 0)
    for (const script of scripts) script.pours = scripts.length > 1 ? 0.1 : 0.1 + (0.6 * pours) / prompt.length;
  // They are in the sky, and nobody is needed for that.
  const areFireworks = scripts.every(
    ({ roles, beats }) => !beats.length && roles.length > 0 && roles.every(({ name }) => name === 'fireworks'),
  );
  if (areFireworks) return undefined;
  // What only stands in a land is a part of it, and the camera has more to pass there.
  const isView = ({ beats, roles, lands }: Script) =>
    !beats.length && lands.length > 0 && roles.length > 0 && roles.every(isSight);
  if (scripts.every(isView)) return undefined;
  const isPlayed = scripts.every(
    ({ roles, beats, omitted }) =>
      // Of some there is nothing to be seen but their eyes.
      beats.some(beat => beat.deed === 'lurk' || isOfLand(beat)) ||
      (roles.some(({ isHidden }) => !isHidden) && (beats.length || !omitted.length)),
  );
  return isPlayed ? scripts : undefined;
}

/** What somebody does in a wish, if anybody does more there than stand in the wind. */
export function actedIn(prompt: string, most: number) {
  const scripts = scenesIn(prompt, most);
  // A dog on a skateboard rides it.
  const isSomebody = ({ roles }: Script, id: number) =>
    isAlive(roles[id]!.name) || roles.some(({ on, name }) => on === id && isAlive(name));
  return scripts?.some(script => script.beats.some(({ by }) => by.some(id => isSomebody(script, id))))
    ? scripts
    : undefined;
}

/** "A dragon flies over": all who do something only come by that. */
export function areNewcomers(prompt: string) {
  const parts = partsOf(seenIn(withoutCamera(prompt)));
  const isNew = ({ told }: (typeof parts)[0]) => /^(?:an?|two|three|four|five|some|many|several) /i.test(told);
  return parts.length > 0 && parts.every(part => part.isSame || isNew(part));
}
