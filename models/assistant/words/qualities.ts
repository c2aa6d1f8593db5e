/**
 * Groups of adjectives that exclude each other. A new adjective replaces only one of its own group, so short black hair
 * can become long black hair.
 */
export const mutuallyExclusiveAdjectives: readonly (readonly string[])[] = [
  'black brown red blonde blond grey gray white silver golden gold copper auburn ginger chestnut blue green hazel amber violet purple pink orange yellow turquoise dark pale light fair tanned olive brass bronze ash-brown silvery straw-coloured platinum jet-black raven brunette crimson scarlet beige colourful'.split(
    ' ',
  ),
  'shaved cropped short shoulder-length chin-length long waist-length'.split(' '),
  'curly straight wavy frizzy braided messy neat tidy greasy spiky tangled wild smooth matted silky permed plaited thinning thick bushy'.split(
    ' ',
  ),
  'big small large tiny huge little enormous narrow wide slim broad'.split(' '),
  'deep high hoarse soft loud quiet rough husky shrill'.split(' '),
  'wooden leather silk woollen wool cotton velvet steel iron stone'.split(' '),
  'friendly grim kind cold warm sad tired bright gentle stern cheerful open scarred'.split(' '),
];
/**
 * These words can stand before a colour and modify it, as in "dark brown" or "steel grey". Several
 * of them are also adjectives in mutuallyExclusiveAdjectives: "dark", "light" and "pale" sit in
 * its colour group, "deep" beside "high" and "hoarse", "steel" among the materials, "bright"
 * beside "gentle" and "stern". Membership here thus doesn't settle what a word means; the word
 * after it does. The list is a plain lower-case array, so input has to be lower-cased before it is
 * compared. Keep single spaces between the words, because a double space would add an empty entry.
 */
export const colourShadeWords = 'dark light pale bright deep ash icy sea steel sky'.split(' ');

/** Adjectives in ascending order, so that "longer hair" selects the next one. */
export const adjectiveScales: readonly (readonly string[])[] = [
  ['shaved', 'cropped', 'short', 'shoulder-length', 'long', 'very long', 'waist-length'],
];

/** Pairs of opposites; each side lists its synonyms. */
export const oppositeAdjectives: readonly (readonly [string, string])[] = [
  ['tall big large huge towering', 'short small tiny little petite'],
  ['fat plump heavy chubby stout round', 'thin slim slender skinny slight lean bony'],
  ['strong muscular burly sturdy tough athletic broad', 'weak frail feeble delicate sickly'],
  ['beautiful pretty handsome attractive good-looking lovely', 'ugly plain unattractive hideous'],
  [
    'friendly kind warm nice sweet caring gentle warm-hearted kind-hearted soft affectionate',
    'grumpy unfriendly mean cold rude gruff surly cruel harsh hostile bad-tempered cranky distant ruthless evil',
  ],
  [
    'confident self-confident outgoing bold self-assured talkative sociable extroverted open',
    'shy timid bashful quiet reserved insecure introverted withdrawn unsure',
  ],
  ['brave courageous fearless daring heroic', 'cowardly fearful timid anxious scared nervous'],
  ['clever smart intelligent wise bright brilliant sharp', 'stupid dumb foolish silly dim simple'],
  [
    'happy cheerful jolly merry sunny optimistic positive',
    'sad melancholic gloomy unhappy miserable depressed bitter pessimistic',
  ],
  ['funny witty humorous playful silly', 'serious humourless stern earnest dry'],
  [
    'calm patient relaxed composed easy-going',
    'nervous impatient hot-headed anxious restless angry short-tempered hot-tempered fiery aggressive',
  ],
  ['proud arrogant vain haughty conceited cocky', 'humble modest unassuming'],
  ['rich wealthy well-off', 'poor penniless broke'],
  ['honest sincere truthful trustworthy', 'dishonest lying sly deceitful sneaky cunning'],
  ['generous giving', 'greedy stingy selfish mean'],
  ['careful cautious', 'reckless careless wild rash impulsive'],
  ['hard-working diligent busy ambitious', 'lazy idle'],
  ['polite courteous well-mannered', 'rude impolite blunt'],
  ['tidy neat orderly organised', 'messy untidy chaotic scruffy'],
  ['mysterious secretive enigmatic', 'open candid'],
  ['elegant graceful stylish', 'clumsy awkward ungainly'],
  ['healthy fit', 'ill sick sickly'],
  ['sarcastic sardonic cynical snarky', 'sincere earnest'],
  ['loyal faithful', 'disloyal fickle'],
  ['dangerous scary frightening menacing threatening', 'harmless gentle'],
  ['stubborn headstrong', 'easy-going flexible'],
  ['curious nosy inquisitive', 'indifferent'],
  ['fast quick agile', 'slow sluggish'],
  ['married engaged', 'single unmarried divorced widowed'],
  ['famous well-known', 'unknown obscure'],
];

/** Adjectives that end in "e": "braver" comes from "brave", but "taller" from "tall". */
export const ADJECTIVES_ENDING_IN_E =
  /^(?:brav|nic|wis|pal|rud|wid|larg|strang|fierc|loos|cut|polit|simpl|gentl|humbl|nobl|whit|fin|lat|saf|rar|tam|san|dens|littl|sincer|blu|hug|purpl|idl|subtl|crud|sor|clos|bar|matur|remot|sever|ripe?|strict?e)$/;
