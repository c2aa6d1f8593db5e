/*
 * Stages the sights people look at: fireworks, something crossing the sky, a view through a
 * telescope, a giant hand, a beam of light, a sword held high. Each reader checks the parsed
 * events and the raw wording, gives up with undefined at the first condition that misses, and
 * otherwise returns a pose with its cast, its events and hints for place and hour. Two kinds of id
 * run side by side: ids of named things in the telling go into shows, while by, to and what hold
 * cast ids, taken from the ids of members. The readers keep no state between calls.
 */
import { idsOf, isIn, type Reader, type Reading } from './reading';

/** What somebody sees, and would tell nobody else. */

const SPECTACLES =
  /^(?:volcano|rocket|rocket launch|launch|fireworks?|meteor|meteorite|comet|shooting star|falling star|star|rainbow|shower)s?$/;
/**
 * Asks the raw text for the sight in action. "A volcano suddenly erupts" passes, since one word
 * may stand before the verb, while a volcano that merely stands there does not. Fireworks,
 * shooting stars and a rainbow are enough by name.
 */
const WATCHED =
  /\b(?:rocket launch\w*|(?:launch|start|lift)\w* of (?:an?|the) rocket|rockets? (?:launch|start|tak|lift)\w*|volcano(?:es)? (?:\w+ )?(?:erupt|explod|spit)\w*|fireworks?|meteor showers?|shooting stars?|falling stars?|rainbow)\b/i;
/** "A volcano erupts behind a little girl", "a camel under a meteor shower". */
export const spectated: Reader = reading => {
  const one = reading.told.named.find(({ noun, name }) => SPECTACLES.test(noun) || SPECTACLES.test(name));
  const by = reading.alive.filter(({ named }) => named.kind !== 'thing').slice(0, 3);
  // One verb outside SEES, such as "eat", rejects the scene, whoever does it. With no events at
  // all this is true, so a bare "two people under a rainbow" can still pass.
  const sees = reading.events.every(({ verb }) => SEES.test(verb));
  // Four living beings refuse the scene rather than being cut to three, because the limit counts
  // reading.alive and not the shortened list.
  if (!one || !by.length || !WATCHED.test(reading.text) || !sees || reading.alive.length > 3) return undefined;
  // The noun of the sight decides the setting: a volcano or rainbow leaves the hour open, a rocket
  // also asks for the meadow, and a meteor shower gets night. The low thing in what must be under
  // 0.7 and no spectacle itself.
  return {
    pose: 'spectated',
    by: idsOf(by),
    what: reading.all.find(
      each => !each.isAlive && each.high < 0.7 && each.named.id !== one.id && !SPECTACLES.test(each.named.noun),
    )?.ids[0],
    hour: /^(?:volcano|rainbow|rocket|launch)/.test(one.noun) ? undefined : 'night',
    events: reading.events,
    place: /^(?:rocket|launch)/.test(one.noun) ? 'meadow' : undefined,
    isFixed: reading.isAnywhere || /^(?:rocket|launch)/.test(one.noun),
    shows: reading.called(
      /^(?:volcano|rocket|launch|hill|lava|smoke|ash|fireworks?|meteors?|stars?|showers?|comets?|rainbow|sky)s?$/,
    ),
  };
};
/**
 * Verbs of the sight (erupt, burst) stand beside those of its watchers (gaze, sit), since
 * spectated tests all events against this one list.
 */
const SEES =
  /^(?:erupt|explode|look|watch|see|stare|gaze|stand|sit|fall|fly|cross|shoot|appear|go|light|point|run|flee|be|admire|wish|fill|burst|shine)$/;

