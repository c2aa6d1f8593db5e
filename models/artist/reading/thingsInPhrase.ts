/*
 * Turns the nouns of one phrase into things in the sketch and links them to what was named before.
 * Each token passes a chain of checks, and the first that deals with it moves on to the next
 * token; what is left is added or merged, then placed by the glass case rules, readThingPosition,
 * and the seat, container and surface rules. The shared subjects object carries the last and main
 * subject from phrase to phrase as indices into sketch.things, so phrases must be read in text
 * order. A second reader takes phrases made up only of colours and patterns and hands these out to
 * things already listed.
 */
import type { DrawnThing as Drawn } from '../../../art/things/drawThing';
import { accessoryByWord, findAnimalHeadArea } from '../../../art/things/dressing';
import {
  containerRimWidths,
  handheldThings,
  seatPositionByThing,
  thingHeight,
  thingsThatArePartsOfOthers,
  thingsThatCanMove,
  topSurfaceHeightOfThing,
  usualPositionOfThing,
  wingedAnimals,
} from '../../../art/things/thingProperties';
import { thingByWord } from '../nouns';
import type { PromptPhrase } from '../phrase';
import * as words from '../words';
import { BUILDING_OF_PLACE, THING_REPRESENTING_PLACE } from './scenery';
import { MAX_SKETCH_THINGS, type Sketch, type SketchThing, type SubjectsBeforePhrase } from './sketch';
import { readThingPosition } from './thingPositions';
import {
  BODY_FEATURE_PATTERN,
  chooseAnimalAccessoryForClothes,
  findAnimalBeforeRole,
  findColourOfWord,
  findPersonKind,
  findSurfacePattern,
  isClothingWord,
  isMainNoun,
  isWholeBodyAction,
  lookUpSingularWord,
} from './wordMeanings';

/**
 * Returns true when the phrase held nothing but looks and has been used up, false when it must be
 * read in another way.
 */
export function readLooksOfListedThings(
  { tokens, opens, isLess }: PromptPhrase,
  sketch: Sketch,
  { last }: SubjectsBeforePhrase,
) {
  // Words for shine are dropped first, so "glossy red" still counts as a pure colour phrase.
  const looks = tokens
    .filter(token => !/^(?:matte?|shiny|glossy)$/.test(token))
    .map(token => ({ colour: words.colourByWord.get(token), pattern: findSurfacePattern([token]) }));
  if (last?.of !== 'things' || isLess || opens.some(word => word !== 'and')) return false;
  if (!looks.every(({ colour, pattern }) => colour || pattern)) return false;
  // A single word that also names a thing is read as that thing, not as a look.
  if (tokens.length === 1 && lookUpSingularWord(thingByWord, tokens[0]!)) return false;
  const { name, colour: own } = sketch.things[last.at]!;
  const group = [...sketch.things.keys()].filter(i => sketch.things[i]!.name === name);
  // A lone thing takes just one look, and only if it has no colour yet and there are no people the
  // colour could belong to.
  if (group.length < 2 && (own || looks.length > 1 || sketch.people.length)) return false;
  for (const look of looks) {
    // Each look goes to the first of the group that has none, so "three cats, black, white" makes
    // the first black, the second white and leaves the third as it was. Looks beyond the size of
    // the group are dropped.
    const at = group.find(i => !sketch.things[i]!.colour && !sketch.things[i]!.pattern);
    if (at !== undefined) sketch.things[at] = { ...sketch.things[at]!, ...look };
  }
  return true;
}

