/*
 * Separates words that name a drawable thing from words that don't, finds people's names in a
 * prompt and adds articles or "or" to phrases. `isIgnorableWord` is the shared filter: the search
 * for an unknown noun and the search for names both drop what it accepts. What can be drawn isn't
 * decided here: the caller passes `isKnown` to the noun search, which returns at most one word per
 * phrase. Names are recognized by their capital letters and by the words around them, and are
 * returned in lower case.
 */
import { mensNames, womensNames } from '../language/firstNames';
import { isProperNoun } from '../language/hypernyms';
import { findWordMeanings } from '../language/meanings';
import { wordClassFrequenciesOf } from '../language/wordClasses';
import type { PromptPhrase } from './phrase';

/**
 * Splits at any white space, so an entry can't hold two words: "sci fi" becomes "sci" and "fi",
 * and each then matches alone. A word that is listed twice counts once.
 */
const set = (text: string) => new Set(text.trim().split(/\s+/));

/**
 * `isIgnorableWord` also looks here after cutting a final "s", so "menu" covers "menus". A plural
 * with another spelling, such as "feet", needs its own entry.
 */
const NON_VISUAL_WORDS = set(`
  crater dinner lunch supper water circle shift needle movie layer layers panel bubble text menu everybody everyone crowd audience shade flour uniform reflection
  clay felt wool plasticine origami
  round square oval
  perching headborne slung backborne backheld adjacent
  polaroid sepia border saturation exposure zoom square
  during nook corner spot area duel landing trunk porch bamboo wheat yarn syrup cream grown cozy cosy abstract stack heap herd flock pack school swarm bowl back
  picture image photo photograph photography painting drawing sketch illustration art artwork artist artstation render rendering
  portrait closeup close shot view angle perspective lens camera style styles aesthetic design concept character background foreground backdrop
  wallpaper poster cover logo icon banner scene scenery scenes landscape composition frame masterpiece quality resolution detail details
  lighting light lights shadow shadows reflection reflections glow bokeh blur focus depth field contrast exposure colour color colours colors
  palette tone tones hue texture textures pattern gradient atmosphere mood vibe vibes feeling feel ambience ambiance theme k hd uhd hdr dslr
  octane unreal engine blender cgi anime manga cartoon comic pixar ghibli disney watercolor watercolour oil acrylic ink pencil charcoal pastel
  pixel vector lineart realism realistic photorealism hyperrealism surrealism impressionism minimalism baroque gothic steampunk cyberpunk noir
  kodak fuji nikon canon sony film grain vintage retro fantasy scifi sci fi horror fairytale fairy tale story
  award winning contest trending best top ultra super hyper extremely highly very quite rather really so too just only almost much more less most
  lot lots bit little piece slice glass bunch pile group pair plate set kind sort type part side middle center centre front end edge top bottom
  left right corner distance horizon air sky day time moment year years century day days night evening morning hour today season seasons
  world life love beauty magic power energy nature elements element item items thing things something anything everything nothing stuff object
  way place somewhere ground floor surface space room shape shapes line lines form size height width age name number color
  body hand hands arm arms leg legs foot feet finger fingers head shoulder shoulders chest back neck lap knee knees eyebrow eyebrows brow mouth ear tail paw paws beak waist wrist roof soot dirt mud smoky faraway hundreds thousands dozens millions countless ceiling country puddle cobblestone board nose glass pose posture gesture expression look gaze stare
  spell spells trick joke song party fun company work job task idea dream dreams imagination memory hope fear anger joy happiness sadness peace chaos war battle adventure journey quest
  summer winter spring autumn fall sunset sunrise dusk dawn weather warmth heat cold wind breeze smoke steam mist haze dust sunshine sunlight moonlight
  background details scenery wide tall high low big large small tiny huge giant gigantic massive enormous mini miniature
`);
/**
 * These must match exactly, so "sit" doesn't cover "sits". An entry has two effects: the word is
 * ignorable, and in `findUnknownNoun` it can end the noun before it.
 */
