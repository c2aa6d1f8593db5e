/*
 * Stages scenes in which a thing is at stake: built, spoilt, carried off or guarded. The readers
 * pick a main event by its verb and objects, look for the cast member that stands for the thing,
 * and use its height or kind to decide whether the pose fits. Events that are part of the scene go
 * to besides together with a pattern of verbs that may accompany them. Where a thing has no cast
 * member, some poses pass its told id on in shows instead.
 */
import { SORTS } from '../sorts';
import { besides, castOf, companyOf, doersOf, find, idOf, isAlive, membersOf, objectsOf, type Reader } from './reading';

/** What is built, what blows up, what the wind takes, and whom somebody guards. */

const BUILT =
  /^(?:snowman|sandcastle|castle|house|treehouse|tree house|tower|wall|igloo|nest|dam|web|spiderweb|cobweb|robot|raft|rocket|birdhouse|cabin|hut|ship|statue|lighthouse|rocket ship|spaceship|car|bridge)$/;
const making: Reader = reading => {
  const { told, company } = reading;
  // Noun and name are both tried, since a thing of two words, such as "tree house", may match in
  // only one of them.
  const event = find(
    reading,
    one =>
      /^(?:build|weave|construct|spin|make)$/.test(one.verb) &&
      one.what.some(id => BUILT.test(told.named[id]!.noun) || BUILT.test(told.named[id]!.name)),
  );
  // Another event of ruin or arrival ends it: "they build a sandcastle and a wave washes it away"
  // is no longer about the making.
  if (
    !event ||
    event.phase === 'stop' ||
    told.events.some(
      one =>
        one !== event &&
        /^(?:destroy|crash|fall|collapse|wash|break|come|kick|melt|smash|knock|push|fly)$/.test(one.verb),
    )
  )
    return undefined;
  const by = companyOf(reading, event).slice(0, 3);
  const isWeb = /\bweb\b/i.test(event.told);
  // The assertions hold because the event was found by this same test, so at least one of its
  // objects passes it.
  const one = told.named[event.what.find(id => BUILT.test(told.named[id]!.noun) || BUILT.test(told.named[id]!.name))!]!;
  const [thing] = membersOf(reading, [one.id]).filter(each => each.ids.length > 0 && !each.isAlive);
  // Only these five nouns may do without a cast member; a snowman must have one. A web is refused
  // when its maker has a look.
  if (!by.length || (isWeb && company.cast[by[0]!]!.look) || (!thing && !/^(?:dam|nest|wall|raft|web)$/.test(one.noun)))
    return undefined;
  // The first match gives the place: a raft the river, a sandcastle the beach, a snowman the
  // snowfield, a web the garden, a robot the meadow. A web is never what; its told ids go to shows
  // and its cast ids to drawn.
  return {
    pose: 'making',
    by,
    what: isWeb ? undefined : thing?.ids[0],
    shows: isWeb || !thing ? event.what : [],
    drawn: isWeb ? castOf(reading, event.what) : [],
    events: besides(reading, [event], /^(?:laugh|smile|cheer|work|help)$/),
    place: /\b(?:dam|raft)\b/i.test(event.told)
      ? 'river'
      : /\bsand/i.test(event.told)
        ? 'beach'
        : /\b(?:snow|igloo)/i.test(event.told)
          ? 'snowfield'
          : isWeb
            ? 'garden'
            : 'meadow',
    isFixed: one.kind === 'place',
  };
};

const COOKED =
  /^(?:toast|cake|dinner|lunch|breakfast|food|pizza|bread|cookies?|pancakes?|turkey|chicken|soup|pie|sausages?|burgers?|steak|meal|egg|eggs|roast)$/;
/**
 * Food burnt by somebody alive is enough by itself. A bang also needs a second event that tells
 * what somebody was doing, because the bang alone names nobody to blame.
 */
const backfiring: Reader = reading => {
  const { told } = reading;
  const burns = find(
    reading,
    one =>
      one.verb === 'burn' &&
      one.by.some(id => isAlive(told.named[id]!)) &&
      one.what.some(id => COOKED.test(told.named[id]!.noun)),
  );
  // "Blow" is a bang only with the particle "up". A living doer is allowed only if "it" stands in
  // the event's words, so "the children burst in" isn't one.
  const bursts = find(
    reading,
    one =>
      /^(?:explode|burst|pop|blow)$/.test(one.verb) &&
      (one.verb !== 'blow' || one.particle === 'up') &&
      (/\bit\b/.test(one.told) || !one.by.some(id => isAlive(told.named[id]!))),
  );
  // "Blow" is in this list and among the bangs, so the bang itself is excluded. Otherwise one
  // event could be its own cause.
  const does = told.events.find(
    one =>
      !one.isNot &&
      one !== bursts &&
      one.what.length > 0 &&
      /^(?:mix|cook|bake|heat|inflate|blow|pump|stir|repair|fix|test|open|build|pour|make|brew|microwave|invent)$/.test(
        one.verb,
      ) &&
      doersOf(reading, one).length > 0,
  );
  const event = burns ?? (bursts && does);
  if (!event) return undefined;
  const by = companyOf(reading, event).slice(0, 1);
  const things = objectsOf(reading, event).filter(one => !isAlive(one));
  // Only a lifeless thing lower than 1.2 becomes what. A taller one is left to shows and drawn.
  const [thing] = membersOf(reading, things.map(idOf)).filter(
    one => one.ids.length > 0 && !one.isAlive && one.high < 1.2,
  );
  if (!by.length) return undefined;
  // The doers of the bang are drawn as well, since the thing that bursts is often told as the
  // doer.
  const own = [event, ...(bursts ? [bursts] : [])];
  return {
    pose: 'backfiring',
    by,
    what: thing?.ids[0],
    drawn: castOf(reading, [...things.map(idOf), ...own.flatMap(one => one.by)]).filter(
      id => !by.includes(id) && id !== thing?.ids[0],
    ),
    shows: things.filter(one => one.id !== thing?.named.id).map(idOf),
    events: besides(reading, own, /^(?:smoke|cough|laugh|scream|jump|be|fall|look)$/),
    place: burns
      ? 'kitchen'
      : /\b(?:scientist|potion|liquids?|chemical|lab\w*)\b/i.test(reading.text)
        ? 'laboratory'
        : undefined,
  };
};

