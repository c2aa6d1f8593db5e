import type { ThingName } from '../../../art/things/drawings';
import { findAnimalHeadArea } from '../../../art/things/dressing';
import { usualPositionOfThing, wingedAnimals } from '../../../art/things/thingProperties';
import type { SketchThing } from '../reading/sketch';

const OBJECT = '(?:(?:an?|the|some|his|her|its|their) )?((?:[\\w-]+ ){0,2}?[\\w-]+)';
const BITES = new RegExp(
  `\\b(eating|nibbling|munching|chewing|biting|catching|gnawing(?: on)?|drinking|licking|breathing|spitting|blowing) ${OBJECT}`,
  'g',
);
const HUNTS = /\b(?:chasing|hunting|stalking|following)\b/;
const MEETS =
  /\b(?:fight(?:ing|s)?|wrestling|battling|facing|kissing|cuddling|hugging|nuzzling|playing (?:together|with each other)|talking|meeting|looking at each other|in love|greeting|arguing|sharing)\b/;

const SIDES: Partial<Record<ThingName, Partial<SketchThing>>> = {
  cat: { name: 'tomcat', colour: '#E08A3E' },
  dog: { name: 'hound', colour: '#C88A4E' },
};

export function addDragonFire(things: SketchThing[], text: string): SketchThing[] {
  const main = things.find(({ name }) => name === 'dragon') ?? things.find(({ name }) => findAnimalHeadArea(name));
  if (!main || !BREATH.test(text)) return things;
  const others = things
    .filter(({ name }) => name !== 'campfire')
    .map(one => (one.on === 'campfire' ? { ...one, on: undefined } : one));
  // The flame can't be drawn at the mouth of an animal that sits on something.
  const isOnThing = others.some(({ name, on }) => name === main.name && on);
  return isOnThing ? others : [...others, { name: 'firebreath', on: main.name, how: 'held' }];
}
const BREATH = /\b(?:breath\w*|spit\w*|blow\w*|spew\w*) (?:out |of )?(?:fire|flames)\b|\bfire[- ]breathing\b/i;

export function arrangeAnimalAction(
  things: SketchThing[],
  text: string,
  nameOf: (word: string) => ThingName | undefined,
): SketchThing[] {
  const said = text.toLowerCase();
  const beasts = things.filter(({ name }) => findAnimalHeadArea(name));
  const [main, other] = beasts;
  if (!main) return things;
  const load = things.find(one => one !== main && !findAnimalHeadArea(one.name));
  if (load && /\bpull(?:ing|s)\b/.test(said)) return [...things.filter(one => one !== main), { ...main, gait: 'run' }];
  if (other && HUNTS.test(said) && !wingedAnimals.has(main.name) && usualPositionOfThing(main.name) === 'ground')
    return things.map(one => (beasts.includes(one) && !one.on ? { ...one, gait: 'run' } : one));
  const isBetween = beasts.length === 2 && things.some(({ on, how }) => how === 'held' && on === other?.name);
  const isShowered = things.some(({ name }) => name === 'waterjet');
  if (other && !isShowered && (isBetween || MEETS.test(said))) {
    const last = things.lastIndexOf(beasts.at(-1)!);
    return things.map((one, i) => ({
      ...SIDES[one.name],
      ...one,
      name: SIDES[one.name]?.name ?? one.name,
      ...(i === last && { isTurned: true }),
    }));
  }
  const burning = addDragonFire(things, said);
  if (burning !== things) return burning;
  for (const [, verb = '', words = ''] of said.matchAll(BITES)) {
    const name = words.split(' ').map(nameOf).findLast(Boolean);
    const bite = things.find(
      one => one.name === name && one !== main && (verb === 'catching' || !findAnimalHeadArea(one.name)),
    );
    if (!bite) continue;
    if (verb === 'catching' && wingedAnimals.has(main.name))
      return things.map(one =>
        one === bite
          ? { ...one, gait: undefined, on: main.name, how: 'held', isClawed: true }
          : one === main
            ? { ...one, on: undefined, gait: 'run', isAloft: true }
            : one,
      );
    const base = bite.on && bite.on !== main.name ? bite.on : main.on;
    if (verb === 'catching' && SIDES[main.name])
      return things.map(one =>
        one === bite
          ? { ...one, gait: undefined, on: SIDES[main.name]!.name!, how: 'held' }
          : one === main
            ? { ...SIDES[one.name], ...one, name: SIDES[one.name]!.name!, on: undefined, gait: 'run' }
            : one,
      );
    return things
      .filter(({ name }) => !(LIQUID.test(name) && things.some(one => one.name === 'bowl')))
      .map(one =>
        one.name === 'bowl'
          ? { ...one, less: ['steam', 'chopsticks'] }
          : one === bite
            ? { ...one, gait: undefined, isIn: undefined, ...(base ? { on: base } : { on: main.name, how: 'held' }) }
            : one.name === main.name
              ? {
                  ...one,
                  ...(base && { on: base }),
                  ...(verb === 'catching' && { gait: undefined }),
                  ...(!base && one.gait === 'graze' && SITTING.has(one.name) && { gait: 'sit' }),
                }
              : one,
      );
  }
  if (/\bdrink(?:ing|s)\b/.test(said) && main.gait === 'graze' && things.every(({ name }) => name !== 'bowl'))
    return things.map(one => (one.gait === 'graze' ? { ...one, isThirsty: true } : one));
  return things;
}
const SITTING = new Set<ThingName>(['panda', 'bear', 'raccoon', 'squirrel', 'rabbit', 'hamster', 'mouse', 'beaver']);
const LIQUID = /^(?:milk|juice|glass)$/;
