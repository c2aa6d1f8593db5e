import type { Had } from '../../art/covers/posters/having';
import type { Movable } from '../../art/lib/named';
import { cannotMake } from '../../kit/errors';
import type { Sitter } from '../../models/artist/studio';
import { inEnglish } from './abroad';
import { reviewed } from './director';
import { drawnPlan } from './drawn';
import { actedBefore, besideIn, canComeIn, deedsIn, isInPicture, isNewThere, isStirred } from './plan';
import { missedIn } from './portraits';
import { isDoneBy } from './portraits/happening';
import { portrayedIn } from './portrayed';
import { titleIn } from './titles';

/** What has to be thought about for a film, by whoever reads its wish. */

/** A film of words alone, which may be one of somebody as in their portrait. */
export function wordsPlan(order: Parameters<typeof drawnPlan>[0]) {
  const plan = drawnPlan(order);
  return { ...plan, portrayed: portrayedIn(order, plan) };
}
export { planFor } from './plan';
export { shelved } from './shelf';

interface Wish {
  prompt: string;
  seconds?: number;
  isLoop: boolean;
  /** Without a picture to begin with, all of it has to be drawn. */
  isDrawn: boolean;
  /** What is known of given pictures; nothing where nobody here has drawn them. */
  before?: string;
  /** The film begins with it, as it is. */
  hasFirst?: boolean;
  /** What is known of a single one: it is a portrait of the cast, or has parts that can move. */
  had?: Had;
  parts?: readonly Movable[];
  /** Whoever is known by name. */
  names?: readonly string[];
  sitters?: readonly Sitter[];
}

/** Refuses what can't be filmed; answers what the film will lack. */
export function judged({ prompt, seconds = 5, isLoop, isDrawn, names, sitters, ...picture }: Wish): string[] {
  const before = actedBefore(picture);
  const untitled = titleIn(prompt).isUnnamed ? ['the title (write it in quotation marks)'] : [];
  const portrayed = isDrawn && wordsPlan({ prompt, seconds, seed: 0, sitters }).portrayed;
  if (portrayed) return [...portrayed.missed, ...untitled];
  const film = reviewed(prompt, seconds, { before, names });
  const refusal = isDrawn ? film.refusal : undefined;
  if (refusal) throw cannotMake(refusal);
  const { lacks } = film;
  if (!isDrawn) {
    const all = deedsIn(drawnPlan({ prompt, seconds, seed: 0, before }));
    const { told } = titleIn(inEnglish(prompt));
    if (isInPicture({ told, deeds: all, isLoop, names, ...picture })) {
      const { missed, isAll } = picture.had
        ? missedIn(told, { had: picture.had, names })
        : { missed: besideIn(picture.parts ?? [], told, all).map(one => one.told), isAll: false };
      if (isAll && missed[0] && !picture.had?.isFar)
        throw cannotMake(
          `I can't film “${missed[0]}” in this portrait, but whoever is in it can smile, nod, wave, look around or say something.`,
        );
      return [...missed, ...untitled];
    }
    const deeds = all.filter(one => !one.isResting);
    const stranger = isLoop ? deeds.find(one => one.isAlive && isNewThere(one, prompt)) : undefined;
    if (stranger) throw cannotMake(`I can't film ${stranger.by[0]!.told} yet: a loop moves what its picture shows.`);
    // Nobody knows how those look whom a photograph shows, so nobody can have them act.
    const isDone = (one: (typeof deeds)[0]) => isDoneBy(picture.parts ?? [], told, [one.told]);
    const undone = isLoop || before ? [] : deeds.filter(one => !canComeIn(one, prompt) && !isDone(one));
    const acted = picture.before
      ? undefined
      : (undone.find(one => one.isAlive) ?? (isStirred(told) ? undefined : undone[0]));
    if (acted)
      throw cannotMake(`I can't film “${acted.told}” in this picture, but I can move ${movable(picture.parts)}.`);
    const left = isLoop ? [] : lacks.filter(one => !isStirred(one));
    const missing = [...new Set([...undone.map(one => one.told.replace(/\.$/, '')), ...left])];
    // "The cat blinks and jumps down" has both in it.
    return [...missing.filter(one => !missing.some(other => other !== one && other.includes(one))), ...untitled];
  }
  return [...(isLoop ? [] : lacks), ...untitled];
}

/** What can be filmed in any picture, and in this one. */
const movable = (parts: Wish['parts'] = []) =>
  `${[...new Set(parts.flatMap(({ names: [name] }) => (name ? [`the ${name}, `] : [])))].slice(0, 4).join('')}the camera, the light and the weather in it`;
