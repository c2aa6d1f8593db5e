/*
 * Reads camera movement, weather and light from a video prompt, splits the prompt into steps, and
 * rewrites it so that only drawable content remains. Effects come from tables of patterns, tested
 * on a lower-case text without the things that the prompt excludes. The two rewriting functions
 * are chains of replacements, each working on the result of the one before, so their order is part
 * of the logic: special wordings must be handled before the general rules that delete everything
 * up to the next punctuation mark.
 */
import { addArticle } from '../artist/unknownWords';
import { replaceQuotedSpeech } from '../language/quotes';

/**
 * The first matching entry wins, so the order is a priority. "zoom out" also matches `in`, where
 * the word "in" is optional, and "pan left" also matches `right`, which accepts a bare "pan".
 * `out` and `left` must therefore stay ahead of them. The lookbehind in `right` keeps out "a
 * frying pan".
 */
const CAMERAS = {
  still:
    /\b(static|fixed|locked|motionless|still) (camera|shot|frame)\b|\bcamera (is |stays |remains |keeps )?(still|fixed|static|in place|where it is|put)\b|\btripod\b/,
  out: /\bzoom(s|ing)? out|\bpull(s|ing)?[ -](back|out|away)\b(?! (?:an?|the|his|her|its|their|some|two|three|one|my)\b)|\bwid(er|ens)\b|\breveal(s|ing)?\b|\bdoll(y|ies) (out|back)|\bmov(es?|ing) (back|away)/,
  in: /\bzoom(s|ing)?( in)?\b|\bpush(es|ing)?[ -]in|\bclos(er|es in)\b|\bapproach(es|ing)?\b|\bdoll(y|ies)( in| forward)?\b|\bcamera (?:slowly )?(?:mov|fl|glid|com|go|push|travel)(?:e?s|ies)? (?:in\b|forward|closer|towards?)/,
  up: /\btilt(s|ing)? up|\b(?:camera|drone|shot|we)\b[^.;,]{0,30}\b(?:ris(?:es?|ing)|fl(?:y|ies) up|lifts|moves up|looks? up|goes up)\b|\bcrane (?:shot|up)\b/,
  down: /\btilt(s|ing)? down|\b(?:camera|drone|shot|we)\b[^.;,]{0,30}\b(?:sinks|descend(?:s|ing)?|(?:moves|comes|glides|flies|pans|goes) down|lowers|looks? down)\b/,
  left: /\b(pan|pans|panning|track|tracks|slide|slides|moves?|camera)\b[^.,;]{0,20}\bleft\b/,
  right:
    /\b(pan|pans|panning|track|tracks|slide|slides|moves?|camera)\b[^.,;]{0,20}\bright\b|(?<!\b(?:a|an|the|his|her|frying|hot|in|of|with|and) )\bpan(s|ning)?\b|\btracking shot\b/,
} as const;
/**
 * Used only if no entry of `CAMERAS` matches: "Drone shot over a snowy village" then counts as a
 * movement into the picture.
 */
