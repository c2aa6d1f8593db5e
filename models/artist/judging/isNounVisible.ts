/*
 * Judges whether a noun phrase of the prompt shows in the planned picture, with true for shown,
 * false for absent and undefined for no verdict. Special words are tried first against details of
 * the sketch, such as clothing, lit lamps or an act that implies food. After that the phrase is
 * read alone as a small prompt, and what it would draw is compared with what the picture holds.
 * The last resort is to ask whether the plan changes when the phrase is taken out. The order
 * matters, because many checks return a final answer and hide those below them.
 */
import { trees } from '../../../art/creatures/kinds/plants';
import { isShownInLandscape } from '../../../art/places/land/landscapeParts';
import { isNameOfTown } from '../../../art/places/scenes/towns';
import { accessoryByWord, findAnimalHeadArea } from '../../../art/things/dressing';
import { thingHeight, thingsThatCanMove, usualPositionOfThing } from '../../../art/things/thingProperties';
import { findWordMeanings } from '../../language/meanings';
import { endsWithCompoundNoun } from '../nouns';
import { read } from '../reading';
import { usualThingsByPlace } from '../reading/completeSketch';
import { isFootwear } from '../reading/faces';
import { THING_REPRESENTING_PLACE } from '../reading/scenery';
import { createEmptySketch, type Sketch } from '../reading/sketch';
import { findDrawingForNoun, lookUpSingularWord } from '../reading/wordMeanings';
import { parseArtStyle } from '../retouch';
import { isIgnorableWord } from '../unknownWords';
import {
  accessoryNameByWord,
  colourByWord,
  feelingByWord,
  garmentByWord,
  hatNames,
  moodByWord,
  placeByWord,
  skinColourByWord,
} from '../words';
import { isWrappingCloth } from '../wrappedClothPhrases';
import { findEventName, isEventVisible } from './events';
import { isActionVisible } from './isActionVisible';
import { JUDGING_SEED } from './planFingerprint';
import type { PlannedPictureFacts } from './plannedPictureFacts';
import type { PromptPart } from './promptParts';
import {
  ARTIFICIAL_BEING_PATTERN,
  BODY_PART_WORDS,
  COMMON_PARTS_PATTERN,
  canonicalThingName,
  DISH_NAMES,
  FLAVOURED_FOOD_NAMES,
  FOOD_TOPPINGS_PATTERN,
  INVISIBLE_WORDS,
  isSimilarPlace,
  MATERIAL_WORDS_PATTERN,
  NOUNS_WITHOUT_DRAWING_PATTERN,
  PARTS_BY_THING,
  PICTURE_STYLE_WORDS_PATTERN,
  THINGS_IMPLIED_BY_PLACE,
} from './visibilityWords';

/**
 * Most special cases answer true or fall through, so a word that fails one may still pass a later
 * one. Those that return their condition directly, such as blood, monocle and body parts, are
 * final either way.
 */
