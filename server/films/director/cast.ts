import { skullOf } from '../../drawing/dressing';
import { blank, read } from '../../drawing/reading';
import type { Thing, ThingName } from '../../drawing/things';
import { relativeOf } from '../../drawing/wording/relatives';
import { table } from '../../kit/table';
import type { Named, Told } from '../../language/grammar/told';
import { isCreature } from '../doers';
import { lookOf, whoIs } from '../people/casting';
import { rolesFor } from '../scenes/roles';
import type { Role } from '../scenes/script';
import { highOf } from '../takes/drawn';
import type { Cast } from '../takes/take';

/** Everybody and everything that a wish names, once: they are the same in each take. */

export interface Member {
  named: Named;
  /** Their places in the cast; nobody for what can't be drawn, or is a place. */
  ids: readonly number[];
  /** What it is drawn as. */
  name: string;
  high: number;
  isAlive: boolean;
}

export interface Company {
  cast: readonly Cast[];
  /** In the order of what is told. */
  members: readonly Member[];
  /** Drawn by nobody here. */
  strange: readonly Named[];
}

/** Of a crowd so many are seen. */
const CROWD = 5;
/** Those of whom a group is made. */
const GROUPS = table<Readonly<Record<string, readonly string[]>>>({
  family: ['a man', 'a woman', 'a little girl', 'a little boy'],
  couple: ['a woman', 'a man'],
  parent: ['a mother', 'a father'],
  lover: ['a young woman', 'a young man'],
  newlywed: ['a bride', 'a groom'],
  crowd: ['a man', 'a woman', 'an old man', 'a young woman', 'a boy'],
  everyone: ['a man', 'a woman', 'an old man', 'a young woman', 'a young man'],
});
const ALIKE = table<Readonly<Record<string, string>>>({
  everybody: 'everyone',
  people: 'everyone',
  person: 'everyone',
  others: 'everyone',
  audience: 'crowd',
  villagers: 'crowd',
});

/** Only these can be somebody's to be drawn with. */
const DRAWN = /^(?:person|animal|thing)$/;

export function companyOf(told: Told, film: number): Company {
  const cast: Cast[] = [];
  const strange: Named[] = [];
  const members = told.named.map((named): Member => {
    const roles = DRAWN.test(named.kind) ? rolesOf(named, film) : [];
    if (!roles) strange.push(named);
    const ids = (roles ?? []).map(role => cast.push(castOf(role, film)) - 1);
    const { name = '', high = 0 } = cast[ids[0] ?? -1] ?? {};
    const isAlive = named.kind === 'person' || named.kind === 'animal' || (name !== '' && isCreature(name));
    return { named, ids, name, high, isAlive };
  });
  const company = { cast, members, strange };
  for (const member of members) bind(member, company);
  return company;
}

const counted = ({ count }: Named) => (count === 'many' ? CROWD : Math.max(1, Math.min(count, 6)));

/** With an article, as those read it who know how somebody looks. */
const described = ({ told, name, qualities, sex, kind }: Named) => {
  const own =
    told.replace(/^(?:the|an?|my|his|her|their|our|its|your|this|that|some|one|two|three|\d+) /i, '').trim() || name;
  const missing = qualities.filter(one => !told.toLowerCase().includes(one.toLowerCase()));
  const isShe = sex === 'she' && kind === 'person' && !/\b(?:woman|girl|lady|female)\b/i.test(told);
  return `a ${[...missing, ...(isShe ? ['female'] : []), own].join(' ')}`;
};

function rolesOf(named: Named, film: number): Role[] | undefined {
  const { noun, kind, sex, count } = named;
  const she = sex && sex === 'she';
  const group = kind === 'person' ? (GROUPS[noun] ?? GROUPS[ALIKE[noun] ?? '']) : undefined;
  if (group && (count === 'many' || GROUPS[noun]))
    return group.map((told, nth) => ({ ...personIn(told, noun), nth, isCrowd: count === 'many' || group.length > 2 }));
  const told = described(named);
  const role = { told, noun, ...(she !== undefined && { she }) };
  const isMany = count === 'many';
  const found = [told, `a ${named.name}`, `a ${noun}`, `a ${relativeOf(noun) ?? ''}`].flatMap(words => {
    const roles = words.length > 3 ? rolesFor({ ...role, told: words }, counted(named), film) : undefined;
    // Somebody who is told of is no hat, whatever they wear.
    const isRight = roles && (kind !== 'person' || isCreature(roles[0]!.name) || FIGURE.test(roles[0]!.name));
    return isRight && (kind === 'person' || roles[0]!.name !== 'person' || kind === 'thing') ? [roles] : [];
  })[0];
  if (kind === 'person')
    return (found ?? Array.from({ length: counted(named) }, () => personIn(told, noun))).map((one, nth, all) => ({
      ...one,
      told,
      ...(she !== undefined && { she }),
      ...(all.length > 1 && { nth }),
      ...(isMany && { isCrowd: true }),
    }));
  return found?.map(one => ({ ...one, ...(isMany && { isCrowd: true }) }));
}
const FIGURE = /^(?:robot|snowman|scarecrow|statue|skeleton|mummy|mech|ghost|monster|armourstand|manikin|doll)$/;

const personIn = (told: string, noun: string): Role => ({ told, noun, name: 'person', wide: 0.4, high: 1 });

/** What is told of a thing: its colour, its pattern, how large it is. */
function thingIn(told: string, name: string): Thing {
  const { things } = read(told, blank(), 7);
  return things.find(one => one.name === name) ?? { name: (name === 'writing' ? told : name) as ThingName };
}

function castOf(role: Role, film: number): Cast {
  const { told, noun, name, scale = 1 } = role;
  const plain = { told, noun, name, part: role };
  if (name === 'person') {
    const looks = whoIs(role, film);
    return { ...plain, look: lookOf(looks), high: looks.high * scale };
  }
  const thing = thingIn(told, name);
  return { ...plain, thing, high: highOf(thing.name) * (thing.size ?? 1) * scale };
}

const HELD = /^(?:with|holding|carrying|has|have|of)$/;
const SEATED = /^(?:on|in|at)$/;

/** "A girl with a sword on a bench": what she has in her hand, and where she is. */
function bind({ named, ids: [one], isAlive }: Member, { cast, members }: Company) {
  if (one === undefined) return;
  for (const { how, id } of named.bonds) {
    const other = members[id];
    const [at] = other?.ids ?? [];
    if (!other || at === undefined || at === one) continue;
    const part = cast[at]!.part;
    if (isAlive && HELD.test(how) && !other.isAlive && other.high < 0.9) part.heldBy ??= one;
    else if (SEATED.test(how) && !other.isAlive) cast[one]!.part.on ??= at;
  }
}

/** Something that has a head of its own, and may look and speak. */
export const hasFace = ({ name }: Pick<Member, 'name'>) => name === 'person' || skullOf(name) !== undefined;
