import type { Event, Named, Told } from '../../../language/grammar/told';
import type { Take } from '../../takes/take';
import type { Craft, Turn, Voyage } from '../../takes/voyages/voyage';
import type { Company, Member } from '../cast';
import { placed } from '../takes';
import type { Place, Wheres } from '../where';
import { craftOf } from './crafts';
import { deedOf, type Found } from './deeds';

/** A wish about people on the water is one picture: who is in the boat, who in the water, and what happens there. */

const WATER =
  /^(?:water|sea|ocean|lake|river|pond|stream|canal|harbou?r|bay|fjord|lagoon|waves?|coast|creek|rapids|waterfall|falls|shore|gulf|channel)$/;
const SWIMMERS =
  /^(?:fish|goldfish|shark|whale|orca|dolphin|seal|octopus|octopuskraken|kraken|squid|mermaid|merman|turtle|crocodile|alligator|salmon|trout|tuna|carp|koi|pike|catfish|swordfish|jellyfish|narwhal|walrus|submarine|hippo|stingray|ray|eel|piranha|crab|lobster|serpent|monster|leviathan|nessie)$/;
const SHORE = /^(?:harbou?r|shore|beach|coast|bank|riverbank|quay|dock|pier|land|bridge|cliff)$/;
/** In a boat of their own, though nobody says so. */
const AFLOAT = /^(?:row|paddle|sail|fish|canoe|kayak|capsize)$/;

const isSwimmer = ({ named, name }: Member) => SWIMMERS.test(named.noun) || SWIMMERS.test(name);

interface Afloat {
  craft: Craft;
  vessel?: Named;
}

/** In what they are: a boat that is named, or that there has to be. */
function craftIn({ named, events }: Told): Afloat | undefined {
  const boats = named.flatMap(one => {
    const craft = craftOf(one);
    return craft ? [{ craft, vessel: one }] : [];
  });
  const [boat] = [...boats.filter(({ craft }) => craft !== 'pier'), ...boats];
  if (boat) return boat;
  if (events.some(({ verb, by }) => AFLOAT.test(verb) && by.length > 0)) return { craft: 'rowboat' };
  return undefined;
}

const WEIGHTS: Partial<Record<Turn['play'], number>> = { go: 0.5, fish: 0.6, feel: 0.4, look: 0.5, stand: 0.6, sleep: 0.7, plunge: 2.4 };

export function voyageIn(told: Told, text: string, company: Company, wheres: Wheres): Take | undefined {
  const { named, events } = told;
  const { members, cast } = company;
  const afloat = craftIn(told);
  if (!afloat) return undefined;
  const { craft, vessel } = afloat;
  const isOf = (test: (one: Member) => boolean) => members.filter(one => one.ids.length && !one.isBorrowed && test(one));
  const living = isOf(one => one.isAlive && one.named.id !== vessel?.id && /^(?:person|animal)$/.test(one.named.kind));
  const swimmers = living.filter(isSwimmer);
  const fromWhere = (one: Member) => [
    ...one.named.bonds,
    ...events.filter(({ by }) => by.includes(one.named.id)).flatMap(({ where }) => where),
  ];
  const isAt = (one: Member, place: (each: Named) => boolean) =>
    fromWhere(one).some(({ how, id }) => /^(?:from|on|at|in|along)$/.test(how) && place(named[id]!));
  const far = living.filter(one => !isSwimmer(one) && isAt(one, ({ noun }) => noun === 'lighthouse'));
  const ashore =
    craft === 'pier' ? [] : living.filter(one => !isSwimmer(one) && !far.includes(one) && isAt(one, ({ noun }) => SHORE.test(noun)));
  const crew = living.filter(one => !swimmers.includes(one) && !ashore.includes(one) && !far.includes(one));
  const ids = (all: readonly Member[]) => all.flatMap(one => one.ids);
  if (!crew.length) return undefined;

  const lighthouse = named.some(({ noun }) => noun === 'lighthouse');
  const found = events.flatMap(event => {
    if (event.isNot) return [];
    const done = doneIn(event, { told, company, vessel, isWithFalls: named.some(({ noun }) => noun === 'waterfall') });
    return [{ event, done }];
  });
  const known = found.filter((one): one is { event: Event; done: Found } => one.done !== undefined);
  const last = found.at(-1);
  // What a wish ends in is what it is for.
  if (last && !last.done) return undefined;
  if (found.length && known.length * 2 < found.length) return undefined;
  if (!found.length && !fromWhere(crew[0]!).length) return undefined;

  const all = [...ids(crew).slice(0, 6), ...ids(swimmers).slice(0, 5), ...ids(ashore).slice(0, 6), ...ids(far).slice(0, 2)];
  const things = known.flatMap(({ event }) =>
    [...event.what, ...event.by].flatMap(id => (members[id]!.isAlive || id === vessel?.id ? [] : members[id]!.ids.slice(0, 1))),
  );
  const boat = vessel ? members[vessel.id]!.ids.slice(0, 1) : [];
  const there = [...new Set([...all, ...things, ...boat])];
  const link = (of: readonly number[]) => of.map(id => there.indexOf(id)).filter(id => id >= 0);
  const linked = (of: readonly number[]) => link(of.flatMap(id => members[id]?.ids ?? []));
  const turns = timed(
    known.map(({ event, done }) => {
      const [thing] = event.what.filter(id => !members[id]!.isAlive || done.play === 'catch');
      const own = event.what.filter(id => members[id]!.isAlive);
      const isFallen = done.play === 'fall' && event.by.every(id => !members[id]!.isAlive);
      const meant = thing === undefined ? undefined : meantBy(members[thing]!, members);
      return {
        ...done,
        ...(isFallen && { play: 'drop' as const }),
        by: isFallen ? [] : linked(event.by),
        to: linked([...own, ...event.to]),
        what: link(isFallen ? linkedIds(event.by, members) : (meant?.ids ?? []))[0],
      };
    }),
  );
  const falls = named.some(({ noun }) => noun === 'waterfall') && !turns.some(({ play }) => play === 'plunge');
  const voyage: Voyage = {
    craft,
    vessel: link(boat)[0],
    crew: link(ids(crew).slice(0, 6)),
    swimmers: link(ids(swimmers)),
    ashore: link(ids(ashore)),
    far: lighthouse ? link(ids(far)) : [],
    hasLight: lighthouse,
    // A waterfall that nobody notices is there all the same.
    turns: falls ? [...turns, { play: 'plunge', by: [], to: [], from: 0, till: 1 }] : turns,
    isStormy: /\b(?:\w*storm\w*|tempest|huge waves|rough sea|hurricane)\b/i.test(text),
    shown: known.map(({ event }) => event.told),
  };
  return {
    ...placed(onWater(wheres.main, craft, text)),
    cast: there.map(id => ({ ...cast[id]!, part: { ...cast[id]!.part, heldBy: undefined, on: undefined } })),
    before: [],
    after: [],
    voyage,
  };
}
const linkedIds = (of: readonly number[], members: readonly Member[]) => of.flatMap(id => members[id]!.ids);