export function readThingsInPhrase(
  { tokens, opens, isLess, after }: PromptPhrase,
  sketch: Sketch,
  subjects: SubjectsBeforePhrase,
  isRevision: boolean,
) {
  // This is the subject from before the phrase and stays fixed, while subjects.last moves on as
  // the loop below adds things. Rules that ask who wears or owns something use this one.
  const { last } = subjects;
  if (last?.of === 'things' && isLess) {
    const whole = sketch.things[last.at];
    // The words are also noted on the thing that carries the last one, since the missing part may
    // belong to either.
    if (whole)
      sketch.things = sketch.things.map((one, i) =>
        i === last.at || one.name === whole.on ? { ...one, less: [...(one.less ?? []), ...tokens] } : one,
      );
  }
  // In "a turtle carrying a house on its back", the back is not a separate thing.
  if (/^(?:back|head|shell|nose)$/.test(tokens.at(-1) ?? '') && opens.includes('on'))
    sketch.things = sketch.things.map(one => (one.how === 'held' ? { ...one, how: undefined } : one));
  if (
    /^(?:back|head|shell|nose|arms?|shoulders?|horns|antlers|tail|roof)$/.test(tokens.at(-1) ?? '') &&
    opens.includes('on') &&
    opens.includes('its') &&
    last?.of === 'things'
  ) {
    const upper = sketch.things[last.at]!.name;
    // The carrier is the nearest earlier thing with another name; a thing of the same name could
    // not be told apart from its load.
    const lower = sketch.things.slice(0, last.at).findLast(({ name }) => name !== upper)?.name;
    if (lower) sketch.things = sketch.things.map(one => (one.name === upper && !one.on ? { ...one, on: lower } : one));
  }
  const side = /^(?:left|right)$/.exec(tokens.at(-1) ?? '')?.[0] as SketchThing['side'];
  if (side && last?.of === 'things' && opens.some(word => word === 'on' || word === 'to')) {
    const { name, colour } = sketch.things.at(-1)!;
    // Matching by colour as well as name keeps "a red car on the left, a blue car on the right"
    // apart.
    sketch.things = sketch.things.map(one => (one.name === name && one.colour === colour ? { ...one, side } : one));
  }
  // In "a pool with a duck at the deep end", the deep end is a part of the pool.
  const { main: whole } = subjects;
  // Needs two different things, the last and the main one, and no place word in the phrase, since
  // "the edge of a forest" speaks of the scene.
  if (
    last?.of === 'things' &&
    whole?.of === 'things' &&
    last.at !== whole.at &&
    PARTS.test(tokens.at(-1) ?? '') &&
    !tokens.some(token => words.placeByWord.has(token)) &&
    opens.some(word => ['on', 'in', 'from'].includes(word))
  ) {
    const [upper, lower] = [sketch.things[last.at]!.name, sketch.things[whole.at]!.name];
    sketch.things = sketch.things.map(one => (one.name === upper ? { ...one, on: lower } : one));
  }
  // "Ones" and "others" repeat the noun before them: "one green apple among red ones" asks for several red apples, too.
  if (last?.of === 'things' && tokens.some(token => /^(?:ones|others)$/.test(token))) {
    const one = sketch.things[last.at];
    const colour = tokens.map(token => words.colourByWord.get(token)).find(Boolean);
    const others = Array.from({ length: 4 }, () => ({ ...one!, colour }));
    // Three copies go before the named thing and one after it, so it stands fourth in a row of
    // five.
    if (one) sketch.things = [...others.slice(1), one, others[0]!];
    return;
  }
  if (last?.of === 'things' && tokens.includes('rainbow') && tokens.some(token => /^(?:hair|mane|tail)$/.test(token))) {
    sketch.things[last.at] = { ...sketch.things[last.at]!, hasRainbowMane: true };
    return;
  }
  const pattern = findSurfacePattern(tokens);
  const hasPeople = sketch.people.length > 0;
  // Clothes in a list are worn by the person, as in "a boy, hoodie, bored".
  const isWearing =
    hasPeople &&
    !opens.includes('holding') &&
    (isRevision || opens.some(word => WITH.has(word)) || (after === ',' && !opens.length));
  for (const [i, token] of tokens.entries()) {
    const count = findRequestedCount(tokens, i);
    const colour = findColourOfWord(tokens, i);
    const isBeasts =
      last?.of === 'things' &&
      accessoryByWord.has(token) &&
      Boolean(findAnimalHeadArea(sketch.things[last.at]?.name ?? ''));
    // With people in the sketch, clothes are left to them unless the last subject is an animal and
    // the word is an accessory.
    if ((!hasPeople || isBeasts) && !isLess && dress(token, opens, sketch, subjects, colour)) continue;
    // A word can name both a place and a thing. A sketch with a sheet, unless that is a map,
    // prefers the thing; otherwise the place wins unless the exact word is listed as a thing.
    const isScene =
      (!sketch.sheet || sketch.sheet === 'map' || !lookUpSingularWord(thingByWord, token)) &&
      !thingByWord.has(token) &&
      (words.placeByWord.has(token) || words.hours.has(token));
    // In "a snail carrying a village", the village is a thing on the snail and not the place of the picture.
    const borne =
      isScene && !isLess && opens.includes('holding') ? BUILDING_OF_PLACE[words.placeByWord.get(token)!] : undefined;
    const bearer = subjects.main?.of === 'things' ? sketch.things[subjects.main.at] : undefined;
    if (borne && bearer) {
      sketch.things.push({ name: borne, on: bearer.name });
      // The place may already have been set from the same word, so it is cleared or the village
      // would be drawn twice.
      sketch.place = undefined;
      continue;
    }
    // On a sheet there is no scenery, so a place is shown by one thing that stands for it.
    const emblem =
      isScene && !isLess && sketch.sheet && sketch.sheet !== 'map'
        ? THING_REPRESENTING_PLACE[words.placeByWord.get(token)!]
        : undefined;
    if (emblem && isMainNoun(tokens, i)) {
      sketch.things.push({ name: emblem, ...(colour && { colour }) });
      continue;
    }
    // On a sheet, "leaves" means several single leaves and skips the normal lookup.
    const isLeaf = token === 'leaves' && Boolean(sketch.sheet);
    // Clothes after "in" are worn, as in "in a white shirt and blue jeans".
    const isClothing =
      hasPeople &&
      !opens.includes('holding') &&
      !isLess &&
      (CLOTHES.test(token) || Boolean(lookUpSingularWord(words.garmentByWord, token)));
    if (isClothing) continue;
    const kind = isScene ? undefined : isLeaf ? 'leaf' : lookUpSingularWord(thingByWord, token);
    // A number asks for single balloons, so "three balloons" becomes three of "balloon" and not
    // three of the thing "balloons".
    const name = kind === 'balloons' && count > 1 ? 'balloon' : kind;
    const animal = isLess ? undefined : findAnimalBeforeRole(tokens, i);
    // The animal takes on the role that follows it: it is drawn in place of a person, wearing
    // something that fits the role, and becomes the subject for the following phrases.
    if (animal) {
      const worn = chooseAnimalAccessoryForClothes(lookUpSingularWord(words.personKindByWord, tokens[i + 1]!)!);
      sketch.things.push({ name: animal, ...(colour && { colour }), ...(worn && { wear: [worn] }) });
      subjects.last = { of: 'things', at: sketch.things.length - 1 };
      subjects.main = subjects.last;
      continue;
    }
    // Drops words that are no thing to draw here: nouns that only describe another noun, clothes
    // and accessories worn by a person, features of a body, and words for people. A body feature
    // is kept only if it can lie around by itself and nothing else is in the sketch yet.
    if (
      !name ||
      !isMainNoun(tokens, i) ||
      (isWearing && (isClothingWord(token) || accessoryByWord.has(token))) ||
      (hasPeople &&
        lookUpSingularWord(words.accessoryNameByWord, token) &&
        opens.every(word => /^(?:an?|and|his|her)$/.test(word))) ||
      (BODY_FEATURE_PATTERN.test(token) && (hasPeople || sketch.things.length > 0 || !LOOSE.test(token))) ||
      findPersonKind([token])
    )
      continue;
    // "Without" also takes back a thing that is already in the sketch.
    if (isLess) {
      sketch.things = sketch.things.filter(one => one.name !== name);
      continue;
    }
    const building = subjects.main?.of === 'things' ? sketch.things[subjects.main.at]?.name : undefined;
    // A building or vehicle is drawn with its own parts, so "a house with windows" adds no window.
    if (
      building &&
      thingsThatArePartsOfOthers.has(name) &&
      (thingHeight(building) >= 1.3 || (thingsThatCanMove.has(building) && !findAnimalHeadArea(building))) &&
      opens.some(word => WITH.has(word))
    )
      continue;
    // Large numbers of a small thing are not drawn one by one. What normally rests on ground,
    // table or water becomes a field; winged animals and light things become a swarm. Single
    // entries of that name are removed so that they do not appear twice.
    if (tokens.some(one => MULTITUDE.test(one)) && thingHeight(name) < 0.5) {
      const isOnGround = /^(?:ground|table|water)$/.test(usualPositionOfThing(name)) && !wingedAnimals.has(name);
      sketch[isOnGround && !LIGHTWEIGHT.test(name) ? 'field' : 'swarm'] = { name, ...(colour && { colour }) };
      sketch.things = sketch.things.filter(one => one.name !== name);
      continue;
    }
    if (sketch.people.length && name === 'firewood' && opens.includes('on')) {
      sketch.missing.push(token);
      continue;
    }
    // From here on this is the index of the thing the noun means: the first of that name, or the
    // first new entry if things are added below.
    let at = sketch.things.findIndex(one => one.name === name);
    // Whether the noun means another animal or thing of the same kind, as in "a black cat and a white cat".
    const isOther =
      at >= subjects.known &&
      (tokens.includes('another') ||
        /\band an?$/.test(opens.join(' ')) ||
        (colour !== undefined &&
          sketch.things[at]!.colour !== colour &&
          opens.some(word => word === 'a' || word === 'an')));
    // Whether the noun means the young of the animal before it, as in "a cat and her kittens".
    const isYoung =
      (YOUNG.test(token) || ((count > 1 || tokens.includes('another')) && tokens.slice(0, i).includes('little'))) &&
      at >= subjects.known &&
      sketch.things[at]!.size === undefined;
    if (at >= 0 && !isOther && !isYoung) sketch.things[at] = { ...sketch.things[at]!, ...(colour && { colour }) };
    else {
      at = sketch.things.length;
      // These words look the same for one and for many, so they count as many only without an
      // article or owner, and below only if another word stands with them.
      const isShoal =
        /^(?:fish|sheep|jellyfish|deer)$/.test(token) && !opens.some(word => /^(?:an?|the|my|his|her)$/.test(word));
      // Marks a plural without a number. A word ending in s that is itself listed as a thing is
      // one thing.
      const isMany =
        count === 1 &&
        ((token.endsWith('s') && !thingByWord.has(token)) ||
          PLURALS_WITHOUT_S.test(token) ||
          (isShoal && tokens.length > 1) ||
          isLeaf);
      const isSwarm = /^(?:bats|birds|ravens|crows|butterflies|fish|seagulls|swallows|bees|doves|balloons)$/.test(
        token,
      );
      // "Dogs" alone gives 3, but after another thing or with people only 2, so that the picture
      // has room. Birds and the like give 5 unless under water. A stated number is used up to the
      // limit of the sketch.
      const many = isMany
        ? isSwarm && sketch.place !== 'underwater'
          ? 5
          : sketch.people.length || at
            ? 2
            : 3
        : Math.min(MAX_SKETCH_THINGS, count);
      // Person 0 is the default owner, so only later people are noted.
      const owner = subjects.main?.of === 'people' && subjects.main.at > 0 ? { of: subjects.main.at } : {};
      // "An astronaut cat" asks for a cat with an astronaut's helmet.
      const trade = lookUpSingularWord(words.personKindByWord, tokens[i - 1] ?? '');
      const worn = trade && findAnimalHeadArea(name) ? chooseAnimalAccessoryForClothes(trade) : undefined;
      // The nearest size word before the noun wins, as in "a big tiny mouse", where "tiny" counts.
      const size = tokens
        .slice(0, i)
        .map(one => words.sizeFactorByWord.get(one))
        .findLast(Boolean);
      const isDressing = opens.includes('wearing') || (opens.includes('in') && /s$/.test(token));
      // Shoes or trousers on an animal or thing cannot be drawn, so they are noted as missing and
      // not laid beside it.
      if (last?.of === 'things' && isDressing && CLOTHES.test(token)) {
        sketch.missing.push(token);
        continue;
      }
      const isBeastsOwn =
        last?.of === 'things' &&
        (opens.includes('wearing') || (name === 'backpack' && opens.includes('with'))) &&
        Boolean(findAnimalHeadArea(sketch.things[last.at]?.name ?? ''));
      // Each spread adds its field only when the condition holds, since spreading false, undefined
      // or 0 adds nothing. Young without a size word get 0.5. A size above 1.5 also makes a giant,
      // except for an object that belongs to a person: "a man with a huge hammer" has a larger
      // hammer, not one that towers over him.
      const one = {
        name,
        ...(colour && { colour }),
        ...(worn && { wear: [worn] }),
        ...(pattern && { pattern }),
        ...((size || isYoung) && { size: Number(size ?? 0.5) }),
        ...(Number(size) > 1.5 &&
          !(
            hasPeople &&
            !findAnimalHeadArea(name) &&
            opens.some(word => /^(?:with|holding|wearing|his|her)$/.test(word))
          ) && {
            isGiant: true,
          }),
        ...(tokens.includes('smoky') && { isSmoky: true }),
        ...(findAnimalHeadArea(name) &&
          tokens.slice(0, i).some(one => words.bodyBuildByWord.get(one) === 'stout') && { isFat: true }),
        ...(findAnimalHeadArea(name) &&
          tokens
            .slice(0, i)
            .some(one => /^(?:sleep|asleep|napp|dead$|defeated|slain|fallen|unconscious)/.test(one)) && {
            gait: 'sleep' as const,
          }),
        ...(isBeastsOwn && { on: sketch.things[last.at]!.name }),
        ...(tokens.includes('perching') && { isPerched: true }),
        ...(tokens.includes('headborne') && { isAtop: true }),
        ...(tokens.slice(0, i).includes('toy') && { isToy: true }),
        ...(tokens.includes('adjacent') && { isBeside: true }),
        ...(tokens.includes('slung') && { isSlung: true }),
        ...(tokens.includes('backheld') && sketch.people.length && { isHeld: true, isHidden: true }),
        ...(tokens.includes('backborne') && { isSlung: true, isOnBack: true }),
        ...(tokens.includes('lapped') && { isOnLap: true }),
        ...owner,
      };
      // In "two knights with swords", each knight gets a sword.
      const areShared = many > 1 && sketch.people.length > 1 && (thingHeight(name) < 0.3 || handheldThings.has(name));
      // The owner set here overrides the one in the shared fields. With two people and two swords,
      // the first sword gets of 0 and the second of 1; copies beyond the number of people keep the
      // shared owner.
      for (let k = 0; k < many; k++)
        sketch.things.push({ ...one, ...(areShared && k < sketch.people.length && { of: k }) });
    }
    // In "a mouse eating cheese", the mouse holds the cheese.
    const before = tokens.slice(0, i);
    const eater =
      before.some(one => /^(?:eat|drink|read|play)ing$/.test(one)) &&
      sketch.things.findLast(one => before.some(word => lookUpSingularWord(thingByWord, word) === one.name));
    // The loop moves on without touching subjects, so the mouse stays the subject and a later "in
    // a hat" is still about it.
    if (eater && eater.name !== name && !hasPeople) {
      sketch.things = sketch.things.map(one => (one.name === name ? { ...one, on: eater.name, how: 'held' } : one));
      continue;
    }
    if (
      before.some(isWholeBodyAction) &&
      before.some(one => lookUpSingularWord(words.personKindByWord, one) || words.isOccupationName(one))
    ) {
      // In "a man reading a book" the book goes into his hands; with verbs that need no hands it
      // stays a separate thing. Either way it does not become the subject.
      sketch.things = sketch.things.map(one =>
        one.name === name && before.some(one => HANDS.test(one)) ? { ...one, isHeld: true } : one,
      );
      continue;
    }
    const isMain = subjects.main?.of === 'things' && subjects.main.at === at;
    // In "a bicycle with a dog in the basket", the dog becomes the subject.
    const spoken = subjects.last?.of === 'things' ? sketch.things[subjects.last.at] : undefined;
    // In "her eggs in a nest", the eggs stay the subject.
    const isSmall = spoken !== undefined && containerRimWidths[name] !== undefined && thingHeight(spoken.name) < 0.3;
    const isLast =
      opens.includes('in') && spoken !== undefined && (findAnimalHeadArea(spoken.name) !== undefined || isSmall);
    // When the noun is the main subject itself, the last subject is used instead, or the thing
    // would be placed in relation to itself.
    const subject = isMain || isLast ? subjects.last : (subjects.main ?? subjects.last);
    // A window on something is taken as part of it and gets no position of its own.
    if (name === 'window' && opens.includes('on')) continue;
    const glass = opens.some(word => /^(?:in|inside|within)$/.test(word)) ? CASES[name] : undefined;
    // Covers a place that comes first and has no subject, as in "a village in a bottle". The place
    // becomes a building inside the case or on top of the thing.
    const built =
      !subject && sketch.isPlace && (glass || opens.includes('on')) && sketch.place && BUILDING_OF_PLACE[sketch.place];
    if (built) {
      sketch.things[at] = { ...sketch.things[at]!, name: glass ?? name };
      // Adding at the front moves all indices up by one, so the thing at this index must be
      // renamed before, and the subjects are set to 0 afterwards.
      sketch.things.unshift({ name: built, on: glass ?? name, ...(glass && { isIn: true }) });
      sketch.place = undefined;
      sketch.isPlace = false;
      subjects.last = { of: 'things', at: 0 };
      subjects.main = subjects.last;
      continue;
    }
    if (glass && subject?.of === 'things' && subject.at !== at) {
      const inside = sketch.things[subject.at]!.name;
      // The container is renamed to its case, so the thing inside must refer to the new name. The
      // container is tested first by index, so it is never put into itself.
      sketch.things = sketch.things.map((one, i) =>
        i === at ? { ...one, name: glass } : one.name === inside ? { ...one, on: glass, isIn: true } : one,
      );
      continue;
    }
    // When this returns true the thing has its place, and it does not become a subject.
    if (subject && !(subject.of === 'things' && subject.at === at) && readThingPosition(name, opens, sketch, subject))
      continue;
    // In "a wizard studying a map on a table", the wizard stands at the table.
    if (
      subject?.of === 'people' &&
      spoken &&
      opens.includes('on') &&
      /^(?:table|desk)$/.test(name) &&
      thingHeight(spoken.name) < 0.5 &&
      !spoken.on
    ) {
      sketch.things = sketch.things.map(one => (one.name === spoken.name ? { ...one, on: name } : one));
      // An animal on the table is no work for the person, so it gives no station.
      if (!findAnimalHeadArea(spoken.name)) sketch.station = name;
      continue;
    }
    // In "a girl on her bike throwing newspapers", nothing is on the newspapers.
    const isAimOfVerb = before.some(
      (word, k) => lookUpSingularWord(thingByWord, word) && before.slice(k + 1).some(one => /ing$/.test(one)),
    );
    // "In" counts as a place only for something with an opening or a surface, so "in the rain"
    // puts nobody inside anything.
    const isIn =
      (opens.includes('in') || opens.includes('inside')) &&
      (containerRimWidths[name] !== undefined || topSurfaceHeightOfThing(name) !== undefined);
    if (
      subject &&
      !isAimOfVerb &&
      (isIn || opens.some(word => ON.has(word) || (word === 'across' && /bridge$|^viaduct$/.test(name))))
    ) {
      // Seats a person on a surface that has no seat position of its own. A seat chosen earlier is
      // kept if it has one.
      if (
        subject.of === 'people' &&
        topSurfaceHeightOfThing(name) !== undefined &&
        !seatPositionByThing[name] &&
        !seatPositionByThing[sketch.seat ?? name] &&
        !SEATLESS.has(name)
      ) {
        sketch.seat = name;
        const isStage = opens.includes('atop');
        // "Atop" means standing as on a stage, so no sitting pose is set.
        if (isStage) sketch.things[at] = { ...sketch.things[at]!, isStage };
        else sketch.pose ??= 'sit';
        subjects.rider = subject.at;
        continue;
      }
      if (subject.of === 'things' && subject.at !== at) {
        const above = sketch.things[subject.at]!.name;
        const isInside = containerRimWidths[name] !== undefined && (isIn || opens.includes('driving'));
        // If the support itself stands on something, the thing is placed on that lower one, which
        // keeps links one level deep. Being inside a container also ends being held.
        const on = { on: sketch.things[at]!.on ?? name, ...(isInside && { isIn: true, how: undefined }) };
        // In "a mouse eating cheese in a bowl" the cheese goes into the bowl, and the mouse stays
        // where it is.
        const isCarried = (one: SketchThing) => isInside && one.how === 'held' && one.on === above;
        if (sketch.things.some(isCarried)) {
          sketch.things = sketch.things.map(one => (isCarried(one) ? { ...one, ...on } : one));
          continue;
        }
        // In "a fish in a bowl on a table" the fish must stay in the bowl. The table becomes the
        // setting, so its own entry is removed.
        if (!isInside && sketch.things[subject.at]!.isIn) {
          if (!sketch.people.length && /^(?:table|desk|bookshelf)$/.test(name)) {
            sketch.place ??= 'tabletop';
            sketch.things.splice(at, 1);
          }
          continue;
        }
        // In "a cat and a dog on a sofa" both go on the sofa. One earlier thing that is no animal,
        // or that already sits on something, limits this to the subject.
        const areBeasts = sketch.things.slice(0, at).every(one => findAnimalHeadArea(one.name) && !one.on);
        sketch.things = sketch.things.map((one, i) =>
          one.name === above || (areBeasts && i < at) ? { ...one, ...on } : one,
        );
        continue;
      }
    }
    // In "a desk with a candle, a skull", all things in the list stand on the desk.
    const main = subjects.main?.of === 'things' ? sketch.things[subjects.main.at]!.name : undefined;
    // The base is remembered for the rest of the list, and a phrase that neither follows a comma
    // nor has "and" ends it. Seats and tall things never become a base.
    if (
      opens.includes('with') &&
      main &&
      topSurfaceHeightOfThing(main) !== undefined &&
      !seatPositionByThing[main] &&
      thingHeight(main) < 1.3
    )
      subjects.base = main;
    else if (after !== ',' && !opens.includes('and')) subjects.base = undefined;
    const { base } = subjects;
    if (base && base !== name && usualPositionOfThing(name) === 'table') {
      sketch.things = sketch.things.map(one => (one.name === name ? { ...one, on: base } : one));
      continue;
    }
    subjects.last = { of: 'things', at };
    // "And a dog" starts a new main subject, while a bare "and" does not, since "and" is also
    // among the words that attach a thing to the one before.
    const isNext = opens[0] === 'and' && opens.length > 1 && subjects.main?.of === 'things';
    const isTaken =
      subjects.main?.of === 'people' &&
      sketch.isActing &&
      after !== ',' &&
      opens[0] !== 'and' &&
      thingHeight(name) < 0.3;
    // A small thing that a person is busy with becomes the last subject but not the main one, so
    // later phrases still speak of the person.
    if (isTaken) continue;
    if (!subjects.main || isNext || !opens.some(word => WITH.has(word))) subjects.main = subjects.last;
  }
}

