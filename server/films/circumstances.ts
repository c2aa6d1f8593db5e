import { retold } from '../language/filled';
import { byOneOf } from '../language/inflect';
import { singular } from './scenes/nouns';

/** What only says how, when or why something is done, or says it round about: the film is that of the plain words. */

const END = '(?=$|[.,;!]| (?:and|while|as|then|in|on|at|with|before|after)\\b)';
const WHOSE = '(?:his|her|its|their|my)';

const WHOM = '(?:him|her|them|me|us|(?:an?|the|his|her|my|two) [\\p{L}-]{2,14})';
const WORDS = 'advice|warnings?|hints?|orders|directions|instructions|lectures?|compliments?|answers?|news|lessons?';

const ROWS: readonly (readonly [RegExp, string])[] = [
  // "The sea is calm, then a fin comes up": that is where it is.
  [
    /(^\W{0,3}|[.;!] )the (sea|ocean|lake|forest|street|road|city|town|village|house|room|park|beach|desert|school|church|garden|hallway|corridor|hall|station|office|kitchen) (?:is|was|lies) (?:(?:very|completely|all|so|almost) )?(calm|quiet|silent|still|empty|dark|deserted|peaceful|asleep|abandoned)[.,;]? (?:(?:and|but|then|when|until|suddenly),? )*(?=\p{L})/giu,
    '$1in the $3 $2, ',
  ],
  [/^\W{0,3}(?:an? )?under ?water (?:shot|view|scene|footage)(?: of|[,.:]|) /iu, 'under water, '],
  [/\b(?:sun ?(?:rays|beams)|(?:rays|beams) of (?:sun)?light|light ?(?:rays|beams))\b/giu, 'sunlight'],
  // "Looking me straight in the eye"
  [/\b(look|star|gaz)(s|es|e|ing)? (?:me|us) (?:\p{L}+ )?in(?:to)? the (?:eyes?|face)\b/giu, 'look$2 at the camera'],
  [
    /\b(look|star|gaz)(s|es|e|ing)? ((?:him|her|them|each other)|(?:an?|the|his|her) [\p{L}-]{2,14}) (?:\p{L}+ )?in(?:to)? the (?:eyes?|face)\b/giu,
    'look$2 at $3',
  ],
  // Whatever is said with it.
  [
    /\b(wav(?:es?|ing))(?: (?:him|her|them|me|us|everyone|everybody))? (?:good ?(?:morning|night|evening|afternoon|day)|farewell|hi|hey)\b/giu,
    '$1',
  ],
  [/\b(?:giv|show|hold)(?:es|ing|s|e)?(?: \p{L}{2,8})? (?:an?|the|two|his|her) (?:big )?thumbs?[- ]?up\b/giu, 'waves'],
  [/,? (?:just |right |shortly |moments )?(?:before|after|during) (?:the )?(?:take|lift)[- ]?off\b/giu, ''],
  [
    /,? (?:(?:who|he|she) is )?(?:already |again |running |very )?late for (?:an? |the |his |her )?[\p{L}-]{3,12}\b/giu,
    '',
  ],
  [/\b(early|late) (?=(?:at night|in the (?:morning|evening|afternoon|night))\b)/giu, ''],
  [/\b(?:mon|tues|wednes|thurs|fri|satur|sun)day (?=(?:morning|evening|afternoon|night)\b)/giu, ''],
  [/ in an? (?:very |really )?\p{L}{3,12} (?:way|manner|fashion)\b/giu, ''],
  [
    /,? (?:just )?like (?:it(?:['’]s| is| was) )?(?:in|back in|during) (?:the )?(?:\d{2,4}['’]?s?|old days|old times)\b/giu,
    '',
  ],
  // "What used to be a bank", "what is left of his castle"
  [/\bwhat (?:once was|was once|used to be|had been) (?:an?|the) /giu, 'a ruined '],
  [/\bwhat(?:['’]s| is| was| remains)(?: left)? of (an?|the|his|her|their) /giu, '$1 ruined '],
  [/\b(?:the )?(?:sad |last )?remains of (an?|the|his|her|their) (?=[\p{L}-]{3,12}\b)/giu, '$1 ruined '],
  [/(?<=^|[ ,])(?:an? |the )?(?:tiny |little |small )?bit of (?=\p{L})/giu, 'some '],
  [/(?<=^|[ ,])(?:sort|kind) of (?=\p{L})/giu, ''],
  [/,? (?:as )?\p{L}{3,10} as (?:can be|ever|hell)\b/giu, ''],
  [/\b(?:straight|right|directly|headfirst|head first) (?=(?:into|onto|through|out of|towards?|past) )/giu, ''],
  // "Pours himself a whiskey"
  [
    /\b((?:pour|mak|cook|mix|bak|buy|get|grab|fix)(?:s|es|e|ing|ting)?) (?:him|her|it|my|them)sel(?:f|ves) (?=(?:an?|some|another) )/giu,
    '$1 ',
  ],
  [
    /\bhang(s|ing)? on(?: (?:with|by) (?:only |just )?(?:one|his|her|two) (?:hands?|arms?|fingers?|fingertips|nails))?(?=$|[.,;!]| and )/giu,
    'dangle$1 from a cliff',
  ],
  [/\btell(s|ing)? (?:each other )?(?:[\p{L}-]{2,12} )?(?:stories|tales|jokes|riddles)\b/giu, 'talk$1'],
  [
    /\border(?:s|ing)? (?:an?|another|some|two) (?:[\p{L}-]{2,12} )?(?:drinks?|beers?|coffees?|whisk(?:e?y|ies)|wine|tea|cocktails?|pizza|food)\b/giu,
    'beckons',
  ],
  [new RegExp(` with (?:${WHOSE} )?(?:(?:shak|trembl)(?:ing|y) |both |one |bare |own )+hands?\\b`, 'giu'), ''],
  // "The letter they have been afraid of for weeks": that was before.
  [
    /\b((?:an?|the|his|her|my) (?:[\p{L}-]{2,12} )?[\p{L}-]{2,14}) (?:that |which |who |whom )?(?:he|she|they|i|we) (?:has|have|had|always|once|never|used to|loves?|loved|hates?|hated|lost|grew|wants?|wanted|needs?|misses|missed)\b(?: (?:been|\p{L}{2,10}(?:ed|en|ing)|afraid|up|in|of|for|with|about|to|from|so|much|years?|weeks?|days?|months?|long|an?|all|his|her|their|life|time|ago|before|yesterday|last|night|most|once))*(?=$|[,.;!]| and )/giu,
    '$1',
  ],
  // "The whole kitchen laughs": whoever is there does.
  [
    /\bthe (?:whole|entire) (?:kitchen|room|class|school|bar|pub|restaurant|theat(?:er|re)|street|village|town|office|bus|train|party|court|church|shop|team) (?=(?:laugh|cheer|clap|star|look|watch|danc|sing|scream|panic|gasp|applaud|turn|cri)\p{L}*\b)/giu,
    'the crowd ',
  ],
  [
    /(?=\b(?:is|gets) (?:hit|struck))(?<=\b(?:thunder)?storm\b[^.;]{0,60}[ ,])\b(?:is|gets) (?:hit|struck)(?: by lightning)?/giu,
    'is struck by lightning',
  ],
  // What is said to somebody is seen as speaking.
  [
    new RegExp(
      `\\bgiv(es|ing|e) (${WHOM}) (?:some |an? |the |his |her |good |bad |last |secret |little )*(?:${WORDS})\\b`,
      'giu',
    ),
    'talking to $2',
  ],
  [
    new RegExp(`\\bgiv(?:es|ing|e) (?:some |an? |the |his |her |good |bad |last )*(?:${WORDS}) to\\b`, 'giu'),
    'talking to',
  ],
  [/\bhold(?:s|ing)? (?:his|her|its|their) breath\b/giu, 'watching'],
  [/\b(keeps?|keeping|goes|go) on (?=\p{L}{3,12}ing\b)/giu, 'keeps '],
  [
    /\bw[io]n(?:s|ning)? (?:an?|the|his|her) ((?:arm |thumb )?\p{L}{2,10}ing) (?:match|contest|fight|competition) (?=against|with)/giu,
    '$1 ',
  ],
  // Who is swallowed by it is no longer seen.
  [
    /(?:,| and| until| till|, until) the (fog|mist|dark|darkness|night|crowd|forest|smoke|shadows|storm|snow|woods) (?:slowly |finally |completely )?(?:swallows?|takes?|hides?|eats?) (him|her|it|them)\b(?: up| whole)?/giu,
    ' and vanishes in the $1',
  ],
  [new RegExp(`\\blos(?:es?|ing) ${WHOSE} (?:grip|balance|footing|hold)\\b`, 'giu'), 'slips'],
  [
    new RegExp(`\\b(?:put|hold)(?:s|ting|ing)? (?:up )?(?:both |${WHOSE} )+(?:arms|hands)(?: up)?${END}`, 'giu'),
    'surrenders',
  ],
  // Nobody flies without them.
  [
    /\b(?:unfold|spread|open|stretch|flap)(?:s|ing|es|ping)? (?:its|his|her|their) wings,? (?:and |then )*(?=(?:fl(?:y|ies|ying)|soar|tak|lift|glid)\p{L}*\b)/giu,
    '',
  ],
  [/\b(falls?|falling) asleep (?:while )?(?:sitting|standing)(?: up)?\b/giu, '$1 asleep'],
  [/\b(?:tip|keel)(s|ping|ing)? over(?=$|[.,;!]| and\b)/giu, 'fall$1 over'],
  // "One kick knocks him out": that of whoever is there.
  [
    /\b(?:an?|one|the) (?:(?:single|hard|big|last|quick) )?(kick|punch|slap) (?:knocks|sends|throws|lays) (him|her|(?:an?|the|his|her) [\p{L}-]{3,14}(?: one)?)(?: (?:out|down|over|flying|to the (?:ground|floor)))+/giu,
    'one of them $1s $2 and $2 falls down',
  ],
  [
    /\b(?:run|jump|fall|leap|rush|sink|hurr)(?:n?ing|p?ing|s|y|ies)? (?:right |straight )?into his (?:open |waiting )?arms\b/giu,
    'hugs him',
  ],
  [
    /\b(?:run|jump|fall|leap|rush|sink|hurr)(?:n?ing|p?ing|s|y|ies)? (?:right |straight )?into her (?:open |waiting )?arms\b/giu,
    'hugs her',
  ],
  // "Runs into grandma's arms"
  [
    /\b(?:run|jump|fall|leap|rush|sink|hurry)(?:n?ing|p?ing|(s)|(?:es))? (?:right )?into (?:each other['’]?s|their) arms\b/giu,
    'hugging each other',
  ],
  [
    /\b(?:run|jump|fall|leap|rush|sink|hurry)(?:n?ing|p?ing|s|es)? (?:right )?into ((?:(?:an?|the|his|her|my) )?(?!(?:his|its)\b)[\p{L}-]{2,14}?)(?:['’]s|s['’]|s) (?:open |waiting )?arms\b/giu,
    'hugging $1',
  ],
  // Whatever flies or drives has them.
  [
    /(?:,| with)? (?:the |its |their )?(?:propellers?|wheels|engines?|rotors?|gears|motors?) (?:slowly |loudly )?(?:turn|spinn?|runn?|humm?|roar|rattl|whirr?|purr|rumbl)ing\b/giu,
    '',
  ],
  // Hands are drawn with somebody to whom they belong.
  [
    /\b(?:an?|the|two) (?:[\p{L}-]{2,12} )?hands? (?:in|with|wearing) (?:an? )?((?:[\p{L}-]{2,12} )?gloves?) (?=\p{L}{3,12}(?:s|ing) )/giu,
    'a person with $1 ',
  ],
];

/** "Discovers he can fly": that is seen when it is done. */
const ABLE =
  /\b(?:discovers?|realizes?|realises?|notices?|finds? out|learns?) (?:that )?(?:he|she|it) (?:can|could|is able to) (\p{L}{2,12})\b/giu;

/** "A pigeon gives a speech, all the other pigeons clap": these are more than the one. */
const OTHERS = /\b(?:all )?(?:of )?the other (\p{L}{3,14}s)\b/giu;

export const plainlyDone = (told: string) =>
  retold(told, ROWS)
    .replace(ABLE, (_, verb: string) => byOneOf(verb))
    .replace(OTHERS, (all, many: string, at: number, text: string) =>
      text
        .slice(0, at)
        .toLowerCase()
        .split(/[^\p{L}]+/u)
        .includes(singular(many.toLowerCase()))
        ? `three other ${many}`
        : all,
    );