const FLIGHT =
  /^\s*(?:fly|move|travel|glide|walk|flying|moving|travell?ing|gliding|walking) (?:through|over|along|across|into|past|down) |\baerial\b|\bbird['’]?s[- ]eye\b|\b(?:camera|drone|shot|flight|footage|view|fly-?(?:through|over))\b[^.;,]{0,20}\b(?:through|into|over|across|along|inside|past) (?=an? |the |some )/;
const SHAKY =
  /\bhand-?held\b|\bshak(y|es|ing)\b|\bearthquake\b|\bexplo(des?|sions?|ding)\b|\bbattle\b|\bchas(e|es|ing)\b/;
/**
 * Tested on the original prompt, hence the `i` flag; `plain` would already have deleted "no zoom".
 * The apostrophe is optional, so "camera doesnt move" matches as well.
 */
const EXCLUDED_MOVEMENTS =
  /\bcamera (?:(?:do(?:es)?|is|should|must|will|can)(?: ?n['’]?o?t| never)?|not|never)(?: \w+)? (?:mov\w*|pan\w*|zoom\w*)\b|\b(?:no|without(?: any)?) (?:camera (?:move\w*|motion)|zoom\w*|pan\w*)\b/i;
/**
 * "drift" has no pattern, because it is the result when the prompt names no movement.
 */
export type CameraMovement = keyof typeof CAMERAS | 'drift';

/**
 * Unlike in the other tables, all matches count, so several things can move at once. "waves" needs
 * a verb or an adjective typical of water, or else "a girl waves" would stir the sea.
 */
const STIRS = {
  water:
    /\b(sea|ocean|waves (?:crash|break|roll|lap|hit|wash|of|in|on|against)\w*|(?:the|huge|big|high|small|gentle|stormy) waves?|water|river|lake|harbou?r|pond|shore|beach|ripples?|stream|underwater|flood)\b/,
  wind: /\b(wind|windy|breeze|hair|cloth|cloak|cape|scarf|flags?|leaves|trees|grass|forest|meadow|sways?|flutters?|storm|curtains?)\b/,
  fire: /\b(fires?|flames?|flickers?|flickering|candles?|torch(es)?|lanterns?|burn(s|ing)|campfire|embers|lava|neon)\b/,
  breath:
    /\b(girl|boy|woman|man|person|she|he|they|knight|witch|wizard|queen|king|princess|prince|face|portrait|smiles?|breath(es)?|blinks?|child|soldier|detective|elf|vampire|dragon|cat|dog|her|his)\b/,
} as const;
export type SceneryMovement = keyof typeof STIRS;

/**
 * Only the first match is used, so rain or snow beats the mist and dust at the end: "rain on a
 * misty road" gives rain. A "sand storm" is kept out of `rain` and falls through to a later entry.
 */
const AIRS = {
  snow: /\b(snow(s|ing|y|fall|flakes?|storm)?|blizzard)\b/,
  rain: /\b(rain(s|ing|y|fall)?|gutter|downpour|drizzle|thunderstorm|(?<!(?:dust|sand) ?)storm(?! of (?:dust|sand)))\b/,
  embers: /\b(embers|sparks|campfire|burning|flames|lava|forge|dragon fire)\b/,
  petals:
    /\b(petals|blossoms?|cherry tree|sakura|confetti)\b|\b(?:popp(?:ies|ys)|roses|tulips|flowers)\b[^.;]{0,60}\bwind\b/,
  leaves: /\b((falling|autumn|drifting|golden) leaves|leaves (?:fall|drift|blow)\w*|autumn)\b/,
  bubbles: /\b(bubbles|underwater)\b/,
  fireflies: /\b(fireflies|glow-?worms?|magic|spell|sparkles?|fairy|stardust)\b/,
  fireworks: /\bfireworks?\b/,
  gust: /\b(?:wind|breeze|gusts?|storm) (?:\w+ )?(?:blow|sweep|rush|howl|whip)\w*|\bin the (?!gentle |soft |light |mild )(?:\w+ )?(?:wind|breeze)\b|\bwindy\b/,
  stars: /\bstars? (?:\w+ )?(?:twinkl|shin|sparkl|glitter|flicker)\w*/,
  surf: /\bwaves? (?:gently |slowly |softly )?(?:roll|lap|wash|break|com|crash)\w* (?:in|on|onto|against|over|at|up|ashore)\b[^.;]*\b(?:beach|shore|sand|coast)\b/,
  clouds:
    /\bclouds? (?:\w+ )?(?:mov(?:e|ing)|drift(?:ing)?|pass(?:ing)?|roll(?:ing)?|fly(?:ing)?|race|racing|over|go(?:ing)?)\b|\btime[- ]?lapse\b.*\b(?:sky|clouds?)\b/,
  mist: /\b(mist|misty|fog|foggy|smoke|smoky|steam|haze)\b/,
  dust: /\b(dust|dusty|desert|attic|library|sunbeams?|sand)\b/,
} as const;
export type AirborneEffect = keyof typeof AIRS;

/**
 * The first match wins here, too: if night falls during a thunderstorm, the result is `darker`,
 * not `lightning`.
 */
const LIGHTS = {
  darker:
    /\b(night|darkness|dusk|evening) (falls|comes|descends|settles)|\b(gets?|grows?|turns?|becomes?) dark|\bsun (sets|goes down)|\b(?:lights?|lamps?|lanterns?|flames?|candles?) (?:\w+ )?(?:goes?|go) out|\bfades? to black/,
  lighter:
    /\b(sun|moon) rises|\b(day|dawn|morning) (breaks|comes)|\b(gets?|grows?|becomes?) (light|bright)|\blights? (comes?|goes?|go) on|\blights? up\b/,
  lightning: /\b(lightning|thunder(storm)?)\b/,
} as const;
export type LightEffect = keyof typeof LIGHTS;

const LAMPS = {
  fridge: /\b(?:fridge|refrigerator)(?: is)? (?:light|lamp|glow|open)\b|\blight (?:of|from) the (?:open )?fridge\b/,
  spotlight: /\bspot ?lights?\b/,
  neon: /\bneon\b/,
  street: /\b(?:street ?(?:lamps?|lights?)|lamp ?posts?)\b/,
  fire: /\b(?:candle ?(?:light|lit)|candles?|lanterns?|torch(?:es)?|fire ?(?:light|lit|place|side)|camp ?fires?|bonfires?|oil lamps?|(?:light|strik)\w* an? match)\b/,
} as const;
export type LampName = keyof typeof LAMPS;
/**
 * With one of these words, a lamp doesn't count as the light of the picture. "birthday" is among
 * them, so the candles on a birthday cake don't make the scene dark.
 */
const DAYLIGHT =
  /\b(?:sun(?:ny|light|shine|rise)?|morning|noon|midday|afternoon|daylight|birthday|market|fog|foggy|mist|misty)\b/;

export interface VideoEffects {
  camera: CameraMovement;
  /**
   * Independent of `camera`: a handheld shot can also zoom or drift.
   */
  isShaky: boolean;
  /**
   * In the order of `STIRS`; empty if nothing in the prompt moves by itself.
   */
  stirs: SceneryMovement[];
  /**
   * At most one effect; undefined if the prompt names none.
   */
  air?: AirborneEffect;
  light?: LightEffect;
  /** The lamp or fire that lights the picture, which is dark otherwise. */
  lamp?: LampName;
}

/**
 * `Object.keys` keeps the order in which the entries are written, and the priorities depend on it.
 */
const keysOf = <Key extends string>(table: Readonly<Record<Key, RegExp>>) => Object.keys(table) as Key[];
/**
 * The patterns in the tables must not get a `g` flag, because `test` would then remember its
 * position between calls and miss matches.
 */
const found = <Key extends string>(table: Readonly<Record<Key, RegExp>>, text: string) =>
  keysOf(table).filter(key => table[key].test(text));

/**
 * The `g` flag is for `replace`. Elsewhere the pattern is used with `search`, which ignores the
 * remembered position, unlike `test`.
 */
const ENDING =
  /\b(?:snow(?:fall|storm)?|rain|storm|blizzard|drizzle|downpour|thunder(?:storm)?|fog|mist|wind) (?:(?:has|have|finally|slowly|suddenly|gradually) ){0,2}(?:stop(?:s|ped)?|end(?:s|ed)?|ceases?|clears?|lifts?|eases?|(?:dies|calms) down|is over)\b|\bstop(?:s|ped)? (?:snowing|raining|storming)\b/g;

/** Removes things that the prompt excludes, as in "no rain". */
const plain = (text: string) =>
  text
    .toLowerCase()
    .replace(ENDING, ' ')
    .replace(/\b(no|not|without|never|nor)\b( any| a| the)? [\w-]+/g, ' ');

/**
 * `isCameraFixed` overrides the prompt: the camera neither moves nor shakes, whatever the text
 * says.
 */
export function parseVideoEffects(text: string, isCameraFixed = false): VideoEffects {
  // "Zoom out from the ship. No snow." loses "no snow" here, so no snow falls. Checks for excluded
  // movements and for weather that ends need the original `text`, as `told` no longer contains
  // those words.
  const told = plain(text);
  // The default applies only if the list of matches is empty, so a named movement beats a flight.
  const [camera = FLIGHT.test(told) ? 'in' : 'drift'] = found(CAMERAS, told);
  return {
    camera: isCameraFixed || EXCLUDED_MOVEMENTS.test(text) ? 'still' : camera,
    isShaky: !isCameraFixed && SHAKY.test(told),
    stirs: found(STIRS, told),
    air: found(AIRS, told)[0],
    // If the weather gets better, the picture becomes brighter, unless the prompt asks for another light.
    light: found(LIGHTS, told)[0] ?? (text.toLowerCase().search(ENDING) < 0 ? undefined : 'lighter'),
    lamp: DAYLIGHT.test(told) ? undefined : found(LAMPS, told)[0],
  };
}

/**
 * A bare list of alternatives, which must stand in a group wherever it is inserted.
 */
const VEHICLE =
  'car|convertible|truck|bus|motorbike|motorcycle|boat|van|jeep|tractor|carriage|bike|bicycle|scooter|taxi|cab|sleigh';
/**
 * The groups are article, vehicle, route, article of the driver and driver, in the order that the
 * replacement expects. "A red car drives along the coast, a woman is driving" becomes "a woman
 * driving A red car along the coast".
 */
const DRIVEN = new RegExp(
  `^((?:an? |the )?)([^,.;]*?\\b(?:${VEHICLE})) (?:drives?|rides?|speeds|races|rolls|goes|is driving)\\b([^,.;]*)(?:,| and) (an?|the) ([^,.;]*?) (?:is |sits )?(?:driving|at the wheel|behind the wheel|inside|in it)\\b`,
  'i',
);
/**
 * "a train pulls into the station" becomes "a train at the railway platform"; up to three words
 * may stand between the verb and "station".
 */
const TRAIN_AT_STATION =
  /\b(train|tram)\b[^.;,]{0,12}\b(?:leav|depart|arriv|enter|pull|com|stop)\w* (?:\w+ ){0,3}station\b/gi;
/**
 * The ending is carried over: "runs after" becomes "chases", "running after" becomes "chasing".
 * The lookahead spares "runs after the rain", where "after" is about time.
 */
const RUNS_AFTER =
  /\brun(s|ning)? after(?= (?:an?|the|his|her|my|their) (?!(?:rain|storm|war|party|show|game|match|wedding)\b))/gi;
/** The people of "A boat in a storm. The captain laughs." are in the boat. */
const CREW_AFTER_VESSEL =
  /^(?:an? |the )?((?:[\w-]+ ){0,3}(?:boat|canoe|raft)(?: (?:in|on|at) [^,.;:]*)?)[.,;:] ((?:(?:the|an?|two|three|four) )?(?:\w+ )?(?:captain|sailors?|crew|passengers?|wom[ae]n|m[ae]n|boys?|girls?|couple|family|friends|fisherm[ae]n|pirates?)\b.*?)[.!]*$/i;
/**
 * Matches only a clause after a comma, so a sentence that starts with the camera isn't emptied.
 */
const OF_CAMERA = /,\s*(?:and )?(?:the |an? )?(?:slow )?(?:camera|drone)\b[^,.;]*/gi;

/**
 * Changes the wording of a prompt for the artist: the driver comes before the car, and instructions for the camera stay
 * together.
 */
export const rewordPromptForDrawing = (text: string) =>
  text
    .replace(TRAIN_AT_STATION, '$1 at the railway platform')
    .replace(RUNS_AFTER, (_, ending) => (ending ? `chas${ending === 's' ? 'es' : 'ing'}` : 'chase'))
    .replace(CREW_AFTER_VESSEL, (_, vessel, crew) => `${crew}, in a ${vessel}`)
    .replace(
      DRIVEN,
      (_, article, vehicle, where, one, driver) => `${one} ${driver} driving ${article || 'the '}${vehicle}${where}`,
    )
    .replace(
      /(\bcamera\b[^.;]*?)(?:,? (?:and )?then|,? and) it (?=(?:slowly |finally )?(?:zoom|pan|tilt|pull|push|mov|ris|circl|follow|track|glid|swoop|descend|show|reveal|clos|turn|look|orbit|fl)(?:e?s|ies)\b)/giu,
      '$1 and ',
    )
    .replace(
      /,? \b(?:starts?|starting|begins?|beginning) (?:very |really )?(?:close|near|wide|far)\b[^,.;]*?(?=,| and | then |[.;]|$)/gi,
      '',
    );

/**
 * Sentences with fewer words aren't a step of their own: "She smiles." has two and is added to the
 * step before.
 */
const WORDS_A_STEP = 3;
/**
 * What happens within a sentence is a single step, because separate pictures of it would have other people and places.
 */
export function splitPromptIntoVideoSegments(text: string, max: number): string[] {
  // The lookbehind keeps the punctuation mark with its sentence, whereas a semicolon is dropped.
  const parts = text
    .replace(/\s+/g, ' ')
    .split(/(?<=[.!?…])["”’]?\s+|;\s+/)
    .map(part => part.trim())
    .filter(Boolean);
  const steps: string[] = [];
  for (const part of parts) {
    // Short sentences such as "Slow zoom in." belong to the previous step.
    const isShort = part.split(' ').length < WORDS_A_STEP || isOfCamera(part);
    // A short sentence at the very beginning has no step to join, so it starts one.
    if (steps.length && isShort) steps.push(`${steps.pop()} ${part}`);
    else steps.push(part);
  }
  // A camera instruction at the beginning describes what follows, so it is joined to the second
  // step.
  if (steps.length > 1 && isOfCamera(steps[0]!)) steps.splice(0, 2, `${steps[0]} ${steps[1]}`);
  // `Math.max` keeps at least one step. With a `max` of 0, the loop would otherwise go on merging
  // a single step with a neighbour that doesn't exist.
  while (steps.length > Math.max(1, max)) {
    // Starts at 1 because each step is merged into the one before it, which the first step lacks.
    // Of equally short steps, the earliest is taken.
    const shortest = steps.reduce((least, step, i) => (i && step.length < steps[least]!.length ? i : least), 1);
    // A comma is added only after a letter: "Then a girl waves" and "the storm ends." are joined
    // by one, but "at night." keeps its full stop.
    steps.splice(shortest - 1, 2, `${steps[shortest - 1]!.replace(/(?<=\p{L})$/u, ',')} ${steps[shortest]}`);
  }
  // A blank prompt has no parts and comes back unchanged, so the list is never empty.
  return steps.length ? steps : [text];
}

/** Matches camera instructions before a content, such as "the camera flies over"; only the content is drawn. */
const PASSED =
  /(^|[.,;!?]\s*)(?:(?:the|an?) )?(?:[\w-]+ ){0,3}?(?:camera|shot|drone|dolly|close[- ]?up|zoom|pan|tilt(?: up| down)?|flight|fly-?(?:through|over)|time[- ]?lapse|footage|view|pov)\b(?:(?<!pan|flight) of (?!(?:his|her|their|its) )(?=\w)|(?: (?!an? |the )[\w-]+){0,3}? (?:through|over|above|along|past|across|into|inside|around|of|on|onto|to|towards?|from|down|up) (?=(?:an?|the|some|two|three) ))/gi;

/**
 * Only at the start of a sentence, where the verb is an instruction: "Fly over the village"
 * becomes "the village", but "birds fly over the village" stays.
 */
const CAMERA_MOVEMENT_WITHOUT_NAME =
  /(^|[.;!?] )(?:fly|move|travel|glide|walk|flying|moving|travell?ing|gliding|walking) (?:through|over|along|across|into|past|down) (?=(?:an?|the|some) )/gi;

/**
 * Tells whether a sentence holds nothing but camera instructions. "Drone shot over a snowy
 * village" doesn't qualify, because `PASSED` finds content in it. The local `plain` hides the
 * function of the same name.
 */
const isOfCamera = (part: string) => {
  // In "falls asleep, camera zooms in", the rest of the sentence contains an action.
  const plain = part.replace(OF_CAMERA, '');
  // `PASSED` has the `g` flag, so `search` is used rather than `test`, whose result would depend
  // on earlier calls.
  return (
    plain.length < 60 &&
    plain.search(PASSED) < 0 &&
    /\b(camera|shot|zoom|pan|tilt|dolly|close-?up|cinematic|loop|seamless(ly)?|slow motion)\b/i.test(plain)
  );
};

/** Words about the film itself, such as "in slow motion" or "straight at the camera", which the artist would draw. */
const FILM_WORDS =
  /,? \b(?:(?:straight |right |directly |back )?(?:at|into|to|towards?|past|before|in front of|facing) (?:the |our )(?:camera|viewers?|lens)|(?:in )?(?:super |ultra |extreme )?(?:slow[- ]?mo(?:tion)?|fast[- ]motion|time[- ]?lapse)|(?:viewe?d?|seen|shot|filmed) from (?:the )?(?:high |far )?(?:above|below|behind|side|front|top)|(?:(?<=, )\w+ )?and (?:everything|all that|stuff)(?= *(?:$|[.,;])))\b/gi;
/**
 * "The camera follows a fox" becomes "a fox". This must happen before the general camera rule,
 * which would delete the fox along with the rest of the clause.
 */
const SHOWN_BY_CAMERA =
  /\b(?:the |an? )?(?:camera|drone)\b[^.,;]{0,40}? (?:follow|track|show|reveal|circle|find)s (?=(?:an?|the|two|three|some) )/gi;

/**
 * The first group is what remains: "steals a cookie from the jar" becomes "steals a cookie".
 */
const TAKEN_FROM =
  /(\b(?:steal|grab|snatch|tak)\w* (?:an?|the|some|two) [\w ]{2,20}?) (?:out of|from|off) (?:an?|the|his|her) (?:[\w-]{2,12} )?(?:jar|box|bag|pocket|table|tray|plate|shelf|basket|drawer|bowl|counter)\b/gi;

/** The artist would draw a thing that is thrown or a person who is slapped. */
const OWN_LIMBS =
  /(,? and )?\b(?:throw|slap)(?:s|p?ing) (?:up )?(?:his|her|their) (?:arms|hands|knees?)(?: up| in the air)?(,? and )?/gi;

/**
 * Only one of the two groups is filled, depending on the word order: "the fridge door" and "the
 * door of the fridge" both become "the fridge".
 */
const DOOR_OF_FURNITURE =
  /\b(?:the|an?|his|her|my) (?:(wardrobe|closet|cupboard|fridge|safe|cage|mailbox)(?:['’]?s)? doors?|doors? of (?:the|an?|his|her|my) (wardrobe|closet|cupboard|fridge|safe|cage|mailbox))\b/gi;

/** In "a wizard's hat falls off", the wizard must be visible, too. */
const WORN_THING_MOVES =
  /\b((?:an?|the|my) (?:[\w-]+ )?[\w-]+?)(?:['’]s|s['’]?) (hat|cap|helmet|wig|crown|mask|hood|cloak|cape|coat|veil) (?:\w+ly )?(?:falls?|flies|slips?|opens?|comes?|blows?|drops?|lifts?|slides?|pops?|tips?|floats?)\b[^,.;]{0,30}?(?=[,.;]|$| (?:and|but|while)\b)/gi;

/**
 * The outer group is needed because the text is inserted into longer patterns, where its
 * alternatives would otherwise split the whole expression.
 */
const ON_FIRE =
  '(?:(?:(?:is |are |goes )?on|catch(?:es|ing)?|caught) fire|alight|(?:burst(?:s|ing)?|go(?:es|ing)? up) in(?:to)? flames)';
const ON_HEAD = '(?:hats?|hair|beard|wig|moustache)';
/**
 * Has no `g` flag, so it can be tested repeatedly. "his hat catches fire" matches, but "his hat is
 * on fire" doesn't.
 */
export const HEAD_CATCHES_FIRE = new RegExp(`\\b${ON_HEAD} (?!is )${ON_FIRE}`, 'i');
/**
 * Captures the last letter of the owner, so that "the wizard's hat catches fire" can become "the
 * wizard with a fire on his head".
 */
const OWNED_HAT_BURNS = new RegExp(`(\\w)['’]s ${ON_HEAD} ${ON_FIRE}`, 'gi');
/**
 * Also swallows a failed attempt before the accident: "A cook tries to light a candle, but his
 * hair catches fire" becomes "A cook with a fire on his head".
 */
const HAT_BURNS = new RegExp(
  `(?: tries to [^,.;]{2,50}?)?,? (?:(?:and|but|when) )?(?:sets? |setting )?(his|her) (?:own )?${ON_HEAD} ${ON_FIRE}(?: instead)?`,
  'gi',
);
/**
 * The general case, "a house is on fire" to "a burning house". It has to run after the two
 * patterns for hats and hair, or "his hat catches fire" would end as "his burning hat".
 */
const THING_BURNS = new RegExp(`\\b(an?|the|his|her|my) ((?:[\\w-]{2,12} )?[\\w-]{3,12}) ${ON_FIRE}`, 'gi');

/** Falling snow is not removed, because it can be drawn. */
export const removeUndrawableText = (text: string) =>
  replaceQuotedSpeech(text, ' ')
    // The artist would draw a campfire beside the thing that burns.
    .replace(OWNED_HAT_BURNS, '$1 with a fire on his head')
    .replace(HAT_BURNS, ' with a fire on $1 head')
    .replace(
      /\bset(?:s|ting)? (?:an?|the|his|her) ((?:[\w-]{2,12} )?[\w-]{3,12}) (?:on fire|alight)/gi,
      'beside a burning $1',
    )
    .replace(THING_BURNS, '$1 burning $2')
    .replace(/^\s*once upon a time,?/i, '')
    .replace(OWN_LIMBS, (_, before?: string, after?: string) => (before && after ? before : ''))
    .replace(
      /\bkneel(?:s|ing)(?: down)?\b([^.;,]{0,40})(?:,| and|, and) (?:offer|giv|show|hand)(?:e?s|ing) ((?:his |the )?\w+) (?:an?|the) (?:\w+ )?ring\b/gi,
      'proposes to $2$1',
    )
    .replace(DOOR_OF_FURNITURE, (_, before?: string, after?: string) => `the ${before ?? after}`)
    .replace(WORN_THING_MOVES, '$1 with a $2')
    .replace(/\ban? (?:much |even )?(?:small|tini)er (?=\w)/gi, 'a tiny ')
    .replace(FILM_WORDS, '')
    .replace(/\b(?:an? )?(?:wide|long|full|establishing) shot of /gi, '')
    .replace(SHOWN_BY_CAMERA, '')
    // The picture shows the moment before a thing falls or hits another.
    .replace(/(?:,? and)? (?:crash|slam|smash|bump)(?:es|s|ing)? (?:in)?to (?=(?:an?|the|my) )/gi, ' next to ')
    .replace(
      / (?:knock|push|nudg|kick|tip|throw)\w* (?!(?:him|her|it|them|me) )(\w[\w ]{1,28}?) off ((?:(?:an?|the|my|his|her) )?\w+)/gi,
      (_, thing: string, place: string) => ` and ${addArticle(thing)} on ${addArticle(place)}`,
    )
    .replace(
      /^((?:(?:an?|the|my) )?(?:\w+ )?(?:cat|kitten|dog|puppy|monkey|parrot)) (?:knock|push|nudg|kick|tip)\w* (?:over|down) (?:(an?|the|my) )?(?=\w)/i,
      '$1 and a ',
    )
    // What is taken from a jar is held, and the jar stays where it is.
    .replace(TAKEN_FROM, '$1')
    .replace(/(?<![.!?;,]),? (?:and )?then,? /gi, ', ')
    .replace(PASSED, '$1')
    .replace(CAMERA_MOVEMENT_WITHOUT_NAME, '$1')
    // In "tilts down from the sky to a cowboy", only the cowboy is drawn.
    .replace(
      /(^|[.,;!?] ?)the (?:sky|clouds|moon|stars|ground) (?:down |up )?(?:to|onto|towards) (?=an? |the )/gi,
      '$1',
    )
    .replace(
      /\b(?:as|until|and|when|so(?: that)?) (?:we|you|the camera) (?:\w+ )?(?:sees?|finds?|discovers?|reveals?|pass(?:es)?)\b/gi,
      ',',
    )
    .replace(/(^|[.,;!?])\s*(?:the |a )?(?:[\w-]+ ){0,2}(?:camera|shot|close-?up|slow motion)\b[^.,;!?]*/gi, '$1')
    .replace(
      /(?:^|(?<=[.;] ))(?:an? )?(?:(?:very )?slow(?:ly)? )?(?:zoom|push|dolly)(?:s|es|ing)?(?: in)? (?:on|to|towards?|into|onto) (?=(?:an?|the|two|three) )(?![^.;,]{0,20}\b(?:face|eyes)\b)/gi,
      '',
    )
    .replace(
      /\b(?:slow(?:ly)? )?(?:(?:zoom|tilt|dolly)(?:s|ing)?|pan(?:s|ning)?(?= (?:left|right|up|down|across|over|to|slowly|around)\b)|(?:push|pull)(?:es|s|ing)?[ -](?:in|back|out|away)\b)(?! (?:an?|the|his|her|its|their|some|two|three|one|my)\b)[^.,;!?]*/gi,
      ' ',
    )
    .replace(/\s+/g, ' ')
    .replace(/(?<!\s)\s*[.,;](?:\s*[.,;])*/g, marks => marks.trim().at(-1)!)
    .trim() || text;
