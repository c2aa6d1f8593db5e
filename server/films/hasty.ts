/*
 * Rewrites a hurriedly typed wish, step by step, into plainer English that says who does what. A
 * step is a pattern with either a fixed replacement, handed to retold in the tables, or a function
 * that looks words up in people, forms or drawnAs and gives the match back unchanged when they
 * don't fit. The steps run in a fixed order, and later ones read what earlier ones wrote. The
 * patterns are built once, when the module loads, and several are put together from shared strings
 * of alternatives.
 */
import { drawnAs } from '../drawing/reading';
import { isKnownWord } from '../drawing/reading/naming';
import { people } from '../drawing/words';
import { retold } from '../language/filled';
import { byOneOf } from '../language/inflect';
import { isAlive } from './doers';
import { forms } from './verbs';

/** What people type in a hurry, put as it is written. */

const PARTS =
  'mum|mom|dad|father|wife|husband|son|daughter|tail|nose|ears?|head|hat|paws?|foot|feet|toes?|hands?|arms?|legs?|back|shoulders?|lap|face|hair|plate|bed|door|house|car|mother|friends?|bike|wings?|mouth|pocket|room|phone|shoes?|diary|grave|eyes?|scarf|coat|dress|crown';
/** "Gets punched": by somebody. */
const SUFFERED: readonly (readonly [RegExp, string])[] = (
  [
    ['punched', 'punches'],
    ['slapped', 'slaps'],
    ['kicked', 'kicks'],
    ['stabbed', 'stabs'],
    ['kissed', 'kisses'],
    ['hugged', 'hugs'],
  ] as const
).map(([done, does]) => [
  new RegExp(
    `\\b((?:an?|the|my|his|her|one) (?:[\\p{L}-]{2,12} )?[\\p{L}-]{2,14}) (?:gets?|is) ${done}\\b(?! by)(?: (?:in|on) (?:the|his|her) (?:face|head|nose|stomach|belly|back|cheek|butt|shin))?`,
    'giu',
  ),
  `a man ${does} $1`,
]);
/** "The cats tail" */
const OWNED = new RegExp(
  `\\b((?:an?|the|my|his|her|their|our|its) (?:[\\p{L}-]{2,14} )?(\\p{L}{2,14}))s (?=(${PARTS}|[\\p{L}-]{3,14})\\b)`,
  'giu',
);

/** "My dog Biscuit": nobody bakes him. */
const PET =
  /\b(my|our|his|her|their|the) (\p{L}{3,12}) (\p{Lu}\p{L}{2,12}\b|\p{Ll}{4,12}(?= (?:as|is|who|and me|and i)\b))/gu;
/**
 * The name goes only if it could be drawn as something itself and the noun is alive; otherwise the
 * words stay. With “biscuit” drawable, “my dog Biscuit” becomes “a dog”, while “her dog Biscuit”
 * becomes “her dog”.
 */
const called = (all: string, whose: string, noun: string, name: string) =>
  isAlive(drawnAs(noun) ?? '') && drawnAs(name.toLowerCase())
    ? `${/^(?:my|our|the)$/i.test(whose) ? 'a' : whose} ${noun}`
    : all;

/**
 * Alternatives without a group around them: a pattern built from this has to put them in one, as
 * EYED does.
 */
const COLOURS = 'red|blue|green|pink|purple|violet|golden|orange';
/** As it is drawn, that is a colour. */
const MATERIALS = [
  ['ice|glass|crystal', 'iceblue'],
  ['gold', 'golden'],
  ['stone|metal|steel|iron|silver', 'grey'],
  ['wood|chocolate|mud|leather', 'brown'],
  ['snow|paper|bones?|marble', 'white'],
] as const;
/** Whoever wins on one of these passes somebody else on another. */
const RACED = [
  ['motor ?(?:bike|cycle)', 'motorcycle'],
  ['(?:push)?bike|bicycle|cycling|cycle', 'bicycle'],
  ['horse|pony', 'horse'],
  ['scooter|moped', 'scooter'],
] as const;
/**
 * Ends in the space before the next word, so that the kind of race can follow directly: “wins ”,
 * “won the ” and “winning the big ” all match. The mounted races and RUNNER share it, so a change
 * here reaches both.
 */
