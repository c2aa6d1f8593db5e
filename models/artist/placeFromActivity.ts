/*
 * Guesses a place, and sometimes an hour, from the words of a prompt. Activities and strong hints
 * are looked up first; only without one do the characters in the text decide, by whoever is
 * mentioned first. Words for the open air, a bench or the mere number of people then correct or
 * complete the guess. The tables are matched against lower-case text, so new patterns must be in
 * lower case as well.
 */
import type { PlaceName } from '../../art/places/scenes/places';
import type { TimeOfDayName } from '../../art/places/scenes/sceneSky';
import { isIndoors } from './reading/scenery';
import type { PlaceAndHour, Sketch } from './reading/sketch';

/**
 * The place in the text decides here, not the order of rows, which matters only if two matches
 * start at the same letter. Some patterns exclude other meanings: "giant mushroom" doesn't count
 * as a giant, but "giant with a club" does, and an "air balloon" doesn't lead to the fairground.
 * Without a third entry, the hour is left open.
 */
const PLACES_BY_CHARACTER: [RegExp, PlaceName, TimeOfDayName?][] = [
  [
    /\b(?:knights?|kings?|queens?|princes?|princess(?:es)?|paladins?|squires?|crusaders?|jesters?|heralds?)\b/,
    'courtyard',
  ],
  [/\b(?:vampires?|wizards?|sorcerers?|mages?|warlocks?|alchemists?|countess|count dracula)\b/, 'chamber', 'night'],
  [/\b(?:witch(?:es)?|sorceress(?:es)?|enchantress|werewol(?:f|ves)|cauldrons?|owls?)\b/, 'forest', 'night'],
  [
    /\b(?:el(?:f|ves)|druids?|rangers?|archers?|huntress|dryads?|nymphs?|goblins?|orcs?|trolls?|ogres?|gnomes?|unicorns?|stags?|excalibur|(?:magic(?:al)?|enchanted|cursed|ancient|legendary) (?:sword|axe|staff|book)s?|sword (?:stuck )?in (?:an?|the) (?:stone|rock))\b/,
    'forest',
    'dawn',
  ],
  [/\b(?:demons?|devils?|imps?|phoenix(?:es)?|hell ?hounds?|balrogs?|fire elementals?|succubus)\b/, 'inferno'],
  [
    /\b(?:ghosts?|phantoms?|reapers?|banshees?|ravens?|crows?|vultures?|dead trees?|will-o-the-wisps?|headless)\b/,
    'moor',
  ],
  [/\b(?:haunted|mansions?|bats?)\b/, 'moor', 'night'],
  [/\bglasscoffin\b/, 'forest', 'dawn'],
  [/\b(?:moths?|fireflies|firefly|glow-?worms?)\b/, 'forest', 'night'],
  [/\b(?:zombies?|skeletons?|necromancers?|lich(?:es)?|ghouls?|skulls?|undead|coffins?)\b/, 'ruins', 'night'],
  [/\b(?:pirates?|buccaneers?|corsairs?|sailors?|first mate|helmsman)\b/, 'shipdeck'],
  [/\b(?:vikings?|lighthousekeepers?)\b/, 'coast', 'dawn'],
  [/\b(?:samurais?|ronins?|geishas?|shoguns?|kitsunes?|monks?)\b/, 'temple'],
  [
    /\b(?:ninjas?|assassins?|thie(?:f|ves)|burglars?|superhero(?:es|ines?)?|vigilantes?|gargoyles?)\b/,
    'rooftop',
    'night',
  ],
  [/\b(?:detectives?|spy|spies|gangsters?|mobsters?|mafiosos?|bounty hunters?|punks?)\b/, 'street', 'night'],
  [
    /\b(?:police\w*|cops?|officers?|business(?:m[ae]n|wom[ae]n)|builders?|construction workers?|post(?:m[ae]n|wom[ae]n)|firem[ae]n|firefighters?)\b/,
    'street',
    'day',
  ],
  [/\bcyborgs?\b/, 'neonstreet', 'night'],
  [/\b(?:robots?|androids?)\b/, 'street', 'dusk'],
  [/\bwestern\b/, 'frontier'],
  [
    /\b(?:cowboys?|cowgirls?|gunslingers?|sheriffs?|outlaws?|nomads?|genies?|djinns?|mummy|mummies|pharaohs?|sphinx|egyptians?)\b/,
    'desert',
  ],
  [/\bangels?\b/, 'hilltop', 'dawn'],
  [/\b(?:aliens?|extraterrestrials?)\b/, 'moonscape'],
  [/\b(?:priests?|priestess|bishops?|nuns?|popes?|choirs?|brides?|grooms?|weddings?)\b/, 'hall'],
  [/\b(?:dwar(?:f|ves)|bards?|barmaids?|bartenders?|innkeepers?|barkeepers?|mercenar(?:y|ies)|minstrels?)\b/, 'room'],
  [
    /\b(?:barbarians?|amazons?|valkyries?|warriors?|dragons?|wyverns?|griffins?|giants|giant(?! \w{3,12}\b(?<!with|standing|sitting|sleeping|holding|walking))|minotaurs?|centaurs?)\b/,
    'alp',
    'dusk',
  ],
  [/\b(?:gladiators?)\b/, 'arena'],
  [/\b(?:strikers?|goal ?keepers?|goalies?|footballers?|quarterbacks?)\b/, 'stadium'],
  [/\b(?:clowns?|acrobats?|jugglers?|(?<!air )balloons?|cotton candy)\b/, 'fairground'],
  [
    /\b(?:ballerinas?|singers?|dancers?|danc(?:es|ing)|flamenco|rock ?stars?|guitarists?|violinists?|magicians?|playing the (?:violin|cello|trumpet|saxophone|drums|accordion|guitar|electric guitar))\b/,
    'stage',
  ],
  [/\b(?:farmers?|scarecrows?|tractors?)\b/, 'wheatfield'],
  [/\b(?:cats?|kittens?|grand(?:ma|pa|mothers?|fathers?)|bab(?:y|ies))\b/, 'livingroom'],
  [/\b(?:fair(?:y|ies)|pixies?|faeries?)\b/, 'forestpath', 'dawn'],
  [/\b(?:girls?|boys?|child(?:ren)?|kids?|toddlers?)\b/, 'meadow'],
];

