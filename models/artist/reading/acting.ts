/*
 * Turns one action phrase, already matched to an act, into changes on a shared sketch that is
 * modified in place. The object of the action is read into a second sketch, a better variant of
 * the act may replace the asked one, and things then move out of the scene's list into the act so
 * that they don't stay in both. Order matters throughout: the place is mostly filled with ??=, so
 * the earliest rule that finds one wins, and each step sees the lists as the steps before it left
 * them. Some cases end early and show the action without an act.
 */
import { isCrop } from '../../../art/creatures/kinds/crops';
import { trees } from '../../../art/creatures/kinds/plants';
import type { PlaceName } from '../../../art/places/scenes/places';
import { measureThing } from '../../../art/things/drawThing';
import { findAnimalHeadArea } from '../../../art/things/dressing';
import { isDrinkThing } from '../../../art/things/holding';
import {
  handheldThings,
  hasTypicalPlace,
  isLargeUnderwaterThing,
  seatPositionByThing,
  thingHeight,
  typicalPlacesOfThing,
  usualPositionOfThing,
} from '../../../art/things/thingProperties';
import { type ActDefinition, type ActName, actDefinitions } from '../acts/acts';
import type { ActionInPrompt } from '../acts/reading';
import type { Sketch, SketchThing } from './sketch';

/**
 * Nothing else may already say where the thing is: not on another thing, beside, perched or slung.
 * Animals with a known head area and things of the sky never count. The height limit of 0.3
 * ignores the thing's own size factor, and handheldThings lets taller things pass.
 */
const isCarried = ({ name, on, isBeside, isPerched, isSlung }: SketchThing) =>
  !on &&
  !isBeside &&
  !isPerched &&
  !isSlung &&
  !findAnimalHeadArea(name) &&
  (thingHeight(name) < 0.3 || handheldThings.has(name)) &&
  usualPositionOfThing(name) !== 'heaven';

/**
 * A thing that isn't carried still counts if the words contain "out" or "from" and its scaled
 * height is below 0.5. A height of 0.4 at size 1.2 gives 0.48 and passes; at size 1.5 it gives 0.6
 * and doesn't.
 */
const isPulledByHand = (one: SketchThing, said: string) =>
  isCarried(one) || (/\b(?:out|from)\b/.test(said) && thingHeight(one.name) * (one.size ?? 1) < 0.5);

/** The picture then shows the ride, because the act would put the rider beside the mount. */
export function isActImpossibleOnMount({ seat, people }: Sketch, act: ActName) {
  const { isUpright }: ActDefinition = actDefinitions[act];
  // A ladder or a missing seat leaves this falsy, so neither rules out an act.
  const place = seat && seat !== 'ladder' && seatPositionByThing[seat];
  // Seats marked `within` don't rule out an act, except the wheelchair, which does so whatever its
  // entry says. An upright act by a person alone stays possible too, as do the acts in
  // DISMOUNTING.
  return (
    (seat === 'wheelchair' || (place && !place.within)) && !(isUpright && people.length === 1) && !DISMOUNTING.test(act)
  );
}
/**
 * The pattern is anchored at both ends, so a variant needs its own entry: "fall" alone would not
 * cover "fallOff".
 */
const DISMOUNTING = /^(?:fall|fallOff|drop|slip|trip|plunge|sleep|nap|lie|strum|repair)$/;

/**
 * The result is written into the sketch and nothing is returned. Four early exits (window, thing
 * in the hand, person on a seat, seated eater) don't set sketch.act but use the place, isHeld or a
 * gesture instead.
 */
