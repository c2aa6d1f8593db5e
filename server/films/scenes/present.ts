import { retold } from '../../language/filled';

/** Who is only spoken of isn't there, and things are called by what is seen of them. */

const KIN =
  '(?:husband|wife|mother|mum|mom|father|dad|grand(?:mother|father|ma|pa)|son|daughter|brother|sister|uncle|aunt|friend|lover|boyfriend|girlfriend)';

const LID = '\\b((?:an?|the) (?:[\\p{L}-]{2,12} )?(?:door|gate|window|box|chest|book|coffin|curtain))';

const SAID: readonly (readonly [RegExp, string])[] = [
  // "Irons her husband's shirt": he isn't there.
  [
    new RegExp(
      `\\b((?:iron|wash|fold|hang|mend|sew|pack|smell|sniff|hold|wear|find|keep|read|unpack|burn|carr(?:y|ie))(?:e?s|ing)?) (?:his|her|their|my|the) (?:(?:dead|late|old|missing) )?${KIN}['’]?s (?=\\p{L})`,
      'giu',
    ),
    '$1 the ',
  ],
  // "Saying happy birthday Emma": Emma sees it, and isn't in it.
  [
    /\b(say|shout|whisper|yell|scream)(s|ing) ["“]?(?:happy (?:birthday|new year|anniversary|easter|halloween)|merry christmas|good (?:morning|night|luck|bye)|goodbye|hello|hi|hey|thank you|thanks|congratulations|welcome home|i (?:love|miss) you)(?: (?!(?:to|and|with|while|as|in|on|at|from|before|after)\b)\p{L}{2,14})?["”]?(?= ?(?:$|[,.;!?])| (?:and|with|while|as|in|on|at|from|before|after)\b)/giu,
    'speak$2',
  ],
  // "And when the light is back, somebody stands behind her": nobody did before.
  [
    /\b(?:then|suddenly|when (?:it|they|the [\p{L}-]{2,12}(?: [\p{L}-]{2,12})?) (?:comes?|goes?|go|turns?|is|are) (?:back )?(?:on|back)),? (?=[\p{L} -]{3,40} standing )(someone|somebody|(?:an?|the) (?:[\p{L}-]{2,14} ){0,2}[\p{L}-]{2,14}) is (?:now )?standing (?:right )?(behind|beside|next to|in front of|before) (him|her|them)\b/giu,
    'then $1 appears $2 $3',
  ],
  // "Where the queen was just standing"
  [
    /,? where (?:the|his|her|an?) [\p{L}-]{2,16} (?:was|were|had been) (?:just )?(?:standing|sitting|lying|sleeping|hiding)(?: just now| before| a moment ago)?/giu,
    '',
  ],
  // "A red door at the end of a hallway, opening slowly"
  [new RegExp(`${LID}((?: (?:in|at|on|to) [^,.;]{2,40})?),? opening\\b`, 'giu'), '$1 opens$2'],
  [new RegExp(`${LID}((?: (?:in|at|on|to) [^,.;]{2,40})?),? closing\\b`, 'giu'), '$1 closes$2'],
  // "Hangs it back in the wardrobe"
  [/\b(it|them|(?:an?|the|his|her) [\p{L}-]{2,14}) back (?=(?:in|into|on|onto) )/giu, '$1 '],
  [
    /,? who (?:secretly |really |both )?(?:hate|love|know|miss|trust|admire|despise|distrust)s? (?:each other|one another|him|her|them)(?= \p{L}|,|$)/giu,
    '',
  ],
  [/\b(?:bag|sack)(s?) of (?:flour|sugar|rice|grain|wheat|coffee|cement|sand|potatoes|coal)\b/gi, 'sack$1'],
  [
    /\b(an?|the|his|her) ((?:[\p{L}-]{2,12} )?cake) with (?:an?|some|many|lots of|a lot of|burning|lit|two|three|four|five)? ?(?:burning |lit )?candles?\b/giu,
    'three candles on $1 $2',
  ],
  // It hangs in the sky, and is a ball when it comes down.
  [
    /\bthe moon (?:falls?|crashes|drops|plunges|sinks)(?: down)? (?:in ?to|in|on ?to) (?=the (?:sea|ocean|lake|water))/gi,
    'a moonball crashes into ',
  ],
  [/\b(an?|the|one) ((?:[\p{L}-]{2,12} )?)lift\b(?! (?:up|off))/giu, '$1 $2elevator'],
  // "The lamp in a lighthouse" is that of it.
  [
    /\bthe (?:lamp|light|beacon|lantern) (?:in|of|on|at the top of|on top of) (?=(?:an?|the|his|her) (?:[\p{L}-]{2,12} )?lighthouse\b)/giu,
    '',
  ],
  [/\b(?:christmas|thanksgiving|festive|dinner|dining|breakfast) table\b/giu, 'table'],
  [/\b(pass|writ|hand|swap|read)(e?s|ing|e)? (?:(?:little|secret|love) )?notes\b/giu, '$1$2 a letter'],
  [
    /\b(an?|the|his|her|my|one) ((?:[\p{L}-]{2,12} )?)notes?\b(?! (?:on|of) (?:the|an?|his|her) (?:piano|guitar|flute))/giu,
    '$1 $2letter',
  ],
  // Whoever isn't named is there all the same.
  [/\bsees? (?:who|what)(?:['’]s| is) (?=(?:stand|wait|com|sitt|hid|ly|walk|knock)(?:t?ing)\b)/giu, 'sees a man '],
  // Whoever lies in a grave doesn't stand beside it.
  [
    /\b(?:his|her|my|their|our|the) [\p{L}-]{3,14}(?:['’]s|s['’]?) (?=(?:grave|tomb|gravestone|tombstone|coffin|funeral)\b)/giu,
    'a ',
  ],
  [/\btoy soldier(s?)\b/giu, 'manikin$1'],
  [/\b(from|at|to) my wedding\b/giu, '$1 the wedding'],
  [/\beach others (?=\p{L}{3})/giu, "each other's "],
  // Nobody sees of a box that there is nothing in it, but that it is open.
  [/(?:,| and| but),? (?:it|they) (?:is|are)(?: completely| totally)? empty(?: inside)?(?=$|[.,;!])/giu, ''],
  [/\bthe others (?=(?:head|face|hair|hand|arm|back|shoulder|hat|plate|cup|neck|ear)s?\b)/giu, "the other's "],
  [/\b(his|her|their|all the) gold(?= ?(?:[.,;!]|$| (?:and|in|with|on|from|while|as)\b))/giu, '$1 goldpile'],
  [/\bpouring rain\b/gi, 'rain'],
  [/\bbus ?stop\b/gi, 'busstop'],
  [/(?<=^|[.,;] |\band )(?:me|i) and (?:my|an?|the) (?=\p{L})/giu, 'a person and a '],
  // What is in there comes out of it.
  [
    /\b(open(?:s|ing)? [^,.;]{3,40}?)(?:,| and|, and) it(?:['’]s| is) (?:full of|with|filled with) ((?:[\p{L}-]{2,12} )?(?:butterflies|birds|bees|bats|moths|fish|frogs|mice|spiders|snakes|balloons|fireflies))\b/giu,
    '$1 and $2 fly out of it',
  ],
  // "A skull appears in the steam"
  [/\ban? ([\p{L}-]{3,14}) appears in the (?:steam|smoke)\b/giu, 'a floating $1 appears over it'],
  [
    /\b(pour|spill)(s|ing)? (?:some )?(wine|milk|juice|beer|whisky|water)\b(?: (?:all )?(?:on|over) (?:his|her) (?:[\w-]{2,12} )?(?:dress|shirt|coat|suit|trousers|skirt|blouse|shoes))?/gi,
    '$1$2 a glass of $3',
  ],
  [
    /\bbehind (him|her|them) (?:are |is )?the lights of (?:an? |the )?(?:cop|police) ?cars?\b/gi,
    'a policecar behind $1',
  ],
  [/\b(?:cop|police|patrol) cars?\b/gi, 'policecar'],
  [
    /\b(on an? [\p{L}-]{0,12} ?cake|\bcake)(,? and (?:an? |the )[\p{L} -]{3,20}) jumps out(?! of)/giu,
    '$1$2 jumps out of the cake',
  ],
  [/\bprison ?yard\b/gi, 'prison'],
  [/\b(up|down|on|climb\p{L}{0,3}) the (?:[\p{L}-]{2,12} )?steps\b/giu, '$1 the stairs'],
  [
    /\b(?:do|pop|pull|perform)(?:es|s|ing)? (?:an? )?(?:[\p{L}-]{2,12} )?wheelies?(?=$|[,.;]| (?:on|in|past|along|down|through|across)\b)/giu,
    'wheelies',
  ],
  [/\bon the (?:(?:back|front|passenger) ?)?seat of (?:the|an?|his|her|my) car\b/gi, 'on a convertible'],
  [/\b(?:hot |fresh |roasted )?beet ?roots?\b/gi, 'red onions'],
];

export const asPresent = (told: string) => retold(told, SAID);