/**
 * The first matching row wins, wherever its words stand in the text, so a new row must come before
 * any broader one it should beat. Verb and object may have a few words between them: "watering her
 * lovely red roses" still leads to the garden. Longer gaps stop at a full stop or semicolon, so
 * that they don't join separate statements.
 */
const PLACES_BY_ACTION: [RegExp, PlaceName, TimeOfDayName?][] = [
  [
    /\b(?:water(?:ing|s)|plant(?:ing|s)|prun(?:ing|es)|weeding|trimming|picking) (?:[\w-]{2,12} ){0,3}(?:flowers?|roses?|plants?|tulips?|garden|hedges?|bush(?:es)?|sunflowers?|seeds?|vegetables?)\b|\bgardening\b/,
    'garden',
    'day',
  ],
  [
    /\b(?:feed(?:ing|s)|milk(?:ing|s)|herding) (?:[\w-]{2,12} ){0,3}(?:chickens?|hens?|pigs?|piglets?|cows?|geese|goats?|turkeys?|horses?|donkeys?|calf|lambs?)\b/,
    'farmyard',
    'day',
  ],
  [/\bfeed(?:ing|s) (?:[\w-]{2,12} ){0,3}(?:pigeons?|doves?|birds?|squirrels?|seagulls?)\b/, 'meadow', 'day'],
  [
    /\bwait(?:ing|s) for (?:an?|the|his|her|their) (?:bus|taxi|cab|tram)\b|\bbus ?stops?\b|\b(?:taxi|cab|bus) drivers?\b|\b(?:on|off) (?:an?|the) (?:bus|tram)\b|\b(?:in traffic|parking)\b|\b(?:crossing|crosses) the road\b/,
    'street',
  ],
  [/\b(?:hik|trekk)(?:ing|es|s)\b/, 'forestpath', 'day'],
  [
    /\b(?:fridge|refrigerator|microwave|dishwasher|washing up|(?:doing|do|washing) the dishes)\b|\b(?:last|(?:eat|mak|bak|burn|flip|pour|steal)\w*) (?:[\w-]{1,12} ){0,4}(?:pancakes?|waffles?|cereal|porridge|breakfast|cookies?)\b/,
    'kitchen',
  ],
  [
    /\bpillow ?fight|\bunder (?:an?|the|his|her|their) (?:blankets?|covers|duvet)\b|\bout of blankets\b|\b(?:(?:his|her|their|my) bed|can(?:no|')t sleep)\b/,
    'bedroom',
  ],
  [/\bteach\w* (?:an?|the|his|her) class\b|\bexams?\b/, 'classroom'],
  [/\b(?:funerals?|(?:the|an?) (?:judge|lawyer|jury))\b/, 'hall'],
  [
    /\b(?:colleagues?|coworkers?|employees?|interns?|printers?|photocopiers?|job interviews?|presentations?)\b/,
    'office',
  ],
  [/\b(?:barbers?|hairdressers?|tailors?|cashiers?)\b/, 'shop'],
  [/\b(?:djs?|dance ?floor|night ?clubs?)\b/, 'disco'],
  [
    /\b(?:bees?|butterfl(?:y|ies)|ladybugs?|caterpillars?)\b[^.;]{0,40}\b(?:\w*flowers?|roses?|leaf|leaves)\b/,
    'garden',
    'day',
  ],
  [/\b(?:football|soccer|baseball|rugby|hockey|cricket) (?:game|match|final)\b/, 'stadium', 'day'],
  [/\b(?:building|builds) (?:an? )?(?:[\w-]{2,12} )?sand ?castles?\b/, 'beach', 'day'],
  [
    /\b(?:chopping|splitting) (?:[\w-]{2,12} )?(?:wood|logs|firewood)\b|\b(?:flying|flies) (?:an? |his |her |their )?(?:[\w-]{2,12} )?kites?\b/,
    'meadow',
    'day',
  ],
  [
    /\b(?:homework|laundry|p[ya]jamas|floorboards?|sofa|couch|roommates?|board game|christmas tree|(?:com|arriv|return)(?:e?s|ing) (?:home|back from)|knock(?:s|ing)? (?:at|on) the door|ironing|vacuuming|knitting|dusting|unwrapping|decorating (?:an?|the) (?:christmas )?tree|watching (?:tv|television)|playing (?:chess|cards|video games))\b/,
    'livingroom',
  ],
  [
    /\b(?:mother|father|mum|mom|dad|parents?|grand\w{3,8}|sister|brother|husband|wife|family)\b[^.;]{0,60}\b(?:hug|cuddl|comfort|consol|embrac|argu|quarrel|scold|sing|tickl)\w{1,4}\b/,
    'livingroom',
    'day',
  ],
];

/**
 * Hints that outweigh both activities and characters: "a cowboy at a campfire" gets the forest at
 * night, not the desert.
 */
const FIRM: typeof PLACES_BY_CHARACTER = [
  [/\b(?:cyberpunk|neon)\b/, 'neonstreet', 'night'],
  [/\b(?:haunted|spooky) (?:\w{2,12} )?(?:mansion|house|manor|castle)\b/, 'moor', 'night'],
  [/\b(?:graves?|tombs?|tombstones?|gravestones?)\b/, 'ruins'],
  [/\b(?:campfires?|bonfires?)\b/, 'forest', 'night'],
  [/\b(?:lifeguards?|surfers?|sandcastles?|message in a bottle|bottlemail)\b/, 'beach', 'day'],
  [/\b(?:scuba|snorkel\w*|divers?)\b/, 'underwater'],
];

/**
 * "Looking outside" or "staring outside" doesn't count, because such a person is probably still
 * indoors.
 */
const OUTDOORS =
  /(?<!\b(?:look|star|gaz|peer)\w{1,4} )\boutside\b|\boutdoors\b|\b(?:in|under) the (?:\w+ )?sun(?:shine|light)?\b|\b(?:jogg|cycl|sledd)(?:ing|es|s)\b|\b(?:out of|away from) (?:an?|the|his|her|their) (?:\w+ )?(?:house|church|building|school|bank|shop|hospital)\b/;
/**
 * Needs a building or other noun after it, so "outside the bank" matches and a plain "outside" at
 * the end doesn't.
 */
const AT_BUILDING = /\b(?:outside|out of) (?:an?|the|his|her|their|my) /;

/**
 * FIRM is spread first because `find` stops at the first match. The patterns have no global flag,
 * so repeated tests keep no position between calls.
 */
const findActivity = (text: string) => [...FIRM, ...PLACES_BY_ACTION].find(([words]) => words.test(text));

/**
 * Unlike guessPlaceFromActivity, this ignores characters and the sketch, and it searches the text
 * with costumes and hats still in it.
 */
export const findPlaceOfActivity = (text: string) => findActivity(text.toLowerCase())?.[1];

export function guessPlaceFromActivity(
  said: string,
  { people, things, isNear, pose, seat, together, act }: Sketch,
): PlaceAndHour | undefined {
  // A close view or an empty sketch gets no guess.
  if (isNear || !(people.length + things.length)) return undefined;
  // What is merely worn or pictured shouldn't choose the place: without this, "a woman with a cat
  // mask" would end up in the living room.
  const text = said.toLowerCase().replace(/\b[\w-]{2,14} (?:tattoos?|masks?|costumes?|hats?|patterns?)\b/g, '');
  const firm = findActivity(text);
  // A firm match replaces the whole table of characters, so no character can compete with it. Rows
  // without a match get -1 and are dropped below.
  const found = (firm ? [firm] : PLACES_BY_CHARACTER).map(([words, place, hour]) => ({
    at: words.exec(text)?.index ?? -1,
    place,
    hour,
  }));
  // In "a wizard and a cat" the wizard starts at 2 and the cat at 15, so the result is the chamber
  // at night; the other way round it is the living room.
  const [first] = found.filter(({ at }) => at >= 0).toSorted((a, b) => a.at - b.at);
  // Words for the open air overrule even an activity if its place is indoors, but an outdoor place
  // that was already found stays, with its own hour.
  if (OUTDOORS.test(text) && (!first || isIndoors(first.place)))
    return { place: AT_BUILDING.test(text) ? 'street' : 'garden', hour: 'day' };
  // A bench outweighs characters, but not an activity or a strong hint, and leaves the hour open.
  if (seat === 'bench' && !firm) return { place: 'meadow' };
  // Several people without a known character or act still get a setting: the living room if they
  // sit or play, otherwise a meadow by day.
  if (!first && people.length > 1 && !act)
    return pose === 'sit' || together === 'play' ? { place: 'livingroom' } : { place: 'meadow', hour: 'day' };
  // A single person or a thing without any hint gives no guess, so callers must handle undefined.
  if (!first) return undefined;
  // Without a known hour the key is left out entirely, rather than set to undefined.
  return { place: first.place, ...(first.hour && { hour: first.hour }) };
}