export function addActionToSketch(
  sketch: Sketch,
  { act: asked, object, said, before, isShared }: ActionInPrompt,
  readPart: (text: string) => Sketch,
  workplace?: PlaceName,
) {
  const own = readPart(object);
  // The window frame has room for only one person.
  if (asked === 'lookOut' && sketch.people.length > 1) {
    // A place that is already known stays, but 'wall' gives way to the windowsill.
    sketch.place = sketch.place && sketch.place !== 'wall' ? sketch.place : 'windowsill';
    return;
  }
  // With "hold" at the start, a giant sword is still wielded. With another verb, a word such as
  // "giant" or "huge" keeps the act an embrace.
  const isWielded =
    asked === 'embrace' &&
    (/^hold/.test(said) || !/\b(?:giant|huge|gigantic|enormous)\b/.test(said)) &&
    own.things.some(one => handheldThings.has(one.name));
  // A cord is only for what is led or dragged, not for what a hand pulls out, as in "pulls a sword out of the lake".
  const drawn =
    asked === 'pull' && !/^dragg/.test(said) ? own.things.find(one => isPulledByHand(one, said)) : undefined;
  if (isWielded || drawn) {
    const things = drawn ? own.things.filter(one => one.name !== 'spectacles') : own.things;
    // When something is pulled out, only that thing goes into the hand and the others stay as they
    // were read. When something is wielded, all things of the object are held.
    sketch.things.push(
      ...things.map(one => (drawn && one !== drawn ? one : { ...one, isGiant: undefined, isHeld: true })),
    );
    sketch.isActing = true;
    if (drawn) sketch.place ??= own.place;
    return;
  }
  // The bench is kept as an object, not a name, because it is later removed from both lists by
  // identity.
  const bench = asked === 'feed' ? [...sketch.things, ...own.things].find(one => one.name === 'bench') : undefined;
  const throne =
    asked === 'pet' ? sketch.things.find(one => one.name === sketch.seat && SEATS.has(one.name)) : undefined;
  const isServed =
    asked === 'nibble' &&
    /^(?:eat|drink|sip)/.test(said) &&
    sketch.things.some(one => /^(?:table|desk)$/.test(one.name));
  // The scaled height decides: a thing of height 0.3 at size 2 gives 0.6 and counts as large, at
  // size 1 it doesn't.
  const isLarge =
    asked === 'repair' && own.things.some(one => !one.on && thingHeight(one.name) * (one.size ?? 1) >= 0.5);
  const isOut =
    asked === 'sleep' &&
    (sketch.things.some(one => /^(?:campfire|tent|horse|oak|haystack|camel)$/.test(one.name)) ||
      /^(?:forest|meadow|beach|desert|snowfield|mountains|street|alley|cave|wheatfield)$/.test(sketch.place ?? ''));
  const isHousing = asked === 'climbLadder' && sketch.things.some(one => one.name === 'treehouse');
  // The words before the action are tested too, so "a princess" as the subject keeps lookOut even
  // when the action itself names nobody.
  const isHome = asked === 'lookOut' && !NOBLE.test(`${before} ${said}`);
  // Each condition belongs to a different asked act, so at most one can hold and the order of the
  // entries has no effect. A new entry for an act already listed would make the order count.
  const instead: readonly [unknown, ActName][] = [
    [isHome, 'lookOutHome'],
    [throne, 'petSeated'],
    [bench, 'feedSeated'],
    [isServed, 'dine'],
    [isHousing, 'climbHouse'],
    [isLarge, 'mendLarge'],
    [isOut, 'nap'],
  ];
  const name = instead.find(([isMeant]) => isMeant)?.[1] ?? asked;
  // Without a bench this compares with undefined and keeps everything.
  for (const part of [sketch, own]) part.things = part.things.filter(one => one !== bench);
  // From here on the definition is that of the chosen variant, not of the asked act.
  const { pose, place, prop, to, isInWater, isOverWater, usually, tool, isUpright, isGreen }: ActDefinition =
    actDefinitions[name];
  // Unknown words make the action strange only if the object gave no thing at all. Usual objects
  // such as "homework" are ignored both here and in the list of missing words.
  const strange = own.things.length ? [] : own.missing.filter(one => !USUAL_OBJECTS.test(one));
  if (strange.length && to) sketch.impossible ??= `somebody ${said}`;
  sketch.missing.push(...own.missing.filter(one => !USUAL_OBJECTS.test(one)));
  // "It" or "them" points back to the first thing in the sketch that isn't on another thing or in
  // the sky. It then leaves the sketch, because the act takes it over.
  const spoken =
    /^(?:it|them)$/.test(object) && to
      ? sketch.things.find(one => !one.on && usualPositionOfThing(one.name) !== 'heaven')
      : undefined;
  if (spoken) sketch.things = sketch.things.filter(one => one !== spoken);
  // The old `on` is dropped, since the act now decides where its things go.
  let things = (spoken ? [spoken] : own.things)
    .filter(one => (name !== 'bakeIn' || one.name !== 'oven') && one.name !== tool)
    .map(({ on: _, ...one }) => one);
  // One bouquet becomes daisy, tulip, daisy. These flowers aren't marked isGrowing here, so the
  // later filter for growing duplicates doesn't remove the second daisy.
  if (isGreen)
    things = things.flatMap(one =>
      one.name === 'bouquet'
        ? (['daisy', 'tulip', 'daisy'] as const).map(flower => ({ ...one, name: flower }))
        : isCrop(one.name)
          ? { ...one, isGrowing: true }
          : one,
    );
  // The things of the object come first in the search, so a cart named in the action wins over one
  // already in the sketch.
  const barrow = /^(?:push|pull)$/.test(name)
    ? [...things, ...sketch.things].find(one => BARROWS.has(one.name))
    : undefined;
  if (barrow) {
    sketch.things = sketch.things.filter(one => one !== barrow);
    sketch.place ??= hasTypicalPlace(barrow.name)
      ? typicalPlacesOfThing(barrow.name)[0]
      : (own.place ?? workplace ?? 'meadow');
    // The rest becomes the load: pushing a cart with a barrel gives the cart first, then the
    // barrel with `on` set to the cart.
    things = [barrow, ...things.filter(one => one !== barrow).map(one => ({ ...one, on: barrow.name }))];
  }
  const isAsleep = name === 'sleep' || name === 'nap';
  // Clearing the seat lets sleep in a bed go on as an act. Otherwise the branch for seated people
  // below would take it and return.
  if (sketch.seat === 'bed' && isAsleep) {
    sketch.things = sketch.things.filter(one => one.name !== 'bed');
    sketch.seat = undefined;
    sketch.place ??= 'bedroom';
  }
  // The bed has lost its seat by now, so this reaches only sleepers on other seats.
  if (sketch.seat && isAsleep) sketch.people = sketch.people.map(one => ({ ...one, mouth: 'asleep' }));
  // People who can do the action where they sit keep their seat and get no act. This needs a
  // person alone, a seat marked `within`, or a bench or sofa.
  if (
    sketch.seat &&
    (isUpright || isAsleep || name === 'strum' || name === 'repair') &&
    (sketch.people.length === 1 || seatPositionByThing[sketch.seat]?.within || BENCHES.has(sketch.seat))
  ) {
    // Everybody gets a copy of each thing. Person 0 is marked by leaving `of` out, so two people
    // with one cup give a cup without `of` and a cup with `of: 1`.
    sketch.things.push(
      ...sketch.people.flatMap((_, of) =>
        [...(things.length || prop !== 'comb' ? things : [{ name: prop }])].map(one => ({
          ...one,
          isHeld: true,
          ...(of && { of }),
        })),
      ),
    );
    if (prop === 'comb') sketch.gesture = 'groom';
    else if (pose === 'eat' && things.length) sketch.gesture = 'sip';
    return;
  }
  if (
    sketch.pose === 'sit' &&
    !sketch.seat &&
    pose === 'eat' &&
    isUpright &&
    sketch.people.length === 1 &&
    things.length
  ) {
    // Only the first thing goes into the hand. Returning here also skips the reset at the end, so
    // the person stays seated.
    sketch.things.push(...things.slice(0, 1).map(one => ({ ...one, isHeld: true })));
    sketch.gesture = 'sip';
    return;
  }
  // The hands count as free when the act brings no target, tool or prop of its own. A prop ending
  // in "sill" is the exception, as it doesn't occupy them.
  const isFree = !to && !tool && (!prop || /sill$/.test(prop)) && !isInWater;
  const carried =
    isFree && sketch.people.length === 1 && !EMPTY.has(pose) && !GESTURES.has(pose)
      ? sketch.things.find(isCarried)
      : undefined;
  const isUp = pose === 'climb' || name === 'clamber' || name === 'straddle';
  // While climbing, a carried thing or a bag is slung instead of held. A rope is left out.
  const pack = isUp
    ? sketch.things.find(
        one => (isCarried(one) && one.name !== 'rope') || /^(?:backpack|sack|handbag|suitcase|basket)$/.test(one.name),
      )
    : undefined;
  if (pack) sketch.things = sketch.things.map(one => (one === pack ? { ...one, isSlung: true } : one));
  // This must follow the slinging: isCarried is false for a slung thing, so the pack isn't also
  // laid beside the person.
  if (EMPTY.has(pose)) sketch.things = sketch.things.map(one => (isCarried(one) ? { ...one, isBeside: true } : one));
  if (carried) {
    sketch.things = sketch.things.filter(one => one !== carried);
    things.push(carried);
  }
  const isAtTable = prop === 'table' || prop === 'counter' || prop === 'board';
  const near =
    isAtTable || /^(?:feed|picnic)/.test(name) ? sketch.things.filter(one => isForTable(one) && one.name !== tool) : [];
  const slung = sketch.things.find(({ isSlung }) => isSlung);
  if (slung) sketch.things = sketch.things.filter(one => one !== slung);
  // A spoon becomes the only thing of the act. The food goes back into the scene as held, unless
  // there is a cauldron, in which case it is left out.
  const spoon = name === 'nibble' ? sketch.things.find(one => one.name === 'spoon' && !one.on) : undefined;
  if (spoon) {
    sketch.things = sketch.things.filter(one => one !== spoon);
    if (!sketch.things.some(one => one.name === 'cauldron'))
      sketch.things.push(...things.map(one => ({ ...one, isHeld: true })));
    things = [spoon];
  }
  // A slung thing moves into the hands only if the act leaves them free and brings nothing else.
  // Otherwise the act carries it along as `slung`.
  const isInHand = slung !== undefined && isFree && !things.length;
  if (isInHand) things.push({ ...slung, isSlung: undefined });
  const isRocking = SEATED.has(pose) && sketch.things.some(one => one.name === 'rockingchair');
  const settle =
    throne ??
    (SEATED.has(pose) && !isAtTable ? sketch.things.find(one => BENCHES.has(one.name) && !one.on) : undefined);
  if (settle) sketch.place ??= typicalPlacesOfThing(settle.name)[0];
  const vessel = sketch.things.find(one => /^(?:rowboat|canoe|bathtub)$/.test(one.name) && !one.isDistant);
  // Takes out what the act brings itself or has just claimed. The table things, vessel and settle
  // have to be picked before this, while they are still in the list. An act without a tool or prop
  // compares with undefined and removes nothing for it.
  sketch.things = sketch.things.filter(
    one =>
      !near.includes(one) &&
      one !== vessel &&
      one !== settle &&
      one.name !== usually &&
      one.name !== tool &&
      one.name !== 'island' &&
      one.name !== prop &&
      one.name !== THINGS_OF_PROPS[prop ?? ''] &&
      !(prop === 'glassware' && isDrinkThing(one.name)) &&
      !(isAtTable && /^(?:table|desk)$/.test(one.name)) &&
      !(SEATED.has(pose) && /chair$/.test(one.name)),
  );
  // A one-handed pose has room for one more carried thing. Picking it after the filter above keeps
  // the tool or prop from being chosen again.
  const spare =
    ONE_HANDED.has(pose) && !to?.hand && sketch.people.length === 1 ? sketch.things.find(isCarried) : undefined;
  // Hands that are busy can't hold an umbrella, and a phone "in her hand" can't lie on the ground.
  const isAlone = sketch.people.length === 1;
  sketch.things = sketch.things
    .filter(
      one => one !== spare && !(isAlone && to?.hand?.[2] && one.isHeld && isCarried(one) && one.name !== 'umbrella'),
    )
    .map(one => (one.name === 'umbrella' && !one.on && !one.isBeside ? { ...one, isOver: true } : one));
  // Number of people who do the action. In "a mother knitting while her children play", only the mother knits.
  const by =
    isShared && sketch.people.length === 2
      ? 2
      : sketch.people.length > 1 && name !== 'piano'
        ? readPart(before).people.length
        : 1;
  // `by` is stored only if fewer people act than are present: 1 of 3 gives `by: 1`, while 2 of 2
  // or a count of 0 gives none. With a barrow and two people, one pushing, hasRider is set
  // instead.
  sketch.act = {
    name,
    things: [...things, ...near],
    ...(by && by < sketch.people.length && !(barrow && sketch.people.length === 2) && { by }),
    ...(vessel && { vessel: { ...vessel, less: [...(vessel.less ?? []), 'oars'] } }),
    ...(settle && { settle }),
    ...(barrow && by === 1 && sketch.people.length === 2 && { hasRider: true }),
    ...(spare && { spare }),
    verb: said.split(' ')[0],
    ...(isRocking && { isRocking }),
    ...(slung && !isInHand && { slung }),
  };
  const isTasting = name === 'nibble' && /^tast/.test(said) && things.some(one => one.name === 'bowl');
  if (isTasting) {
    sketch.act.things = [{ name: 'spoon' }];
    if (!sketch.things.some(one => one.name === 'cauldron')) sketch.things.push({ name: 'cauldron' });
  }
  // Growing things are cut down to one per name; other things may repeat.
  sketch.act.things = sketch.act.things.filter(
    (one, i, all) => !one.isGrowing || all.findIndex(other => other.name === one.name) === i,
  );
  if (name === 'pickChest')
    sketch.act.things = sketch.act.things
      .filter(one => one.name !== 'padlock')
      .map(one => (one.name === 'treasure' ? { ...one, name: 'chest' } : one));
  // Two animals of one kind both stay, but two equal foods become one.
  if (/^feed/.test(name))
    sketch.act.things = sketch.act.things.filter(
      (one, i, all) => findAnimalHeadArea(one.name) || all.findIndex(other => other.name === one.name) === i,
    );
  if (/^topple/.test(name)) sketch.act.things = sketch.act.things.slice(0, 1);
  const cake = name === 'blow' && things.find(one => one.name === 'cake');
  if (cake) sketch.act.things = [cake];
  // A thing more than 1.5 times as tall as wide is laid flat: height 2 at width 1 turns, height
  // 1.5 doesn't. From the third thing on, turned ones are dropped.
  if (name === 'slice' || name === 'forge')
    sketch.act.things = sketch.act.things
      .map(one => (measureThing(one).height > measureThing(one).width * 1.5 ? { ...one, turn: 90 } : one))
      .filter((one, i) => i < 2 || !one.turn);
  // Taken from `things`, not from the act, so a renamed chest or the spoon added for tasting
  // doesn't influence the place.
  const [first] = things;
  if (things.some(one => one.name in trees)) sketch.place ??= 'meadow';
  if (
    things.some(one => usualPositionOfThing(one.name) === 'space') &&
    sketch.people.some(({ wear }) => wear?.includes('glassHelmet'))
  )
    sketch.place ??= 'moonscape';
  const isCover = (one: SketchThing) => Boolean(one.isOver) && one.name === 'mushroom';
  // A mushroom used as a cover goes back to the scene. It has to be copied there before the next
  // step removes it from the act.
  sketch.things.push(...sketch.act.things.filter(isCover));
  sketch.act.things = sketch.act.things.filter(one => !isCover(one));
  if (sketch.things.some(isCover)) sketch.place ??= 'forest';
  if (name === 'lean' && !sketch.act.things.length) {
    sketch.act.things = [{ name: /\bgraffiti\b/i.test(said) ? 'graffitiwall' : 'brickwall' }];
    // Without this the ??= that follows would keep 'wall' and never reach the alley.
    if (sketch.place === 'wall') sketch.place = undefined;
    sketch.place ??= 'alley';
  }
  if (name === 'lean' && first && usualPositionOfThing(first.name) !== 'ground') sketch.place ??= 'meadow';
  const large = sketch.things.find(one => !one.on && thingHeight(one.name) >= 1.2 && hasTypicalPlace(one.name));
  if (isAtTable && large) sketch.place ??= typicalPlacesOfThing(large.name)[0];
  const isAtSea = [...sketch.things, ...things].some(({ name }) => isLargeUnderwaterThing(name));
  // This has to come before the general choice below, where a default meadow would win over the
  // sea.
  if (!sketch.place && !workplace && (!place || place === 'meadow') && isAtSea)
    Object.assign(sketch, { place: 'sea', isInWater: true });
  // The workplace wins if the act has no place of its own, is done at a table, or only suggests a
  // meadow without growing things. Next comes the act's place, then the typical place of the first
  // thing unless that is the studio. The place may still end up undefined.
  sketch.place ??=
    ((place === 'meadow' && !isGreen) || isAtTable || !place ? workplace : undefined) ??
    place ??
    (first &&
    (hasTypicalPlace(first.name) || findAnimalHeadArea(first.name)) &&
    typicalPlacesOfThing(first.name)[0] !== 'studio'
      ? typicalPlacesOfThing(first.name)[0]
      : undefined);
  // Unlike the rules above, this replaces a place already set: a rowboat in a meadow moves to the
  // lake, while a sea or lake stays. An act neither in nor over water moves from the sea to the
  // shore.
  if (vessel)
    sketch.place =
      vessel.name === 'bathtub' ? 'bathroom' : /^(?:sea|lake)$/.test(sketch.place ?? '') ? sketch.place : 'lake';
  else if (name === 'steer') sketch.place = 'shipdeck';
  else if (sketch.place === 'sea' && !isInWater && !isOverWater && !sketch.isInWater)
    sketch.place = sketch.isRough || sketch.hour === 'grey' || sketch.weather === 'rain' ? 'coast' : 'beach';
  // Must stay last, because the steps above still read the old pose and seat. From now on the act
  // stands in for them.
  Object.assign(sketch, { pose: undefined, seat: undefined, station: undefined, isFlying: undefined });
}
const NOBLE =
  /\b(?:towers?|castles?|palace|fortress|princess(?:es)?|princes?|queens?|kings?|knights?|rapunzel|wizards?|witch(?:es)?|lady|duchess)\b/i;