/** "A viking sees a dragon in the sky, and his beer falls out of his hand." */
export const overhead: Reader = reading => {
  // An id is also the position in told.named, which is why it can be used as an index here and in
  // isSky.
  const flies = (id: number) =>
    reading.told.named[id]!.bonds.some(
      bond => /^(?:in|across|through|over|above)$/.test(bond.how) && isSky(reading, bond.id),
    );
  // "In the sky" may hang on the dragon or on the seeing, so both are tried: first the bonds of
  // what is seen, then the where of the event. Things reached by "at" or "to" count as seen too,
  // for "looks at" and "points to".
  const sees = reading.event(/^(?:see|watch|spot|notice|look|point|stare|film|wave)$/, one =>
    [...one.what, ...one.where.filter(({ how }) => /^(?:at|to)$/.test(how)).map(({ id }) => id)].some(
      id => reading.members([id]).length > 0 && (flies(id) || one.where.some(bond => isSky(reading, bond.id))),
    ),
  );
  if (!sees) return undefined;
  // Lifeless flyers must be higher than 0.6, which keeps small things named in the same event from
  // being taken for what flies over.
  const [flyer] = reading
    .members([...sees.what, ...sees.where.map(({ id }) => id)])
    .filter(one => one.isAlive || one.high > 0.6);
  const by = reading.members(sees.by).filter(one => one.isAlive);
  if (!flyer || !by.length) return undefined;
  // The mishap is optional. In "his beer falls" the beer is the doer, in "he drops his beer" the
  // object, so both lists are searched for something lifeless under 0.6. If none turns up, the
  // drop is left out of events and not claimed as shown.
  const drops = reading.event(/^(?:drop|fall|spill|slip|lose)$/);
  const what = drops && reading.members([...drops.by, ...drops.what]).find(one => !one.isAlive && one.high < 0.6);
  return {
    pose: 'overhead',
    by: idsOf(by),
    to: idsOf([flyer]),
    what: what?.ids[0],
    events: [sees, ...(drops && what ? [drops] : [])],
    shows: reading.called(/^(?:sky|cloud|hand|shadow)s?$/),
    hour: 'day',
  };
};
const isSky = (reading: Reading, id: number) => /^(?:sky|air|cloud|heaven)s?$/.test(reading.told.named[id]!.noun);

const GLASSES = /^(?:telescope|binoculars|spyglass|microscope|periscope)$/;
/** "Looks through her telescope, and an eye looks back." */
export const scope: Reader = reading => {
  const glass = reading.all.find(one => GLASSES.test(one.named.noun));
  const looks = glass && reading.event(/^(?:look|see|watch|peer|peek|stare|gaze|spot|discover|find)$/);
  const sees = reading.events.find(one => one !== looks) ?? looks;
  if (!glass || !looks || !sees) return undefined;
  // One viewer at most. With none the pose still stands, and by is empty.
  const by = reading
    .members(looks.by)
    .filter(one => one.isAlive)
    .slice(0, 1);
  // What is seen through the glass is the first of the cast that is neither the glass, the viewer,
  // a body part nor another such instrument.
  const to = reading.all.filter(
    one => one !== glass && !by.includes(one) && one.named.kind !== 'part' && !GLASSES.test(one.named.noun),
  );
  return {
    pose: 'scope',
    by: idsOf(by),
    to: idsOf(to.slice(0, 1)),
    what: glass?.ids[0],
    events: reading.events,
    shows: reading.called(/^(?:eye|planet|moon|star|earth|sky|mars|saturn|galaxy|lens)s?$/),
    hour: 'night',
    place: 'rooftop',
    isFixed: reading.isAnywhere,
  };
};