const DEEDS = set(`
  last first secret lost brave final next single
  late early is are was be being been am do does did done has have had get gets got go goes went make makes made take takes took give gives gave
  brighter darker warmer colder cooler sharper softer lighter clearer bigger smaller longer shorter taller better worse nicer closer
  turn turns change changes convert transform replace swap add crop cut set put keep use try start stop help come comes leave leaves open
  show shows showing create generate draw paint imagine depict want wants need needs please let stand stands sit sits lie lies run runs walk walks
  hold holds wear wears look looks see sees play plays eat eats drink drinks read reads fly flies swim swims sleep sleeps fight fights dance dances
  ride rides drive drives smile smiles laugh laughs cry cries sing sings jump jumps climb climbs wait waits watch watches hug hugs kiss kisses
  cook cooks write writes fall falls rise rises shine shines burn burns grow grows land lands hunt hunts chase chases carry carries lean leans
  reflects reflect glows shines hangs leads grows drips floats spills surrounds surround covers cover fills fill
  can could will would should must may might up down out off away together alone here there now again still ever never always around about
  one two three four five six seven eight nine ten many several few some all both each every other others another same different
  full half whole empty open closed new old young good bad nice great cool awesome epic cute pretty beautiful lovely ugly dark bright deep soft
  hard rough smooth warm cold hot wet dry clean dirty rich poor strong weak fast slow quiet loud sharp clear simple plain fancy elegant
  magic mystic royal ancient modern medieval futuristic abandoned overgrown torn haunted mysterious strange weird funny silly crazy scary creepy evil wild tame
  sweet fresh ripe juicy tasty golden wooden metal stone glass paper plastic leather silk velvet stained rusty broken
  white black red green blue yellow brown pink purple orange grey gray
  soviet russian german french spanish japanese chinese american british english italian greek roman egyptian indian african european asian nordic celtic
  male female human humanoid anthropomorphic chubby fat thin slim skinny muscular fluffy furry tiny baby adult teen teenage
  like than then if because when how why what please no not yes ok it its ll re ve don t s
`);
/**
 * Endings of adjectives, adverbs, verb forms and abstract nouns catch words that aren't listed, as
 * "ful" does in "cheerful".
 */
const QUALITIES =
  /(?:ly|ful|ous|less|ish|ness|ism|ity|able|ible|ive|ed|ing|est|ic|ical|esque|ance|ence|ward|wards|like)$/;
/**
 * Nouns that would be ignored because of their ending, as "bed" ends in "ed". Plurals such as
 * "rings" need no entry, since the final "s" already keeps the ending from matching.
 */
const NO_QUALITY =
  /^(?:bed|shed|sled|weed|seed|string|wing|swing|ring|king|building|music|mosaic|pudding|wedding|clothing|helicopter)$/;

/**
 * Expects lower case, like the lists. The length rule drops short words that begin with a letter,
 * such as "tv", but lets "4k" pass.
 */