export function isNounVisible(witness: PlannedPictureFacts, part: PromptPart): boolean | undefined {
  const { head, text, from, to, isLess, isForeign } = part;
  if (isForeign) return false;
  // A dead body is drawn as a second person.
  if (/^(?:body|bodies|corpses?)$/.test(head) && /^(?:an?|two|three) /i.test(witness.text.slice(from, to)))
    return witness.sketch.people.length > 1;
  if (/^pastels?$/.test(head)) return true;
  // Picks the word before the last one: "sewing" from "sewing machine", or an empty string for a
  // single word. If the language knows the pair as a term of its own and no compound drawing
  // exists, some general machine must not pass for it.
  const [which = ''] = /[\p{L}-]{2,24}(?= [\p{L}-]{2,24}$)/u.exec(text.toLowerCase()) ?? [];
  if (
    VARIED.test(head) &&
    which &&
    findWordMeanings(`${which} ${head}`).length &&
    !endsWithCompoundNoun(text) &&
    !findDrawingForNoun(which + head)
  )
    return false;
  // Events are skipped for an isLess part, whose verdict rests on absence. The last argument says
  // whether the noun stands without a lead.
  const event = isLess ? undefined : findEventName(part);
  if (event) return isEventVisible(event, witness.sketch, witness.place, part.lead === '');
  const { people, things, sights = [], lines, weather, hour } = witness.sketch;
  if (
    /^(?:fire|flames|fireballs?)$/.test(head) &&
    (witness.sketch.act?.name === 'hurlFire' ||
      witness.sketch.together === 'burn' ||
      things.some(({ isBurning }) => isBurning))
  )
    return true;
  if (/^flowers?$/.test(head) && (witness.names.has('daisy') || witness.names.has('tulip'))) return true;
  if (/^(?:bread|crumbs|seeds?|corn|grain|food)$/.test(head) && /^feed/.test(witness.sketch.act?.name ?? ''))
    return true;
  if (
    /^(?:dinner|lunch|supper|breakfast|meals?|food)$/.test(head) &&
    /^(?:prepare|dine|serve|picnic)$/.test(witness.sketch.act?.name ?? '')
  )
    return true;
  if (/^(?:soup|stew|porridge|rice|broth)$/.test(head) && witness.sketch.together === 'spoon') return true;
  if (/^(?:statue|sculpture|monument|marble|bronze|stone)s?$/.test(head) && people.some(one => one.hewn)) return true;
  // Drinking vessels and drinks stand in for blood; without one of them the answer is false at
  // once.
  if (head === 'blood') return DRINKS.some(name => witness.names.has(name));
  if (/^(?:launch(?:es)?|lift-?off|take-?off|landing)$/.test(head))
    return things.some(
      ({ isLaunched, isAloft, name }) => isLaunched || isAloft || usualPositionOfThing(name) === 'space',
    );
  if (/^(?:sun)?(?:beams?|rays?|light)$/.test(head) && witness.sketch.state?.hasBeams) return true;
  if (/^(?:ship)?wrecks?$/.test(head) && things.some(({ turn, isBuried }) => turn !== undefined || isBuried))
    return true;
  if (/^(?:candles?|lamps?|fires?|lanterns?)$/.test(head) && things.some(({ isLit }) => isLit)) return true;
  if (/^(?:fairy|string)? ?lights?$/.test(head) && witness.sketch.state?.isFestive) return true;
  // A colour named as a noun is shown by one thing of that colour. Failing that, the word goes on
  // to the later checks.
  const tone = colourByWord.get(head);
  if (tone && things.some(({ colour }) => colour === tone)) return true;
  // A roof is implied when something stands on a thing at least 1.7 high; exactly 1.7 is enough.
  if (/^(?:roofs?|rooftops?)$/.test(head) && things.some(({ on }) => on && thingHeight(on) >= 1.7)) return true;
  if (/^lit$/.test(head) && things.some(({ isLit, lamps }) => isLit || lamps)) return true;
  // Placed after the checks that can prove a light or a launch, so those still earn a true before
  // the word is set aside without a verdict.
  if (INVISIBLE_WORDS.test(head) || (part.lead === 'in' && MATERIAL_WORDS_PATTERN.test(head))) return undefined;
  if (head === 'blur' || (/^reflections?$/.test(head) && /^(?:at|to|in)$/.test(part.lead))) return false;
  if (
    /^(?:coins?|gold|jewels?|gems?|chests?)$/.test(head) &&
    (witness.names.has('treasure') || witness.names.has('goldpile'))
  )
    return true;
  // Places without an entry give undefined here and simply fall through.
  if (THINGS_IMPLIED_BY_PLACE[witness.place]?.test(head)) return true;
  if (witness.sketch.town && isNameOfTown(witness.sketch.town, text)) return true;
  if (
    /^(?:glass(?:es)?|tankards?|mugs?|goblets?|flagons?|chalices?|steins?|cups?|beers?|ale|poison|rum|mead)$/.test(
      head,
    ) &&
    DRINKS.some(name => witness.names.has(name))
  )
    return true;
  if (/^(?:cit(?:y|ies)|towns?|colony|base)$/.test(head) && witness.names.has('dome')) return true;
  if (/^(?:waterfalls?|houses?|cottages?|trees?)$/.test(head) && witness.names.has('skyisland')) return true;
  // The size defaults to 1, so a thing without a stated size does not count as small. One smaller
  // thing is taken as the young one, which makes the other its parent.
  if (/^(?:mother|father|parents?|mom|mum|dad)$/.test(head) && things.some(({ size = 1 }) => size < 1)) return true;
  if (YOUNG_ANIMALS.test(head) && things.some(({ size = 1 }) => size < 1)) return true;
  if (witness.sketch.hasPond && /^(?:lakes?|ponds?|water|pools?|springs?|rivers?|streams?|brooks?|creeks?)$/.test(head))
    return true;
  if (/^(?:soup|stew|broth|brew|potion)$/.test(head) && witness.names.has('cauldron')) return true;
  if (head === 'temple' && ['temple', 'parthenon', 'ziggurat'].some(name => witness.names.has(name))) return true;
  // Final for phrases led by "of": the thing is there or the phrase alters the plan, and none of
  // the later checks is consulted.
  if (part.lead === 'of') return witness.hasThing(findDrawingForNoun(head) ?? 'nothing') || witness.changes(part);
  if (skinColourByWord.has(head) && people.length) return true;
  const { style, look } = parseArtStyle(text);
  if (style || look) return true;
  // A style word that also has a drawing is not set aside here, since it may be meant as an
  // object.
  if (PICTURE_STYLE_WORDS_PATTERN.test(head) && findDrawingForNoun(head) === undefined) return undefined;
  const said = witness.text.slice(from, to);
  // Shows what the phrase would draw on its own. The fixed seed keeps this reading repeatable, and
  // nearly every general check further down relies on it.
  const own = read(said, createEmptySketch(), JUDGING_SEED);
  // For isLess parts the sense is turned round: true means the unwanted thing is absent. Common
  // parts could belong to almost any thing, so they count as absent only in a picture without
  // things.
  if (isLess && COMMON_PARTS_PATTERN.test(head)) return !things.length;
  // Of the body parts, hair, beard, moustache and mane can be left off, and leaving them off must
  // change the plan; the others are false.
  if (isLess && BODY_PART_WORDS.test(head))
    return /^(?:hair|beard|mou?stache|mane)$/.test(head) && witness.changes(part);
  // A phrase that draws no things gives true, because there is nothing to find. A thing marked
  // less excuses a name that is still in the picture.
  if (isLess)
    return !own.things.some(({ name }) => witness.names.has(canonicalThingName(name)) && !things.some(one => one.less));
  if (/^werewol(?:f|ves)$/.test(head) && witness.names.has('wolf')) return true;
  if (/^armou?r$/.test(head) && people.some(({ dress, wear }) => dress === 'armour' || wear?.includes('lamellar')))
    return true;
  if (/^snakes?$/.test(head) && people.some(one => one.wear?.includes('snakes'))) return true;
  if (/^(?:smoke|mist|fog|clouds?)$/.test(head) && witness.names.has('crystalball')) return true;
  if (/^(?:face|smile)$/.test(head) && (witness.names.has('magicmirror') || things.some(({ face }) => face)))
    return true;
  if (/^candles?$/.test(head) && things.some(({ count }) => count)) return true;
  if (/^(?:asleep|sleep)$/.test(head) && people.some(({ mouth }) => mouth === 'asleep')) return true;
  // The first test keeps a thing without an emblem from matching a noun without a drawing, as both
  // would be undefined.
  if (things.some(({ emblem }) => emblem && emblem === findDrawingForNoun(head))) return true;
  // The length is checked first because every() is true for an empty list, which would pass a
  // compound that draws nothing.
  if (own.things.length && endsWithCompoundNoun(text) && own.things.every(({ name }) => witness.hasThing(name)))
    return true;
  if (/^(?:flower|rose|daisy|lily|tulip)s?$/.test(head) && people.some(one => one.wear?.includes('flower')))
    return true;
  if (/^(?:sun)?glasses|spectacles$/.test(head) && people.some(one => one.glasses)) return true;
  if (/^earrings?$/.test(head) && people.some(one => one.earrings)) return true;
  if (/^(?:dots|stripes|checks)$/.test(head) && people.some(one => one.pattern === head)) return true;
  if (head === 'monocle') return people.some(one => one.look?.glasses === 'monocle');
  // Glues the last two words together, so "red bow tie" is looked up as "bowtie" before "tie"
  // alone is tried.
  const joined = text.toLowerCase().split(' ').slice(-2).join('');
  const wear = lookUpSingularWord(accessoryNameByWord, joined) ?? lookUpSingularWord(accessoryNameByWord, head);
  // The hyphen is dropped for the lookup, which turns "t-shirt" into "tshirt".
  const dress = lookUpSingularWord(garmentByWord, joined) ?? lookUpSingularWord(garmentByWord, head.replace('-', ''));
  // Both names are tested for being found before they are compared; otherwise a person without a
  // dress would match a word that is no garment.
  if (people.some(one => (wear && one.wear?.includes(wear)) || (dress && one.dress === dress))) return true;
  if (dress === 'dress' && people.some(one => one.dress === 'gown')) return true;
  // The general word is satisfied by whatever hat a person wears, but things count only with a cap
  // or a pointed hat.
  if (
    /^hats?$/.test(head) &&
    (people.some(one => one.wear?.some(worn => hatNames.has(worn))) ||
      things.some(one => one.wear?.some(worn => worn === 'cap' || worn === 'pointedHat')))
  )
    return true;
  if (/^(?:gloves?|mittens)$/.test(head) && people.some(({ gloves }) => gloves)) return true;
  if (isFootwear(head) && people.some(({ footwear }) => footwear)) return true;
  if (isWrappingCloth(head) && people.some(one => one.wear?.includes('shawl'))) return true;
  const mood = feelingByWord.get(head) ?? moodByWord.get(head);
  if (mood && people.some(({ mouth }) => mouth === mood)) return true;
  // A named part is shown by the whole it belongs to, whichever thing in the picture that is.
  if ([...witness.names].some(name => PARTS_BY_THING[name]?.test(head))) return true;
  const fine = accessoryByWord.get(head);
  // After "as", as in a cat dressed as something, one worn item on a thing is accepted as the
  // costume even if the noun names no accessory.
  if (things.some(one => (fine && one.wear?.includes(fine)) || (part.lead === 'as' && one.wear?.length))) return true;
  // Low things are taken to have no parts worth naming, so 0.72 is the least height. A tree
  // supplies branches but no other common part, and animals supply none.
  if (
    COMMON_PARTS_PATTERN.test(head) &&
    things.some(
      ({ name }) =>
        thingHeight(name) >= 0.72 && (!(name in trees) || /^branch/.test(head)) && !findAnimalHeadArea(name),
    )
  )
    return true;
  if (FOOD_TOPPINGS_PATTERN.test(head) && [...witness.names].some(name => DISH_NAMES.has(name))) return true;
  if (
    /^(?:plants?|ivy|weeds?|vines|greenery|moss|overgrown)$/.test(head) &&
    (witness.names.has('bush') ||
      witness.sketch.state?.isOvergrown ||
      things.some(({ isOvergrown, isMossy }) => isOvergrown || isMossy))
  )
    return true;
  if (/^eyes?$/.test(head) && witness.sketch.state?.isWatched) return true;
  // Final for body parts: one person, animal or thing that can move is enough, and with none of
  // them the answer is false.
  if (BODY_PART_WORDS.test(head))
    return (
      people.length + things.filter(({ name }) => findAnimalHeadArea(name) || thingsThatCanMove.has(name)).length > 0
    );
  if (
    /^(?:rooms?|house|interior|home)$/.test(head) &&
    usualThingsByPlace[witness.place as keyof typeof usualThingsByPlace]
  )
    return true;
  if (/^(?:duel|fight|battle)s?$/.test(head) && /^(?:fight|duel)$/.test(witness.sketch.together ?? '')) return true;
  if (/^(?:blossoms?|sakura|petals)$/.test(head) && witness.names.has('blossomtree')) return true;
  if (/^(?:clouds?|skies)$/.test(head) && witness.sketch.place !== 'clouds') return true;
  // Part of a longer word is enough: "art" is found in a line that reads "Party".
  if (lines?.some(line => line.toLowerCase().includes(head))) return true;
  if (/^(?:climb|straddle)$/.test(witness.sketch.act?.name ?? '') && CLIMBED.test(head)) return true;
  // The object of a visible deed is tried before the general reading, since it may be part of the
  // act and not appear among the things.
  if (isVisibleAsObject(witness, part) || witness.sketch.act?.name === head) return true;
  if (findDrawingForNoun(head) === 'person' && own.people.length) return witness.hasPerson(own.people[0]!);
  // "A robot dog" is visible if the picture shows a mechanical animal.
  if (
    own.things.some(({ name }) => findAnimalHeadArea(name) || thingsThatCanMove.has(name)) &&
    ARTIFICIAL_BEING_PATTERN.test(text) &&
    part.lead !== 'with'
  )
    return things.some(({ isSmoky, isMechanical }) => isSmoky || isMechanical);
  // "The foot of a volcano" is visible if the volcano is.
  const landmark = /^(?:foot|base|edge|top|end|bottom|side|middle|shores?|banks?)$/.test(head)
    ? text.toLowerCase().split(' ').at(-1)!
    : head;
  const inLand = witness.sketch.land && isShownInLandscape(witness.sketch.land, landmark);
  // The landmark is looked up in the landscape, but the place is compared by the head word itself.
  if (inLand || (!isLess && placeByWord.get(head) === witness.place)) return true;
  if (own.things.length) {
    // "Car headlights" don't ask for a car.
    if (!isHead(own, part)) return false;
    // A flavour or topping need not be drawn as a thing of its own. With such food in the picture
    // it is enough that the phrase changes the plan.
    if (
      [...witness.names].some(name => FLAVOURED_FOOD_NAMES.has(name)) &&
      /^(?:of|at|with)$/.test(part.lead) &&
      witness.changes(part)
    )
      return true;
    const isBeast = people.some(
      ({ beast }) => beast && own.things.some(({ name }) => canonicalThingName(name) === canonicalThingName(beast)),
    );
    // All things the phrase would draw must be present, unless one of them is the beast belonging
    // to a person.
    return isBeast || own.things.every(({ name }) => witness.hasThing(name));
  }
  if (own.people.length) return witness.hasPerson(own.people[0]!);
  if (own.place)
    return (
      // A spaceship counts as visible whether it is drawn as a place or as a thing.
      (own.place === 'starship' && things.some(one => /^(?:sky|space)$/.test(usualPositionOfThing(one.name)))) ||
      isSimilarPlace(own.place, witness.place) ||
      sights.includes(own.place) ||
      things.some(one => one.name === THING_REPRESENTING_PLACE[own.place!])
    );
  // Weather takes precedence if the phrase names both. A sketch without an hour accepts whatever
  // hour was asked for.
  if (own.hour || own.weather) return own.weather ? own.weather === weather : !hour || own.hour === hour;
  // A word the reader could not place is tested by cutting it from the prompt and looking for a
  // change. If the word is all there is to the phrase, its preposition and article go too: for
  // "with a zorb" the cut starts 7 characters earlier, so that no loose "with a" is left to
  // disturb the reading.
  if (witness.sketch.missing.includes(head) && findDrawingForNoun(head) === undefined && !placeByWord.has(head)) {
    const at = from + witness.text.slice(from, to).toLowerCase().lastIndexOf(head);
    const [lead] = /(?:\b(?:in|with|on|at|by|wearing) )?(?:(?:an?|the) )?$/i.exec(witness.text.slice(0, at))!;
    const isAlone = text.toLowerCase() === head;
    // If the head does not occur in the phrase, lastIndexOf gives -1 and the position falls just
    // before its start; the comparison catches this and the answer is false.
    return at >= from && witness.changes({ from: at - (isAlone ? lead.length : 0), to: at + head.length });
  }
  if (witness.changes(part)) return true;
  // In "a boy with a cold", the cold is an illness, which the picture can't show.
  const isIll =
    part.lead === 'with' && /^an? /i.test(said) && findWordMeanings(head).some(({ field }) => field === 'state');
  // An ignorable word ends without a verdict, unless it is listed as having no drawing or names an
  // illness; everything else that got this far is not shown.
  return isIgnorableWord(head) && !NOUNS_WITHOUT_DRAWING_PATTERN.test(head) && !isIll ? undefined : false;
}

