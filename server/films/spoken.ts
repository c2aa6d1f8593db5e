/*
 * Turns a wish typed in loose English into plain sentences in the present tense that say what is
 * to be seen. inFull, the one export, sets the order: keywords, looks listed after commas,
 * spelling, the phrase pairs of MISHEARD and SPOKEN, then the endings of verbs. For those endings
 * a pattern finds a doer and a verb, and a small function decides from the word tables whether to
 * change them. In doubt it hands back the whole match, so what isn't recognised stays as it was
 * typed.
 */
import { people } from '../drawing/words';
import { table } from '../kit/table';
import { retold } from '../language/filled';
import { mensNames, womensNames } from '../language/firstNames';
import { bases, byOneOf } from '../language/inflect';
import { usesOf } from '../language/wordClasses';
import { isJoint } from '../language/wordsOf';
import { fromKeywords } from './keywords';
import { MISHEARD } from './misheard';
import { forms } from './verbs';

/** English as people speak it, and as those write it who learnt it late, put as books have it. */

const STATE =
  '(?:an?|the|so+|very|really|too|just|all|not|only|still|in|on|at|from|out|up|near|about|raining|snowing|dark|night|midnight|winter|summer|shy|nice|sad|happy|scared|cute|tiny|huge|old|cold|empty|closed|alone|dead|\\p{L}{2,14}ing|me|my|her|him|both|two|no)';
/**
 * STATE takes words such as "raining" for something going on, so this lookahead stands before it
 * to hold back things that end the same way. "Its raining" becomes "it is raining", but "its
 * ceiling" stays. A noun in -ing that is missing here would be read as a verb.
 */
const ING_THINGS = '(?!(?:wing|ring|string|king|spring|lining|ceiling|building|clothing|opening)s?\\b)';

/**
 * Some pairs feed later ones, so their order counts. "He dont know" first gets its apostrophe, "he
 * don't know", and the next pair makes it "he doesn't know". "One robot arm hes standing" first
 * becomes "one robot arm, hes standing", and a later pair spells out "he is"; the other way round,
 * the comma pair would find no "hes". A pair that drops words takes a neighbouring space or comma
 * along, so that no gap is left.
 */
