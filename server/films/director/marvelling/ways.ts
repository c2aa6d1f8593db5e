/*
 * Recognises ways of being up high or on the move: flying over land, leaping the rainbow, climbing
 * to the clouds, walking off, prowling. The finders start from an event and its bonds, but a tale
 * may also just describe a scene, so aloft hands a tale without events to hung, and stairway and
 * prowl can do without one as well. isLand and AIRCRAFT serve both aloft and hung, so a change to
 * either shifts both.
 */
import type { Marvel, Reader } from '../marvels';
import { type Find, isIn } from './find';

/** How somebody gets up there. */

/** "Flying over my school", "a girl on a dragon above the city". */
export const aloft: Find = tale => {
  const flies = tale.event(/^(?:fly|soar|glide|ride|float|sail|swoop|travel|hover|race)$/, one =>
    one.where.some(({ how, id }) => /^(?:over|above|across|high above|high over)$/.test(how) && isLand(tale, id)),
  );
  // Only a tale with no events at all goes on to hung. If something else happens, the picture is
  // given up, since hung tells no events and would drop it.
  if (!flies) return tale.events.length ? undefined : hung(tale);
  const by = tale.members(flies.by).filter(one => one.isAlive || AIRCRAFT.test(one.name));
  if (!by.length) return undefined;
  // Compared with undefined further down, not by truth, because ids index `named` and 0 is a valid
  // one.
  const on = flies.where.find(({ how }) => /^(?:on|in|astride|aboard|by)$/.test(how))?.id;
  const [mount] = tale.members([...flies.what, ...(on === undefined ? [] : [on])]).filter(one => !by.includes(one));
  return { as: 'aloft', by, mount, tells: [flies], draws: /./, hour: 'day' };
};
/** "A boy on a flying carpet above the desert": nobody has to say that they fly. */
function hung(tale: Reader): Marvel | undefined {
  // A second living one is allowed because the mount may itself be alive, as a dragon is.
  const [one] = tale.alive;
  if (!one || tale.alive.length > 2) return undefined;
  // The `over` may be bound to the rider, to the mount or to another member, so all their bonds
  // are searched together.
  const bonds = [one, ...tale.all].flatMap(({ named }) => named.bonds);
  const mount = tale.all.find(
    other => other !== one && one.named.bonds.some(({ how, id }) => how === 'on' && id === other.named.id),
  );
  const isOver = bonds.some(({ how, id }) => /^(?:over|above)$/.test(how) && isLand(tale, id));
  // With a mount, its name decides; without one, the rider's own name does. An owl above a roof
  // passes, while a boy above a roof with nothing under him does not.
  const flies = AIRCRAFT.test(mount?.name ?? '') || WINGED.test(mount?.name ?? one.name);
  return isOver && flies ? { as: 'aloft', by: [one], mount, tells: [], draws: /./, hour: 'day' } : undefined;
}
const WINGED = /^(?:dragon|griffin|pegasus|phoenix|eagle|owl|swan|goose|raven|stork)$/;
const AIRCRAFT = /^(?:flyingcarpet|broom|airplane|biplane|airship|airballoon|helicopter|ufo|balloons?|parachute)$/;
const isLand = (tale: Reader, id: number) => {
  const one = tale.tale.told.named[id]!;
  return one.kind === 'place' || LANDS.test(one.noun);
};
const LANDS = /^(?:house|roof|rooftop|tree|cloud|field|river|wave|pyramid|island|people|world|skyscraper)$/;

/** "Jumps over the rainbow", as cows do over the moon. */
export const overbow: Find = tale => {
  // The bond itself must lead to the rainbow or the moon; having one somewhere in the sky of the
  // tale is not enough.
  const leap = tale.event(/^(?:jump|hop|leap|fly|gallop|bound|vault|run)$/, one => {
    const over = tale.at(one, /^(?:over|across|above)$/);
    return over !== undefined && /^(?:rainbow|moon)$/.test(over.noun);
  });
  const by = leap ? tale.members(leap.by).filter(one => one.isAlive) : [];
  if (!leap || !by.length) return undefined;
  const to = tale.alive.filter(one => !by.includes(one) && one.named.kind === 'person');
  return {
    as: 'overbow',
    by: by.slice(0, 1),
    to,
    tells: [leap],
    draws: /^(?:rainbow|moon|cloud|sky|star)s?$/,
    hour: 'day',
  };
};

