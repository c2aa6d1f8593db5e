/*
 * Rewrites phrases of a wish with a table of patterns and replacements, and separately tells
 * whether a wish speaks of somebody's own clothes or body. The string pieces at the top are put
 * together into the larger patterns when the module loads, so a change to one piece reaches each
 * pattern that uses it. asSlight hands the table to retold and returns the new wording. isSlight
 * changes nothing and only answers yes or no; sparedFrom asks it before it leaves a part of a wish
 * out.
 */
import { retold } from '../language/filled';

/** What people do with their own body and clothes, and what many do at once, by what is to be seen of it. */

const WHOSE = '(?:his|her|its|their|my|our)';
/**
 * At most one adverb before the verb, with its space inside the optional group: "his head turns"
 * and "his head slowly turns" both fit without a doubled or missing space. Adverbs after the verb
 * aren't covered here; the patterns for turning heads list those themselves.
 */
const HOW = '(?:slowly |suddenly |quickly |calmly |gently |finally |all )?';
/**
 * The phrase has to be over here: at the end of the text, at one of these marks, or before a word
 * that starts something new. It is a lookahead, so the mark or the "and" isn't consumed and
 * remains in the sentence after the replacement. "Holds his breath while he waits" thus becomes
 * "sighs while he waits". Without this check a pattern could replace the first half of a longer
 * phrase and leave the other half dangling.
 */
const END = '(?=$|[.,;!]| (?:and|while|as|when|then)\\b)';
/**
 * An article or possessive, at most one describing word, and a noun: "a dragon" or "the old king".
 * Names without an article don't fit, nor does "the very old king", and such sentences keep their
 * wording. The piece has no capturing group of its own, so the rule that uses it twice can put
 * each in brackets and swap them: in "the princess gets kidnapped by a dragon" $1 is "the
 * princess" and $2 is "a dragon", which gives "a dragon carries off the princess".
 */
const SOMEBODY = '(?:an?|the|his|her|my) (?:[\\p{L}-]{2,12} )?[\\p{L}-]{2,14}';
/**
 * Bare alternatives without brackets, so whoever uses them has to wrap them in a group. They are
 * looked for in a lookahead only: from "a party of four adventurers" just "a party of " is taken
 * away, and the number stays. The verb isn't adapted, hence "four adventurers walks".
 */
const COUNTS = 'two|three|four|five|six|seven|eight|nine|ten|several';
/**
 * Buildings that stand for the people in them. "The whole arena goes wild" first becomes "the
 * crowd goes wild" and then "the crowd cheers". A stadium is handled before that by a rule of its
 * own which keeps the place: "the whole stadium goes mad" turns into "the crowd in a stadium goes
 * mad", and the next rule carries " in a stadium" over as $1. Like the counts, these need a group
 * around them where they are used.
 */
const HOUSES = 'stadium|arena|theat(?:er|re)|concert hall|circus tent';
/**
 * Rooms and groups whose people are meant, but only after "the whole" or "the entire" and before
 * "turn": "the whole bar turns" becomes "everyone turns", while "the bar" alone is left as it is.
 */
const ROOMS = 'class|bar|room|tavern|restaurant|pub|saloon|café|cafe|diner|bus|office|school|ballroom|court|village';

/**
 * Order matters, since later rules build on the wording of earlier ones. The rule for counted
 * groups stands before the one for uncounted groups, which would also match "a party of four
 * adventurers" and make it "four four adventurers". Where a pattern takes the space after a
 * phrase, its replacement has to end in one too. Some patterns look ahead for the verb first and
 * only then look back for "knight", "surfer" or "keeper": the longer search backwards runs just
 * where the verb fits, and the words found there aren't replaced.
 */
