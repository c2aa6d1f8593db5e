import type { ThingName } from '../../../art/things/drawn';
import type { Named, Told } from '../../../models/language/grammar/told';
import { isCreature } from '../doers';
import { lookOf, whoIs } from '../people/casting';
import type { Role } from '../script';
import type { Cast } from '../takes/take';
import { thingFor } from '../takes/things';
import { asTheyLook } from './appearance';
import { bind, wears } from './bound';
import { clad, describedAs } from './described';
import { AGES, ALIKE, CLASS, CROWD, GROUPS, HAIRS, MEMBERS } from './groups';
import { HATS } from './hats';
import { isGiant, isTiny, TINY } from './looks';
import { rolesFor } from './roles';
import { isWoman, sexIn } from './sexes';
import { plainly, tinted } from './tints';
import { writtenFor } from './writing';

/** Everybody and everything that a wish names, once: they are the same in each take. */

export interface Member {
  named: Named;
  /** Their places in the cast; nobody for what can't be drawn, or is a place. */
  ids: readonly number[];
  /** What it is drawn as. */
  name: string;
  high: number;
  isAlive: boolean;
  /** Whose it is. */
  owners: readonly number[];
  /** It isn't drawn by itself: whoever has it is seen instead. */
  isBorrowed?: boolean;
}

export interface Company {
  cast: Cast[];
  /** In the order of what is told. */
  members: readonly Member[];
  /** Drawn by nobody here. */
  strange: readonly Named[];
}

/** Places, hours and the weather are where they are, and light isn't there by itself. */
const AROUND = /^(?:place|weather|time|part)$/;
const AIRY =
  /^(?:lights?|shadows?|glow|beams?|rays?|sparks?|smoke|steam|dust|sounds?|noise|music|silence|shockwave|flames?|wind|air|darkness|dark|sky|moonlight|sunlight|lamplight|footsteps?|sirens?|alarms?|distance|background|gr[ae]y|blue|red|black|white|green|yellow|purple)$/;

/** Whoever films is in no picture. */
const isCamera = ({ noun, kind }: Named) => noun === 'camera' && kind === 'idea';
/** Orange is a colour, and an orange isn't. */
const isFruit = ({ noun, told }: Named) =>
  noun === 'orange' && /^(?:an?|one|two|three|his|her|some|several) /i.test(told);
/** A night light is a lamp. */
const isAiry = (one: Named) =>
  AIRY.test(one.noun) && !isFruit(one) && !(one.name !== one.noun && thingFor(one.name)?.as === one.name);

/** Those who are there are children. */
const CHILDREN = /\b(?:class|classroom|school|pupils|kindergarten|teacher)\b/i;
const SHE_OR_HE = /^(?:s?he|him|his|hers?)$/i;
/** Of several who are there already, whoever looks like that; without such a one, the last of them. */
function oneOf(cast: readonly Cast[], { sex }: Named): readonly number[] {
  const several = cast.flatMap(({ look, part }, id) => (look && part.nth !== undefined && !part.isCrowd ? id : []));
  if (!sex || several.length < 2) return [];
  const alike = several.filter(id => Boolean(cast[id]!.look!.isHer) === (sex === 'she'));
  return alike.length ? alike : several.slice(-1);
}
/** Who of a group is told of by no more than a number; whoever did something before isn't "the other". */
function amongThem({ of, told, kind, qualities, count }: Named, before: readonly Member[]): readonly number[] {
  const group = before[of ?? -1];
  if (!group || kind !== 'person' || group.named.kind !== 'person' || group.ids.length < 2) return [];
  if (!PICKED.test(told) || qualities.some(one => !/^(?:other|second|first|last)$/.test(one))) return [];
  const taken = new Set(before.filter(one => one !== group && one.named.of === of).flatMap(({ ids }) => ids));
  const free = group.ids.filter(id => !taken.has(id));
  return (free.length ? free : group.ids).slice(0, count === 'many' ? undefined : count);
}
const PICKED =
  /^(?:one|two|three|four|some|another|the (?:other|others|first|second|last|rest))\b(?: one)?(?: of (?:them|the \p{L}+))?\b/iu;
const WE = /^(?:we|us|they|them|both)$/;