/** "Pulls at his line, and it's a boot." */
const meantBy = (one: Member, members: readonly Member[]) =>
  members[one.named.bonds.find(({ how }) => how === 'is')?.id ?? -1] ?? one;

/** The last of it has the most time. */
function timed(all: readonly Omit<Turn, 'from' | 'till'>[]): Turn[] {
  const weights = all.map(({ play }, i) => (WEIGHTS[play] ?? 1) * (i === all.length - 1 ? 1.5 : 1));
  const whole = weights.reduce((sum, one) => sum + one, 0) || 1;
  let at = 0.03;
  return all.map((turn, i) => {
    const from = at;
    at += (weights[i]! / whole) * 0.95;
    return { ...turn, from, till: at };
  });
}

interface Known {
  told: Told;
  company: Company;
  vessel?: Named;
  isWithFalls: boolean;
}
function doneIn(event: Event, { told: { named }, company: { members }, vessel, isWithFalls }: Known) {
  const { by, what, to, where, particle = '', told } = event;
  const of = (ids: readonly number[]) => ids.map(id => members[id]!);
  const doers = of(by);
  const isWet = ({ id }: { id: number }) =>
    WATER.test(named[id]!.noun) || id === vessel?.id || craftOf(named[id]!) !== undefined;
  return deedOf({
    event,
    isSwimmer: doers.length > 0 && doers.every(isSwimmer),
    isPerson: doers.some(one => one.isAlive && !isSwimmer(one)),
    isBoat: doers.length > 0 && by.every(id => id === vessel?.id),
    isNobody: !doers.length,
    isLight: doers.some(one => /^(?:light|lamp|lighthouse|beam|beacon)$/.test(one.named.noun)),
    isToSomebody: of([...what, ...to]).some(one => one.isAlive),
    isToThing: of(what).some(one => !one.isAlive && one.named.id !== vessel?.id),
    isOverboard:
      /\boverboard\b/i.test(told) ||
      where.some(one => /^(?:into|in|off|out of|over|from|onto|to)$/.test(one.how) && isWet(one)) ||
      (/^(?:in|off|over|out)$/.test(particle) && !where.length),
    isOverFalls:
      isWithFalls && where.some(({ how, id }) => /^(?:over|down|off|into|towards?)$/.test(how) && named[id]!.noun === 'waterfall'),
  });
}

/** Nobody sees a boat from her own deck, or in a street. */
const DRY = /\b(?:deck|ship|boat|under water|town|street|room|hall|kitchen|house|pool|outside|hill|nowhere)\b/;
const QUIET = /^(?:rowboat|canoe|raft)$/;
function onWater(where: Place, craft: Craft, text: string): Place {
  const place = where.place ?? '';
  const usual = craft === 'basket' ? 'mountains' : /\briver|stream|rapids\b/i.test(text) ? 'river' : QUIET.test(craft) ? 'lake' : 'sea';
  const isDry = !place || DRY.test(place);
  return { ...where, place: isDry ? usual : place, told: isDry ? '' : where.told, company: ['boat'] };
}