/**
 * Keys are containers named in the text, values are the drawings that can show something inside; a
 * drinking glass shares the one for a jar.
 */
const CASES: Partial<Record<Drawn['name'], Drawn['name']>> = {
  lightbulb: 'bulbcase',
  bottle: 'bottlecase',
  jar: 'jarcase',
  glass: 'jarcase',
  crystalball: 'globecase',
  dome: 'domecase',
};

/**
 * A person on one of these is not seated by the surface rule, although the thing may have a top.
 */
const SEATLESS = new Set<string>([
  'logbook',
  'bookstack',
  'bridge',
  'viaduct',
  'cake',
  'plate',
  'candle',
  'chessboard',
]);
/**
 * Verbs done with the hands, which put the thing they act on into them.
 */
const HANDS = /^(?:drink|eat|read|play|sew|knitt|pour|sipp|writ|cook|stirr|clean|polish|paint)ing$/;
/** In large numbers, these things hang on walls or float in the air. */
const LIGHTWEIGHT =
  /^(?:letter|newspaper|paperplane|leaf|feather|photograph|clock|mask|mirror|pocketwatch|shield|roundshield|lantern|candle|star)$/;
const MULTITUDE = /^(?:hundreds|thousands|dozens|millions|countless|swarms?|flocks?)$/;

