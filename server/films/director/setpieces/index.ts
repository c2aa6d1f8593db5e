import type { Told } from '../../../language/grammar/told';
import type { Company } from '../cast';
import type { Moment } from '../moments';
import type { Place } from '../where';
import type { Found, Reader } from './reading';
import { outdoors } from './outdoors';
import { sports } from './sports';

/**
 * Some events are known by how all of it looks: a race has a line at its end and a crowd behind a fence. For these there is one
 * picture that tells it at a glance, whoever it is about; whatever else happens in a wish has pictures before and after it.
 */

// biome-ignore format: a line for each, so that two who add one don't meet
const readers: readonly Reader[] = [
  ...sports,
  ...outdoors,
];

export function withSetpieces(
  moments: readonly Moment[],
  told: Told,
  text: string,
  company: Company,
  main: Place,
): readonly Moment[] {
  const reading = { told, text, company };
  for (const read of readers) {
    const found = read(reading);
    if (found?.by.length) return composed(moments, found, text, company, main);
  }
  return moments;
}

const DARK = /\b(?:night\w*|dark\w*|midnight|ghosts?|stars|moon\w*|headlights?|evening|party|disco|neon)\b/i;
const MOST = 600;
function composed(moments: readonly Moment[], found: Found, text: string, { cast }: Company, main: Place): Moment[] {
  const { pose, by, to = [], what, events, place, isFixed, drawn = [] } = found;
  const all = new Set([...by, ...to, ...(what === undefined ? [] : [what]), ...drawn]);
  for (const id of drawn) cast[id]!.part.isHidden = true;
  const isShown = ({ event, doing }: Moment) =>
    event ? events.includes(event) : [...doing.by, ...(doing.to ?? [])].every(id => all.has(id) || !cast[id]!.look);
  const first = moments.find(one => one.event && events.includes(one.event)) ?? moments[0];
  const where = first?.where ?? main;
  const moved = place && (isFixed || !where.isNamed) ? { ...where, place, told: place, isNamed: true } : where;
  // By day one sees best what happens in a street.
  const hour = where.hour ?? (DARK.test(text) ? undefined : where.seed % 4 ? 'day' : 'dusk');
  const one: Moment = {
    doing: { deed: 'setpiece', pose, by, to, what, told: text.slice(0, MOST) },
    event: events[0],
    also: events,
    where: { ...moved, ...(hour && { hour }) },
    weight: 5,
    poise: new Map(),
  };
  const at = moments.findIndex(isShown);
  const before = moments.slice(0, Math.max(0, at)).filter(each => !isShown(each));
  const after = moments.slice(Math.max(0, at)).filter(each => !isShown(each));
  // Who only stands there before or after it would take its time.
  const isMore = ({ weight, event }: Moment) => event !== undefined && weight >= 2;
  return [...before.filter(isMore), one, ...after.filter(isMore)];
}