const WINS = '\\bw[io]n(?:s|ning)? (?:(?:an?|the|his|her|my|their) )?(?:(?:big|last|great|first|final|annual|local) )?';
/**
 * A row is a pattern and what takes its place; an empty text drops the match. “Five chairs have
 * dust on them” gives “Five dusty chairs”, as $3 is “dust” and a y follows it. Narrow rows stand
 * before wide ones: “dad teaches his son to ride a bike” fits the riding row, which gives “his son
 * rides a bike and dad claps”, but also the later row for any deed, which would give “dad and his
 * son ride a bike”. Keep that order when adding rows.
 */
const TYPED: readonly (readonly [RegExp, string])[] = [
  ...RACED.map(([said, mount]): [RegExp, string] => [
    new RegExp(`${WINS}(?:${said})[- ]?rac(?:e|ing)\\b`, 'giu'),
    `rides a ${mount} along the racetrack past a man on a ${mount} and cheers`,
  ]),
  // Streets have names that nobody else needs.
  [
    /\b(in|on|up|down|along|through|across|of) (?:\p{Lu}\p{Ll}+ ){1,2}(?:Row|Street|Road|Avenue|Boulevard)\b/gu,
    '$1 the street',
  ],
  [/\b(in|on|up|down|along|through|across|of) (?:\p{Lu}\p{Ll}+ ){1,2}(?:Lane|Alley|Mews)\b/gu, '$1 the lane'],
  // "Five chairs have dust on them"
  [
    /\b((?:an?|the|one|two|three|four|five|six|all) (?:[\p{L}-]{2,12} )?)(\p{L}{3,12}) (?:has|have|with) (?:some |a lot of )?(dust|snow|moss|rust|frost) (?:all )?(?:on|over) (?:it|them)(?=$|[.,;!])/giu,
    '$1$3y $2',
  ],
  [/\bthru\b/gi, 'through'],
  [/\bbusses\b/gi, 'buses'],
  [/\bslow[- ]?mo(?:tion)?\b(?=( \p{L})?)/giu, 'slow motion'],
  [
    /(?:,| as| in)? (?:an? )?(?:(?:time|hyper)[- ]?lapse(?: video| shot)?|sped up|speeded up|fast forward)(?=$|[.,;])/gi,
    '',
  ],
  [/\bfinaly\b/gi, 'finally'],
  // "Laughs so hard that he falls": what comes of it is seen.
  [
    / so (?:hard|much|loud|loudly|fast|badly|long|high|far|good|well)(?: that)? (?=(?:he|she|it|they|the|his|her|its|an?|everybody|everyone) )/gi,
    ' and ',
  ],
  [/\b(my|his|her|their|our|your|an?|the) (?:nan|nanna|gran)\b/gi, '$1 grandmother'],
  [/\b(in|into|from|at) there (?=(?:kitchen|house|garden|car|bed|bedroom|room|flat)\b)/gi, '$1 their '],
  // They are seen as they were then.
  [
    /\b(?:my )?(?:grandpa|grandfather|granddad|dad|father)\b(?=[^.]{0,60}\bwhen (?:he|they) (?:was|were) (?:still |both )?(?:very )?young\b)/gi,
    'a young man',
  ],
  [
    /\b(?:my )?(?:grandma|grandmother|granny|mom|mum|mother)\b(?=[^.]{0,60}\bwhen (?:she|they) (?:was|were) (?:still |both )?(?:very )?young\b)/gi,
    'a young woman',
  ],
  [
    /,? (?:back )?when (?:he|she|they|we|i) (?:was|were) (?:still |both )?(?:very )?(?:young|little|kids|children|alive)\b,?/gi,
    '',
  ],
  [
    / (?:for once|once again|as usual|as always|like always|for no reason|by accident|on purpose|in real life|at last)(?=$|[,.;!]| (?:and|while|in|on)\b)/gi,
    '',
  ],
  [/(?<=\b(?:run|walk|jump|crash|danc|rid|driv)(?:s|es|ing|ning)?|\bfl(?:y|ies|ying)) threw\b/gi, ' through'],
  [/\bspag+h?et+i+\b/gi, 'spaghetti'],
  [/\b(?:an? )?time[- ]?lapse of (?=(?:an?|the|my) (?:[\w-]{2,12} )?[\w-]{2,12} grow)/gi, ''],
  [/(?<=\p{L}) (?:'n'?|n|&) (?=\p{L})/gu, ' and '],
  [/\b(?:an? )?bird['’]?s[- ]eye(?: view| shot)?(?: of| on| over)? /gi, 'from above: '],
  // Whoever stays in on such a day hears the rain.
  [
    /(^|[,.;] ?)(?:an? |on an? )?(?:(?:cozy|cosy|lazy|quiet|calm) )?rainy (?:day|night|evening|afternoon|morning)s?(?:,| -|:)? (?=(?:an?|the|two|my) )(?=[^.]{0,80}\b(?:read|knit|drink|sleep|nap|cook|bak|writ|draw|paint|cuddl|play|stud|sit)(?:s|es|ing|ting|e)?\b)/gi,
    '$1rain falls outside, ',
  ],
  // Years that only pass aren't done by anybody.
  [
    /(?:,| and| then|, and|, then) (?:(?:waits?|after) )?(?:for )?(?:many|some|several|a few|hundreds of|ten|twenty|fifty) (?:long )?(?:years|days|months|weeks|hours)(?: later| pass(?:es)?| go by)?(?=$|[,.;]| and )/gi,
    '',
  ],
  // Whoever is waited for isn't there.
  [/\b(wait(?:s|ing)?) for (?:him|her|them|someone|somebody|love)\b/gi, '$1'],
  [/\b(?:me|myself|you|yourself) as (?=an? )/gi, ''],
  [/\bseal(?:s|ing)? (?=(?:it|the|an?) ?(?:letter|envelope|scroll)?\b)/gi, 'closes '],
  // Whoever falls silent looks.
  [
    /\bstop(?:s|ping)? (?:talking|speaking|laughing|singing|whispering|arguing|chatting|eating|drinking)\b/gi,
    'looks up',
  ],
  [/\bto work(?= *(?:$|[,.;]| and | then ))/gi, 'to the office'],
  [/\bto school(?= *(?:$|[,.;]| and | then ))/gi, 'to the school'],
  // "My grandma and me": both do it.
  [/\b(my [\p{L}-]{2,14}) and (?:me|i|myself)\b/giu, '$1 and a person'],
  [/(?:,| but| and) (?:nobody|no one|no-one) \p{L}{2,12}[^,.;]{0,24}(?=$|[,.;])/giu, ''],
  // What doesn't happen isn't seen, but for a reflection that doesn't do what it has to.
  [
    /(?:,| but| and|, but|, and) (?:he|she|it|they|nobody|no one|(?:the|an?|his|her) (?!reflection)[\p{L}-]{2,14}) (?:(?:never|does(?:n['’]?t| not)|do(?:n['’]?t| not)|won['’]?t|can(?:['’]?t|not)) )\p{L}{2,14}(?: back| out| home| in| up)?(?=$|[,.;]| and )/giu,
    '',
  ],
  // Whoever learns to ride does so alone.
  [
    /\b((?:an?|the|his|her|my) [\p{L}-]{2,14}|\p{L}{3,10}) (?:shows?|teach(?:es)?|helps?) ((?:his|her|the|an?|my|their) (?:[\p{L}-]{2,14} )?[\p{L}-]{2,14}) (?:how )?to (ride|drive|skate|ski|surf) ([^,.;]{2,30})/giu,
    '$2 $3s $4 and $1 claps',
  ],
  // Whoever shows how it is done does it, too.
  [
    /\b(?:shows?|teach(?:es)?) ((?:his|her|the|an?|my|their) [\p{L}-]{2,14}(?: [\p{L}-]{2,14})?) how to fish\b/giu,
    'and $1 catch a fish',
  ],
  [
    /\b(?:shows?|teach(?:es)?) ((?:his|her|the|an?|my|their) (?:(?!how\b)[\p{L}-]{2,14} )?(?!how\b)[\p{L}-]{2,14}) (?:how )?to (?=\p{L}{3})/giu,
    'and $1 ',
  ],
  // Where a place ends is in it.
  [/ (?:at|in) the (?:very |far )?end(?= *(?:$|[,.;]| (?:and|while|then|as) ))/gi, ''],
  // Which birthday it is stands on no cake.
  [/\b\d{1,3}(?:st|nd|rd|th) (?=birthday|anniversary|wedding)/gi, ''],
  // "Gets down on one knee"
  [
    /\b(?:gets?|goes|drops?|going|getting|falls?|sinks?) (?:down )?(?:on|onto|to) (?:one|his|her|a|bended) knees?\b/gi,
    'kneels down',
  ],
  [/\btak(?:es|ing) a knee\b/gi, 'kneels down'],
  [/\b(?:church|bell) (?:tower|steeple)\b|\bsteeple\b/gi, 'church'],
  [
    /\bskip(s|ping)? (?:an? |some |flat )*(?:stones?|rocks?|pebbles?) (?:on|across|over|in|into) /gi,
    'throw$1 a pebble into ',
  ],
  // Water does that to them.
  [
    /\b((?:an?|the|my|his|her|their) (?:[\p{L}-]{2,12} )?[\p{L}-]{2,14}) gets? (?:all |soaking |completely |totally )?(?:wet|soaked|splashed)\b/giu,
    'water splashes $1',
  ],
  [/,? (?:and )?(?:all |soaking |dripping |completely |totally ){1,2}wet\b(?= *(?:$|[,.;]| and ))/gi, ''],
  // Somebody throws it.
  [
    /\b((?:an?|the|my|his|her) (?:[\p{L}-]{2,12} )?[\p{L}-]{2,14}) gets? (?:hit (?:by|with) )?(an?) (pie|cake|snowball|ball|egg|tomato|pillow|shoe|fish) (?:right )?in (?:the|his|her) (?:face|head)\b/giu,
    'a boy throws $2 $3 at $1',
  ],
  [
    /\b(?:scor(?:es?|ing)|shoots?|makes?) (?:an?|the|the winning|a last-minute) goal\b/gi,
    'kicks a ball into a soccergoal',
  ],
  [/\b(walks?|walking) the plank\b/gi, '$1 along the shipdeck'],
  // "Reads his daughter a bedtime story"
  [
    /\b(reads?|reading) ((?:his|her|the|an?|their|my) [\p{L}-]{2,14}|him|her|them) (?:an?|the|some) (?:[\p{L}-]{2,12} )?(?:story|stories|book|fairytale|fairy tale|tale|poem)\b/giu,
    '$1 a book to $2',
  ],
  [
    /\b(an?|the) ((?:[\p{L}-]{2,14} )?(?:lighthouse|castle|palace|house|tower|church|city)) made (?:entirely |completely )?(?:out )?of (?:pure |solid )?ice\b/giu,
    '$1 iceblue $2 in the snow',
  ],
  ...MATERIALS.map(([of, colour]): [RegExp, string] => [
    new RegExp(
      `\\b(an?|the) ((?:[\\p{L}-]{2,14} )?[\\p{L}-]{2,14}) (?:that is |which is )?made (?:entirely |completely )?(?:out )?of (?:pure |solid )?(?:${of})(?![\\p{L}-])`,
      'giu',
    ),
    `$1 ${colour} $2`,
  ]),
  // Whatever is made of light shines.
  [
    /\b(an?|the) ((?:[\p{L}-]{2,14} ){0,3}?[\p{L}-]{2,14}) made (?:out )?of (?:pure |golden |blue |white )?(?:light|fire|energy|magic|stars?)\b/giu,
    '$1 glowing $2',
  ],
];

/** "Black wolf gold eyes huge moon" */
const EYED = new RegExp(
  `(^|[.,;!] ?)((?:[\\p{L}-]{3,12} )?(\\p{L}{3,12})) ((?:${COLOURS}|gold|yellow|white|black|glowing) (?:eyes|fur|hair|wings|scales)),? (?=\\p{L})`,
  'iu',
);
/**
 * “Black wolf gold eyes huge moon” gives “a Black wolf with gold eyes, huge moon” if a wolf is
 * drawn as something alive. The text in before was consumed by the match and has to be put back.
 * EYED has no g flag, so only its first match in a wish is changed.
 */
const eyed = (all: string, before: string, who: string, noun: string, looks: string) =>
  isAlive(drawnAs(noun.toLowerCase()) ?? '') ? `${before}a ${who} with ${looks}, ` : all;

/**
 * One such word anywhere marks the wish as written out, and articled then adds nothing. A g flag
 * would make test remember its position from one wish to the next.
 */
const DETERMINED = /\b(?:an?|the|his|her|my|your|our|their|its|two|three|four|five|some|many)\b/i;
/**
 * Somebody is looked for at the start, after a comma, a semicolon or “and”, and after a word in a
 * single s, as verbs like “kisses” end. In “prince kisses sleeping princess” the second match is
 * “es sleeping princess”, which becomes “es a sleeping princess”. articled passes over plurals by
 * the same single s, which spares “princess”, and picks “an” by the adjective if there is one: “an
 * evil wizard”.
 */
const SOMEBODY =
  /(^|[,;] |\band |[^s]s )((?:\p{L}{3,12}ing |sad |old |young |little |angry |evil |lonely )?)(\p{L}{3,14})(?=$|[,.; ])/giu;
/** "Prince kisses sleeping princess": as headlines are written. */
const articled = (wish: string) =>
  DETERMINED.test(wish)
    ? wish
    : wish.replace(SOMEBODY, (all, before: string, how: string, noun: string) =>
        people.has(noun.toLowerCase()) && !/[^s]s$/i.test(noun) && !KIN.test(noun)
          ? `${before}${/^[aeiou]/i.test(how || noun) ? 'an' : 'a'} ${how}${noun}`
          : all,
      );
/** Whoever wins on foot has somebody behind them. */
const RUNNER = new RegExp(
  `(^\\W{0,3}|[.,;!] ?)((?:(?:an?|the|my|his|her) )?(?:\\p{L}{3,12} )??(\\p{L}{3,14})) ${WINS}(?:running |foot )?race\\b`,
  'giu',
);
/**
 * In “a girl wins the race” who is “a girl” and noun is “girl”, the word right before the verb.
 * Only a noun in people gets a pursuer.
 */
const outrun = (all: string, lead: string, who: string, noun: string) =>
  people.has(noun.toLowerCase()) ? `${lead}a man chases ${who} along the racetrack and ${who} cheers` : all;

/**
 * These take no article, even where people has them, so that “dad hugs mom” stays as it is.
 */
const KIN = /^(?:mom|mum|dad|daddy|mommy|grandma|grandpa|granny|santa|police|people|children|everybody|he|she|they)$/i;

/** "The goblin counts coins" */
const isDoer = (owner: string) => {
  // The owner comes without its final s, so “the goblin counts” arrives as “the goblin count”. The
  // determiner is skipped, and a person with one more word behind reads as somebody and their
  // verb. “her husband” has no third word: verb is undefined, and the shirt can be his.
  const [, who = '', verb] = owner.toLowerCase().split(' ');
  return verb !== undefined && people.has(who);
};
/**
 * What PARTS lists counts as owned without going through isThing, even if it can be a verb as
 * well.
 */
const PART = new RegExp(`^(?:${PARTS})$`, 'iu');
/** "Her husbands shirt", but "the girls dance" */
const isThing = (word: string) => {
  // A word that can be a verb is refused, or “the girls dance” would turn into “the girl's dance”.
  // What remains must be drawable and not alive: “shirt” isn't in PARTS and gets through here.
  const one = word.toLowerCase();
  return !forms.has(one) && drawnAs(one) !== undefined && !isAlive(drawnAs(one)!);
};

/** "Mira steal an apple and run": that is what she does. */
const CALLED =
  /^(\W{0,3}\p{Lu}\p{Ll}{1,14}) (\p{L}{3,12})(?= (?:an?|the|his|her|its|some|from|into|out|up|down|away|through|at|on) )([^.,;!?]{0,80})/u;
/**
 * Only a first word that isKnownWord doesn't know is taken for a name, and only a verb in its form
 * for many is changed. “Mira steal an apple and run away” becomes “Mira steals an apple and runs
 * away”: rest is captured whole so that verbs after “and” are put right in the same go.
 */
const doneByOne = (all: string, who: string, verb: string, rest: string) =>
  forms.get(verb)?.kind === 'many' && !isKnownWord(who.toLowerCase().trim())
    ? `${who} ${byOneOf(verb)}${rest.replace(/ and (\p{L}{3,12})(?= )/giu, (one, next: string) => (forms.get(next)?.kind === 'many' ? ` and ${byOneOf(next)}` : one))}`
    : all;

/** "My character elena", "my oc" */
const OWN_CHARACTER =
  /\bmy (?:[\p{L}&-]{2,10} )?(?:characters?|oc|persona|protagonist|player character|dungeon master)(?:,? (?:named|called))?(?: (\p{L}{3,14}))?\b/giu;
/**
 * The word after “my character” may be a name or how the sentence goes on. “my character elena”
 * gives “Elena”, but “my character runs” gives “a person runs”. After “my oc” alone the group is
 * undefined, and the default leads to “a person”.
 */
const named = (_: string, name = '') =>
  !name
    ? 'a person'
    : forms.has(name.toLowerCase()) ||
        /^(?:and|who|with|in|on|at|from|as|is|has|just|only|still|then|now|not|never|always|suddenly|slowly|finally|quietly|alone)$/i.test(
          name,
        )
      ? `a person ${name}`
      : `${name[0]!.toUpperCase()}${name.slice(1)}`;

/**
 * articled has to run before the tables, since many rows bring in “a” or “the”, at which
 * DETERMINED would stop it. named comes before doneByOne because it writes the capital that CALLED
 * needs: “my character elena steal an apple” becomes “Elena steal an apple”, then “Elena steals an
 * apple”. OWNED only looks ahead at the thing, so “the cats tail” is replaced up to the space and
 * “tail” stays.
 */
export const typed = (wish: string) =>
  retold(articled(wish.replace(EYED, eyed)), [...TYPED, ...SUFFERED])
    .replace(OWN_CHARACTER, named)
    .replace(CALLED, doneByOne)
    .replace(PET, called)
    .replace(RUNNER, outrun)
    .replace(OWNED, (all, owner: string, noun: string, thing: string) =>
      isAlive(drawnAs(noun.toLowerCase()) ?? '') && !isDoer(owner) && (PART.test(thing) || isThing(thing))
        ? `${owner}'s `
        : all,
    );