const CLOTHES =
  /^(?:jeans|trousers|pants|shorts|leggings|socks|stockings|shoes?|boots?|sneakers|trainers|slippers|wellingtons|wellies|sandals|heels|highheels|gloves|mittens)$/;
/**
 * Finds how many of the noun at index i are wanted, at least 1. A number counts only if no other
 * thing stands between it and the noun: in "two cats dog" the 2 applies to the cats and the dog
 * gets 1. A number after the noun counts only if no thing follows it.
 */
function findRequestedCount(tokens: readonly string[], i: number) {
  const isNamed = (from: number, to?: number) =>
    tokens.slice(from, to).some(token => lookUpSingularWord(thingByWord, token));
  const counts = tokens.map((token, k) => {
    const count = words.numbers.get(token) ?? 1;
    return count > 1 && (k < i ? isNamed(k + 1, i) : isNamed(k + 1)) ? 1 : count;
  });
  return Math.max(1, ...counts);
}

/**
 * Body parts and small wear that can be a picture by themselves.
 */
const LOOSE = /^(?:tooth|earrings?|gloves?|lipstick|wings?)$/;
const PLURALS_WITHOUT_S = /^(?:wolves|werewolves|mice|geese|oxen)$/;
const YOUNG =
  /^(?:duckling|kitten|pupp(?:y|ie)|pup|cub|piglet|lamb|calf|foal|fawn|bunn(?:y|ie)|joey|hatchling|chick)s?$/;