const SEEN: readonly (readonly [RegExp, string])[] = [
  // "A party of four adventurers": four of them.
  [
    new RegExp(
      `\\ban? (?:[\\p{L}-]{2,12} )?(?:party|group|team|band|squad|gang|crew|bunch|company|troop|family|pair|trio) of (?=(?:${COUNTS}) \\p{L})`,
      'giu',
    ),
    '',
  ],
  [
    /\ban? (?:[\p{L}-]{2,12} )?(?:party|company|fellowship|squad|troop|posse|group|gang|bunch) of (?=(?:\p{L}{3,12} )?\p{L}{3,14}s\b)/giu,
    'four ',
  ],
  // Those in it are meant.
  [
    /\bthe (?:whole |entire |packed |full )?stadium (?=(?:goes|cheers|claps|roars|stands|sings|jumps|celebrates|explodes|erupts|watches|falls)\b)/giu,
    'the crowd in a stadium ',
  ],
  [new RegExp(`\\bthe (?:whole|entire|packed|full) (?:${HOUSES}) `, 'giu'), 'the crowd '],
  [
    new RegExp(
      `\\b(?:the )?(?:whole |entire )?(?:${HOUSES}|crowd|audience|fans)( in a stadium)? (?:goes|go|is going|are going) (?:completely |totally |absolutely )?(?:mad|crazy|wild|nuts|berserk|insane|ballistic|bananas)\\b`,
      'giu',
    ),
    'the crowd$1 cheers',
  ],
  [
    new RegExp(
      `\\b(?:the (?:whole|entire) (?:${ROOMS})|all (?:of )?the (?:guests|others|people|customers)) turns? `,
      'giu',
    ),
    'everyone turns ',
  ],
  [
    new RegExp(
      `\\b(every(?:one|body)(?: else)?(?: (?:in|at|on) (?:the|an?) (?:[\\p{L}-]{2,12} )?[\\p{L}-]{2,12})?) turns? (?:(?:a?round|${WHOSE} heads?) )?(?:(?:to|and) (?:look|stare|gaze)s? )?(?:at|towards?|to) (?=\\p{L})`,
      'giu',
    ),
    '$1 looks at ',
  ],
  [
    new RegExp(
      `\\b(every(?:one|body)(?: else)?(?: (?:in|at|on) (?:the|an?) (?:[\\p{L}-]{2,12} )?[\\p{L}-]{2,12})?) (?:(?:goes|falls|becomes) (?:quiet|silent|still)|turns? ${WHOSE} heads?)${END}`,
      'giu',
    ),
    '$1 looks up',
  ],
  [
    new RegExp(`\\b(turn)(s|ing)? ${WHOSE} heads? (?:to (?:look|stare) at|towards?|to) (?=\\p{L})`, 'giu'),
    'look$2 at ',
  ],
  // Whoever has their back to us is seen to turn.
  [
    new RegExp(
      `\\bhis head ${HOW}(?:turns|spins|rotates|twists)(?: (?:all the way|completely|right|slowly))*(?: (?:a?round|back|backwards|towards? us|to us))?${END}`,
      'giu',
    ),
    'he turns around',
  ],
  [
    new RegExp(
      `\\bher head ${HOW}(?:turns|spins|rotates|twists)(?: (?:all the way|completely|right|slowly))*(?: (?:a?round|back|backwards|towards? us|to us))?${END}`,
      'giu',
    ),
    'she turns around',
  ],
  [
    new RegExp(
      `\\b(?=(?:pull|flip|snap|lower|slam|shut|push|clos))(?<=\\bknights?\\b[^.;]{0,40})(?:pull|flip|snap|lower|slam|shut|push|clos)(?:s|es|ing|ping)? (?:down |shut )?${WHOSE} visor(?: down| shut)?\\b`,
      'giu',
    ),
    'puts on a helmet',
  ],
  [
    new RegExp(
      `\\b(?=(?:lift|rais|open|push))(?<=\\bknights?\\b[^.;]{0,40})(?:lift|rais|open|push)(?:s|es|ing)? (?:up )?${WHOSE} visor(?: up)?\\b`,
      'giu',
    ),
    'takes off a helmet',
  ],
  // What lies in a hand is held out.
  [
    new RegExp(
      `\\bopen(s|ing)? ${WHOSE} (?:hands?|palms?|fists?|fingers),? (?:(?:and|to) (?:shows?|reveals?)|and (?:there|in it|inside)(?: there)? (?:is|lies|sits)) (?=\\p{L})`,
      'giu',
    ),
    'hold$1 out ',
  ],
  // It is seen by what comes next, or not at all.
  [
    new RegExp(
      `\\b(?:takes? (?:an?|one) (?:(?:last|long|deep|big) )*breath|breathes (?:in|out|deeply)|(?:in|ex)hales|holds ${WHOSE} breath)(?: (?:slowly|deeply))?(?:,| and|, and)(?: then)? (?=\\p{L}{2,12}s\\b)`,
      'giu',
    ),
    '',
  ],
  [
    new RegExp(
      `\\b(?:takes? (?:an?|one) (?:(?:last|long|deep|big) )*breath|breathes (?:in|out|deeply|heavily)|(?:in|ex)hales|holds ${WHOSE} breath)(?: (?:slowly|deeply))?${END}`,
      'giu',
    ),
    'sighs',
  ],
  [new RegExp(`\\b(?:rais|lift)(?:es|s|ing) (?:an?|one|${WHOSE}) eyebrows?\\b`, 'giu'), 'ponders'],
  [/\bcheck(s|ing)? (?:on )?(?=(?:his|her|its|their|my|the) \p{L})/giu, 'look$1 at '],
  [/\bmy feet (?:slowly )?(?:leave|lift off) the (?:ground|floor)\b/giu, 'I rise into the air'],
  [/\bhis feet (?:slowly )?(?:leave|lift off) the (?:ground|floor)\b/giu, 'he rises into the air'],
  [/\bher feet (?:slowly )?(?:leave|lift off) the (?:ground|floor)\b/giu, 'she rises into the air'],
  [/\bmy hands? (?:(?:are|is|starts?|begins?)(?: to)? )?glow(?:s|ing)?\b/giu, 'I glow'],
  // "Dancing in a village hall": people do.
  [/^\W{0,3}dancing (?=(?:in|on|at|under|through|around|together|barefoot)\b)/iu, 'a man and a woman are dancing '],
  [
    /[.,;] (?:their |the )?(?:skirts?|dresses|hair|coats?|capes?|scarves) (?:swirling|flying|twirling|spinning|fluttering|blowing)(?=$|[.,;])/giu,
    '',
  ],
  // "Taking a pie out of the oven": somebody does.
  [
    /^\W{0,3}(pulling|taking|putting|packing|cutting|chopping|wrapping|lifting|throwing|catching|feeding|petting|hugging|hanging|planting|picking|brushing|washing|cleaning|carrying|eating|drinking|repairing|fixing|peeling) (?=(?:an?|the|my|some|his|her|two|three) |\p{L}{3,14}s (?:and|in|on|at|with|into|for)\b)/iu,
    'a person is $1 ',
  ],
  [
    /\b(leav)(?:es|e|ing) (?=(?:the|his|her|my|their) (?:house|flat|home|building|apartment|cottage|cabin)\b)/giu,
    'walks out of ',
  ],
  [/\b(the|an?) princes (?=(?:\p{L}{2,12}ly )?\p{L}{2,12}[^s]s\b)/giu, '$1 princess '],
  // Whoever is kidnapped is carried off.
  [
    new RegExp(
      `\\b(${SOMEBODY}) (?:gets?|is|are|being) (?:kidnapp?ed|abducted|snatched(?: up| away)?|carried (?:off|away)|taken away) by (${SOMEBODY})${END}`,
      'giu',
    ),
    '$2 carries off $1',
  ],
  [/\bkidnap(?:p?s|p?ing) (?=(?:an?|the|his|her|my) )/giu, 'carries off '],
  // Hands are somebody's.
  [/\b(some|any)bodys (?=\p{L})/giu, "a man's "],
  [
    /\b(?:two hands|an? \p{L}{3,8} hand and an? \p{L}{3,8} hand) (?:slowly |gently )?(?:(?:are )?holding|hold|clasp(?:ing)?|find(?:ing)?|touch(?:ing)?) each other\b/giu,
    'a man and a woman holding hands',
  ],
  // A lid belongs to a pot.
  [
    /\b(?:lift|tak|remov|rais)(?:s|es|ing) (?:off |up )?(?:the|a) (?:[\p{L}-]{2,10} )?lid(?: off)?(?! (?:of|off|from)\b)/giu,
    'opens a pot',
  ],
  [
    /\b(throw|toss|flip|fling)(s|es|ing)? ((?:an?|the|his|her|some) (?:[\p{L}-]{2,12} )?[\p{L}-]{2,14}) (?:on|onto|to|at|against|up to) the ceiling\b/giu,
    '$1$2 $3 into the air',
  ],
  [
    /\b(bakes?|makes?|baking|making) (pancake)s( in the kitchen)? and (throw|toss|flip)(?:e?s) (?:one|it|them) (?:on|onto|to|at|against|into|in|up) [^,.;]{2,20}/giu,
    'throws a $2 into the air',
  ],
  // Where he sweeps is where he is.
  [
    /\b(sweep(?:s|ing)?) (?:up )?(?:the|his|her|some) (?:[\p{L}-]{2,12} )?(?:steps|stairs|floor|yard|courtyard|porch|pavement|sidewalk|path|leaves|snow|dust|deck|road)\b/giu,
    '$1',
  ],
  [
    /\b(he|she|it|they) (?:does ?n['’]?t|do ?n['’]?t|never|does not) even \p{L}{2,12}(?: \p{L}{2,12}){0,2} (?:and|but) (?=\p{L}{2,12}s\b)/giu,
    '$1 ',
  ],
  [
    /\b(watch(?:es|ing)?) (it|him|her|them) (?:go|walk|fly|move|swim|run|drive)(?:ing)? (?:back and forth|away|by|past|around|off)\b/giu,
    '$1 $2',
  ],
  [/\b(watch(?:es|ing)?) the sun (?:go(?:es|ing)? down|sets?|sink(?:s|ing)?|setting)\b/giu, '$1 the sunset'],
  [/\b(watch(?:es|ing)?) the sun (?:rises?|rising|com(?:e|es|ing) up)\b/giu, '$1 the sunrise'],
  [
    /\b(?:the |some )?(?:washing|laundry|clothes) (?:is |are )?(?:hanging|hung|strung|drying|fluttering)(?: (?:above|overhead|out to dry|between (?:the )?(?:houses|windows)|(?:on|from|over|across|above) (?:an?|the) [\p{L}-]{3,12}))?(?=$|[.,;])/giu,
    'a sheetline',
  ],
  [/(?<=\b(?:his|her|a|an old) )watch(?=$|[.,;!]| (?:and|while|as|at|in|on)\b)/giu, 'pocket watch'],
  // Those fly in flocks.
  [
    /\b(?:an? (?:[\p{L}-]{2,12} )?(?:flock|swarm|cloud|murmuration) of|hundreds of|thousands of|many|some) (?:starlings|swallows|sparrows|blackbirds|swifts|finches|small birds|little birds)\b(?: (?:forming|making|drawing) (?:shapes|patterns|figures|waves))?/giu,
    'a murmuration flying',
  ],
  [/\b(?:an? )?murmurations?\b(?! flying)/giu, 'a murmuration flying'],
  [/(^\W{0,3}|[.,;] ?)(?:the )?(?:starlings|swallows|sparrows|swifts) /giu, '$1birds '],
  // What somebody leaves there was in their hand.
  [
    /\b(?:leaves) ((?:an?|the|his|her|some) (?:[\p{L}-]{2,12} )?(?:keys?|letter|note|book|ring|flowers?|rose|sword|hat|phone|bag|suitcase|glass|cup|plate|gift|present|box|coat|shoes?|gun|money|coins?|photo|picture|candle|lantern|crown|scarf)) (?=(?:on|under|beside|behind|next to|in front of) (?:an?|the|his|her) )/giu,
    'puts $1 ',
  ],
  [
    /\b(i|we|they) leave ((?:an?|the|my|our|some) (?:[\p{L}-]{2,12} )?(?:keys?|letter|note|book|ring|flowers?|rose|sword|hat|phone|bag|suitcase|glass|cup|plate|gift|present|box|coat|shoes?|gun|money|coins?|photo|picture|candle|lantern|crown|scarf)) (?=(?:on|under|beside|behind|next to|in front of) (?:an?|the|my) )/giu,
    '$1 put $2 ',
  ],
  [
    /\btrain (?:slowly |finally )?(?:pulls|moves|rolls|drives) (?:out|away|off)(?: (?:of|from) the (?:[\p{L}-]{2,12} )?(?:station|platform))?\b/giu,
    'train leaves',
  ],
  [
    /\b(lighthouse\b[^.;]{0,40}) (?:the|its) (?:lamp|lights?|beam) (?:goes|comes|turns|switches) on\b(?: again)?/giu,
    '$1 the lighthouse glows',
  ],
  [/,? (?:after|for) (?:an?|one|two|three|\d{1,4}) (?:hundred|thousand|million)?(?: long)? ?years\b/giu, ''],
  // Those who play in it are seen.
  [
    /\b(?:an?|the|my|our|his|her) (?:[\p{L}-]{2,10} )?band (?=(?:is )?(?:play|perform|jam|rock|tour|practis|practic|rehears)(?:s|es|ing)?\b)/giu,
    'three musicians ',
  ],
  [
    /\b(?:an?|the|my|our) (?:[\p{L}-]{2,10} )?band (?:starts?|begins?) (?:to play|playing)\b/giu,
    'three musicians play',
  ],
  [/(^|[.,;] ?)(?:[\p{L}-]{2,10} )?band playing\b/giu, '$1three musicians playing'],
  // It comes out of what they have opened.
  [
    /(?=(?:,|,? and) (?:an? )?(?:gold|golden|warm|bright|white) (?:light|glow) )(?<=\b(?:chest|box|suitcase|case|coffer)\b[^.;]{0,60}?)(?:,|,? and) (?:an? )?(?:gold|golden|warm|bright|white) (?:light|glow) (?:shines|falls|spills|pours|glows) (?:on|onto|over|up at|in|into) (?:our|their|his|her|my) faces?\b/giu,
    '',
  ],
  // Whole planets that fit in a hand.
  [
    /\b(hold(?:s|ing)?(?: out)?) (an?|the) (?:(?:small|tiny|little|glowing|shining|miniature) ){1,3}(?:planet|world|moon|galaxy|sun)\b/giu,
    '$1 $2 glowing globe',
  ],
  // Whatever is waited for isn't there.
  [
    /\b(wait(?:s|ing)?) for (?:the|an?|his|her|their) (?:(?:last|next|first|night|school) )?bus(?=[.,;!]|$)/giu,
    '$1 at a busstop',
  ],
  [
    /\b(wait(?:s|ing)?) for (?:the|an?|his|her|their) (?:(?:last|next|first|night) )?train(?=[.,;!]|$)/giu,
    '$1 on the platform',
  ],
  [/\ball (?:of )?the (?:other )?animals(?: (?:in|of) the (?=forest|woods|jungle))?/giu, 'a fox, a rabbit and a deer '],
  [/\bstops? (?:and|to) (?=(?:listen|look|watch|stare)\b)/giu, ''],
  // "Just as he opens it, the phone rings": one, and then the other.
  [
    /(^\W{0,3}|[.!?] )(?:just as|right as|right when|exactly when|as soon as|the (?:very )?(?:second|moment|instant|minute)(?: that| when)?) (?=\p{L})/giu,
    '$1',
  ],
  [/\b(?:is|are) (?:just )?about to kiss (him|her|each other)(?:,| when| and)?/giu, 'looks at $1 and'],
  [
    /\b(?:just )?wants? (?:an? |some )?(?:cuddles?|hugs?)(?: from (?:him|her|the \p{L}{3,12}))?(?=$|[.,;!])/giu,
    'hugs him',
  ],
  // Sports are played with a ball, and end on the ground.
  [
    /\bmisse?s (?:an?|the|his|her) (?:[\p{L}-]{2,12} )?(?:penalty|goal|free kick|shot)\b/giu,
    'kicks a ball over a soccergoal',
  ],
  [/ in the (?:first|second|third|last|final|opening) (?:round|half|set|lap|inning)\b/giu, ''],
  [
    /(?= (?:loses|wipes|falls) )(?<=\bsurfer\b[^.;]{0,60}) (?:loses (?:his|her) (?:board|balance)|wipes out|falls off)\b/giu,
    ' falls into the water',
  ],
  [
    /\b(?:does|lands|makes|sticks) (?:an?|the|his|her) (?:[\p{L}-]{2,12} )?(?:landing|routine|trick|jump)\b(?! (?:over|off|onto|into|across|from)\b)/giu,
    'jumps acrobatically',
  ],
  [
    /^\W{0,3}(jumping|diving|running|swimming|dancing|climbing) ([^.,;]{3,60}?) with (?:my|our|some) (?:best )?friends?\b/iu,
    'three friends are $1 $2',
  ],
  [/\b(?:bmx(?: bike)?|(?:mountain|road|push) ?bike|racing bike|e-?bike)(?=s?\b)/giu, 'bicycle'],
  // A keeper gets the ball.
  [
    /(?= (?:saves|stops|blocks|holds) )(?<=(?:keeper|goalie)\b[^.;]{0,40}) (?:saves|stops|blocks|holds) (?:an?|the|his|every) (?:[\p{L}-]{2,12} )?(?:penalty|shot|ball|goal|free kick|header)\b/giu,
    ' catches a ball',
  ],
  [
    /\bscores? (?:with )?(?:an?|the) (?:[\p{L}-]{2,12} )?(?:overhead|bicycle|scissors?|free|corner)[- ]kick\b/giu,
    'scores a goal',
  ],
  [/,? (?:right )?(?:in|at) the (?:very )?last (?:minute|second|moment)\b/giu, ''],
  [/ (?:just |right |shortly )?before the finish(?:ing)?(?: line)?(?=$|[,.;]| and )/giu, ''],
  [
    /(?= (?:cross|reach))(?<=\b(?:race|runners?|marathon|sprinters?)\b[^.;]{0,120}) (cross|reach)(es|ing)? the (?:line|finish)(?! line)\b/giu,
    ' $1$2 the finish line',
  ],
];