const SEATS = new Set<SketchThing['name']>(['throne', 'bonethrone', 'armchair', 'chair', 'rock', 'stump', 'barrel']);
const BENCHES = new Set<SketchThing['name']>(['bench', 'sofa']);
/** Things that are already part of what the action adds to the picture. */
const THINGS_OF_PROPS: Readonly<Record<string, SketchThing['name'] | undefined>> = {
  cord: 'rope',
  stove: 'cauldron',
  bow: 'bowandarrow',
  fiddle: 'violin',
  match: 'campfire',
  rod: 'fishingrod',
  selfie: 'phone',
  block: 'axe',
};
const BARROWS = new Set<SketchThing['name']>(['wheelbarrow', 'cart', 'sled', 'shoppingcart']);
/**
 * Poses that leave nothing in the hands: what was carried is put beside the person.
 */
const EMPTY = new Set<ActDefinition['pose']>(['pray', 'lotus', 'bow', 'lie', 'climb', 'swim']);
const GESTURES = new Set<ActDefinition['pose']>(['salute', 'wave', 'phone']);
const ONE_HANDED = new Set<ActDefinition['pose']>(['run', 'eat', 'reach', 'sneak', 'salute', 'wave', 'guard', 'phone']);
const SEATED = new Set<ActDefinition['pose']>(['lap', 'write', 'dine']);
const isForTable = (one: SketchThing) =>
  !one.on && !one.isBeside && usualPositionOfThing(one.name) === 'table' && thingHeight(one.name) < 0.3;
/**
 * The whole entry must match, so "homework" is skipped but "old homework" is not.
 */
const USUAL_OBJECTS =
  /^(?:footprints?|clues?|evidence|tracks|fingerprints?|homework|poems?|stor(?:y|ies)|essays?|novels?|notes?|lunch|dinner|meals?|food|landscapes?|portraits?|pictures?|paintings?|masterpiece|exams?|codes?|programs?|spells?|songs?|weights?|snacks?|walls?|clothes|laundry|linen|holes?|graves?|trench(?:es)?|tunnels?)$/;