const PARTS = /^(?:end|side|corner|top|edge|middle|roof|back|rim|bottom|centre|center|handle|shell|branches)$/;

/**
 * Verbs of riding and crossing work like "on": what follows them carries the subject.
 */
const ON = new Set(['crossing', 'riding', 'driving', 'on', 'onto', 'atop', 'upon']);
const WITH = new Set(['with', 'wearing', 'in', 'her', 'his', 'and', 'holding', 'has', 'have', 'having']);

/**
 * Returns true when the word has been dealt with, even if only noted as missing, and false when
 * the caller should go on and read it as a thing.
 */
function dress(token: string, opens: string[], sketch: Sketch, { last }: SubjectsBeforePhrase, tone?: string) {
  if (
    last?.of !== 'things' ||
    !(isClothingWord(token) || accessoryByWord.has(token)) ||
    !opens.some(word => ['with', 'wearing', 'in', 'has', 'and'].includes(word))
  )
    return false;
  const animal = sketch.things[last.at]!;
  const worn = accessoryByWord.get(token);
  // An animal with wings of its own needs no second pair, so "with wings" only gets it moving.
  if (worn === 'wings' && wingedAnimals.has(animal.name)) {
    sketch.things[last.at] = { ...animal, gait: animal.gait ?? 'run' };
    return true;
  }
  // The animal wears the accessory, unless it is listed as a separate thing, as in "a sword and a helmet".
  if (worn && (findAnimalHeadArea(animal.name) || (thingHeight(animal.name) < 0.5 && !opens.includes('and'))))
    sketch.things[last.at] = { ...animal, wear: [...(animal.wear ?? []), worn], ...(tone && { trim: tone }) };
  else if (!lookUpSingularWord(thingByWord, token)) sketch.missing.push(token);
  else if (worn) sketch.things.push({ name: lookUpSingularWord(thingByWord, token)!, on: animal.name });
  else return false;
  return true;
}
