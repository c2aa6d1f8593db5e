import type { Event, Named, Told } from '../../../../models/language/grammar/told';
import type { Take } from '../../takes/take';
import type { Turn, Voyage } from '../../takes/voyages/voyage';
import type { Company, Member } from '../cast';
import type { Wheres } from '../where';
import { doneIn, isWave } from './befalls';
import { isPartOf, STILL } from './crafts';
import type { Found } from './deeds';
import { type Groups, groupsOf, placesOf, toldOf } from './groups';
import { passenger } from './nobody';
import { linksInto, unmounted, voyageTake } from './taking';
import { fittedTogether, timed } from './timing';
import { craftIn, onWater } from './vessels';

/** A wish about people on the water is one picture: who is in the boat, who in the water, and what happens there. */

/** Nobody is there by that. */
const WORDS = /^(?:title|text|word|name|credit|logo|caption|letter)s?$/;
/** Only for what becomes of her a ship without anybody is filmed here. */
const FATES = /^(?:surge|sink|burn|hit|tip|darken|light)$/;
const MOVES = /^(?:fall|drop|catch|fetch|steal|sink)$/;
const FIRE = /^(?:fire|flame)s?$/;
const COMES = /^(?:steal|rise|leap|bite|swim)$/;
/** These are done by people, and not by what they are in. */
const HUMAN = /^(?:argue|sleep|wake|pose|feel|look|kiss|hug|kneel|fish)$/;
const AIMS = /^(?:for|into|over|about|against|at|towards?|on)$/;
/** Ships sail among the stars, too; nobody sails on water where astronauts are. */
const SPACE = /\b(?:space|(?:astro|cosmo)nauts?|planets?|galaxy|gas giant|asteroids?|orbit|starship|colony ship)\b/i;

interface Done {
  event: Event;
  done?: Found;
}
const isKnown = (one: Done): one is Required<Done> => one.done !== undefined;

/** Others film that better, or nobody would see what it is about. */
function isElsewhere(found: readonly Done[], told: Told, { craft, crew, swimmers, isOut }: Groups, vessel?: Named) {
  const known = found.filter(isKnown);
  const isOnly = (plays: RegExp) => known.every(({ done }) => plays.test(done.play));
  // What a wish ends in is what it is for.
  if (found.length && (!found.at(-1)!.done || known.length * 2 < found.length)) return true;
  // Whoever only stands on a pier or a deck is seen from nearer by.
  const isStanding =
    !isOut && !swimmers.length && crew.every(one => one.name === 'person') && /^(?:pier|galleon|ferry)$/.test(craft);
  if (isStanding && isOnly(/^(?:feel|look|go)$/)) return true;
  // Whoever only rides a wave does so before a wall of water.
  if (craft === 'surfboard' && isOnly(/^go$/)) return true;
  if (!crew.length && !swimmers.length && !known.some(({ done }) => FATES.test(done.play))) return true;
  const isInHer = (one: Member) =>
    vessel?.bonds.some(({ how, id }) => id === one.named.id && /^(?:of|with)$/.test(how)) ||
    placesOf(one, told).some(({ id }) => id === vessel?.id);
  return !found.length && !crew.some(isInHer);
}