const LIGHT =
  /^(?:hat|cap|umbrella|scarf|kite|paper|papers|letter|letters|newspaper|map|wig|balloon|crown|homework|money|ticket|photo|beanie|tophat|veil|shawl|sheet|page|document|banknote|bonnet|headscarf|handkerchief|poster)$/;
const blowing: Reader = reading => {
  const { told, text } = reading;
  // The wind must be in the text, for "she loses her hat" doesn't say that it blew away.
  if (!/\b(?:wind\w*|gust|storm|breeze|blow[sn]?|blew)\b/i.test(text)) return undefined;
  const isLight = (id: number) => LIGHT.test(told.named[id]!.noun);
  // The light thing can be the doer ("the hat flies"), the object ("he loses his hat") or the goal
  // of a chase ("he runs after his hat"), so all three are searched.
  const event = find(
    reading,
    one =>
      /^(?:lose|blow|take|steal|fly|carry|snatch|chase|run)$/.test(one.verb) &&
      [...one.by, ...one.what, ...one.where.filter(({ how }) => how === 'after').map(({ id }) => id)].some(isLight),
  );
  // "A woman's scarf is blown away": then nobody does it.
  const blown = told.named.find(one => isLight(one.id) && (one.qualities.includes('blown') || /\bblown\b/i.test(text)));
  // The order of the told names decides here, not the order within the event. The blown thing is
  // used only when no event was found.
  const light = event
    ? told.named.find(
        one => isLight(one.id) && [...event.by, ...event.what, ...event.where.map(({ id }) => id)].includes(one.id),
      )
    : blown;
  if (!light || /\b(?:candles?|kiss\w*|bubbles?|trumpet)\b/i.test(text)) return undefined;
  // The owner is no catcher: whoever grabs their own hat back gets no second role.
  const catches = told.events.filter(
    one =>
      !one.isNot &&
      /^(?:catch|grab|snatch|bring|save|fetch)$/.test(one.verb) &&
      one.by.some(id => isAlive(told.named[id]!) && id !== light.of),
  );
  // The order is the rule: the owner first, then the event's doers, then its objects, then anybody
  // alive. The last filter drops lifeless doers, such as the hat itself.
  const owners = [
    ...(light.of === undefined ? [] : [light.of]),
    ...(event?.by ?? []),
    ...(event?.what ?? []),
    ...told.named.filter(isAlive).map(idOf),
  ].filter(id => isAlive(told.named[id]!));
  const by = castOf(reading, owners).slice(0, 1);
  // Without a cast member for the light thing there is nothing to blow away, so the scene is
  // dropped just below.
  const what = castOf(reading, [light.id]).find(id => !by.includes(id));
  if (!by.length || what === undefined) return undefined;
  return {
    pose: 'blowing',
    by,
    to: castOf(
      reading,
      catches.flatMap(one => one.by),
    )
      .filter(id => !by.includes(id) && id !== what)
      .slice(0, 1),
    what,
    shows: told.named.filter(({ noun }) => /^(?:wind|gust|storm|square|air|one|head|hand)$/.test(noun)).map(idOf),
    events: besides(
      reading,
      event ? [event, ...catches] : catches,
      /^(?:run|chase|fly|blow|shout|laugh|jump|reach|try|lose)$/,
    ),
    place: /\bsquare\b/i.test(text) ? 'old town' : 'hill',
  };
};

const minding: Reader = reading => {
  const { company } = reading;
  const event = find(
    reading,
    one =>
      /^(?:guard|protect|mind|babysit)$/.test(one.verb) || (one.verb === 'watch' && /\bwatch\w* over\b/.test(one.told)),
  );
  if (!event) return undefined;
  const by = doersOf(reading, event).slice(0, 1);
  // In "watches over the baby" the baby can stand in where and not in what, so what is told with
  // over, at or on is searched after the objects.
  const whom = [...event.what, ...event.where.filter(({ how }) => /^(?:over|at|on)$/.test(how)).map(({ id }) => id)];
  const [other] = membersOf(reading, whom).filter(one => one.ids.length > 0 && !by.includes(one.ids[0]!));
  // Whoever is guarded may be up to 1.6 high; at 1.7 the pose is refused.
  if (!by.length || !other || other.high > 1.6) return undefined;
  // Whoever isn't asleep is protected from somebody.
  const sleeps = /\b(?:sleep\w*|asleep|baby|babies|cubs?|eggs?)\b/i.test(reading.text) || !other.isAlive;
  // A living ward needs a word of sleep or infancy in the text, a lifeless one doesn't. A guard
  // with a look gets no large lifeless thing to mind, while one without a look may have it.
  if (!sleeps || (company.cast[by[0]!]!.look && !other.isAlive && SORTS.large(other))) return undefined;
  return {
    pose: 'minding',
    by,
    to: other.ids.slice(0, 1),
    events: besides(reading, [event], /^(?:sleep|lie|rest|sit|watch|growl|be|dream|breathe)$/),
    place: 'forest',
    hour: 'night',
  };
};

export const trouble: readonly Reader[] = [making, backfiring, blowing, minding];