/**
 * Accepts a noun as shown because the deed right before it is. Only a true verdict on that deed
 * will do, as undefined fails the test as well.
 */
function isVisibleAsObject(witness: PlannedPictureFacts, part: PromptPart): boolean {
  const deed = part.lead === 'to' ? witness.parts[witness.parts.indexOf(part) - 1] : undefined;
  if (deed?.kind !== 'deed' || NOUNS_WITHOUT_DRAWING_PATTERN.test(part.head) || !isActionVisible(witness, deed))
    return false;
  const { act, together } = witness.sketch;
  const name = findDrawingForNoun(part.head);
  const isOwn =
    isFootwear(part.head) ||
    lookUpSingularWord(accessoryNameByWord, part.head) ||
    DRINKS.includes(name ?? '') ||
    DISH_NAMES.has(name ?? '');
  // A noun with a drawing of its own has to be in the picture. Footwear, accessories, drinks and
  // dishes are excused, since they may be shown as part of a person or an act.
  if (name && name !== 'person' && !isOwn && !witness.hasThing(name)) return false;
  if (together === 'pelt' && !name) return false;
  // In these acts the object is what the eye looks for, so the act cannot vouch for a noun that
  // was not found.
  if (act && /^(?:throw|kick|juggle|push|pull)$/.test(act.name)) return false;
  // An act that brings its own things does not vouch for the noun, because those things may be
  // something else.
  return Boolean(together ?? (act && !act.things.length));
}