export const isIgnorableWord = (word: string) =>
  NON_VISUAL_WORDS.has(word) ||
  NON_VISUAL_WORDS.has(word.replace(/s$/, '')) ||
  DEEDS.has(word) ||
  /['’]/.test(word) ||
  (word.length < 3 && /^[a-z]/.test(word)) ||
  (QUALITIES.test(word) && !NO_QUALITY.test(word) && !isNounEndingInIng(word));

/**
 * The word must be counted as a noun and never as a verb. Without any counts both default to 0, so
 * the word is not a noun here and stays ignorable.
 */
export const isNounEndingInIng = (word: string) => {
  const { noun = 0, verb = 0 } = wordClassFrequenciesOf(word);
  return /ing$/.test(word) && !/ying$/.test(word) && noun > 0 && verb === 0;
};

/**
 * One such token makes the whole phrase a style, as in "soft light". Tokens are compared whole, so
 * "lighthouse" doesn't count.
 */
export const isStylePhrase = (tokens: string[]) =>
  tokens.some(token => /^(?:hyper|light|lights|lighting|glow|lens|ink|film)$/.test(token));

const ARTICLES = set('a an the this that these those some my his her their its your our');
/**
 * After one of these words, a phrase further on in the prompt is searched, too. Without one, it
 * must be the first phrase, have an article or look like a plural in a list.
 */
const LEADING = set('a an with holding and of wearing on in under beside near');

export function findUnknownNoun(
  { tokens, opens, after }: PromptPhrase,
  isFirst: boolean,
  isKnown: (token: string) => boolean,
): string[] {
  // The phrase already holds something drawable, so only a second thing after an unknown "-ing"
  // word can be missing. Known colours and numbers don't count as drawable, or the unknown noun in
  // "red zither" would be overlooked.
  if (tokens.some(token => isKnown(token) && !isIgnorableWord(token) && !isShade(token))) {
    // In "knight juggling zithers", with "juggling" unknown, the index is 1 and `rest` is
    // "zithers". Without such a word the index is -1, so `rest` is the whole phrase, which the
    // comparison of lengths below rejects.
    const rest = tokens.slice(
      tokens.findIndex((token, i) => i > 0 && /\p{L}{2}ing$/u.test(token) && !isKnown(token)) + 1,
    );
    // Undefined if the "-ing" word ends the phrase. The test of `rest.length` comes first and
    // keeps it from reaching `isIgnorableWord`.
    const last = rest.at(-1)!;
    const isOther = rest.length > 0 && rest.length < tokens.length && !rest.some(isKnown) && !isIgnorableWord(last);
    return isOther ? [last] : [];
  }
  const hasArticle = opens.some(word => ARTICLES.has(word));
  // Nouns in a list must be drawn, as in "lemons, ferns".
  const isListed = after === ',' && !opens.length && tokens.length < 4 && /[^siu]s$/.test(tokens.at(-1)!);
  if (!isFirst && !hasArticle && !isListed && !opens.some(word => LEADING.has(word))) return [];
  // A deed ends the noun: in "zither glowing softly" it is at 1, so the thing is "zither". After
  // an ignorable word it is just another adjective: in "tiny red zither", "red" doesn't cut the
  // phrase, and the last token is the thing.
  const deed = tokens.findIndex(
    (token, i) => i > 0 && (DEEDS.has(token) || /(?:ing|ed|ly)$/.test(token)) && !isIgnorableWord(tokens[i - 1]!),
  );
  const thing = (deed > 0 ? tokens.slice(0, deed) : tokens).at(-1)!;
  return isIgnorableWord(thing) || isKnown(thing) ? [] : [thing];
}

/**
 * A known adjective that is neither here nor ignorable makes its phrase count as drawable, and an
 * unknown noun beside it isn't reported.
 */
const isShade = (token: string) =>
  /^(?:red|scarlet|crimson|orange|copper|amber|yellow|golden|green|emerald|olive|teal|turquoise|blue|navy|purple|violet|pink|brown|bronze|white|silver|grey|gray|black|long|short|wild|loose|curly|old|elderly|ancient|happy|sad|angry|serious|curious|lonely|gentle|warm|calm|dark|bright|tan|fair|pale|light|magic|magical|glowing|enchanted|burning|simple|plain|neon|neat|bald|two|three|both|pair|many|several)$/.test(
    token,
  );

/**
 * These are stems, because `FIRST` lets more lower-case letters follow: "smil" matches "smiles"
 * and "smiling". After "and" a capital is needed, as in "Ada and Ben".
 */
const DEED =
  '(?:is|was|and\\s+\\p{Lu}|stand|sit|walk|run|smil|look|hold|wear|read|sleep|danc|fight|rid|cry|laugh|lean|pos)';
/** Two capitalized unknown words in a row are a full name, as in "Ada Vane with a lamp". */
const BOTH = /^\s*(\p{Lu}\p{Ll}+)\s+(\p{Lu}\p{Ll}+)\s+(?:with|in|on|at|as|by)\b/u;
/** Descriptions that follow a name, as in "Lyra, silver hair, leather armour". */
const LOOKS =
  '(?:\\s*[,:(–-])(?=[^.;]{0,90}\\b(?:hair|haired|eyes|eyed|skin|beard|freckles|scars?|armou?r|cloak|robes?|dress|coat|jacket|hoodie|uniform|years? old)\\b)';
const WORDS_BEFORE_NAME =
  '(?:(?:[Aa]n? |[Tt]he )?(?:[Pp]ortrait|[Pp]icture|[Dd]rawing|[Pp]ainting|[Ii]llustration|[Ss]ketch) of )?';
/**
 * A surname is matched but not captured: "Lyra Vane, a ranger" gives "Lyra", because a comma and
 * an article follow.
 */
const FIRST = new RegExp(
  `^\\s*${WORDS_BEFORE_NAME}(\\p{Lu}\\p{Ll}+)(?:\\s+\\p{Lu}\\p{Ll}+)?(?:,\\s+(?:an?|the)\\b|\\s+${DEED}\\p{Ll}*\\b|${LOOKS})`,
  'u',
);

/**
 * Weaker evidence than `FIRST`, since "Dragons flying" fits as well. That is why `findNamesInText`
 * checks the word with `isThing`.
 */
const DOING = new RegExp(`^\\s*${WORDS_BEFORE_NAME}(\\p{Lu}\\p{Ll}+)\\s+\\p{L}{2,12}ing\\b`, 'u');

/**
 * A name in just one of the two lists is decided by that list; in both or in neither, its ending
 * decides.
 */
export const isFemaleName = (name: string) =>
  womensNames.has(name) !== mensNames.has(name) ? womensNames.has(name) : endsAsHers(name);
/**
 * Needs lower case: "luca" ends in "a" but is an exception, which "Luca" wouldn't match.
 */
const endsAsHers = (name: string) =>
  /(?:a|ia|lde|elle|ette|ine|lyn|ynn|een|eth|ice|ie|is|iel|aya|rose|wen|ith|ane|ary|ily|ucy|my)$/.test(name) &&
  !/^(?:luca|joshua|ezra|noah|elia|nikita|sasha|misha|andrea|jamie|charlie|archie|louis|francis|chris|boris|denis|dennis|travis|elvis|ellis|lewis|daniel|gabriel|nathaniel|ariel|kenneth|seth|gareth|keith|shane|jeremy|tommy|jimmy|timmy|sammy|gary|barry|harry|attila|zane|duane|dane|bane)$/.test(
    name,
  );

/**
 * One common noun meaning with a field is enough. A word without meanings isn't a thing, so it can
 * still be a name.
 */
const isThing = (word: string) =>
  findWordMeanings(word).some(({ kind, field, at }) => kind === 'noun' && field && !isProperNoun(word, at));

/** `first` is the subject of the prompt. */
export function findNamesInText(text: string): { first?: string; second?: string; all: Set<string> } {
  const words = text.match(/\p{L}[\p{L}'’]*/gu) ?? [];
  const large = words.filter(word => /^\p{Lu}/u.test(word));
  // If most words are capitalized, as in titles, capital letters don't mark names.
  if (large.length > 1 && large.length > words.length * 0.5) return { all: new Set() };
  // Words that start a sentence or follow a colon are left out, since their capital proves
  // nothing.
  const all = new Set(
    [...text.matchAll(/\b(?=\p{Lu})(?<![.!?:]\s*|^\s*)\p{Lu}\p{Ll}+/gu)].map(([word]) => word.toLowerCase()),
  );
  const [, one = '', two = ''] = BOTH.exec(text) ?? [];
  const doer = DOING.exec(text)?.[1] ?? '';
  // The most certain pattern comes first: `FIRST`, then a full name, then a word before "-ing"
  // that isn't a thing.
  const first = (FIRST.exec(text)?.[1] ?? (one || (isThing(doer.toLowerCase()) ? '' : doer))).toLowerCase();
  // An ignorable word in either place speaks against a person: "Marble Sky at noon" has "sky"
  // second, so only `all` is returned. "x-ray" isn't ignorable, so a missing second name doesn't
  // reject the first.
  if (!first || isIgnorableWord(first) || isIgnorableWord(two.toLowerCase() || 'x-ray')) return { all };
  // The subject usually starts the prompt, where the search for `all` skips it, so it is added
  // here.
  return { first, second: two.toLowerCase() || undefined, all: all.add(first) };
}

/**
 * Only a word with a single capital at its start is changed, so "Owl in a tree" becomes "an owl in
 * a tree", but "UFO" keeps its letters.
 */
export function addArticle(phrase: string) {
  const [first = ''] = phrase.split(' ');
  const thing = /^\p{Lu}\p{Ll}*$/u.test(first) ? first.toLowerCase() + phrase.slice(first.length) : phrase;
  if (
    /^(?:an?|the|anything|one|two|three|somebody|eine?|una?|une|der|die|das|el|la|le|my|your|his|her|no) /.test(thing)
  )
    return thing;
  // The words before the first preposition or "-ing" word decide about the plural: "owls in a
  // tree" is cut to "owls" and gets no article. "glass" and "cactus" count as singular.
  const [head = ''] = thing.split(
    / (?=(?:of|with|on|in|at|over|for|who|that|which|is|are|shaped|made|built|\w+ing)\b)/,
  );
  // The spelling stands for the sound, with exceptions for "u": "an umbrella", but "a unicorn".
  return /[^su]s$/.test(head) ? thing : `${/^(?:[aeio]|u(?!ni|se|su|ti))/.test(thing) ? 'an' : 'a'} ${thing}`;
}

export const joinWithOr = (things: string[]) =>
  things.length > 1 ? `${things.slice(0, -1).join(', ')} or ${things.at(-1)}` : (things[0] ?? '');