export function companyOf(told: Told, text: string, film: number): Company {
  const cast: Cast[] = [];
  const strange: Named[] = [];
  const alone = told.named.filter(one => one.kind === 'person').length === 1 ? sexIn(text) : undefined;
  const known: Member[] = [];
  const members = told.named.map((given): Member => {
    const member = memberOf(given);
    known.push(member);
    return member;
  });
  function memberOf(given: Named): Member {
    const named = given.kind === 'person' && alone && !given.sex ? { ...given, sex: alone } : given;
    // "We" are all who have been told of.
    const all = WE.test(named.noun) ? cast.flatMap(({ name }, id) => (name === 'person' ? id : [])) : [];
    if (all.length) return { named, ids: all, name: 'person', high: 1, isAlive: true, owners: [] };
    // "Two people meet. She drops her suitcase": one of them does.
    const [among] = SHE_OR_HE.test(named.told) ? oneOf(cast, named) : [];
    if (among !== undefined)
      return { named, ids: [among], name: 'person', high: cast[among]!.high, isAlive: true, owners: [] };
    // "Two of them", "one", "the other": they are there already.
    const some = amongThem(named, known);
    if (some.length) return { named, ids: some, name: 'person', high: cast[some[0]!]!.high, isAlive: true, owners: [] };
    // What a note says is to be read on it.
    const says = told.events.find(event => event.says && event.by.includes(named.id))?.says;
    const found =
      AROUND.test(named.kind) || isAiry(named) || isCamera(named)
        ? []
        : tinted(
            castFor(
              clad(asTheyLook(byThemselves(plainly(named, told), told.named), told.named, text), told),
              text,
              film,
              says,
            ),
            named,
            told,
          );
    if (!found && named.kind !== 'idea') strange.push(named);
    const ids = (found ?? []).map(one => cast.push(one) - 1);
    const { name = '', high = 0 } = cast[ids[0] ?? -1] ?? {};
    const isAlive = named.kind === 'person' || named.kind === 'animal' || (name !== '' && isCreature(name));
    return { named, ids, name, high, isAlive, owners: [] };
  }
  const company = { cast, members, strange };
  for (const member of members) bind(member, company);
  return { ...company, members: members.map(one => owned(one, members, cast, text, film, told)) };
}

/** "A dad with a baby on his chest" is no baby: what is told of somebody else says nothing of how they look. */
function byThemselves(named: Named, all: readonly Named[]): Named {
  const beside = named.bonds.map(({ id }) => all[id]!).filter(({ kind }) => kind === 'person' || kind === 'animal');
  const ends = beside.map(({ told }) => named.told.indexOf(told.slice(0, 16))).filter(at => at > 0);
  return ends.length ? { ...named, told: named.told.slice(0, Math.min(...ends)).trim() } : named;
}

const LIMB = /^(?:hands?|fingers?|fists?|arms?|palms?|feet|foot|eyes?|face|mouth|figure)$/;
/** Whoever does something with a hand does it; whose "a hand" is, nobody says. */
function owned(one: Member, members: readonly Member[], cast: Cast[], text: string, film: number, told: Told): Member {
  const { named, ids } = one;
  const bond = named.bonds.find(({ how }) => /^(?:of|in|on)$/.test(how))?.id;
  const owner = members[named.of ?? members.find(other => wears(other, named.id))?.named.id ?? bond ?? -1];
  const owners = owner?.ids ?? [];
  if (ids.length || !/^(?:part|thing|idea)$/.test(named.kind)) return { ...one, owners };
  if (owner?.ids.length)
    return {
      ...one,
      ids: owner.ids,
      name: owner.name,
      high: owner.high,
      isAlive: owner.isAlive,
      owners,
      isBorrowed: true,
    };
  if (!LIMB.test(named.noun)) return one;
  // "Lifts a car with one hand": with their own.
  const doers = told.events.find(({ where }) => where.some(({ how, id }) => how === 'with' && id === named.id))?.by;
  const own = members[doers?.[0] ?? -1];
  if (own?.isAlive && own.ids.length)
    return { ...one, ids: own.ids, name: own.name, high: own.high, isAlive: true, owners: own.ids, isBorrowed: true };
  const id = cast.push(somebody({ told: 'a person', noun: 'person' }, text, film)) - 1;
  return { ...one, ids: [id], name: 'person', high: 1, isAlive: true };
}
/** Their hair is white, and nobody has to say so. */
const OLD = /\b(?:old|elderly|aged|grand\w+|grann\w+|pensioners?)\b/i;

/** These are many only as words. */
const PLURAL =
  /^(?:stairs?|staircase|steps?|trousers|jeans|pants|glasses|scissors|binoculars|headphones?|pyjamas|goggles)$/;
const counted = ({ count, noun }: Named) =>
  PLURAL.test(noun) && count === 'many' ? 1 : count === 'many' ? CROWD : Math.max(1, Math.min(count, 6));

/** Somebody who is drawn as a thing, and moves like one. */
const FIGURE =
  /^(?:robot|snowman|scarecrow|statue|skeleton|mummy|mech|ghost|monster|armourstand|manikin|doll|teddybear)$/;
interface Part extends Partial<Role> {
  told: string;
  noun: string;
}
export const partOf = ({ told, noun, ...rest }: Part, name: string, high: number): Role => ({
  told,
  noun,
  name,
  wide: high / 2,
  high,
  ...rest,
});

function somebody(part: Part, text: string, film: number): Cast {
  const role = partOf(part, 'person', 1);
  const looks = whoIs(role, film, text);
  const { told, noun } = part;
  return {
    told,
    noun,
    name: 'person',
    look: lookOf(looks),
    high: looks.high * scaleOf(told.replace(BESIDE, '')),
    part: role,
  };
}

/** An angel with huge wings isn't huge. */
const BESIDE = / (?:with|in|on|wearing|holding|carrying|who|that|at|and) .*$/;
const LOOKED = /^(?:old|elderly|young|victorian|medieval|rich|poor|tired|happy|sad|wet|royal|roman)$/i;