/**
 * Words written by a replacement are in lower case, while words carried over by $1 keep their
 * typing: "The fans go completely mad" gives "the crowd cheers", but "Packing a suitcase" gives "a
 * person is Packing a suitcase". Compare results with that in mind. A wish that fits none of the
 * patterns comes back unchanged, as "a man saves the world" does.
 */
export const asSlight = (told: string) => retold(told, SEEN);

/** Of what somebody does to their own collar, hair or fingers, a film lacks no more than a detail. */
const OWN = new RegExp(
  `\\b${WHOSE} (?:own )?(?:[\\p{L}-]{2,12} )?(?:collar|tie|bow ?tie|headband|bandana|veil|mask|throat|cloak|cape|boots?|shoes?|backpack|necklace|ring|tail|paws?|wings?|ears?|sleeves?|cuffs?|gloves?|belt|buttons?|scarf|hood|hat|cap|coat|jacket|dress|skirt|apron|glasses|sunglasses|goggles|visor|hair|beard|moustache|mustache|lips?|teeth|tongue|chin|nose|eyebrows?|eyes?|forehead|cheeks?|neck|shoulders?|knuckles|fists?|fingers?|fingertips|thumbs?|nails|hands?|palms?|wrists?|arms?|legs?|knees?|feet|foot|toes|back|stomach|breath)(?=$|[.,;!]| (?:and|in|on|at|up|down|back|behind|before|together|over|off|with|while|nervously|slowly)\\b)`,
  'iu',
);
/**
 * The verb plays no part: "he straightens his tie" and "a wizard opens his hand" both count,
 * because a possessive is followed by a listed noun and the phrase ends there. "His hat box"
 * doesn't count, as "box" may not follow "hat". sparedFrom therefore adds conditions of its own,
 * such as at least three parts and never the first one. The pattern has no g flag, and must not
 * get one: test would then remember its position from one call to the next.
 */
export const isSlight = (told: string) => OWN.test(told);
