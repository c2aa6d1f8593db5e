import type { Bond, Event, Told } from '../../../models/language/grammar/told';
import type { Tie } from '../takes/take';
import { WHEELED } from './bound';
import type { Company, Member } from './cast';
import { VISITS } from './poise';
import { SORTS } from './sorts';

/** Where two of those who are named are to each other: on, in, under, beside, behind or before. */

const HOWS: readonly (readonly [RegExp, Tie['how']])[] = [
  [/^(?:on|onto|on top of|atop|upon|astride|aboard|off|over)$/, 'on'],
  [/^(?:in|inside|into|within|out of)$/, 'in'],
  [/^(?:under|underneath|beneath|below)$/, 'under'],
  [/^(?:(?:out )?from )?behind$/, 'behind'],
  [/^(?:in front of|before)$/, 'before'],
  [
    /^(?:beside|next to|by|at|near|against|between|around|across from|opposite|with|to|alongside|among|from)$/,
    'beside',
  ],
];
const howOf = (how: string) => HOWS.find(([word]) => word.test(how))?.[1];

/** Nobody gets there by it: they are there. */
const STILL =
  /^(?:sit|lie|sleep|stand|lean|hang|be|wait|kneel|rest|perch|doze|nap|curl|live|stay|float|crouch|hide|snore|balance|dangle|glow|burn|shine|look|watch|read|eat|drink|play|knit|talk|sing|hold|laugh|giggle|smile|cry|wave|splash|relax|scream|stick|trap|jam)$/;

const CARRIED = /^(?:shoulders?|back|lap|knees?|arms?)$/;
const MOVING =
  /^(?:fall|land|jump|drop|roll|fly|crash|slide|hit|wash|come|go|drive|sail|walk|run|pull|climb|rain|spill|drip|appear)$/;

function tied(ones: readonly Member[], { how, id }: Bond, { members, cast }: Company): Tie[] {
  const given = members[id];
  const found = howOf(how);
  const isOwn = given?.isBorrowed && ones.some(({ ids }) => ids.some(one => given.ids.includes(one)));
  // A moth that lands on her nose doesn't land on its own.
  const somebody = isOwn
    ? members.find(one => one.isAlive && !one.isBorrowed && !ones.includes(one) && one.ids.length)
    : undefined;
  const other = somebody ? { ...given!, ids: somebody.ids } : given;
  const at = other?.ids[0];
  if (!other || !found || at === undefined || SORTS.worn(other)) return [];
  // What explodes in her face isn't on it.
  if (other.isBorrowed && found === 'in' && other.named.noun === 'face') return [];
  const spot = other.isBorrowed ? other.named.noun : undefined;
  /** Nobody is in somebody else, or on them unless they are carried. */
  const among = (one: number): Tie['how'] =>
    // Whoever looks out of a window is beside it.
    SORTS.window(other) &&
    !/sill$/.test(other.named.noun) &&
    /^(?:on|in)$/.test(found) &&
    ones.some(({ isAlive }) => isAlive)
      ? 'beside'
      : SORTS.door(other) && /^(?:on|in|beside)$/.test(found) && cast[one]!.look
        ? 'before'
        : cast[one]!.look && cast[at]!.look && /^(?:on|in)$/.test(found) && !CARRIED.test(spot ?? '')
          ? 'beside'
          : found;
  return ones
    .filter(({ named }) => named.kind !== 'part')
    .flatMap(({ ids }) => ids)
    .filter(one => one !== at && !other.ids.includes(one) && cast[one]!.part.heldBy === undefined)
    .map(one => ({ one, how: among(one), at, ...(spot && { spot }) }));
}