export function afloatIn(told: Told, text: string, company: Company, wheres: Wheres): Take | undefined {
  if (SPACE.test(text)) return undefined;
  const { named, events } = told;
  const { cast } = company;
  // His line is no more alive than he is a line.
  const members = company.members.map(one =>
    one.isBorrowed
      ? { ...one, ids: one.named.kind === 'part' ? one.ids : [], isAlive: one.named.kind === 'part' }
      : one,
  );
  const alive = toldOf(told, members);
  const afloat = craftIn(told, alive);
  if (!afloat) return undefined;
  const { vessel } = afloat;
  const living = alive.filter(one => one.named.id !== vessel?.id);
  const groups = groupsOf(told, living, afloat);
  const { craft, crew, swimmers, ashore, far, isOut } = groups;
  const ids = (all: readonly Member[]) => all.flatMap(one => one.ids);

  const found = events.flatMap(event =>
    event.isNot || event.by.some(id => WORDS.test(named[id]!.noun))
      ? []
      : [{ event, done: doneIn(event, told, company, swimmers, vessel) }],
  );
  const known = found.filter(isKnown);
  if (isElsewhere(found, told, groups, vessel)) return undefined;

  // "Pulls at his line, and it's a boot."
  const meant = (id: number) => named[id]!.bonds.find(({ how }) => how === 'is')?.id ?? id;
  const boat = vessel ? members[vessel.id]!.ids.slice(0, 1) : [];
  const things = known.flatMap(({ event: { what, by, where } }) =>
    [...what, ...by, ...where.map(({ id }) => id)].flatMap(id =>
      members[id]!.isAlive || id === vessel?.id ? [] : [id, meant(id)].flatMap(one => members[one]!.ids.slice(0, 1)),
    ),
  );
  const there = [
    ...new Set([
      ...ids(crew).slice(0, 6),
      ...ids(swimmers).slice(0, 5),
      ...ids(ashore).slice(0, 6),
      ...ids(far).slice(0, 2),
      ...things,
      ...boat,
    ]),
  ];
  const { link, linked } = linksInto(there, members);
  const turns = fittedTogether(
    known.map(({ event, done }) => {
      const { by, what, to, where } = event;
      const isAlive = (id: number) => members[id]!.isAlive;
      // A canoe argues as little as it sleeps: whoever is in it does.
      const isOfCrew = HUMAN.test(done.play) && by.every(id => id === vessel?.id);
      const doers = isOfCrew ? link(ids(crew)) : linked(by);
      const others = linked([...what, ...to, ...where.map(({ id }) => id)].filter(isAlive));
      const both = { ...done, to: others.filter(id => !doers.includes(id)) };
      // What falls by itself has been in somebody's hand.
      if (done.play === 'fall' && by.length > 0 && !by.some(isAlive))
        return { ...both, play: 'drop' as const, by: [], what: doers[0] };
      const aims = [...what, ...where.filter(({ how }) => AIMS.test(how)).map(({ id }) => id)];
      const thing = aims.find(id => id !== vessel?.id && (!isAlive(id) || done.play === 'catch'));
      return { ...both, by: doers, what: thing === undefined ? undefined : linked([meant(thing)])[0] };
    }),
  );
  const isWithFalls = named.some(({ noun }) => noun === 'waterfall') && !STILL.test(craft);
  if (isWithFalls && !turns.some(({ play }) => play === 'plunge')) turns.push({ play: 'plunge', by: [], to: [] });
  // "A shark behind a surfer": nobody says that it swims.
  const idle = link(ids(swimmers)).filter(
    id => !turns.some(({ play, by, to, what }) => play !== 'look' && [...by, ...to, what].includes(id)),
  );
  const around: Turn[] = idle.length ? [{ play: 'swim', by: idle, to: [], from: 0, till: 1 }] : [];
  // A beast has come for somebody.
  const isEmpty =
    !crew.length && swimmers.length > 0 && !isOut && vessel !== undefined && turns.some(({ play }) => COMES.test(play));
  // "On a sinking ship": she goes down meanwhile.
  if (!isOut && vessel?.qualities.some(one => /^(?:sinking|leaking)$/.test(one)))
    around.push({ play: 'sink', by: link(boat), to: [], from: 0.1, till: 1.5 });
  // One that falls into the lake isn't in the sky any more.
  const isMoved = ({ id }: Named) =>
    known.some(({ event, done }) => MOVES.test(done.play) && [...event.by, ...event.what].includes(id));
  const hasMoon = named.some(one => one.noun === 'moon' && !isMoved(one));
  const isAflame =
    vessel?.qualities.some(one => /^(?:burning|blazing|flaming)$/.test(one)) ||
    vessel?.bonds.some(({ how, id }) => how === 'on' && FIRE.test(named[id]!.noun));
  // Only then one sees them.
  const isFishing = turns.some(({ play, pose }) => /^(?:fish|catch|pulled)$/.test(play) || pose === 'snatch');
  const isBurning = isAflame || turns.some(({ play }) => play === 'burn');
  const nobody = isEmpty ? [passenger(/^(?:rowboat|trawler)$/.test(craft), wheres.main.seed)] : [];
  const voyage: Voyage = {
    craft,
    vessel: link(boat)[0],
    crew: isEmpty ? [there.length] : link(ids(crew).slice(0, 6)),
    swimmers: link(ids(swimmers)),
    ashore: link(ids(ashore)),
    offing: isOut ? link(boat)[0] : afloat.goal === undefined ? undefined : link(members[afloat.goal]!.ids)[0],
    isWrecked:
      afloat.goal !== undefined &&
      named[afloat.goal]!.qualities.some(one => /^(?:sinking|wrecked|broken|capsized)$/.test(one)),
    far: link(ids(far)),
    hasLight: named.some(({ noun }) => noun === 'lighthouse'),
    turns: [...around, ...timed(turns)],
    hasMoon,
    isStormy: /\b(?:\w*storm\w*|tempest|huge waves|rough sea|hurricane)\b/i.test(text),
    isAflame,
    shown: known.map(({ event }) => event.told),
    has: named
      .filter(
        one =>
          one.id === vessel?.id ||
          one.id === afloat.goal ||
          /^(?:moon|lighthouse)$/.test(one.noun) ||
          isWave(one) ||
          isPartOf(craft, one) ||
          (isFishing && /^(?:rod|line|fishing ?rod)$/.test(one.noun)) ||
          (isBurning && FIRE.test(one.noun)) ||
          WORDS.test(one.noun),
      )
      .map(({ id }) => id),
  };
  const where = { ...onWater(wheres.main, afloat, text), isMoonless: named.some(({ noun }) => noun === 'moon') };
  return voyageTake(where, [...unmounted(there, cast), ...nobody], voyage);
}