const AGED =
  /\b(?:old|young|elderly|little|small|baby|babies|child|kid|boy|girl|twin|teen\w*|schoolgirl|schoolboy|student)/i;
const ALL_ALIKE = /\b(?:twins?|zombie|skeleton|ghost|robot|alien|clone|identical|baby|babies)/i;
/** Mostly they were men. */
const MANLY =
  /^(?:soldier|knight|monk|priest|viking|samurai|pharaoh|cowboy|brother|sister|man|woman|king|queen|gladiator|legionary|waiter|butler|fisherman|ninja|dwarf|orc|mermaid|nun|witch|wizard)$/;

/** In space nobody sails. */
const SPACE = /\b(?:space|hyperspace|astronauts?|cosmonauts?|planets?|galaxy|galactic|starship|asteroids?|orbit)\b/i;
const SHIP = /^(?:ship|warship|shuttle|vessel|freighter|cruiser|fighter|fleet|craft|transport)$/;
const FLEETS = /^(?:fleet|armada)$/;

function castFor(given: Named, text: string, film: number, says?: string): Cast[] | undefined {
  const named: Named =
    SHIP.test(given.noun) && SPACE.test(text)
      ? {
          ...given,
          noun: 'spaceship',
          name: 'spaceship',
          kind: 'thing',
          count: FLEETS.test(given.noun) ? 'many' : given.count,
        }
      : given;
  const { noun, count, name, qualities } = named;
  const isCrowd = count === 'many' || undefined;
  const told = describedAs(named, text);
  // "A girl gang" is girls.
  const [whose] = name
    .split(' ')
    .filter(word => word !== noun && /^(?:girl|boy|woman|lady|kid|child|biker|pirate)$/.test(word));
  const member = isPersonal(named) && MEMBERS[noun] ? (whose ?? MEMBERS[noun]) : undefined;
  /** None of them is like the next. */
  const toldOf = (one: string, nth: number) =>
    OLD.test(one)
      ? one
      : AGED.test(one)
        ? `${one}${/\bhair|hood|helmet|mask\b/.test(one) ? '' : HAIRS[nth % HAIRS.length]}`
        : one.replace(/^an? /, () => `a ${AGES[nth % AGES.length]}`);
  if (member)
    return times(CROWD, nth =>
      somebody({ told: toldOf(`a ${member}`, nth), noun: member.split(' ').at(-1)!, nth, isCrowd: true }, text, film),
    );
  const isAsleep = /\b(?:asleep|sleeping)\b/.test(`${told} ${qualities.join(' ')}`) || undefined;
  const many = counted(named);
  const nthOf = (nth: number) => (many > 1 ? nth : undefined);
  const isPerson = named.kind === 'person';
  const group = isPerson ? (GROUPS[noun] ?? GROUPS[ALIKE[noun] ?? '']) : undefined;
  // An elderly couple are two old people.
  const looked = qualities.filter(one => LOOKED.test(one)).join(' ');
  if (group && (isCrowd || GROUPS[noun] || (many > 1 && !named.sex)))
    return (CHILDREN.test(text) ? CLASS : group)
      .slice(0, isCrowd || GROUPS[noun] ? CROWD : many)
      .map((one, nth) =>
        somebody({ told: one.replace(' ', () => (looked ? ` ${looked} ` : ' ')), noun, nth, isCrowd }, text, film),
      );
  if (isPerson && !FIGURE.test(rolesFor({ told, noun }, 1, film)?.[0]?.name ?? ''))
    return times(many, nth =>
      somebody(
        {
          told: many > 1 && !ALL_ALIKE.test(`${told} ${noun}`) ? toldOf(told, nth) : told,
          noun,
          nth: nthOf(nth),
          isCrowd,
          isAsleep,
          // Of two farmers one may be a woman.
          she: isWoman(named, text) ?? (many > 1 && !MANLY.test(noun) ? (film + nth) % 2 === 0 : undefined),
        },
        text,
        film,
      ),
    );
  // Whoever has many balloons has a bunch of them.
  if (noun === 'balloon' && many > 2 && !/\bair\b/.test(name))
    return castFor({ ...named, noun: 'balloons', name: 'balloons', count: 1 }, text, film, says);
  const found = writtenFor(named.told, says) ?? thingFor(name, qualities) ?? thingFor(noun, qualities);
  if (!found) return undefined;
  const { thing, high } = found;
  const hat = isCreature(thing.name) ? qualities.map(one => HATS[one]).find(Boolean) : undefined;
  return times(many, nth => {
    const part = partOf({ told, noun, nth: nthOf(nth), isCrowd, isAsleep }, thing.name, high);
    return { told, noun, name: thing.name, thing, high, part, ...(hat && { hat: { name: hat as ThingName } }) };
  });
}

const isPersonal = ({ kind }: Named) => kind === 'person';

const times = <T>(count: number, make: (nth: number) => T) => Array.from({ length: count }, (_, nth) => make(nth));
const scaleOf = (told: string) => (isGiant(told) ? 2 : isTiny(told) ? TINY : 1);
