/*
 * Recognises pictures built round something seen, held up or reaching down from the sky. A finder
 * looks for the noun or event that gives the picture away, resolves ids to members through
 * `tale.members`, and returns undefined when a required part is absent; optional roles simply stay
 * empty. The shared patterns carry no `g` flag and must not get one, because `test` would then
 * remember its position between calls. SEES and isSky stand below finders that use them, which
 * works because no finder is called while the module loads.
 */
import type { Reader } from '../marvels';
import { type Find, isIn } from './find';

/** What somebody sees, and would tell nobody else. */

const SPECTACLES =
  /^(?:volcano|rocket|rocket launch|launch|fireworks?|meteor|meteorite|comet|shooting star|falling star|star|rainbow|shower)s?$/;
/**
 * A rocket or a volcano needs a verb with it: `the rocket launches` passes, `a rocket in a museum`
 * does not. Fireworks, a rainbow or shooting stars are enough by themselves.
 */
const WATCHED =
  /\b(?:rocket launch\w*|(?:launch|start|lift)\w* of (?:an?|the) rocket|rockets? (?:launch|start|tak|lift)\w*|volcano(?:es)? (?:\w+ )?(?:erupt|explod|spit)\w*|fireworks?|meteor showers?|shooting stars?|falling stars?|rainbow)\b/i;
/** "A volcano erupts behind a little girl", "a camel under a meteor shower". */
export const spectated: Find = tale => {
  const one = tale.tale.told.named.find(({ noun, name }) => SPECTACLES.test(noun) || SPECTACLES.test(name));
  const by = tale.alive.filter(({ named }) => named.kind !== 'thing').slice(0, 3);
  // `every` is true for an empty list, so a tale without events passes, while a single verb
  // outside SEES, such as `sing`, refuses the picture.
  const sees = tale.events.every(({ verb }) => SEES.test(verb));
  if (!one || !by.length || !WATCHED.test(tale.text) || !sees || tale.alive.length > 3) return undefined;
  // `what` is the first lifeless thing lower than 0.7 that is no spectacle itself, and may be
  // undefined. The hour is left open for a volcano, rainbow, rocket or launch, and is night for
  // the rest.
  return {
    as: 'spectated',
    by,
    what: tale.all.find(
      each => !each.isAlive && each.high < 0.7 && each.named.id !== one.id && !SPECTACLES.test(each.named.noun),
    ),
    hour: /^(?:volcano|rainbow|rocket|launch)/.test(one.noun) ? undefined : 'night',
    tells: tale.events,
    place: /^(?:rocket|launch)/.test(one.noun) ? 'meadow' : undefined,
    isThere: /^(?:rocket|launch)/.test(one.noun),
    draws: /^(?:volcano|rocket|launch|hill|lava|smoke|ash|fireworks?|meteors?|stars?|showers?|comets?|rainbow|sky)s?$/,
  };
};
const SEES =
  /^(?:erupt|explode|look|watch|see|stare|gaze|stand|sit|fall|fly|cross|shoot|appear|go|light|point|run|flee|be|admire|wish|fill|burst|shine)$/;

/** "A viking sees a dragon in the sky, and his beer falls out of his hand." */
export const overhead: Find = tale => {
  // Ids serve as indexes into `named`, here and in isSky, so both rely on an id being the position
  // in that list.
  const flies = (id: number) =>
    tale.tale.told.named[id]!.bonds.some(
      bond => /^(?:in|across|through|over|above)$/.test(bond.how) && isSky(tale, bond.id),
    );
  // The sky may hang on either side: on the bonds of the one that is seen, as in `a dragon in the
  // sky`, or on the event of seeing itself. What is seen must also resolve to a member, or there
  // would be nothing to show.
  const sees = tale.event(/^(?:see|watch|spot|notice|look|point|stare|film|wave)$/, one =>
    [...one.what, ...one.where.filter(({ how }) => /^(?:at|to)$/.test(how)).map(({ id }) => id)].some(
      id => tale.members([id]).length > 0 && (flies(id) || one.where.some(bond => isSky(tale, bond.id))),
    ),
  );
  if (!sees) return undefined;
  const [flyer] = tale
    .members([...sees.what, ...sees.where.map(({ id }) => id)])
    .filter(one => one.isAlive || one.high > 0.6);
  const by = tale.members(sees.by).filter(one => one.isAlive);
  if (!flyer || !by.length) return undefined;
  // Dropping something is optional. The event is told only if a lifeless thing lower than 0.6
  // takes part in it; otherwise both `what` and the event are left out.
  const drops = tale.event(/^(?:drop|fall|spill|slip|lose)$/);
  const what = drops && tale.members([...drops.by, ...drops.what]).find(one => !one.isAlive && one.high < 0.6);
  return {
    as: 'overhead',
    by,
    to: [flyer],
    what,
    tells: [sees, ...(drops && what ? [drops] : [])],
    draws: /^(?:sky|cloud|hand|shadow)s?$/,
    hour: 'day',
  };
};
const isSky = (tale: Reader, id: number) => /^(?:sky|air|cloud|heaven)s?$/.test(tale.tale.told.named[id]!.noun);