/** Where an event takes place, or leads. */
export function tiesOf(event: Event, company: Company): Tie[] {
  const { verb, where, what } = event;
  // "Santa gets stuck in the chimney": he is what is told of.
  // And "brings a cake to an old lady in bed": that is where she is.
  const isVisited =
    VISITS.test(verb) &&
    where.some(({ how, id }) => /^(?:in|on)$/.test(how) && /bed$/.test(company.members[id]?.named.noun ?? ''));
  const visited = isVisited
    ? [...event.to, ...what, ...where.flatMap(({ how, id }) => (how === 'to' ? id : []))].filter(
        id => company.members[id]?.named.kind === 'person',
      )
    : [];
  const by = visited.length ? visited : event.by.length ? event.by : what;
  const { members } = company;
  const of = (ids: readonly number[]) => ids.flatMap(id => members[id] ?? []);
  // "With a cat on his lap": the cat is on his.
  const lap = where.find(({ id }) => CARRIED.test(members[id]!.named.noun) && by.includes(members[id]!.named.of ?? -1));
  const lodger = where.find(({ how, id }) => how === 'with' && members[id]!.isAlive);
  if (lap && lodger) {
    const [at] = of(by).flatMap(({ ids }) => ids);
    const others = tiesOf({ ...event, where: where.filter(one => one !== lap && one !== lodger) }, company);
    const spot = members[lap.id]!.named.noun;
    return [...members[lodger.id]!.ids.map(one => ({ one, how: 'on' as const, at: at!, spot })), ...others];
  }
  return where.flatMap(bond => {
    // Whoever turns somebody into a frog isn't in it.
    if (/^(?:turn|transform|change|morph)$/.test(verb) && /^(?:in|into|to)$/.test(bond.how)) return [];
    // Two who play chess on a table aren't on it: the chess is.
    const isAt = /^(?:on|at)$/.test(bond.how) && !BODILY.test(verb) && SORTS.surface(members[bond.id]!);
    const things = [...of(what), ...of(by)].filter(one => !one.isAlive);
    const people = of(by).filter(one => one.isAlive);
    return isAt
      ? [...tied(things, { ...bond, how: 'on' }, company), ...tied(people, { ...bond, how: 'at' }, company)]
      : tied(of(by), bond, company);
  });
}
const BODILY =
  /^(?:sit|stand|lie|sleep|dance|kneel|crouch|perch|jump|hop|balance|climb|be|land|leap|curl|rest|step|walk|run|doze|nap|fall|wait|glow|burn|live|hang|sing|shout|scream|perform|snore)$/;

/** "Pushes a cup off the table", "takes a key out of the box": that is where it was. */
function left({ what, by, where }: Event, company: Company): Tie[] {
  const { members } = company;
  const from = where.filter(({ how }) => /^(?:off|from|out of)$/.test(how));
  const things = [...what, ...by].flatMap(id => members[id] ?? []).filter(one => !one.isAlive);
  // A cat gets at it from there.
  const cats = things.length
    ? by.flatMap(id => members[id] ?? []).filter(one => SORTS.beast(one) && one.high < 0.4)
    : [];
  return from.flatMap(({ how, id }) =>
    tied([...things, ...cats], { how: how === 'out of' ? 'in' : 'on', id }, company),
  );
}

/** How they are from the beginning. */
export function tiesIn({ events }: Told, company: Company): Tie[] {
  const moved = new Set<number>();
  const still = events.flatMap(event => {
    const own = event.by.filter(id => !moved.has(id));
    const isThing = own.length > 0 && own.every(id => !company.members[id]!.isAlive);
    if (
      !(isThing ? !MOVING.test(event.verb) : STILL.test(event.verb) || VISITS.test(event.verb)) &&
      !event.isMeanwhile
    ) {
      for (const id of event.by) moved.add(id);
      return [];
    }
    return tiesOf({ ...event, by: own }, company);
  });
  // "Practise with wooden swords": each has one in their hand.
  const held = events.flatMap(({ verb, by, what, where }) => {
    const people = by.flatMap(id => company.members[id] ?? []).filter(one => one.named.kind === 'person');
    const isLeaning = verb === 'lean';
    // "Holds a lantern and a book": the other hand has that.
    const also = /^(?:hold|carry)$/.test(verb) ? what.slice(1, 2) : [];
    const tools = [
      ...where.filter(({ how }) => how === 'with' || (isLeaning && how === 'on')).map(({ id }) => id),
      ...also,
    ]
      .flatMap(id => company.members[id] ?? [])
      .filter(one => SORTS.small(one) && !WHEELED.test(one.name));
    const hands = people.flatMap(({ ids }) => ids);
    return tools.flatMap(({ ids }) =>
      ids.slice(0, hands.length).map((one, i) => ({ one, how: 'held' as const, at: hands[i]! })),
    );
  });
  const lefts = events.flatMap(event => left(event, company));
  const owned = company.members
    .filter(one => SORTS.small(one))
    .flatMap(({ ids, owners }) => ids.flatMap(one => owners.slice(0, 1).map(at => ({ one, how: 'of' as const, at }))));
  return [
    ...lefts,
    ...owned,
    ...held,
    ...company.members.flatMap(one => one.named.bonds.flatMap(bond => tied([one], bond, company))),
    ...still,
  ];
}