const SPOKEN: readonly (readonly [RegExp, string])[] = [
  [/,? but (?:it is|it['’]s|its|they are|theyre) made (?:out )?of /giu, ' made of '],
  [
    / in (?=(?:red|blue|green|black|white|yellow|pink|purple|golden|long|old|torn|beautiful) (?:dress|coat|suit|hat|cloak|jacket|gown|uniform|shirt|scarf|cape|robe)\b)/giu,
    ' in a ',
  ],
  [/\b(danc|walk|mov|turn|runn?|fall|spinn?|swimm?|breath)(e?s|ing) slow\b/giu, '$1$2 slowly'],
  [
    /^(\W{0,3})(\p{L}{3,12}s),? but (?:they are|they['’]re|theyre) (?:all )?(frog|cat|dog|duck|rabbit|bear|penguin|pig|cow|goat|tiger|lion|monkey)s(?=$|[.,;!])/giu,
    '$1three $3folk $2',
  ],
  // "She is standing on a roof in a red dress": in that she does whatever she does.
  [
    /, (he|she) is (\p{L}{3,12}ing [^,.;]{2,30}?) (in an? (?:[\p{L}-]{2,12} )?(?:dress|coat|suit|hat|cloak|jacket|gown|uniform|shirt|scarf|cape|robe))(?=$|[.,;]| and )/giu,
    ' $3, $1 is $2',
  ],
  // "My cat as a captain, he is black": that is how he looks.
  [
    /^(\W{0,3}(?:my|our|an?|the) )([^,.;]{2,60}), (?:he|she|it|hes|shes|its)(?:['’]?s| is|) (ginger|orange|red|black|white|grey|gray|brown|golden|blue|green|pink|purple)(?: (?:with|and) [^,.;]{2,30})?(?=$|[.,;!])/giu,
    '$1$3 $2',
  ],
  // "Doing sword practice", "swings her sword"
  [
    /\b(?:do(?:es|ing)?|practi[cs](?:es?|ing)|train(?:s|ing)?) (?:with )?(?:her |his |their |some |the |an? )?(sword|sabre|katana|axe)(?: (?:practice|training|forms?|drills?|moves))?\b/giu,
    'slashes their $1',
  ],
  [/\bswing(?:s|ing) (her|his|their) (sword|sabre|katana|axe)\b(?! (?:at|into|against))/giu, 'slashes $1 $2'],
  // "A man does karate": no deer come into it.
  [/(?<=\p{L} )does (?=(?:karate|judo|yoga|ballet|gymnastics|magic|homework|taekwondo)\b)/giu, 'practises '],
  // "Behind him is coming a storm"
  [
    / (behind|before|above|below|beside|around|next to|over) (him|her|it|them) (?:(is|are) (\p{L}{2,12}ing)|(comes?|rises?|stands?|appears?|walks?)) ((?:an?|the|some|many|two|three) [^,.;!]{3,50}?)(?=$|[,.;!]| and )/giu,
    ' $6 $3$5 $4 $1 $2',
  ],
  // "Smoke drifts over the carriages": they are those of the train.
  [/ (?:over|along|above|past) the (?:carriages|wagons|coaches)\b(?<=\btrain\b[^.;!?]{0,150})/giu, ''],
  // "Grandma vs dragon kitchen fight"
  [/\b(vs\.? (?:an? |the )?[\p{L}-]{2,14}) ([\p{L}-]{3,12}) (?:fight|battle|showdown)\b/giu, '$1 in the $2'],
  // What they have just done is seen being done.
  [/\b(?:has|have) (?:just )?stopped (?=\p{L}{2,14}ing\b)/giu, 'stops '],
  [
    /\bgiv(?:es?|ing) (?:some |a little |fresh )?water to (?=(?:[\p{L}-]{2,12} ){0,4}(?:plant|plants|flowers?|rose|roses|tree|cactus|seedling)\b)/giu,
    'waters ',
  ],
  // Whoever bows after it has meant to do it.
  [
    /\b(?:pretend(?:s|ing)?|act(?:s|ing)?) (?:(?:like|as if|as though|that) )?(?:(?:he|she|they|it) )?(?:had |was |did )?(?:(?:mea?nt|wanted|planned|intended) (?:to|it|that)(?: (?:do|happen)(?: (?:it|that|this))?)?|(?:it |that )?on purpose)(?=$|[.,;!]| (?:and|while|then)\b)/giu,
    'bows',
  ],
  [/\bpretend(?:s|ing)? (?:to be|that (?:he|she) is) (?=\p{L}{2,14}ing\b)/giu, 'is '],
  [
    /\bpretend(s|ing)? (?:not to|(?:that )?(?:he|she|they) (?:don['’]?t|do(?:es)? not|doesn['’]?t)) (?:see|notice|look|watch|care|know|hear)\b(?: (?:him|her|it|them|anything))?/giu,
    'look$1 away',
  ],
  [/\b(?:very|really|so) (?=\p{L}{3,}ly\b)/giu, ''],
  [/\b(?:in|on) the parking(?: ?lot)? (?:of|outside|behind) (?:an?|the) \p{L}{3,14}/giu, 'in a parking lot'],
  [/\bim (?=\p{L})/giu, 'I am '],
  // "And one robot arm hes standing": that begins anew.
  [
    /(?<=\p{L}) (?<!\b(?:and|but|then|while|when|because|as|so|where|that|if|until|like|now|before|after|whom?|how) )(hes|shes|theyre) (?=\p{L})/giu,
    ', $1 ',
  ],
  [/\b(he|she|that|there|who|what|where|here)s (?=\p{L})/giu, '$1 is '],
  [/\b(they)re (?=\p{L})/giu, '$1 are '],
  [
    new RegExp(`(^|[.,;!?] ?|\\b(?:and|but|then|while|because|like|so|as) )its (?=${ING_THINGS}${STATE}\\b)`, 'giu'),
    '$1it is ',
  ],
  [/\b(he|she|it|there|who|that)['’]s (?!(?:got|been|gone)\b)(?=\p{L})/giu, '$1 is '],
  [/\b(they|we|you)['’]re (?=\p{L})/giu, '$1 are '],
  [/\b(do|does|did|is|are|was|were|could|would|ca|wo)nt\b(?!['’])/giu, "$1n't"],
  [/\b(he|she|it|who) (?:don['’]t|do not) /giu, "$1 doesn't "],
  [
    /\ba (?=opera|old|empty|evil|angry|orange|umbrella|owl|elephant|astronaut|actor|actress|angel|island|egg|apple)/giu,
    'an ',
  ],
  [
    / (?:since|for) (?:many|some|several|two|three|five|ten) (?:long )?(?:hours?|days?|years?|weeks?|months?|minutes?)\b/giu,
    '',
  ],
  [/ (?:at|in) (?:the )?same time\b/giu, ''],
  [/\bin the night\b/giu, 'at night'],
  [/\blook(s|ing)? on (?=(?:the|his|her|an?) )/giu, 'look$1 at '],
  [/\b(the) (table|door|window|floor|garden|roof) of the (kitchen|house|church|school|castle)\b/giu, '$1 $3 $2'],
  // "An old man and a young fox they sit", "Kaz he has": both say who.
  [/(\band (?:an?|the|his|her|my) (?:[\p{L}-]{2,12} )?[\p{L}-]{2,14}) they (?=\p{L}{3})/giu, '$1 '],
  [/(?<=\b\p{Lu}\p{Ll}{1,14}) (?:he|she) (?=(?:has|is|wears|had)\b)/gu, ' '],
  [/\b(turn|spin|look|whirl|wheel)(s|ed|ing)? round\b(?! (?:an?|the|his|her)\b)/giu, '$1$2 around'],
  [/\bfrom behind, /giu, 'from behind '],

  // What they were once isn't seen, nor whose it was.
  [
    / (?:who|that) (?:(?:both )?used to be|(?:were|was|are|is) once|once (?:were|was)|had (?:once )?been) (?:(?:an?|best|good|old|happily|madly|in) ){0,2}\p{L}{3,12}(?= \p{L}{3})/giu,
    '',
  ],
  [
    / the other (?:one|woman|man|girl|boy|girl|friend)?['’]s (?=(?:[\p{L}-]{2,12} )?(?:jumper|sweater|jacket|coat|shirt|hoodie|hat|scarf|dress|cardigan|gloves|boots|glasses)\b)/giu,
    ' a ',
  ],
  // Who does that meets by chance.
  [/\b(?:bump|run)(s|ing)? into each other\b/giu, 'meet$1 each other'],
  [/ used to be (?:\p{L}{2,12} ){0,2}?\p{L}{3,12}(?=[.,;])/giu, ''],
  [/\b(?:nearly|almost) goes out(?:,? (?:and|but) then (?:it )?doesn['’]t)?(?=$|[.,;!])/giu, 'flickers'],
  [/\bblow(s|ing)? (?:them|the candles|its candles|his candles|her candles)(?! out)\b/giu, 'blow$1 out the candles'],
  [/\bwith only (?=one|a|two)\b/giu, 'with '],
  [/,? (?:an? |the )?(?:long|very long) time ago\b/giu, ''],
  [/, very (?:calm|quiet|slow|close|sad|dark|nice|pretty|funny)(?=[.,;]|$)/giu, ''],
  [
    /\b(?:my|his|her|their) (?:daughter|son|mother|father|sister|brother|wife|husband|aunt|uncle|friend),? the (?=\p{L}{3})/giu,
    'the ',
  ],
  // Whoever has died isn't there.
  [
    /\b(his|her|my|their) (?:dead|late) \p{L}{3,11}?(?:['’]s|s['’]?) (?=(?:phone|ring|house|letters?|watch|coat|diary|room|book|hat|piano|violin)\b)/giu,
    '$1 ',
  ],
  [/\bclosed for (?:the )?(?:winter|summer|season|night)\b/giu, 'closed'],
  [
    /\b(phone|telephone|alarm|clock)( [^.;]{0,50}?)? and it (?:(?:starts?|begins?|keeps?) (?:on )?(?:to )?)?(ring|buzz|light|glow|flash)(?:e?s|ing)?\b/giu,
    '$1$2 and the $1 $3s',
  ],
  [/\brobot(?:ic)? (?=(?:arm|leg|hand|eye)s?\b)/giu, 'metal '],
  [/\b(trees|plants|ivy|moss|flowers|vines) grown (?:all )?over (?:it|them)\b/giu, '$1 around it'],
  // What isn't so isn't seen.
  [/(?:,| and|;) (?:he|she|it|they) (?:is|are) not \p{L}{3,14}(?=[.,;]|$| but )/giu, ''],
  [
    /,? but (?:you|we) (?:only )?(?:see|notice|realise|realize) (?:it|that)(?: only)?(?: at the (?:very )?end)?(?=$|[.,;])/giu,
    '',
  ],
  [/\btr(?:y|ies|ying) (?:very |really |so )?(?:hard )?to look (?=\p{L}{3})/giu, 'looks '],
  [
    /\b(woman|man|lady|gentleman) in (?:his|her) (?:late |early )?(?:sixties|seventies|eighties|nineties)\b/giu,
    'old $1',
  ],
  [/\b(woman|man|lady|gentleman) in (?:his|her) (?:late |early )?(?:twenties|thirties|forties|fifties)\b/giu, '$1'],
  [/\b(?:loads|tons|lots|heaps|a lot) of (?=\p{L}{3,14}s\b)/giu, 'many '],
  [/\bt[ -]?rex\b/giu, 'tyrannosaurus'],
  [/\b(?:light(?:s|ing)? up|ring(?:s|ing)?|buzz(?:es|ing)?) with [\p{L} ]{2,20} calling\b/giu, 'lighting up'],
  [
    /\blook(s|ing)? at (?:an?|the) (?:window|balcony|flat|apartment)s? (?:of|on) the \p{L}{4,8} floor\b/giu,
    'look$1 up',
  ],
  [/\bhand(s|ing)? out (?=(?:an?|the|some|his|her) )/giu, 'hold$1 out '],
  // "The canal boat from A Getaway at Four Miles an Hour": a story, and nobody in it.
  [
    /,? (?:from|in|out of) (?:(?:my|the) (?:story|book|novel|game) )?(?:A|An|The) \p{Lu}[\p{L}’']{1,14}(?: (?:\p{Lu}[\p{L}’']{0,14}|at|of|the|a|an|in|on|and|to|for)){1,8}(?=$|[,.;!])/gu,
    '',
  ],
  [
    /^\W{0,3}(?:ok(?:ay)?,? )?(?:so,? )?in (?:my|the|this|our) (?:story|book|novel|comic|game),? (?=(?:the|an?|my|he|she|two|three) )/iu,
    '',
  ],
  // "My cat as a captain, he is ginger with a white nose"
  [
    /^(\W{0,3}(?:my|the|an?|our)) (\p{L}{3,12}\b[^.,;!]{0,60})[.,;] (?:he|she|it)(?: is|['’]?s) (ginger|orange|black|white|grey|gray|brown|golden|green|blue|purple|pink)( with [^.,;]{3,30})?(?=$|[.,;!])/iu,
    '$1 $3 $2$4',
  ],
  // Whoever is afraid of something has to see it.
  [
    /\b(an?|the|my) ((?:[\p{L}-]{2,12} )?[\p{L}-]{3,14}) (?:who|that) is (?:so |very |really )?(?:scared|afraid|terrified|frightened) of (an? (?:[\p{L}-]{2,12} )?[\p{L}-]{3,14})(?:[.,;]| and) (?:and )?(?:then )?(?:he|she|it) /giu,
    '$1 $2 sees $3, then the $2 ',
  ],
  // It is seen in their faces.
  [
    /(?:,| and|, and|;) (?:one|the (?:older|younger|taller|first)) (?:of them )?is (?:secretly |hopelessly |madly )?in love with the other(?: one)?(?=$|[,.;!])/giu,
    '',
  ],
  [/,? except(?: for)? ((?:one|an?|the) (?:[\p{L}-]{2,12} )?[\p{L}-]{3,14}) (?:who|that) /giu, ' and $1 '],
  [/\bturns? invisible\b/giu, 'vanishes'],
  [/\bturning invisible\b/giu, 'vanishing'],
  [/\bthere (?=(?:exam|exams|homework|test|hands|heads|eyes|swords|hats|phones)\b)/giu, 'their '],
  // All the others stand still.
  [/\btime (?:stops|has stopped|stands still|freezes)(?:,? and|,) (?=every|all )/giu, ''],
  [
    /\b(?:everyone|everybody|all(?: of them| (?:the )?(?:others|people|students|kids))?)(?: else)?( in (?:the|an?) [\p{L}-]{3,14}(?: [\p{L}-]{3,14})?)?(?: (?:is|are|has|have|stands?))? (?:frozen|freezes?|stopped|still)(?: mid[- ]?step| in place| in time)?,? (?:except|but|apart from|and only)(?: for)? ((?:one|an?|the) (?:[\p{L}-]{2,12} ){0,2}?[\p{L}-]{3,12})( with [^,.;]{3,30}?| in [^,.;]{3,30}?)?(?: (?:(?:who|that) )?(?:is )?(?:just |still )?(?:walk(?:s|ing)|mov(?:es|ing)|runs|running|danc(?:es|ing)|goes|going)(?: (?:right |straight )?(?:through|thru|past|between) (?:them|everybody|everyone))?|(?=$|[.,;!]))/giu,
    'a motionless crowd$1 stands still and $2$3 walks through it',
  ],
  [
    /(?:(?<=\b(?:street|square|market|hall|hallway|corridor|station|city|town|room|park|cafe|bar|party) )(?:is )?(?:full of|with) )?\b(?:all (?:of )?(?:the )?|the |many )?(?:people|everyone|everybody|passers-by|students|pedestrians)( in (?:the|an?) [\p{L}-]{3,14})?(?: who)?(?: (?:is|are|stands?|has|have))?(?: suddenly| all)? (?:frozen|freezes?|motionless)(?: (?:in|still in) (?:time|place|their tracks)| mid[- ]?step)?(?! (?:lake|pond|river|to death))\b/giu,
    ', a motionless crowd$1 stands still',
  ],
];

/**
 * Keys have to be three to twelve lower-case letters, since inFull looks up runs of that length
 * just as they are written: "freind" is found, "Freind" is not. The values may be several words.
 * They are put in before the phrase pairs run, so "exept" is already "except" when the pairs about
 * everyone but one look for it.
 */
const MISTYPED: Readonly<Record<string, string>> = table({
  exept: 'except',
  invisble: 'invisible',
  realy: 'really',
  overnite: 'overnight',
  dissapointed: 'disappointed',
  dissapear: 'disappear',
  dissapears: 'disappears',
  dissapearing: 'disappearing',
  disapears: 'disappears',
  apears: 'appears',
  confeti: 'confetti',
  busses: 'buses',
  embarassed: 'embarrassed',
  armys: 'armies',
  balconys: 'balconies',
  babys: 'babies',
  citys: 'cities',
  hairs: 'hair',
  queing: 'queuing',
  nite: 'night',
  wich: 'which',
  becuase: 'because',
  beatiful: 'beautiful',
  beautifull: 'beautiful',
  freind: 'friend',
  freinds: 'friends',
  wierd: 'weird',
  suprised: 'surprised',
  tommorow: 'tomorrow',
  litle: 'little',
  infront: 'in front',
  abt: 'about',
  eachother: 'each other',
});

/** "She open her eyes": one person does it. */
const DONE_BY_ONE =
  /(?<!\b(?:and|does|did|make|makes|let|lets|can|will|could|would) )\b(he|she|it|who) (\p{L}{3,12})(?= |$|[.,;!])|(?<=[.,;] and )(he|she) (\p{L}{3,12})(?= )/giu;
/** "I danced", "she has just found": it is seen as it is done. */
const PAST = /\b(I|we|(?:he|she|who) has just) (\p{L}{3,12})(?= )/gu;
/**
 * Finds the bare form of a past one. Irregular forms come from bases; for the others four endings
 * are tried in turn, and the first result that forms knows as a bare verb wins: "walked" gives
 * "walk", "danced" fails as "danc" and gives "dance", "stopped" gives "stop", "carried" gives
 * "carry". An ending that doesn't fit leaves the word as it was, which the test against verb sorts
 * out. The result is undefined if nothing fits.
 */
const baseOf = (verb: string) =>
  bases.get(verb) ??
  [verb.replace(/ed$/, ''), verb.replace(/d$/, ''), verb.replace(/(.)\1ed$/, '$1'), verb.replace(/ied$/, 'y')].find(
    base => base !== verb && forms.get(base)?.kind === 'many',
  );
/**
 * Called by replace for each match of PAST, with who being "I", "we" or something like "she has
 * just".
 */
const today = (all: string, who: string, verb: string) => {
  const base = baseOf(verb);
  if (!base || forms.get(verb)?.kind === 'many') return all;
  return / /.test(who) ? `${who.split(' ')[0]} ${byOneOf(base)}` : `${who} ${base}`;
};

/**
 * Serves both DONE_BY_ONE and GOES_ON. In the second, who is everything up to the "and", so "He
 * picks it up and" comes back untouched before "looks". A verb that is also a key of bases is left
 * alone, as it may be the past of something. Without who or verb the match stays.
 */
const byOne = (all: string, who?: string, verb?: string) =>
  who && verb && forms.get(verb)?.kind === 'many' && !bases.has(verb) ? `${who} ${byOneOf(verb)}` : all;

/** "Night, the light go round": a word that is done and is no thing. */
const ITS_OWN = ['', '[\\p{L}-]{2,12} '].map(
  how =>
    new RegExp(
      `(^\\W{0,3}|[.,;!] ?| (?:but|while|when|then) )((?:an?|the|my|his|her) ${how})(\\p{L}{3,14}) (\\p{L}{2,12})(?=$|[.,;!]| \\p{L})`,
      'giu',
    ),
);
/** "The dog show", "the sword fight" */
const SHOWS =
  /^(?:show|fight|play|ride|dance|race|train|ring|drink|run|walk|drive|cross|watch|cover|set|put|cut|hit)$/i;
const doneByIt = (all: string, lead: string, article: string, who: string, verb: string) => {
  // Classes that the word isn't used in count as zero, so a word without any uses fails the test
  // below and is left as it is.
  const { verb: done = 0, noun = 0, adjective = 0 } = usesOf(verb.toLowerCase());
  // It has to be used as a verb more than twice as often as it is a noun and adjective together:
  // 30 against 10 and 4 passes, as 30 is over 28, while 30 against 10 and 5 doesn't. This keeps
  // pairs of nouns from being read as somebody doing something.
  const isDone = forms.get(verb)?.kind === 'many' && !SHOWS.test(verb) && done > 2 * (noun + adjective);
  // Plurals need no ending. A single s at the end counts as plural, a double one doesn't: "dogs"
  // is held back, "boss" isn't. Plurals without an s are listed.
  return isDone && usesOf(who.toLowerCase()).noun && !/[^s]s$|^(?:people|men|women|children|police)$/i.test(who)
    ? `${lead}${article}${who} ${byOneOf(verb)}`
    : all;
};

/** "He picks it up and look behind him" */
const GOES_ON =
  /(\b(?:he|she|it) \p{L}{2,12}s\b[^.;!?,]{0,40}? and) (\p{L}{3,12})(?= (?:at|behind|up|down|back|away|around|over|out|to|into|it|him|her|them|an?|the|his|its)\b)/giu;
/** "Detective find a glove" */
const FIRST = /^(\W{0,3}(?:(?:an?|the|my) )?)(\p{L}{3,14}) (\p{L}{3,12})(?= (?:an?|the|his|her|some) )/iu;
/**
 * Works on the start of the wish, and only for words in people, since two nouns in a row would
 * look the same. Where lead holds no letter there is no article, and "a " takes its place, along
 * with whatever sign stood there: "Detective find a glove" becomes "a Detective finds a glove".
 * "The detective find a glove" keeps its "The ".
 */
const doneFirst = (all: string, lead: string, who: string, verb: string) =>
  people.has(who.toLowerCase()) &&
  forms.get(verb)?.kind === 'many' &&
  !/[^s]s$|^(?:people|men|women|children)$/i.test(who)
    ? `${/\p{L}/u.test(lead) ? lead : 'a '}${who} ${byOneOf(verb)}`
    : all;

/** "Agnes opens the door, green dress, basket full of apples": that is what she has on and with her. */
const LATER: readonly (readonly [said: RegExp, as: string])[] = [
  [
    /[,;] (?:with |holding |carrying )?(?:an? |his |her )?((?:[\p{L}-]{3,12} ){0,2}(?:basket|umbrella|suitcase|backpack|handbag|briefcase|pipe|cane|sword|axe|guitar|lantern|bouquet)(?: (?:full of|of) [\p{L}-]{3,12})?)(?=[,.;!]|$)/iu,
    'with a',
  ],
  [/[,;] (?:with )?((?:[\p{L}-]{3,12} ){1,2}(?:hair|beard|eyes))(?=[,.;!]|$)/iu, 'with'],
  [
    /[,;] (?:(?:an?|with an?|wearing an?|in an?) )?((?:[\p{L}-]{3,12} ){1,2}(?:dress|gown|coat|suit|cloak|jacket|uniform|hoodie|cape|raincoat|scarf|sweater|jumper|hat|apron))(?=[,.;!]|$)/iu,
    'in a',
  ],
  [
    /[,;] (?:(?:in|with|wearing) )?((?:[\p{L}-]{3,12} ){1,2}(?:armou?r|boots|sunglasses|glasses|jeans|pyjamas|clothes))(?=[,.;!]|$)/iu,
    'in',
  ],
];
/**
 * Moves one listed item from behind its comma to right after whoever has it. It hands the wish
 * back unchanged when nothing matches, so that it can be one step of a reduce.
 */
function theirs(wish: string, [said, as]: (typeof LATER)[number]) {
  const [all, what] = said.exec(wish) ?? [];
  if (!all || !what) return wish;
  const at = wish.indexOf(all);
  // "My warlock, purple coat, sits": that goes on with them.
  const [, next = ''] = /^[,;.!]? ?(\p{L}*)/u.exec(wish.slice(at + all.length)) ?? [];
  // A name counts only as the very first word, where index is 0, because a capital says little by
  // itself there and the other tests have to help. A word that is also a noun passes if it is a
  // known first name.
  const isName = (word: string, index: number) =>
    !index &&
    /^\p{Lu}\p{Ll}/u.test(word) &&
    !isJoint(word.toLowerCase()) &&
    (!usesOf(word.toLowerCase()).noun || womensNames.has(word.toLowerCase()) || mensNames.has(word.toLowerCase()));
  // The first person named before the comma gets the item, even if others come after: in "A woman
  // greets a boy, red hat" it is the woman.
  const who = [...wish.slice(0, at).matchAll(/\p{L}+/gu)].find(
    ({ 0: word, index }) => people.has(word.toLowerCase()) || isName(word, index),
  );
  // A verb right after the item, like "sits" here, means that the listing already stands next to
  // its person, and moving it would gain nothing.
  if (!who || forms.get(next)?.kind === 'one') return wish;
  const end = who.index + who[0].length;
  // Nothing is done yet where looks are still listed.
  if (!as.startsWith('in a') && !/ \p{L}+(?:s|ing) /u.test(`${wish.slice(end, at)} `)) return wish;
  // The rest of the wish follows with the item cut out, its comma included, so it isn't said
  // twice.
  return `${wish.slice(0, end)} ${as} ${what}${wish.slice(end).replace(all, '')}`;
}
/**
 * One pass for each kind, each moving at most one item. Every pass puts its item directly behind
 * the person, so a later one lands in front of an earlier one. "Agnes opens the door, green dress,
 * basket full of apples" first becomes "Agnes with a basket full of apples opens the door, green
 * dress", then "Agnes in a green dress with a basket full of apples opens the door".
 */
const dressedLater = (wish: string) => LATER.reduce(theirs, wish);

/**
 * The words are open at the end, so "rainy" and "sunset" count as well, but they have to begin
 * there: the "rain" in "train" doesn't. Sun and beach are in it because an umbrella may be there
 * for shade.
 */
const WEATHER = /\b(?:rain|snow|sun|storm|hail|summer|heat|beach)/i;
/** Nobody needs an umbrella for two unless it rains. */
const UNDER_ONE =
  /\b(?:shar(?:e|es|ing) (?:an?|one|his|her|their|the same)|under (?:one|the same|a single|a shared)) (?:[\p{L}-]{2,12} )?umbrella\b/iu;
/**
 * "Two friends share a red umbrella" gets " in the rain" right behind the umbrella; a wish that
 * names its weather stays as it is.
 */
const inItsWeather = (wish: string) =>
  WEATHER.test(wish) ? wish : wish.replace(UNDER_ONE, all => `${all} in the rain`);

/**
 * Reads from the inside out. The phrase pairs go before the verbs, which need whole words like "he
 * is" to find who does what. DONE_BY_ONE goes before GOES_ON, which looks for a first verb in -s:
 * "He pick it up and look behind him" has to become "He picks it up and look" before the second
 * verb is found. ITS_OWN runs twice, without and with a word before the noun. The weather comes
 * last, when the umbrella's sentence is settled.
 */
export const inFull = (wish: string) =>
  inItsWeather(
    retold(
      dressedLater(fromKeywords(wish)).replace(/\p{L}{3,12}/gu, word => MISTYPED[word] ?? word),
      [...MISHEARD, ...SPOKEN],
    )
      .replace(FIRST, doneFirst)
      .replace(ITS_OWN[0]!, doneByIt)
      .replace(ITS_OWN[1]!, doneByIt)
      .replace(PAST, today)
      .replace(DONE_BY_ONE, byOne)
      .replace(GOES_ON, byOne),
  );