/** "A giant hand comes out of the clouds and picks up a car." */
export const hand: Reader = reading => {
  // The size may stand in the wording of the hand or among its qualities, so either place will do.
  // An ordinary hand goes no further.
  const one = reading.told.named.find(
    ({ noun, told, qualities }) =>
      noun === 'hand' &&
      (/\b(?:giant|huge|gigantic|enormous|massive)\b/i.test(told) ||
        qualities.some(word => /^(?:giant|huge|gigantic|enormous)$/.test(word))),
  );
  if (!one || !reading.says(/\b(?:sky|clouds?|above|heavens?)\b/i)) return undefined;
  const takes = reading.event(/^(?:pick|take|grab|lift|steal|snatch|pluck|catch|carry)$/);
  const to = takes ? reading.members(takes.what) : [];
  if (!takes || !to.length) return undefined;
  // Here by holds the bystanders and not the doer: the hand itself, what it takes and loose body
  // parts are kept out of it.
  return {
    pose: 'hand',
    to: idsOf(to.slice(0, 1)),
    by: idsOf(
      reading.alive.filter(other => !to.includes(other) && other.named.id !== one.id && other.named.kind !== 'part'),
    ),
    events: reading.events,
    shows: reading.called(/^(?:hand|cloud|sky|finger)s?$/),
    place: 'street',
    isFixed: reading.isAnywhere || /cloud|sky/.test(reading.where.place ?? ''),
  };
};

/** "A beam of light shoots out of the pyramid into the sky." */
export const beacon: Reader = reading => {
  // Both ends are needed: a light as the doer, and the sky in the wording of that same event.
  // "Light shines on the table" fails on the second.
  const shoots = reading.event(
    /^(?:shoot|rise|burst|go|beam|blast|come|shine)$/,
    one =>
      one.by.some(id => /^(?:light|beam|ray|laser)$/.test(reading.told.named[id]!.noun)) &&
      /\b(?:sky|heavens?|stars|space|clouds)\b/i.test(one.told),
  );
  if (!shoots) return undefined;
  // The source of the beam has to be lifeless and taller than 0.8. It may be missing, and the beam
  // is then staged without one.
  const to = reading.all.filter(one => !one.isAlive && one.high > 0.8 && !/beam|light/.test(one.name)).slice(0, 1);
  // Claims the shot itself and whatever involves its source. Other events stay out, so they are
  // not passed off as shown.
  const own = reading.events.filter(one => one === shoots || (to[0] && isIn(one, to[0].named.id)));
  return {
    pose: 'beacon',
    to: idsOf(to),
    by: idsOf(reading.alive),
    events: own,
    shows: reading.called(/^(?:light|beam|ray|sky|star)s?$/),
    place: 'desert',
    isFixed: reading.isAnywhere,
    hour: 'night',
  };
};

/** "Pulls the sword out of the stone", "holds up a glowing sword, an army behind her". */
export const upheld: Reader = reading => {
  const blade = reading.named(/^(?:sword|excalibur|blade)$/);
  // "Raise" is enough by itself. The other verbs need a direction: "pulls the sword out of the
  // stone" passes, "holds a sword" does not.
  const lifts =
    blade &&
    reading.event(
      /^(?:pull|raise|hold|lift|draw|take)$/,
      one =>
        one.what.includes(blade.id) &&
        (one.verb === 'raise' ||
          /\b(?:up|high|sky|above|aloft|out of (?:the |a |its )?(?:stone|rock|anvil|ground|lake))\b/i.test(one.told)),
    );
  const by = lifts
    ? reading
        .members(lifts.by)
        .filter(one => one.isAlive && one.named.kind === 'person')
        .slice(0, 1)
    : [];
  // One test for two cases: without a person the length is undefined, and a group has more than
  // one id. Either way there is no single bearer for the blade.
  if (!lifts || by[0]?.ids.length !== 1) return undefined;
  // Events done by the stone, rock or anvil are claimed along with the lift, as when the stone
  // cracks.
  return {
    pose: 'upheld',
    by: idsOf(by),
    events: [
      lifts,
      ...reading.events.filter(
        one => one !== lifts && one.by.some(id => /^(?:stone|rock|anvil)$/.test(reading.told.named[id]!.noun)),
      ),
    ],
    shows: reading.called(
      /^(?:sword|excalibur|blade|stone|rock|anvil|army|soldier|warrior|crowd|knight|legion|horde|rebel|light)s?$/,
    ),
    place: 'battlefield',
    hour: 'dusk',
    isFixed: reading.isAnywhere || /throne room|dungeon/.test(reading.where.place ?? ''),
  };
};
