import type { Event, Told } from '../../../../models/language/grammar/told';
import { setFor } from '../../sets/index';
import type { Company } from '../cast';
import type { Moment } from '../moments';
import type { Place } from '../where';
import { partsOf } from './partly';
import { proven } from './proof';
import { readers } from './readers';
import { type Found, Reading } from './reading';

/**
 * Some events are known by how all of it looks: a race has a line at its end and a crowd behind a fence, a whirlwind takes the cow
 * along. For these there is one picture that tells it at a glance, whoever it is about; whatever else happens in a wish has
 * pictures before and after it.
 */

export interface Setpiece {
  /** Nothing of it is looked for on the water or on a road. */
  isWhole: boolean;
  moments: () => readonly Moment[];
}

export function setpieceFor(
  moments: readonly Moment[],
  told: Told,
  text: string,
  company: Company,
  main: Place,
): Setpiece | undefined {
  const reading = new Reading(told, text, company, main);
  const found = foundIn(reading, moments) ?? foundInPart(reading, moments);
  return found && { isWhole: found.isWhole === true, moments: () => composed(moments, found, reading) };
}

function foundIn(reading: Reading, moments: readonly Moment[]) {
  for (const read of readers) {
    const found = proven(read, reading);
    if (found && !isSideshow(found, moments)) return found;
  }
  return undefined;
}

/** Whatever is only a part of it has to be the greater part. */
function foundInPart(reading: Reading, moments: readonly Moment[]) {
  for (const part of partsOf(reading)) {
    for (const read of readers) {
      const own = proven(read, part.reading);
      const found = own && part.whole(own);
      if (found && !isSideshow({ ...found, isAlone: false, isOwn: false }, moments)) return found;
    }
  }
  return undefined;
}

/** Who only stands there before or after it would take its time. */
const isMore = ({ weight, event }: Moment) => event !== undefined && weight >= 2;
/** Where most of what is told is something else, this is only a part of it. */
const isSideshow = ({ events, isAlone, isOwn, by }: Found, moments: readonly Moment[]) =>
  !isAlone &&
  !isOwn &&
  (!by.length ||
    moments.filter(one => isMore(one) && !events.includes(one.event!)).length > Math.max(1, events.length));

/** "… and adds more salt": only what changes everything is worth a second shot, where the first shows them already. */
const isPlain = ({ doing: { deed, by } }: Moment, all: ReadonlySet<number>) =>
  !CHANGES.test(deed) && by.every(id => all.has(id));
const CHANGES =
  /^(?:surge|burst|burn|break|fall|fly|soar|hover|go|leave|arrive|open|reveal|grow|become|crumble|crash|land|hug|kiss|chase|fight|give|throw|take|setpiece|appear|alter|struck|engulf|quake|erupt|sink|dive|hop|leap)$/;

const NEAR = /^(?:at|by|beside|near|next to|before|in front of|behind|under|around|outside)$/;
const ANYWHERE = /^(?:street|clouds|living room|room|meadow|forest|savannah|dungeon|hall)$/;
const DARK = /\b(?:night\w*|dark\w*|midnight|ghosts?|stars|moon\w*|headlights?|evening|party|disco|neon)\b/i;
const MOST = 600;
function composed(moments: readonly Moment[], found: Found, { told, text, company, where: main }: Reading): Moment[] {
  const { cast } = company;
  const { pose, by, to = [], what, mount, events: own, place, isFixed, isAlone, drawn = [], shows = [] } = found;
  const events = [...own, ...told.events.filter(one => one.verb === 'wear' && !one.phase && !one.isNot)];
  const all = new Set([
    ...by,
    ...to,
    ...(what === undefined ? [] : [what]),
    ...(mount === undefined ? [] : [mount]),
    ...drawn,
  ]);
  for (const id of all) cast[id]!.part.isHidden = undefined;
  for (const id of drawn) cast[id]!.part.isHidden = true;
  const isShown = ({ event, doing }: Moment) =>
    event
      ? events.some(({ told }) => told === event.told)
      : [...doing.by, ...(doing.to ?? [])].every(id => all.has(id) || !cast[id]!.look);
  const first = moments.find(one => one.event && events.includes(one.event)) ?? moments[0];
  const where = isAlone ? main : (first?.where ?? main);
  // Whoever is there says where that may be; nobody waits for a bus in a room.
  const isGuessed = !where.isNamed && (!where.place || ANYWHERE.test(where.place));
  const moved = place && (isFixed || isGuessed) ? { ...where, place, told: place, isNamed: true } : where;
  // By day one sees best what happens; what is all of the film has its own light.
  const isLit = isAlone || where.hour !== undefined || DARK.test(text);
  const hour = isLit
    ? (where.hour ?? found.hour)
    : (found.hour ?? (where.seed % 4 || setFor(moved).isIndoors ? 'day' : 'dusk'));
  const one: Moment = {
    doing: {
      deed: 'setpiece',
      pose,
      by,
      to,
      what,
      mount,
      among: isAlone ? [] : besidesThem(events, own, where, all, company),
      told: text.slice(0, MOST),
    },
    event: events[0],
    also: events,
    where: { ...moved, ...(hour && { hour }) },
    weight: 5,
    shows,
    isAlone,
    poise: new Map(),
  };
  const at = moments.findIndex(isShown);
  const isOther = (each: Moment) => !isShown(each) && isMore(each) && !isPlain(each, all);
  const before = moments.slice(0, Math.max(0, at)).filter(isOther);
  const after = moments.slice(Math.max(0, at)).filter(isOther);
  return isAlone ? [...before.slice(-1), one, ...after.slice(-1)] : [...before, one, ...after];
}

/** Whoever else does something in it is there, too, and sees it; "at the altar", "by the fountain": that stands there. */
function besidesThem(
  events: readonly Event[],
  own: readonly Event[],
  { place = '' }: Place,
  all: ReadonlySet<number>,
  { cast, members }: Company,
) {
  const among = events
    .flatMap(event => [...event.by, ...event.what, ...event.to].flatMap(id => members[id]?.ids ?? []))
    .filter(id => cast[id]!.look && !all.has(id));
  const near = own
    .flatMap(({ where }) =>
      where.flatMap(({ how, id }) => (NEAR.test(how) ? (members[id]?.ids.slice(0, 1) ?? []) : [])),
    )
    .filter(id => !cast[id]!.look && !all.has(id) && cast[id]!.high >= 0.5 && cast[id]!.noun !== 'altar');
  for (const { noun, part } of cast)
    if (noun === 'altar' && /church|cathedral|chapel/.test(place)) part.isHidden = true;
  return [...among, ...near];
}
