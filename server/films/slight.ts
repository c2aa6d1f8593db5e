import { retold } from '../language/filled';

/** What people do with their own body and clothes, and what many do at once, by what is to be seen of it. */

const WHOSE = '(?:his|her|its|their|my|our)';
const HOW = '(?:slowly |suddenly |quickly |calmly |gently |finally |all )?';
const END = '(?=$|[.,;!]| (?:and|while|as|when|then)\\b)';
const SOMEBODY = '(?:an?|the|his|her|my) (?:[\\p{L}-]{2,12} )?[\\p{L}-]{2,14}';
const COUNTS = 'two|three|four|five|six|seven|eight|nine|ten|several';
const HOUSES = 'stadium|arena|theat(?:er|re)|concert hall|circus tent';
const ROOMS = 'class|bar|room|tavern|restaurant|pub|saloon|café|cafe|diner|bus|office|school|ballroom|court|village';

const SEEN: readonly (readonly [RegExp, string])[] = [
  // "A party of four adventurers": four of them.
  [
    new RegExp(
      `\\ban? (?:[\\p{L}-]{2,12} )?(?:party|group|team|band|squad|gang|crew|bunch|company|troop|family|pair|trio) of (?=(?:${COUNTS}) \\p{L})`,
      'giu',
    ),
    '',
  ],
  [/\ban? (?:[\p{L}-]{2,12} )?(?:party|company|fellowship|squad|troop|posse) of (?=\p{L}{3,14}s\b)/giu, 'four '],
  // Those in it are meant.
  [new RegExp(`\\bthe (?:whole|entire|packed|full) (?:${HOUSES}) `, 'giu'), 'the crowd '],
  [
    new RegExp(
      `\\b(?:the )?(?:whole |entire )?(?:${HOUSES}|crowd|audience|fans) (?:goes|go|is going|are going) (?:completely |totally |absolutely )?(?:mad|crazy|wild|nuts|berserk|insane|ballistic|bananas)\\b`,
      'giu',
    ),
    'the crowd cheers',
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
      `\\b(?:pull|flip|snap|lower|slam|shut|push|clos)(?:s|es|ing|ping)? (?:down |shut )?${WHOSE} visor(?: down| shut)?\\b`,
      'giu',
    ),
    'puts on a helmet',
  ],
  [
    new RegExp(`\\b(?:lift|rais|open|push)(?:s|es|ing)? (?:up )?${WHOSE} visor(?: up)?\\b`, 'giu'),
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
  // "Taking a pie out of the oven": somebody does.
  [
    /^\W{0,3}(taking|putting|packing|cutting|chopping|wrapping|lifting|throwing|catching|feeding|petting|hugging|hanging|planting|picking|brushing|washing|cleaning|carrying|eating|drinking|repairing|fixing|peeling) (?=(?:an?|the|my|some|his|her|two|three) |\p{L}{3,14}s (?:and|in|on|at|with|into|for)\b)/iu,
    'a person is $1 ',
  ],
  [
    /\b(leav)(?:es|e|ing) (?=(?:the|his|her|my|their) (?:house|flat|home|building|apartment|cottage|cabin)\b)/giu,
    'walks out of ',
  ],
  [/\b(?:hit|push|pull|slam)(s|es|ing)? the throttle\b/giu, 'pulls a lever'],
  // Whoever is kidnapped is carried off.
  [
    new RegExp(
      `\\b(${SOMEBODY}) (?:gets?|is|are|being) (?:kidnapp?ed|abducted|snatched(?: up| away)?|carried (?:off|away)|taken away) by (${SOMEBODY})${END}`,
      'giu',
    ),
    '$2 carries off $1',
  ],
  [/\bkidnap(?:p?s|p?ing) (?=(?:an?|the|his|her|my) )/giu, 'carries off '],
  [/\b(the|an?) princes (?=(?:\p{L}{2,12}ly )?\p{L}{2,12}[^s]s\b)/giu, '$1 princess '],
  // Hands are somebody's.
  [/\b(some|any)bodys (?=\p{L})/giu, "a man's "],
  [
    /\b(?:two hands|an? \p{L}{3,8} hand and an? \p{L}{3,8} hand) (?:slowly |gently )?(?:(?:are )?holding|hold|clasp(?:ing)?|find(?:ing)?|touch(?:ing)?) each other\b/giu,
    'a man and a woman holding hands',
  ],
  [
    /\b(?:two (?:\p{L}{3,8} )?hands|they|two (?:people|lovers|friends)) (?:slowly |finally |gently )?(?:letting|let|lets) go of (?:each other|each other['’]s hands?)(?: (?:slowly|gently))?\b/giu,
    'a man and a woman slowly step back from each other',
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
    'many birds flying',
  ],
  [/\b(?:an? )?murmurations?\b/giu, 'many birds flying'],
  [/(^\W{0,3}|[.,;] ?)(?:the )?(?:starlings|swallows|sparrows|swifts) /giu, '$1birds '],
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

export const asSlight = (told: string) => retold(told, SEEN);

/** Of what somebody does to their own collar, hair or fingers, a film lacks no more than a detail. */
const OWN = new RegExp(
  `\\b${WHOSE} (?:own )?(?:[\\p{L}-]{2,12} )?(?:collar|tie|bow ?tie|sleeves?|cuffs?|gloves?|belt|buttons?|scarf|hood|hat|cap|coat|jacket|dress|skirt|apron|glasses|sunglasses|goggles|hair|beard|moustache|mustache|lips?|teeth|tongue|chin|nose|ears?|eyebrows?|eyes?|forehead|cheeks?|neck|shoulders?|knuckles|fists?|fingers?|fingertips|thumbs?|nails|hands?|palms?|wrists?|arms?|legs?|knees?|feet|foot|toes|back|stomach|breath)(?=$|[.,;!]| (?:and|in|on|at|up|down|back|behind|before|together|over|off|with|while|nervously|slowly)\\b)`,
  'iu',
);
export const isSlight = (told: string) => OWN.test(told);