/**
 * Needs a sketch with at least one thing, which the caller checks. In "car headlights" the drawing
 * comes from "car" and "headlights" has none, so the answer is false if "a headlights" is
 * ignorable or leaves a missing word.
 */
function isHead({ things: [first] }: Sketch, { text, head }: PromptPart): boolean {
  const words = text.toLowerCase().split(/[^\p{L}-]+/u);
  const isOther =
    findDrawingForNoun(head) === undefined &&
    !placeByWord.has(head) &&
    words.some(word => word !== head && findDrawingForNoun(word) === first!.name);
  return !isOther || !(isIgnorableWord(head) || read(`a ${head}`, createEmptySketch(), JUDGING_SEED).missing.length);
}

/**
 * General words whose meaning hangs on the word before them, which is why isNounVisible looks at
 * the pair.
 */
const VARIED = /^(?:machine|instrument|engine|device|equipment|gear)s?$/;
/**
 * Counted as shown during a climbing or straddling act, even if no thing of that name is in the
 * sketch.
 */
const CLIMBED = /^(?:walls?|cliffs?|rocks?|mountains?|towers?|fences?|gates?|hedges?|railings?)$/;
export const YOUNG_ANIMALS = /^(?:cubs?|pups?|kits?|young|babies|calves|calf|chicks?|foals?|hatchlings?)$/;
/**
 * Serves three checks: blood, the words for cups and drinks, and objects that need not be found as
 * separate things.
 */
const DRINKS = ['wine', 'whisky', 'goblet', 'beer', 'mugtray', 'juice', 'glass', 'potion'];