const GLASSES = /^(?:telescope|binoculars|spyglass|microscope|periscope)$/;
/** "Looks through her telescope, and an eye looks back." */
export const scope: Find = tale => {
  const glass = tale.all.find(one => GLASSES.test(one.named.noun));
  const looks = glass && tale.event(/^(?:look|see|watch|peer|peek|stare|gaze|spot|discover|find)$/);
  const sees = tale.events.find(one => one !== looks) ?? looks;
  if (!glass || !looks || !sees) return undefined;
  const by = tale
    .members(looks.by)
    .filter(one => one.isAlive)
    .slice(0, 1);
  // Parts are excluded, so an eye of kind `part` that looks back does not become `to`; if nothing
  // else remains, `to` is empty and the picture still stands.
  const to = tale.all.filter(
    one => one !== glass && !by.includes(one) && one.named.kind !== 'part' && !GLASSES.test(one.named.noun),
  );
  return {
    as: 'scope',
    by,
    to: to.slice(0, 1),
    what: glass,
    tells: tale.events,
    draws: /^(?:eye|planet|moon|star|earth|sky|mars|saturn|galaxy|lens)s?$/,
    hour: 'night',
    place: 'rooftop',
  };
};

/** "A giant hand comes out of the clouds and picks up a car." */
export const hand: Find = tale => {
  // An ordinary hand must not count, so its size has to show either in the words it was told with
  // or in its qualities.
  const one = tale.tale.told.named.find(
    ({ noun, told, qualities }) =>
      noun === 'hand' &&
      (/\b(?:giant|huge|gigantic|enormous|massive)\b/i.test(told) ||
        qualities.some(word => /^(?:giant|huge|gigantic|enormous)$/.test(word))),
  );
  if (!one || !tale.says(/\b(?:sky|clouds?|above|heavens?)\b/i)) return undefined;
  const takes = tale.event(/^(?:pick|take|grab|lift|steal|snatch|pluck|catch|carry)$/);
  const to = takes ? tale.members(takes.what) : [];
  if (!takes || !to.length) return undefined;
  return {
    as: 'hand',
    to: to.slice(0, 1),
    by: tale.alive.filter(other => !to.includes(other) && other.named.id !== one.id && other.named.kind !== 'part'),
    tells: tale.events,
    draws: /^(?:hand|cloud|sky|finger)s?$/,
    place: 'street',
    isThere: /cloud|sky/.test(tale.tale.where.place ?? ''),
  };
};

/** "A beam of light shoots out of the pyramid into the sky." */
export const beacon: Find = tale => {
  // Verbs such as `go` and `come` fit nearly any tale, so light has to be the doer and the same
  // event has to mention the sky or the like.
  const shoots = tale.event(
    /^(?:shoot|rise|burst|go|beam|blast|come|shine)$/,
    one =>
      one.by.some(id => /^(?:light|beam|ray|laser)$/.test(tale.tale.told.named[id]!.noun)) &&
      /\b(?:sky|heavens?|stars|space|clouds)\b/i.test(one.told),
  );
  if (!shoots) return undefined;
  const to = tale.all.filter(one => !one.isAlive && one.high > 0.8 && !/beam|light/.test(one.name)).slice(0, 1);
  // `to[0] &&` guards the case without a tall source: then only the beam's own event is told.
  const own = tale.events.filter(one => one === shoots || (to[0] && isIn(one, to[0].named.id)));
  return {
    as: 'beacon',
    to,
    by: tale.alive,
    tells: own,
    draws: /^(?:light|beam|ray|sky|star)s?$/,
    place: 'desert',
    hour: 'night',
  };
};

/** "Pulls the sword out of the stone", "holds up a glowing sword, an army behind her". */
export const upheld: Find = tale => {
  const blade = tale.named(/^(?:sword|excalibur|blade)$/);
  // `raise` is enough by itself. The other verbs need a direction: `holds a sword` fails, `holds a
  // sword up` passes.
  const lifts =
    blade &&
    tale.event(
      /^(?:pull|raise|hold|lift|draw|take)$/,
      one =>
        one.what.includes(blade.id) &&
        (one.verb === 'raise' ||
          /\b(?:up|high|sky|above|aloft|out of the (?:stone|rock|anvil|ground|lake))\b/i.test(one.told)),
    );
  const by = lifts
    ? tale
        .members(lifts.by)
        .filter(one => one.isAlive && one.named.kind === 'person')
        .slice(0, 1)
    : [];
  // Covers two cases at once: with nobody in `by` the chain gives undefined, which is not 1, and a
  // group of three gives 3.
  if (!lifts || by[0]?.ids.length !== 1) return undefined;
  return {
    as: 'upheld',
    by,
    tells: [lifts],
    draws: /^(?:sword|excalibur|blade|stone|rock|anvil|army|soldier|warrior|crowd|knight|legion|horde|rebel|light)s?$/,
    place: 'battlefield',
    hour: 'dusk',
    isThere: /throne room|dungeon/.test(tale.tale.where.place ?? ''),
  };
};