const STAIRS = /^(?:staircase|stairs?|stairway|steps?|ladder)$/;
/** "A staircase into the clouds", and who climbs it. */
export const stairway: Find = tale => {
  const stairs = tale.named(STAIRS);
  // The height is looked for in the whole text, not in the bonds of the stairs, so `a ladder
  // reaching the moon` matches however it was parsed.
  if (
    !stairs ||
    !tale.says(
      /\b(?:in(?:to)?|to|towards?|through|up to|reach\w*|above) (?:the )?(?:clouds?|sky|heavens?|stars|moon)\b/i,
    )
  )
    return undefined;
  const by = tale.alive.filter(one => one.named.kind !== 'part').slice(0, 1);
  // Something small to carry, lower than 0.6. Scenery and nightclothes are kept out, and below it
  // is used only if there is somebody to hold it.
  const held = tale.all.find(
    one =>
      !one.isAlive &&
      one.named.id !== stairs.id &&
      one.high < 0.6 &&
      !/cloud|stair|p[ya]jama|sky|star|moon/.test(one.named.noun),
  );
  return {
    as: 'stairway',
    by,
    what: by.length ? held : undefined,
    tells: tale.events.filter(
      one => isIn(one, stairs.id) || /^(?:climb|go|walk|run|lead|carry|hold|disappear)$/.test(one.verb),
    ),
    draws: /^(?:staircase|stair|stairway|step|ladder|cloud|sky|heaven|star|moon|light|pyjama|pajama)s?$/,
    hour: 'dawn',
  };
};

/** "Walks away into the fog and does not look back": how many a story ends. */
export const away: Find = tale => {
  // Leaving must be for good: `walks away into the sunset` passes, while `walks away from her` or
  // `walks off with the dog` involves another and is refused.
  const goes = tale.event(
    /^(?:walk|stride|wander|go|march|limp|stroll|disappear|vanish|step)$/,
    one =>
      (one.particle === 'away' ||
        /\b(?:away|off|into the (?:\w+ )?(?:sunset|sunrise|distance|fog|mist|light|horizon|desert|night|storm|snow|darkness|dark|forest|woods))\b/i.test(
          one.told,
        )) &&
      !/\b(?:from (?:him|her|them|it)|with)\b/i.test(one.told),
  );
  const by = goes ? tale.members(goes.by).filter(one => one.isAlive && one.named.kind === 'person') : [];
  // Whatever else happens there would be lost.
  const isAll = tale.events.every(one => one === goes || /^(?:look|turn|smile|fall)$/.test(one.verb));
  // Any living one who is not among those leaving refuses the picture, an animal included, as only
  // the leaving is told.
  if (!goes || !by.length || tale.alive.length > by.length || !isAll) return undefined;
  return { as: 'away', by, tells: [goes], draws: /^(?:sunset|sunrise|distance|horizon|light|fog|mist)s?$/ };
};

/** "A wolf with blue eyes walks through the snow": in the end one sees them. */
export const prowl: Find = tale => {
  const [one] = tale.alive;
  const goes = tale.event(/^(?:walk|go|run|prowl|creep|stalk|stride|wander|come|trot|gallop|move|pad)$/);
  // The eyes, mane or teeth must be named as a part, or there is nothing to see in the end; whose
  // they are is not checked.
  const hasEyes = tale.tale.told.named.some(
    ({ noun, kind }) => kind === 'part' && /^(?:eye|face|mane|horn|tooth|fang)$/.test(noun),
  );
  if (!one || tale.alive.length > 1 || one.ids.length > 1 || one.named.kind !== 'animal' || one.high < 0.4 || !hasEyes)
    return undefined;
  // Nothing but the walk may happen: one event at most if there is a walk, none if there is not.
  if (tale.events.length > (goes ? 1 : 0)) return undefined;
  return { as: 'prowl', by: [one], tells: goes ? [goes] : [] };
};
